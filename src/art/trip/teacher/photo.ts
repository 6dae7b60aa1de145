/** The teacher photographs the children, who stand at the right. */
import { clip, part } from '../../../library/index.ts';
import { mouths } from '../../cast/teacher/head.ts';
import { type Bearing, type Hand, moved } from '../../cast/teacher/rig.ts';
import { finish } from '../../shared/scripts.ts';
import { inHerSeat } from './parts.ts';
import { atTheWheel } from './seated.ts';

/** Jas's camera, turned to the right. */
clip('camj_01', { layers: part('Symbol154', 0, 0, { scale: [0.88, 1], skew: [0, -5] }) });

const aiming: Bearing = { look: 'fsfeer_lookelephant', facing: 1.4, lean: 6, tilt: 2 };
const holding: Hand = [70, -66, 184, 'fist'];
const across: Hand = [-12, -62, 200, 'fist'];

/** The camera is at her eye for the flash; then she looks over it, delighted. */
clip('teacher_photo_01', {
  frames: 20,
  layers: atTheWheel(20, {
    parts: { ...inHerSeat, upperArm: { ...inHerSeat.upperArm, left: 'tchr_arm2_001' } },
    prop: part('camj_01', -28, -22, { scale: 1.15 }),
    follows: { left: 'nose', right: 'nose' },
    head: {
      0: aiming,
      6: { ...aiming, lean: 7, nod: 0.3 },
      11: aiming,
      17: { ...aiming, look: 'right', lean: 3, tilt: -4, rise: 3 },
    },
    mouth: { 0: mouths.smiling(), 13: mouths.laughing() },
    right: { 0: holding, 11: holding, 18: moved(holding, 6, 42) },
    left: { 0: across, 11: across, 18: moved(across, -6, 42) },
  }),
  scripts: { 19: finish('teacherPic') },
});
