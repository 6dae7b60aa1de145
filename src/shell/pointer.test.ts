/*
 * Replays lists of pointer events through forwardPointer and compares what the stage is told with
 * an expected string. The fake addEventListener collects the handlers, heardOf builds a stage and
 * a game that know only x positions, and each event is handed to the handler of its type. The
 * stage's notes, joined by commas, are the result. One table covers several fingers, another the
 * buttons of a mouse, and the last test the hand cursor. Handlers and cursor state are shared by
 * the module, and each call of heardOf registers them anew.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import type { Stage } from '../stage/stage.ts';
import { forwardPointer } from './pointer.ts';

const listeners: Record<string, (event: object) => void> = {};
/**
 * Serves both the global object and the surface. They register different kinds of events, so
 * neither overwrites the other's handlers; a later forwardPointer replaces those of the one
 * before.
 */
const addEventListener = (kind: string, listener: (event: object) => void) => {
  listeners[kind] = listener;
};

beforeEach(() => vi.stubGlobal('addEventListener', addEventListener));

type Touch = [time: number, finger: number, what: 'down' | 'move' | 'up', x: number];

/** What takes the pointer at these places. At 200 lies the ball, which a press picks up, and at 600 sits Vivo, who wants it. */
const buttons: Record<number, { name: string }> = {
  100: { name: 'BtnPlay' },
  110: { name: 'BtnZTQ' },
  120: { name: 'BtnSetting' },
};
/**
 * Nothing lies at 700. From 900 on, an event's target is the page instead of the surface.
 */
const [palm, vivo, besideStage] = [700, 600, 900];

/** What the pointer hears of the stage, and whether the mouse is a hand. */
const told: Record<string, (report: object) => void> = {};
let isHand = false;

/** What the stage hears of such events. */
function heardOf(events: { type: string; clientX: number }[]): string {
  const heard: string[] = [];
  let isCarrying = false;
  // Moves, presses and releases by finger have no prefix, so an expected string also shows which
  // kind of pointer was passed on.
  const note = (what: string, { x }: { x: number }, byFinger: boolean) => heard.push(`${byFinger ? '' : 'mouse '}${what} ${x}`);
  const stage = {
    on(kind: string, listener: (report: object) => void) {
      told[kind] = listener;
    },
    held: undefined as object | undefined,
    thingAt: ({ x }: { x: number }) => buttons[x],
    press({ x }: { x: number }, byFinger: boolean) {
      note('press', { x }, byFinger);
      // A press at 200 takes the ball, one at 600 gives it away, and any other leaves things as
      // they are. So the ball is still carried after the finger is lifted, and a new finger at 300
      // can go on moving it.
      isCarrying = x === 200 || (isCarrying && x !== vivo);
      // forwardPointer reads held to decide whether the followed finger is busy on a button. It
      // stays set after a release, which does no harm to a new press, since no finger is followed
      // then.
      this.held = this.thingAt({ x });
    },
    move: (point: { x: number }, byFinger: boolean) => note('move', point, byFinger),
    release: (point: { x: number }, byFinger: boolean) => note('release', point, byFinger),
    forgetPress: () => {},
    leave: () => {},
  };
  // Stage units equal client pixels here, so distances in the tables compare directly with the 12
  // units of tremble.
  const stagePoint = (x: number, y: number) => ({ x, y });
  const classList = {
    toggle(_: string, on: boolean) {
      isHand = on;
    },
  };
  // The page contains the surface but not the other way round. That is how a mouse beside the
  // stage still counts while something is carried, and a finger there doesn't.
  const surface = { addEventListener, classList, contains: (target: object) => target === surface };
  const page = { contains: () => true };
  const game = {
    // Has to be a getter: forwardPointer compares the value before and after a press to learn
    // whether that press took something up.
    get isCarrying() {
      return isCarrying;
    },
    isMeant: ({ x }: { x: number }) => x === vivo,
    isAlternative: () => false,
  };
  forwardPointer(surface as never, stage as unknown as Stage, stagePoint, game);
  for (const event of events)
    listeners[event.type]?.({ ...event, clientY: 0, target: event.clientX < besideStage ? surface : page });
  return heard.join(', ');
}

/**
 * Finger 3 takes the ball by a tap, then finger 1 lands elsewhere and moves it. Finger 1 hasn't
 * taken it up itself, so another finger may take over while it rests. When a second finger lands,
 * finger 1 is at 400: moved on to 410 it is within the tremble of 12 and a tap on Vivo counts, at
 * 450 it isn't and the tap is ignored.
 */
const takesAndMovesTheBall: Touch[] = [
  [0, 3, 'down', 200],
  [10, 3, 'up', 200],
  [20, 1, 'down', 300],
  [8000, 1, 'move', 400],
];

