/** A child sets an animal down: from one frame to the next its board shows it instead, in the same place and size. */
import { type ClipName, type Game, type Part, part, stepOf } from '../../../library/index.ts';
import { type ToyAnimal, toyAnimal } from '../../cast/toys/lesson-animals.ts';
import type { LocalSpace } from '../../shared/coordinates.ts';

import { wheel } from './layout.ts';

interface HandOver {
  /** the animal just as its board will show it, in the coordinates of the child's clips */
  placed(space: LocalSpace): Part;
  /** makes the board show it */
  show(game: Game): void;
}

/** A toy, by its middle and its width on the stage. */
const toy = (symbol: ToyAnimal, x: number, y: number, width: number) => (space: LocalSpace) =>
  toyAnimal(symbol, ...space.point(x, y), space.size(width));

/** A pet, drawn in the wheel's units, by its origin on the stage once the wheel has stopped for it. */
const pet = (symbol: ClipName, x: number, y: number) => (space: LocalSpace) =>
  part(symbol, ...space.point(x, y), { scale: space.size(wheel.transform.scaleY) });

const onFarm = (animal: 'cow' | 'pig' | 'sheep') => (game: Game) => {
  stepOf<'Level2'>(game)?.child('toy32').goTo(animal);
  game.playEffect(animal);
};

const inPuzzle = (animal: 'lion' | 'tiger' | 'elephant') => (game: Game) => {
  if (game.state.currentAnimal) game.state.currentAnimal.visible = true;
  game.playEffect(animal);
};

type Rider = 'dog1' | 'mouse1' | 'rabbit1';

/** A pet on its seat of the wheel. */
export const riderOf = (game: Game, name: Rider) => stepOf<'Level2'>(game)?.child('toy33').child('t1').child(name);

const onWheel = (name: Rider) => (game: Game) => {
  const rider = riderOf(game, name);
  if (rider) rider.visible = true;
};

/** The test beside this file holds the places against the boards; all but the cow's, who is drawn into her stable's picture. */
export const handOvers = {
  cow: { placed: toy('cow1', 332, 369, 57), show: onFarm('cow') },
  pig: { placed: toy('pigacopy', 440.7, 406, 49.7), show: onFarm('pig') },
  sheep: { placed: toy('sheepcopy', 282, 420.5, 51.6), show: onFarm('sheep') },
  lion: { placed: toy('loinpuzz', 444.5, 402.9, 59.3), show: inPuzzle('lion') },
  tiger: { placed: toy('tigerpuzz', 296.3, 431.8, 55.4), show: inPuzzle('tiger') },
  elephant: { placed: toy('Elephantpuzz', 361.3, 393.8, 69.8), show: inPuzzle('elephant') },
  dog: { placed: pet('dog_001', 296.3, 407.3), show: onWheel('dog1') },
  mouse: { placed: pet('mouse_01', 299.4, 410), show: onWheel('mouse1') },
  rabbit: { placed: pet('rabbit_001', 425.7, 392.8), show: onWheel('rabbit1') },
} satisfies Record<string, HandOver>;

export type Animal = keyof typeof handOvers;
