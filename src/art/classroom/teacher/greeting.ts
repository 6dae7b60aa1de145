/** The teacher greets the class, and prays with it. */
import { part } from '../../../library/index.ts';
import { mouthAt } from '../../cast/teacher/head.ts';
import { shapes, voiced } from '../../cast/teacher/lips.ts';
import { type Hand, moved } from '../../cast/teacher/person.ts';
import { inLap } from '../../cast/teacher/seated.ts';
import { loopWithLeadIn, timedLoop } from '../../shared/gestures.ts';
import { saidOnce } from '../../shared/lip-sync.ts';
import { lips } from '../../shared/lips.ts';
import { toward, waving } from './gestures.ts';
import { type Bearing, sitting } from './seated.ts';
import { goesOn, speaks } from './talking.ts';

/** The greeting runs on into the next line, and so does her pose. */
const between: Bearing & { left: Hand } = { ...toward.liam, nod: 0.4, left: [76, -32, 150, 'open'] };

// Her last pose and left hand are those with which the next line, Tchr_goodmorncopy, opens. Both
// clips read them from the same constant, so change them there and not in one clip.
speaks('Tchr_goodmorn', {
  frames: 48,
  says: ['teacherGoodMorningSound', 14],
  caption: ['goodMorning', 9, 14, 44, 47],
  gesture: (last) => ({
    poses: {
      0: {},
      6: { nod: 0.4 },
      14: { ...toward.rilou, stretch: 1.02, nod: -0.2 },
      27: { ...toward.jas, tilt: -6 },
      38: toward.liam,
      [last]: between,
    },
    left: { 0: inLap, ...waving(11, 41), [last]: between.left },
    blink: 29,
  }),
  ends: goesOn('lets_pray'),
});

/**
 * Her raised finger while she asks them to listen: it comes up 6 beyond this at frame 13 and has
 * settled here by 32.
 */
const attention: Hand = [76, -36, 168, 'pointing'];
/**
 * Only the right hand gets the praying shape. The left turns to 'none' at the same frame 6, so one
 * drawing stands for both hands; move that frame in both tracks together.
 */
const folded: Hand = [7, 8, 0, 'praying'];

// The 0 comes after the spread on purpose: it overrides whatever the voiced track has there, so
// she smiles until the line starts at 14.
speaks('Tchr_goodmorncopy', {
  frames: 90,
  says: ['focusSound', 14],
  mouth: { ...voiced(['focusSound', 14]), 0: 'smiling' },
  caption: ['thinkOfAnimals', 9, 14, 75, 80],
  gesture: (last) => ({
    poses: {
      0: between,
      13: { stretch: 1.025, nod: -0.2 },
      28: toward.rilou,
      36: { ...toward.rilou, nod: 0.4 },
      46: { tilt: -5, nod: -0.3, stretch: 1.01 },
      60: toward.liam,
      72: { ...toward.liam, nod: 0.5, tilt: 6 },
      [last]: {},
    },
    left: {
      0: between.left,
      13: moved(attention, 0, -6),
      32: attention,
      // "think": she taps her temple
      44: [66, -72, 206, 'pointing'],
      48: [70, -70, 198, 'pointing'],
      52: [66, -72, 206, 'pointing'],
      63: between.left,
      76: moved(between.left, 2, 6, -12),
      [last]: inLap,
    },
    blink: 53,
  }),
  ends: 'letsPray',
});

/**
 * The lead-in takes frames 0 to 8, and the part that repeats runs from 9 to 57 (58 frames in all).
 * Its first and last poses are both bowed, so the repeat shows no jump, with the deepest nod
 * halfway at 33. Keep this above 6, since the hands have fixed keys at 5 and 6.
 */
const folding = 9;
const bowed: Bearing = { look: 'shut', nod: 0.5 };
// This mouth is placed once, at frame 0 of the praying clip, so the prayer's lip movements need no
// keys among those of her head and hands.
saidOnce('teacherPrayingMouth', lips.prayerSound, shapes);

/** She folds her hands, and then prays on and on. */
const praying = loopWithLeadIn(
  'teacherPraying',
  folding + 49,
  folding,
  sitting({
    poses: {
      0: {},
      5: { ...bowed, nod: 0.3 },
      [folding]: bowed,
      [folding + 24]: { ...bowed, nod: 0.7, tilt: -2.5, stretch: 1.014 },
      [folding + 48]: bowed,
    },
    mouth: { 0: part('teacherPrayingMouth', ...mouthAt, { scale: 0.75 }) },
    left: { 0: inLap, 5: [10, 18, -150, 'resting'], 6: [8, 14, -160, 'none'], [folding]: [7, 8, -170, 'none'] },
    right: { 0: inLap, 5: [10, 18, -150, 'resting'], 6: moved(folded, 0, 6), [folding]: folded },
  }),
);
timedLoop('Tchr_normal_PRAYER', 25, praying);
