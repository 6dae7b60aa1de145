/** The round buttons of all screens. A press anywhere on one meets the button itself, not its picture. */
import { clip, part, standStill } from '../../library/index.ts';

const pressedWhole = { 0: standStill };

/** Play: the large one on the welcome screen. */
clip('Symbol151_1', { layers: part('wel', -79.2, -77.8, { scale: 0.44 }), scripts: pressedWhole });

/** Back, on the credits page. */
clip('Symbol158copy3', { layers: part('bck', -40.8, -40.2, { scale: 0.4 }), scripts: pressedWhole });

/** Back, on the how-to-play page. */
clip('Symbol159_1', { layers: part('crs', -37.7, -36.9, { scale: 0.324 }), scripts: pressedWhole });

/** Start, on the page before a level. */
clip('Symbol158copy2', { layers: part('nxt', -40.8, -40.2, { scale: 0.4 }), scripts: pressedWhole });

/** Home. */
clip('Symbol115_1', { layers: part('hme', -47.8, -47.4, { scale: 0.425 }), scripts: pressedWhole });

/** Play again: after a level, and after the last one. */
for (const name of ['Symbol114_1', 'Symbol116_1'] as const) {
  clip(name, { layers: part('rpl', -47.6, -47.3, { scale: 0.425 }), scripts: pressedWhole });
}

/** Next: only ever shown on its first frame. */
clip('Symbol113_1', {
  pages: [['locked', part('nxt', -50.1, -49.3, { scale: 0.491 })], ['unlocked']],
  scripts: pressedWhole,
});
