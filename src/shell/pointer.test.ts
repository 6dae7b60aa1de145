import { beforeEach, expect, test, vi } from 'vitest';
import type { Stage } from '../stage/stage.ts';
import { forwardPointer } from './pointer.ts';

const listeners: Record<string, (event: object) => void> = {};
const addEventListener = (kind: string, listener: (event: object) => void) => {
  listeners[kind] = listener;
};

beforeEach(() => vi.stubGlobal('addEventListener', addEventListener));

type Touch = [time: number, finger: number, what: 'down' | 'move' | 'up', x: number];

/** What takes the pointer at these places. At 200 lies the ball, which a press picks up, and at 600 sits Vivo, who wants it. */
const buttons: Record<number, string> = { 100: 'BtnPlay', 110: 'BtnZTQ', 120: 'BtnSetting' };
const [palm, vivo] = [700, 600];

/** What the stage hears of such events. */
function heardOf(events: { type: string }[]): string {
  const heard: string[] = [];
  let isCarrying = false;
  const stage = {
    on: () => {},
    held: undefined as object | undefined,
    thingAt: ({ x }: { x: number }) => (buttons[x] ? { name: buttons[x] } : undefined),
    press({ x }: { x: number }) {
      heard.push(`press ${x}`);
      isCarrying = x === 200 || (isCarrying && x !== vivo);
      this.held = this.thingAt({ x });
    },
    move: ({ x }: { x: number }) => heard.push(`move ${x}`),
    release: ({ x }: { x: number }) => heard.push(`release ${x}`),
    leave: () => {},
  };
  const stagePoint = (x: number, y: number) => ({ x, y });
  forwardPointer({ addEventListener, contains: () => true } as never, stage as unknown as Stage, stagePoint, () => isCarrying);
  for (const event of events) listeners[event.type]?.({ ...event, clientY: 0 });
  return heard.join(', ');
}

const takesAndMovesTheBall: Touch[] = [
  [0, 3, 'down', 200],
  [10, 3, 'up', 200],
  [20, 1, 'down', 300],
  [8000, 1, 'move', 400],
];

/** After nine seconds another finger or a palm lands. */
test.each<[string, before: Touch[], lands: number, after: Touch, heard: string]>([
  ['holds a button, and a palm', [[0, 1, 'down', 100]], palm, [9999, 1, 'up', 100], 'press 100, release 100'],
  [
    'holds a button, and another one on Play',
    [[0, 1, 'down', 120]],
    100,
    [9999, 1, 'up', 120],
    'press 120, press 100, release 100',
  ],
  ['rests on the logo, and a palm', [[0, 1, 'down', 110]], palm, [9999, 1, 'up', 110], 'press 110, press 700, release 700'],
  ['holds the ball, and another one on Vivo', [[0, 1, 'down', 200]], vivo, [9999, 1, 'move', 300], 'press 200, move 300'],
  [
    'moves the ball that another one has picked up, and a palm',
    takesAndMovesTheBall,
    palm,
    [9999, 1, 'move', 500],
    'press 200, release 200, press 300, move 400, press 700, move 400, move 500',
  ],
  [
    'slides while the ball is carried, as a wrist does, and another one on Vivo',
    takesAndMovesTheBall,
    vivo,
    [9999, 1, 'move', 500],
    'press 200, release 200, press 300, move 400, press 600, release 600',
  ],
  [
    'rests at the edge while the ball is carried, and a palm',
    [
      [0, 3, 'down', 200],
      [10, 3, 'up', 200],
      [20, 1, 'down', 790],
      [8000, 1, 'move', 792],
    ],
    palm,
    [9999, 1, 'up', 790],
    'press 200, release 200, press 790, move 792, press 700, release 700',
  ],
  [
    'slides about with nothing, and a palm',
    [
      [0, 1, 'down', 300],
      [8999, 1, 'move', 400],
    ],
    palm,
    [9999, 1, 'move', 500],
    'press 300, press 700, release 700',
  ],
  [
    'presses Play while a thumb lands on another button',
    [
      [0, 1, 'down', 100],
      [50, 3, 'down', 120],
      [99, 1, 'up', 100],
    ],
    palm,
    [9999, 3, 'up', 120],
    'press 100, press 120, press 100, release 100, press 700, release 700',
  ],
])('a finger that %s', (_, before, lands, after, expected) => {
  const tap: Touch[] = [
    [9000, 2, 'down', lands],
    [9020, 2, 'up', lands],
  ];
  const events = [...before, ...tap, after].map(([timeStamp, pointerId, what, clientX]) => {
    const button = what === 'move' ? -1 : 0;
    return { type: `pointer${what}`, timeStamp, pointerId, clientX, button, pointerType: 'touch', isPrimary: pointerId === 1 };
  });
  expect(heardOf(events)).toBe(expected);
});

test('a mouse that carries with one button down ignores the others', () => {
  const mouse = { pointerId: 1, pointerType: 'mouse', isPrimary: true, timeStamp: 0, clientX: 200 };
  const events = [
    { type: 'pointerdown', button: 0, buttons: 1 },
    { type: 'pointermove', button: 2, buttons: 3 },
    { type: 'pointermove', button: 2, buttons: 1 },
    { type: 'pointermove', button: 1, buttons: 5 },
    { type: 'pointermove', button: 1, buttons: 1 },
    { type: 'pointerup', button: 0, buttons: 0 },
  ];
  const heard = heardOf(events.map((event) => ({ ...mouse, ...event })));
  expect(heard.replaceAll('move 200, ', '')).toBe('press 200, release 200');
});
