/** The gate of the park: a fence and a sign on either side of the road. The jeep passes it at the start and at the end. */
import { clip, named, part, words } from '../../../library/index.ts';
import { lap, onGround, type Passing } from './perspective.ts';

/** The left half of the gate, its sign at the right end. */
clip('WOODENFANCES', { layers: [part('Bitmap88', 920, 0), part('parkFence', 0, 185)] });

/** The right half, about its middle. */
clip('Symbol146', { layers: part('WOODENFANCES', 0, 0, { flip: true, about: [550.5, 177] }) });

/** From the foot of the post by the road to the middle of the picture, and to the middle of the sign. */
const middle = { x: 513.5, y: -165 };
const sign = { x: 49, y: -264 };

/** A half of the gate about the foot of its post, on the left (−1) or right (1) of the road: entrance sign, then exit sign. */
function board(name: 'arch_exit' | 'arch_exitcopy2', side: -1 | 1): void {
  const fence = part('Symbol146', side * middle.x, middle.y, { flip: side < 0 });
  const line = (text: string, y: number, size: number) =>
    words(text, side * sign.x, sign.y + y, { size, colour: '#56271A', turn: side * -5 });
  clip(name, {
    pages: ['ENTRY', 'EXIT'].map((text) => ['', line(text, 14, 36)] as const),
    layers: [line('Wildlife Safari', -18, 20), fence],
    scripts: { 0: (clip) => clip.stop() },
  });
}
board('arch_exit', -1);
board('arch_exitcopy2', 1);

/** The jeep passes between the posts just after the lap has begun. */
const age = (frame: number) => frame - 5.5;

/** Each half's clip and its side of the road. The first pair comes into view; the second takes over and goes off into the distance. */
const halves = {
  gate1: ['archanime_01', -1],
  gate2: ['archanimecopy', 1],
  gate11: ['archanime_01copy', -1],
  gate22: ['archanimecopy2', 1],
} as const;

export const gateHandOver = 19;

export const gates = Object.entries(halves).map(([name, [symbol, side]], index): Passing => {
  const board = side < 0 ? named({ g1: part('arch_exit') }).g1 : named({ g2: part('arch_exitcopy2') }).g2;
  clip(symbol, { frames: lap, layers: onGround(board, { across: side * 335, age, reach: [1100, 354] }).layer });
  const [first, last] = index < 2 ? [0, gateHandOver - 1] : [gateHandOver, lap - 1];
  const layer = part(symbol, 0, 0, { inStep: first }).on([first, last]);
  named({ [name]: layer });
  return { layer, age };
});
