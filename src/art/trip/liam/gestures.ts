/** Liam claps and cheers, feeds the animals, looks through his binoculars, and starts. */
import { type ClipName, centred, clip, figure, gone, part, stepOf, still } from '../../../library/index.ts';
import { quick } from '../../cast/liam/joy.ts';
import { lips, type Sightseeing, sightseeing } from '../../cast/liam/sightseeing.ts';
import { stance } from '../../cast/liam/standing.ts';
import type { Track } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import type { Look } from '../../shared/turning-head.ts';
import { liamsApple } from '../park/hand-over.ts';
import { goesOn, inJeep } from './place.ts';
import { type Hand, hands, hanging, onHip } from './poses.ts';

/** Big, slow claps: his hands fly wide open, and meet at frame 6. */
const slapping: Track<Hand> = {
  0: [-45, 2, -38, 'open', 1.15],
  2: [-43, 3, -34, 'open', 1.15],
  4: [-31, 5, -10, 'edgeOn', 1.15],
  5: [-6, 10, 4, 'edgeOn', 1.15],
  6: [-1.5, 11, 8, 'edgeOn', 1.15],
  7: [-1.5, 11, 8, 'edgeOn', 1.15],
  8: [-6, 10, 4, 'edgeOn', 1.15],
  9: [-31, 5, -12, 'edgeOn', 1.15],
  10: [-39, 4, -26, 'open', 1.15],
  12: [-45, 2, -38, 'open', 1.15],
};

function claps(name: ClipName, eyes: Sightseeing['eyes'][number], [tilt, turn, nod = 0]: Look): void {
  const { left, right } = hands(slapping);
  clip(name, {
    frames: 13,
    layers: sightseeing({
      eyes: { 0: eyes },
      mouth: { 0: lips('laughing') },
      head: quick([tilt, turn, nod - 0.3], [0.3 * tilt, turn, nod + 0.3]),
      body: quick(stance(0, 1.025), stance(0, 0.98)),
      left: { ...left, tucked: true, arm: ['Boy_arm1', 'Boy_handcopy_1'] },
      right: { ...right, tucked: true },
    }),
  });
}

claps('Mc_Liamclap', 'Boy_eyenteacher_1', [4, -1.4]);
claps('Mc_Liamclap_1', 'Boy_eye_teacher', [4, 0.9, 0.6]);
claps('Mc_Liamclapgiraf', 'Boy_eyewgiraf', [-7, 1.8, -0.6]);

/** He crouches, and punches the air with both fists. */
clip('Mc_Liamyeahh', {
  frames: 13,
  layers: sightseeing({
    eyes: { 0: 'liamWideEyes' },
    mouth: { 0: lips('laughing') },
    head: quick([-2, -0.6, 0.4], [9, -0.9, -0.8]),
    body: quick(stance(0, 0.95), stance(-2.5, 1.04, 9)),
    ...hands(
      quick([-44, 2, -8, 'fist', 1.2], [-54, -38, -24, 'fist', 1.35]),
      quick([-40, 6, -4, 'fist', 1.2], [-54, -24, -20, 'fist', 1.25]),
    ),
  }),
});

const [x, y] = inJeep.point(liamsApple.x, liamsApple.y);
const size = inJeep.size(liamsApple.scale);
/** The elephant starts to reach at this frame, and has the apple so much later. */
const calls = 9;
const taken = calls + liamsApple.frame;

/** His wrist under an apple. */
const under = (appleX: number, appleY: number): Hand => [appleX + 16, appleY + 19, -92, 'cupped', 1.45];

/** He shows the apple, and holds it out on his flat hand as far as he can reach. */
clip('Mc_Liamapple', {
  frames: 54,
  layers: sightseeing({
    offered: figure({ apple: part('apple1', -52, 2, { scale: size, flip: true }) }).smooth({
      apple: { 6: { x: -46, y: 6 }, 14: { x: x - 2, y: y - 3 }, 19: { x, y, turn: -liamsApple.turn }, [taken]: gone },
    }),
    steady: true,
    eyes: { 0: 'Boy_eye_teache_rilou', 9: 'Boy_eyenteacher_1' },
    mouth: { 0: lips('calm'), 10: lips('open'), [taken]: lips('laughing'), 45: lips('calm') },
    head: {
      0: [-4, -1.5, 0.8],
      6: [-6, -1.5, 1],
      14: [8, -2, -0.4],
      [taken]: [6, -2, -0.3],
      40: [8, -1.6, -0.5],
      53: [4, -2, -0.4],
    },
    body: {
      6: stance(1, 0.97),
      15: { ...stance(-9, 1.02), x: -3 },
      20: stance(-8, 1.01),
      [taken]: still,
      40: { ...stance(0), x: 4 },
      53: stance(-2),
    },
    ...hands(
      {
        0: under(-52, 2),
        6: under(-46, 6),
        14: under(x - 2, y - 3),
        19: under(x, y),
        [taken]: under(x, y),
        42: [-34, 20, -20, 'relaxed'],
        53: [-21, 34, 64, 'relaxed'],
      },
      { 0: onHip, 6: onHip, 15: [-6, 32, -225, 'fist'], [taken]: [-7, 32, -225, 'fist'], 42: onHip },
    ),
  }),
  scripts: {
    [calls]: (_, game) => stepOf<'Level9'>(game)?.child('elephant').goTo('take_apple'),
    53: finish(goesOn('look_elephant')),
  },
});

