import { beforeAll, beforeEach, expect, test } from 'vitest';
import { useNodeCanvas } from '../../tools/offscreen.ts';
import { nominalBounds } from './bounds.ts';
import { contextOf, newCanvas } from './canvas.ts';
import { buildSymbol, type Clip } from './clip.ts';
import {
  clip,
  cut,
  figure,
  gone,
  masked,
  moving,
  named,
  part,
  rectangle,
  rest,
  shape,
  still,
  switching,
  words,
} from './notation.ts';
import { decodeOutline, encodeOutline } from './outline.ts';
import { Stage } from './stage.ts';
import type { Script } from './symbols.ts';
import type { Thing } from './thing.ts';
import { eases } from './tweens.ts';

beforeAll(useNodeCanvas);

const calls: string[] = [];
beforeEach(() => {
  calls.length = 0;
});
const says =
  (text: string): Script =>
  () =>
    calls.push(text);
const stops =
  (text: string): Script =>
  (self) => {
    self.stop();
    calls.push(text);
  };

let count = 0;
/** Defines a clip under a name of its own and gives that name. */
function define(text: Parameters<typeof clip>[1]): string {
  const name = `test${count++}`;
  clip(name, text);
  return name;
}

function show(name: string): { stage: Stage; actor: Clip; tick: (times?: number) => void } {
  const stage = new Stage(() => undefined);
  const actor = buildSymbol(stage.world, name) as Clip;
  stage.root.add(actor);
  return {
    stage,
    actor,
    tick(times = 1) {
      for (; times > 0; times--) stage.tick();
    },
  };
}

const square = (colour = '#ff0000') => shape(rectangle(0, 0, 10, 10), colour);

test('a clip plays, wraps and reports the latest label; a doubled label names the later frame', () => {
  const { actor, tick } = show(define({ frames: 6, labels: { normal: 1, ball: 4 }, scripts: { 0: says('first') } }));
  const seen = Array.from({ length: 8 }, () => {
    tick();
    return [actor.currentFrame, actor.currentLabel];
  });
  expect(seen).toEqual([
    [0, undefined],
    [1, 'normal'],
    [2, 'normal'],
    [3, 'normal'],
    [4, 'ball'],
    [5, 'ball'],
    [0, undefined],
    [1, 'normal'],
  ]);
  expect(calls).toEqual(['first', 'first']);
});

test('a go-to acts at once, script included; to the frame sent to it does nothing, unless the clip has wrapped', () => {
  const name = define({ frames: 4, labels: { end: 3 }, scripts: { 2: says('two'), 3: stops('three') } });
  const { actor, tick } = show(name);
  tick();
  actor.goTo(2);
  expect(calls).toEqual(['two']);
  actor.goTo(2);
  actor.goTo('nowhere');
  expect([calls, actor.currentFrame]).toEqual([['two'], 2]);
  tick(3);
  expect(actor.currentFrame).toBe(2);
  actor.playFrom('end');
  expect(actor.playing).toBe(false);
  actor.playFrom(4 + 2);
  expect([calls, actor.currentFrame]).toEqual([['two', 'three', 'two'], 2]);
});

test('children restart, run on, are held or go in step as their parent lists them', () => {
  const inner = define({ frames: 5, scripts: { 0: says('start'), 2: says('two') } });
  const one = part(inner);
  const parent = define({
    frames: 9,
    layers: switching({ 0: one, 2: one.at(5, 0), 4: [], 6: one.at(0, 0, { inStep: 1 }), 8: one }),
  });
  const { actor, tick } = show(parent);
  const seen = Array.from({ length: 9 }, () => {
    tick();
    const child = actor.onShow[0];
    return child ? [(child.thing as Clip).currentFrame, child.pose.x] : [];
  });
  expect(seen).toEqual([[0, 0], [1, 0], [2, 5], [3, 5], [], [], [1, 0], [2, 0], [3, 0]]);
  expect(calls).toEqual(['start', 'two']);
});

