import { clip, part, standStill } from '../../../library/index.ts';

const lump = part('Bitmap4', -26.3, -17.8, { scale: 0.5 });
const shell = part('Bitmap5', -26.8, -16.8, { scale: 0.5 });
const head = part('Bitmap6', -41.5, -16.3, { scale: 0.5 });
const frontFoot = part('Bitmap7_1', -8.6, 7.6, { scale: 0.25 });
const lyingFoot = frontFoot.by(0, -6);
const backFoot = part('Bitmap7_1', 19.5, 5, { scale: 0.241 });
const farFoot = part('Bitmap8', -31.5, 2.2, { scale: 0.25 });
/** the sixth piece */
const farBackFoot = part('Bitmap8', 5.8, 4.6, { scale: 0.25 });
const tail = part('Bitmap9', 21.5, -6, { scale: 0.38 });
const eye = part('Bitmap10', -28.8, -13.6, { scale: 0.25 });
const secondEye = part('Bitmap10', -28.8, -13.6, { scale: 0.25 });
const shadow = part('_7', -34, 8.5, { scale: [0.19, 0.17] });
const lowShadow = shadow.at(-36.5, 15, { scale: [0.208, 0.2] });

const footed = [backFoot, frontFoot, head, shell, farFoot];
const whole = [secondEye, eye.at(-37.8, -14, { scale: [0.135, 0.267], turn: 12 }), ...footed, tail, farBackFoot];

const stages = [
  ['clay1', shell, shadow],
  ['clay2', head, shell, shadow],
  // the shell lies on the table until three feet carry it
  ['clay3', lyingFoot, head, shell, shadow],
  ['clay4', backFoot.by(0, -4), lyingFoot, head, shell, shadow],
  ['clay5', footed, lowShadow],
  ['clay6', footed, farBackFoot, lowShadow],
  ['clay7', footed, tail, farBackFoot, lowShadow],
  ['clay8', eye, footed, tail, farBackFoot, lowShadow],
  ['clay9', whole, lowShadow],
  ['b1', whole],
  ['', whole],
] as const;
const unshaped = ['', lump, shadow] as const;

/** The clay turtle, piece by piece; at b1, frame 11, it is whole and has no shadow, for whoever holds it. */
clip('brownclay_1', { pages: [unshaped, unshaped, ...stages], scripts: { 0: standStill, 1: standStill } });

/** The same in class, where each stage comes a frame sooner: b1 is frame 10. */
clip('brownclay', { pages: [unshaped, ...stages], scripts: { 0: standStill } });
