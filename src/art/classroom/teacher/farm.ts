/** The farm lesson: the teacher with cow, pig and sheep, and with Liam's test. */
import { clip, part } from '../../../library/index.ts';
import type { Hand } from '../../cast/teacher/figure.ts';
import { asking, atHerHand, carrying, moved, praising, refusing, toward } from './gestures.ts';
import { speaks, waitsAt } from './speaking.ts';
import { loop, moods, waits } from './waiting.ts';

const cow = part('cow1', -20, -42, { scale: 0.195 });
const pig = part('pigacopy', -20, -39, { scale: 0.33 });
const sheep = part('sheepcopy', -18, -41, { scale: 0.46 });
const which = ['whichAnimTSound', 9] as const;

waits('Tchr_normalcopy2', 'Tchr_normal_tense_01', { right: carrying, held: cow });
speaks('Tchr_soundcopy2', {
  frames: 55,
  held: cow,
  gesture: asking(toward.everybody),
  says: which,
  caption: [23, 0, 9, 46, 54],
  ends: 'watIsDisCow',
});
speaks('Tchr_sound_syarilou_step222222222', {
  frames: 58,
  held: cow,
  gesture: praising(toward.rilou),
  says: ['yesTSound', 9],
  caption: [21, 0, 9, 49, 57],
  ends: waitsAt('normal_cow'),
});
speaks('Tchr_soundBrilliant', {
  frames: 32,
  held: cow,
  gesture: praising(toward.rilou),
  says: ['brilliantTSound', 6],
  caption: [6, 0, 6, 23, 31],
  ends: 'brillintRilou',
});

waits('Tchr_normalpig', 'Tchr_normalpigcopy', { right: carrying, held: pig });
clip('Tchr_normalpig_laugh', loop(moods.laughing, { right: carrying, held: pig }));
speaks('Tchr_soundpig', {
  frames: 58,
  held: pig,
  gesture: asking(toward.rilou),
  says: which,
  caption: [31, 0, 9, 49, 57],
  ends: 'watIsDisPig',
});
speaks('Tchr_soundpigno_step_02', {
  frames: 47,
  held: pig,
  gesture: refusing(toward.rilou),
  says: ['noTSound', 9],
  caption: [11, 0, 9, 38, 46],
  ends: waitsAt('normal_pig'),
});
speaks('Tchr_soundpiggood', {
  frames: 39,
  held: pig,
  gesture: praising(toward.liam),
  says: ['teacherGoodSound', 12],
  caption: [3, 0, 9, 30, 38],
  ends: 'goodLiam',
});

waits('Tchr_normalSheep', 'Tchr_tenselSheep', { right: carrying, held: sheep });
speaks('Tchr_soundSheep', {
  frames: 58,
  held: sheep,
  gesture: asking(toward.jas),
  says: which,
  caption: [35, 0, 9, 49, 57],
  ends: 'watIsDisSheep',
});
speaks('Tchr_soundNice', {
  frames: 58,
  held: sheep,
  gesture: praising(toward.jas),
  says: ['rightTeacherSound', 18],
  caption: [33, 0, 9, 49, 57],
  ends: 'niceJas',
});

const byItsEdge: Hand = [22, 24, -100, 'resting'];
const paper = part('fefefer', -26, 53, { scale: 1.06, turn: -104, pose: 0 });

clip('Tchr_normalcopy3', loop(moods.calm, { right: byItsEdge, held: paper }));

/** She reads the sheet, and holds it out to Liam. */
speaks('Tchr_thisfarmtest', {
  frames: 77,
  held: paper,
  says: [17, 56],
  caption: [9, 12, 17, 59, 65],
  gesture: (last) => ({
    head: {
      0: {},
      6: { ...atHerHand, facing: -0.6 },
      12: { ...atHerHand, facing: -0.3 },
      20: toward.liam,
      34: { ...toward.liam, nod: 0.9 },
      46: { ...toward.liam, nod: -0.2, tilt: 7 },
      64: toward.liam,
      [last]: {},
    },
    right: {
      0: moved(byItsEdge, 2, 22, 14),
      8: byItsEdge,
      14: byItsEdge,
      28: moved(byItsEdge, 40, 2, -10),
      58: moved(byItsEdge, 44, 0, -14),
      [last]: byItsEdge,
    },
    blink: 40,
  }),
  ends: 'liamTestpaper',
});
