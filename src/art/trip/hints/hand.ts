/*
 * Holds one page for each hint, with a hand tapping at a fixed spot, and two empty pages on which
 * the clip stops. One page with a hand has no label and is told apart only by its place, so the
 * order of the pages matters.
 */
import { clip, standStill } from '../../../library/index.ts';
import { fromTheLeft, fromTheSide, handOfLevel } from '../../shared/hands/hint-hand.ts';

const tapping = handOfLevel();
/**
 * Three of the pages share this hand, so moving it moves the hint on each of them.
 */
const onJeep = tapping(440, 368);

/** A small hand taps where something is to be pressed, picked up or put down; else there is none. */
clip('hand_step9', {
  pages: [
    [''],
    [''],
    ['click_car', tapping(420, 280)],
    ['', onJeep],
    ['pick_fruit', tapping(396, 284, { ...fromTheLeft, turn: 18 })],
    ['clickFrog', tapping(726, 421, { ...fromTheLeft, turn: -22 })],
    ['jas1', tapping(348, 190, { ...fromTheLeft, turn: -50 })],
    ['baby1', tapping(314, 304, fromTheLeft)],
    ['liam1', tapping(450, 187, { turn: 50 })],
    ['teacher1', tapping(476, 312, { turn: -22 })],
    ['click_car1', onJeep],
    ['drop_baby3', tapping(600, 365, fromTheLeft)],
    ['drop_baby1', tapping(330, 280, fromTheLeft)],
    ['drop_jas3', tapping(712, 385)],
    ['drop_teacher3', tapping(660, 280)],
    ['drop_teacher1', tapping(472, 280, { turn: -22 })],
    ['click_monkey', tapping(408, 323, fromTheSide)],
    ['drop_frog2', onJeep],
    ['pick_camera', tapping(684, 388, fromTheLeft)],
    ['pick_mask', tapping(397, 258, { turn: -22 })],
  ],
  scripts: { 0: standStill, 1: standStill },
});
