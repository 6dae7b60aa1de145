/** The stones on the road and the grass of its verges, streaming by. */
import { clip, named, type PictureId, part, shape, switching } from '../../../library/index.ts';
import { shareOf } from '../../shared/geometry.ts';
import { byDepth, crestAge, type Footing, fromStage, pictureOnGround, project, scattered } from './perspective.ts';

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

/** So many tufts of grass, each as long as it grows over the road's edge, come by in a round. */
const tufts = 20;

/** From this age on the road's edges are smooth, up to the crest. */
const smoothAge = 38;

/** Grass grows over the road's edges: the outline of both sides on a frame, as far as the jeep leaves them in sight. */
function frayed(frame: number): string {
  const furthest = jeepIsNear(frame) ? 18 : smoothAge;
  const passed = frame % frames;
  const first = Math.ceil(((passed + 4) * tufts) / frames);
  const count = Math.ceil(((furthest + 4) * tufts) / frames) + 2;
  return [-1, 1]
    .map((side) => {
      const at = (across: number, age: number) => {
        const { x, y } = project(side * across, Math.min(age, crestAge));
        return fromStage(x, y).map((value) => value.toFixed(1));
      };
      const ends = Array.from({ length: count }, (_, index) => {
        const tuft = (first - index + 2 * tufts) % tufts;
        const [length, growth] = [scattered(tuft, side > 0 ? 0 : 1), scattered(tuft, side > 0 ? 2 : 3)];
        const age = passed - ((first - index + 0.5 * length) * frames) / tufts;
        const size = 1 - shareOf(age, 24, smoothAge);
        return { age, notch: 226 - size * (14 + 5 * length), tip: 226 - size * (23 + 13 * growth) };
      });
      const grass = ends.slice(1).map(({ age, notch, tip }, index) => {
        const before = (ends[index] as (typeof ends)[number]).age;
        const [from, to] = [before + (age - before) * 0.1, before + (age - before) * 0.8];
        return `C${at(tip, from)} ${at(tip, to)} ${at(notch, age)}`;
      });
      const beyond = jeepIsNear(frame) ? [] : [44, 50, crestAge];
      const ages = [...ends.map(({ age }) => age), ...beyond];
      const [edge, outside] = [beyond.map((age) => at(226, age)), [...ages].reverse().map((age) => at(231, age))];
      return `M${at(210, ages[0] as number)}${grass.join('')}L${[...edge, ...outside].join(' ')}Z`;
    })
    .join('');
}

/** The same fill as in the meadow's picture, which is even where this meets it. */
const meadow = {
  linear: [...fromStage(0, 210), ...fromStage(0, 485)],
  stops: [
    [0, '#ECECA8'],
    [1, '#A8D888'],
  ],
} as const;

clip('road01ani', {
  frames: 2 * frames + 1,
  layers: [
    byDepth([...verges, ...gravel].flat()),
    switching(Array.from({ length: 2 * frames + 1 }, (_, frame) => shape(frayed(frame), meadow))),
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
