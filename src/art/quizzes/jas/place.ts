/*
 * Gathers Jas's clips into one clip whose labelled pages each show a mood or a line of hers. Her
 * figures go through one helper that puts them on the same spot, so a change of page doesn't shift
 * her. The shadow is a layer beside the pages, listed after them, and so stays under her whichever
 * page is shown.
 */
import { type ClipName, clip, named, pages, part, standStill } from '../../../library/index.ts';

/** Where she stands: on the ground, between the link button in the corner and the cards. */
const [X, ground] = [-13, 90];

const does = (name: ClipName) => part(name, X, ground, { scale: 0.84, about: [-4.7, 150.1] });

/**
 * Made once and named before the pages list them, because j1 serves two pages, the one with the
 * empty label and 'normal'.
 */
const { j1, j2, j3, j4, j5, j6, j7, j8, j9, j10, msg1, msg2 } = named({
  j1: does('jasWatching'),
  j2: does('J_test_talk'),
  j3: does('J_test_talk_superb_step2222'),
  j4: does('J_test_talk_correct_step2222'),
  j5: does('J_test_talk_awesome_step2222'),
  j6: does('J_test_no_01'),
  j7: does('J_laughcopy'),
  j8: does('J_clapp_01'),
  j9: does('J_test_talkgivetest2intro_step222'),
  j10: does('J_test_talkwrong_step22222222'),
  msg1: part('texttest_expall_step2', X + 9, -76, { scale: 0.55 }),
  msg2: part('questionapper_jasmine_step2', X + 3, -191, { scale: 0.814, flip: true }),
});

/** Jas in her two quizzes. */
clip('Jasmine_test_exp', {
  blend: 5,
  pages: [
    ['', j1],
    ['normal', j1],
    ['ask_quest', msg2, msg1, j2],
    ['superb', j3],
    ['correct', j4],
    ['awesome', j5],
    ['wrong', j10],
    ['no', j6],
    ['laugh', j7],
    ['clap', j8],
    ['give_intro', j9],
  ],
  layers: [pages, part('shadow000_1', X, ground - 3, { scale: [0.58, 0.55] })],
  scripts: { 0: standStill, 1: standStill },
});
