/** Finds what is seen on the stage, and measures it there. */
import type { Clip } from '../../src/stage/clip.ts';
import type { Lettering } from '../../src/stage/lettering.ts';
import type { Picture } from '../../src/stage/picture.ts';
import type { Thing } from '../../src/stage/thing.ts';
import type { Box, Point } from '../../src/stage/transform.ts';

// told apart by what they have: the things of a built game are of classes that no test can import
const isClip = (thing: Thing): thing is Clip => 'onShow' in thing;
const isPicture = (thing: Thing): thing is Picture => 'id' in thing;
export const isLettering = (thing: Thing): thing is Lettering => 'text' in thing;

/** A thing and all that is seen in it, however deep. */
export function seenIn(thing: Thing): Thing[] {
  if (!thing.visible || thing.alpha === 0) return [];
  return [thing, ...(isClip(thing) ? thing.onShow.flatMap(seenIn) : [])];
}

export const symbolOf = (thing: Thing) => (isClip(thing) ? thing.symbol.name : isPicture(thing) ? thing.id : '');

/** Every instance of some clips or pictures that is seen in a thing. */
export const findAll = (thing: Thing, ...symbols: string[]): Thing[] =>
  seenIn(thing).filter((one) => symbols.includes(symbolOf(one)));

/** The words that are seen on a thing: a card's name, a caption. */
export const wordsOn = (thing: Thing): string | undefined => seenIn(thing).find(isLettering)?.text;

/** The first of them; it is a fault if there is none. */
export function find(thing: Thing, ...symbols: string[]): Thing {
  const [found] = findAll(thing, ...symbols);
  if (!found) throw new Error(`No ${symbols.join(' or ')} is seen in ${symbolOf(thing)}`);
  return found;
}

export const boxOf = (thing: Thing): Box => thing.bounds(thing.stageMatrix);

/** The points of the stage, so many pixels apart, at which a press hits a thing. */
export function pointsOn(thing: Thing, step = 4): Point[] {
  const { left, right, top, bottom } = boxOf(thing);
  const points: Point[] = [];
  for (let x = left; x < right; x += step) for (let y = top; y < bottom; y += step) points.push({ x, y });
  return points.filter((point) => thing.isAt(point));
}
