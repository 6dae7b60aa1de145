import type { Letter, State, StepState } from '../../library/state.ts';
import type { Clip, ClipType } from '../../stage/clip.ts';
import { blank, showAt } from '../clips.ts';
import type { Context } from '../context.ts';

export const letters = ['H', 'C', 'T', 'J', 'L'] as const satisfies readonly Letter[];

const characters = {
  H: 'currentBaby',
  C: 'currentCat',
  T: 'currentTeacher',
  J: 'currentJas',
  L: 'currentLiam',
} as const satisfies Record<Letter, keyof StepState>;

/** The clip that stands for a character now. */
export function current(state: State, letter: Letter): Clip | undefined {
  return state[characters[letter]];
}

/** Not everybody who can wait is on every level. */
export function bubbleOf({ state }: Context, letter: Letter): Clip | undefined {
  return state.currentStep?.find(`bubble${letter}`) as Clip | undefined;
}

/** At each of its places a character is another clip. Now it is this one, and its thought bubble comes along. */
export function standAt<Type extends ClipType>(
  context: Context,
  letter: Letter,
  clip: Clip<Type>,
  label: Type['labels'],
  bubble: Partial<Record<'x' | 'y' | 'scaleX', number>> = {},
): void {
  const before = current(context.state, letter);
  if (before) blank(before);
  context.state[characters[letter]] = clip as Clip;
  showAt(clip, label);
  Object.assign(bubbleOf(context, letter) ?? {}, bubble);
}

/** What the three children and their teacher do next. `children` is for each of the three who isn't named. */
export interface Poses<Baby, Jas, Liam, Teacher> {
  children?: Baby & Jas & Liam;
  baby?: Baby;
  jas?: Jas;
  liam?: Liam;
  teacher?: Teacher;
}

export function takePoses(
  { state }: Context,
  { children, baby = children, jas = children, liam = children, teacher }: Poses<string, string, string, string>,
): void {
  if (baby) state.currentBaby?.goTo(baby);
  if (jas) state.currentJas?.goTo(jas);
  if (liam) state.currentLiam?.goTo(liam);
  if (teacher) state.currentTeacher?.goTo(teacher);
}
