/** A child sets an animal down: from one frame to the next its board shows it instead, in the same place and size. */
import { type ClipName, type Game, type Part, part, stepOf } from '../../../library/index.ts';
import { heightOf, type Standing, toyAnimal } from '../../cast/toys/lesson-animals.ts';
import type { LocalSpace } from '../../shared/coordinates.ts';
import { farmPlaces } from '../farm/board.ts';
import { puzzlePlaces } from '../wild/board.ts';
import { farm, puzzle, wheel } from './layout.ts';

interface HandOver {
  /** the animal just as its board will show it, in the coordinates of the child's clips */
  placed(space: LocalSpace): Part;
  /** makes the board show it */
  show(game: Game): void;
}

/** Toys that are set down where a board has them. A child whose own clip is mirrored mirrors them, too: the board's `flip` is left out. */
function settingOn<Name extends string>(
  { transform }: Part,
  toys: Readonly<Record<Name, Standing>>,
  show: (name: Name) => HandOver['show'],
): Readonly<Record<Name, HandOver>> {
  const { x: left, y: top, scaleX: scale } = transform;
  const handOver = (name: Name): HandOver => {
    const [toy, x, ground, width] = toys[name];
    const middle = [left + scale * x, top + scale * (ground - heightOf(toy, width) / 2)] as const;
    return { placed: (space) => toyAnimal(toy, ...space.point(...middle), space.size(scale * width)), show: show(name) };
  };
  return Object.fromEntries((Object.keys(toys) as Name[]).map((name) => [name, handOver(name)])) as Record<Name, HandOver>;
}

const onFarm = settingOn(farm, farmPlaces, (animal) => (game) => {
  stepOf<'Level2'>(game)?.child('toy32').goTo(animal);
  game.playEffect(animal);
});

const inPuzzle = settingOn(puzzle, puzzlePlaces, (animal) => (game) => {
  if (game.state.currentAnimal) game.state.currentAnimal.visible = true;
  game.playEffect(animal);
});

/** A pet, drawn in the wheel's units, by its origin on the stage once the wheel has stopped for it. */
const pet = (symbol: ClipName, x: number, y: number) => (space: LocalSpace) =>
  part(symbol, ...space.point(x, y), { scale: space.size(wheel.transform.scaleY) });

type Rider = 'dog1' | 'mouse1' | 'rabbit1';

/** A pet on its seat of the wheel. */
export const riderOf = (game: Game, name: Rider) => stepOf<'Level2'>(game)?.child('toy33').child('t1').child(name);

const onWheel = (name: Rider) => (game: Game) => {
  const rider = riderOf(game, name);
  if (rider) rider.visible = true;
};

export const handOvers = {
  ...onFarm,
  ...inPuzzle,
  dog: { placed: pet('dog_001', 296.3, 407.3), show: onWheel('dog1') },
  mouse: { placed: pet('mouse_01', 299.4, 410), show: onWheel('mouse1') },
  rabbit: { placed: pet('rabbit_001', 425.7, 392.8), show: onWheel('rabbit1') },
} satisfies Record<string, HandOver>;

export type Animal = keyof typeof handOvers;
