/** What each of the four thinks of on the trip. People and animals are stills of the very clips that stand on the stage. */
import { centred, masked, maskShape, type Part, part, rectangle, shape } from '../../../library/index.ts';
import { chassis, front, middle } from '../../cast/jeep/assembly.ts';
import { givenTo, hintPicture, open, portrait, sky } from '../../shared/bubbles/cloud.ts';
import { hintBubble } from '../../shared/bubbles/thought.ts';

const still = { pose: 0 };
/** For what is shown in a mirrored bubble. */
const turnedBack = { pose: 0, flip: true };

const rilou = portrait('rilouTakesInThePark', [0, -84, 226], still);
const rilouTurnedBack = rilou.by(0, 0, turnedBack);
const jas = portrait('J_normal04copy4', [2, -66, 122], still);
const liam = portrait('Mc_Liamnomalcopy2', [8, -65, 102], still);
const teacher = portrait('Tchr_Stndnormal', [0, -112, 112], still);

/** A portrait that leaves room for something else: moved, and brought to a share of its size. */
const smaller = (who: Part, size: number, x: number, y: number, flip = false) =>
  who.at(x, y, { scale: size * who.transform.scaleX, flip });

const bonnetPlace = { y: 9, scale: 0.28 };
const bonnet = [...front(), ...chassis()].map((piece) => {
  const { x, y, scaleX } = piece.transform;
  return piece.at((x - middle) * bonnetPlace.scale, bonnetPlace.y + y * bonnetPlace.scale, { scale: scaleX * bonnetPlace.scale });
});
const inJeep = (who: Part) => [bonnet, masked(maskShape(rectangle(-50, -60, 100, 80)), smaller(who, 0.72, 0, -24))];

const babyElephant = (x: number, y: number, scale: number) =>
  part('babyElephantStands', x, y, { scale, about: [119, 255], flip: true });

/** They are to go there, and nothing is to be given. */
const meadow = shape('M-100 22Q-40 4 10 10T100 12V70H-100Z', '#BFE08F');

/** The frog's pond, where they are all to go, with his leaf. */
const pond = [
  shape('M-76 26a32 12 0 1 0 64 0L-40 24L-22 17Q-34 14-44 14A32 12 0 0 0-76 26Z', {
    fill: '#2E9C7C',
    stroke: { colour: '#57C39C', width: 2 },
  }),
  shape('M-92 28a62 25 0 1 0 124 0a62 25 0 1 0 -124 0Z', { fill: '#62BFE8', stroke: { colour: '#FBE7B6', width: 6 } }),
];

const monkey = part('monkey_normal_step3_uq2e4', -4, 48, { scale: 1, ...still });
const eagle = [part('eagle_sit', 6, 116, { scale: 1.45, ...still }), sky];
const camera = centred('_519', 0, -3, { scale: 0.58 });
const binoculars = part('binocular', 0, 0, { scale: 2.8 });
const banana = part('Mc_Banana_1', 0, 0, { scale: 0.98 });
const apple = part('apple1', 0, -1, { scale: 3.7 });

const ofRilou = hintPicture(
  'hint01thinkingrilous03',
  [
    ['h_Dcamera', centred('_518', 0, -3, { scale: 0.58 })],
    ['h_Dbino', binoculars],
    ['h_baby1', smaller(rilou, 0.5, -34, -6), babyElephant(28, 34, 0.33), meadow],
    ['h_baby3', portrait('rilouPullsAFace', [12, -74, 226], { pose: 6 })],
    ['h_baby2', inJeep(rilou)],
    ['h_eagle', eagle],
    ['h_Dbanana', givenTo(rilou, banana)],
    ['h_monkey1', monkey],
    ['h_monkey2', monkey],
    ['h_Dapple1', givenTo(rilouTurnedBack, apple.by(0, 0, { flip: true }), -1)],
  ],
  // above her are the faces of the elephants and of the giraffe, and at last her friends are beside her too
  { hanging: { h_eagle: 'thoughtOfEagle', h_Dapple1: 'thoughtOfApple' }, farOff: { h_baby2: 'thoughtOfGoingBack' } },
);
hintBubble('hintrilouste03', ofRilou, open, 'actHintH');

const ofTeacher = hintPicture(
  'hint02thinkingteachers03',
  [
    ['t_car1', centred('_520', 0, -3, { scale: 0.5, flip: true })],
    ['t_DmaskE', part('elephantmask', 0, -3, { scale: 1.4, flip: true }), teacher.by(0, -1)],
    ['t_liam1', liam],
    ['t_liam2', liam],
    ['t_DmaskG', part('giraffe_mask', 0, 0, { scale: 1.36, flip: true }), teacher],
    ['t_baby1', rilouTurnedBack],
    ['t_baby2', rilouTurnedBack],
    ['t_jas1', jas.by(0, 0, turnedBack)],
    ['t_Dcamera', camera],
    ['t_teacher1', smaller(teacher, 0.78, 34, -10, true), pond],
    ['t_teacher2', inJeep(teacher)],
    ['t_frog1', givenTo(teacher, centred('_455', 0, -1, { scale: 0.46 }))],
  ],
  // at the exit the sign is above her
  { hanging: { t_liam2: 'thoughtOfLiam', t_jas1: 'thoughtOfJas', t_baby2: 'thoughtOfRilou' } },
);
hintBubble('hintteacherstep03', ofTeacher, open, 'actHintT');

const ofJas = hintPicture('hint02thinkingjasmines03', [
  ['j_Dcamera', camera],
  ['j_jas1', smaller(liam, 0.58, -10, 12, true), smaller(jas, 0.58, -50, -2), babyElephant(38, 31, 0.29), meadow],
]);
hintBubble('hintjasmineste03', ofJas, open, 'actHintJ');

const ofLiam = hintPicture('hint02thinkingliams03', [
  ['l_Dapple', givenTo(liam, apple.by(0, 0, { flip: true }), -1)],
  ['l_Dbanana', banana],
  ['l_Dbino', binoculars],
  ['', liam],
]);
// a little smaller, to fit between the top of the stage, the logo and the elephant
hintBubble('hintliamstep03', ofLiam, 0.76, 'actHintL');
