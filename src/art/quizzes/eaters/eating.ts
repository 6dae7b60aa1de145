/** How an animal eats, and how its food dwindles. */
import { type ClipName, type ClipWith, clip, type Effect, type Layers, type ScriptOf } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';
import { actScripts } from '../animal/act.ts';

type Eater = ClipWith<'food'>;

/** Every animal eats twice. */
export const passes = 2;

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
    if (munching) game.playEffect(munching, true);
  };
  clip(name, { frames, layers, scripts: { ...actScripts(frames, passes, munching), [bite]: takeBite } });
}

/** A food that rests on each of its frames: whole, and after each bite. */
export function dwindling(name: ClipName, stages: readonly Layers[], dish: Layers = []): void {
  clip(name, {
    pages: stages.map((stage) => ['', stage] as const),
    layers: dish,
    scripts: Object.fromEntries(stages.map((_, frame) => [frame, finish()])),
  });
}
