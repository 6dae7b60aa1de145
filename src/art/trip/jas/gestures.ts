/** Jas claps and cheers, takes her photo, and starts. */
import { type ClipName, clip, pictures } from '../../../library/index.ts';
import type { Hand } from '../../cast/jas/posture.ts';
import { sightseeing } from '../../cast/jas/sightseeing.ts';
import { type Track, thereAndBack } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import type { Look } from '../../shared/turning-head.ts';
import { mouthStills, speaking } from './looks.ts';
import { goesOn } from './place.ts';
import { claspedHand, onCamera } from './poses.ts';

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

function claps(name: ClipName, eyes: ClipName, [tilt, turn, nod = 0]: Look): void {
  clip(name, {
    frames: 11,
    layers: sightseeing({
      eyes: { 0: eyes },
      mouth: { 0: mouthStills.open },
      head: beat([tilt, turn, nod - 0.2], [0.4 * tilt, turn, nod + 0.2]),
      body: beat({ dip: -4 }, { dip: 1.5, flare: 0.05 }),
      near: patting,
      far: patting,
      drawings: {
        nearUpperArm: 'juhandcopy',
        nearForearm: 'Symbol127',
        farForearm: 'Symbol127',
        nearHand: 'Symbol126',
        farHand: 'Symbol126copy',
      },
    }),
  });
}

// The first is also her clap for anything else, so she doesn't turn far for it.
claps('J_clapp_giraf', 'jaseye01_left', [5, -1.1, -0.3]);
claps('J_clapp', 'jaseye_lookelephant', [-4, 1.3, 0.2]);
claps('J_clappcopy2', 'jaseye01_03', [-5, 1.9]);

const leap = thereAndBack(0, 7, 14);
/** She jumps for joy with open hands, and leans away from Liam. */
clip('J_normal04_hurryanimation', {
  frames: 15,
  layers: sightseeing({
    eyes: { 0: 'jasLaughingEyes' },
    mouth: { 0: mouthStills.open },
    head: leap([1, -0.4, 0.2], [-3, -0.4, -0.8]),
    body: leap({ dip: 6, lean: -2 }, { hop: 16, dip: -3, lean: -7, flare: 0.15, nearKick: 10, farKick: 10 }),
    shoulders: leap(0, 6),
    near: leap([52, 12, 160, 'open', 1.2], [60, -27, 156, 'open', 1.25]),
    far: leap([54, 12, 150, 'open', 1.2], [61, -27, 146, 'open', 1.25]),
    drawings: { farForearm: 'jhand03333' },
  }),
});

/** Her camera without its strap, just where the hanging one has it. */
pictures({ jasRaisedCamera: ['_449', -23.6, -6, { scale: 0.39 }] });

const aiming = { x: -34, y: -39, scale: 1.6, turn: -6, about: [0.8, 10] } as const;

/** The flash goes off as she is tapped, so she aims at the giraffe from the first frame; then she peeps over her camera. */
clip('J_take_photo', {
  frames: 20,
  layers: sightseeing({
    eyes: { 0: 'jasWinkingEyes', 15: 'jaseye01_lookteacher01' },
    mouth: { 0: mouthStills.grinning, 15: mouthStills.open },
    head: { 0: [-3, -1.8, 0.4], 12: [-3, -1.8, 0.4], 19: [-1, -1.8, 0.4] },
    body: {
      0: { lean: -5, dip: -2 },
      5: { lean: -7, dip: -3 },
      8: { lean: -3 },
      12: { lean: -5, dip: -2 },
      19: { lean: -2, dip: -3 },
    },
    shoulders: { 0: 2, 12: 2, 19: 0 },
    camera: 'jasRaisedCamera',
    lifted: { 0: aiming, 12: aiming, 19: { x: -18, y: 14, scale: 1.35, turn: 0 } },
    near: { 0: [-9, -3, 222, 'cupped', 1.05], 12: [-9, -3, 222], 19: [17, 32, 212] },
    far: { 0: [56, -11, 180, 'cupped', 1.05], 12: [56, -11, 180], 19: [44, 32, 205] },
  }),
  scripts: { 19: finish('tookPic') },
});

/** She starts, gets over it, and goes on to name the monkey. */
clip('J_normal04copy', {
  frames: 50,
  layers: sightseeing({
    eyes: { 0: 'jaseye01_left' },
    mouth: { 0: mouthStills.smiling, 1: mouthStills.gasping, ...speaking('ooo..aaa..ooo..aaaa..aaa', 20) },
    head: { 0: [0, 1], 3: [-8, 1.8, -0.6], 9: [-7, 1.8, -0.6], 19: [-2, 1.6] },
    body: { 0: {}, 3: { lean: -7, hop: 9 }, 9: { lean: -6, dip: 2 }, 19: {} },
    shoulders: { 3: 6, 9: 6, 19: 0 },
    camera: 'Symbol44',
    near: { 0: onCamera, 3: [42, 8, -195, 'open'], 9: [40, 10, -190], 19: [9, 22, -160, 'cupped'] },
    far: { 0: [30, 40, 190], 3: [46, 8, 160, 'open'], 9: [44, 10, 166], 19: claspedHand },
  }),
  scripts: { 49: finish(goesOn('say_monkey')) },
});
