/*
 * Answers the pictures of the trip with clips that mostly sit inside the car, so their paths start
 * there; it has no choose, so every press comes from a hint.
 */
import type { Guide } from '../guide.ts';

/**
 * Names and paths pair up by position, so change both lists together. With these, h_baby1 means:
 * press car.baby1, then give to elephant1.
 */
const [rilou, jas, liam, teacher, bag] = ['car.baby1', 'car.jas1', 'car.liam1', 'car.teacher1', 'car.bag'];

/** The child presses people and things where she sees them; she knows nothing of hit areas. */
export const tripGuide: Guide = {
  pictures: {
    t_car1: ['car'],

    t_DmaskE: [bag, teacher],
    t_liam1: [liam],
    l_Dapple: [bag, liam],
    h_baby1: [rilou, 'elephant1'],
    h_Dapple1: [bag, 'car.baby3'],
    j_jas1: [jas, 'elephant1'],
    t_Dcamera: ['car.jas3', teacher],
    h_baby2: ['car.baby3', 'car'],

    t_DmaskG: [bag, teacher],
    t_baby1: [rilou],
    j_Dcamera: [jas],
    h_eagle: ['eagle1'],

    h_baby3: [rilou],
    h_Dbanana: [bag, rilou],
    h_Dcamera: [rilou],

    t_teacher1: [teacher, 'bg1.ground.g2'],
    t_frog1: ['frog', 'car.teacher3'],
    t_teacher2: ['car.teacher3', 'car'],

    l_Dbino: [liam],
    h_Dbino: [liam, rilou],

    t_liam2: [liam],
    t_jas1: [jas],
    t_baby2: [rilou],
  },
};
