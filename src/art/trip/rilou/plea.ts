/*
 * Two acts are built from small functions that turn one or two numbers into a pose, which the
 * keyframe tables then place on frames. The first act loops and moves on after its third pass; the
 * second is a spoken line whose middle is played again to fill out the talking. Both use the
 * pondering pose, so the spoken line opens in the attitude the loop ends with.
 */
import { both } from '../../cast/rig/pose.ts';
import { blink, saying } from '../../cast/rilou/expression.ts';
import type { Pose } from '../../cast/rilou/person.ts';
import { timedLoop } from '../../shared/gestures.ts';
import { lips } from '../../shared/lips.ts';
import { inTurn } from '../../shared/motions.ts';
import { finish, passes } from '../../shared/scripts.ts';
import { longLine } from '../park/long-line.ts';
import { captioned } from './captions.ts';
import { rilou } from './face.ts';
import { dip, folded, round, turned } from './figure.ts';
import { goesOn } from './place.ts';

/**
 * `tap` moves just the right hand: from 0 to 1 its height goes from 58 to 61 and its angle from
 * -150 to -168. `side` sways the body, so -1 gives a tilt of -10.
 */
const pondering = (tap: number, side: number): Pose => ({
  lean: side,
  tilt: -7 + 3 * side,
  turn: 0.5 + 0.3 * side,
  nod: -0.7,
  duck: 4,
  left: [58, 104, -50],
  right: [44, 58 + 3 * tap, -150 - 18 * tap, 'pointing'],
});

/** She hangs far out to one side, and then a little further. */
const craning = (side: number, far: number): Pose => ({
  lean: side * (9 + 5 * far),
  stretch: 1.03 + 0.025 * far,
  tilt: side * (2 + 4 * far),
  turn: side,
  nod: -0.4,
  left: side < 0 ? [100, -4, 196, 'flat'] : [96, 96, 70, 'spread'],
  right: side > 0 ? [100, -4, 196, 'flat'] : [96, 96, 70, 'spread'],
});

/** A leopard? She searches the park on both sides, finds none, and taps her chin. */
timedLoop(
  'Babythink_sidestep3333333333',
  25,
  round('rilouSeeksLeopard', {
    poses: {
      0: turned.up,
      4: dip,
      12: craning(-1, 0.4),
      23: craning(-1, 1),
      29: dip,
      36: craning(1, 0),
      47: craning(1, 0.5),
      ...inTurn(51, 5, 5, pondering(0, -1), pondering(1, -1)),
    },
    eyes: { 0: 'upRight', 4: 'upLeft', ...blink(26, 'across'), 51: 'upRight' },
    mouth: { 0: 'parted', 8: 'round', 26: 'parted', 50: 'pursed' },
  }),
  passes(3, goesOn('check_leopard')),
);

/**
 * Both arms stay put while `side` swings the body. Easing from 1 to 0.9 takes the tilt from 3 to
 * 2.7, which keeps a held look from freezing.
 */
const searching = (side: number): Pose => ({
  lean: 3 * side,
  stretch: 1.03,
  tilt: 3 * side,
  turn: side,
  nod: -0.3,
  ...both([98, 70, 104, 'spread']),
});
/**
 * The later spreads win: `stretch` replaces that of `turned.up`, running from 0.97 to 1.03, and
 * the folded arms come last.
 */
const pleading = (up: number): Pose => ({ ...turned.up, stretch: 0.97 + 0.06 * up, ...folded(6 * up) });

/** She looks for the leopard on both sides, and begs Liam for his binoculars. */
longLine('Babynormal_checklepord', {
  frames: 49,
  middle: ['playA', 10, 40],
  gesture: [
    'rilouPleads',
    () =>
      rilou({
        poses: {
          0: pondering(0, 0),
          10: searching(-1),
          16: searching(-0.9),
          24: searching(1),
          31: searching(0.9),
          ...inTurn(35, 6, 6, pleading(0), pleading(1)),
          78: turned.across,
        },
        eyes: { 0: 'ahead', 4: 'upLeft', 18: 'across', ...blink(34, 'upRight') },
        mouth: { 0: 'pursed', ...saying(lips.talkSound, 9) },
      }),
  ],
  caption: captioned('where', [0, 8, 40, 47]),
  // The sound starts on frame 9, just before the repeated middle, so the repeat does not start it
  // again.
  afterMiddle: (game) => game.stopEffect('talk'),
  scripts: { 9: (_, game) => game.playEffect('talk'), 48: finish('checkLeopard') },
});
