/** The teacher at the wheel, seen from afar: her parts, her eyes, and how she sits. */
import { clip, figure, masked, maskShape, type PartOptions, part, pictures, rest, switching } from '../../../library/index.ts';

pictures({
  teacherface: ['_424', -21.5, -26.8, { scale: 0.3 }],
  tulke_frient_hair_: ['_423', -23.3, -19.7, { scale: 0.2975 }],
  TeacherEyeBall: ['_384', 9, -9.3, { scale: [0.346, 0.361], flip: true }],
  Symbol37: ['_428', -25.9, -11.4, { scale: [0.2181, 0.2243] }],
  Symbol43: ['_432', -25.5, -11.4, { scale: [0.2181, 0.2243] }],
  Symbol38: ['_429', -25.9, -8.7, { scale: 0.1981 }],
  Symbol39: ['_430', -26.1, -8.7, { scale: 0.1981 }],
  Symbol41: ['_431', -28.3, -7.7, { scale: 0.1979 }],
});

/** Her fringe. */
clip('teacherhair01', { layers: part('tulke_frient_hair_', -0.4, -4.2, { scale: [0.93, 0.953] }) });

/** Her mouth: laughing on the first three frames, calm on the others; she speaks by running through them. */
clip('teacherlips', {
  frames: 6,
  layers: switching({ 0: part('_426', -7.2, -3, { scale: 0.2 }), 3: part('_425', -7.2, -3, { scale: 0.2 }) }),
});

const openings = maskShape('M-23.2 4.2a8 8.6 0 1 0 16 0a8 8.6 0 1 0 -16 0M7.2 4.2a8 8.6 0 1 0 16 0a8 8.6 0 1 0 -16 0');
const ball = { scale: [0.68, 0.77], about: [-0.3, 0.1] } as const satisfies PartOptions;

/** Her eyes: a blink every second and a half. Only where she looks tells them apart. */
function eyes(name: Parameters<typeof clip>[0], left: number, right: number, y: number, tense = false): void {
  const open = part('Symbol38', 0, 1.2, { inStep: 0 });
  const half = part('Symbol39', 0, 1.2, { inStep: 0 });
  clip(name, {
    frames: 35,
    layers: [
      switching({ 0: open, 3: half, 6: part('Symbol41', -0.2, 1.3, { inStep: 0 }), 9: half, 11: open }),
      masked(openings, part('TeacherEyeBall', right, y, ball), part('TeacherEyeBall', left, y - 0.5, ball)),
      tense ? part('Symbol43', -0.5, -1, { inStep: 0 }) : part('Symbol37', 0, -1, { inStep: 0 }),
    ],
  });
}

eyes('fsfeer34', -15.4, 15.1, 5.9);
eyes('fsfeer34_tense', -15.4, 15.1, 5.9, true);
/** A little to the left. */
eyes('fsfeer34_JIPMONKEY', -16.2, 14.2, 5.9);
/** To the left. */
eyes('fsfeer3s', -17.8, 12.7, 5.9);
/** Up to the left. */
eyes('fsfeer34_LOOKGIRAF', -19.3, 11.2, 2.9);
/** Up to the right. */
eyes('fsfeer34_LOOKMONKEY', -12.1, 18.4, 3.3);
/** To the right, a little up. */
eyes('fsfeer34_JASMIN', -11.7, 18.9, 4.7);
/** To the right. */
eyes('fsfeer_lookelephant_001', -11.8, 18.8, 5.3);
eyes('fsfeer_lookelephant', -12, 18.4, 6);

/** Seated far off, front to back: head and one picture of her body. */
const driving = figure(
  {
    mouth: part('teacherlips', 0.7, -10.1, { pose: 3 }),
    fringe: part('teacherhair01', 0.9, -31.6, { about: [0, -0.2] }),
    eyes: part('fsfeer34', -0.6, -26.5, { scale: 0.571 }),
    face: part('teacherface', 0.9, -31.6, { about: [0, -0.2] }),
    body: part('_427', -31.7, -8.7, { scale: 0.3 }),
  },
  { mouth: 'face', fringe: 'face', eyes: 'face' },
);
const tilting = { face: { 12: { x: 3.1, y: -31.5, turn: 4.7 }, 24: rest } };

/** She looks ahead and sways. */
clip('teacherincar_', { frames: 25, layers: driving.smooth(tilting) });

/** The same, worried. */
clip('teacherincar_copy', {
  frames: 25,
  layers: driving.with({ eyes: part('fsfeer34_tense', -0.6, -26.5, { scale: 0.571 }) }).smooth(tilting),
});

/** She speaks. */
clip('teacherincar', {
  frames: 25,
  layers: driving.with({ mouth: part('teacherlips', 0.7, -10.1) }).smooth(tilting),
});

/** She laughs; only her eyes move. */
clip('teacher_shock', { layers: driving.with({ mouth: part('teacherlips', 0.7, -10.1, { pose: 0 }) }).parts });
