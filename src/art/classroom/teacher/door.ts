/** The teacher at the door: she walks in, and waits to be carried to her place. */
import { clip, gone, named, pages, part, pictures, smooth, standStill } from '../../../library/index.ts';
import type { Leg } from '../../cast/rig/pose.ts';
import { type Hand, inClass, moved } from '../../cast/teacher/person.ts';
import { atHerSide, feet, standing } from '../../cast/teacher/standing.ts';
import { carried } from '../../shared/carried.ts';
import { thereAndBack } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { inMood, moods } from './moods.ts';
import type { Bearing } from './seated.ts';

const onHerFeet = standing(inClass, 'Symbol35____1');

const [frames, , breath, smile] = moods.calm;
const atTheChildren = { look: 'down', nod: 0.1 } as const;

clip('Tchr_Stndnormal_1', {
  frames,
  layers: onHerFeet(inMood([frames, atTheChildren, { ...atTheChildren, tilt: breath.tilt, stretch: 1.005 }, smile])),
});
clip('Tchr_Stndtense_1', { frames, layers: onHerFeet(inMood(moods.tense)) });

/** The level mirrors her; she is turned back, so that her parting stays on its side. */
const atHerPlace = (pose: 'Tchr_Stndnormal_1' | 'Tchr_Stndtense_1') =>
  part(pose, 0, 300, { about: [0, feet], scale: 1.11, flip: true });
const shadow = part('shadowbbbb', 0, 297);

const greeting: Bearing = { ...atTheChildren, tilt: 5 };
const waveOut: Hand = [92, -58, 138, 'open'];
const waveIn: Hand = [78, -68, 190, 'open'];
const wave = thereAndBack(0, 4, 8);

clip('teacherWaving', {
  frames: 9,
  layers: onHerFeet({
    poses: wave(greeting, { ...greeting, tilt: 7 }),
    left: wave(waveOut, waveIn),
    mouth: { 0: 'smiling' },
  }),
});

const swungForward: Hand = [34, 42, -24, 'resting'];
const swungBack: Hand = [60, 46, 22, 'resting'];
const lifted: Leg = [0, 0.23];

/** She walks towards us in three steps, and waves on through the first two. */
clip('teacherWalking', {
  frames: 15,
  layers: onHerFeet({
    poses: {
      0: greeting,
      3: { ...greeting, lean: 1, leftLeg: lifted },
      5: atTheChildren,
      7: { ...atTheChildren, lean: -1, tilt: -3, rightLeg: lifted },
      9: atTheChildren,
      11: { ...greeting, lean: 1, leftLeg: lifted },
      14: atTheChildren,
    },
    left: { 0: waveOut, 3: waveIn, 7: waveOut, 11: [78, 14, 66, 'opening'], 14: atHerSide },
    right: { 0: atHerSide, 3: swungForward, 7: swungBack, 11: swungForward, 14: atHerSide },
    mouth: { 0: 'smiling' },
  }),
});

const inDoorway = { about: [0, feet], scale: 0.9, flip: true } as const;

/** She waves from the doorway, then walks to her place before it: up with each step, and down as the foot lands. */
clip('roomin1', {
  frames: 15,
  blend: 3,
  layers: [
    part('teacherWaving', 80, 216, inDoorway).on([0, 0]),
    {
      walker: smooth(part('teacherWalking', 80, 216, inDoorway), {
        0: gone,
        1: { inStep: 1 },
        3: { x: 70, y: 220, scale: 0.93 },
        5: { x: 58, y: 243, scale: 0.96 },
        7: { x: 44, y: 246, scale: 1 },
        9: { x: 28, y: 274, scale: 1.04 },
        11: { x: 13, y: 278, scale: 1.08 },
        14: { x: 0, y: 300, scale: 1.11 },
      }),
      shadow: smooth(shadow.at(80, 214, { scale: 0.8 }), {
        3: { x: 70, y: 220 },
        5: { x: 58, y: 240 },
        7: { x: 44, y: 247 },
        9: { x: 28, y: 271 },
        11: { x: 13, y: 279 },
        14: shadow,
      }),
    },
  ],
  scripts: {
    0: (self) => self.stop(),
    14: finish('teacherCame'),
  },
});

const calm = atHerPlace('Tchr_Stndnormal_1');
clip('Mc_teachertesp4', {
  blend: 5,
  pages: [
    ['', calm],
    ['normal', calm],
    ['tense', atHerPlace('Tchr_Stndtense_1')],
    ['come_in', named({ t1: part('roomin1') })],
    ['blank'],
  ],
  layers: (at) => [pages, shadow.on([0, at.tense])],
  scripts: { 0: standStill, normal: standStill },
});

pictures({ carriedTeacherBody: ['Bitmap48copy', -63.7, -170, { scale: 0.72 }] });

const dangling = 25;
const dangle = thereAndBack(0, 12, dangling - 1);
const balancing: Hand = [84, 24, 62, 'open'];
const { face, mouth, nose, hair, ...seen } = onHerFeet({
  poses: dangle<Bearing, Bearing>(
    { look: 'down', leftLeg: [15, 0.15], rightLeg: [-2] },
    { look: 'down', leftLeg: [-2], rightLeg: [15, 0.15] },
  ),
  left: dangle(moved(balancing, 8, -16, 22), moved(balancing, -8, 12, -14)),
  right: dangle(moved(balancing, -8, 12, -14), moved(balancing, 8, -16, 22)),
  pieces: { body: part('carriedTeacherBody') },
});

/** At the pointer, on the way to her place, she balances with her arms, and her legs dangle. */
clip('carriedTeacher', { frames: dangling, layers: seen });

/** With the three children in front of her; in class she is never carried so. */
clip('carriedTeacherWithChildren', {
  layers: [
    part('Rilou1Eyefrontblinkcopy2', 2.2, 112.8, { scale: 0.728 }),
    part('Boy_eyencopy', 121.3, 75.2, { scale: [0.97, 1.044] }),
    part('Symbo988copy', -111, 43.6, { flip: true }),
    part('jaseye01copy', -107.3, 80.9, { scale: 1.064, turn: -5.5, flip: true }),
    part('Bitmap49copy', -194, -20, { scale: 0.7 }),
    part('carriedTeacher'),
  ],
});

carried(
  'mc_teacherdragobjectstep2___1',
  ['', part('carriedTeacher', 0, 0, { scale: 0.67 }), 0.71],
  ['', part('carriedTeacherWithChildren', 0, 0, { scale: 0.67 }), 0.71],
);
