/**
 * What is said in class, a frame a line. The tail of every bubble ends at `TAIL` and the bubble lies to the
 * upper right of it. The words are sized for a caption that is seen at about half its size on the stage (0.47 to 0.52).
 */
import { clip, poses, switching } from '../../../library/index.ts';
import { speech } from '../../shared/bubbles/speech.ts';
import type { Cue } from '../../shared/lip-sync.ts';

/** The children's greeting, which starts at the same frame of each one's clip. */
export const greeting: Cue = ['kidsGoodMorningSound', 14];

const says = speech('textbox_1', 38);
const oneLine = (text: string, width: number) => says(text, width, 0.84);
const twoLines = (text: string, width: number) => says(text, width, 1.2);

const whichAnimal = twoLines('Which animal|is this?', 1.22);
const thinkOfAnimals = twoLines('Children, let’s think|of the animals!', 1.66);
const lovely = oneLine('Lovely', 0.66);
const clever = twoLines('You are all|so clever!', 1.0);
const no = oneLine('No, no!', 0.66);
const yes = oneLine('Yes, my dear!', 1.16);

/** The teacher's lines. */
clip('texb_teacher', {
  frames: 36,
  labels: { wat_is_dis: 5, who_know: 15, mouse: 16, correct: 20, dog1: 34 },
  layers: switching({
    0: twoLines('Good morning,|children!', 1.3),
    1: thinkOfAnimals,
    2: twoLines('Thank you, dear Rilou!|Which animal is this?', 1.9),
    3: oneLine('Good', 0.64),
    4: twoLines('Okay, let’s|start our class!', 1.34),
    5: oneLine('What is this?', 1.12),
    6: oneLine('Brilliant', 0.76),
    7: lovely,
    8: clever,
    9: twoLines('Liam, here is your|farm animal test!', 1.54),
    10: thinkOfAnimals,
    11: no,
    12: twoLines('Great work,|children!', 1.08),
    13: thinkOfAnimals,
    14: no,
    15: twoLines('Who knows|this little pet?', 1.26),
    16: oneLine('It’s a mouse!', 1.08),
    17: twoLines('Are you ready,|Rilou?', 1.3),
    18: twoLines('Let’s go on|an animal safari!', 1.46),
    19: whichAnimal,
    20: oneLine('Correct', 0.74),
    21: yes,
    22: twoLines('Children, you are|all so clever!', 1.5),
    23: whichAnimal,
    24: lovely,
    25: lovely,
    26: lovely,
    27: clever,
    28: clever,
    29: oneLine('Very good!', 0.98),
    30: yes,
    31: whichAnimal,
    32: whichAnimal,
    33: twoLines('Nice one,|Jas!', 0.88),
    34: whichAnimal,
    35: whichAnimal,
  }),
});

const goodMorning = twoLines('Good morning,|teacher!', 1.3);
const okay = oneLine('OK, teacher!', 1.08);
const dontKnow = oneLine('No', 0.64);

/** Rilou's and Jas's lines. */
poses('texbrilou2', 15, {
  0: goodMorning,
  1: twoLines('Teacher!|Come, look!', 1.06),
  2: oneLine('Turtle', 0.64),
  3: twoLines('The cow|says moo!', 0.94),
  4: twoLines('My piggy|bank!', 0.88),
  5: oneLine('Sheep', 0.64),
  6: okay,
  7: dontKnow,
  8: oneLine('Leopard', 0.78),
  9: oneLine('Tiger', 0.64),
  10: oneLine('Elephant', 0.84),
  11: twoLines('The dog|says woof!', 0.98),
  12: oneLine('Sorry', 0.64),
  13: oneLine('Black rabbit!', 1.12),
  14: oneLine('Yes, yes!', 0.8),
});

/** Liam's lines. */
poses('texb_Brumo', 6, {
  0: goodMorning,
  1: oneLine('Pig', 0.64),
  2: okay,
  3: oneLine('Rabbit', 0.64),
  4: oneLine('Lion', 0.64),
  5: dontKnow,
});
