/** Vivo's eyes: lids, pupils that never leave the opening, brows that sink with the lids. */
import {
  type ClipName,
  clip,
  type Layers,
  masked,
  maskShape,
  type Pair,
  type Part,
  part,
  pictures,
  switching,
} from '../../../library/index.ts';

pictures({
  Symbol31: ['_86', -7.1, -4.3, { scale: 0.2 }],
  Symbol156: ['_382_1', -6.9, -6.6, { scale: [0.15, 0.144] }],
  Symbol162: ['_394_1', 14.9, -13.4, { scale: [0.206, 0.2], skew: [-8, 172] }],
  Symbol163: ['_395_1', -16.9, -10.6, { scale: 0.161 }],
  Symbol164: ['_396_1', -16.2, -11.1, { scale: 0.166 }],
});

type Lids = 'open' | 'half' | 'closed';
type Both = readonly [left: Part, right: Part];
export type Brows = Record<Lids, Both>;

const lids: Record<Lids, Both> = {
  open: [
    part('Symbol162', -22.9, 9.1, { scale: 1.18 }),
    part('Symbol162', 21.5, 2.6, { scale: [1.198, 1.215], skew: [-7.2, 172.8], about: [-0.1, 0.1] }),
  ],
  half: [
    part('Symbol163', -22.7, 8.7, { scale: 1.18 }),
    part('Symbol163', 20.7, 2.9, { scale: 1.286, skew: [-11, 171.2], about: [-0.1, 0.2] }),
  ],
  closed: [
    part('Symbol164', -22, 10.5, { scale: 1.18 }),
    part('Symbol164', 19.5, 3, { scale: 1.28, skew: [-16.2, 163.8], about: [-0.1, 0.1] }),
  ],
};

const [leftBrow, rightBrow] = [part('Symbol31', -27.9, -9.3, { scale: [0.863, 1] }), part('Symbol31', 12, -15.9)];
const soft: Brows = {
  open: [leftBrow, rightBrow],
  half: [leftBrow.by(0.6, 0.9), rightBrow.by(0.6, 0.9)],
  closed: [leftBrow.by(0.9, 2.5), rightBrow.by(0.9, 2.5)],
};

/** What is to be seen of the eyes between the lids. */
const openings = {
  open: maskShape(
    'M-8.2 1C-8.7-5.3-14.1-9.9-20.1-9.3-26.1-8.8-30.5-3.3-30 2.9-29.5 9.1-24.2 13.8-18.1 13.2-12.1 12.7-7.7 7.2-8.2 1Z' +
      'M7.3-3.8C7-10.3 11.8-15.7 17.9-15.9 24-16.1 29.2-11.1 29.5-4.6 29.7 1.8 25 7.2 18.9 7.4 12.7 7.6 7.5 2.6 7.3-3.8Z',
    -0.4,
    7.4,
  ),
  half: maskShape(
    'M-29.7 4.2C-32.9-10.9-9.2-13.8-8.6 1.6-12.6 5-25 6.5-29.7 4.2ZM30-2.6C30.3-19.3 4.1-18.4 6.7-1.8 11.7 1.1 25.4 .6 30-2.6Z',
    -0.3,
    10.5,
  ),
};

const leftPupil = part('Symbol156', -20.2, 8.6, { scale: 1.28 });
const rightPupil = part('Symbol156', 16.8, 2.4, { scale: 1.34 });
const ahead: Both = [leftPupil, rightPupil];

const moved = ([left, right]: Both, x: number, y: number): Both => [left.by(x, y), right.by(x, y)];

/** Both eyes, front to back. */
function look(state: Lids, pupils: Both, brows = soft): Layers {
  if (state === 'closed') return [brows[state], lids[state]];
  return [brows[state], masked(openings[state], pupils), lids[state]];
}

interface Gaze {
  frames: number;
  /** where she looks from a frame on: how far the pupils are from where they stand when she looks ahead */
  looks?: Readonly<Record<number, Pair>>;
  /** frames at which her lids begin to close */
  blinks?: readonly number[];
  brows?: Brows;
}

/** The lids frame by frame from the start of a blink. */
const blink: readonly Lids[] = ['half', 'half', 'half', 'closed', 'closed', 'closed', 'closed', 'half', 'half'];

export function eyes(name: ClipName, { frames, looks = {}, blinks = [4], brows }: Gaze): void {
  const lidsAt = (frame: number): Lids => blinks.map((start) => blink[frame - start]).find(Boolean) ?? 'open';
  const lists: Record<number, Layers> = {};
  let [x, y]: Pair = [0, 0];
  let before = '';
  for (let frame = 0; frame < frames; frame++) {
    [x, y] = looks[frame] ?? [x, y];
    const state = lidsAt(frame);
    const now = `${state} ${x} ${y}`;
    if (now !== before) lists[frame] = look(state, moved(ahead, x, state === 'half' ? 0.5 : y), brows);
    before = now;
  }
  clip(name, { frames, layers: switching(lists) });
}

/** She looks ahead. */
eyes('mirseleye_cat', { frames: 43 });
