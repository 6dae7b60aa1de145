/** What makes a party of the last screen: bunting, balloons and confetti. */
import { clip, figure, type Keys, moving, type Part, part, rest, shape } from '../../../library/index.ts';

const colours = ['#FF6FA5', '#FFC93C', '#45B4F2', '#86D44E', '#9A78EC'] as const;
const colourOf = (index: number) => colours[index % colours.length] as string;

/** Up and down, twice in a loop: half a second a beat, as the music has it. */
export const bouncing = (y: number, height: number): Keys => ({
  6: { y: y - height, ease: 1 },
  12: { y, ease: -1 },
  18: { y: y - height, ease: 1 },
  23: { y, ease: -1 },
});

/** How far the string of flags hangs down in its middle, where that is, and how far its ends are from there. */
const sag = 36;
const middle = 294;
const reach = 310;

/** A string of flags across the sky; it ends before the maker's mark. */
clip('partyFlags', {
  layers: [
    shape(`M${middle - reach}-2Q${middle} ${2 * sag - 2} ${middle + reach}-2`, {
      stroke: { colour: '#FFFFFF', width: 3.5 },
    }),
    Array.from({ length: 13 }, (_, index): Part => {
      const fromMiddle = (index - 6) / 6.5;
      const colour = colourOf(index);
      const fill = {
        linear: [-14, -6, 10, 34],
        stops: [
          [0, '#FFFFFF'],
          [0.4, colour],
        ],
      } as const;
      const slope = (Math.atan((-2 * sag * fromMiddle) / reach) * 180) / Math.PI;
      const flag = 'M-16-2H16Q12 15 3 30Q0 34-3 30Q-12 15-16-2Z';
      return shape(flag, fill, middle + reach * fromMiddle, sag * (1 - fromMiddle ** 2) - 2, { turn: slope });
    }),
  ],
});

/** A pointed hat with a bobble; it stands on the clip's origin. */
clip('partyHat', {
  layers: [
    shape('M0-50a7.5 7.5 0 1 0 0.1 0Z', {
      radial: [-2, -45, 0, 0, -42, 9],
      stops: [
        [0, '#FFFFFF'],
        [1, colours[1]],
      ],
    }),
    shape('M-16-8Q0 0 14.5-12L11-21Q0-13-12-18ZM-9-27Q0-23 8-30L5-38Q0-35-5-37Z', '#FFFFFF', 0, 0, { alpha: 0.85 }),
    shape('M-4-40Q0-45 4-40L18-3Q0 8-18-3Z', {
      linear: [-16, 0, 16, 0],
      stops: [
        [0, '#FF9CC2'],
        [0.5, colours[0]],
        [1, '#D93F7E'],
      ],
    }),
  ],
});

const knot = 'M-5 38L0 31L5 38Z';
const balloon = (index: number, x: number, y: number) => {
  const colour = colourOf(index);
  const fill = {
    radial: [-9, -13, 2, 0, 0, 40],
    stops: [
      [0, '#FFFFFF'],
      [0.42, colour],
      [1, colour],
    ],
  } as const;
  return shape(`M0-33C17-33 27-20 26-3C25 15 12 30 0 33C-12 30-25 15-26-3C-27-20-17-33 0-33Z${knot}`, fill, x, y);
};

/** Three balloons on their strings, swaying; they are tied on at the clip's origin. */
clip('partyBalloons', {
  frames: 90,
  layers: figure({
    front: part('partyBalloon', 0, 0, { pose: 0 }),
    left: part('partyBalloon', 0, 0, { pose: 1, turn: -16 }),
    right: part('partyBalloon', 0, 0, { pose: 2, turn: 17 }),
  }).smooth({
    front: { 45: { turn: 5 }, 89: rest },
    left: { 0: { turn: -17 }, 30: { turn: -11 }, 75: { turn: -19 }, 89: { turn: -17 } },
    right: { 0: { turn: 17 }, 38: { turn: 22 }, 80: { turn: 16 }, 89: { turn: 17 } },
  }),
});

const string = shape('M0 0C-5-28 5-52 0-92', { stroke: { colour: '#FFFFFF', width: 1.8 } });
clip('partyBalloon', {
  pages: [
    ['', balloon(0, 0, -128), string],
    ['', balloon(1, 0, -112), string],
    ['', balloon(2, 0, -106), string],
  ],
});

const fall = 96;

/** A piece of paper tumbles down past the whole stage. */
clip('partyPaper', {
  frames: fall,
  layers: moving(
    shape('M-4.5-7Q0-9 4.5-7V7Q0 9-4.5 7Z', '#FFFFFF', 0, -20),
    Object.fromEntries(
      Array.from({ length: 9 }, (_, step) => [
        Math.min(step * 12, fall - 1),
        {
          x: step % 2 ? 16 : -10,
          y: -20 + (520 * step) / 8,
          scale: [1, step % 2 ? -1 : 1] as const,
          turn: step * 45,
        },
      ]),
    ),
  ),
});

/** It rains confetti, without end: far off, and a few large pieces close by, which fall faster. */
function rain(name: 'partyConfetti' | 'partyConfettiNear', pieces: number, size: number): void {
  clip(name, {
    frames: fall,
    layers: Array.from({ length: pieces }, (_, index) => {
      const channel = (at: number) => Number.parseInt(colourOf(index).slice(at, at + 2), 16) / 255;
      return part('partyPaper', (index * 137 + 20) % 800, 0, {
        inStep: (index * 41) % fall,
        scale: size * (1 + (index % 4) * 0.2),
        tint: { multiply: [channel(1), channel(3), channel(5)] },
      });
    }),
  });
}
rain('partyConfetti', 54, 0.8);
rain('partyConfettiNear', 11, 1.3);
