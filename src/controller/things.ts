import type { Clip, ClipType } from '../stage/clip.ts';
import type { Thing } from '../stage/thing.ts';
import type { Play, Spots } from './play.ts';

/** Presses pass through the thing and all that it holds. */
export function makeInert(thing: Thing): void {
  thing.mouseEnabled = false;
}

/** A press anywhere on the clip is a press on the clip itself. */
export function makeClickable(clip: Clip): void {
  clip.mouseEnabled = true;
  clip.mouseChildren = false;
}

/** Puts a clip on show at a label. */
export function bring<Type extends ClipType>(clip: Clip<Type>, place: Type['labels'] | number): void {
  clip.visible = true;
  clip.goTo(place);
}

/** Takes a clip off the show. */
export function dismiss(clip: Clip): void {
  clip.visible = false;
  clip.goTo('blank');
}

/** A clip's named children as properties: `const { baby3, table1 } = partsOf(level)`. */
export function partsOf<Type extends ClipType>(clip: Clip<Type>): Type['children'] {
  return new Proxy({}, { get: (_, name) => clip.child(name as never) }) as Type['children'];
}

/** A thing of the level in play, by name. */
export function inLevel({ state }: Play, name: string): Clip {
  return (state.currentStep as Clip).child(name) as Clip;
}

export function thingsAt(play: Play, spots: Spots = []): Clip[] {
  return [spots].flat().map((spot) => (typeof spot === 'string' ? inLevel(play, spot) : spot()));
}

/** Does a step once the clip and all that it holds have shown their first frame: what a clip is told before is undone then. */
export function onFirstTick(clip: Clip, step: () => void): void {
  const stopListening = clip.onTick(() => {
    stopListening();
    step();
  });
}