test('a thing that its parent held goes on by itself from there, and is held again', () => {
  const mouth = define({ frames: 9, scripts: { 4: says('four') } });
  const face = define({
    frames: 7,
    layers: moving(named({ mouth: part(mouth, 0, 0, { pose: 3 }) }), { mouth: { 2: { alone: true }, 5: { pose: 1 } } }),
  });
  const { actor, tick } = show(face);
  const seen = Array.from({ length: 7 }, () => {
    tick();
    return (actor.child('mouth') as Clip).currentFrame;
  });
  expect(seen).toEqual([3, 3, 4, 5, 6, 1, 1]);
  expect(calls).toEqual(['four']);
});

test('a label sent to the parent and a frame sent to its child in one breath both hold', () => {
  const inner = define({ frames: 10, scripts: { 0: stops('waits') } });
  const parent = define({
    labels: { come_in: 1 },
    frames: 2,
    layers: named({ e1: part(inner).on([1, 1]) }),
    scripts: { 0: stops('') },
  });
  const { actor, tick } = show(parent);
  tick();
  actor.goTo('come_in');
  (actor.child('e1') as Clip).playFrom(1);
  tick(3);
  expect((actor.child('e1') as Clip).currentFrame).toBe(4);
  expect(calls).toEqual(['']);
});

test('a script that stops its clip and then plays it from frame 1 leaves it playing; frame 0 stops it after a round', () => {
  const script: Script = (self) => {
    self.stop();
    self.playFrom(1);
  };
  const { actor, tick } = show(define({ frames: 4, scripts: { 0: script } }));
  tick(2);
  expect([actor.currentFrame, actor.playing]).toEqual([2, true]);
});

test('what code changes stays until the timeline changes that very value', () => {
  const parent = define({ frames: 4, layers: moving(named({ box: square() }), { box: { 2: { x: 20 }, 3: still } }) });
  const { actor, tick } = show(parent);
  const box = actor.child('box');
  box.y = 7;
  tick();
  box.x = 100;
  tick();
  expect([box.x, box.y]).toEqual([10, 7]);
});

test.each([
  ['a straight way, then rest', { 4: { x: 8 }, 6: rest }, [0, 2, 4, 6, 8, 4, 0, 0]],
  ['still, then a jump', { 2: still, 4: { x: 8, jump: true } }, [0, 0, 0, 0, 8, 8, 8, 8]],
  ['eased out', { 4: { x: 16, ease: 1 } }, [0, 7, 12, 15, 16, 16, 16, 16]],
  ['off and on again', { 2: gone, 5: { x: 3 }, 7: { x: 5 } }, [0, 0, null, null, null, 3, 4, 5]],
] as const)('keys of a motion: %s', (_, keys, expected) => {
  const { actor, tick } = show(define({ frames: 8, layers: moving({ box: square() }, { box: keys }) }));
  const seen = expected.map(() => {
    tick();
    return actor.onShow[0]?.pose.x ?? null;
  });
  expect(seen).toEqual(expected);
});

test('on a flowing way a part slows down only where it rests', () => {
  const box = figure({ box: square() });
  const { actor, tick } = show(define({ frames: 10, layers: box.flowing({ box: { 4: { x: 8 }, 8: { x: 16 }, 9: still } }) }));
  const seen = Array.from({ length: 10 }, () => {
    tick();
    return actor.onShow[0]?.pose.x;
  });
  expect(seen).toEqual([0, 0.875, 3, 5.625, 8, 10.375, 13, 15.125, 16, 16]);
});

test('a glued part rides on its carrier and moves on it', () => {
  const cat = figure({ eye: square().at(10, 0), face: square() }, { eye: 'face' });
  const { actor, tick } = show(define({ frames: 3, layers: cat.moving({ face: { 2: { turn: 90 } }, eye: { 2: { x: 20 } } }) }));
  tick(3);
  const eye = actor.onShow[0]?.pose;
  expect([eye?.x, eye?.y].map((value) => Math.round(value ?? 0))).toEqual([0, 20]);
});

