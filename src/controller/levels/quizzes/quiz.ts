/** What both kinds of quiz share: the child who asks, her praise and her replies, and the score. */
import type { Clip } from '../../../stage/clip.ts';
import type { Lettering } from '../../../stage/lettering.ts';
import type { Context, LevelContext } from '../../context.ts';
import { drawRandom } from '../../random.ts';
import { standAt } from '../../rules/characters.ts';
import { celebrate, type HappyMoment } from '../../rules/timers.ts';
import { playEffect, stopClipSounds } from '../../sounds.ts';
import type { QuizChild } from './children.ts';

/** The levels of one kind have the same children, but for the child who asks. */
export type Quiz<Level extends `Level${3 | 4 | 5 | 6 | 7 | 8}`> = LevelContext<Level>;

const fullScore = 50;

export const clapping: HappyMoment = { loop: ['clap'] };

/** The level's child, whom `beginQuiz` has made the current one. */
const asker = ({ state }: Context) => state.currentChar as Clip;

function setScore({ state }: Context, score: number): void {
  state.testScore = score;
  const mark = state.currentStep?.find('mark') as Lettering;
  mark.text = `${score}/${fullScore}`;
}

export function beginQuiz(context: Context, child: QuizChild, instance: string, label: 'normal' | 'give_intro'): void {
  const { state } = context;
  state.currentChar = state.currentStep?.child(instance);
  standAt(context, child.letter, asker(context), label);
  Object.assign(state, { rightExpArr: [], wrongExpArr: [], cBtn: undefined, targetObject: undefined, abc1: false });
  setScore(context, fullScore);
  playEffect(context, 'naturalAmbience', true);
}

/** She asks, and one of her bubbles opens on the question's words. Her clip says when cards may be pressed. */
export function ask(context: Context, bubble: 'msg1' | 'msg2', caption: string): void {
  const child = asker(context);
  child.goTo('ask_quest');
  child.child(bubble).playFrom(1);
  child.child(bubble).child('quest_text').goTo(caption);
}

/** She has finished: cards may be pressed. */
export function playersTurn({ state }: Context): void {
  state.canPick = true;
}

/** If she is asking, she breaks off, to ask again later: a pause would cut her off. */
export function takeBack(context: Context): boolean {
  const child = asker(context);
  if (child.currentLabel !== 'ask_quest') return false;
  stopClipSounds(context);
  child.goTo('normal');
  return true;
}

/** She takes one of her expressions, at random. None comes again before all have been seen. */
function express(context: Context, unused: 'rightExpArr' | 'wrongExpArr', all: readonly string[]): void {
  const { state, random } = context;
  const [label, others] = drawRandom(random, state[unused].length > 0 ? state[unused] : all);
  state[unused] = others;
  asker(context).goTo(label);
}

/** Her clip ends with `testNextQuest`. */
export const praise = (context: Context, child: QuizChild): void => express(context, 'rightExpArr', child.praise);

/** Her clip ends by letting the player try again. */
export const reply = (context: Context, child: QuizChild): void => express(context, 'wrongExpArr', child.replies);

/** Takes points off the score, if it still has them, and says whether it had. */
export function losePoints(context: Context, points: number): boolean {
  const left = context.state.testScore - points;
  if (left >= 0) setScore(context, left);
  return left >= 0;
}

/** The happy moment after her praise. */
export function rejoice(context: Context, label: 'clap' | 'laugh', moment: HappyMoment, then: () => void): void {
  asker(context).goTo(label);
  celebrate(context, moment, () => {
    asker(context).goTo('normal');
    then();
  });
}
