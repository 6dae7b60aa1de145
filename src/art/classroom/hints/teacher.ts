/** The teacher's thought bubble. Things look the same way in it as in the room. */
import {
  type ClipName,
  centred,
  clip,
  type LabelOf,
  type Layers,
  type Part,
  part,
  pictureSizes,
} from '../../../library/index.ts';
import { toyAnimal } from '../../cast/toys/lesson-animals.ts';
import { givenTo, hintPicture, open, sky } from '../../shared/bubbles/cloud.ts';
import { hintBubble } from '../../shared/bubbles/thought.ts';
import { portraitOf, rug } from './cloud.ts';

/** One picture as a clip of its own. */
function wrapped(name: ClipName, picture: Part): Part {
  clip(name, { layers: picture });
  return part(name);
}

/** A whole picture, as tall as given. */
const whole = (id: keyof typeof pictureSizes, height: number, x = 0, y = 0, flip = false) =>
  centred(id, x, y, { scale: height / pictureSizes[id][1], flip });

const teacher = wrapped('Symbol3', portraitOf('Bitmap34copy'));
const turtle = wrapped('Symbol33', whole('Bitmap30', 76, 0, 0, true));
const rilou = wrapped('Symbol34', portraitOf('Bitmap35copy', true));
const liam = wrapped('Symbol42', portraitOf('Bitmap36'));
const jas = wrapped('Symbol55', portraitOf('Bitmap28', true));
// the sticks reach out of the cloud's lower edge, so that the faces are large
const lionStick = wrapped('Symbol72', whole('Bitmap38', 118, 0, 10));
const tigerStick = wrapped('Symbol77', whole('Bitmap39', 132, 0, 10));
const elephantStick = wrapped('Symbol78', whole('Bitmap40', 114, 0, 8));
const wheel = wrapped('Symbol79', whole('Bitmap41', 108, 0, -3));
const rabbit = wrapped('Symbol80', whole('_191', 98, 4, -2));
const dog = wrapped('Symbol81', whole('_126', 98, 0, -3, true));
const mouse = wrapped('Symbol82', whole('_155', 94, -4, -2, true));
// each set in the order of its shelf, but huddled, so that the animals are large
const wildSet = [
  toyAnimal('tigerpuzz', -41, 17, 66, true),
  toyAnimal('loinpuzz', 42, 14, 68),
  toyAnimal('Elephantpuzz', -2, -20, 84, true),
];
const farmSet = [toyAnimal('pigacopy', 0, 24, 58), toyAnimal('sheepcopy', -40, -9, 66, true), toyAnimal('cow1', 37, -10, 72)];
/** as it lies on the pile */
const paper = part('fefefercopy', 2, 0, { scale: [1.45, 1.6] });

/** Several hints that look alike. */
const all = (thing: Layers, ...hints: LabelOf<'hint02thinkingteachers02'>[]) => hints.map((hint) => [hint, thing] as const);

// whoever is given a thing is on the same side of it as in the room
const hint = hintPicture('hint02thinkingteachers02', [
  ['t_teacher1', teacher, rug],
  ['t_Dturtle', turtle],
  ['t_Dtoy11', wildSet, rug],
  ['t_Dtoy12', farmSet, rug, sky],
  ['t_Dcow', givenTo(teacher, toyAnimal('cow1', 0, 0, 100), -1), sky],
  ...all(rilou, 't_baby1', 't_baby2', 't_baby3', 't_baby4', 't_baby5', 't_baby6'),
  ['t_Dpig', givenTo(teacher, toyAnimal('pigacopy', 0, 0, 100), -1)],
  ...all(liam, 't_liam1', 't_liam2', 't_liam3', 't_liam4'),
  ['t_Dsheep', givenTo(teacher, toyAnimal('sheepcopy', 0, 0, 100, true), -1), sky],
  ...all(jas, 't_jas1', 't_jas2', 't_jas3'),
  ['t_DtestPaperL', givenTo(teacher, paper, -1)],
  ['t_DtestPaperJ', givenTo(jas, paper, -1)],
  ['t_DtestPaperH', givenTo(rilou, paper, -1)],
  ['t_DstickL', lionStick],
  ['t_DstickT', tigerStick],
  ['t_DstickE', elephantStick],
  ['t_DstickE1', givenTo(rilou, elephantStick, -1)],
  ...all(wheel, 't_spinH', 't_spinL', 't_spinJ'),
  ['t_Drabbit', rabbit, sky],
  ['t_rabbit', givenTo(liam, rabbit)],
  ['t_Ddog', dog],
  ['t_dog', givenTo(rilou, dog, -1)],
  ['t_Dmouse', mouse],
  ['t_mouse', givenTo(jas, mouse, -1)],
]);
hintBubble('hintteacherstep02', hint, open, 'actHintT');
