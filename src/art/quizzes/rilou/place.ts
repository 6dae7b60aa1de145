/*
 * Gathers Rilou's clips into one clip with a page for each mood or line, picked by its label. It
 * stops on frames 0 and 1, both of which show `b1`, and so waits until it is sent to another
 * label. All her clips have the same place, scale and mirroring, and the shadow lies outside the
 * pages, so she stays on one spot whichever page is shown.
 */
import { type ClipName, clip, named, pages, part, standStill } from '../../../library/index.ts';

/** She stands between the link button in the corner and the nearest card. */
const X = 98;

/** One of her clips, mirrored so that she faces the cards. */
const does = (name: ClipName) => part(name, X, 116, { scale: 0.53, flip: true });

/**
 * `named` gives each part the child name it is found by. `msg1` and `msg2` come only with `b2`, on
 * the `ask_quest` page, and are listed before it to lie in front.
 */
const { b1, b2, b3, b4, b5, b6, b7, b8, b9, b10, b11, b12, msg1, msg2 } = named({
  b1: does('Babystnd34normalid_01'),
  b2: does('Babystnd34normalL_askoddmantestquestion_step2_01'),
  b3: does('Babystnd34laughID_01'),
  b4: does('Babystnd34clap_01'),
  b5: does('Babystndthumbsupanime_01'),
  b6: does('Babystnd34normalL_askoddmantestquestion_step_01'),
  b7: does('Babystnd34normalL_babysayawesome_step_01'),
  b8: does('Babystnd34normalL_babysaycorrect_01'),
  b9: does('baby34sitting_no_test'),
  b10: does('Babystnd34normalL_cammon_step_03_001'),
  b11: does('Babystnd34normalL_saywrong_step2'),
  b12: does('Babystnd34normalL_giveintrofortest2_step222'),
  msg1: part('texttest_expall_step2', 90, 84, { scale: 0.55, flip: true }),
  msg2: part('questionapper_02', 96, -32, { scale: 0.839 }),
});

/** Rilou in her two quizzes. */
clip('riloutest_petoddmanout_step2', {
  blend: 5,
  pages: [
    ['', b1],
    ['normal', b1],
    ['ask_quest', msg1, msg2, b2],
    ['laugh', b3],
    ['clap', b4],
    ['thumbs_up', b5],
    ['superb', b6],
    ['awesome', b7],
    ['correct', b8],
    ['no', b9],
    ['common', b10],
    ['wrong', b11],
    ['give_intro', b12],
  ],
  layers: [pages, part('shadow000_1', X + 2, 246, { scale: [0.62, 0.6] })],
  scripts: { 0: standStill, 1: standStill },
});
