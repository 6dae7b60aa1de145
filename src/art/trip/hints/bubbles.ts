/** What each of the four thinks of on the trip. */
import { centred, part } from '../../../library/index.ts';
import { hintPicture, OPEN } from '../../shared/bubbles/cloud.ts';
import { hintBubble } from '../../shared/bubbles/thought.ts';

const rilou = centred('Bitmap68_1', 0, 0, { scale: 0.33 });
const jas = centred('Bitmap71', 0, 0, { scale: 0.52 });
const liam = centred('Bitmap73_1', 0, 0, { scale: 0.33 });
const teacher = centred('Bitmap74_1', 0, 0, { scale: 0.5 });
const monkey = centred('Bitmap70', 0, 0, { scale: 0.5 });
const camera = centred('_519', 0, 0, { scale: 0.5 });
const binoculars = part('binocular', 0, 0, { scale: 2.4 });
const banana = part('Mc_Banana_1', 0, 0, { scale: 0.62 });
const apple = part('apple1', 0, 0, { scale: 2.4 });

const ofRilou = hintPicture('hint01thinkingrilous03', [
  ['h_Dcamera', centred('_518', 0, 0, { scale: 0.5 })],
  ['h_Dbino', binoculars],
  ['h_baby1', rilou],
  ['h_baby3', rilou],
  ['h_baby2', rilou],
  ['h_eagle', centred('Bitmap69_1', 0, 0, { scale: 0.5 })],
  ['h_Dbanana', banana],
  ['h_monkey1', monkey],
  ['h_monkey2', monkey],
  ['h_Dapple1', apple],
]);
hintBubble('hintrilouste03', ofRilou, OPEN, 'actHintH');

const ofTeacher = hintPicture('hint02thinkingteachers03', [
  ['t_car1', centred('_520', 0, 0, { scale: 0.5 })],
  ['t_DmaskE', part('elephantmask', 0, 0, { scale: 1.15 })],
  ['t_liam1', liam],
  ['t_liam2', liam],
  ['t_DmaskG', part('giraffe_mask', 0, 0, { scale: 1.12 })],
  ['t_baby1', rilou],
  ['t_baby2', rilou],
  ['t_jas1', jas],
  ['t_Dcamera', camera],
  ['t_teacher1', teacher],
  ['t_teacher2', teacher],
  ['t_frog1', centred('_455', 0, 0, { scale: 0.3 })],
]);
hintBubble('hintteacherstep03', ofTeacher, OPEN, 'actHintT');

const ofJas = hintPicture('hint02thinkingjasmines03', [
  ['j_Dcamera', camera],
  ['j_jas1', centred('Bitmap72_1', 26, 0, { scale: 0.33 }), centred('Bitmap71', -26, 0, { scale: 0.33 })],
]);
hintBubble('hintjasmineste03', ofJas, OPEN, 'actHintJ');

const ofLiam = hintPicture('hint02thinkingliams03', [
  ['l_Dapple', apple],
  ['l_Dbanana', banana],
  ['l_Dbino', binoculars],
  ['', liam],
]);
hintBubble('hintliamstep03', ofLiam, OPEN, 'actHintL');
