/*
 * Draws the thought bubbles of Rilou and Vivo and the hand that points at places in the room. A
 * bubble is two clips: an inner one with a frame for each thing, seen through the shape of the
 * cloud, and an outer one that lets the inner one grow and appear. The outer clip tells the game
 * that the hint is ready only in its last frame. The hand has no such opening; its labels pick a
 * place straight away.
 */
import { clip, cut, masked, moving, named, pages, part, standStill, switching } from '../../library/index.ts';

/** The inside of the thought cloud, about its middle: hinted things are seen only there. */
const cloud = (width: number, height: number) =>
  `M${-width} 0C${-width * 1.02} ${-height * 0.75} ${-width * 0.6} ${-height} 0 ${-height}S${width} ${-height * 0.8} ${width} 0S${width * 0.62} ${height} 0 ${height}S${-width} ${height * 0.75} ${-width} 0Z`;

/**
 * Shared by the two inner clips and the hand. Frame 1 stops as well as frame 0, so that a clip
 * which plays on from its start halts at the next picture.
 */
const stopped = { 0: standStill, 1: standStill };

// --- Rilou's bubble

const clayPieces = {
  brown: part('brownclay_1', -29.9, -29.7, { flip: true, pose: 0 }),
  first: part('Gclay', 11.9, -32.5, { flip: true, pose: 0, scale: 1.282 }),
  second: part('Gclay', 3.9, -21.4, { flip: true, pose: 0 }),
  third: part('Gclay', -10.4, -13.2, { flip: true, pose: 0 }),
  fourth: part('Gclay', 36.3, -27.3, { flip: true, pose: 0, scale: 1.111 }),
  fifth: part('Gclay', 24.3, -17.1, { flip: true, pose: 0, scale: 1.111 }),
  sixth: part('Gclay', 46.2, -14.7, { flip: true, pose: 0, scale: 1.098 }),
  bead: part('blackclay', -6.5, -2.5, { flip: true, pose: 0, scale: 3 }),
  lastBead: part('blackclay', 7.9, -9.2, { flip: true, pose: 0, scale: 3 }),
};
/**
 * These are the plate's pieces from clay.ts, mirrored: x becomes 2.7 - x, and y becomes y - 14.2.
 * The lump at (32.6, -15.5) is therefore at (-29.9, -29.7) here. A piece that moves there has to
 * move here too, or the hint no longer matches the plate.
 */
const { brown, first, second, third, fourth, fifth, sixth, bead, lastBead } = clayPieces;
/**
 * The plate follows the same rule, from (1.8, -1.1) to (0.9, -15.3), but its picture is not
 * flipped. It stays behind the pieces in all nine hints, however few are left.
 */
const fullPlate = part('Plate000', 0.9, -15.3, { scale: 0.519 });

const baby = part('Bitmap21_1', -48.8, -65, { scale: 0.342 });
/**
 * The point given as about lands on (0, -19), next to the middle of the cloud's opening at (-0.1,
 * -18.9).
 */
const fish = part('_82', 0, -19, { scale: 0.75, flip: true, about: [83, 48] });
const turtle = part('Bitmap23_1', 0, -19, { scale: 0.95, about: [64, 37] });
/** The train with the home that it fetches next; `middle` is where it stands in its picture. */
const train = (picture: `Bitmap${24 | 25 | 26 | 27 | 28 | 29}_1`, middle: number) =>
  part(picture, 0, -17, { scale: 0.46, about: [middle, 68] });
const firstTrain = train('Bitmap24_1', 332);
/**
 * The order counts, since the place in this list makes the number in the label. The first toy gets
 * h_Dtoy1 and, from the second pass, h_Dtoy11. The cast to 1 matters to the type checker alone;
 * the numbers run from 1 to 6.
 */
const toys = [
  part('_64', 44.2, -55.3, { scale: 0.453, flip: true }),
  part('_66', -29.6, -56, { scale: 0.3 }),
  part('_67_1', 33.6, -56.5, { scale: 0.579, flip: true }),
  part('loinpuzz_01', -3.6, -15.6, { scale: 2.246, flip: true }),
  part('cow1_1', 4.8, -16.6, { scale: 0.199, flip: true }),
  part('_70___png', 33.6, -56.7, { scale: 0.387, flip: true }),
] as const;

/**
 * A row's position is its frame: first the label, then the things from front to back. Frame count
 * and labels are both worked out from this list, so a new row shifts the later labels along with
 * their pictures. Toys begin at frame 30, and their second set at 36. The empty label of the first
 * row is left out, but its frame remains.
 */
