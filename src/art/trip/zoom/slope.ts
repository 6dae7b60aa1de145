/** The leopard's hillside. The view follows it down: the nearer a thing is, the faster it streams by. */
import { type Layer, type Layers, type PictureId, part, pictureSizes, pictures } from '../../../library/index.ts';
import { radians } from '../../shared/geometry.ts';
import { curves, puppet } from '../../shared/puppet.ts';
import { speed } from './trot.ts';

pictures({
  // the plain under the mountain, and a length of the slope, tilted as it is seen: turned pictures cost twice as much to paint
  Symbol150: ['Bitmap80', -440, -240],
  Symbol151: ['Bitmap79', 0, -52],
});

export const leopardFrames = 111;

/** The leopard's scale, and the slope's angle. */
const size = 1.2;
const tilt = -6;
const [cos, sin] = [Math.cos(radians(tilt)), Math.sin(radians(tilt))];

/** The point of the stage that lies so far up the slope from the middle of the view, and so far below the leopard's track. */
const onSlope = (along: number, below: number) => [400 + along * cos - below * sin, 366 + along * sin + below * cos] as const;

/** Where the leopard is in the view: it is caught up with, then gains again. */
const inView = curves({ along: 70 }, { along: { 40: 10, 70: 15, 110: -20 } });

/** How far the view has come down the track. */
const panned = (frame: number) => size * speed * frame + inView(frame).along;

/** How far from the middle of the view a thing is out of sight. */
const reach = 500;

/**
 * A row of things, taking turns, about `gap` apart and so far below the track. It moves at `pace` times the speed of the track.
 */
function row(kinds: readonly PictureId[], { below = 0, pace = 1, gap = 200, size = 1 }): Layer {
  const count = Math.ceil((panned(leopardFrames) * pace + 2 * reach) / gap);
  const things = Array.from({ length: count }, (_, index) => {
    const id = kinds[index % kinds.length] as PictureId;
    const [width, height] = pictureSizes[id];
    const scale = size * (1 + 0.16 * Math.sin(index * 4.1 + below));
    const thing = part(id, 0, 0, { about: [width / 2, height * 0.92], scale });
    return { thing, along: reach - gap * (index + 0.3 * Math.sin(index * 2.4 + gap)) };
  });
  return puppet(
    things.map(({ thing }) => thing),
    (frame) => {
      const shift = panned(frame) * pace;
      return things
        .filter(({ along }) => Math.abs(along + shift) < reach)
        .map(({ thing, along }) => thing.at(...onSlope(along + shift, below)));
    },
  );
}

const length = 480;
const lengths = [-2, -1, 0].map((index) => ({ index, ground: part('Symbol151') }));
const ground = puppet(
  lengths.map(({ ground }) => ground),
  (frame) =>
    lengths.map(({ index, ground }) => ground.at(...onSlope(index * length + 40 + ((panned(frame) * 0.7) % length), -80))),
);

const leopard = part('leopard', 0, 0, { turn: tilt, scale: size });

/** Front to back, on the stage. */
export const slope: Layers = [
  row(['parkTallGrass', 'parkPinkFlowers', 'parkTuft', 'parkDaisies', 'parkBlueFlowers'], {
    below: 112,
    pace: 1.3,
    gap: 250,
    size: 0.9,
  }),
  row(['parkDaisies', 'parkTuft', 'parkPinkFlowers', 'parkGoldenTuft'], { below: 56, pace: 1.1, gap: 190, size: 0.6 }),
  row(['parkTuft', 'parkTuft', 'parkGoldenTuft'], { below: 20, gap: 84, size: 0.72 }),
  puppet([leopard], (frame) => [leopard.at(...onSlope(inView(frame).along, 0), { inStep: frame })]),
  row(['parkStones'], { below: -4, gap: 380, size: 0.5 }),
  row(['parkTallGrass', 'parkTuft', 'parkTuft'], { below: -16, pace: 0.9, gap: 105, size: 0.66 }),
  row(['parkTuft', 'parkBlueFlowers', 'parkGoldenTuft', 'parkDaisies'], { below: -34, pace: 0.8, gap: 170, size: 0.45 }),
  ground,
  row(['parkBlossomBush', 'parkRocks', 'parkBush', 'parkTallGrass'], { below: -56, pace: 0.5, gap: 330, size: 0.62 }),
  row(['Bitmap1copy', 'parkBaobab'], { below: -40, pace: 0.25, gap: 480, size: 0.5 }),
  // too far off to be seen moving
  part('Symbol150', 400, 240),
];
