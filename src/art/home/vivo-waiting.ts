/** How Vivo waits: alive, with eyes for Rilou. Her eyes go in step with her head. */
import { clip, figure, type Keys, part, rest, still, switching } from '../../library/index.ts';
import type { Actor, Game } from '../../library/names/index.ts';
import { again, toAndFro } from '../shared/motions.ts';
import { eyes } from './vivo-eyes.ts';
import { seated, standing } from './vivo-figure.ts';

/** Her head rides on her breath. */
const breathing = figure(standing.parts, { ...standing.glue, face: 'body' });
/**
 * At a share of 1 her body is 1.2% wider and 2% taller. The last argument grows with the length:
 * 390 frames give 13 and 240 give 8. Keep the lengths multiples of 30 so that it stays a whole
 * number.
 */
const breath = (frames: number): Keys =>
  toAndFro(frames, (share) => ({ scale: [1 + 0.012 * share, 1 + 0.02 * share] }), frames / 30);

/** She looks at her ball, up at Rilou and at us, tilts her head and treads on the spot. */
const STANDING = 390;
// Her gaze shifts three frames after a blink begins, so the lids cover the change: blinks at 62,
// 118 and 176, looks at 65, 121 and 179. Her head sets off on those same blinks in the clip below,
// so move all three together.
eyes('vivoStandingEyes', {
  frames: STANDING,
  blinks: [14, 62, 118, 176, 290, 346, 383],
  dreams: { 216: 14 },
  looks: { 0: [-5, 2.5], 65: [0, 0], 121: [-4.5, -2.5], 179: [0, 0] },
});
// `still` keeps the pose before it until that frame; without the one at 62 her head would drift
// slowly from 9 to 71. Two `rest` keys in a row do the same for the rest pose. The front paws
// tread in turn, 310 to 319, 320 to 329 and 330 to 339, so one is down before the other lifts.
clip('standnormal', {
  frames: STANDING,
  layers: breathing.with({ eyes: part('vivoStandingEyes', -23.5, -6.2, { turn: 7.2, inStep: 0 }) }).moving({
    body: breath(STANDING),
    face: {
      9: { x: -25, y: -14.5, turn: 1, ease: 1 },
      62: still,
      71: rest,
      118: still,
      128: { x: -23.5, y: -20.5, turn: 13, ease: 1 },
      176: still,
      185: rest,
      256: rest,
      264: { x: -18.5, y: -17, turn: 20, ease: 1 },
      290: still,
      299: rest,
    },
    nearFront: {
      310: rest,
      314: { x: -2.4, y: 55.5, turn: 8 },
      319: rest,
      330: rest,
      334: { x: -2.4, y: 55.5, turn: 8 },
      339: rest,
    },
    farFront: { 320: rest, 324: { x: -18, y: 53, turn: 8 }, 329: rest },
  }),
});

/** She looks up at Rilou, who speaks to her, answers and beams. */
const GREETING = 240;
// The glad eyes from 62 to 84 begin just after her mouth comes to rest at 61 in the clip below,
// and cover her nods from 66 to 78. The looks at 7 and 225 again follow blinks at 4 and 222.
eyes('vivoGreetingEyes', {
  frames: GREETING,
  blinks: [4, 96, 150, 222],
  looks: { 7: [-4.5, -3], 225: [0, 0] },
  glad: [62, 84],
});
clip('vivoGreeting', {
  frames: GREETING,
  layers: breathing.with({ eyes: part('vivoGreetingEyes', -23.5, -6.2, { turn: 7.2, inStep: 0 }) }).moving({
    body: breath(GREETING),
    face: {
      4: { y: -14.5, turn: 5 },
      11: { x: -24, y: -22.5, turn: 17, ease: 1 },
      42: still,
      46: { y: -19, turn: 13 },
      51: { x: -25, y: -25, turn: 20, ease: 1 },
      60: still,
      66: { x: -22, y: -19, turn: 12 },
      72: { x: -21, y: -21, turn: 20 },
      78: { x: -22, y: -19, turn: 12 },
      88: { x: -24, y: -22.5, turn: 17, ease: 1 },
      222: still,
      232: rest,
    },
    mouth: { 48: { pose: 1 }, 50: { pose: 2 }, 58: { pose: 1 }, 61: rest },
    tail: { 44: rest, 52: { turn: -8, ease: 1 }, 62: { turn: 6 }, 72: { turn: -8 }, 84: rest },
  }),
});

/** While she waits beside Rilou she watches her face and her hands, and washes herself. Then follows how she beams. */
const [SITTING, BEAMING] = [540, 32];
/**
 * The eyes, the licks, the keys, the layers and the scripts all count from these two frames.
 * Washing must begin after 243 and end before 450, where the head has fixed keys at rest, and it
 * needs more than 78 frames: the last stroke is at `washes + 68` and the head is back at `washed -
 * 10`.
 */
