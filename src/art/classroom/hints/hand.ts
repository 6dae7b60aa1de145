import { clip, named, type PartOptions, part, standStill } from '../../../library/index.ts';

const { hand1 } = named({ hand1: part('handCursor11', 0, 0, { scale: 0.861, about: [38, -7.6] }) });

/** The fingertip taps on a point of the room, where the clip is placed mirrored. The hand comes from the lower right. */
const tapping = (x: number, y: number, placement?: PartOptions) => hand1.at(962.6 - x, y - 362.4, placement);
const fromTheLeft = { flip: true };
const fromBelow = { turn: -45 };
const fromTheSide = { turn: 30 };

/** A small hand taps where something is to be pressed, picked up or put down; else there is none. */
clip('hand_step2', {
  pages: [
    [''],
    [''],
    ['drop_jas2', tapping(165, 375)],
    ['drop_baby2', tapping(278, 322)],
    ['drop_liam2', tapping(532, 348)],
    ['pick_turtle', tapping(276, 310)],
    ['drop_turtle', tapping(276, 310)],
    ['drop_turtle1', tapping(352, 412, fromTheSide)],
    ['open_door1', tapping(415, 172)],
    ['drop_teacher2', tapping(382, 282)],
    ['baby2', tapping(276, 330)],
    ['jas2', tapping(180, 385)],
    ['liam2', tapping(524, 350)],
    ['pick_toy12', tapping(572, 186)],
    ['drop_toy', tapping(595, 420, fromTheSide)],
    ['pick_toy11', tapping(84, 214, fromTheLeft)],
    ['pick_stickL', tapping(586, 136, fromTheLeft)],
    ['pick_stickT', tapping(652, 108, fromBelow)],
    ['pick_stickE', tapping(706, 134)],
    ['pickE', tapping(341, 166, fromTheLeft)],
    ['test_rilou', tapping(301, 312)],
    ['test_jas', tapping(216, 367)],
    ['test_liam', tapping(366, 222)],
    ['test_liam2', tapping(484, 352)],
    ['teacher2', tapping(410, 260)],
  ],
  scripts: { 0: standStill, 1: standStill },
});
