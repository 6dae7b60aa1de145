/** Vivo at her four places in the room: each frame holds one thing that she does there. */
import { clip, pages, part, pressLayer, rectangle, standStill } from '../../../library/index.ts';

/**
 * The leap in `jump_table2` starts at almost this offset, but without the 0.72 scale.
 */
const standing = part('vivoStands', -8.6, 0, { scale: 0.72 });
/**
 * Same offset and scale as `standing`, so she keeps her place and size when a ball comes into
 * play.
 */
const playing = part('standnormalcopy', -8.6, 0, { scale: 0.72 });

/** On the floor. */
clip('catondressingtable_001', {
  blend: 5,
  pages: [
    ['', standing],
    ['normal', standing],
    ['ball', playing],
    ['ball1', playing],
    ['look_baby', standing],
    ['jump_table2', part('katyjumpontablecopy2', -8.6, 0.1)],
    ['blank'],
  ],
  // Ranges include both ends. `look_baby` is frame 4, so the press area and the shadow last
  // through frames 0 to 4 and are gone once she leaps.
  layers: (at) => [
    pressLayer(rectangle(-78, -37, 156, 109)).on([0, at.look_baby]),
    pages,
    part('shadowcat', -3, 49.7, { scale: 0.72 }).on([0, at.look_baby]),
  ],
  scripts: { 0: standStill, normal: standStill },
});

/**
 * The leap in `jump_table` must land here: its last pose lies at -54.3, 38.4 within that clip,
 * which with the offset 47.8, -36.4 gives -6.5, 2.
 */
const onFrontTable = part('vivoSits', -6.6, 2.1, { scale: 0.598 });

/** On the front table. */
clip('catondressingtable', {
  blend: 5,
  pages: [
    ['', onFrontTable],
    ['normal', onFrontTable],
    ['cookieF', part('cattableeat', -6.6, 2.1, { scale: 0.598 })],
    ['look_dog_bunny', part('cattablewatch', -6.6, 2.1, { scale: 0.598 })],
    ['jump_table', part('katyjumpontablecopy', 47.8, -36.4)],
    ['blank'],
  ],
  // The shadow lies on the table top, so it ends before `jump_table`.
  layers: (at) => [pages, part('shodow111111', -11.4, 51.7, { scale: 0.598 }).on([0, at.look_dog_bunny])],
  scripts: { 0: standStill, normal: standStill },
});

/** On the floor again, where she stood before. */
clip('catondressingtablecopy', {
  blend: 5,
  pages: [
    ['normal', part('vivoStands', 15.8, 32, { scale: 0.72 })],
    ['jump_table2', part('katyjumpontablecopy2', 15.8, 32)],
    ['drop_toy', part('cattablenormalcopy2', 19.5, 34, { scale: 0.598 })],
    ['jump_out', part('stand_goingoutofroom', 15.8, 32.6, { scale: 0.72 })],
    ['ball1', part('ballRollsToVivo', 15.8, 32, { scale: 0.72 })],
    ['blank'],
  ],
  // Three ranges of one frame each, because the leap and the way out lie between these frames and
  // must go without this shadow.
  layers: (at) => [
    pages,
    part('shodow111111', 21.4, 81.7, { scale: 0.598 }).on(
      [at.normal, at.normal],
      [at.drop_toy, at.drop_toy],
      [at.ball1, at.ball1],
    ),
  ],
});

/**
 * No scale here: the leap's own clip already draws her at 0.72, and a second scale would shrink
 * her twice.
 */
const leapingDown = part('katyjumpontablecopy3', -8.6, 0);

/** On the back table. */
clip('catondressingtablecopy2', {
  pages: [
    ['normal', part('cattablenormal', -6.3, 1.3, { scale: 0.598 })],
    ['pick_toy', part('cattablenormalcopy', -6.3, 1.3, { scale: 0.598 })],
    ['jump_down', leapingDown],
    ['', leapingDown],
    ['blank'],
  ],
  // `pick_toy` ends by sending the current cat to `jump_down`, where this shadow is no longer
  // shown.
  layers: (at) => [pages, part('shodow111111', -8, 50.4, { scale: 0.598 }).on([at.normal, at.pick_toy])],
});
