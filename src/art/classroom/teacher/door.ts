/** The teacher at the door: she walks in, and waits to be carried to her place. */
import { clip, figure, masked, maskShape, moving, named, pages, part, rectangle, standStill } from '../../../library/index.ts';
import { EYES, head } from '../../cast/teacher/head.ts';
import { FEET, standing } from '../../cast/teacher/standing.ts';
import { carried } from '../../shared/carried.ts';
import { finish } from '../../shared/scripts.ts';
import { inMood, moods } from './moods.ts';

const [frames, , breath, smile] = moods.calm;
const atTheChildren = { look: 'down', nod: 0.2 } as const;

clip('Tchr_Stndnormal_1', {
  frames,
  layers: standing(frames, inMood([frames, atTheChildren, { ...atTheChildren, tilt: breath.tilt, rise: 0.5 }, smile])),
});
clip('Tchr_Stndtense_1', { frames, layers: standing(frames, inMood(moods.tense)) });

/** The level mirrors her; she is turned back, so that her parting stays on its side. */
const onHerFeet = (pose: 'Tchr_Stndnormal_1' | 'Tchr_Stndtense_1') =>
  part(pose, 0, 300, { about: [0, FEET], scale: 1.11, flip: true });
const shadow = part('shadowbbbb', 0, 297);

/** Below this her legs show. */
const HEM = 163;

/** She walks towards us: each leg in turn is lifted into her skirt. */
function leg(side: -1 | 1, lifted: readonly number[]) {
  const keys = Object.fromEntries(
    lifted.flatMap((frame) => [
      [frame - 3, { y: 0 }],
      [frame, { y: -15 }],
      [frame + 3, { y: 0 }],
    ]),
  );
  return masked(
    maskShape(rectangle(0, HEM - 1, side * 60, 90)),
    moving({ leg: part('Symbol35____1', 0, 0, { about: [0, -FEET] }) }, { leg: keys }),
  );
}
clip('teacherWalking', {
  frames: 15,
  layers: [masked(maskShape(rectangle(-90, -200, 180, 200 + HEM)), part('Tchr_Stndnormal_1')), leg(-1, [3, 11]), leg(1, [7])],
});

/** From the doorway to her place before it. */
clip('roomin1', {
  frames: 15,
  layers: figure({
    walker: part('teacherWalking', 80, 216, { about: [0, FEET], scale: 0.9, flip: true, inStep: 0 }),
    shadow: shadow.at(80, 214, { scale: 0.8 }),
  }).smooth({
    walker: {
      3: { x: 70, y: 222, scale: 0.93, turn: 1.5 },
      7: { x: 44, y: 254, scale: 1, turn: -1.5 },
      11: { x: 13, y: 284, scale: 1.08, turn: 1.2 },
      14: { x: 0, y: 300, scale: 1.11, turn: 0 },
    },
    shadow: { 3: { x: 70, y: 224 }, 7: { x: 44, y: 254 }, 11: { x: 13, y: 284 }, 14: shadow },
  }),
  scripts: {
    0: (self) => self.stop(),
    14: finish('teacherCame'),
  },
});

const calm = onHerFeet('Tchr_Stndnormal_1');
clip('Mc_teachertesp4', {
  pages: [
    ['', calm],
    ['normal', calm],
    ['tense', onHerFeet('Tchr_Stndtense_1')],
    ['come_in', named({ t1: part('roomin1') })],
    ['blank'],
  ],
  layers: (at) => [pages, shadow.on([0, at.tense])],
  scripts: { 0: standStill, normal: standStill },
});

/** At the pointer, on the way to her place, she goes on blinking. */
const alone = [head.fringe, part('maincharactereyekidscopy', ...EYES), part('Bitmap48copy', -63.7, -170, { scale: 0.72 })];
clip('carriedTeacher', { layers: alone });

/** With the three children in front of her; in class she is never carried so. */
clip('carriedTeacherWithChildren', {
  layers: [
    part('Rilou1Eyefrontblinkcopy2', 2.2, 112.8, { scale: 0.728 }),
    part('Boy_eyencopy', 121.3, 75.2, { scale: [0.97, 1.044] }),
    part('Symbo988copy', -111, 43.6, { flip: true }),
    part('jaseye01copy', -107.3, 80.9, { scale: 1.064, turn: -5.5, flip: true }),
    part('Bitmap49copy', -194, -20, { scale: 0.7 }),
    alone,
  ],
});

carried(
  'mc_teacherdragobjectstep2___1',
  ['', part('carriedTeacher', 0, 0, { scale: 0.65 }), 0.69],
  ['', part('carriedTeacherWithChildren', 0, 0, { scale: 0.65 }), 0.69],
);
