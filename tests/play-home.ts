import type { Player } from './player.ts';

const minute = 24 * 60;

/** What a child sees in a bubble and looks for in the room: the picture "h_Dball1" shows the ball. */
function shownThing(child: Player, seen: string): string {
  if (/cookie/.test(seen)) return 'plate';
  if (/clay/.test(seen)) return 'clay';
  if (/train\d/.test(seen)) return 'train1';
  if (/_baby/.test(seen)) return child.game.state.currentBaby?.instanceName ?? '';
  if (seen === 'c_cat1') return 'cat2';
  return seen.replace(/^._D/, '');
}

/** Presses where a hand taps; else takes what somebody thinks of, and gives it to whoever thinks of it. */
export function follow(child: Player): void {
  const { pointedAt, thought } = child;
  const { currentBaby, currentCat } = child.game.state;
  if (pointedAt) child.press(pointedAt);
  else if (!thought) return;
  else if (!child.carries) child.tap(shownThing(child, thought.picture));
  else child.tap((thought.who === 'C' ? currentCat : currentBaby)?.instanceName ?? '');
}

/** Plays from the welcome screen, or on in the level, until the level-up panel is there; tells what was given and tapped on the way. */
export function playHome(
  child: Player,
  { act = follow, meanwhile = () => {} }: { act?(child: Player): void; meanwhile?(): void } = {},
): string[] {
  const { state } = child.game;
  const done: string[] = [];
  if (!state.currentStep) {
    child.wait(10);
    child.tap('BtnPlay');
    child.wait(20);
    child.tap('BtnStart');
  }
  let lastStep = { story: '', at: child.ticks };
  while (!state.levelUp) {
    child.wait(10);
    meanwhile();
    const [taken, asked] = [state.dragObject?.instanceName, child.thought?.picture];
    act(child);
    if (!child.carries && (taken || child.thought?.picture !== asked)) done.push(taken ?? asked ?? '');
    const story = [state.nextActionC, state.nextActionH, child.carries].join();
    if (story !== lastStep.story) lastStep = { story, at: child.ticks };
    if (child.ticks > lastStep.at + minute) throw new Error(`nothing goes on after ${done.join(', ')}: ${child.sight}`);
  }
  return done;
}
