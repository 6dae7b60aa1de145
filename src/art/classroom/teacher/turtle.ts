/** The teacher is given Rilou's clay turtle. */
import { clip, gone, part, smooth, still } from '../../../library/index.ts';
import { scriptedLips } from '../../cast/teacher/lips.ts';
import { moved, onPalm, toyShade } from '../../cast/teacher/person.ts';
import { inLap } from '../../cast/teacher/seated.ts';
import { finish } from '../../shared/scripts.ts';
import { teacherSays } from '../captions/lines.ts';
import { atHerHand, carrying, receiving, toward } from './gestures.ts';
import { loop, moods } from './moods.ts';
import { sitting } from './seated.ts';
import { popping, speaks } from './talking.ts';

const turtle = part('brownclay', -24, -31, { scale: 1.22, flip: true, pose: 10 });
/** It is flatter than the other toys. */
const shade = toyShade.by(0, 24, { scale: [1, 0.62] });
const held = moved(carrying, 4, -8, -3);
const listening = { ...toward.rilou, lean: -2 };
/**
 * The frames between which the clip repeats. Pose, hand and caption are the same at both, so the
 * jump back doesn't show. It adds 53 - 6 = 47 ticks, and frame 59 is reached at tick 106.
 */
const [talkAgain, talked] = [6, 53];

/** She thanks Rilou and asks what it is. The line is long: the middle of the clip runs twice, and her mouth runs on. */
clip('Tchr_sound', {
  frames: 60,
  labels: { talkAgain: talkAgain, b1: 7 },
  layers: [
    popping(teacherSays.thankYou, [0, 6, 53, 59]),
    sitting({
      poses: {
        0: {},
        [talkAgain]: atHerHand,
        14: { ...toward.rilou, tilt: -6, stretch: 1.015 },
        26: { ...toward.rilou, nod: 0.5 },
        38: { ...toward.rilou, nod: -0.1, tilt: 4 },
        46: { ...atHerHand, tilt: 5 },
        [talked]: atHerHand,
        59: listening,
      },
      right: {
        0: receiving,
        [talkAgain]: held,
        22: moved(held, -10, -4, 5),
        40: moved(held, -5, -2, -3),
        [talked]: held,
        59: carrying,
      },
      ...onPalm(turtle, shade),
      mouth: scriptedLips(),
      blink: 30,
    }),
  ],
  scripts: {
    // The second pass comes through here too. Starting voice and lips again would cut into the
    // thanks that are still running.
    [talkAgain]: (self, game) => {
      if (self.pass > 1) return;
      game.playSound('teacherThankuSound');
      self.child('lips').playFrom('teacherThankuSound');
    },
    // Jumps back on the first pass alone; on the second the clip runs on to its end, where the
    // callback is made.
    [talked]: (self) => {
      if (self.pass === 1) self.repeatFrom('talkAgain');
    },
    59: finish('whichAnimal1'),
  },
});

const [frames, , breath, mouth] = moods.calm;
// Starts from the bearing and the hand with which the thanks end, so she passes into waiting
// without a jerk.
clip(
  'Tchr_normalcopy4',
  loop([frames, listening, { ...listening, stretch: breath.stretch, tilt: -5 }, mouth], {
    right: carrying,
    ...onPalm(turtle, shade),
  }),
);

/**
 * The clay is a layer of its own here, not a thing on her palm, because it has to leave her hand.
 * It starts from the place of `carrying`, where her hand rests until frame 9; change these times
 * together with those of the right hand below.
 */
const setDown = {
  clay: smooth(turtle.by(carrying[0], carrying[1]), {
    9: still,
    14: { x: 56, y: -36, scale: 1 },
    18: { x: 96, y: -82, scale: 0.78 },
    21: { x: 114.7, y: -80.9, scale: 0.69 },
  }),
  // she lifts it off her cardigan
  shade: smooth(shade.by(carrying[0], carrying[1]), { 9: still, 12: { alpha: 0 }, 13: gone }),
};

/** "Good": she sets it down on the cupboard behind her. */
speaks('Tchr_soundcopy', {
  frames: 32,
  says: ['teacherGoodSound', 6],
  caption: ['good', 0, 6, 23, 31],
  beside: setDown,
  // The hand lets go between frames 13 and 14, as the clay reaches its first point. On the way
  // back to her lap `sitting` adds a key of its own: from 21 to 31 the swing falls at 21 + 10 *
  // 0.55 = 26.5, rounded to frame 27.
  gesture: (last) => ({
    poses: {
      0: listening,
      5: { ...listening, nod: -0.2 },
      10: { ...listening, nod: 0.7 },
      19: { ...toward.liam, nod: -0.1, lean: 5 },
      22: toward.liam,
      [last]: {},
    },
    right: {
      0: carrying,
      9: carrying,
      13: [64, -2, -15, 'carrying'],
      14: [62, 0, 175, 'opening'],
      18: [78, -50, 135, 'open'],
      21: [88, -54, 120, 'open'],
      [last]: inLap,
    },
  }),
  ends: 'teaherSaidGoodH',
});