const [washes, washed] = [270, 360];
// As long as the clip that shows them, 572 frames, so that a jump to `glad` at 540 finds the glad
// eyes too.
eyes('vivoSittingEyes', {
  frames: SITTING + BEAMING,
  blinks: [14, 62, 121, 130, 186, 236, 372, 452, 506],
  dreams: { [washes + 9]: 60, 410: 14 },
  looks: { 65: [-4.5, -2.5], 124: [-5, 2.5], 239: [0, 0], 455: [-5, 2], 509: [0, 0] },
  glad: [SITTING, SITTING + BEAMING],
});

/** Her tongue goes over her paw. */
const licks = [washes + 10, washes + 21, washes + 32];

/**
 * Parts named here are taken out of `head`, which keeps the others, so the clip can swap them by
 * section. While she washes, `onThreeLegs` stands in for `body` and `paw` joins in; head and paw
 * are both at rest by 352, before the swap back at 360. The first lick has its head keys at 280
 * and 286, and the paw stays at her mouth until 314.
 */
const { paw, onThreeLegs, body, tail, ...head } = figure(
  {
    paw: part('legfront', -28.4, 46.6, { about: [-10.4, -15.4] }),
    ...seated.parts,
    eyes: part('vivoSittingEyes', -31.8, -18.9, { scale: 1.167, turn: 5.8, inStep: 0 }),
    onThreeLegs: part('_80', -45.3, 12.3, { scale: 0.495 }),
  },
  { ...seated.glue, face: 'body' },
).moving({
  body: toAndFro(SITTING, (share) => ({ scale: [1 + 0.01 * share, 1 + 0.014 * share] }), SITTING / 30),
  face: {
    62: rest,
    71: { x: -31, y: -35, turn: 11, ease: 1 },
    118: still,
    128: { x: -33.5, y: -29.5, turn: 0, ease: 1 },
    186: still,
    190: { x: -33, y: -30, turn: 4, ease: 1 },
    234: still,
    243: rest,
    [washes]: rest,
    ...again(licks, { 0: { x: -36, y: -25, turn: 2 }, 6: { x: -38, y: -31, turn: 8 } }),
    [washes + 52]: { x: -33, y: -28, turn: -4 },
    [washes + 60]: { x: -33, y: -31, turn: 4 },
    [washes + 68]: { x: -33, y: -28, turn: -4 },
    [washed - 10]: rest,
    450: rest,
    459: { x: -30, y: -31.5, turn: -3, ease: 1 },
    506: still,
    515: rest,
    [SITTING]: rest,
    [SITTING + 5]: { x: -29, y: -38, turn: 11, ease: 1 },
    [SITTING + 10]: { x: -31, y: -31, turn: 3 },
    [SITTING + 16]: { x: -31, y: -38, turn: 0, ease: 1 },
    [SITTING + 21]: { x: -30, y: -31, turn: 6 },
    [SITTING + 26]: { y: -34.5, turn: 8, ease: 1 },
    [SITTING + 31]: rest,
  },
  mouth: { ...again(licks, { 0: { pose: 2 }, 6: { pose: 0 } }), [SITTING]: { pose: 2 } },
  tail: {
    [SITTING]: rest,
    [SITTING + 6]: { turn: 4 },
    [SITTING + 14]: { turn: 24 },
    [SITTING + 22]: { turn: 4 },
    [SITTING + 31]: rest,
  },
  paw: {
    [washes]: rest,
    [washes + 10]: { x: -11.3, y: 27, turn: 116, ease: 1 },
    [washes + 44]: still,
    [washes + 52]: { x: -24, y: 20, turn: 150 },
    [washes + 60]: { x: -16, y: 25, turn: 122 },
    [washes + 68]: { x: -24, y: 20, turn: 150 },
    [washed - 8]: rest,
  },
});

/**
 * The pattern finds its words anywhere in the label. With no baby, or one without a label, nothing
 * matches and she just goes on.
 */
const sharesJoy = (clip: Actor<'cattablenormal'>, { state }: Game): void => {
  if (/laugh|clap/.test(state.currentBaby?.currentLabel ?? '')) clip.playFrom('glad');
};
/**
 * Checks fall on 0 to 260 and 360 to 530, every tenth frame. The washing is left out, since a jump
 * to `glad` would snatch the raised paw away; a laugh that begins then has to last until 360 to be
 * noticed.
 */
const everySoOften = Array.from({ length: SITTING / 10 }, (_, time) => 10 * time).filter(
  (frame) => frame < washes || frame >= washed,
);

/** She sits and waits; when Rilou laughs or claps, she beams too. */
clip('cattablenormal', {
  frames: SITTING + BEAMING,
  labels: { glad: SITTING },
  layers: switching({
    0: [head, body, tail],
    [washes]: [paw, head, onThreeLegs, tail],
    [washed]: [head, body, tail],
  }),
  scripts: {
    ...Object.fromEntries(everySoOften.map((frame) => [frame, sharesJoy])),
    [SITTING + BEAMING - 1]: (clip) => clip.playFrom(0),
  },
});
