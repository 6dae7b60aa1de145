/** The screens that are only read: how to play, the credits, and the page before a level. */
import { makeClickable } from '../clips.ts';
import type { Context } from '../context.ts';
import { decideMusic, stopLoopSFX } from '../sounds.ts';
import { switchScreen } from './switch.ts';

export function createInstruction(context: Context): void {
  makeClickable(switchScreen(context, 'InstructionScreen').child('BtnBack'));
}

export function createCreditScreen(context: Context): void {
  makeClickable(switchScreen(context, 'CreditScreen').child('BtnBack'));
}

export function createLevelInstruction(context: Context): void {
  stopLoopSFX(context);
  decideMusic(context);
  const instruction = switchScreen(context, 'LevelInstruction');
  instruction.goTo(context.levels[context.state.currentLevel].page ?? 0);
  makeClickable(instruction.child('BtnStart'));
}
