/** The six quizzes: two kinds, for each of the three children. */
import {
  type ClipName,
  clip,
  gone,
  type Layers,
  moving,
  named,
  type Pair,
  type Part,
  part,
  shape,
  still,
  words,
} from '../../../library/index.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';
import { everyFrame } from '../../shared/motions.ts';

/**
 * What differs from child to child in both kinds of quiz. The name is also used to build keys:
 * 'baby' gives the labels babyTest1 and babyTest2 and the figures baby3 and baby4, so changing it
 * renames all four.
 */
interface Child {
  /** begins the names of the child on the two levels, and their labels */
  name: 'baby' | 'liam' | 'jas';
  /**
   * A function, so that each of the child's two levels makes a placement of its own and can name
   * it differently.
   */
  figure(): Part;
  backdrop: Layers;
}

const rilou: Child = {
  name: 'baby',
  figure: () => part('riloutest_petoddmanout_step2', 104.2, 309.8, { scale: 1.184, about: [79.5, 124.4] }),
  backdrop: part('_340', 0, 0),
};

const liam: Child = {
  name: 'liam',
  figure: () => part('test_li', 94.6, 339.3, { scale: 0.964, about: [56.6, 118.9] }),
  backdrop: [part('Bitmap100', 579.2, 307.8, { scale: 0.25 }), part('_302', 0, 0)],
};

const jas: Child = {
  name: 'jas',
  // Her whole clip is mirrored here. The pop-up msg2 inside it has a flip of its own, and the two
  // cancel out.
  figure: () => part('Jasmine_test_exp', 130.3, 370.1, { scale: 1.028, flip: true }),
  backdrop: part('forest', -5.8, -5.8, { scale: [0.966, 1.074] }),
};

/**
 * The mark has a name so that it can be reached and changed; '50/50' is what it starts with. The
 * second 'Points' is a faint dark copy, 0.5 to the right and 2.3 lower, which makes a shadow
 * behind the white one.
 */
const scorePlate = () => [
  named({ mark: words('50/50', 752, 91, { size: 19, colour: '#FFFFFF' }) }),
  words('Points', 694, 91, { size: 19, colour: '#FFFFFF' }),
  words('Points', 694.5, 93.3, { size: 19, colour: 'rgba(0,0,51,0.212)' }),
  part('marks_001', 722.4, 91.7, { scale: 0.964 }),
];

/** What lies over everything else of a quiz. */
const overlay = () => [
  named({ bigHand: part('handcursorcopy', 1205, 32.9, { scale: 0.725, turn: 14.8 }) }),
  linkBar(),
  named({ flash1: part('tran_anime', 407.1, 259.8, { scale: 1.031, about: [39.4, 23.8] }) }),
];

/** A sign or star, waiting off stage. */
const parked = (name: ClipName, x: number, y: number) => part(name, x, y, { scale: 0.927 });

/**
 * Cards are numbered by their place in the list before the list is reversed, so the first is still
 * option1 but ends up behind the others. Reversing first would number them backwards. The map
 * makes a new array, so the caller's list stays as it was.
 */
function oddOneOut(level: 'Level3' | 'Level5' | 'Level7', child: Child, buttons: readonly Part[]): void {
  // Layers run from front to back: the overlay covers the score, the signs, the child and the
  // cards, and the backdrop comes last.
  clip(level, {
    labels: { [`${child.name}Test1`]: 0 },
    layers: [
      overlay(),
      scorePlate(),
      named({
        wrongstar: parked('Starmain33', -203.5, 86.6),
        wrongSign: parked('dwwr', -220.3, 237.4),
        rightSign: parked('ramarks1', -217.5, 237.4),
        [`${child.name}3`]: child.figure(),
      }),
      buttons.map((button, index) => named({ [`option${index + 1}`]: button })).reverse(),
      child.backdrop,
    ],
  });
}

// The order gives the names, whatever the place on stage: here option1 and option2 are in the
// lower row, at 353.8, and option3 to option5 in the upper one.
oddOneOut('Level3', rilou, [
  part('turtle01', 382.4, 353.8),
  part('chi02', 518.7, 353.8),
  part('rabbit003', 317.3, 187),
  part('hamster02', 453.4, 187),
  part('parrot02', 589.7, 187),
]);

// Here the upper row comes first, so option1 to option3 are above and option4 and option5 below.
oddOneOut('Level5', liam, [
  part('girab', 316.2, 212.4),
  part('gob', 450.2, 212.4),
  part('tub', 584.8, 212.4),
  part('hob', 380.5, 377.2),
  part('dob', 515.1, 377.2),
]);

oddOneOut('Level7', jas, [
  part('foxwqw', 332.2, 187),
  part('bear001', 468.4, 187),
  part('dog032', 604.6, 187),
  part('chi99122', 397.1, 353.8),
  part('deer11', 533.3, 353.7),
]);

