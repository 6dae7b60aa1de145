/** The acacias by the road. Each passes once a lap, in step with the road, so that it stands and goes with it. */
import { clip, named, type Part, part } from '../../../library/index.ts';
import { driven, transformAt } from '../../shared/driven.ts';
import { monkeySeats } from '../park/hand-over.ts';
import { ageOnLap, haze, lap, onGround, type Passing, project } from './perspective.ts';

/** Where the trunk meets the ground in a tree's picture. */
const foot = [222, 455] as const;

/** A tree, its foot at the origin. Where the monkeys live it has a low bough and creepers. */
clip('tree019', {
  pages: [
    ['empty', part('Bitmap1copy', 0, 0, { about: foot })],
    [
      'monkey',
      named({ m1: part('monkeyontreeclimp_002'), m2: part('monkeyontreeclimp') }),
      part('Bitmap2copy', 0, 0, { about: foot }),
    ],
  ],
  scripts: { 0: (clip) => clip.stop() },
});

/** Each tree's clip, the road's frame at which the jeep passes it, how far across it stands, and its size. */
const rows = {
  tree1: ['treeanicopy5', 15, -1000, 1.25],
  tree2: ['treeanicopy7', 9, 900, 1.2],
  tree3: ['treeanicopy8', 66, 1500, 0.85],
  tree4: ['treeanicopy4', 81, -1650, 0.9],
  tree5: ['treeanicopy6', 40, -2000, 1],
  tree6: ['treeanicopy14', 1, -1250, 1.1],
  tree7: ['treeanicopy15', 84, 1950, 0.95],
  tree8: ['treeanicopy11', 26, -600, 1.15],
  tree9: ['treeanicopy10', 37, 1250, 1.15],
  tree10: ['treeanicopy16', 47, -620, 1],
  tree11: ['treeanicopy13', 36, 640, 1.1],
  tree12: ['treeanicopy12', 27, 1700, 1],
  tree13: ['treeanicopy18', 75, 480, 1.15],
  tree14: ['treeanicopy19', 53, 1100, 1],
  tree15: ['treeanicopy20', 44, 1950, 1.1],
  // the monkey waves from its bough, and at the giraffe's stop it is tall enough to hide none of her herd until they walk on
  tree16: ['treeanicopy17', 79, -550, 1.55],
  tree17: ['treeanicopy', 20, -1700, 0.95],
} as const;

export type TreeName = keyof typeof rows;

/** The tree on whose bough the monkey sits at his stop. */
export const monkeysTree: TreeName = 'tree13';

/** The one who runs up the trunk and the one on the bough, and how far each reaches from the trunk towards the road. */
const climberReach = { m1: 50, m2: 135 } as const;
type Climber = keyof typeof climberReach;

/**
 * A monkey is many pieces, so no more than three climb at once. Far from the road they would be specks, and none comes to the
 * stage's edge just as the jeep stops.
 */
const climbers: Partial<Record<TreeName, Climber>> = {
  tree1: 'm2',
  tree8: 'm1',
  tree9: 'm2',
  tree10: 'm1',
  tree11: 'm2',
  tree14: 'm2',
};

export interface RoadTree extends Passing {
  readonly name: TreeName;
  readonly layer: Part;
  /** the road's last frame before any of it is seen */
  readonly unseenAt: number;
  /** who climbs it where the monkeys live, and the first frame on which he is seen */
  readonly climber?: { name: Climber; seenAt: number };
}

/** The frame of the lap on which something comes into view. */
function entrance({ layer }: Passing): number {
  const isSeen = (frame: number) => layer.list(frame).length > 0;
  return Array.from({ length: lap }, (_, frame) => frame).find((frame) => isSeen(frame) && !isSeen(frame + lap - 1)) as number;
}

function footingOf(name: TreeName) {
  const [, passed, across, size] = rows[name];
  // the bough points to the road
  return { across, size, flip: across < 0, age: (frame: number) => ageOnLap(passed, frame), reach: foot };
}

export const trees = (Object.keys(rows) as TreeName[]).map((name): RoadTree => {
  const [symbol] = rows[name];
  const footing = footingOf(name);
  const { t1 } = named({ t1: part('tree019') });
  const seen = onGround(t1, footing);
  const layer = driven(t1, [t1], (frame) => {
    const tree = transformAt(seen.layer, frame);
    // out of view t1 shrinks to nothing: off the list it would forget its frame
    if (!tree) return t1.at(0, 0, { scale: 0, alpha: 0 });
    // far off it pales into what lies behind it
    return t1.at(tree.x, tree.y, { scale: tree.scaleX, flip: footing.flip, alpha: 1 - haze(footing.age(frame)) });
  });
  clip(symbol, { frames: lap, layers: layer });
  const tree = part(symbol, 0, 0, { inStep: 0 });
  named({ [name]: tree });
  const who = climbers[name];
  const climber = who && { name: who, seenAt: entrance(onGround(t1, { ...footing, reach: [climberReach[who], foot[1]] })) };
  return { name, layer: tree, climber, age: footing.age, unseenAt: (entrance(seen) + lap - 1) % lap };
});

/** He comes into view with his tree. At the stop the level's monkey takes his place. */
export function waitingMonkey(stopFrame: number): Passing {
  const { across, age } = footingOf(monkeysTree);
  const tree = project(across, age(stopFrame));
  const [x, y] = monkeySeats.branch;
  const about = [(tree.x - x) / monkeySeats.scale, (tree.y - y) / monkeySeats.scale] as const;
  const { monkey } = named({
    monkey: part('monkey_normal_step3_lookrilou', 0, 0, { about }).on([stopFrame - 10, stopFrame - 1]),
  });
  return onGround(monkey, { across, age, size: monkeySeats.scale / tree.scale, reach: [about[0] + 50, about[1] + 100] });
}
