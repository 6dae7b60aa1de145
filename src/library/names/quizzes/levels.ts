/*
 * Types the six quiz levels, two for each child. Odd levels are odd one out, with five option
 * cards; even ones have a question, an option popup and an answer to drag. Both kinds build on the
 * same base of children.
 */
import type { ClipNames } from '../index.ts';
import { linkButtons } from '../shared/link-bar.ts';

/**
 * `words` is no clip name: it makes `mark` a `Lettering` instead of a clip.
 */
const everyQuiz = { ...linkButtons, bigHand: 'handcursorcopy', flash1: 'tran_anime', mark: 'words' } as const;
/**
 * Only this kind has the two signs, so `ClipWith<'wrongSign'>` picks levels 3, 5 and 7 among
 * these.
 */
const oddOneOut = { ...everyQuiz, wrongstar: 'Starmain33', wrongSign: 'dwwr', rightSign: 'ramarks1' } as const;
/**
 * `wrongstar` is another clip here, whose points are in `Mc_pointcopy`.
 */
const dragTheAnswer = { ...everyQuiz, wrongstar: 'Starmain33_2', hitAns: 'hitForSoundBnMusiccopy_1' } as const;

/**
 * Level 6 alone has `finalAns` beside its question.
 */
export const levels = {
  Level3: {
    labels: ['babyTest1'],
    children: {
      ...oddOneOut,
      baby3: 'riloutest_petoddmanout_step2',
      option1: 'turtle01',
      option2: 'chi02',
      option3: 'rabbit003',
      option4: 'hamster02',
      option5: 'parrot02',
    },
  },
  Level4: {
    labels: ['babyTest2'],
    children: {
      ...dragTheAnswer,
      baby4: 'riloutest_petoddmanout_step2',
      quest: 'foodtesticon',
      opt: 'popupanimation_test',
      DoptionH: 'optiondragobjectforrilou',
    },
  },
  Level5: {
    labels: ['liamTest1'],
    children: {
      ...oddOneOut,
      liam3: 'test_li',
      option1: 'girab',
      option2: 'gob',
      option3: 'tub',
      option4: 'hob',
      option5: 'dob',
    },
  },
  Level6: {
    labels: ['liamTest2'],
    children: {
      ...dragTheAnswer,
      liam4: 'test_li',
      quest: 'foodmargeanime',
      opt: 'popupanimation_test_liam_step2',
      DoptionL: 'optiondragobjectforliam',
      finalAns: 'foodanswer_anime',
    },
  },
  Level7: {
    labels: ['jasTest1'],
    children: {
      ...oddOneOut,
      jas3: 'Jasmine_test_exp',
      option1: 'foxwqw',
      option2: 'bear001',
      option3: 'dog032',
      option4: 'chi99122',
      option5: 'deer11',
    },
  },
  Level8: {
    labels: ['jasTest2'],
    children: {
      ...dragTheAnswer,
      jas4: 'Jasmine_test_exp',
      quest: 'Symbol26_1',
      opt: 'aperanime_002',
      DoptionJ: 'optiondragobjectforjasmine',
    },
  },
} as const satisfies ClipNames;
