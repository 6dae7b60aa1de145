/** Vivo's head and her mouths. */
import {
  clip,
  figure,
  type Keys,
  masked,
  maskShape,
  part,
  poses,
  rectangle,
  rest,
  shape,
  still,
} from '../../../library/index.ts';

/**
 * The stops run from the tip of an ear, at 0, to its base, at 1, so the fur darkens towards the
 * head.
 */
const earFur = [
  [0, '#FFFFFF'],
  [0.3, '#F6F3FC'],
  [1, '#CCC4E3'],
] as const;
const pink = [
  [0, '#FFC2CE'],
  [1, '#FF8BA7'],
] as const;

/**
 * Each inside comes before its ear, as the list goes front to back, and shares its ear's origin
 * near the base, so equal turns keep the two together.
 */
const ears = figure({
  leftInside: shape(
    'M-8.2 1.2C-12.9-11.5-14.1-23.1-13.3-32.7-12.7-36.2-10-36.6-8.1-35.2-1.8-31.1 3.5-25.2 8.1-16.9Z',
    { linear: [-5.4, -36.2, 0, 0], stops: pink },
    -24,
    9,
  ),
  left: shape(
    'M-11.3 10.7C-19.2-8.3-21.7-29.2-18.7-42.6-17.7-47.2-13.3-47.9-10.2-46.1-1-40.7 7-31.9 13.4-19.4Z',
    { linear: [-18, -46, -2, 4], stops: earFur },
    -24,
    9,
  ),
  rightInside: shape(
    'M-10.2-8C-8.1-16.7-4.7-23.9-.5-29.6 .9-31.5 3.6-31.9 4.7-28.7 8.3-19.2 10-8.2 9.2 5.3Z',
    { linear: [-4.4, -29.6, 0.5, 3.3], stops: pink },
    18.9,
    -4.2,
  ),
  right: shape(
    'M-16.9-8.1C-14.6-22.5-8.9-33.4-1.1-41.3 1.3-43.9 5.2-43.9 7.4-40.3 14.2-28.5 18-7.2 16.5 13.2Z',
    { linear: [-2, -42, 10, 10], stops: earFur },
    18.9,
    -4.2,
  ),
});
/**
 * `side` is the sign of an outward turn: `twitch(34, -1)` turns the left ear to -13 at frame 36, 5
 * at 38 and -5 at 40, and it rests from 43.
 */
const twitch = (start: number, side: number): Keys => ({
  [start]: still,
  [start + 2]: { turn: 13 * side },
  [start + 4]: { turn: -5 * side },
  [start + 6]: { turn: 5 * side },
  [start + 9]: rest,
});

/** Her head without eyes and mouth. Now and then an ear twitches. */
clip('catface', {
  frames: 131,
  layers: [
    part('_33', -54.7, -49.6, { scale: 0.554 }),
    ears.moving({ leftInside: twitch(34, -1), left: twitch(34, -1), rightInside: twitch(88, 1), right: twitch(88, 1) }),
  ],
});

/**
 * Pose 4 uses this picture again but shows only its band from y -8 to -3.2, so moving or scaling
 * it calls for a new rectangle there.
 */
const closed = part('_34', -7.9, -7.9, { scale: 0.2 });
/** Her mouth: closed, half open, wide open, none, and closed without a smile. */
poses('catlip', 7, {
  0: closed,
  1: part('_85', -7.7, -7.4, { scale: 0.2 }),
  2: part('_84', -8.8, -8.5, { scale: 0.2 }),
  4: [
    masked(maskShape(rectangle(-8, -8, 20, 4.8)), closed),
    shape('M-4.8-.8C-2.6 1.2 1.4 .8 1.9-3C2.4 .8 6.4 1.2 8.6-.8', { stroke: { colour: '#7E4A70', width: 1.4 } }),
  ],
});
