/** The toy animals of the farm and wild lessons. All stand upright and look to the left. */
import { type Pair, part, pictureSizes, pictures } from '../../../library/index.ts';

const animals = {
  // on the farm
  cow1: ['_69pngcopy', -239.3, -212.3, { scale: 1.506 }],
  pigacopy: ['_182', -124.4, -106, { scale: 0.772 }],
  sheepcopy: ['_152', -93.8, -83.3, { scale: 0.5 }],
  // in the wild
  loinpuzz: ['_68pngcopy', -22.1, -18.9, { scale: 0.198 }],
  tigerpuzz: ['_156', -19.4, -14.7, { scale: 0.2 }],
  Elephantpuzz: ['_124', -34.8, -32.7, { scale: 0.294 }],
} as const;
pictures(animals);

export type ToyAnimal = keyof typeof animals;

/** The height of an animal that is so wide. */
export function heightOf(animal: ToyAnimal, width: number): number {
  const [across, down] = pictureSizes[animals[animal][0]];
  return (width * down) / across;
}

/** An animal of a given width, placed by its middle. */
export function toyAnimal(animal: ToyAnimal, x: number, y: number, width: number, flip = false) {
  const [id, left, top, { scale }] = animals[animal];
  const ownWidth = pictureSizes[id][0] * scale;
  const about: Pair = [left + ownWidth / 2, top + heightOf(animal, ownWidth) / 2];
  return part(animal, x, y, { about, scale: width / ownWidth, flip });
}

/** Where an animal stands. */
export type Standing = readonly [animal: ToyAnimal, x: number, ground: number, width: number, flip?: boolean];

/** The same, placed by the ground under its feet. */
export const standingAnimal = (...[animal, x, ground, width, flip]: Standing) =>
  toyAnimal(animal, x, ground - heightOf(animal, width) / 2, width, flip);