test('the pixel decides what the pointer hits, through masks, alpha and flags', () => {
  const target = define({
    layers: named({
      hidden: square().at(0, 0, { alpha: 0 }),
      faint: shape(rectangle(20, 0, 10, 10), 'rgba(0,0,0,0.008)'),
      fainter: shape(rectangle(40, 0, 10, 10), 'rgba(0,0,0,0.004)'),
      full: square(),
    }),
  });
  const looked = define({
    layers: [masked(cut(rectangle(0, 0, 5, 10)), square().at(60, 0)), masked({ 0: null }, square().at(80, 0))],
  });
  const level = define({ layers: named({ things: part(target), masks: part(looked) }) });
  const { stage, actor, tick } = show(level);
  tick();
  const at = (x: number) => (stage.thingAt({ x, y: 5 }) as { instanceName?: string } | undefined)?.instanceName ?? 'none';
  const things = actor.child('things');
  things.mouseChildren = false;
  expect([5, 25, 45].map(at)).toEqual(['things', 'things', 'none']);
  expect([85, 62].map((x) => stage.thingAt({ x, y: 5 }) !== undefined)).toEqual([true, false]);
  (things.child('full') as Thing).mouseEnabled = false;
  expect([5, 25].map(at)).toEqual(['none', 'things']);
  (things.child('full') as Thing).mouseEnabled = true;
  things.mouseEnabled = false;
  expect(at(5)).toBe('none');
  expect(things.isAt({ x: 5, y: 5 })).toBe(true);
});

test('press, click, over and out tell one thing from another; a button shows its states', () => {
  const button = define({ frames: 4, layers: switching({ 0: square(), 1: square().at(100, 0), 3: square() }) });
  const { stage, actor, tick } = show(
    define({ layers: named({ play: part(button, 0, 0, { button: true }), stop: square().at(20, 0) }) }),
  );
  tick(2);
  const log: string[] = [];
  for (const kind of ['press', 'click', 'over', 'out'] as const)
    stage.on(kind, ({ target }) => log.push(`${kind} ${target?.instanceName}`));
  const states: number[] = [];
  const play = actor.child('play');
  for (const step of [
    () => stage.move({ x: 5, y: 5 }),
    () => stage.press({ x: 5, y: 5 }),
    () => stage.release({ x: 5, y: 5 }),
    () => stage.leave(),
    () => stage.move({ x: 25, y: 5 }),
  ]) {
    step();
    tick();
    states.push(play.currentFrame);
  }
  stage.press({ x: 25, y: 5 });
  stage.move({ x: 5, y: 5 });
  stage.release({ x: 5, y: 5 });
  expect(states).toEqual([1, 2, 1, 0, 0]);
  expect(log).toEqual(['over play', 'press play', 'click play', 'out play', 'over stop', 'press stop', 'out stop', 'over play']);
});

test('a tint recolours everything in a thing, a glow surrounds it; neither spreads to its neighbours', () => {
  const white = define({ layers: square('#ffffff') });
  const name = define({
    layers: [
      square('#ffffff').at(60, 10),
      part(white, 10, 10, { tint: { multiply: [0.5, 0, 1], add: [0, 20, 0] }, glow: { colour: '#00ff00', blur: 6 } }),
      square('#ffffff').at(40, 10),
    ],
  });
  const { stage, tick } = show(name);
  tick();
  const context = contextOf(newCanvas(90, 30));
  stage.draw(context, [1, 0, 0, 1, 0, 0]);
  const colour = (x: number) => [...context.getImageData(x, 15, 1, 1).data];
  expect([15, 45, 65, 75].map(colour)).toEqual([
    [128, 20, 255, 255],
    [255, 255, 255, 255],
    [255, 255, 255, 255],
    [0, 0, 0, 0],
  ]);
  const [red, green, , alpha] = colour(8);
  expect([red, green, alpha && alpha < 255]).toEqual([0, 255, true]);
});

