/** The far herd: three grown-ups and a calf. Each has one picture for her head, one for her body and one for all her legs. */
import { type ClipName, clip, type Pair, type Part, part, pictures } from '../../../library/index.ts';
import { mother } from '../../cast/elephant/mother.ts';
import { standing } from '../../cast/elephant/pose.ts';
import { type Build, farShade, footprintUnder } from '../../cast/elephant/rig.ts';
import { type Gait, walking } from '../../cast/elephant/walking.ts';
import { contactShadow } from '../../shared/parts/shadow.ts';
import { puppet } from '../../shared/puppet.ts';
import { herd, legAfar, type Stride } from '../park/herd.ts';
import { elephantHerd } from '../park/layout.ts';
import { baby } from './baby-figure.ts';

/**
 * Both clips are this long. The calf's own cycle is half of it, so she takes two whole strides in
 * 28 frames, and the loop closes for her too.
 */
const walkCycle = 28;

// by the ankle
pictures({ elephantLegAfar: ['elephantAfarLeg', -52, -137.5], calfLegAfar: ['calfAfarLeg', -42.8, -94.2] });

/**
 * The leg is a clip's name and not a part, because `stride` makes four parts of it and shades the
 * far two.
 */
interface Pieces {
  head: Part;
  body: Part;
  leg: ClipName;
}

/** A walk on the spot, over ground that passes at the gait's speed. */
function stride(cycle: ClipName, build: Build, { head, body, leg }: Pieces, gait: Omit<Gait, 'until'>): Stride {
  const { speed } = gait;
  // The walk is worked out as if she really moved ahead by `speed` a frame, which gives feet that
  // stay put on the ground. `until` is 84, far beyond the 28 frames that are drawn.
  const { pose, feet } = walking(build, (frame) => ({ ...standing, x: speed * frame }), { ...gait, until: 3 * walkCycle });
  const { length, width, lift } = build.legs;
  const ankleHeight = 0.46 * width;
  const legs = [0, 1, 2, 3].map((index) => part(leg, 0, 0, { tint: index < 2 ? undefined : { multiply: farShade } }));
  const shadow = contactShadow();
  clip(cycle, {
    frames: walkCycle,
    layers: puppet([head, ...legs, body, shadow], (frame) => {
      const { sink, pitch, droop, nod } = pose(frame);
      const [nearHind, nearFront, farHind, farFront] = legs.map((own, index) => {
        const { at, lift: lifted } = feet(frame)[index] as ReturnType<typeof feet>[number];
        const [homeX, homeY] = footprintUnder(build, standing, index);
        const hip: Pair = [0.92 * homeX, homeY - ankleHeight - length + sink];
        // Taking off the distance walked keeps her on the spot: a grown-up's foot planted at x 0
        // is drawn at -64 on frame 10. Hip and foot are both raised by the ankle's height, since
        // the leg's picture is placed by its ankle.
        return legAfar(own, hip, [at[0] - speed * frame, at[1] - ankleHeight - lift * lifted], length);
      }) as [Part, Part, Part, Part];
      // Listed from front to back: the body has to come between the near and the far legs.
      return [
        head.at(build.head.x, build.head.y + sink + droop, { turn: pitch + nod }),
        nearFront,
        nearHind,
        body.at(0, build.body.y + sink, { turn: pitch }),
        farFront,
        farHind,
        shadow.at(0, 0, { scale: [0.92 * build.body.scale[0], 0.7 * build.body.scale[1]] }),
      ];
    }),
  });
  // The speed goes with the cycle, because the feet seem planted only if the clip is moved along
  // at just that rate.
  return { cycle, speed, placement: { flip: true } };
}

/**
 * The `firsts` are 7 frames apart, a quarter of the cycle, so the legs step one after the other.
 */
const grownUp = stride(
  'elephantwalk',
  mother,
  {
    head: part('elephantAfarHead', 0, 0, { about: [166, 79] }),
    body: part('elephantAfarBody', 0, 0, { about: [148, 94] }),
    leg: 'elephantLegAfar',
  },
  { cycle: walkCycle, swing: 13, firsts: [-49, -42, -35, -28], bounce: 1, speed: 6.4 },
);
/**
 * Equal `firsts` pair the near hind leg with the far front one, and the other two likewise: she
 * trots, half a cycle of 14 between the pairs.
 */
const calf = stride(
  'BABYElephant',
  baby,
  {
    head: part('calfAfarHead', 0, 0, { about: [160, 97] }),
    body: part('calfAfarBody', 0, 0, { about: [107, 71] }),
    leg: 'calfLegAfar',
  },
  { cycle: walkCycle / 2, swing: 7, firsts: [-21, -14, -14, -21], bounce: 1, speed: 9.6 },
);

herd('elephantgroopcome', 'elephantHerdWalks', elephantHerd, [
  [calf, 131, 209, 0.12, 0],
  [grownUp, 162, 208, 0.19, 0],
  [grownUp, 100, 205, 0.16, 9],
  [grownUp, 203, 206, 0.18, 18],
]);