/** A frame of light, 100 wide and high. */
const frame = shape('M-50-38Q-50-50-38-50H38Q50-50 50-38V38Q50 50 38 50H-38Q-50 50-50 38Z', {
  stroke: { colour: '#FFCB3D', width: 8 },
});

/** While a card is carried, frames of light spread from the question: there it is to be put down. */
clip('invitingFrames', {
  frames: 30,
  layers: moving(frame, { 0: gone, 2: still, 14: { scale: 1.14 }, 26: { scale: 1.24, alpha: 0 }, 27: gone }),
  scripts: everyFrame(30, () => (self, { state }) => {
    // With no card in hand, the clip goes back to 0 on every frame. Nothing is drawn before frame
    // 2, so the frames stay hidden; and when a card is let go midway, they vanish at once.
    if (!state.dragObject) self.playFrom(0);
  }),
});

interface CarriedAnswers {
  /**
   * Keyed by the name the card gets on stage. It is listed before the overlay, so a carried card
   * passes in front of everything.
   */
  dragObject: Readonly<Record<string, Part>>;
  /** where a card is put down */
  hitAns: readonly [x: number, y: number, scale: Pair];
  /**
   * Where the star waits, as x and y; its scale is set by parked.
   */
  wrongstar: Pair;
  /** the question, placed by its middle, and its pop-up */
  questions: Readonly<Record<string, Part>>;
  /** the size of the question's picture */
  size: Pair;
  /** a soft shade behind the child */
  shade?: Pair;
}

/**
 * The place of hitAns also centres the inviting frames, so they spread from where the card is to
 * be put down. Their drawing is 100 wide and high, so a size of 164 by 122 becomes a scale of 1.64
 * by 1.22. Without a shade an empty list is put in, which draws nothing.
 */
function dragTheAnswer(level: 'Level4' | 'Level6' | 'Level8', child: Child, parts: CarriedAnswers): void {
  const [x, y, scale] = parts.hitAns;
  clip(level, {
    labels: { [`${child.name}Test2`]: 0 },
    layers: [
      named(parts.dragObject),
      overlay(),
      named({ hitAns: part('hitForSoundBnMusiccopy_1', x, y, { scale }) }),
      scorePlate(),
      named({ wrongstar: parked('Starmain33_2', ...parts.wrongstar), ...parts.questions, [`${child.name}4`]: child.figure() }),
      part('invitingFrames', x, y, { scale: [parts.size[0] / 100, parts.size[1] / 100] }),
      parts.shade ? part('blackbatchbackside', ...parts.shade, { scale: [1.026, 0.967], about: [57, 118.3] }) : [],
      child.backdrop,
    ],
  });
}

dragTheAnswer('Level4', rilou, {
  dragObject: { DoptionH: part('optiondragobjectforrilou', 1212.6, 295.3, { scale: 1.237 }) },
  hitAns: [510, 262, [2.2, 2]],
  wrongstar: [-40.9, 258],
  questions: {
    quest: part('foodtesticon', 510, 262, { scale: 1.18, about: [69.5, 49.8] }),
    opt: part('popupanimation_test', 510, 262, { scale: 0.98 }),
  },
  size: [164, 122],
  shade: [25.2, 302.1],
});

// This question stands upright, 114 by 142, so the frames are scaled by 1.14 and 1.42. finalAns is
// listed first and so lies in front of the question and its pop-up.
dragTheAnswer('Level6', liam, {
  dragObject: { DoptionL: part('optiondragobjectforliam', 1194.1, 268.5, { scale: 1.031 }) },
  hitAns: [437.7, 230.2, [1.537, 1.903]],
  wrongstar: [-75.5, 227.5],
  questions: {
    finalAns: part('foodanswer_anime', 438.8, 246.2, { scale: 0.973, about: [100.3, 71] }),
    quest: part('foodmargeanime', 437.2, 232, { scale: 0.927, about: [19.44, 71.2] }),
    opt: part('popupanimation_test_liam_step2', 437.2, 232, { scale: 0.834 }),
  },
  size: [114, 142],
});

dragTheAnswer('Level8', jas, {
  dragObject: { DoptionJ: part('optiondragobjectforjasmine', 1304.9, 272.2, { scale: 1.237 }) },
  hitAns: [510, 262, [2.2, 2]],
  wrongstar: [-71.7, 258],
  questions: {
    quest: part('Symbol26_1', 510, 262, { scale: 1.14, about: [64, 51] }),
    opt: part('aperanime_002', 510, 262, { scale: 0.98 }),
  },
  size: [164, 122],
  shade: [95.7, 374.4],
});
