import {
  clip,
  figure,
  masked,
  maskShape,
  named,
  type Part,
  type PartOptions,
  pages,
  part,
  shape,
  standStill,
  switching,
} from '../../../library/index.ts';
import { pictureSizes } from '../../../library/pictures.ts';

/** The inside of the thought cloud, about its middle: hinted things are seen only there. */
const cloud = (width: number, height: number) =>
  `M${-width} 0C${-width * 1.02} ${-height * 0.75} ${-width * 0.6} ${-height} 0 ${-height}S${width} ${-height * 0.8} ${width} 0S${width * 0.62} ${height} 0 ${height}S${-width} ${height * 0.75} ${-width} 0Z`;

const stopped = { 0: standStill, 1: standStill };

// --- Rilou's bubble

/** The clay plate just as it stands on the table at that frame, so that the child finds it there. */
const clayPlate = (pose: number) => part('clayp21', 0, -14, { scale: 1.12, flip: true, pose });

const baby = part('Bitmap21_1', -48.8, -65, { scale: 0.342 });
const fish = part('_82', 0, -19, { scale: 0.75, flip: true, about: [83, 48] });
const turtle = part('brownclay_1', 0, -19, { scale: 1.75, flip: true, about: [-3, 4], pose: 11 });
/** The train with the home that it fetches next; `middle` is where it stands in its picture. */
const train = (picture: `Bitmap${24 | 25 | 26 | 27 | 28 | 29}_1`, middle: number) => {
  const [, height] = pictureSizes[picture];
  return part(picture, 0, -18, { scale: 60 / height, about: [middle, height / 2] });
};
const firstTrain = train('Bitmap24_1', 332);
/** A toy by the middle of its picture, as tall as the cloud allows; the bubble is mirrored, so it looks the other way there. */
const toy = (picture: '_64' | '_66' | '_67_1' | '_68_1' | '_69_1' | '_70___png' | 'fdfdf87', height: number, flip = true) => {
  const [width, full] = pictureSizes[picture];
  return part(picture, 0, -19, { scale: height / full, flip, about: [width / 2, full / 2] });
};
const toys = [toy('_64', 74), toy('_66', 82, false), toy('_67_1', 82), toy('_68_1', 80), toy('_69_1', 80), toy('_70___png', 80)];

const wanted = [
  ['', baby],
  ['h_baby1', baby],
  ['h_baby2', baby],
  ['h_baby3', baby],
  ['h_baby4', baby],
  ['h_Dball1', part('Bitmap22_1', 0, -18, { scale: 0.64, about: [62, 58] })],
  ['h_DcookieE', part('_57', 0, -19, { scale: 0.36, flip: true, about: [141, 114] })],
  ['h_DcookieF', fish],
  ['h_DcookieF1', fish],
  ['h_DcookieD', part('_96', 0, -19, { scale: 0.56, flip: true, about: [96, 67] })],
  ['think_turtle', turtle],
  ['h_Dturtle1', turtle],
  ['h_Dclay', clayPlate(10)],
  ['h_Dclay1', clayPlate(1)],
  ['h_Dclay2', clayPlate(2)],
  ['h_Dclay3', clayPlate(3)],
  ['h_Dclay4', clayPlate(4)],
  ['h_Dclay5', clayPlate(5)],
  ['h_Dclay6', clayPlate(6)],
  ['h_Dclay7', clayPlate(7)],
  ['h_Dclay8', clayPlate(8)],
  ['h_Dclay9', clayPlate(9)],
  ['think3', part('animalpp', -91.2, -22.3, { scale: 0.287, flip: true, pose: 6 })],
  ['h_Dtrain', firstTrain],
  ['h_train1', firstTrain],
  ['h_train2', train('Bitmap25_1', 301)],
  ['h_train3', train('Bitmap26_1', 329)],
  ['h_train4', train('Bitmap27_1', 309)],
  ['h_train5', train('Bitmap28_1', 227)],
  ['h_train6', train('Bitmap29_1', 227)],
  ...toys.map((toy, index) => [`h_Dtoy${(index + 1) as 1}`, toy] as const),
  ...toys.map((toy, index) => [`h_Dtoy${(index + 1) as 1}1`, toy] as const),
  ['h_Dmonkey2', toy('fdfdf87', 84, false)],
] as const;

/** What Rilou thinks of: the thing that she wants next, in a cloud that grows from its lower right corner. */
clip('hint01thinkingrilous01', {
  frames: wanted.length,
  labels: Object.fromEntries(wanted.flatMap(([label], frame) => (label ? [[label, frame]] : []))),
  layers: [
    masked(
      maskShape(cloud(86, 46), -0.1, -18.9),
      switching(Object.fromEntries(wanted.map(([, ...things], frame) => [frame, things]))),
    ),
    part('_102_1', -94.1, -76.7, { scale: 0.555 }),
  ],
  scripts: stopped,
});

