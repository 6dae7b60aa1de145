/** Vivo's leaps, on the spot: the clips that show them carry her through the room. */
import { clip, figure, gone, type Keys, type Pair, part, rest, still } from '../../../library/index.ts';
import { standing, standingShadow } from './figure.ts';

/**
 * `leap` has no keys for the mouth and the eyes: the glue from `standing` ties them to the face,
 * so they follow it through the air. The tail is a clip with two poses used here. It changes to
 * pose 1 at frame 9 and back to 0 at 17, both with `jump`, since one drawing can't be blended into
 * the other.
 */
const leaping = standing.with({
  /** wide open: she doesn't blink in the air */
  eyes: part('cateye', -23.5, -6.2, { turn: 7.2, inStep: 14 }),
  tail: part('cattealstancopy', 17.5, 26.1, { pose: 0 }),
  shadow: standingShadow,
});
/**
 * Taken out to be put back as the last key, behind all her own parts.
 */
const { shadow, ...cat } = leaping.parts;
/**
 * The figure for `catyjumpstill`, which leaps without leaving its place. Her head rises from -17.5
 * to -116.3 at frame 13 and is down again by 17. Clips that carry her travel from 5 to 17, so a
 * change of those frames in `leap` has to be made in them too. The shadow goes at 6 and comes back
 * at 17, when the paws touch down.
 */
const onTheSpot = figure({ ...cat, shadow }, leaping.glue);

/** Crouch, take-off, top of the leap, descent, touch-down, settling. */
const leap = {
  face: {
    4: { x: -25.5, y: 3.3, skew: [-6.5, -7], scale: [1, 0.91], ease: 1 },
    9: { x: 12.5, y: -73.1, skew: [43, 42.4], scale: [1, 0.96] },
    13: { x: 2.7, y: -116.3, skew: [30, 31], scale: [1.07, 1.03], ease: 1 },
    15: { x: -28.4, y: -47.1, skew: [-9, -10], scale: [1, 0.96], ease: -1 },
    17: { x: -29.6, y: 0.1, skew: [-9.9, -11], scale: [1, 0.96] },
    19: rest,
  },
  body: {
    4: { y: 40.4, scale: [1, 0.91], ease: 1 },
    9: { x: 0.2, y: -17.2, turn: 35.5, scale: [1, 0.96] },
    13: { x: -1.7, y: -52.5, skew: [34, 32], scale: [1.13, 1.07], ease: 1 },
    15: { x: 3, y: 1, turn: -25.6, scale: [1, 0.96], ease: -1 },
    17: { x: -3.6, y: 30.3, skew: [-8.4, -8], scale: [1.06, 0.96] },
    19: { x: -2, y: 41, skew: [0, 5], scale: [1.03, 1] },
  },
  nearBack: {
    4: { y: 48.8, scale: [1, 0.91], ease: 1 },
    9: { x: 24, y: 18, turn: -12, scale: [1, 1.1] },
    13: { x: 25.8, y: -16, turn: -14, scale: [1.15, 1.05], ease: 1 },
    15: { x: 40, y: -12, turn: -62.4, scale: [1, 0.96], ease: -1 },
    17: { x: 28.6, y: 31.3, turn: 2.1, scale: [1.06, 0.85] },
    19: rest,
  },
  farBack: {
    4: { y: 47.7, scale: [1, 0.91], ease: 1 },
    9: { x: 8, y: 15, turn: -6, scale: [1, 1.1] },
    13: { x: 8.5, y: -19, turn: -4, scale: [1.15, 1.05], ease: 1 },
    15: { x: 27, y: -6, turn: -58.3, scale: [1, 0.96], ease: -1 },
    17: { x: 8.5, y: 34, turn: -3.2, scale: [1.06, 0.87] },
    19: rest,
  },
  nearFront: {
    4: { y: 60.1, scale: [1, 0.91], ease: 1 },
    9: { x: -46, y: -14, turn: 90, scale: [1, 0.96] },
    13: { x: -52, y: -52, turn: 96, scale: [1.1, 1.09], ease: 1 },
    15: { x: -12, y: 32, turn: 28.4, scale: [1, 1.1], ease: -1 },
    17: { x: -6.5, y: 54, skew: [5.9, 0], scale: [1, 1.31] },
    19: { x: -3, y: 59.5, skew: [2, 0], scale: [1, 1.04] },
  },
  farFront: {
    4: { y: 57.8, scale: [1, 0.91], ease: 1 },
    9: { x: -52, y: -31, turn: 108, scale: [1, 0.96] },
    13: { x: -58, y: -69, turn: 112, scale: [1.11, 1.09], ease: 1 },
    15: { x: -33, y: 31, turn: 50.1, scale: [1, 1.1], ease: -1 },
    17: { x: -22, y: 51.5, skew: [5.9, 0], scale: [1, 1.28] },
    19: { x: -19, y: 57, skew: [2, 0], scale: [1, 1.04] },
  },
  tail: {
    4: { y: 30.1, skew: [11, 10], scale: [1, 0.83], ease: 1 },
    8: { x: 23.9, y: -5.5, skew: [40.1, 52.9], scale: [1.07, 0.71] },
    9: { x: 24, y: -12, skew: [52, 62], scale: [0.93, 0.96], pose: 1, jump: true },
    13: { x: 24, y: -46, skew: [62, 60], ease: 1 },
    15: { x: 26, y: -18, skew: [-10, 18], ease: -1 },
    16: { x: 18, y: 4, skew: [-9.7, 13.9], scale: [0.92, 1.03] },
    17: { x: 12.1, y: 17.2, skew: [2.7, 1.9], scale: 1, pose: 0, jump: true },
    19: { x: 14, y: 30, turn: 12 },
  },
} satisfies Record<string, Keys>;

