/** Those places in Level2 from which other clips work out their own. */
import { part } from '../../../library/index.ts';

/** The children on the rug. */
export const seats = {
  jas: part('Mc_zorvasitting', 165.6, 354.2, { scale: 0.867, flip: true }),
  liam: part('Mc_Liamsit', 515.9, 327.9, { scale: 1.013 }),
  rilou: part('Mc_baby34sitting_4', 263.6, 309.3, { scale: 0.804, flip: true }),
};

/** What the lessons' animals are put on. */
export const farm = part('farmanimaltoyset', 373.8, 403.2, { scale: 0.956 });
export const puzzle = part('wildpuzzle', 381.4, 418.5, { scale: 0.956 });
export const wheel = part('spinwheel', 360.7, 417.6, { scale: 0.956 });

/** The animals' drag objects, off stage. */
export const dragObjects = {
  Dcow: part('mc_farmanimals_cowdragobjectstep2', 1701.4, 515.9, { scale: 1.237 }),
  Dpig: part('pigacopy_frdrag', 1607.3, 397.6, { scale: 0.303 }),
  Dsheep: part('mc_farmanimals_sheep_dragobjectstep2', 1706.6, 433.4, { scale: 1.811 }),
  Dlion: part('Symbol112', 1587.9, 10.1, { scale: 1.2 }),
  Dtiger: part('Symbol111', 1499.9, -39.3, { scale: 1.2 }),
  Delephant: part('Symbol113', 1621.2, -97, { scale: 1.2 }),
  Ddog: part('elephantdrag_object_2nd_stepcopy', 1684.6, 11.9, { scale: 1.247 }),
  Dmouse: part('tigerdrag_object_2nd_stepcopy', 1507.4, 129.2, { scale: 1.497 }),
  Drabbit: part('Symbol114', 1617.4, 125.9, { scale: 1.2 }),
};
