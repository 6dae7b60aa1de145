/** What each of the four thinks of on the trip. People and animals are stills of the very clips that stand on the stage. */
import { centred, part } from '../../../library/index.ts';
import { hintPicture, OPEN, portrait, sky } from '../../shared/bubbles/cloud.ts';
import { hintBubble } from '../../shared/bubbles/thought.ts';

const still = { pose: 0 };
/** For what is shown in a mirrored bubble. */
const turnedBack = { pose: 0, flip: true };

const rilou = portrait('rilouTakesInThePark', [0, -84, 226], still);
const jas = portrait('J_normal04copy4', [2, -66, 122], still);
const liam = portrait('Mc_Liamnomalcopy2', [8, -65, 102], still);
const teacher = portrait('Tchr_Stndnormal', [0, -112, 112], still);

const monkey = part('monkey_normal_step3_uq2e4', -4, 48, { scale: 1, ...still });
const eagle = [part('eagle_sit', 4, 51, { scale: 0.95, ...turnedBack }), sky.by(0, -12)];
const camera = centred('_519', 0, -3, { scale: 0.58 });
const binoculars = part('binocular', 0, 0, { scale: 2.8 });
const banana = part('Mc_Banana_1', 0, 0, { scale: 0.98 });
const apple = part('apple1', 0, -1, { scale: 3.7 });

const ofRilou = hintPicture(
  'hint01thinkingrilous03',
  [
    ['h_Dcamera', centred('_518', 0, -3, { scale: 0.58 })],
    ['h_Dbino', binoculars],
    ['h_baby1', rilou],
    ['h_baby3', rilou],
    ['h_baby2', rilou],
    ['h_eagle', eagle],
    ['h_Dbanana', banana],
    ['h_monkey1', monkey],
    ['h_monkey2', monkey],
    ['h_Dapple1', apple],
  ],
  // above her are the faces of the elephants and of the giraffe
  { hanging: { h_baby2: 'thoughtOfGoingBack', h_eagle: 'thoughtOfEagle', h_Dapple1: 'thoughtOfApple' } },
);
hintBubble('hintrilouste03', ofRilou, OPEN, 'actHintH');

const rilouBesideHer = rilou.by(0, 0, turnedBack);
const ofTeacher = hintPicture('hint02thinkingteachers03', [
  ['t_car1', centred('_520', 0, -3, { scale: 0.5 })],
  ['t_DmaskE', part('elephantmask', 0, -10, { scale: 1.48, flip: true })],
  ['t_liam1', liam],
  ['t_liam2', liam],
  ['t_DmaskG', part('giraffe_mask', 0, 0, { scale: 1.36, flip: true })],
  ['t_baby1', rilouBesideHer],
  ['t_baby2', rilouBesideHer],
  ['t_jas1', jas.by(0, 0, turnedBack)],
  ['t_Dcamera', camera],
  ['t_teacher1', teacher.by(0, 0, turnedBack)],
  ['t_teacher2', teacher],
  ['t_frog1', centred('_455', 0, -1, { scale: 0.46 })],
]);
hintBubble('hintteacherstep03', ofTeacher, OPEN, 'actHintT');

const ofJas = hintPicture('hint02thinkingjasmines03', [
  ['j_Dcamera', camera],
  ['j_jas1', liam.by(34, 4, { scale: 0.64, flip: true }), jas.by(-34, 4, { scale: 0.55 })],
]);
hintBubble('hintjasmineste03', ofJas, OPEN, 'actHintJ');

const ofLiam = hintPicture('hint02thinkingliams03', [
  ['l_Dapple', apple.by(0, 0, { flip: true })],
  ['l_Dbanana', banana],
  ['l_Dbino', binoculars],
  ['', liam],
]);
// a little smaller, to fit between the top of the stage, the logo and the elephant
hintBubble('hintliamstep03', ofLiam, 0.76, 'actHintL');
