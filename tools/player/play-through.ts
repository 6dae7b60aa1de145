import { letters } from '../../src/controller/rules/characters.ts';
import type { Clip } from '../../src/stage/clip.ts';
import type { Point } from '../../src/stage/transform.ts';
import type { Eyes } from './eyes.ts';
import { guides } from './guides/index.ts';
import type { Player } from './player.ts';

/** A story that hasn't moved after so many looks at it has stalled: they take a minute at least. */
const patience = 144;

/** One that goes on after so many runs in a circle: no level takes half of them. */
const endurance = 4000;

export interface PlayOptions {
  /** in place of those scenes' own */
  guides?: typeof guides;
  /** when to stop; else at the level-up panel */
  until?(): boolean;
  /** what else the child does before each look at the hints, and after each press that follows one */
  meanwhile?(): void;
  afterPress?(): void;
  /** Told of each action: as its first press is about to come, and right after its last. */
  onBegin?(hint: string): void;
  onDone?(hint: string): void;
}

/** What is asked for now, by the name of the bubble's picture, the hand's label or the child's own choice; and where to press. */
function nextPress(child: Eyes, known: typeof guides): { hint: string; point(): Point; chosen?: true } | undefined {
  const guide = known[child.level.scene];
  const { pointedAt } = child;
  const hint = child.thoughts.find(({ picture }) => guide?.pictures[picture])?.picture;
  if (pointedAt) {
    const hand = child.game.find('hand') as Clip;
    return { hint: hint ?? hand.currentLabel ?? 'hand', point: () => pointedAt };
  }
  const thing = hint && guide?.pictures[hint]?.[child.carries ? 1 : 0];
  if (hint && thing) return { hint, point: () => child.placeOf(thing) };
  const choice = guide?.choose?.(child);
  return choice ? { hint: choice, point: () => child.placeOf(choice), chosen: true } : undefined;
}

/** The buttons that lead on, each on a screen of its own, in the order of a game. */
export const buttons = ['BtnPlay', 'BtnStart', 'BtnNext', 'BtnPlayAgain'];

/** From the welcome screen or a level's page into the level. */
export function enterLevel(child: Player): void {
  for (const button of buttons) {
    if (!child.game.find(button)) continue;
    child.wait(10);
    child.tap(button);
    child.wait(10);
  }
}

/**
 * Follows the hints through whatever levels they lead to. It yields each point to press, and `undefined` to wait for some
 * ticks; in the end it returns the hints that were answered. A story that stalls or runs in a circle throws.
 */
export function* followHints(child: Eyes, options: PlayOptions = {}): Generator<Point | undefined, string[]> {
  const { state } = child.game;
  const { until = () => state.levelUp !== undefined, meanwhile, afterPress, onBegin, onDone } = options;
  const known = { ...guides, ...options.guides };
  const done: string[] = [];
  let begun = '';
  let looks = 0;
  let progress = { story: '', looks: 0 };
  for (; !until(); yield) {
    meanwhile?.();
    if (until()) break;
    const next = nextPress(child, known);
    if (next) {
      const carried = child.carries;
      if (!carried) {
        begun = next.hint;
        onBegin?.(begun);
      }
      yield next.point();
      // a card that she chose to put down is done with, though it may still be flying back
      const isOver = child.carries
        ? carried && next.chosen
        : carried || next.chosen || nextPress(child, known)?.hint !== next.hint;
      if (isOver) {
        done.push(begun);
        onDone?.(begun);
      }
      afterPress?.();
    }
    const story = [state.currentLevel, child.carries, next?.hint, ...letters.map((who) => state[`nextAction${who}`])].join();
    if (story !== progress.story) progress = { story, looks: 0 };
    if (++progress.looks > patience) throw new Error(`nothing goes on after ${done.join(', ')}: ${child.sight}`);
    if (++looks > endurance) throw new Error(`the story runs in a circle: ${done.slice(-20).join(', ')}; ${child.sight}`);
  }
  return done;
}

/** Plays on, from the welcome screen or wherever the child is, and returns the hints that were answered. */
export function playThrough(child: Player, options?: PlayOptions): string[] {
  enterLevel(child);
  const play = followHints(child, options);
  for (let step = play.next(); ; step = play.next()) {
    if (step.done) return step.value;
    if (step.value) child.press(step.value);
    else child.wait(10);
  }
}
