/** The ponds on both sides of the road, which come by once, on the way to the frog. */
import { clip, type Pair, type Part, type PictureId, part, pictures, shape, stepOf, switching } from '../../../library/index.ts';
import { frog } from '../park/layout.ts';
import { byDepth, crestAge, fromStage, onGround, pictureOnGround, project } from './perspective.ts';

const frames = 86;

/** The frame on which the ponds stand at the frog's stop. Every place below is [across, age] as it is then. */
const atStop = 22;

const ageFrom = (age: number) => (frame: number) => age + frame - atStop;

/** The corners round which each shore runs, and the middle of its water. The children stand behind the right one. */
const ponds: readonly { middle: Pair; shore: readonly Pair[] }[] = [
  {
    middle: [500, 0],
    shore: [
      [240, -0.5],
      [258, 1.8],
      [296, 3.4],
      [340, 4.7],
      [440, 4.9],
      [500, 4.2],
      [560, 6],
      [640, 9],
      [820, 8],
      [860, 0],
      [700, -6],
      [420, -6],
      [262, -4],
    ],
  },
  {
    middle: [-560, 5],
    shore: [
      [-255, 0],
      [-310, 5],
      [-290, 11],
      [-420, 15.5],
      [-700, 15],
      [-980, 12],
      [-940, 3],
      [-680, -5],
      [-400, -6],
      [-280, -4],
    ],
  },
];

/** The ponds' outlines on a frame, drawn in towards their middles to a share of their size, and moved nearer. */
function outline(frame: number, size: number, nearer = 0): string {
  const rings = ponds.map(({ middle, shore }) => {
    const corners = shore.map(([across, age]) => {
      const now = ageFrom(middle[1] + (age - middle[1]) * size - nearer)(frame);
      // the shore ends below the stage and at the crest
      const { x, y } = project(middle[0] + (across - middle[0]) * size, Math.min(crestAge, Math.max(-12, now)));
      return fromStage(x, y);
    });
    const halfway = corners.map(([x, y], index) => {
      const [nextX, nextY] = corners[(index + 1) % corners.length] as Pair;
      return `${(x + nextX) / 2} ${(y + nextY) / 2}`;
    });
    return `M${halfway.at(-1)}${corners.map(([x, y], index) => `Q${x} ${y} ${halfway[index]}`).join('')}Z`;
  });
  return rings.join('');
}

/** A fill that changes from the crest to the stage's lower edge. With a third colour it would take three times as long to paint. */
const farToNear = (far: string, near: string) => ({
  linear: [...fromStage(0, 212), ...fromStage(0, 480)] as const,
  stops: [[0, far] as const, [1, near] as const],
});

const deep = farToNear('#CDEDF4', '#5DBCE7');
const shallow = farToNear('#DDF4EE', '#99DFEC');
const bank = '#E2CC9D';
const sand = '#F9ECBD';

const water = switching(
  Array.from({ length: frames }, (_, frame) => [
    shape(outline(frame, 0.9, 0.35), deep),
    shape(outline(frame, 0.97, 0.25), shallow),
    shape(outline(frame, 0.985), bank),
    shape(outline(frame, 1.055), sand),
  ]),
);

/** A raft of water lilies. */
pictures({ ROADSIDEPOND: ['Bitmap89', -290, -150] });

const lilies = (
  [
    [-390, 3, 0.3],
    [-540, 9.5, 0.3],
    [-760, 6, 0.32],
    [-480, -2, 0.3],
    [398, -0.5, 0.17],
    [660, 2, 0.3],
  ] as const
).map(([across, age, size], index) =>
  onGround(part('ROADSIDEPOND'), { across, age: ageFrom(age), size, flip: index % 2 > 0, reach: [290, 150], build: 'low' }),
);

/** What floats where the level has its frog. At the stop, that one and his pad take its place. */
function afloat(thing: Part) {
  const [across, age] = [370, 1.8];
  const water = project(across, age);
  const { x, y, scaleX } = frog.transform;
  const about = [(water.x - x) / scaleX, (water.y - y) / scaleX] as const;
  return onGround(thing.by(0, 0, { about }), {
    across,
    age: ageFrom(age),
    size: scaleX / water.scale,
    reach: [60, 90],
    build: 'low',
  });
}

const frogOnPad = [
  part('frogbrith').on([0, atStop - 1]),
  part('Symbol147').on([0, atStop - 1]),
  part('Symbol147').on([atStop + 1, frames - 1]),
].map(afloat);

const onShore: readonly (readonly [id: PictureId, across: number, age: number, size: number])[] = [
  ['parkTuft', -400, 14.4, 0.6],
  ['parkReeds', -660, 14.4, 0.95],
  ['parkReeds', -740, 13.4, 0.75],
  ['parkReeds', -940, 6, 1],
  ['parkRocks', -530, 14.6, 0.55],
  ['parkStones', -296, 7, 0.8],
  ['parkTuft', -268, 0.5, 0.7],
  ['parkReeds', 472, 3, 0.5],
  ['parkReeds', 720, 8, 0.9],
  ['parkStones', 252, 1, 0.75],
  ['parkTuft', 240, -0.4, 0.6],
  ['parkTuft', 306, 3.8, 0.42],
  ['parkStones', 400, 4.7, 0.5],
  ['parkPinkFlowers', -300, 10.5, 0.6],
];

const plants = onShore.map(([id, across, age, size]) => pictureOnGround(id, { across, age: ageFrom(age), size, build: 'low' }));

clip('road01aniWITHPOND', {
  frames,
  layers: [byDepth([...frogOnPad, ...lilies, ...plants]), water],
  scripts: { [frames - 1]: (_, game) => stepOf<'Level9'>(game)?.child('bg1').child('ground').goTo('other') },
});
