/** The teacher greets the class, and prays with it. */
import { part } from '../../../library/index.ts';
import { mouthAt, mouths } from '../../cast/teacher/head.ts';
import { lengthOf, saying, voiced } from '../../cast/teacher/lips.ts';
import { type Bearing, type Hand, inLap, moved } from '../../cast/teacher/rig.ts';
import { sitting } from '../../cast/teacher/seated.ts';
import { loopWithLeadIn, timedLoop } from '../../shared/gestures.ts';
import { toward, waving } from './gestures.ts';
import { goesOn, speaks } from './talking.ts';

/** The greeting runs on into the next line: so do her pose and, for a few ticks, her voice. */
const between: { head: Bearing; hand: Hand } = { head: { ...toward.liam, nod: 0.6 }, hand: [76, -32, 150, 'open'] };
const [greeting, greetsAt] = [48, 14];
const heard = greeting - 1 - greetsAt;

speaks('Tchr_goodmorn', {
  frames: greeting,
  says: ['teacherGoodMorningSound', greetsAt],
  caption: [0, 9, 14, 40, 45],
  gesture: (last) => ({
    head: {
      0: {},
      6: { nod: 0.6 },
      14: { ...toward.rilou, rise: 2, nod: -0.3 },
      27: { ...toward.jas, tilt: -6 },
      38: toward.liam,
      [last]: between.head,
    },
    left: { 0: inLap, ...waving(11, 41), [last]: between.hand },
    blink: 29,
  }),
  ends: goesOn('lets_pray'),
});

const attention: Hand = [76, -36, 168, 'pointing'];
const folded: Hand = [7, 8, 0, 'praying'];

speaks('Tchr_goodmorncopy', {
  frames: 90,
  says: ['focusSound', 14],
  mouth: {
    ...voiced(['focusSound', 14], 89),
    0: saying('teacherGoodMorningSound', heard),
    [lengthOf('teacherGoodMorningSound') - heard]: mouths.smiling(),
  },
  caption: [1, 9, 14, 75, 80],
  gesture: (last) => ({
    head: {
      0: between.head,
      13: { rise: 2.5, nod: -0.4 },
      28: toward.rilou,
      36: { ...toward.rilou, nod: 0.7 },
      46: { tilt: -5, nod: -0.5, rise: 1 },
      60: toward.liam,
      72: { ...toward.liam, nod: 0.8, tilt: 6 },
      [last]: {},
    },
    left: {
      0: between.hand,
      13: moved(attention, 0, -6),
      32: attention,
      // "think": she taps her temple
      44: [66, -72, 206, 'pointing'],
      48: [70, -70, 198, 'pointing'],
      52: [66, -72, 206, 'pointing'],
      63: between.hand,
      76: moved(between.hand, 2, 6, -12),
      [last]: inLap,
    },
    blink: 53,
  }),
  ends: 'letsPray',
});

const folding = 9;
const bowed: Bearing = { look: 'shut', nod: 0.8 };
const murmuring = () => ({ 0: part('lipstulkanew___', ...mouthAt, { scale: 0.75 }) });

/** She folds her hands, and then prays on and on. */
const praying = loopWithLeadIn(
  'teacherPraying',
  folding + 49,
  folding,
  sitting(folding + 49, {
    head: {
      0: {},
      5: { ...bowed, nod: 0.5 },
      [folding]: bowed,
      [folding + 24]: { ...bowed, nod: 1.1, tilt: -2.5, rise: 1.4 },
      [folding + 48]: bowed,
    },
    mouth: murmuring(),
    left: { 0: inLap, 5: [10, 18, -150, 'resting'], 6: [8, 14, -160, 'none'], [folding]: [7, 8, -170, 'none'] },
    right: { 0: inLap, 5: [10, 18, -150, 'resting'], 6: moved(folded, 0, 6), [folding]: folded },
  }),
);
timedLoop('Tchr_normal_PRAYER', 25, praying);
