/** Jas's and Liam's thought bubbles. */
import { toyAnimal } from '../../cast/toys/lesson-animals.ts';
import { hintPicture, open, sky } from '../../shared/bubbles/cloud.ts';
import { hintBubble } from '../../shared/bubbles/thought.ts';
import { givenTo, portraitOf, rug, testPaper } from './cloud.ts';

// Her bubble is mirrored at the door and plain on the rug.
const jas = hintPicture('hint02thinkingjasmines02', [
  ['j_jas1', portraitOf('Bitmap28'), rug],
  ['j_Dsheep', givenTo(toyAnimal('sheepcopy', 0, 0, 68), 'Bitmap28'), sky],
  [''],
  ['j_Dtiger', givenTo(toyAnimal('tigerpuzz', 0, 0, 72, true), 'Bitmap28')],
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
    ['l_Dpig', givenTo(toyAnimal('pigacopy', 0, 0, 68, true), 'Bitmap36', true)],
    ['l_DtestPaperT', givenTo(hisPaper.by(0, -4, { scale: 0.9 }), 'Bitmap36', true)],
    ['l_testPaper', hisPaper],
    ['l_Dlion', givenTo(toyAnimal('loinpuzz', 0, 0, 70, true), 'Bitmap36', true)],
  ],
  { atDoor: ['liamThoughtAtDoor', 22, -50] },
);
// it begins beside his ear, and stays below the faces of the sticks
hintBubble('hintliamstep02', liam.by(-36, 42), open, 'actHintL');
