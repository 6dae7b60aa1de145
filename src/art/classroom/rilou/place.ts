/*
 * Gathers Rilou's clips on the rug into one clip, where a label picks what she does. Nearly all of
 * them come through `does`, which gives them one place and scale, so that she stays put from frame
 * to frame. Parts that several frames need are made once, ahead of the pages. The labels matter
 * beyond this clip: the thinking clip looks up `think1`, `think2` and `thinkB` to choose its
 * number of passes, so a renamed one would find none.
 */
import { clip, named, pages, part, standStill } from '../../../library/index.ts';
import { does } from './figure.ts';

const withTurtle = does('rilouAtRestWithTurtle');
const idle = does('rilouAtRest');
/**
 * One part serves all the laughing frames but `raise_laugh` and `end_laugh`; they look alike and
 * differ only by label.
 */
const laugh = does('baby34sittingHappy');
const clap = does('baby34sittingclapwidoutstar');
const { b1, dh, turtle } = named({
  b1: does('baby34sitting_thinks'),
  dh: does('baby34sitting_normalcopy2'),
  turtle: part('hitForSoundBnMusiccopy_1', -20, 24),
});
/**
 * For the three test paper frames the part moves from -20 to -35 and becomes 1.16 times as wide,
 * at the same height.
 */
const overPaper = turtle.at(-35, 24, { scale: [1.16, 1] });

/** Rilou on the rug: a frame for everything that she does there. The story goes on by which of her laughs and claps she is at. */
clip('Mc_baby34sitting_4', {
  blend: 5,
  pages: [
    ['', turtle, withTurtle],
    ['normal_turtle', turtle, withTurtle],
    ['tense_turtle', turtle, does('baby34sittingtensewacthcopy')],
    ['sobbing_turtle', turtle, does('baby34sittingsobbingcopy')],
    ['normal', idle],
    ['watch', does('baby34sittingwacth')],
    ['tense', does('baby34sittingtensewacth')],
    ['sobbing', does('baby34sittingsobbing')],
    ['cry'],
    ['laugh', laugh],
    ['laugh1', laugh],
    ['laugh2', laugh],
    ['laugh3', laugh],
    ['laugh4', laugh],
    ['laugh5', laugh],
    ['laughL', laugh],
    ['clap', clap],
    ['clap1', clap],
    ['clap2', clap],
    ['gud_mrng', does('baby34sitting_goodmorning')],
    ['look_teacher', does('rilouListens')],
    ['prayer', does('Babystnd34prayer')],
    ['c_teacher', does('baby34sitting_Seeteacher')],
    ['say_turtle', does('baby34sitting_yes')],
    ['think1', b1],
    ['think2', b1],
    ['thinkB', b1],
    ['raise_hand', does('baby34sitting_Raise')],
    ['say_cow', does('baby34sitting_cow')],
    ['Dcow', dh],
    ['say_my_piggy', does('baby34sitting_mypiggy')],
    ['ok1', does('baby34sitting_ok')],
    ['say_leopard', does('baby34sitting_Leopard')],
    ['raise_laugh', does('baby34sitting_Raisecopy')],
    ['say_elephant', does('baby34sitting_Elephant')],
    ['Delephant', does('baby34sitting_normalcopy4')],
    ['drop_dog', does('baby34sitting_normaldog')],
    ['DstickE', does('baby34sitting_normalcopy5')],
    ['laugh_stickE', laugh],
    ['say_parrot', does('baby34sitting_parrot')],
    ['Dbook', does('baby34sitting_normalcopy6')],
    ['tense_book', does('baby34sitting_lookteacherwithbook')],
    ['say_sorry', does('baby34sitting_parrotcopy')],
    ['no', does('baby34sitting_no')],
    ['DtestPaper', does('rilouTakesPaper')],
    ['normal_testPaper', overPaper, does('baby34sitting_normal_withpapercopy')],
    ['tense_testPaper', overPaper, does('baby34sitting_normal_withpaper_02')],
    ['sobbing_testPaper', overPaper, does('baby34sitting_sob_withpaper_')],
    ['yes_teacher', does('baby34sitting_yes1')],
    ['hurray', does('baby34sitting_normalhurry')],
    ['end_laugh', does('baby34sittinglaugh')],
    ['look_spin', does('rilouWatchingWheel')],
    ['blank'],
  ],
  // Listed after `pages`, the shadow lies behind her. Its range follows the label `blank`, so
  // pages put in before that get the shadow without a change here, while one put after it would
  // not.
  layers: (at) => [pages, part('shadow000_1', -23, 75, { scale: [1.05, 1.15] }).on([0, at.blank - 1])],
  scripts: { 0: standStill, normal_turtle: standStill },
});