/** One leap on the spot. */
clip('catyjumpstill', {
  frames: 21,
  labels: { jump1: 17, b1: 18 },
  layers: onTheSpot.moving({ ...leap, shadow: { 6: gone, 17: rest } }),
});

/**
 * The mouth is taken out so that the toy can come right after it and before the rest of her.
 * `restOfHer` is used once more further down, where the two leaps for the ball borrow its face.
 */
const { mouth, ...restOfHer } = onTheSpot.parts;
/**
 * The toy is glued to the face and so goes through the whole leap with it; its own keys add the
 * swing alone. The two skews of each key are 180 apart, as in 102 and -78: a mirrored picture that
 * turns. Keep that distance, or the toy is sheared as well. Its scale falls from 2.16 to 2, about
 * 7%, which offsets part of her growth as she comes nearer.
 */
const withToy = figure(
  { mouth, toy: part('monkey01copy', -23.9, 47, { scale: 2.16, skew: [95.2, -84.8] }), ...restOfHer },
  { ...onTheSpot.glue, toy: 'face' },
);

/** The same leap with the toy monkey in her mouth, which swings behind her movement. She comes nearer, it doesn’t grow as much. */
clip('standjumpmachinecopy3', {
  frames: 21,
  layers: withToy.moving({
    ...leap,
    toy: {
      5: { skew: [89, -91] },
      9: { skew: [102, -78], scale: 2.1 },
      13: { skew: [92, -88], scale: 2.05, ease: 1 },
      15: { skew: [82, -98] },
      17: { skew: [101, -79], scale: 2 },
      19: { skew: [90, -90] },
      20: { skew: [95, -85] },
    },
    shadow: { 5: gone, 17: rest },
  }),
});

/** Her head in one leap: down, up so high and to the top, hanging there, falling, landed, up again. */
const headLeap = (start: number, [high, top]: Pair, hanging: number, landed: number): Keys => ({
  [start]: rest,
  [start + 4]: { x: -25.5, y: 3.3, skew: [-6.5, -7], scale: [1, 0.91], ease: 1 },
  [start + 7]: { x: -10, y: -6, turn: 10, scale: [1.03, 0.93] },
  [start + 9]: { x: 4, y: high, turn: 22, scale: [1.05, 0.95] },
  [start + 13]: { x: 6, y: top, turn: 20, scale: [1, 0.96], ease: 1 },
  [start + 13 + hanging]: still,
  [start + 18]: { x: -16, y: -73, turn: 3, ease: -1 },
  [start + landed]: { x: -29.6, y: 0.1, skew: [-9.9, -11] },
  [start + 28]: rest,
});

/**
 * The shadow is smallest and faintest at `start + 13`, the frame at which `headLeap` reaches its
 * top: 13 and 43 for leaps that start at 0 and 30. The keys of both leaps are spread into one
 * object, where a repeated frame would overwrite the earlier key. The first leap ends at 27 for
 * the shadow and 28 for the head, so the second must start later than that. In the same clip
 * `crouched` and `stretched` take turns at 8, 19, 38 and 55; where one goes the other has to
 * appear, or she has no body.
 */
