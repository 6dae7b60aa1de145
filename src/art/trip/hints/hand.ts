import { clip, standStill } from '../../../library/index.ts';
import { fromTheLeft, handOfLevel } from '../../shared/hands/hint-hand.ts';

const tapping = handOfLevel();
const onJeep = tapping(466, 353);

/** A small hand taps where something is to be pressed, picked up or put down; else there is none. */
clip('hand_step9', {
  pages: [
    [''],
    [''],
    ['click_car', tapping(452, 271)],
    ['', onJeep],
    ['pick_mask', tapping(397, 280)],
    ['clickFrog', tapping(715, 405)],
    ['jas1', tapping(340, 205, fromTheLeft)],
    ['baby1', tapping(310, 300, fromTheLeft)],
    ['liam1', tapping(465, 195)],
    ['click_car1', onJeep],
    ['drop_baby3', tapping(574, 313)],
    ['drop_baby1', tapping(360, 250, fromTheLeft)],
    ['drop_jas3', tapping(703, 345)],
    ['drop_teacher3', tapping(607, 296)],
    ['drop_teacher1', tapping(400, 260)],
    ['click_monkey', tapping(443, 313)],
    ['drop_frog2', onJeep],
    ['pick_camera', tapping(660, 337, fromTheLeft)],
  ],
  scripts: { 0: standStill, 1: standStill },
});
