/** The class's rabbit, and the carrot. */
import {
  centred,
  clip,
  figure,
  masked,
  maskShape,
  moving,
  named,
  part,
  pictures,
  rectangle,
  rest,
  still,
} from '../../../library/index.ts';
import { crumbs } from '../../shared/crumbs.ts';
import { inTurn } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { cut, jointed, piece } from '../animal/pieces.ts';
import { shadow } from '../animal/shadow.ts';
import { ahead, closing, eyes, ground, onFood, shut } from './drawing.ts';
import { dwindling, eater } from './eating.ts';

pictures({
  rabbithead: cut('_350', -56, -28), // with its eyes
  rabbithead_1: cut('Bitmap95', -56, -28),
  rabbitheadcopy: cut('Bitmap96', -56, -28), // with full cheeks
  rabbit11ddsde: cut('_351', -12, -63), // ear
  rabbit11fdge: cut('_352', -23.5, -32.5), // tuft
  rabbit11: cut('_353', -32.5, 4), // body
  rabbitfrewe: cut('Untitled1', 33.5, 23.5), // tail
});

eyes('rabbitEyes', 'brown', [-7.5, -1.6], [-35.6, -3.1], 0.3);

const ear = () => jointed(part('rabbit11ddsde'), -5, -19);

/** The tuft carries the head, whose drawings take turns. */
const rabbit = figure(
  {
    tuft: jointed(part('rabbit11fdge'), -17, 20),
    head: part('rabbithead'),
    nearEar: ear(),
    farEar: ear().at(-28, -20.5, { scale: [0.92, 1], turn: 2, flip: true }),
    nearPaw: jointed(piece('Bitmap60', -26, 23), -12, 30),
    foot: piece('Bitmap61', -8, 46),
    body: jointed(part('rabbit11'), 10, ground),
    tail: jointed(part('rabbitfrewe'), 35, 37),
    farPaw: jointed(piece('Bitmap59', -35, 23.5), -23, 30),
    shadow: shadow(4, ground - 1, 104),
  },
  { head: 'tuft', nearEar: 'tuft', farEar: 'tuft', tail: 'body' },
);

clip('Symbol50_1', { layers: rabbit.parts });

/** On its food card. */
clip('Symbol116', { layers: [centred('_191', 0, -1, { scale: 0.335 }), shadow(4, ground, 100)] });

/** Upright about its middle, leaves on top. */
dwindling(
  'carrot',
  (['_391', '_392', 'carrotStub'] as const).map((id) => part(id, -13.3, -48.4, { scale: 0.3 })),
);

/** The length of a bite, and the frames that it takes. */
const [mouthful, nibbling] = [22.5, 11];

/** The carrot goes into the mouth in three jerks, from a frame on, and is a stage shorter afterwards. */
const nibbled = (frame: number, stage: number) => {
  const fed = (share: number) => ({ y: -48.4 + mouthful * (stage - 1 + share) });
  return {
    [frame + 1]: fed(1 / 3),
    [frame + 3]: still,
    [frame + 5]: fed(2 / 3),
    [frame + 7]: still,
    [frame + 9]: fed(1),
    [frame + nibbling]: { pose: stage },
  } as const;
};

/** The carrot in the rabbit's paws. The end that is eaten stays at the origin, where it goes into the mouth. */
clip('heldCarrot', {
  frames: 2 * nibbling + 1,
  layers: masked(
    maskShape(`${rectangle(-20, -100, 40, 94)}M13-6.5a13 8 0 0 1-26 0Z`),
    moving(part('carrot', 0, -48.4, { pose: 0 }), { ...nibbled(0, 1), ...nibbled(nibbling, 2) }),
  ),
  scripts: { 0: finish(), [nibbling]: finish(), [2 * nibbling]: finish() },
});

const food = part('heldCarrot', -6, 55, { scale: 1.12, turn: -81 });

/** The carrot as the question shows it, where the rabbit will find it. */
clip('carrotOnGrass', { layers: [food, shadow(-56, ground + 2, 100)] });

const bite = 19;
const chews = bite + nibbling + 1;

const nibbler = rabbit.without('nearPaw').with(
  {
    teeth: piece('rabbitTeeth', -33.5, 11).on([13, chews - 1]),
    holdingPaw: rabbit.parts.nearPaw.at(-15, 39, { turn: 76 }),
    ...named({ food }),
    mouth: piece('rabbitMouthOpen', -35.5, 12).on([13, chews - 1]),
    eyes: part('rabbitEyes', 0, 0, ahead),
    fullHead: jointed(part('rabbitheadcopy'), -19, -24).on([chews, 59]),
    head: part('rabbithead_1').on([0, chews - 1], [60, 64]),
  },
  { teeth: 'tuft', mouth: 'tuft', eyes: 'tuft', fullHead: 'tuft' },
);

/** It sniffs, nibbles a piece off the carrot and chews with its eyes shut, ears swaying. */
eater('Rabbiteat', {
  frames: 65,
  bite: bite,
  munching: 'rabbitEat',
  layers: [
    crumbs('#FF9A36', -38, 30, bite + 1),
    crumbs('#FFB860', -36, 31, bite + 7),
    nibbler.smooth({
      tuft: {
        ...inTurn(0, 4, 2, { x: -19, y: 21.5, turn: -5 }, { y: 20.5, turn: -3 }),
        13: { x: -16, y: 17.5, turn: 5 },
        18: { x: -24, y: 27, turn: -7 },
        ...inTurn(18, 6, 2, { y: 29 }, { y: 27 }),
        35: { x: -16, y: 18.5, turn: 4 },
        ...inTurn(35, 3, 8, { x: -17.5, y: 20, turn: -4 }, { x: -16, y: 19, turn: 4 }),
        64: rest,
      },
      fullHead: { [chews]: still, ...inTurn(chews, 9, 3, { scale: [1.025, 0.97] }, { scale: [0.98, 1.02] }) },
      eyes: { 2: onFood, [chews]: closing, [chews + 1]: shut, 53: closing, 54: ahead },
      nearEar: {
        9: { turn: -8 },
        14: { turn: -4 },
        20: { turn: 20 },
        30: { turn: 14 },
        36: { turn: -9 },
        45: { turn: 16 },
        53: { turn: -6 },
        64: rest,
      },
      farEar: {
        9: { turn: 9 },
        14: { turn: 4 },
        21: { turn: 16 },
        30: { turn: 10 },
        38: { turn: -12 },
        46: { turn: 8 },
        55: { turn: -14 },
        64: rest,
      },
      food: { 3: still, 12: { x: -33, y: 30, turn: -84 }, 52: still, 62: rest },
      body: { 13: { scale: [0.99, 1.02] }, 19: { scale: [1.03, 0.96], skew: [-4, 0] }, 30: still, 36: rest },
      tail: { 34: still, ...inTurn(34, 7, 3, { turn: -18 }, { turn: 10 }), 58: rest },
    }),
    shadow(-56, ground + 2, 100),
  ],
});
