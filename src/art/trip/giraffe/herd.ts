/** The far herd: three giraffes and a calf. Each has one picture for her head and neck, one for her body and one for all her legs. */
import { type ClipName, clip, type Layer, part, pictures } from '../../../library/index.ts';
import { type Feet, ground, inShade, type Leg, type Stance, upright } from '../../cast/animals/giraffe-figure.ts';
import { angleOf } from '../../shared/geometry.ts';
import { contactShadow } from '../../shared/parts/shadow.ts';
import { puppet } from '../../shared/puppet.ts';
import { herd, legAfar, type Stride } from '../park/herd.ts';
import { giraffeHerd } from '../park/layout.ts';
import { walking } from './walk.ts';

// by the ankle
pictures({ giraffeLegAfar: ['giraffeAfarLeg', -31, -169] });

const legScale = 144;
/**
 * The neck is placed at this point, and its lean is measured from here.
 */
const [neckX, neckY] = [-30, 58];

/** Where each leg hangs. */
const hips: Readonly<Record<Leg, number>> = { nearFront: -38, nearHind: 56, farFront: -46, farHind: 43 };

/**
 * Takes the stance and the feet just as the walk hands them over, so it can stand in for the
 * detailed giraffe.
 */
function afar(stanceAt: (frame: number) => Stance, { feet }: { feet: Feet }): Layer {
  const neck = part('giraffeAfarHead', 0, 0, { about: [126, 297] });
  const body = part('giraffeAfarBody', 0, 0, { about: [80, 64] });
  // The order of the keys matters: the first two legs are the near ones and stay untinted, and the
  // list is later taken apart in the same order.
  const legs = (Object.keys(hips) as Leg[]).map((name, index) => ({
    name,
    own: part('giraffeLegAfar', 0, 0, { tint: index < 2 ? undefined : inShade }),
  }));
  const shadow = contactShadow();
  return puppet([neck, ...legs.map(({ own }) => own), body, shadow], (frame) => {
    // The other parts of the stance, such as her position, facing and ears, are not used here, so
    // this drawing only suits a walk on the spot.
    const { dip, pitch, headX, headY } = stanceAt(frame);
    const [nearFront, nearHind, farFront, farHind] = legs.map(({ name, own }) => {
      const { at, lift } = feet[name](frame);
      // The leg's picture is placed by its ankle, 19 above the foot's point. A lift of 0.5 raises
      // it by 10 more.
      return legAfar(own, [hips[name], 70 + dip], [at[0], at[1] - 19 - 20 * lift], legScale);
    }) as [typeof body, typeof body, typeof body, typeof body];
    const leaning = (x: number, y: number) => angleOf(x - neckX, y - neckY);
    // The neck turns by the difference from the upright stance, so an upright head leaves its
    // picture unturned.
    return [
      neck.at(neckX, neckY + dip, { turn: leaning(headX, headY) - leaning(upright.headX, upright.headY) }),
      nearFront,
      nearHind,
      body.at(8, 70 + dip, { turn: pitch }),
      farFront,
      farHind,
      shadow.at(0, ground - 4, { scale: [0.62, 0.56] }),
    ];
  });
}

/** One stride, on the spot. */
function stride(cycle: ClipName, frames: number, swing: number, speed: number): Stride {
  // The steps begin two cycles before the clip and run on after it, so the loop has no first or
  // last step. One cycle covers 7.4 × 28 = 207.2 for the grown-ups and 162 for the calf, both
  // above the 140 at which the sway has its full strength.
  clip(cycle, {
    frames,
    layers: walking(
      (time) => ({ x: -speed * time, facing: 1 }),
      { first: -2 * frames, cycle: frames, swing, until: 3 * frames },
      () => upright,
      { onTheSpot: true, drawn: afar },
    ),
  });
  // The speed goes along with the cycle, because the feet only stay put if the herd moves as fast
  // as they slip back here.
  return { cycle, speed, placement: { about: [0, ground] } };
}

const grownUp = stride('giraffeAmbles', 28, 12, 7.4);
const calf = stride('giraffe_walk_in', 15, 6, 10.8);

herd('girafbackbunch', 'giraffeHerdWalks', giraffeHerd, [
  [calf, 142, 209, 0.12, 2],
  [grownUp, 203, 208, 0.19, 7],
  [grownUp, 169, 206, 0.18, 20],
  [grownUp, 234, 206, 0.18, 12],
]);
