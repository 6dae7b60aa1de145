/** An apple's way from a child's hand into an elephant's mouth. */
import { type Layer, named, type Part, part } from '../../../library/index.ts';
import { type Acting, acting, type PoseKeys } from '../../cast/elephant/pose.ts';
import { type Build, gripOf, mouthOf, reaching } from '../../cast/elephant/rig.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { driven } from '../../shared/driven.ts';

interface Meal {
  build: Build;
  /** the animal clip on the level, and the sub-clip in it */
  place: readonly [Part, Part];
  /** the apple on the stage, and the frame at which it changes hands */
  offered: { x: number; y: number; scale: number; turn: number; frame: number };
  /** the frame at which the trunk is at the mouth; the apple goes in over the next three */
  fed: number;
  /** how she acts; the trunk's shapes at those two frames are bent to meet hand and mouth */
  keys: PoseKeys;
}

const swallowing = 3;

export function eating({ build, place, offered, fed, keys }: Meal): { pose: Acting; apple: Layer } {
  const space = localSpace(...place);
  const rough = acting(keys);
  const [lipX, lipY] = mouthOf(build, rough(fed));
  const atMouth = reaching(build, rough(fed), [lipX, lipY + 4]);
  const pose = acting({
    ...keys,
    [offered.frame]: { ...keys[offered.frame], trunk: reaching(build, rough(offered.frame), space.point(offered.x, offered.y)) },
    [fed]: { ...keys[fed], trunk: atMouth },
    [fed + swallowing]: { ...keys[fed + swallowing], trunk: atMouth },
  });
  const taken = gripOf(build, pose(offered.frame));
  // both elephants are mirrored on the stage; the apple isn't
  const { apple } = named({ apple: part('apple1', 0, 0, { flip: true }).on([offered.frame, fed + swallowing - 1]) });
  return {
    pose,
    apple: driven(apple, [apple], (frame) => {
      const { at, turn } = gripOf(build, pose(frame));
      const inside = Math.max(0, frame - fed) / swallowing;
      return apple.at(at[0], at[1] - 8 * inside, {
        scale: space.size(offered.scale) * (1 - 0.6 * inside),
        turn: -offered.turn + 0.2 * (turn - taken.turn),
      });
    }),
  };
}

/** Chewing with the mouth shut, a bite every so many frames: the jaw grinds, and head and ears go along. */
export function chewing(from: number, bites: number, every: number): PoseKeys {
  const keys = Array.from({ length: bites }, (_, bite) => [
    [from + every * bite + every / 2, { jaw: 1, nod: 2, ears: -2 }],
    [from + every * (bite + 1), { jaw: 0, nod: -2, ears: 6 }],
  ]);
  return Object.fromEntries(keys.flat());
}
