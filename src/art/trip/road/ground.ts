/** The road itself, with the stones and the grass of its verges streaming by. */
import { clip, named, type PictureId, part } from '../../../library/index.ts';
import { byDepth, crestAge, type Footing, fromStage, pictureOnGround, scattered } from './perspective.ts';

/** Ticks after which the verges repeat. */
const frames = 25;

/** They begin at the gate. Every further round is the second one again, in which the jeep hides most of the road. */
const jeepIsNear = (frame: number) => frame >= frames;

/** Something that the jeep passes once in every round of the verges: several are seen at once, one behind the other. */
function repeated(id: PictureId, passed: number, footing: Omit<Footing, 'age' | 'reach' | 'jeepIsNear'>) {
  return Array.from({ length: Math.ceil(crestAge / frames) + 2 }, (_, round) =>
    pictureOnGround(id, { ...footing, jeepIsNear, age: (frame) => (frame % frames) - passed + (round - 1) * frames }),
  );
}

const onVerge = ['parkTuft', 'parkStones', 'parkTuft', 'parkTuft', 'parkDaisies'] as const;

const verges = Array.from({ length: 14 }, (_, index) =>
  repeated(onVerge[index % onVerge.length] as PictureId, (index * frames) / 14, {
    across: (index % 2 ? 1 : -1) * (232 + 26 * scattered(index, 0)),
    size: 0.5 + 0.3 * scattered(index, 1),
    flip: index % 3 === 0,
    build: 'low',
  }),
);

const gravel = Array.from({ length: 9 }, (_, index) =>
  repeated('parkGravel', (index * frames) / 9, {
    across: 340 * (scattered(index, 2) - 0.5),
    flip: index % 2 === 0,
    build: 'low',
  }),
);

/** Tongues of grass fray the road's edges. */
const frays = Array.from({ length: 12 }, (_, index) =>
  repeated('parkVerge', (index * frames) / 12, {
    across: (index % 2 ? 1 : -1) * (226 + 14 * scattered(index, 3)),
    flip: index % 2 === 0,
    size: 1.15,
    build: 'flat',
  }),
);

clip('road01ani', {
  frames: 2 * frames + 1,
  layers: [
    byDepth([...verges, ...gravel].flat()),
    byDepth(frays.flat()),
    part('Bitmap90', ...fromStage(138.2, 192.5), { scale: [1.4, 1] }),
  ],
  scripts: { [2 * frames]: (clip) => clip.playFrom(frames) },
});

const { g1, g2 } = named({ g1: part('road01ani'), g2: part('road01aniWITHPOND') });

/** The plain road, or the road between the ponds. */
clip('roadanime_both', {
  pages: [['other'], ['frog', g2]],
  layers: g1,
  scripts: { 0: (clip) => clip.stop() },
});
