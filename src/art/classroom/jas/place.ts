/*
 * Gathers Jas's clips into one character clip, in which a label picks the page to show. The page
 * clips play by themselves while this one stands still, so the story moves her by sending her to a
 * label. The order of the pages matters, because the layers below are switched on by ranges of
 * frames.
 */
import { clip, named, pages, part, standStill } from '../../../library/index.ts';
import { shadow } from './figure.ts';

const idle = part('jasAtRest');
const laughing = part('zorvahappysitting');
const listening = part('jasListens');

/** The frames before and between some others, which are given in their order. */
const between = (...others: readonly number[]) =>
  others.map((frame, index) => [(others[index - 1] ?? -1) + 1, frame - 1] as const);

/** Jas at her place on the rug: each frame holds one thing that she does. */
clip('Mc_zorvasitting', {
  blend: 5,
  pages: [
    ['', idle],
    ['normal', idle],
    ['watch', part('zorvanormalsitting_watch')],
    ['tense', part('zorvawatchtensesitting')],
    ['sobbing', part('zorvasobbingsitting')],
    ['laugh', laughing],
    ['laugh1', laughing],
    ['clap', part('zorvaclapsitting')],
    ['gud_mrng', part('zorvanormalsittinggoodmor')],
    ['look_teacher', listening],
    ['look_baby', listening],
    ['look_liam', part('zorvanormalsittingcopy3')],
    ['prayer', part('zorvaprayer')],
    ['say_no', part('zorvaino')],
    ['think', part('zorvathinks')],
    ['say_sheep', part('zorvanormalsittingSheep')],
    ['Dsheep', part('zorvanormalsittingSheepcopy')],
    ['drop_mouse', part('zorvanormalsittingmouse')],
    ['ok1', part('zorvanormalsittingok')],
    ['say_tiger', part('zorvanormalsittingtiger')],
    ['Dtiger', part('zorvanormalsitting_placetiger_step2')],
    ['normal_testPaper', part('jasTakesPaper')],
    ['tense_testPaper', part('zorvanormalsitting_tense')],
    ['sobbing_testPaper', part('zorvanormalsitting_sob')],
    ['look_spin', part('jasWatchesWheel')],
    ['say_black_rabbit', part('zorvanormalsittingrabbit')],
    ['hurray', part('zorvahurray')],
    ['raise_hand', part('zorvanormalsitting_lookfrient_01')],
    ['blank'],
  ],
  // The tap area covers frames 21 to 23, so the three test paper pages must stay together. For the
  // shadow, `between(16, 17, 20, 28)` gives 0 to 15, 17 to 16, 18 to 19 and 21 to 27; the second
  // range is empty, as `drop_mouse` follows `Dsheep` directly. The clips left out draw a shadow of
  // their own, and would otherwise show two.
  layers: (at) => [
    named({
      testPaperJ: part('hitForSoundBnMusiccopy_1', -44.2, 25.5, { scale: [1.157, 1] }).on([
        at.normal_testPaper,
        at.sobbing_testPaper,
      ]),
    }),
    pages,
    // when she shuffles over to a board, she takes her shadow along
    shadow.on(...between(at.Dsheep, at.drop_mouse, at.Dtiger, at.blank)),
  ],
  scripts: { 0: standStill, 1: standStill },
});