/** A bubble pops open and floats softly; as soon as it is open, the hinted thing can be pressed. */
function opening(name: 'hintrilouste01' | 'cat_hint_step1', hint: Part, scale: number, acts: 'actHintH' | 'actHintC'): void {
  clip(name, {
    frames: 53,
    labels: { canAct: 4 },
    layers: figure({ hint: hint.by(0, 0, { alpha: 0 }) }).smooth({
      hint: {
        1: { scale: scale * 0.4, alpha: 1 },
        3: { scale: scale * 1.07 },
        4: { scale },
        28: { scale: scale * 1.04 },
        52: { scale },
      },
    }),
    scripts: {
      0: standStill,
      4: (_, game) => game[acts](),
      52: (bubble) => bubble.playFrom(5),
    },
  });
}

const { hint } = named({ hint: part('hint01thinkingrilous01', 0.1, 0.4, { about: [95.6, 73.4] }) });
opening('hintrilouste01', hint, 1, 'actHintH');

// --- Vivo's bubble

const ball = part('Bitmap22_1', -109, -27, { scale: 0.9, flip: true, about: [62, 58] });
/** White as she is, she stands out against the sky. */
const sky = shape(
  'M-100 0a100 100 0 1 0 200 0a100 100 0 1 0 -200 0Z',
  {
    radial: [0, 0, 0, 0, 0, 100],
    stops: [
      [0.7, 'rgba(112,186,248,1)'],
      [1, 'rgba(112,186,248,0)'],
    ],
  },
  -109,
  -27,
  { scale: [1.14, 0.68] },
);
const cat = part('Bitmap30_1', -109, -27, { scale: 0.42, about: [177, 157] });

/** What Vivo thinks of. */
clip('cat_hint_hint_step1', {
  frames: 5,
  labels: { c_Dball: 1, c_cat1: 2, c_cat2: 3, c_Dmonkey: 4 },
  layers: [
    masked(
      maskShape(cloud(121, 66), -109.6, -26.9),
      switching({
        0: ball,
        2: [cat, sky],
        3: [cat.by(0, 0, { flip: true }), sky],
        4: [
          part('monkey01h', -109.2, -21.7, { scale: [0.839, 0.935], about: [20.6, 12.1] }),
          part('monkey01b', -122.9, -20.6, { scale: 0.935, about: [15.1, 30.3] }),
          part('monkey014', -107.4, -41.2, { scale: 0.935, turn: 1.8, about: [18.6, 46.2] }),
          part('monkey01n', -112.5, -7.3, { scale: 0.935, about: [23.6, 38.8] }),
          part('monkey01c', -143.3, -23.7, { scale: [0.961, 0.936], skew: [-3.1, 0], about: [17.7, 29.7] }),
        ],
      }),
    ),
    part('_102_1', -240.8, -108, { scale: 0.781 }),
  ],
  scripts: stopped,
});

const { hint: hintC } = named({ hint: part('cat_hint_hint_step1', -2.1, 1.2, { about: [19.3, 96.6] }) });
opening('cat_hint_step1', hintC, 0.68, 'actHintC');

// --- the pointing hand

const { hand1 } = named({ hand1: part('handCursor11', 0, 0, { about: [38, -7.6] }) });

/** The hand comes from below, as the child's own does; its fingertip taps on a point of the room, where the clip is placed mirrored. */
const tapping = (x: number, y: number, placement?: PartOptions) => hand1.at((925.6 - x) / 0.951, (y - 331.4) / 0.951, placement);
/** near the lower edge of the stage, which would cut it off */
const fromTheSide = { turn: 30 };
/** where it would hide Vivo */
const fromTheLeft = { flip: true };

/** A small hand taps where something is to be picked up or put down; else there is none. */
clip('hand_step1', {
  pages: [
    [''],
    [''],
    ['drop_baby2', tapping(484, 290, fromTheLeft)],
    ['drop_baby3', tapping(364, 300)],
    ['pick_plate', tapping(330, 412, fromTheSide)],
    ['drop_plate', tapping(196, 228)],
    ['drop_clay1', tapping(366, 408, fromTheSide)],
    ['drop_clay2'],
    ['drop_clayPlate', tapping(196, 274)],
    ['give_cat2', tapping(520, 385, fromTheSide)],
    ['drop_cat2', tapping(572, 322)],
    ['drop_baby4', tapping(290, 270, fromTheLeft)],
    ['pick_train', tapping(600, 266)],
    ['drop_train', tapping(386, 408, fromTheSide)],
    ['drop_monkey2', tapping(156, 160)],
  ],
  layers: pages,
  scripts: stopped,
});
