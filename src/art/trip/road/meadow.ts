/** What grows and lies in the grass on both sides of the road, once a lap. */
import type { PictureId } from '../../../library/index.ts';
import { transformAt } from '../../shared/driven.ts';
import { frog } from '../park/layout.ts';
import { ageOnLap, byDepth, fromStage, lap, type Passing, pictureOnGround, scattered } from './perspective.ts';

/**
 * What stands high enough to hide something: the road's frame at which the jeep passes it, how far across it stands, its size.
 * The ground stays free where the ponds come and where the animals and the children stand at the stops.
 */
const rows: readonly (readonly [id: PictureId, passed: number, across: number, size: number])[] = [
  ['parkBush', 3, -520, 0.9],
  ['parkRocks', 3, 640, 0.9],
  ['parkBaobab', 60, 1450, 1.3],
  ['parkTallGrass', 33, -380, 0.9],
  ['parkBlossomBush', 35, 430, 0.9],
  ['parkRocks', 37, -800, 1.2],
  ['parkBush', 42, 800, 1.3],
  ['parkTallGrass', 45, 370, 1],
  ['parkBlossomBush', 48, -440, 1],
  ['parkBaobab', 31, -820, 1.25],
  ['parkRocks', 52, 460, 1],
  ['parkBush', 56, -700, 1.1],
  ['parkTallGrass', 60, -400, 1],
  ['parkBlossomBush', 63, 760, 1.1],
  ['parkRocks', 66, -520, 0.9],
  ['parkRocks', 70, 400, 0.6],
  ['parkBlossomBush', 71, -600, 1],
  ['parkBlossomBush', 81, 385, 0.65],
];

export const landmarks = rows.map(([id, passed, across, size]) =>
  pictureOnGround(id, { across, size, age: (frame) => ageOnLap(passed, frame) }),
);

/** The road's frames on which the jeep is on its way from the gate. */
const [setsOff, isInFront] = [10, 25];
const jeepIsNear = (frame: number) => frame < setsOff || frame > isInFront;

/** Things strewn over a lap, closer together near the road, where they are seen large. */
function strewn(count: number, kinds: readonly PictureId[], size: number, build: 'low' | 'soft', nearest: number) {
  return Array.from({ length: count }, (_, index) => {
    const out = scattered(index >> 1, index % 2);
    return pictureOnGround(kinds[index % kinds.length] as PictureId, {
      across: (index % 2 ? 1 : -1) * nearest * 5 ** (out ** 1.4),
      age: (frame) => ageOnLap((index * lap) / count, frame),
      size: size * (0.75 + 0.4 * scattered(index, 2) + 0.2 * out),
      flip: scattered(index, 3) < 0.5,
      build,
      jeepIsNear,
    });
  });
}

const plants = [
  'parkTuft',
  'parkDaisies',
  'parkGoldenTuft',
  'parkPinkFlowers',
  'parkTuft',
  'parkGoldenTuft',
  'parkBlueFlowers',
] as const;

/** The road's frame at which the jeep stops for the frog. */
export const frogsStop = 22;

/** What stands just behind the frog would seem to grow out of its head. */
function clearOfFrog({ layer }: Passing): boolean {
  const plant = transformAt(layer, frogsStop);
  const [x, y] = fromStage(frog.transform.x, frog.transform.y - 70);
  return !plant || Math.abs(plant.x - x) > 60 || Math.abs(plant.y - y) > 40;
}

/** Grass and flowers, and under them the lighter and darker places of the ground. */
export const meadow = [
  byDepth(strewn(78, plants, 0.72, 'low', 295).filter(clearOfFrog)),
  byDepth(strewn(18, ['parkLushPatch', 'parkDryPatch', 'parkLushPatch'], 1.9, 'soft', 430)),
];
