/** What the farm's and the wild's animals share: they stand in a row, and are carried together or one by one. */
import { type ClipName, centred, type Part, pictureSizes } from '../../../library/index.ts';
import { toyShadow } from '../../cast/toys/animals.ts';
import { heightOf, standingAnimal, type ToyAnimal, toyAnimal } from '../../cast/toys/lesson-animals.ts';
import { carried } from '../../shared/carried.ts';
import { dragObjects } from '../room/layout.ts';

/** The shadow that each casts behind itself. */
const silhouettes = {
  cow1: 'Bitmap16',
  pigacopy: 'Bitmap15',
  sheepcopy: 'Bitmap14',
  loinpuzz: 'Bitmap22',
  tigerpuzz: 'Bitmap20',
  Elephantpuzz: 'Bitmap21',
} as const;

/** An animal of a set, with its shadows. */
export function inSet(animal: ToyAnimal, x: number, ground: number, width: number, flip = false): Part[] {
  const height = heightOf(animal, width);
  const [across, down] = pictureSizes[silhouettes[animal]];
  return [
    standingAnimal(animal, x, ground, width, flip),
    centred(silhouettes[animal], x + width * 0.025, ground - height * 0.485, { scale: [width / across, height / down], flip }),
    toyShadow(x + width * (flip ? -0.07 : 0.07), ground - 1, width * 0.85),
  ];
}

/** One animal at the pointer. It grows a little, and hangs above the finger. Its widths are the stage's: the scale that the level gives it is undone. */
export function carriedAnimal(
  name: ClipName,
  kind: keyof typeof dragObjects,
  animal: ToyAnimal,
  width: number,
  flip = false,
): void {
  const levelScale = dragObjects[kind].transform.scaleY;
  const thing = toyAnimal(animal, 0, 0, width / levelScale, flip);
  carried(name, ['', thing, thing.transform.scaleX * 1.1, flip ? -6 : 6, 20 / levelScale]);
}