const shadowLeap = (start: number): Keys => ({
  [start]: rest,
  [start + 13]: { scale: 0.75, alpha: 0.352, ease: 1 },
  [start + 27]: rest,
});

/** Two leaps for the thrown ball; at the top of the second one she catches it, brings it down and lets it roll to where she plays with it. */
clip('standjumpmachinecopy2', {
  frames: 60,
  layers: figure(
    {
      mouth,
      /** they blink between the two leaps */
      eyes: part('cateyeangry', -23.5, -6.2, { turn: 7.2, inStep: 20 }),
      face: restOfHer.face,
      paw: part('catlegstand', -34, -58, { skew: [119.5, 121.5], scale: [1.182, 1.266] }),
      wool: part('gfge', -52.5, 45, { about: [-15, -19.6], turn: -18, pose: 0 }),
      ball: part('sball01copy', -54, -84, { scale: 2.1, flip: true }),
      ballAtRest: part('sball01', -57.1, 59.2, { scale: 2.1 }),
      crouched: part('Symbol24', 11.9, 62.8, { about: [-11.9, -9] }),
      stretched: part('Symbol25', 17.5, 50, { about: [5.5, -36.3], scale: [0.929, 1], skew: [-6.7, -13.7] }),
      shadow: standingShadow,
    },
    { mouth: 'face', eyes: 'face' },
  ).moving({
    face: { ...headLeap(0, [-56, -90], 2, 23), ...headLeap(30, [-67, -115.5], 1, 25) },
    paw: {
      0: gone,
      45: rest,
      48: { x: -22.1, y: 3.3, skew: [74, 69.6] },
      52: { x: -8.1, y: 49.8, skew: [41.5, 39.5] },
      53: { x: -2.4, y: 54.8, skew: [1.3, 0], scale: [1, 1.21] },
      55: gone,
    },
    wool: { 0: gone, 56: rest, 57: { x: -58.5, y: 42.8, turn: -8 }, 58: gone },
    ball: {
      0: gone,
      44: rest,
      45: { x: -59, y: -75 },
      48: { x: -62, y: 4, ease: -1 },
      53: { x: -56, y: 62 },
      57: { x: -74, y: 59.6 },
      58: gone,
    },
    ballAtRest: { 0: gone, 58: rest },
    crouched: {
      2: { y: 63.3, scale: [1, 0.95], skew: [4, 0] },
      4: { y: 63.8, scale: [1, 0.93], skew: [-4, 0] },
      6: { skew: [4, 0] },
      7: { x: 6.4, y: 54.8, skew: [4.2, 12.9], scale: [1.09, 0.92] },
      8: gone,
      19: { x: 11, y: 17.6, skew: [-2.8, 0], scale: [1.18, 0.96] },
      23: { x: 12.4, y: 54.8, skew: [-2.8, -16.6], scale: 1 },
      28: rest,
      30: still,
      32: { y: 63.3, scale: [1, 0.95], skew: [4, 0] },
      34: { y: 63.8, scale: [1, 0.93], skew: [-4, 0] },
      36: { skew: [4, 0] },
      37: { x: 0.9, y: 53.4, skew: [18.9, 19.8], scale: [1.13, 0.93] },
      38: gone,
      55: { x: 13.8, y: 57.8, skew: [-10.6, -9.8], scale: 1 },
      58: rest,
    },
    stretched: {
      0: gone,
      8: rest,
      13: { x: 11.3, y: 10.2, turn: 3.7, scale: [1.1, 1.15], ease: 1 },
      15: still,
      18: { x: 35.6, y: -2.6, skew: [-40, -55.3], ease: -1 },
      19: gone,
      38: { x: 17.2, y: 48, skew: [-6.7, -11.3], scale: [0.929, 1] },
      43: { x: 10.7, y: -15.6, turn: 3.7, scale: [1.1, 1.15], ease: 1 },
      44: still,
      48: { x: 35.2, y: -3, skew: [-40, -49.3], ease: -1 },
      52: { x: 39.8, y: 21.7, skew: [-59, -68.3] },
      54: { x: 34.8, y: 34.7, scale: [0.78, 1.15] },
      55: gone,
    },
    shadow: { ...shadowLeap(0), ...shadowLeap(30) },
  }),
});
