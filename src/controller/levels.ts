/** The one table of the game's levels: the game, the asset packs, the test player and the storyboard all read it. */
import type { ClipName } from '../library/names.ts';
import type { Chapter, SoundId } from '../library/sounds.ts';
import type { LevelContext, Rules } from './context.ts';
import { classroomRules } from './levels/classroom/rules.ts';
import { homeRules } from './levels/home/rules.ts';
import { jas, liam, rilou } from './levels/quizzes/children.ts';
import { dragTheAnswerRules } from './levels/quizzes/drag-the-answer.ts';
import { oddOneOutRules } from './levels/quizzes/odd-one-out.ts';
import { tripRules } from './levels/trip/rules.ts';

export type LevelNumber = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;

/** The name of a scene's folders in art/, names/ and levels/. */
export type Scene = 'home' | 'classroom' | 'quizzes' | 'trip';

interface Row {
  scene: Scene;
  music: SoundId;
  /** the download that brings its clips, pictures and sounds */
  chapter: Chapter;
  /** its page of `LevelInstruction`. Levels with a page follow one another; the others are entered from a level. */
  page?: number;
  /** levels that it switches to without a page between: their pictures are decoded ahead */
  leadsTo?: readonly LevelNumber[];
  /** clips that its rules create in play: no clip places them, so nothing else would load their pictures */
  creates?: readonly ClipName[];
}

type LevelClip = `Level${LevelNumber}`;

/** A level's rules must be written for its own clip. */
type Level = Row & { [Name in LevelClip]: { clip: Name; rules(context: LevelContext<Name>): Rules } }[LevelClip];

export type LevelTable = Readonly<Record<LevelNumber, Level>>;

const quiz = { scene: 'quizzes', music: 'ingameSound21', chapter: 'classroom' } as const;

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

export const levelNumbers = Object.keys(levels).map(Number) as readonly LevelNumber[];

/** The level whose page follows this one; none after the last. */
export const levelAfter = (levels: LevelTable, finished: LevelNumber): LevelNumber | undefined =>
  levelNumbers.find((level) => level > finished && levels[level].page !== undefined);
