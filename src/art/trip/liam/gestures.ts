/** Liam claps and cheers, feeds the animals, looks through his binoculars, and starts. */
import { type ClipName, centred, clip, gone, part, smooth, stepOf, still } from '../../../library/index.ts';
import { type Hand, hanging, onHip } from '../../cast/liam/hands.ts';
import { clapping, quick } from '../../cast/liam/joy.ts';
import { both, type HeadPose } from '../../cast/rig/pose.ts';
import { received } from '../../shared/receiving.ts';
import { finish } from '../../shared/scripts.ts';
import { liamsApple } from '../park/hand-over.ts';
import { type Acting, liam } from './looks.ts';
import { goesOn, inJeep } from './place.ts';

/**
 * The nod given is the middle of the movement: `quick` gets one pose with 0.3 less nod and the
 * full tilt, and one with 0.3 more nod and 0.3 of the tilt, while the turn stays. `clapping` is
 * spread first, so that the eyes, mouth and head set here win over its own.
 */
function claps(name: ClipName, eyes: Acting['eyes'][number], { tilt = 0, turn, nod = 0 }: HeadPose): void {
  clip(name, {
    frames: 13,
    layers: liam({
      ...clapping,
      eyes: { 0: eyes },
      mouth: { 0: 'laughing' },
      head: quick({ tilt, turn, nod: nod - 0.3 }, { tilt: 0.3 * tilt, turn, nod: nod + 0.3 }),
    }),
  });
}

claps('Mc_Liamclap', 'across', { tilt: 4, turn: -1.4 });
claps('Mc_Liamclap_1', 'down', { tilt: 4, turn: 0.9, nod: 0.6 });
// The head goes between tilt −7, nod −0.9 and tilt −2.1, nod −0.3, so it stays raised through the
// whole clap.
claps('Mc_Liamclapgiraf', 'up', { tilt: -7, turn: 1.8, nod: -0.6 });

/** He crouches, and punches the air with both fists. */
clip('Mc_Liamyeahh', {
  frames: 13,
  layers: liam({
    eyes: { 0: 'thrilled' },
    mouth: { 0: 'laughing' },
    head: quick({ tilt: -2, turn: -0.6, nod: 0.4 }, { tilt: 9, turn: -0.9, nod: -0.8 }),
    body: quick({ stretch: 0.95 }, { lean: -2.5, stretch: 1.04, hop: 9 }),
    left: quick([48, 2, 172, 'fist', 1.2], [58, -38, 156, 'fist', 1.35]),
    right: quick([44, 6, 176, 'fist', 1.2], [58, -24, 160, 'fist', 1.25]),
  }),
});

/**
 * The place of the hand-over, brought from the stage into his clip, so that his hand follows if
 * the jeep or his seat is moved. It holds only while he sits in the jeep, as `inJeep` is built
 * from his seat there.
 */
const [x, y] = inJeep.point(liamsApple.x, liamsApple.y);
const size = inJeep.size(liamsApple.scale);
/** The elephant starts to reach at this frame, and has the apple so much later. */
const calls = 9;
/**
 * The literal keys around it expect it after frame 20 and before 40, so `liamsApple.frame` has to
 * stay within 12 to 30. Further off, it would change the order of the poses or be overwritten by
 * an equal key.
 */
const taken = calls + liamsApple.frame;

/** An apple on his flat hand, from the wrist, and the hand under an apple. */
const flat = 88;
/**
 * In the jeep he is seen mirrored, so the flip and the reversed turn make the apple look on the
 * stage as it does in the hand-over.
 */
const apple = part('apple1', -16, -19, { scale: size, turn: -liamsApple.turn, flip: true });
/**
 * Hands count outwards from him, against x on his left side, hence the minus; the 19 undoes the
 * apple's own height above the wrist. An apple at (−52, 2) gives a hand at 40 out and 21 down.
 */
const under = (appleX: number, appleY: number): Hand => [-12 - appleX, appleY + 19, flat, 'cupped', 1.45];

