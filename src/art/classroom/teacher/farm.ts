/** The farm lesson: the teacher with cow, pig and sheep, and with Liam's test. */
import { clip, type Part, part } from '../../../library/index.ts';
import { type Hand, moved, onPalm } from '../../cast/teacher/person.ts';
import { received } from '../../shared/receiving.ts';
import { asking, atHerHand, carrying, praising, refusing, toward } from './gestures.ts';
import { loop, moods, waits, waitsFor } from './moods.ts';
import type { Acting } from './seated.ts';
import { speaks, speaksOfToy, unvoiced, waitsAt } from './talking.ts';

/**
 * The waiting loops and the spoken lines below share these three parts, so a change of offset or
 * scale moves a toy in both, and it keeps its place on her palm when one clip gives way to the
 * next.
 */
const cow = part('cow1', -29, -45, { scale: 0.21 });
const pig = part('pigacopy', -28.5, -43, { scale: 0.365 });
const sheep = part('sheepcopy', -26.5, -46, { scale: 0.52 });

// The look to the left shows only in the calm loop: the tense mood brings its own look, which is
// spread later and wins.
waits('Tchr_normalcopy2', 'Tchr_normal_tense_01', { right: carrying, ...onPalm(cow), look: 'left' });
// The names stand in a fixed order: the clip that chooses, then calm, concerned and impatient.
waitsFor('liam2', ['teacherHasPig', 'Tchr_normalpig', 'teacherCaresWithPig', 'Tchr_normalpigcopy'], {
  right: carrying,
  ...onPalm(pig),
});
waitsFor('jas2', ['teacherHasSheep', 'Tchr_normalSheep', 'teacherCaresWithSheep', 'Tchr_tenselSheep'], {
  right: carrying,
  ...onPalm(sheep),
  look: 'left',
});
clip('Tchr_normalpig_laugh', loop(moods.laughing, { right: carrying, ...onPalm(pig) }));

/**
 * Take these objects as they are. The gestures compare with toward.liam by identity, so a spread
 * copy would lose the hand movements meant for Liam.
 */
const { everybody, rilou, jas, liam } = toward;

speaksOfToy('Tchr_soundcopy2', 55, cow, asking(everybody), ['whichAnimTSound', 9], 'whichAnimal', 'watIsDisCow');
speaksOfToy('Tchr_sound_syarilou_step222222222', 58, cow, praising(rilou), ['yesTSound', 9], 'yes', waitsAt('normal_cow'));
// The shortest of the praises: with its last frame at 31 her nods stop at 21 (31 - 10) instead of
// 27, which leaves room for the tilt at 24.
speaksOfToy('Tchr_soundBrilliant', 32, cow, praising(rilou), ['brilliantTSound', 6], 'brilliant', 'brillintRilou');

speaksOfToy('Tchr_soundpig', 58, pig, asking(rilou), ['whichAnimTSound', 9], 'whichAnimal', 'watIsDisPig');
// The refusing gesture starts its "no, no" lips at a fixed frame 9, so the sound has to start at 9
// too.
speaksOfToy('Tchr_soundpigno_step_02', 47, pig, refusing(rilou), ['noTSound', 9], 'no', waitsAt('normal_pig'));
// Liam's turn is positive, so the pig is held well out to him (20 along), while for Rilou it only
// tips by 6 * -0.9 = -5.4.
speaksOfToy('Tchr_soundpiggood', 39, pig, praising(liam), ['teacherGoodSound', 12], 'good', 'goodLiam');

speaksOfToy('Tchr_soundSheep', 58, sheep, asking(jas), ['whichAnimTSound', 9], 'whichAnimal', 'watIsDisSheep');
speaksOfToy('Tchr_soundNice', 58, sheep, praising(jas), ['rightTeacherSound', 18], 'nice', 'niceJas');

const byItsEdge: Hand = [3, 25, -150, 'resting'];
const heldOut: Hand = [88, 4, -162, 'resting'];
const paper = part('fefefer', -3, 54, { scale: 1.023, turn: -147, pose: 0 });
/** A sheet is held by its edge, between her hand and her cuff. */
const holding = (shows: Part) =>
  ({
    inFront: ['rightHand'],
    things: { paper: { shows, on: 'rightHand', behind: 'rightHand' } },
  }) as const satisfies Partial<Acting>;

// No fourth name is given, so no impatient loop is made for the test.
waitsFor('liam2', ['teacherHasTest', 'Tchr_normalcopy3', 'teacherCaresWithTest'], {
  right: byItsEdge,
  look: 'right',
  ...holding(paper),
});

/** She takes the sheet, reads it, and holds it out to Liam. */
speaks('Tchr_thisfarmtest', {
  frames: 77,
  holding: holding(paper.on([received, 76])),
  mouth: unvoiced(17, 56),
  caption: ['farmTest', 12, 17, 59, 65],
  // The hand keeps the sheet by its edge until 14, while she looks down at it, holds it out from
  // 28 to 56, as long as her mouth moves, and then draws it back. The last frame has the look and
  // the hand of the calm loop with the test, so that loop can follow without a jump.
  gesture: (last) => ({
    poses: {
      0: {},
      6: { ...atHerHand, turn: -0.6 },
      12: { ...atHerHand, turn: -0.3 },
      20: toward.liam,
      34: { ...toward.liam, nod: 0.5 },
      46: { ...toward.liam, nod: -0.1, tilt: 7 },
      64: toward.liam,
      [last]: { look: 'right' },
    },
    right: {
      0: byItsEdge,
      14: byItsEdge,
      21: [44, 38, -168, 'resting'],
      28: heldOut,
      56: moved(heldOut, 3, -3, -4),
      66: [44, 38, -168, 'resting'],
      [last]: byItsEdge,
    },
    blink: 40,
  }),
  ends: 'liamTestpaper',
});
