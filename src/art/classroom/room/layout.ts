/** Those places in Level2 from which other clips work out their own. */
import { part } from '../../../library/index.ts';

/** The children on the rug. */
export const seats = {
  jas: part('Mc_zorvasitting', 165.6, 354.2, { scale: 0.867, flip: true }),
  liam: part('Mc_Liamsit', 515.9, 327.9, { scale: 1.013 }),
  rilou: part('Mc_baby34sitting_4', 263.6, 309.3, { scale: 0.804, flip: true }),
};

export const wheel = part('spinwheel', 360.7, 417.6, { scale: 0.956 });

/** The animals' drag objects, off stage. */
export const dragObjects = {
  cow: part('mc_farmanimals_cowdragobjectstep2', 1701.4, 515.9, { scale: 1.237 }),
  pig: part('pigacopy_frdrag', 1607.3, 397.6, { scale: 0.303 }),
  sheep: part('mc_farmanimals_sheep_dragobjectstep2', 1706.6, 433.4, { scale: 1.811 }),
  lion: part('Symbol112', 1587.9, 10.1, { scale: 1.2 }),
  tiger: part('Symbol111', 1499.9, -39.3, { scale: 1.2 }),
  elephant: part('Symbol113', 1621.2, -97, { scale: 1.2 }),
  dog: part('elephantdrag_object_2nd_stepcopy', 1684.6, 11.9, { scale: 1.247 }),
  mouse: part('tigerdrag_object_2nd_stepcopy', 1507.4, 129.2, { scale: 1.497 }),
  rabbit: part('Symbol114', 1617.4, 125.9, { scale: 1.2 }),
};
