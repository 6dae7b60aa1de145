/** The teacher at the wheel, seen from afar: her parts, and how she sits. */
import { type ClipName, clip, figure, part, pictures, rest, switching } from '../../../library/index.ts';

pictures({
  teacherface: ['_424', -31, -25.6, { scale: [0.438, 0.311] }],
  tulke_frient_hair_: ['_423', -23.3, -19.7, { scale: 0.2975 }],
});

/** Her fringe. */
clip('teacherhair01', { layers: part('tulke_frient_hair_', -0.4, -4.2, { scale: [0.93, 0.953] }) });

/** Her mouth: laughing on the first three frames, calm on the others; she speaks by running through them. */
clip('teacherlips', {
  frames: 6,
  layers: switching({ 0: part('_426', -7.2, -3, { scale: 0.2 }), 3: part('_425', -7.2, -3, { scale: 0.2 }) }),
});

/** A pair of her eyes, in its place. */
export const eyesAtWheel = (look: ClipName) => part(look, 0.6, -26, { scale: [0.65, 0.69] });

/** Seated far off, front to back: head and one picture of her body. */
export const driving = figure(
  {
    mouth: part('teacherlips', 0.4, -10.5, { pose: 3 }),
    fringe: part('teacherhair01', 0.9, -34.9, { scale: [1.268, 0.993], about: [0, -0.2] }),
    eyes: eyesAtWheel('fsfeer34'),
    face: part('teacherface', 0.9, -31.6, { about: [0, -0.2] }),
    body: part('_427', -31.7, -8.7, { scale: 0.3 }),
  },
  { mouth: 'face', fringe: 'face', eyes: 'face' },
);

/** She tilts her head and straightens it again. */
export const tilting = { face: { 12: { x: 3.1, y: -31.5, turn: 4.7 }, 24: rest } };

/** She speaks. */
clip('teacherincar', {
  frames: 25,
  layers: driving.with({ mouth: part('teacherlips', 0.4, -10.5) }).smooth(tilting),
});

/** She laughs; only her eyes move. */
clip('teacher_shock', { layers: driving.with({ mouth: part('teacherlips', 0.4, -10.5, { pose: 0 }) }).parts });
