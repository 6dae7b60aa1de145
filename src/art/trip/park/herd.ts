/** A herd on the far plain: it comes out of the haze, walks on while the jeep stops, and is lost in the haze again. */
import {
  type ClipName,
  clip,
  gone,
  moving,
  type Pair,
  type Part,
  type PartOptions,
  part,
  still,
} from '../../../library/index.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { angleOf } from '../../shared/geometry.ts';
import { finish } from '../../shared/scripts.ts';

/** An animal's walk cycle, the ground that it covers in a frame, and what makes it stand on the origin and face right. */
export interface Stride {
  cycle: ClipName;
  speed: number;
  placement?: PartOptions;
}

/** Where her feet first are on the stage, her size there, and how many frames she is ahead in her stride. */
type Member = readonly [stride: Stride, x: number, y: number, scale: number, ahead: number];

/** A leg that is one picture, placed by its ankle, stretched and turned to reach up to the hip. Far off its knee isn't seen to bend. */
export function legAfar(leg: Part, [hipX, hipY]: Pair, [x, y]: Pair, length: number): Part {
  const [across, down] = [x - hipX, y - hipY];
  return leg.at(x, y, { scale: [1, Math.hypot(across, down) / length], turn: angleOf(across, down) - 90 });
}

/** They walk for longer than the jeep takes to stop and the teacher to speak. */
const walkTicks = 144;
const clearing = 14;

/** Defines the clip that the level places, and `walk`, the longer one inside it. The members are listed front to back. */
export function herd(name: ClipName, walk: ClipName, place: Part, members: readonly Member[]): void {
  clip(walk, {
    frames: walkTicks + 1,
    layers: members.map(([{ cycle, speed, placement }, x, y, scale, ahead], index) => {
      // one after the other, so that they don't blink together either
      const first = 4 * index;
      const xAt = (frame: number) => x + speed * scale * frame;
      const her = part(cycle, x, y, { ...placement, scale, alpha: 0, inStep: ahead });
      const keys = {
        [first]: { x: xAt(first) },
        [first + clearing]: { x: xAt(first + clearing), alpha: 1 },
        [walkTicks]: { x: xAt(walkTicks) },
      };
      return moving({ her: her.on([first, walkTicks]) }, { her: keys });
    }),
    scripts: { [walkTicks]: finish() },
  });

  const space = localSpace(place);
  // it waits at frame 0 for the jeep, and at frame 9 for the teacher to have spoken
  clip(name, {
    frames: 21,
    labels: { blank: 20 },
    layers: moving(
      { all: part(walk, ...space.point(0, 0), { scale: space.size(1) }) },
      { all: { 0: gone, 1: still, 9: still, 19: { alpha: 0, ease: 0.5 }, 20: gone } },
    ),
    scripts: { 0: finish(), 9: finish('grpCame'), 19: finish('grpGone') },
  });
}
