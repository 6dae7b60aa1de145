/*
 * Builds the clip that shows Liam on his cushion, with one page for each mood label. Other clips
 * change his mood by label: once he has set down the lion or the rabbit, he is sent to 'normal'.
 * His shadow lies under the pages.
 */
import { clip, named, pages, part, standStill } from '../../../library/index.ts';
import { does } from './figure.ts';

const idle = does('liamAtRest');
const no = does('Mc_Liamnomalsetcopy');
/**
 * The three test-paper pages share this part and its instance name. It comes first on its page,
 * and so lies in front of his figure.
 */
const paper = named({ testPaperL: part('hitForSoundBnMusiccopy_1', -28.3, 20.7, { scale: [1.157, 1] }) });

/** Liam on his cushion. A waiting mood steps from frame to frame, so the three with the test paper keep their order. */
clip('Mc_Liamsit', {
  blend: 5,
  pages: [
    ['', idle],
    ['normal', idle],
    ['watch', does('Mc_Liamwatchcopy2')],
    ['tense', does('Mc_Liamtensecopy')],
    ['sobbing', does('Mc_Liamsobbingcopy')],
    ['laugh', does('Mc_Liamlaughcopy2')],
    ['clap', does('Mc_Liamclapcopy')],
    ['look_teacher', does('liamListens')],
    ['look_baby', does('Mc_Liamnomalsetlook_rilou')],
    ['look_jas', does('Mc_Liamnomalsetlook_jasmine')],
    ['gud_mrng', does('Mc_Liamsaygoodmor')],
    ['prayer', does('Mc_Liamprayeranime')],
    ['say_no', no],
    ['no', no],
    ['raise_hand', does('Mc_Liamnomalsetcopy2')],
    ['think', does('Mc_Liam_thinkinganime')],
    ['say_pig', does('Mc_LiamsayPig')],
    ['Dpig', does('Mc_Liamnomalsetcopy3')],
    ['ok1', does('Mc_Liamsayok')],
    ['normal_testPaper', paper, does('liamTakesPaper')],
    ['tense_testPaper', paper, does('Mc_Liamnomalsettecse')],
    ['sobbing_testPaper', paper, does('Mc_Liamnomalsetsob')],
    ['say_lion', does('Mc_Liamsaylion_step2')],
    ['Dlion', does('Mc_Liamnomalsetlion')],
    ['drop_rabbit', does('Mc_Liamnomalsetrabbit')],
    ['say_rabbit', does('Mc_Liamsayrabbit')],
    ['hurray', does('Mc_Liamyeahhcopy')],
    ['look_spin', does('liamWatchesWheel')],
    ['blank'],
  ],
  // The shadow's range ends one frame before 'blank', so that it goes away together with him.
  layers: (at) => [pages, part('shadow000copy', 9.5, 87, { scale: [0.88, 0.9] }).on([0, at.blank - 1])],
  scripts: { 0: standStill, 1: standStill },
});
