/**
 * The round buttons of all screens. A press anywhere on one meets the button itself, not its picture. Who can't read presses what
 * is large: the button that leads on is the largest of its screen, and what leads back is calm.
 */
import { clip, moving, part, shape, standStill } from '../../../library/index.ts';
import { calm } from './calm.ts';

const pressedWhole = { 0: standStill };

/** Play: the large one on the welcome screen. */
clip('Symbol151_1', { layers: part('wel', -79.2, -77.8, { scale: 0.44 }), scripts: pressedWhole });

/** Back, on the credits page. */
clip('Symbol158copy3', { layers: part('bck', -40.8, -40.2, { scale: 0.4 }), scripts: pressedWhole });

/** Back, on the how-to-play page. */
clip('Symbol159_1', { layers: part('crs', -37.7, -36.9, { scale: 0.324 }), scripts: pressedWhole });

/** Start, on the page before a level. */
clip('Symbol158copy2', { layers: part('nxt', -54.1, -52.2, { scale: 0.53 }), scripts: pressedWhole });

/** Home. */
clip('Symbol115_1', { layers: part('hme', -39.4, -38.3, { scale: 0.35, tint: calm }), scripts: pressedWhole });

/** Replay: the same level again. */
clip('Symbol114_1', { layers: part('rpl', -39.2, -38.3, { scale: 0.35, tint: calm }), scripts: pressedWhole });

/** Play again, after the last level. */
clip('Symbol116_1', { layers: part('rpl', -53.8, -52.5, { scale: 0.48 }), scripts: pressedWhole });

/** Next: only ever shown on its first frame. */
clip('Symbol113_1', {
  pages: [['locked', part('nxt', -60.2, -58.1, { scale: 0.59 })], ['unlocked']],
  scripts: pressedWhole,
});

const ring = shape('M0-70A70 70 0 1 1-0.1-70Z', { stroke: { colour: '#FFFFFF', width: 7 } }, 0, 0, { alpha: 0 });
/** Rings of light spread from the button that leads on, one with each of its breaths. Presses pass through them. */
clip('invitingRings', {
  frames: 34,
  layers: moving(ring, { 6: { alpha: 0.9 }, 33: { scale: 1.42, alpha: 0, ease: 1 } }),
  scripts: {
    0: (rings) => {
      rings.mouseEnabled = false;
    },
  },
});
