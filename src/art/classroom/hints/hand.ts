/*
 * Makes the clip of the hint hand: one labelled page for each thing to press, pick up or put down,
 * with the hand tapping at that page's own spot. The first two pages are empty and stand still, so
 * no hand shows until a label is asked for. The spots are plain numbers that do not follow the
 * furniture, so whoever moves a target must move its spot too; hand.test.ts checks most of them.
 */
import { clip, standStill } from '../../../library/index.ts';
import { fromBelow, fromTheLeft, fromTheSide, handOfLevel } from '../../shared/hands/hint-hand.ts';

const tapping = handOfLevel();

/** A small hand taps where something is to be pressed, picked up or put down; else there is none. */
clip('hand_step2', {
  pages: [
    [''],
    [''],
    ['drop_jas2', tapping(170, 424, fromTheSide)],
    ['drop_baby2', tapping(270, 370)],
    ['drop_liam2', tapping(524, 394, fromTheLeft)],
    ['pick_turtle', tapping(266, 316)],
    ['drop_turtle', tapping(266, 316)],
    ['drop_turtle1', tapping(352, 412, fromTheSide)],
    ['open_door1', tapping(343, 190)],
    ['drop_teacher2', tapping(392, 348)],
    ['baby2', tapping(270, 336, fromBelow)],
    ['jas2', tapping(180, 385)],
    ['liam2', tapping(524, 350)],
    ['pick_toy12', tapping(566, 188)],
    ['drop_toy', tapping(586, 428, fromTheSide)],
    ['pick_toy11', tapping(84, 214, fromTheLeft)],
    ['pick_stickL', tapping(589, 121, fromTheLeft)],
    ['pick_stickT', tapping(648, 96, fromBelow)],
    ['pick_stickE', tapping(704, 119)],
    ['pickE', tapping(340, 200)],
    ['test_rilou', tapping(290, 318)],
    ['test_jas', tapping(206, 372)],
    ['test_liam', tapping(382, 222)],
    ['test_liam2', tapping(492, 352)],
    ['teacher2', tapping(410, 260)],
  ],
  scripts: { 0: standStill, 1: standStill },
});
