/** What all parts of the story in class share: who is there, and the moves that every lesson has. */

import type { LabelOf } from '../../../library/names.ts';
import type { LessonCallback } from '../../../library/story/classroom.ts';
import type { Clip } from '../../../stage/clip.ts';
import { showAt } from '../../clips.ts';
import type { ActionOf, ActionTable, Hint, LevelContext, LevelNumber } from '../../context.ts';
import { type Poses as PosesOf, takePoses } from '../../rules/characters.ts';
import { settling } from '../../rules/drag.ts';
import { showHint, showNextHint } from '../../rules/hints.ts';
import { after } from '../../rules/timers.ts';
import { switchLevel } from '../../screens/level.ts';

/** No bubble shows the door or the prayer: the hand points at them. */
type Unpictured = 'open_door1' | 'h_baby2';

export type Classroom = LevelContext<'Level2', Unpictured>;
export type ClassAction = ActionOf<'Level2'>;
export type ClassActions = ActionTable<'Level2', Unpictured>;

/** One of the three lessons, from the end of its banner to its test paper. */
export interface Lesson<Callback extends string> {
  begin(): void;
  actions: ClassActions;
  /** what only its own clips call */
  story: Readonly<Record<Callback, () => void>>;
  /** how it goes on after an answer, a praise or a placed animal */
  replies: { readonly [Name in LessonCallback]?: () => void };
}

type Teacher = LabelOf<'Mc_teachersitting'>;
type Poses = PosesOf<LabelOf<'Mc_baby34sitting_4'>, LabelOf<'Mc_zorvasitting'>, LabelOf<'Mc_Liamsit'>, Teacher>;

/** What those who sit do next. */
export const pose: (classroom: Classroom, poses: Poses) => void = takePoses;

export const allAtRest = { children: 'normal', teacher: 'normal' } as const satisfies Poses;

/**
 * Where somebody's hand has a thing, on the stage: papers as they are given, the rest as it goes back to its place. The art has
 * these places only as poses of arms; where one no longer fits, `hand-overs.test.ts` tells.
 */
export const inHand = {
  teachersPaper: { x: 382, y: 239 },
  liamsPaper: { x: 557, y: 371 },
  jasPaper: { x: 196, y: 396 },
  rilousPaper: { x: 311, y: 344 },
  teachersLion: { x: 340, y: 227, rotation: 29 },
  teachersTiger: { x: 336, y: 232, rotation: -11 },
  rilousElephant: { x: 321, y: 323, rotation: -18 },
  rilousBook: { x: 328, y: 315, rotation: 0 },
};

/** They take these poses, and the teacher's bubble shows what she waits for. */
export function teacherWaits(classroom: Classroom, poses: Poses): void {
  pose(classroom, poses);
  showNextHint(classroom, 'T');
}

/** Rilou looks about while somebody else is waited for. She doesn't grow sad over it. */
export function watchCalmly({ state }: Classroom, watching = true): void {
  state.normalWatch = watching;
  state.isWaitingH = watching;
  state.waitingTimeH = 0;
}

/** The end of a carry to the teacher: she holds the thing up and asks about it. Then she will call on a child. */
export function toTeacher(classroom: Classroom, teacher: Teacher, callsOn: Hint<'Level2', 'T'>) {
  return {
    onto: classroom.children.teacher2,
    showGoal: 'teacher2',
    done() {
      classroom.state.nextActionT = callsOn;
      pose(classroom, { children: 'look_teacher', teacher });
    },
  } satisfies Partial<ClassAction>;
}

/** The end of a carry from a shelf: the set of toys stands on the rug, and the teacher asks for the first thing. */
export function toRug(classroom: Classroom, set: Clip, first: Hint<'Level2', 'T'>) {
  return {
    onto: classroom.children.hitToy,
    showGoal: 'drop_toy',
    ...settling(classroom, { x: 603, y: 464 }, () => {
      showAt(set, 0);
      pose(classroom, { teacher: 'normal' });
      showHint(classroom, 'T', first);
    }),
  } satisfies Partial<ClassAction>;
}

/** The start of a carry out of the teacher's hand. */
export function fromTeacher(classroom: Classroom, place: Clip, carry: Clip) {
  return {
    press: place,
    carry,
    leaves: true,
    taken() {
      pose(classroom, { teacher: 'normal' });
      classroom.state.waitingTimeT = 0;
    },
  } satisfies Partial<ClassAction>;
}

/** The start of a carry out of a set of toys, whose next frame shows it with one animal less. */
export function fromSet(set: Clip, carry: Clip) {
  return { press: set, carry, leaves: true, taken: () => set.goTo(set.currentFrame + 1) } satisfies Partial<ClassAction>;
}

/** The start of a carry from the pile of test papers. */
export function fromPile({ children: room }: Classroom) {
  return { press: room.testPaper, carry: room.DtestPaper, leaves: true } satisfies Partial<ClassAction>;
}

/** The child who is tapped answers, and the others look at the teacher. */
export function answer(classroom: Classroom, child: Clip, poses: Poses, then?: () => void): ClassAction {
  return {
    press: child,
    done() {
      pose(classroom, { children: 'look_teacher', ...poses });
      then?.();
    },
  };
}

/** A tap on a child's test paper: behind the flash her quizzes begin, and after them the class goes on. */
export function takeTest(classroom: Classroom, paper: Clip, showPress: LabelOf<'hand_step2'>, quiz: LevelNumber): ClassAction {
  return {
    press: paper,
    showPress,
    done() {
      classroom.children.flash1.playFrom(1);
      after(classroom, 10, () => switchLevel(classroom, quiz));
    },
  };
}
