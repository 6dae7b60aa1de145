/** A herd on the far plain: it comes into view as the jeep drives by, and walks out of the picture. */
import {
  type ClipName,
  clip,
  gone,
  type Matrix,
  moving,
  named,
  type Pair,
  type Part,
  type PartOptions,
  part,
  still,
} from '../../../library/index.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { carriedBy } from '../../shared/driven.ts';
import { angleOf } from '../../shared/geometry.ts';
import { finish } from '../../shared/scripts.ts';

/** An animal's walk cycle, the ground that it covers in a frame, and what makes it stand on the origin and face left. */
export interface Stride {
  cycle: ClipName;
  speed: number;
  placement: PartOptions;
}

/** Where she sets off on the stage, her size there, and how many frames she is ahead in her stride. */
type Member = readonly [stride: Stride, x: number, y: number, scale: number, ahead: number];

/** No animal reaches further to either side of where she stands. */
const reach = 30;

/** A leg that is one picture, placed by its ankle, stretched and turned to reach up to the hip. Far off its knee isn't seen to bend. */
export function legAfar(leg: Part, [hipX, hipY]: Pair, [x, y]: Pair, length: number): Part {
  const [across, down] = [x - hipX, y - hipY];
  return leg.at(x, y, { scale: [1, Math.hypot(across, down) / length], turn: angleOf(across, down) - 90 });
}

/** The jeep has rolled out so many frames after the herd has set off. */
const drivenBy = 28;
const endOfRoad = { x: 400, y: 205 };

/** Until then the herd streams in from the stage's edge like all of the park, and shrinks towards the end of the road. */
function streaming(frame: number): Matrix {
  const size = 1 + 2 * Math.max(0, 1 - frame / drivenBy) ** 2.5;
  return [size, 0, 0, size, (1 - size) * endOfRoad.x, (1 - size) * endOfRoad.y];
}

/** Defines the clip that the level places, and `walk`, the longer one inside it. The members are listed front to back. */
export function herd(
  name: 'elephantgroopcome' | 'girafbackbunch',
  walk: ClipName,
  place: Part,
  members: readonly Member[],
): void {
  const walkTicks = Math.max(...members.map(([{ speed }, x, , scale]) => Math.ceil((x + reach) / (speed * scale))));
  clip(walk, {
    frames: walkTicks + 1,
    layers: members.map(([{ cycle, speed, placement }, x, y, scale, ahead]) => {
      const her = part(cycle, x, y, { ...placement, scale, inStep: ahead });
      const walking = moving(her, { [walkTicks]: { x: x - speed * scale * walkTicks } });
      return carriedBy(walking, streaming);
    }),
    scripts: { [walkTicks]: finish() },
  });

  const space = localSpace(place);
  // it waits at frame 0 for the jeep, at frame 9 for the teacher to have spoken, and before frame 19 for the last to have left
  clip(name, {
    frames: 21,
    labels: { blank: 20 },
    layers: named({
      animals: moving(part(walk, ...space.point(0, 0), { scale: space.size(1) }), { 0: gone, 1: still, 20: gone }),
    }),
    scripts: {
      0: finish(),
      9: finish('grpCame'),
      18: (herd) => herd.child('animals').playing && herd.playFrom(17),
      19: finish('grpGone'),
    },
  });
}
