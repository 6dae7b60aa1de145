/**
 * What is said in class, a frame a line. The tail of every bubble ends at `tail` and the bubble lies to the
 * upper right of it. The words are sized for a caption that is seen at about half its size on the stage (0.47 to 0.52).
 */
import { captions, speech } from '../../shared/bubbles/speech.ts';
import type { Cue } from '../../shared/lip-sync.ts';

/** The children's greeting, which starts at the same frame of each one's clip. */
export const greeting: Cue = ['kidsGoodMorningSound', 14];

const says = speech('textbox_1', 38);
const oneLine = (text: string, width: number) => says(text, width, 0.84);
const twoLines = (text: string, width: number) => says(text, width, 1.2);

/** The teacher's lines. */
export const teacherSays = captions(
  'texb_teacher',
  {
    goodMorning: twoLines('Good morning,|children!', 1.3),
    thinkOfAnimals: twoLines('Children, let’s think|of the animals!', 1.66),
    thankYou: twoLines('Thank you, dear Rilou!|Which animal is this?', 1.9),
    good: oneLine('Good', 0.64),
    letsStart: twoLines('Okay, let’s|start our class!', 1.34),
    whatIsThis: oneLine('What is this?', 1.12),
    brilliant: oneLine('Brilliant', 0.76),
    clever: twoLines('You are all|so clever!', 1.0),
    farmTest: twoLines('Liam, here is your|farm animal test!', 1.54),
    no: oneLine('No, no!', 0.66),
    greatWork: twoLines('Great work,|children!', 1.08),
    noBooksYet: twoLines('No, no!|Books come later.', 1.58),
    whoKnows: twoLines('Who knows|this little pet?', 1.26),
    mouse: oneLine('It’s a mouse!', 1.08),
    ready: twoLines('Are you ready,|Rilou?', 1.3),
    safari: twoLines('Let’s go on|an animal safari!', 1.46),
    whichAnimal: twoLines('Which animal|is this?', 1.22),
    correct: oneLine('Correct', 0.74),
    yes: oneLine('Yes, my dear!', 1.16),
    allSoClever: twoLines('Children, you are|all so clever!', 1.5),
    veryGood: oneLine('Very good!', 0.98),
    nice: twoLines('Nice one,|Jas!', 0.88),
  },
  { labels: { whatIsThis: 'wat_is_dis', whoKnows: 'who_know', mouse: 'mouse', correct: 'correct', whichAnimal: 'dog1' } },
);

const ok = oneLine('OK, teacher!', 1.08);
const dontKnow = oneLine('No', 0.64);

/** Rilou's and Jas's lines. */
export const girlsSay = captions('texbrilou2', {
  // said together with Liam, in bubbles that look as large as his
  goodMorning: speech('speechFarOff', 38, [-77, 131])('Good morning,|teacher!', 1.3, 1.2),
  look: twoLines('Teacher!|Come, look!', 1.06),
  turtle: oneLine('Turtle', 0.64),
  cow: twoLines('The cow|says moo!', 0.94),
  piggyBank: twoLines('My piggy|bank!', 0.88),
  sheep: oneLine('Sheep', 0.64),
  ok,
  no: dontKnow,
  leopard: oneLine('Leopard', 0.78),
  tiger: oneLine('Tiger', 0.64),
  elephant: oneLine('Elephant', 0.84),
  dog: twoLines('The dog|says woof!', 0.98),
  sorry: oneLine('Sorry', 0.64),
  rabbit: oneLine('Black rabbit!', 1.12),
  yes: oneLine('Yes, yes!', 0.8),
});

/** Liam's lines. */
export const liamSays = captions('texb_Brumo', {
  goodMorning: speech('textbox_1', 36)('Good morning,|teacher!', 1.24, 1.14),
  pig: oneLine('Pig', 0.64),
  ok,
  rabbit: oneLine('Rabbit', 0.64),
  lion: oneLine('Lion', 0.64),
  no: dontKnow,
});
