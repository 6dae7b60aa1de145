import { beforeEach, expect, test, vi } from 'vitest';
import type { Stage } from '../stage/stage.ts';
import { forwardPointer } from './pointer.ts';

const listeners: Record<string, (event: object) => void> = {};
const addEventListener = (kind: string, listener: (event: object) => void) => {
  listeners[kind] = listener;
};

beforeEach(() => vi.stubGlobal('addEventListener', addEventListener));

type Touch = [time: number, finger: number, what: 'down' | 'move' | 'up', x: number];

/** The palm lands after nine seconds. */
const palm: Touch[] = [
  [9000, 2, 'down', 700],
  [9010, 2, 'move', 690],
  [9020, 2, 'up', 690],
];

/** What takes the pointer at these places; at 200 lies the ball, which a press picks up. */
const buttons: Record<number, string> = { 100: 'BtnPlay', 110: 'BtnZTQ' };

test.each<[string, before: Touch[], after: Touch, heard: string]>([
  ['holds a button', [[0, 1, 'down', 100]], [9999, 1, 'up', 100], 'press 100, release 100'],
  ['rests on the logo', [[0, 1, 'down', 110]], [9999, 1, 'up', 110], 'press 110, press 700, release 690'],
  ['holds the ball', [[0, 1, 'down', 200]], [9999, 1, 'move', 300], 'press 200, move 300'],
  [
    'moves the ball that another one has picked up',
    [
      [0, 3, 'down', 200],
      [10, 3, 'up', 200],
      [20, 1, 'down', 300],
      [8000, 1, 'move', 400],
    ],
    [9999, 1, 'move', 500],
    'press 200, release 200, press 300, move 400, move 500',
  ],
  [
    'rests at the edge while the ball is carried',
    [
      [0, 3, 'down', 200],
      [10, 3, 'up', 200],
      [20, 1, 'down', 790],
      [8000, 1, 'move', 792],
    ],
    [9999, 1, 'up', 790],
    'press 200, release 200, press 790, move 792, press 700, move 690, release 690',
  ],
  [
    'slides about with nothing',
    [
      [0, 1, 'down', 300],
      [8999, 1, 'move', 400],
    ],
    [9999, 1, 'move', 500],
    'press 300, press 700, release 690',
  ],
])('a finger that %s, and a palm', (_, before, after, expected) => {
  const heard: string[] = [];
  let isCarrying = false;
  const stage = {
    on: () => {},
    held: undefined as object | undefined,
    press({ x }: { x: number }) {
      heard.push(`press ${x}`);
      isCarrying ||= x === 200;
      this.held = buttons[x] ? { name: buttons[x] } : undefined;
    },
    move: ({ x }: { x: number }) => heard.push(`move ${x}`),
    release: ({ x }: { x: number }) => heard.push(`release ${x}`),
    leave: () => {},
  };
  const stagePoint = (x: number, y: number) => ({ x, y });
  forwardPointer({ addEventListener } as never, stage as unknown as Stage, stagePoint, () => isCarrying);
  for (const [timeStamp, pointerId, what, clientX] of [...before, ...palm, after]) {
    const event = { timeStamp, pointerId, clientX, clientY: 0, button: 0, pointerType: 'touch', isPrimary: pointerId === 1 };
    listeners[`pointer${what}`]?.(event);
  }
  expect(heard.join(', ')).toBe(expected);
});
