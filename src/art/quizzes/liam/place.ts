import { type ClipName, clip, named, pages, part, standStill } from '../../../library/index.ts';

/** He stands between the link button in the corner and the nearest card. */
const X = 102;

/** One of his clips, mirrored so that he faces the cards. */
const does = (name: ClipName) => part(name, X, 122.7, { scale: 1.05, flip: true });

const { l1, l2, l3, l4, l5, l6, l7, l8, l9, l10, msg1, msg2 } = named({
  l1: does('liamWatching'),
  l2: does('Mc_Liamaskquestion_test'),
  l3: does('Mc_Liamsuperb_step2_01'),
  l4: does('Mc_Liamsaycorrect_step2_01'),
  l5: does('Mc_Liamsuperb_step2_01copy'),
  l6: does('Mc_Liamnomalset_1'),
  l7: does('Mc_Liamwrong_01'),
  l8: does('Mc_Liamlaugh_withoutbino_01'),
  l9: does('Mc_Liamclap_02'),
  l10: does('Mc_Liamintrooftest2_step_02'),
  msg1: part('texttest_expall_step2', X - 8, 68, { scale: 0.55, flip: true }),
  msg2: part('questionapper', X - 11, -80),
});

/** Liam in his two quizzes. */
clip('test_li', {
  blend: 5,
  pages: [
    ['', l1],
    ['normal', l1],
    ['ask_quest', msg2, msg1, l2],
    ['superb', l3],
    ['correct', l4],
    ['awesome', l5],
    ['no', l6],
    ['wrong', l7],
    ['laugh', l8],
    ['clap', l9],
    ['give_intro', l10],
  ],
  layers: [pages, part('shadow000_1', X - 4.2, 235.5, { scale: [0.66, 0.6] })],
  scripts: { 0: standStill, 1: standStill },
});