/** He shows the apple, and holds it out on his flat hand as far as he can reach. */
clip('Mc_Liamapple', {
  frames: 54,
  layers: liam({
    on: both('ground'),
    eyes: { 0: 'low', 9: 'across' },
    mouth: { 0: 'smiling', 10: 'open', [taken]: 'laughing', 45: 'smiling' },
    head: {
      0: { tilt: -4, turn: -1.5, nod: 0.8 },
      6: { tilt: -6, turn: -1.5, nod: 1 },
      14: { tilt: 8, turn: -2, nod: -0.4 },
      [taken]: { tilt: 6, turn: -2, nod: -0.3 },
      40: { tilt: 8, turn: -1.6, nod: -0.5 },
      53: { tilt: 4, turn: -2, nod: -0.4 },
    },
    body: {
      6: { lean: 1, stretch: 0.97 },
      15: { lean: -9, stretch: 1.02, sway: -7 },
      20: { lean: -8, stretch: 1.01, sway: -7 },
      [taken]: { lean: -8, stretch: 1.01, sway: -7 },
      40: {},
      53: { lean: -2 },
    },
    left: {
      0: under(-52, 2),
      6: under(-46, 6),
      14: under(x - 2, y - 3),
      19: under(x, y),
      [taken]: under(x, y),
      42: [38, 20, 160],
      53: [25, 34, 244],
    },
    right: { 0: onHip, 6: onHip, 15: [10, 32, -45, 'fist'], [taken]: [11, 32, -45, 'fist'], 42: onHip },
    things: { apple: { shows: apple.on([received, taken - 1]), on: 'leftHand', turned: flat, behind: 'leftHand' } },
  }),
  scripts: {
    // The elephant is called while his arm is still on its way; his hand arrives at frame 19 and
    // holds still until `taken`. As `taken` is counted from `calls`, the apple leaves his hand in
    // step with her even if the call is moved.
    [calls]: (_, game) => stepOf<'Level9'>(game)?.child('elephant').goTo('take_apple'),
    53: finish(goesOn('look_elephant')),
  },
});

/** He winds up, and throws the monkey a banana. */
clip('Mc_Liam_throw_banana', {
  frames: 29,
  layers: [
    smooth(part('Mc_Banana_1', -44, 8, { scale: 0.4 }), {
      8: { x: -30, y: -40, turn: 50 },
      11: still,
      14: { x: -78, y: -30, turn: -40 },
      15: { x: -110, y: -24, turn: -90 },
      16: gone,
    }),
    liam({
      on: both('ground'),
      eyes: { 0: 'calm', 14: 'aside' },
      mouth: { 0: 'smiling', 13: 'open' },
      head: { 0: { turn: -1.5 }, 8: { tilt: 6, turn: -1.8 }, 15: { tilt: -4, turn: -2, nod: 0.3 }, 28: { turn: -1 } },
      body: { 8: { lean: 2 }, 11: { lean: 2 }, 15: { lean: -5 }, 28: {} },
      left: {
        0: [44, 20, 140, 'fist'],
        8: [38, -28, 200, 'fist'],
        11: [38, -28, 200, 'fist'],
        14: [70, -18, 120, 'fist'],
        16: [72, 0, 80, 'open'],
        28: hanging,
      },
      right: { 0: hanging },
    }),
  ],
  scripts: { 16: (_, game) => stepOf<'Level9'>(game)?.child('monkey').goTo('take_banana'), 28: finish(goesOn('normal')) },
});

/**
 * Both hands share angle and shape, and each key below gives them the same y, which keeps the
 * binoculars level between them. Unequal `out` values shift the pair sideways: 58 and 36 at the
 * end move its middle 11 towards his left, along with the lean.
 */
const gripping = (out: number, y: number): Hand => [out, y, 198, 'relaxed', 1.15];

/** He lifts his binoculars to his eyes, and leans out after what he sees. */
clip('Mc_with_binocular', {
  frames: 15,
  layers: liam({
    on: both('ground'),
    eyes: { 0: 'down', 4: 'thrilled' },
    mouth: { 0: 'smiling', 9: 'startled' },
    head: { 0: { turn: -1, nod: 1 }, 7: { turn: -1.4 } },
    body: { 2: { stretch: 0.98 }, 7: { stretch: 1.01 }, 14: { lean: -4, stretch: 1.015 } },
    left: { 0: gripping(26, 34), 2: gripping(27, 34), 7: gripping(47, -33), 9: gripping(49, -31), 14: gripping(58, -33) },
    right: { 0: gripping(26, 34), 2: gripping(27, 34), 7: gripping(43, -33), 9: gripping(41, -31), 14: gripping(36, -33) },
    things: {
      binoculars: { shows: centred('liamRaisedBinoculars', 0, -20, { scale: 0.33 }), on: 'hands', behind: 'leftHand' },
    },
  }),
  scripts: { 14: finish('liamCleopard') },
});

/** He starts. */
clip('Mc_Liamshock', {
  frames: 16,
  layers: liam({
    eyes: { 0: 'thrilled' },
    mouth: { 0: 'startled' },
    head: { 0: { tilt: 5, turn: -1.6, nod: -0.5 }, 6: { tilt: 7, turn: -1.6, nod: -0.7 }, 15: { turn: -1 } },
    body: { 3: { lean: 2, stretch: 1.04, hop: 6 }, 7: { lean: 1.5, stretch: 0.98 }, 15: {} },
    ...both({ 0: [40, 4, 160, 'spread'], 4: [46, -6, 156, 'spread', 1.2], 8: [44, 2, 156, 'spread'], 15: hanging }),
  }),
  scripts: { 15: finish(goesOn('normal')) },
});
