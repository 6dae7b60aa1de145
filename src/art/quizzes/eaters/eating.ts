/** How an animal eats, and how its food dwindles. */
import {
  type ClipWith,
  clip,
  type Effect,
  gone,
  type Layer,
  type Layers,
  moving,
  type ScriptOf,
  shape,
} from '../../../library/index.ts';
import { finish, playEffect } from '../../shared/scripts.ts';
import { actScripts } from '../animal/act.ts';

type Eater = ClipWith<'food'>;

/** Every animal eats twice. */
export const PASSES = 2;

interface Meal {
  frames: number;
  /** the frame at which the child `food` is played on to its next stop, and the munching starts */
  bite: number;
  munching?: Effect;
  layers: Layers;
}

/** An animal with its food. The food has a timeline of its own, so what was eaten in one pass is still gone in the next. */
export function eater(name: Eater, { frames, bite, munching, layers }: Meal): void {
  const takeBite: ScriptOf<Eater> = (self, game) => {
    self.child('food').play();
    if (munching) playEffect(game, munching, true);
  };
  clip(name, { frames, layers, scripts: { ...actScripts(frames, PASSES, munching), [bite]: takeBite } });
}

/** A food that rests on each of its frames: whole, and after each bite. */
export function dwindling(
  name: 'gdfgrf' | 'carrot' | 'catFood' | 'hamsterFood',
  stages: readonly Layers[],
  dish: Layers = [],
): void {
  clip(name, {
    pages: stages.map((stage) => ['', stage] as const),
    layers: dish,
    scripts: Object.fromEntries(stages.map((_, frame) => [frame, finish()])),
  });
}

/** How far each crumb flies sideways, how high, and its size. */
const flights = [
  [-22, 13, 1],
  [-11, 19, 0.7],
  [9, 11, 0.8],
  [18, 5, 0.6],
] as const;

/** Crumbs or drops that spring from a point and fall. */
export function crumbs(colour: string, x: number, y: number, frame: number): Layer[] {
  return flights.map(([across, up, scale]) => {
    const crumb = shape('M-2.2 0Q-2-2.4 .4-2Q2.6-1.4 2.2 .6Q1.4 2.4-.6 2Q-2.2 1.6-2.2 0Z', colour, x, y, { scale });
    const keys = {
      0: gone,
      [frame]: { alpha: 1 },
      [frame + 4]: { x: x + across * 0.6, y: y - up, ease: 1 },
      [frame + 9]: { x: x + across, y: y + 10, turn: 140, ease: -1 },
      [frame + 11]: { y: y + 19, alpha: 0 },
      [frame + 12]: gone,
    } as const;
    return moving({ crumb }, { crumb: keys }).crumb;
  });
}
