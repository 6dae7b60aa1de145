/** The teacher's eyes from afar. */
import { type ClipName, clip, masked, maskShape, type PartOptions, part, pictures, switching } from '../../../library/index.ts';
import { blinkAt, blinkEvery } from './looks.ts';

// Symbol38, Symbol39 and Symbol41 are the open, half shut and shut stages of a blink; Symbol37 and
// Symbol43 are alternatives, of which a clip gets one.
pictures({
  TeacherEyeBall: ['_384', 9, -9.3, { scale: [0.346, 0.361], flip: true }],
  Symbol37: ['_428', -25.9, -11.4, { scale: [0.2181, 0.2243] }],
  Symbol43: ['_432', -25.5, -11.4, { scale: [0.2181, 0.2243] }],
  Symbol38: ['_429', -25.9, -8.7, { scale: 0.1981 }],
  Symbol39: ['_430', -26.1, -8.7, { scale: 0.1981 }],
  Symbol41: ['_431', -28.3, -7.7, { scale: 0.1979 }],
});

/**
 * Two ellipses, 16 wide and 15.2 high, centred at x −15.2 and 15.2, y 4.2. The balls show only
 * inside them, so a ball moved far to one side is cut off at the rim.
 */
const openings = maskShape('M-23.2 4.2a8 7.6 0 1 0 16 0a8 7.6 0 1 0 -16 0M7.2 4.2a8 7.6 0 1 0 16 0a8 7.6 0 1 0 -16 0');
const ball = { scale: [0.78, 0.8], about: [-0.3, 0.1] } as const satisfies PartOptions;

/** Her eyes: they blink as those from near by do. */
export function eyes(name: ClipName, left: number, right: number, y: number, tense = false): void {
  const open = part('Symbol38', 0, 1.2, { inStep: 0 });
  const half = part('Symbol39', 0, 1.2, { inStep: 0 });
  // With `blinkAt` 22 the lids are half shut at 22, shut at 23 and 24, half shut at 25 and open
  // from 26. The balls' two ranges leave out just 23 and 24, so they must change along with the
  // lids' keys.
  clip(name, {
    frames: blinkEvery,
    layers: [
      switching({
        0: open,
        [blinkAt]: half,
        [blinkAt + 1]: part('Symbol41', -0.2, 1.3, { inStep: 0 }),
        [blinkAt + 3]: half,
        [blinkAt + 4]: open,
      }),
      masked(
        openings,
        [right, left].map((x) => part('TeacherEyeBall', x, y, ball).on([0, blinkAt], [blinkAt + 3, blinkEvery - 1])),
      ),
      tense ? part('Symbol43', -0.5, -1, { inStep: 0 }) : part('Symbol37', 0, -1, { inStep: 0 }),
    ],
  });
}

/** Straight ahead. */
eyes('fsfeer34', -14.6, 14.6, 4.7);