test('what is painted once looks as if it were drawn each time, also after a move', () => {
  const flag = define({ layers: [square('#ff0000').at(4, 4), square('#0000ff')] });
  const { stage, actor, tick } = show(
    define({
      layers: [
        masked(cut(rectangle(0, 0, 60, 12)), named({ flag: part(flag, 10, 0, { painted: true, turn: 10 }) })),
        square('#ffff00').at(12, 2),
      ],
    }),
  );
  tick();
  const draw = () => {
    const context = contextOf(newCanvas(60, 30));
    stage.draw(context, [1.5, 0, 0, 1.5, 2, 0]);
    return [...context.getImageData(0, 0, 60, 30).data];
  };
  const difference = (one: number[], other: number[]) =>
    Math.max(...one.map((value, index) => Math.abs(value - (other[index] as number))));
  const [drawn, painted] = [draw(), draw()];
  actor.child('flag').x = 20;
  const [drawnThere, paintedThere] = [draw(), draw()];
  expect(difference(drawn, painted)).toBeLessThan(16);
  expect(difference(drawnThere, paintedThere)).toBeLessThan(16);
  expect(difference(painted, paintedThere)).toBeGreaterThan(100);
});

test('a tween takes its steps in the time of the stage; a stop in between is the end of it', () => {
  const { stage, actor, tick } = show(define({ layers: named({ box: square() }) }));
  const box = actor.child('box');
  stage.tweens
    .start(box)
    .to({ x: 10 }, 100)
    .wait(50)
    .to({ x: 0 }, 100, eases.quadInOut)
    .call(() => stage.tweens.stop(box))
    .to({ x: 99 }, 0);
  const seen = Array.from({ length: 8 }, () => {
    tick();
    return Math.round(box.x * 10) / 10;
  });
  expect(seen).toEqual([4.2, 8.3, 10, 9.4, 3.5, 0, 0, 0]);
});

test('words under an odd number of mirrors turn back about their own middle', () => {
  const caption = define({ layers: words('L', 30, 0, { size: 40 }) });
  const inkLeftOfMiddle = (name: string) => {
    const { stage, tick } = show(name);
    tick();
    const context = contextOf(newCanvas(60, 40));
    stage.draw(context, [1, 0, 0, 1, name === caption ? 0 : 60, 20]);
    const ink = (x: number) => context.getImageData(x, 0, 1, 40).data.reduce((sum, value) => sum + value, 0);
    return ink(25) > ink(35);
  };
  expect(inkLeftOfMiddle(caption)).toBe(true);
  expect(inkLeftOfMiddle(define({ layers: part(caption, 0, 0, { flip: true }) }))).toBe(true);
});

test('compact outlines read as written, also with wide numbers', () => {
  const commands = [
    { operation: 'M' as const, numbers: [1, 2] },
    { operation: 'L' as const, numbers: [300.5, -2] },
    { operation: 'Q' as const, numbers: [5, 6, 7, 8.1] },
    { operation: 'Z' as const, numbers: [] },
  ];
  expect(decodeOutline(encodeOutline(commands))).toBe('M1 2 L300.5 -2 Q5 6 7 8.1 Z');
  expect(() => decodeOutline('7')).toThrow('unknown operation');
});

test('nominal bounds are those of the first frame', () => {
  const name = define({ frames: 2, layers: switching({ 0: square().at(-5, 2, { scale: 2 }), 1: square().at(500, 0) }) });
  const { left, top, width, height } = nominalBounds(name);
  expect([left, top, width, height]).toEqual([-5, 2, 20, 20]);
});

test.each([
  ['a label beyond the end', { frames: 2, labels: { late: 2 } }, 'label late stands at frame 2 of 2'],
  ['a script beyond the end', { frames: 2, scripts: { 5: says('') } }, 'a script stands at frame 5 of 2'],
  [
    'a key beyond the end',
    { frames: 2, layers: moving({ box: square() }, { box: { 9: rest } }) },
    'something happens at frame 9 of 2',
  ],
  ['two children of one name', { layers: [named({ hit: square() }), named({ hit: square() })] }, 'two children are named hit'],
])('refuses %s', (_, text, reason) => {
  expect(() => clip('wrong', text)).toThrow(`clip wrong: ${reason}`);
});
