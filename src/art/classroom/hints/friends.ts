/** Jas's and Liam's thought bubbles. */
import { toyAnimal } from '../../cast/toys/lesson-animals.ts';
import { hintPicture, open, sky } from '../../shared/bubbles/cloud.ts';
import { hintBubble } from '../../shared/bubbles/thought.ts';
import { portraitOf, rug, takes, testPaper } from './cloud.ts';

// Her bubble is mirrored at the door and plain on the rug.
const jas = hintPicture('hint02thinkingjasmines02', [
  ['j_jas1', portraitOf('Bitmap28'), rug],
  ['j_Dsheep', toyAnimal('sheepcopy', 42, 14, 68), takes('Bitmap28', 42), sky],
  [''],
  ['j_Dtiger', toyAnimal('tigerpuzz', 42, 14, 72, true), takes('Bitmap28', 42)],
  ['j_testPaper', testPaper],
]);
hintBubble('hintjasmineste02', jas, open, 'actHintJ');

// His is always mirrored, so what is in it is turned back.
const hisPaper = testPaper.by(0, 0, { flip: true });
const himself = portraitOf('Bitmap36', true);
const liam = hintPicture(
  'hint02thinkingliams02',
  [
    ['l_liam1', himself, rug],
    ['l_Dpig', toyAnimal('pigacopy', 42, 14, 68, true), takes('Bitmap36', 42, true)],
    ['l_DtestPaperT', hisPaper.by(42, 10, { scale: 0.9 }), takes('Bitmap36', 42, true)],
    ['l_testPaper', hisPaper],
    ['l_Dlion', toyAnimal('loinpuzz', 42, 14, 70, true), takes('Bitmap36', 42, true)],
  ],
  { atDoor: ['liamThoughtAtDoor', 22, -50] },
);
// it begins beside his ear, and stays below the faces of the sticks
hintBubble('hintliamstep02', liam.by(-36, 42), open, 'actHintL');
