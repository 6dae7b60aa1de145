import { clip, named, type PartOptions, part, standStill } from '../../../library/index.ts';
import { fromBelow, fromTheLeft, fromTheSide } from '../../shared/hands/hint-hand.ts';

const { hand1 } = named({ hand1: part('handCursor11', 0, 0, { about: [38, -7.6] }) });

/** The hand comes from below, as the child's own does; its fingertip taps on a point of the room, where the clip is placed mirrored. */
const tapping = (x: number, y: number, placement?: PartOptions) => hand1.at((925.6 - x) / 0.951, (y - 331.4) / 0.951, placement);

/** A small hand taps where something is to be picked up or put down; else there is none. */
clip('hand_step1', {
  pages: [
    [''],
    [''],
    ['drop_baby2', tapping(482, 336, fromBelow)],
    ['drop_baby3', tapping(308, 352, fromTheLeft)],
    ['pick_plate', tapping(330, 412, fromTheSide)],
    ['drop_plate', tapping(186, 232, fromTheLeft)],
    ['drop_clay1', tapping(322, 408, fromTheSide)],
    ['drop_clay2'],
    ['drop_clayPlate', tapping(186, 278, fromTheLeft)],
    ['give_cat2', tapping(520, 385, fromTheSide)],
    ['drop_cat2', tapping(584, 350, fromBelow)],
    ['drop_baby4', tapping(292, 280, fromTheLeft)],
    ['pick_train', tapping(492, 272, fromBelow)],
    ['drop_train', tapping(386, 408, fromTheSide)],
    ['drop_monkey2', tapping(138, 160)],
    ['give_cat1', tapping(590, 350, fromBelow)],
    ['give_baby2', tapping(484, 300, fromBelow)],
    ['give_baby3', tapping(338, 342, fromTheSide)],
  ],
  scripts: { 0: standStill, 1: standStill },
});
