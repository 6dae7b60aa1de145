/** The one table of the game's levels: the game, the asset packs, the test player and the storyboard all read it. */
import type { LevelNumber, LevelTable } from './context.ts';
import { classroomRules } from './levels/classroom/rules.ts';
import { homeRules } from './levels/home/rules.ts';
import { jas, liam, rilou } from './levels/quizzes/children.ts';
import { dragTheAnswerRules } from './levels/quizzes/drag-the-answer.ts';
import { oddOneOutRules } from './levels/quizzes/odd-one-out.ts';
import { tripRules } from './levels/trip/rules.ts';

/**
 * Shared by levels 3 to 8, which have no page of their own.
 */
const quiz = { scene: 'quizzes', music: 'ingameSound21', chapter: 'classroom' } as const;

/**
 * Level 2 leads to three quizzes of two levels each, and the second of each pair leads back: 3, 4,
 * 2 for Rilou, 5, 6, 2 for Liam, 7, 8, 2 for Jas. The game reads leadsTo to name the clips needed
 * next and takes a missing one as none. The quiz rules are wrapped in a function to hand over the
 * child.
 */
export const levels: LevelTable = {
  1: { clip: 'Level1', scene: 'home', music: 'ingameSound1', chapter: 'home', page: 0, rules: homeRules },
  2: {
    clip: 'Level2',
    scene: 'classroom',
    music: 'ingameSound2',
    chapter: 'classroom',
    page: 1,
    leadsTo: [3, 5, 7],
    rules: classroomRules,
  },
  3: { clip: 'Level3', ...quiz, leadsTo: [4], rules: (level) => oddOneOutRules(level, rilou) },
  4: { clip: 'Level4', ...quiz, leadsTo: [2], rules: (level) => dragTheAnswerRules(level, rilou) },
  5: { clip: 'Level5', ...quiz, leadsTo: [6], rules: (level) => oddOneOutRules(level, liam) },
  6: { clip: 'Level6', ...quiz, leadsTo: [2], rules: (level) => dragTheAnswerRules(level, liam) },
  7: { clip: 'Level7', ...quiz, leadsTo: [8], rules: (level) => oddOneOutRules(level, jas) },
  8: { clip: 'Level8', ...quiz, leadsTo: [2], rules: (level) => dragTheAnswerRules(level, jas) },
  9: {
    clip: 'Level9',
    scene: 'trip',
    music: 'ingameSound3',
    chapter: 'trip',
    page: 2,
    creates: ['LiamZoomScreen', 'RilouZoomScreen'],
    rules: tripRules,
  },
};

/**
 * Object.keys gives strings, with whole numbers in rising order, so this is 1 to 9 as numbers.
 */
export const levelNumbers = Object.keys(levels).map(Number) as readonly LevelNumber[];
