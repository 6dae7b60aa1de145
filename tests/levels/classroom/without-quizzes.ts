import type { LevelTable } from '../../../src/controller/context.ts';
import { classroomRules } from '../../../src/controller/levels/classroom/rules.ts';
import { levels } from '../../../src/controller/levels.ts';
import { Player } from '../../../tools/player/player.ts';

const straightBack: LevelTable[2] = {
  ...levels[2],
  clip: 'Level2',
  rules(classroom) {
    Object.assign(classroom.state, { currentLevel: 2, backToMainScreen: true });
    return classroomRules(classroom);
  },
};

/** A child in class for whom each test paper leads straight back there: the quizzes have tests of their own. */
export const inClass = (seed?: number): Player =>
  Player.at(2, seed, { ...levels, 3: straightBack, 5: straightBack, 7: straightBack });