/** After nine seconds another finger or a palm taps; what else happens meanwhile, and afterwards. */
test.each<[string, before: Touch[], taps: number, meanwhile: Touch[], after: Touch, heard: string]>([
  ['holds a button, and a palm', [[0, 1, 'down', 100]], palm, [], [9999, 1, 'up', 100], 'press 100, release 100'],
  [
    'holds a button, and another one on Play',
    [[0, 1, 'down', 120]],
    100,
    [],
    [9999, 1, 'up', 120],
    'press 120, press 100, release 100, release 120',
  ],
  ['rests on the logo, and a palm', [[0, 1, 'down', 110]], palm, [], [9999, 1, 'up', 110], 'press 110, press 700, release 700'],
  ['holds the ball, and a palm', [[0, 1, 'down', 200]], palm, [], [9999, 1, 'move', 300], 'press 200, move 300'],
  [
    'holds the ball, and another one on Vivo',
    [[0, 1, 'down', 200]],
    vivo,
    [],
    [9999, 1, 'move', 300],
    'press 200, press 600, release 600',
  ],
  [
    'holds the ball while another one drags from it to Vivo, and a palm',
    [
      [0, 1, 'down', 200],
      [50, 3, 'down', 200],
      [990, 3, 'up', vivo],
    ],
    palm,
    [],
    [9999, 1, 'up', 200],
    'press 200, press 600, release 600, press 700, release 700',
  ],
  [
    'moves the ball, and a wrist on Vivo',
    takesAndMovesTheBall,
    vivo,
    [[9010, 1, 'move', 450]],
    [9999, 1, 'move', 500],
    'press 200, release 200, press 300, move 400, move 450, move 500',
  ],
  [
    'has moved the ball and trembles, and another one on Vivo',
    takesAndMovesTheBall,
    vivo,
    [[9010, 1, 'move', 410]],
    [9999, 1, 'move', 500],
    'press 200, release 200, press 300, move 400, move 410, press 600, release 600',
  ],
  [
    'rests while the ball is carried, and another one drags',
    takesAndMovesTheBall.slice(0, 3),
    300,
    [[9010, 2, 'move', 500]],
    [9999, 1, 'move', 300],
    'press 200, release 200, press 300, move 500, release 300',
  ],
  [
    'lets the ball go while a palm rests on Vivo',
    takesAndMovesTheBall,
    palm,
    [
      [9001, 4, 'down', vivo],
      [9002, 1, 'up', 400],
    ],
    [19000, 4, 'up', vivo],
    'press 200, release 200, press 300, move 400, press 600, release 600',
  ],
  [
    'slides about with nothing, and a palm',
    [
      [0, 1, 'down', 300],
      [8999, 1, 'move', 400],
    ],
    palm,
    [],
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
    [],
    [9999, 3, 'up', 120],
    'press 100, release 100, press 700, release 700',
  ],
  [
    'has taken the ball, and another one beside the stage',
    takesAndMovesTheBall.slice(0, 2),
    besideStage,
    [],
    [9999, 1, 'move', 0],
    'press 200, release 200',
  ],
])('a finger that %s', (_, before, taps, meanwhile, after, expected) => {
  // The tap lasts 20 milliseconds. What happens meanwhile has to lie between its two events, as
  // the list is replayed in the order given and not sorted by time.
  const [down, up]: [Touch, Touch] = [
    [9000, 2, 'down', taps],
    [9020, 2, 'up', taps],
  ];
  const events = [...before, down, ...meanwhile, up, after].map(([timeStamp, pointerId, what, clientX]) => {
    const button = what === 'move' ? -1 : 0;
    // Only finger 1 is primary. A primary pointerdown would be followed even while another finger
    // is busy, so the taps come from finger 2.
    return { type: `pointer${what}`, timeStamp, pointerId, clientX, button, pointerType: 'touch', isPrimary: pointerId === 1 };
  });
  expect(heardOf(events)).toBe(expected);
});

/**
 * Numbers as in event.button. The third column of the table is event.buttons, a sum of bits: 1 for
 * left, 2 for right, 4 for middle, so 3 is left and right, and 5 is left and middle.
 */
const [left, middle, right] = [0, 1, 2];

// Further buttons arrive as moves. In the first case the right one lands at 200 and comes up at
// 600 after the mouse has moved, so it is no tap and only the left one's release is heard. In the
// second the middle one goes down and up at 600 with the mouse at rest, which presses Vivo. In the
// third a repeated 3 changes no bit and is ignored.
test.each<[string, events: [type: string, button: number, buttons: number, x: number][], heard: string]>([
  [
    'drags with all buttons down gives nothing away',
    [
      ['down', left, 1, 200],
      ['move', right, 3, 200],
      ['move', -1, 3, vivo],
      ['move', right, 1, vivo],
      ['up', left, 0, vivo],
    ],
    'press 200, release 600',
  ],
  [
    'has dragged with one button gives by a click of another one',
    [
      ['down', left, 1, 200],
      ['move', middle, 5, vivo],
      ['move', middle, 1, vivo],
      ['up', left, 0, vivo],
    ],
    'press 200, press 600, release 600, release 600',
  ],
  [
    'moves while a button rests presses once, though some browsers name the button with each move',
    [
      ['down', left, 1, 300],
      ['move', right, 3, 300],
      ['move', right, 3, 300],
      ['move', right, 1, 300],
      ['move', right, 1, 300],
      ['up', left, 0, 300],
    ],
    'press 300, press 300, release 300',
  ],
])('a mouse that %s', (_, events, expected) => {
  // All buttons share this pointer id, so idOf tells them apart by number: -1 for left, -2 for
  // middle, -3 for right.
  const mouse = { pointerId: 1, pointerType: 'mouse', isPrimary: true, timeStamp: 0 };
  const heard = heardOf(
    events.map(([type, button, buttons, clientX]) => ({ ...mouse, type: `pointer${type}`, button, buttons, clientX })),
  );
  // A mouse over the surface reports each move to the stage, carrying or not. These are dropped,
  // to compare presses and releases only.
  expect(heard.replace(/(, )?mouse move \d+/g, '').replaceAll('mouse ', '')).toBe(expected);
});

test('the mouse is a hand over a button only', () => {
  heardOf([]);
  const hands = ['BtnPlay', ''].filter((name) => {
    told.over?.({ target: { name } });
    return isHand;
  });
  expect(hands).toEqual(['BtnPlay']);
});
