import { shownBox } from '../stage/bounds.ts';
import type { Clip, ClipType } from '../stage/clip.ts';
import type { Point } from '../stage/pose.ts';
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

/** A point in the middle of what is to be seen of a thing, or so many of its heights below that. */
export function middleOf(thing: Thing, below = 0): Point | undefined {
  const { left, right, top, bottom } = shownBox(thing, thing.stageMatrix);
  const steps = Array.from({ length: 12 }, (_, step) => (step + 0.5) / 12);
  const seen = steps
    .flatMap((across) => steps.map((down) => ({ x: left + across * (right - left), y: top + down * (bottom - top) })))
    .filter((point) => point.x > 0 && point.x < 800 && point.y > 0 && point.y < 480 && thing.isAt(point));
  const mean = (side: 'x' | 'y') => seen.reduce((sum, point) => sum + point[side], 0) / seen.length;
  const [x, y] = [mean('x'), mean('y') + below * (bottom - top)];
  const away = (point: Point) => Math.hypot(point.x - x, point.y - y);
  return seen.sort((one, other) => away(one) - away(other))[0];
}

/** Does a step once the clip and all that it holds have shown their first frame: what a clip is told before is undone then. */
export function onFirstTick(clip: Clip, step: () => void): void {
  const stopListening = clip.onTick(() => {
    stopListening();
    step();
  });
}
