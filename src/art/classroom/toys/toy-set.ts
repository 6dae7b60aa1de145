/** What the farm's and the wild's animals share: they stand in a row, and are carried together or one by one. */
import { type ClipName, centred, type Part, type PictureId, pictureSizes } from '../../../library/index.ts';
import { toyShadow } from '../../cast/toys/animals.ts';
import { heightOf, type Standing, standingAnimal, type ToyAnimal, toyAnimal } from '../../cast/toys/lesson-animals.ts';
import { carried } from '../../shared/carried.ts';
import { dragObjects } from '../room/layout.ts';

/** An animal of a set, with its shadow on the ground and the one that it casts behind itself, if there is a picture of that. */
export function inSet(standing: Standing, silhouette?: PictureId): Part[] {
  const [animal, x, ground, width, flip = false] = standing;
  const behind = (id: PictureId) => {
    const height = heightOf(animal, width);
    const [across, down] = pictureSizes[id];
    return centred(id, x + width * 0.025, ground - height * 0.485, { scale: [width / across, height / down], flip });
  };
  return [
    standingAnimal(...standing),
    ...(silhouette ? [behind(silhouette)] : []),
    toyShadow(x + width * (flip ? -0.07 : 0.07), ground - 1, width * 0.85),
  ];
}

/** One animal at the pointer. It grows a little, and hangs above the finger. Its widths are the stage's: the scale that the level gives it is undone. */
export function carriedAnimal(
  name: ClipName,
  dragObject: keyof typeof dragObjects,
  animal: ToyAnimal,
  width: number,
  flip = false,
): void {
  const levelScale = dragObjects[dragObject].transform.scaleY;
  const thing = toyAnimal(animal, 0, 0, width / levelScale, flip);
  carried(name, ['', thing, thing.transform.scaleX * 1.1, flip ? -6 : 6, 20 / levelScale]);
}
