import { createRandom, shuffled } from '../../../src/controller/random.ts';
import { type ParkAnimal, parkAnimals } from '../../../src/library/story/trip.ts';

/** A seed with which a first trip meets these animals first, in this order. */
export function seedFor(...first: readonly ParkAnimal[]): number {
  for (let seed = 1; ; seed++) {
    const order = shuffled(createRandom(seed), parkAnimals);
    if (first.every((animal, index) => order[index] === animal)) return seed;
  }
}