/** He winds up, and throws the monkey a banana. */
clip('Mc_Liam_throw_banana', {
  frames: 29,
  layers: [
    figure({ banana: part('Mc_Banana_1', -44, 8, { scale: 0.4 }) }).smooth({
      banana: {
        8: { x: -30, y: -40, turn: 50 },
        11: still,
        14: { x: -78, y: -30, turn: -40 },
        15: { x: -110, y: -24, turn: -90 },
        16: gone,
      },
    }),
    sightseeing({
      steady: true,
      eyes: { 0: 'Boy_eyen_1', 14: 'Boy_eyenbabyelel' },
      mouth: { 0: lips('calm'), 13: lips('open') },
      head: { 0: [0, -1.5], 8: [6, -1.8], 15: [-4, -2, 0.3], 28: [0, -1] },
      body: { 8: stance(2), 11: still, 15: stance(-5), 28: stance(0) },
      ...hands(
        {
          0: [-40, 20, -40, 'fist'],
          8: [-34, -28, 20, 'fist'],
          11: [-34, -28, 20, 'fist'],
          14: [-66, -18, -60, 'fist'],
          16: [-68, 0, -100, 'open'],
          28: hanging,
        },
        { 0: hanging },
      ),
    }),
  ],
  scripts: { 16: (_, game) => stepOf<'Level9'>(game)?.child('monkey').goTo('take_banana'), 28: finish(goesOn('normal')) },
});

const atHisEyes = { x: 2, y: -49, scale: 0.3, turn: 0 };
const gripping = (x: number, y: number): Hand => [x, y, 18, 'relaxed', 1.15];

/** He lifts his binoculars to his eyes, and leans out after what he sees. */
clip('Mc_with_binocular', {
  frames: 15,
  layers: sightseeing({
    steady: true,
    eyes: { 0: 'Boy_eye_teacher', 4: 'liamWideEyes' },
    mouth: { 0: lips('calm'), 9: lips('startled') },
    head: { 0: [0, -1, 1], 7: [0, -1.4, 0] },
    body: { 2: stance(0, 0.98), 7: stance(0, 1.01), 14: stance(-4, 1.015) },
    lifted: figure({ binoculars: centred('liamRaisedBinoculars', 4, 22, { scale: 0.15 }) }).smooth({
      binoculars: {
        2: { y: 22, scale: 0.16 },
        7: { ...atHisEyes, y: -52 },
        9: { ...atHisEyes, x: 0 },
        14: { x: -7, y: -51, scale: 0.32 },
      },
    }),
    ...hands(
      { 0: gripping(-22, 34), 2: gripping(-23, 34), 7: gripping(-43, -33), 9: gripping(-45, -31), 14: gripping(-54, -33) },
      { 0: gripping(-22, 34), 2: gripping(-23, 34), 7: gripping(-39, -33), 9: gripping(-37, -31), 14: gripping(-32, -33) },
    ),
  }),
  scripts: { 14: finish('liamCleopard') },
});

/** He starts. */
clip('Mc_Liamshock', {
  frames: 16,
  layers: sightseeing({
    eyes: { 0: 'liamWideEyes' },
    mouth: { 0: lips('startled') },
    head: { 0: [5, -1.6, -0.5], 6: [7, -1.6, -0.7], 15: [0, -1] },
    body: { 3: stance(2, 1.04, 6), 7: stance(1.5, 0.98), 15: stance(0) },
    ...hands({ 0: [-36, 4, -20, 'spread'], 4: [-42, -6, -24, 'spread', 1.2], 8: [-40, 2, -24, 'spread'], 15: hanging }),
  }),
  scripts: { 15: finish(goesOn('normal')) },
});
