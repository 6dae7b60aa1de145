import { clip, named, part, standStill } from '../../../library/index.ts';

const idle = part('giraffeStands');
const { g1, g11 } = named({ g1: part('mc_giraffe_come_in_screen_step3'), g11: part('mc_giraffe_out_in_screen_step3') });

/** The giraffe beside the jeep: each frame holds one thing that she does. */
clip('giraffe_main', {
  pages: [
    ['', idle],
    ['normal', idle],
    ['come_in', g1],
    ['neck_down', part('giraffeIsStroked')],
    ['neck_up', part('giraffeneckaniBACK')],
    ['make_sound', part('giraffeneckani_makesound_step3')],
    ['go_out', g11],
    ['blank'],
  ],
  scripts: { 0: standStill, 1: standStill },
});