const wanted = [
  ['', baby],
  ['h_baby1', baby],
  ['h_baby2', baby],
  ['h_baby3', baby],
  ['h_baby4', baby],
  ['h_Dball1', part('Bitmap22_1', 0, -18, { scale: 0.64, about: [62, 58] })],
  ['h_DcookieE', part('_57', 40.3, -60, { scale: 0.3, skew: [-14.2, 165.8] })],
  ['h_DcookieF', fish],
  ['h_DcookieF1', fish],
  ['h_DcookieD', part('_96', 0, -19, { scale: 0.56, flip: true, about: [96, 67] })],
  ['think_turtle', turtle],
  ['h_Dturtle1', turtle],
  ['h_Dclay', part('Plate000', 1.5, -14.5, { scale: 0.42, flip: true })],
  ['h_Dclay1', sixth, lastBead, bead, fifth, fourth, third, second, first, brown, fullPlate],
  ['h_Dclay2', sixth, lastBead, bead, fifth, fourth, third, second, first, fullPlate],
  ['h_Dclay3', sixth, lastBead, bead, fifth, fourth, third, second, fullPlate],
  ['h_Dclay4', sixth, lastBead, bead, fifth, fourth, third.at(3.9, -21.4), fullPlate],
  ['h_Dclay5', sixth, lastBead, bead, fifth, fourth, fullPlate],
  ['h_Dclay6', sixth, lastBead, bead, fifth.at(36.3, -27.3), fullPlate],
  ['h_Dclay7', sixth, lastBead, bead, fullPlate],
  ['h_Dclay8', lastBead, bead, fullPlate],
  ['h_Dclay9', lastBead.at(-6.5, -2.5), fullPlate],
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
  ['h_Dmonkey2', part('fdfdf87', -32.9, -57.5, { scale: 0.336 })],
] as const;

/** What Rilou thinks of: the thing that she wants next, in a cloud that grows from its lower right corner. */
clip('hint01thinkingrilous01', {
  frames: wanted.length,
  labels: Object.fromEntries(wanted.flatMap(([label], frame) => (label ? [[label, frame]] : []))),
  layers: [
    masked(cut(cloud(86, 46), -0.1, -18.9), switching(Object.fromEntries(wanted.map(([, ...things], frame) => [frame, things])))),
    part('_102_1', -94.1, -76.7, { scale: 0.555 }),
  ],
  scripts: stopped,
});

/** Rilou's thought bubble opens; from then on the hinted thing can be pressed. */
clip('hintrilouste01', {
  frames: 5,
  labels: { canAct: 4 },
  layers: moving(named({ hint: part('hint01thinkingrilous01', 0.1, 0.4, { about: [95.5, 73.5], scale: 0.218, alpha: 0 }) }), {
    hint: { 4: { about: [95.7, 73.4], scale: 0.85, alpha: 1 } },
  }),
  scripts: {
    0: standStill,
    // By now the bubble has its full size and is opaque. The stop keeps it open, and the game
    // hears of the hint here and not while it is still growing.
    4: (bubble, game) => {
      standStill(bubble);
      game.actHintH();
    },
  },
});

// --- Vivo's bubble

const ball = part('Bitmap22_1', -109, -27, { scale: 0.9, flip: true, about: [62, 58] });
/**
 * A flipped picture is drawn leftwards from its x, which is why the mirrored cat of frame 3 is
 * placed at -52.6 instead of -176.8.
 */
const cat = part('Bitmap30_1', -176.8, -82.5, { scale: 0.35 });

/** What Vivo thinks of. */
clip('cat_hint_hint_step1', {
  frames: 5,
  labels: { c_Dball: 1, c_cat1: 2, c_cat2: 3, c_Dmonkey: 4 },
  layers: [
    masked(
      cut(cloud(121, 66), -109.6, -26.9),
      switching({
        0: ball,
        2: cat,
        3: cat.at(-52.6, -82.5, { flip: true }),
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

/** Vivo's thought bubble opens. */
clip('cat_hint_step1', {
  frames: 5,
  labels: { canAct: 4 },
  layers: moving(named({ hint: part('cat_hint_hint_step1', -5.2, -22.6, { scale: 0.218, alpha: 0 }) }), {
    hint: { 4: { x: -12.9, y: -52.9, scale: 0.56, alpha: 1 } },
  }),
  scripts: {
    0: standStill,
    // As with Rilou's bubble, but through a call of its own. This bubble is also shifted up and to
    // the left while it grows, as it has no fixed corner to grow from.
    4: (bubble, game) => {
      standStill(bubble);
      game.actHintC();
    },
  },
});

// --- the pointing hand

const tapping = part('handCursor11', 0, 0, { scale: 0.861 });
const right = { turn: 139.4 };
/**
 * Two skews that lie 180 degrees apart make a turn and a mirroring in one: -139.4 + 180 = 40.6.
 * This is the hand of the line above, seen in a mirror; the frames with skews of their own keep
 * the same distance.
 */
const left = { skew: [-139.4, 40.6] } as const;

/** A small hand taps where something is to be picked up or put down; it rests off stage. */
clip('hand_step1', {
  pages: [
    ['', part('mc_hand', 9.1, 0.2, { scale: 0.542, skew: [64.9, -115.1], about: [19.9, -4.4], pose: 0 })],
    [''],
    ['drop_baby2', tapping.at(483.3, -61.5, right)],
    ['drop_baby3', tapping.at(631.3, -25, right)],
    ['pick_plate', tapping.at(695.8, 64.9, right)],
    ['drop_plate', tapping.at(745.6, -141.4, left)],
    ['drop_clay1', tapping.at(571.2, 58.6, left)],
    ['drop_clay2'],
    ['drop_clayPlate', tapping.at(740.1, -67.6, { skew: [-165.6, 14.4] })],
    ['give_cat2', tapping.at(362, 12.6, { skew: [-194.8, -14.8] })],
    ['drop_cat2', tapping.at(337.4, -38.7, left)],
    ['drop_baby4', tapping.at(688, -119.3, right)],
    ['pick_train', tapping.at(446, -148, left)],
    ['drop_train', tapping.at(563.9, 60.1, right)],
    ['drop_monkey2', tapping.at(781.8, -205.5, left)],
  ],
  layers: pages,
  scripts: stopped,
});
