/** The acacias by the road. Each passes once a lap, in step with the road, so that it stands and goes with it. */
import { clip, named, type Part, part } from '../../../library/index.ts';
import { ageOnLap, lap, onGround, type Passing } from './perspective.ts';

const foot = { about: [222, 372] } as const;

/** A tree, its foot at the origin. Where the monkeys live it has a low bough and creepers. */
clip('tree019', {
  pages: [
    ['empty', part('Bitmap1copy', 0, 0, foot)],
    [
      'monkey',
      named({ m1: part('monkeyontreeclimp_002', 0, 0, { scale: 0.5 }), m2: part('monkeyontreeclimp', 0, 0, { scale: 0.5 }) }),
      part('Bitmap2copy', 0, 0, foot),
    ],
  ],
  scripts: { 0: (clip) => clip.stop() },
});

/** Each tree's clip, the road's frame at which the jeep passes it, how far across it stands, and its size. */
const rows = {
  tree1: ['treeanicopy5', 13, -600, 1.1],
  tree2: ['treeanicopy7', 11, 760, 1.15],
  tree3: ['treeanicopy8', 68, 1150, 1.1],
  tree4: ['treeanicopy4', 79, -1250, 0.95],
  tree5: ['treeanicopy6', 44, -2050, 1.1],
  tree6: ['treeanicopy14', 1, -1050, 1.15],
  tree7: ['treeanicopy15', 0, 1500, 1],
  tree8: ['treeanicopy11', 24, -640, 1.15],
  tree9: ['treeanicopy10', 40, -570, 1.05],
  tree10: ['treeanicopy16', 58, -1000, 1.2],
  tree11: ['treeanicopy13', 37, 580, 1.1],
  tree12: ['treeanicopy12', 30, 1500, 1],
  tree13: ['treeanicopy18', 75, 500, 1.15],
  tree14: ['treeanicopy19', 57, 640, 1],
  tree15: ['treeanicopy20', 47, 1250, 1.15],
  tree16: ['treeanicopy17', 72, -610, 1.15],
  tree17: ['treeanicopy', 22, -1700, 1.05],
} as const;

export type TreeName = keyof typeof rows;

export interface RoadTree extends Passing {
  readonly name: TreeName;
  readonly layer: Part;
  /** the road's last frame before any of it is seen, and the first on which its trunk is */
  readonly unseenAt: number;
  readonly trunkSeenAt: number;
}

/** The frame of the lap on which something comes into view. */
function entrance({ layer }: Passing): number {
  const isSeen = (frame: number) => layer.list(frame).length > 0;
  return Array.from({ length: lap }, (_, frame) => frame).find((frame) => isSeen(frame) && !isSeen(frame + lap - 1)) as number;
}

export const trees = (Object.keys(rows) as TreeName[]).map((name): RoadTree => {
  const [symbol, passed, across, size] = rows[name];
  const { t1 } = named({ t1: part('tree019') });
  // the bough of a monkeys' tree points to the road
  const footing = { across, size, flip: across < 0, age: (frame: number) => ageOnLap(passed, frame) };
  const seen = onGround(t1, { ...footing, reach: [222, 372] });
  const unseenAt = (entrance(seen) + lap - 1) % lap;
  // t1 never leaves the list, where it would forget its frame: out of view it is only not drawn
  const waiting = t1.at(0, 0, { scale: 0, alpha: 0 });
  clip(symbol, {
    frames: lap,
    layers: { ...seen.layer, list: (frame) => (seen.layer.list(frame).length > 0 ? seen.layer : waiting).list(frame) },
  });
  const layer = part(symbol, 0, 0, { inStep: 0 });
  named({ [name]: layer });
  return { name, layer, age: footing.age, unseenAt, trunkSeenAt: entrance(onGround(t1, { ...footing, reach: [60, 372] })) };
});
