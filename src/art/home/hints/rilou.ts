/** Rilou's thought bubble. */

import {
  centred,
  clip,
  type LabelOf,
  named,
  type Pages,
  type Part,
  part,
  pictureSizes,
  standStill,
} from '../../../library/index.ts';
import { flatCloud, hintBubble } from '../../shared/bubbles/thought.ts';
import { backTable, frontTable, inCupboard, onCupboard, rug } from './places.ts';

const baby = part('rilouStill', -1, 0, { scale: 0.33, flip: true });
/** What somebody else might take, too: turtle, train or Vivo. */
const forHer = (thing: Part) => [thing.by(-40, 2), baby.by(26, 0, { scale: 0.31 })];

const ball = forHer(part('Gclay', 0, -14, { scale: 2.8, flip: true, pose: 0 }));
const bead = forHer(part('blackclay', 0, -16, { scale: 8, flip: true }));
const tray = part('clayp21', 0, -16, { scale: 1.04, flip: true, pose: 10 });
const vivo = part('standnormal', 42, -8, { scale: 0.5 });
const fish = part('_82', 0, -19, { scale: 0.75, flip: true, about: [83, 48] });
const lump = part('brownclay_1', 0, -12, { scale: 1.55, flip: true, pose: 0 });
const turtle = part('brownclay_1', 0, -19, { scale: 1.75, flip: true, about: [-3, 4], pose: 11 });
/** The train: the wagon with the home that it fetches next, as the engine may have left the room; and at first all of it. */
const train = (picture: `Bitmap${24 | 25 | 26 | 27 | 28 | 29}_1`, middle: number, height = 78) => {
  const ownHeight = pictureSizes[picture][1];
  return part(picture, 0, -18, { scale: height / ownHeight, about: [middle, ownHeight / 2] });
};
/** A toy by the middle of its picture, as tall as the cloud allows; the bubble is mirrored, so it looks the other way there. */
const toy = (picture: '_64' | '_66' | '_67_1' | '_68_1' | '_69_1' | '_70___png' | 'fdfdf87', height: number, flip = true) =>
  centred(picture, 0, -19, { scale: height / pictureSizes[picture][1], flip });
const toys = [
  toy('_64', 56),
  toy('_66', 62, false),
  toy('_67_1', 62),
  toy('_68_1', 60),
  toy('_69_1', 58),
  toy('_70___png', 60),
].map(forHer);

type ToyNumber = 1 | 2 | 3 | 4 | 5 | 6;

const thoughts: Pages<LabelOf<'hint01thinkingrilous01'>> = [
  ['', baby],
  ['h_baby1', baby, rug(0, 22)],
  ['h_baby2', frontTable.by(0, 6), baby],
  ['h_baby3', baby.by(34, 0), backTable(-36, 0)],
  ['h_baby4', frontTable.by(0, 6), baby],
  ['h_Dball1', forHer(part('Bitmap22_1', 0, -18, { scale: 0.5, about: [62, 58] }))],
  ['h_DcookieE', part('_57', 0, -19, { scale: 0.36, flip: true, about: [141, 114] })],
  ['h_DcookieF', fish],
  ['h_DcookieF1', fish.by(-32, 0, { scale: 0.58 }), vivo],
  ['h_DcookieD', part('_96', 0, -19, { scale: 0.56, flip: true, about: [96, 67] })],
  ['think_turtle', turtle],
  ['h_Dturtle1', turtle],
  ['h_Dclay', tray.by(0, 12, { scale: 0.42 }), inCupboard],
  ['h_Dclay1', lump, frontTable],
  ['h_Dclay2', ball],
  ['h_Dclay3', ball],
  ['h_Dclay4', ball],
  ['h_Dclay5', ball],
  ['h_Dclay6', ball],
  ['h_Dclay7', ball],
  ['h_Dclay8', bead],
  ['h_Dclay9', bead],
  ['think3', part('animalpp', -91.2, -22.3, { scale: 0.287, flip: true, pose: 6 })],
  ['h_Dtrain', train('Bitmap24_1', 332, 60), frontTable],
  ['h_train1', train('Bitmap24_1', 231)],
  ['h_train2', train('Bitmap25_1', 201)],
  ['h_train3', train('Bitmap26_1', 242)],
  ['h_train4', train('Bitmap27_1', 222)],
  ['h_train5', train('Bitmap28_1', 128)],
  ['h_train6', train('Bitmap29_1', 128)],
  ...toys.map((toy, index) => [`h_Dtoy${(index + 1) as ToyNumber}`, toy] as const),
  ...toys.map((toy, index) => [`h_Dtoy${(index + 1) as ToyNumber}1`, toy] as const),
  ['h_Dmonkey2', toy('fdfdf87', 64, false).by(0, -10), onCupboard],
];

/** What Rilou thinks of: the thing that she wants next, in a cloud that grows from its lower right corner. */
clip('hint01thinkingrilous01', {
  ...flatCloud(-94.1, -76.7, 0.555, thoughts),
  scripts: { 0: standStill, h_baby1: standStill },
});

const { hint } = named({ hint: part('hint01thinkingrilous01', 0.1, 0.4, { about: [95.6, 73.4] }) });
hintBubble('hintrilouste01', hint, 1, 'actHintH');
