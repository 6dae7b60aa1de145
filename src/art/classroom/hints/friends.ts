/** Jas's and Liam's thought bubbles. */
import { toyAnimal } from '../../cast/toys/lesson-animals.ts';
import { givenTo, hintPicture, open, sky } from '../../shared/bubbles/cloud.ts';
import { hintBubble } from '../../shared/bubbles/thought.ts';
import { portraitOf, rug, testPaper } from './cloud.ts';

// Her bubble is mirrored at the door and plain on the rug.
const herself = portraitOf('Bitmap28');
const jas = hintPicture('hint02thinkingjasmines02', [
  ['j_jas1', herself, rug],
  ['j_Dsheep', givenTo(herself, toyAnimal('sheepcopy', 0, 0, 100), -1), sky],
  [''],
  ['j_Dtiger', givenTo(herself, toyAnimal('tigerpuzz', -2, 0, 106, true), -1)],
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
    ['l_Dpig', givenTo(himself, toyAnimal('pigacopy', -2, 0, 100, true), -1)],
    ['l_DtestPaperT', givenTo(himself, hisPaper, -1)],
    ['l_testPaper', hisPaper],
    ['l_Dlion', givenTo(himself, toyAnimal('loinpuzz', -2, 0, 106, true), -1)],
  ],
  { atDoor: ['liamThoughtAtDoor', 22, -50] },
);
// it begins beside his ear, and stays below the faces of the sticks
hintBubble('hintliamstep02', liam.by(-36, 42), open, 'actHintL');
