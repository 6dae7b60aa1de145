/** Jas claps and cheers, takes her photo, and starts. */
import { type ClipName, clip, part } from '../../../library/index.ts';
import { type Hand, limb, worn } from '../../cast/jas/person.ts';
import { both, type HeadPose } from '../../cast/rig/pose.ts';
import { type Track, thereAndBack } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { type Acting, jas, speaking } from './looks.ts';
import { goesOn } from './place.ts';
import { claspedHand, onCamera, raised } from './poses.ts';

const beat = thereAndBack(0, 5, 10);

/** Quick little claps under her chin, her fingers up. They stay together for a moment. */
const patting: Track<Hand> = {
  0: [40, 17, 150],
  2: [34, 17, 160],
  4: [9, 23, 186],
  5: [5, 23, 186],
  6: [5, 23, 186],
  8: [30, 18, 168],
  10: [40, 17, 150],
};

function claps(name: ClipName, eyes: Acting['eyes'][number], { tilt = 0, turn, nod = 0 }: HeadPose): void {
  clip(name, {
    frames: 11,
    layers: jas({
      eyes: { 0: eyes },
      mouth: { 0: 'laughing' },
      head: beat({ tilt, turn, nod: nod - 0.2 }, { tilt: 0.4 * tilt, turn, nod: nod + 0.2 }),
      body: beat({ dip: -4 }, { dip: 1.5, flare: 0.05 }),
      ...both(patting),
      pieces: {
        rightUpperArm: limb('juhandcopy'),
        rightForearm: limb('Symbol127'),
        leftForearm: limb('Symbol127'),
        rightHand: part('Symbol126'),
        leftHand: part('Symbol126copy'),
      },
    }),
  });
}

// The first is also her clap for anything else, so she doesn't turn far for it.
claps('J_clapp_giraf', 'aside', { tilt: 5, turn: -1.1, nod: -0.3 });
claps('J_clapp', 'across', { tilt: -4, turn: 1.3, nod: 0.2 });
claps('J_clappcopy2', 'high', { tilt: -5, turn: 1.9 });

const leap = thereAndBack(0, 7, 14);
/** She jumps for joy with open hands, and leans away from Liam. */
clip('J_normal04_hurryanimation', {
  frames: 15,
  layers: jas({
    eyes: { 0: 'laughing' },
    mouth: { 0: 'laughing' },
    head: leap({ tilt: 1, turn: -0.4, nod: 0.2 }, { tilt: -3, turn: -0.4, nod: -0.8 }),
    body: leap({ dip: 6, lean: -2 }, { hop: 16, dip: -3, lean: -7, flare: 0.15, rightLeg: [10], leftLeg: [10] }),
    shoulders: leap(0, 6),
    right: leap([52, 12, 160, 'open', 1.2], [60, -27, 156, 'open', 1.25]),
    left: leap([54, 12, 150, 'open', 1.2], [61, -27, 146, 'open', 1.25]),
    pieces: { leftForearm: limb('jhand03333') },
  }),
});

const aiming = { x: -34, y: -39, scale: 1.6, turn: -6, about: [0.8, 10] } as const;

/** The flash goes off as she is tapped, so she aims at the giraffe from the first frame; then she peeps over her camera. */
clip('J_take_photo', {
  frames: 20,
  layers: jas({
    eyes: { 0: 'winking', 15: 'down' },
    mouth: { 0: 'grinning', 15: 'open' },
    head: {
      0: { tilt: -3, turn: -1.8, nod: 0.4 },
      12: { tilt: -3, turn: -1.8, nod: 0.4 },
      19: { tilt: -1, turn: -1.8, nod: 0.4 },
    },
    body: {
      0: { lean: -5, dip: -2 },
      5: { lean: -7, dip: -3 },
      8: { lean: -3 },
      12: { lean: -5, dip: -2 },
      19: { lean: -2, dip: -3 },
    },
    shoulders: { 0: 2, 12: 2, 19: 0 },
    things: raised({ 0: aiming, 12: aiming, 19: { x: -18, y: 14, scale: 1.35, turn: 0 } }),
    right: { 0: [-9, -3, 222, 'cupped', 1.05], 12: [-9, -3, 222, 'cupped'], 19: [17, 32, 212, 'cupped'] },
    left: { 0: [56, -11, 180, 'cupped', 1.05], 12: [56, -11, 180, 'cupped'], 19: [44, 32, 205, 'cupped'] },
  }),
  scripts: { 19: finish('tookPic') },
});

/** She starts, gets over it, and goes on to name the monkey. */
clip('J_normal04copy', {
  frames: 50,
  layers: jas({
    eyes: { 0: 'aside' },
    mouth: { 0: 'smiling', 1: 'gasping', ...speaking('ooo..aaa..ooo..aaaa..aaa', 20) },
    head: {
      0: { turn: 1 },
      3: { tilt: -8, turn: 1.8, nod: -0.6 },
      9: { tilt: -7, turn: 1.8, nod: -0.6 },
      19: { tilt: -2, turn: 1.6 },
    },
    body: { 0: {}, 3: { lean: -7, hop: 9 }, 9: { lean: -6, dip: 2 }, 19: {} },
    shoulders: { 3: 6, 9: 6, 19: 0 },
    things: worn('Symbol44'),
    right: { 0: onCamera, 3: [42, 8, -195, 'open'], 9: [40, 10, -190, 'open'], 19: [9, 22, -160, 'cupped'] },
    left: { 0: [30, 40, 190], 3: [46, 8, 160, 'open'], 9: [44, 10, 166, 'open'], 19: claspedHand },
  }),
  scripts: { 49: finish(goesOn('say_monkey')) },
});
