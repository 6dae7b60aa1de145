/** Mom: how she stands, laughs, speaks with a raised hand, and looks at Rilou. */
import {
  bone,
  type Change,
  clip,
  figure,
  gone,
  type Keys,
  pages,
  part,
  pictures,
  poses,
  rest,
  standStill,
  words,
} from '../../../library/index.ts';
import { caption, toAndFro } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';

pictures({
  Symbol1: ['_5', -92, -500, { scale: [0.5, 0.525] }],
  Symbol15: ['_8', -82, -500, { scale: [0.5, 0.525] }],
  mh6copy2: ['_9', -17, -17, { scale: 0.42 }],
  mh1: ['_10', -14.5, -17, { scale: [0.47, 0.62] }],
});

/** Her free hand, wrist at its origin; every other frame is empty. */
poses('hand', 6, {
  1: part('_11', -13.5, -20.7, { scale: 0.3 }),
});

const bubble = part('textbox', -1.8, 0);

/** What she says: that it is nearly time to go, and her praise. */
clip('texbmomcopy', {
  pages: [
    ['', words('One more toy,|then off to school!', 0, -9, { size: 24 }), bubble],
    ['', words('Well done!|You did it!', 0, -9, { size: 34 }), bubble],
  ],
});

const smiling = part('mouthmcopy', 11.5, -114.8, { scale: 0.807, turn: 1.9, pose: 0 });
const laughing = part('mouthmcopy', 11.5, -114.8, { scale: 0.807, turn: 1.9, pose: 5 });
const atRilou = part('mom_eye_rilou', 9.5, -156);

/** Front to back, but for the hair behind her. */
const head = {
  mouth: smiling,
  eyes: part('mom_eye_01', 9.5, -156),
  face: bone('head', part('motherfacecopy2', 2.3, -89.7, { scale: 0.882, turn: -1.5, about: [2.2, 63.7], pose: 0 })),
  lock: part('mom_hair_lock', -50, -105, { scale: 0.7, about: [51, 29] }),
};
const hair = part('mom_hair_01', -1.1, -145.8, { scale: 0.882, turn: -1.5, pose: 10 });
const onHerBody = { mouth: 'face', eyes: 'face', lock: 'face', hair: 'face', face: 'body' } as const;

/** She stands with her arms down; arms and body are one picture. */
const standing = figure({ ...head, body: bone('body', part('Symbol1', -7.8, 382.9)), hair }, onHerBody);

/** She speaks, with one arm free. At rest it hangs exactly as in the other picture of her body. */
export const speaking = figure(
  {
    lips: part('mouthmlipssyn', 11.5, -114.8, { scale: 0.807, turn: 1.9 }),
    ...head,
    mouth: laughing,
    eyes: atRilou,
    hand: part('hand', 60.4, 77.4, { turn: 81, pose: 1 }),
    body: bone('body', part('Symbol15', -7.8, 382.9)),
    forearm: part('mh1', 51, 18.1, { turn: 81, pose: 0 }),
    upperArm: part('mh6copy2', 31.8, -44.8, { turn: 24, pose: 0 }),
    hair,
  },
  { ...onHerBody, lips: 'face', hand: 'forearm', forearm: 'upperArm', upperArm: 'body' },
);

/** She breathes, and her head sways. */
const calm = {
  body: toAndFro(24, (amount) => ({ turn: -0.2 * amount, scale: [1, 1 + 0.004 * amount] })),
  face: toAndFro(24, (amount) => ({ turn: -1.5 - 1.4 * amount })),
  lock: toAndFro(24, (amount) => ({ turn: 1.2 * amount })),
};
clip('momcomenormalcopy', { frames: 24, layers: standing.moving(calm) });
clip('momcomenormal_look_babystep1', { frames: 24, layers: standing.with({ eyes: atRilou }).moving(calm) });

/** She laughs. */
clip('momcomelaughing', {
  frames: 16,
  layers: [
    standing.with({ mouth: laughing, eyes: atRilou }).moving({
      body: toAndFro(16, (amount) => ({ scale: [1, 1 - 0.012 * amount] }), 2),
      face: toAndFro(16, (amount) => ({ turn: -1.5 - 4.5 * amount })),
      lock: toAndFro(16, (amount) => ({ turn: 3 * amount })),
    }),
    part('_7', -46.9, 360.8, { scale: [0.297, 0.294] }),
  ],
});

/** She leans in, raises an open hand, speaks until `done`, and lowers it again. */
function saying(done: number) {
  const through = (leaning: Change, speaks: Change, midway: Change): Keys => ({
    6: leaning,
    14: { ...speaks, ease: 1 },
    [Math.round((14 + done) / 2)]: midway,
    [done]: speaks,
    [done + 5]: leaning,
    [done + 12]: rest,
  });
  return speaking.moving({
    lips: { 0: gone, 14: rest, [done]: gone },
    mouth: { 14: gone, [done]: rest },
    body: through({ turn: 0.6, scale: [1, 0.99] }, { turn: 0.9, scale: 1 }, { turn: 0.4 }),
    face: through({ y: -84, turn: 6 }, { y: -89.7, turn: 0.5 }, { turn: 3.5 }),
    lock: through({ turn: -6 }, { turn: -1.5 }, { turn: -4 }),
    upperArm: through({ turn: 30 }, { turn: 8 }, { turn: 12 }),
    forearm: through({ turn: 30 }, { turn: -28 }, { turn: -18 }),
    hand: through({ turn: 75 }, { turn: 95 }, { turn: 85 }),
  });
}

/** A line of hers, above Rilou's head. */
const says = (pose: number, done: number) =>
  caption(part('texbmomcopy', 116, -146, { about: [-99, 58.9], scale: 0.25, pose }), [9, 14, done, done + 5], {
    x: 141,
    y: -166,
    scale: 1.08,
  });

clip('momlookingbeautiful', {
  frames: 70,
  layers: [says(0, 57), saying(57)],
  scripts: {
    69: finish('letsGoRilou'),
  },
});

clip('mom_saywelldonemychild_step1', {
  frames: 75,
  layers: [says(1, 62), saying(62)],
  scripts: {
    14: (_, game) => game.playSound('welldoneSound'),
    74: finish('wellDoneRilou'),
  },
});

const idle = part('momcomenormalcopy');
clip('mc_mom_step01', {
  blend: 5,
  pages: [
    ['', idle],
    ['normal', idle],
    ['come_in', part('dwe2', -7.8, 68.1)],
    ['lets_go', part('momlookingbeautiful')],
    ['look_baby', part('momcomenormal_look_babystep1')],
    ['laugh', part('momcomelaughing')],
    ['well_done', part('mom_saywelldonemychild_step1')],
    ['blank'],
  ],
  layers: (at) => [
    pages,
    part('_7', -46.9, 360.8, { scale: [0.297, 0.294] }).on(
      [0, at.normal],
      [at.lets_go, at.look_baby],
      [at.well_done, at.well_done],
    ),
  ],
  scripts: { 0: standStill, normal: standStill },
});
