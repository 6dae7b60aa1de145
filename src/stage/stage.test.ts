/*
 * Plays small clips on a stage, with canvases from Node, and checks what they show, call and
 * answer. A test describes a clip in the notation, define() registers it under a fresh name, and
 * show() puts an instance on a new stage. The test then ticks the stage, since a clip enters frame
 * 0 with its first tick, and compares frames, transforms or pixels with the expected ones. Scripts
 * report through the shared list calls, which is emptied before each test.
 */
import { beforeAll, beforeEach, expect, onTestFinished, test } from 'vitest';
import { useNodeCanvas } from '../../tools/offscreen.ts';
import { contextOf, newCanvas } from './canvas.ts';
import { useChecks } from './checks.ts';
import { buildSymbol, type Clip, type Script } from './clip.ts';
import type { Lettering } from './lettering.ts';
import { type ClipOptions, clip } from './notation/clip.ts';
import { figure } from './notation/figure.ts';
import { type Change, gone, moving, rest, smooth, still } from './notation/keyframes.ts';
import { type Layers, masked, maskShape, switching } from './notation/layers.ts';
import { named, part, rectangle, shape, words } from './notation/part.ts';
import { definePictures } from './picture.ts';
import { Stage } from './stage.ts';
import { clipSymbol } from './symbols.ts';
import type { World } from './thing.ts';
import { eases } from './tweens.ts';

beforeAll(useNodeCanvas);

const calls: string[] = [];
beforeEach(() => {
  // Emptied in place, because the scripts made by says() and stops() push to this very array.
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
function define(text: ClipOptions): string {
  // The number makes test0, test1 and so on, so that clips of different tests don't take each
  // other's names.
  const name = `test${count++}`;
  clip(name, text);
  return name;
}

/**
 * Gives a clip that stands on stage but has had no tick yet. Unless a test passes a source of
 * pictures, there is no image for any id.
 */
function show(
  name: string,
  picture: World['picture'] = () => undefined,
): { stage: Stage; actor: Clip; tick: (times?: number) => void } {
  const stage = new Stage(picture);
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

/** Draws the stage; gives the red, green, blue and alpha at a point. */
function pixels(stage: Stage): (x: number, y: number) => number[] {
  // A fresh canvas for each call, so nothing of an earlier drawing shows through. The function
  // returned reads this one drawing and sees no later change of the stage.
  const context = contextOf(newCanvas(100, 40));
  stage.draw(context, [1, 0, 0, 1, 0, 0]);
  return (x, y) => [...context.getImageData(x, y, 1, 1).data];
}

const [red, blue, clear] = [
  [255, 0, 0, 255],
  [0, 0, 255, 255],
  [0, 0, 0, 0],
];

/** A picture, half red and half blue, whose file is half as large as it is placed. */
definePictures({ halves: [20, 10], lost: [20, 10] });
function halves(id: string): CanvasImageSource | undefined {
  if (id !== 'halves') return undefined;
  // The file is 10 by 5 and is placed at 20 by 10, so on stage red covers x 0 to 10 and blue 10 to
  // 20.
  const context = contextOf(newCanvas(10, 5));
  for (const [x, colour] of [
    [0, '#ff0000'],
    [5, '#0000ff'],
  ] as const) {
    context.fillStyle = colour;
    context.fillRect(x, 0, 5, 5);
  }
  return context.canvas;
}

test('a clip plays, wraps and reports the latest label; a doubled label names the later frame', () => {
  const { actor, tick } = show(
    define({ frames: 6, pages: [['normal'], ['normal'], [''], [''], ['ball']], scripts: { 0: says('first') } }),
  );
  // Eight ticks on six frames: the first enters frame 0 and the seventh wraps to it, so its script
  // is heard twice. Frame 0 has no label because normal belongs to its second page, frame 1. Frame
  // 5 lies beyond the pages and still reports ball.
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
  expect([calls, actor.currentFrame]).toEqual([['two'], 2]);
  tick(3);
  expect(actor.currentFrame).toBe(2);
  // The script on frame 3 runs within this call and stops the clip, so playing is already false on
  // the next line.
  actor.playFrom('end');
  expect(actor.playing).toBe(false);
  // Frames count round: 6 - 4 = 2. The script on frame 2 runs again, and once more for the goTo(2)
  // below, although the clip is already there.
  actor.playFrom(4 + 2);
  expect([calls, actor.currentFrame]).toEqual([['two', 'three', 'two'], 2]);
  actor.goTo(2);
  expect(calls).toEqual(['two', 'three', 'two', 'two']);
  actor.goTo('');
  expect(actor.currentFrame).toBe(0);
});

test('a label that the clip lacks throws while checks are on, unless it is optional; without them the clip stays where it is', () => {
  const { actor } = show(define({ pages: [[''], ['normal']] }));
  actor.goTo('normal');
  useChecks({ optionalLabels: ['blank'], symbolAdvice: 'edit art.ts' });
  // Checks are a global switch. This turns them off even if an expectation fails, so that later
  // tests aren't affected.
  onTestFinished(() => useChecks(undefined));
  expect(() => actor.goTo('normall')).toThrow('has no label "normall"; its labels are: normal');
  expect(() => show('nobody')).toThrow('there is no clip or picture named nobody: edit art.ts');
  actor.goTo('blank');
  useChecks(undefined);
  // The unknown label leaves the frame at 1, but the clip is set playing all the same.
  actor.playFrom('normall');
  expect([actor.currentFrame, actor.playing]).toEqual([1, true]);
});

test('layers and scripts can name pages by their labels', () => {
  const { actor } = show(
    define({
      pages: [[''], ['sits'], ['stands'], ['jumps']],
      // Labels reach the layers as frame numbers: sits is 1 and stands is 2, so the square is on
      // show on those two frames.
      layers: (at) => square().on([at.sits as number, at.stands as number]),
      scripts: { jumps: says('hop') },
    }),
  );
  const seen = [1, 2, 3, 0].map((frame) => {
    actor.goTo(frame);
    // splice(0) takes the calls and empties the list in one go, so each frame reports just its
    // own.
    return `${actor.onShow.length}${calls.splice(0)}`;
  });
  expect(seen).toEqual(['1', '1', '0hop', '0']);
});

test('a tick goes from a clip to its children, front to back, seen or not, and then to its listeners', () => {
  const saying = (text: string) => part(define({ frames: 2, scripts: { 0: says(text) } }));
  // The first name is in front. off starts on frame 1 and so isn't heard in the one tick on frame
  // 0, while an alpha of 0 or visible = false doesn't keep a child from running.
  const layers = named({
    clear: saying('clear').at(0, 0, { alpha: 0 }),
    hidden: saying('hidden'),
    off: saying('off').on([1, 1]),
  });
  const { stage, actor, tick } = show(define({ frames: 2, layers, scripts: { 0: stops('parent') } }));
  actor.child('hidden').visible = false;
  actor.add(buildSymbol(stage.world, define({ scripts: { 0: says('added') } })));
  actor.onTick(() => {
    calls.push('listener');
    // stopLate is assigned further down, but this runs at the tick, when it has its value. The
    // second listener is taken off in the middle of the round and must not be called in it any
    // more.
    stopLate();
  });
  const stopLate = actor.onTick(() => calls.push('taken off before its turn'));
  tick();
  expect(calls).toEqual(['parent', 'added', 'clear', 'hidden', 'listener']);
});

test('a clip that is stopped before its first frame shows it, however late it comes on stage', () => {
  const { stage, actor, tick } = show(define({}));
  const holder = buildSymbol(stage.world, define({})) as Clip;
  const late = buildSymbol(stage.world, define({ frames: 2, layers: square(), scripts: { 0: says('shown') } })) as Clip;
  holder.add(late);
  late.goTo(0);
  // The holder isn't on stage yet, so this tick doesn't reach the clip in it.
  tick();
  actor.add(holder);
  tick(2);
  expect([calls, pixels(stage)(5, 5)]).toEqual([['shown'], red]);
});

/** A clip of 20 frames that stops itself on frame 1. */
const child = part(define({ frames: 20, scripts: { 0: says('start'), 1: stops('stop') } }));
const off = null;

// Each row gives the parent's layers, the child's frame after each tick, and the scripts that ran.
// With a pose or an inStep the child takes its frame from the parent and runs no scripts. It has
// 20 frames, so 18 is followed by 19 and 0, or with once by 19 and 19. An inStep counts from the
// frame on which the child comes on: 7 at frame 2 makes 9 at frame 4, and the key at 5 goes on
// with 10.
test.each([
  [
    'one that had stopped itself starts anew when it is back',
    child.on([0, 2], [4, 6]),
    [0, 1, 1, off, 0, 1, 1],
    ['start', 'stop', 'start', 'stop'],
  ],
  ['a still runs no script', child.at(0, 0, { pose: 1 }), [1, 1, 1], []],
  ['in step it goes round', child.at(0, 0, { inStep: 18 }), [18, 19, 0, 1, 2], []],
  ['in step once it stays on its last frame', child.at(0, 0, { inStep: 18, once: true }), [18, 19, 19, 19], []],
  [
    'a still that comes back to run by itself starts anew',
    switching({ 0: child.at(0, 0, { pose: 9 }), 1: [], 2: child }),
    [9, off, 0, 1],
    ['start', 'stop'],
  ],
  [
    'in step it counts from where it comes on, and on through later keys',
    moving(child.at(0, 0, { inStep: 7, once: true }), { 0: gone, 2: still, 5: { turn: 9, inStep: 10 } }),
    [off, off, 7, 8, 9, 10, 11],
    [],
  ],
  ['so it does under a mask', switching({ 2: masked({ 0: null }, child.at(0, 0, { inStep: 5 })) }), [off, off, 5, 6], []],
  ['and while it moves', moving(child.at(0, 0, { inStep: 5 }).on([1, 2]), { 4: { x: 9 } }), [off, 5, 6, off], []],
  [
    'and on a carrier',
    switching({
      2: figure({ one: child.at(0, 0, { inStep: 5 }), carrier: child }, { one: 'carrier' }).moving({ one: { 7: { x: 9 } } }).one,
    }),
    [off, off, 5, 6],
    [],
  ],
])('the frames of a child: %s', (_, layers, frames, scripts) => {
  const { actor, tick } = show(define({ frames: 8, layers }));
  const seen = frames.map(() => {
    tick();
    return (actor.onShow[0] as Clip | undefined)?.currentFrame ?? off;
  });
  expect([seen, calls]).toEqual([frames, scripts]);
});

test('nothing moves a child that its parent holds', () => {
  const { actor, tick } = show(define({ layers: child.at(0, 0, { pose: 4 }) }));
  tick();
  const held = actor.onShow[0] as Clip;
  // The parent's pose wins over this call: after the tick the child is on 4, and the script on
  // frame 1 isn't heard.
  held.playFrom(1);
  tick();
  expect([held.currentFrame, calls]).toEqual([4, []]);
});

test('children restart, run on, are held or go in step as their parent lists them', () => {
  const inner = define({ frames: 5, scripts: { 0: says('start'), 2: says('two') } });
  const one = part(inner);
  // The keys at 0 and 2 list the same part, so it runs on from frame 1 to 2 and merely moves to x
  // 5. From 6 it goes in step, 1 and 2, without scripts, which is why two is heard once. At 8 it
  // is let go and runs on to 3.
  const parent = define({
    frames: 9,
    layers: switching({ 0: one, 2: one.at(5, 0), 4: [], 6: one.at(0, 0, { inStep: 1 }), 8: one }),
  });
  const { actor, tick } = show(parent);
  const seen = Array.from({ length: 9 }, () => {
    tick();
    const child = actor.onShow[0];
    return child ? [(child as Clip).currentFrame, child.transform.x] : [];
  });
  expect(seen).toEqual([[0, 0], [1, 0], [2, 5], [3, 5], [], [], [1, 0], [2, 0], [3, 0]]);
  expect(calls).toEqual(['start', 'two']);
});

test('a thing that its parent held goes on by itself from there, and is held again', () => {
  const mouth = define({ frames: 9, scripts: { 4: says('four') } });
  const free = named({ mouth: part(mouth) }).mouth;
  const held = (pose: number) => free.at(0, 0, { pose });
  // Once let go, the child continues from its pose, 3 to 4, and the script on 4 runs because the
  // child came there by itself. From frame 5 the new pose puts it on 1.
  const face = define({ frames: 7, layers: [held(3).on([0, 1]), free.on([2, 4]), held(1).on([5, 6])] });
  const { actor, tick } = show(face);
  const seen = Array.from({ length: 7 }, () => {
    tick();
    return actor.child('mouth').currentFrame;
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
  // The go-to lists frame 1 at once, so e1 is there for the next line. Sent to 1 before its first
  // tick, e1 never enters frame 0 with its stop: 1 + 3 ticks = 4, and waits isn't heard.
  actor.goTo('come_in');
  actor.child('e1').playFrom(1);
  tick(3);
  expect(actor.child('e1').currentFrame).toBe(4);
  expect(calls).toEqual(['']);
});

test('a script that stops its clip and then plays it from frame 1 leaves it playing; that frame is entered at once', () => {
  const script: Script = (self) => {
    self.stop();
    // Frame 1 is entered within this call, so one is logged before after. Playing overrides the
    // stop above, and the second tick goes on to frame 2.
    self.playFrom(1);
    calls.push('after');
  };
  const { actor, tick } = show(define({ frames: 4, scripts: { 0: script, 1: says('one') } }));
  tick(2);
  expect([actor.currentFrame, actor.playing, calls]).toEqual([2, true, ['one', 'after']]);
});

test('a clip that stops on frame 0 goes one round when it is played from frame 1', () => {
  const { actor, tick } = show(define({ frames: 4, scripts: { 0: stops('rests') } }));
  tick();
  actor.playFrom(1);
  // The first three ticks lead to 2, 3 and 0, where the script stops the clip again; the other six
  // change nothing.
  tick(9);
  expect([actor.currentFrame, calls]).toEqual([0, ['rests', 'rests']]);
});

test('what code changes stays, except for what the clip animates: that lasts until its next frame', () => {
  const parent = define({ frames: 5, layers: named({ box: moving(square(), { 2: { x: 20 } }) }) });
  const { actor, tick } = show(parent);
  const box = actor.child('box');
  box.y = 7;
  const seen = Array.from({ length: 5 }, (_, frame) => {
    // A stopped parent enters no new frame, so the 100 set next stays. On the frames before, the
    // motion puts back 0, 10, 20 and 20, also past its last key. It has no key for y, so the 7 is
    // left alone.
    if (frame === 4) actor.stop();
    box.x = 100;
    tick();
    return box.x;
  });
  expect([seen, box.y]).toEqual([[0, 10, 20, 20, 100], 7]);
});

// The point is scaled or flipped first, then turned, then moved by 100. With about, the pivot 4, 1
// lands on 100, 0: (10 - 4) * 2 + 100 = 112 and (2 - 1) * 3 = 3. Flipped and turned, 10, 2 becomes
// -10, 2 and then -2, -10, thus 98, -10. The skew by 90 lays the y axis along negative x: 100 + 10
// - 2 = 108.
test.each<[Change, number, number]>([
  [{ about: [4, 1], scale: [2, 3] }, 112, 3],
  [{ turn: 90 }, 98, 10],
  [{ flip: true }, 90, 2],
  [{ flip: true, turn: 90 }, 98, -10],
  [{ skew: [90, 0] }, 108, 0],
])('the point 10, 2 of a thing at 100, 0 with %j lies at %i, %i', (placement, x, y) => {
  const { actor, tick } = show(define({ layers: square().at(100, 0, placement) }));
  tick();
  expect(actor.onShow[0]?.toStage({ x: 10, y: 2 })).toEqual({ x: expect.closeTo(x), y: expect.closeTo(y) });
});

// The lists hold x after each tick, with null while the part is gone. rest leads back to where the
// part stood, and a jump holds the old place up to its key. With ease 1 the way is 16 * (1 - (1 -
// t)²), so 7 at t = 1/4; with ease -1 it is 16 * t², so 1 there.
test.each([
  ['a straight way, then rest', { 4: { x: 8 }, 6: rest }, [0, 2, 4, 6, 8, 4, 0, 0]],
  ['still, then a jump', { 2: still, 4: { x: 8, jump: true } }, [0, 0, 0, 0, 8, 8, 8, 8]],
  ['eased out', { 4: { x: 16, ease: 1 } }, [0, 7, 12, 15, 16, 16, 16, 16]],
  ['eased in', { 4: { x: 16, ease: -1 } }, [0, 1, 4, 9, 16, 16, 16, 16]],
  ['off and on again', { 2: gone, 5: { x: 3 }, 7: { x: 5 } }, [0, 0, null, null, null, 3, 4, 5]],
] as const)('keys of a motion: %s', (_, keys, expected) => {
  const { actor, tick } = show(define({ frames: 8, layers: moving(square(), keys) }));
  const seen = expected.map(() => {
    tick();
    return actor.onShow[0]?.transform.x ?? null;
  });
  expect(seen).toEqual(expected);
});

test('on a flowing way a part slows down only where it rests', () => {
  const { actor, tick } = show(define({ frames: 10, layers: smooth(square(), { 4: { x: 8 }, 8: { x: 16 }, 9: still }) }));
  const seen = Array.from({ length: 10 }, () => {
    tick();
    return actor.onShow[0]?.transform.x;
  });
  // A frame covers 0.875 next to the rests at 0 and 16, but 2.375 on both sides of the key at 4,
  // through which the part flows. A steady pace would be 2.
  expect(seen).toEqual([0, 0.875, 3, 5.625, 8, 10.375, 13, 15.125, 16, 16]);
});

test('a glued part rides on its carrier and moves on it', () => {
  const cat = figure({ eye: square().at(10, 0), face: square() }, { eye: 'face' });
  const { actor, tick } = show(define({ frames: 3, layers: cat.moving({ face: { 2: { turn: 90 } }, eye: { 2: { x: 20 } } }) }));
  // Three ticks lead to frame 2, where both keys are reached. The eye is 20 along the x axis of
  // the face, which is turned by 90, so it lies at 0, 20.
  tick(3);
  const eye = actor.onShow[0]?.transform;
  expect([eye?.x, eye?.y].map((value) => Math.round(value ?? 0))).toEqual([0, 20]);
});

test('the pixel decides what the pointer hits, through masks, alpha and flags', () => {
  // An alpha of 0.008 makes 2 of 255 and is hit, 0.004 makes 1 and isn't. hidden lies in front of
  // full and lets the pointer through.
  const target = define({
    layers: named({
      hidden: square().at(0, 0, { alpha: 0 }),
      faint: shape(rectangle(20, 0, 10, 10), 'rgba(0,0,0,0.008)'),
      fainter: shape(rectangle(40, 0, 10, 10), 'rgba(0,0,0,0.004)'),
      full: square(),
    }),
  });
  // The first mask covers x 0 to 5, far from its square at 60, so 62 hits nothing. The second has
  // no outline and doesn't cut, so 85 hits.
  const looked = define({
    layers: [masked(maskShape(rectangle(0, 0, 5, 10)), square().at(60, 0)), masked({ 0: null }, square().at(80, 0))],
  });
  const level = define({ layers: named({ things: part(target), masks: part(looked) }) });
  const { stage, actor, tick } = show(level);
  tick();
  const at = (x: number) => stage.thingAt({ x, y: 5 })?.instanceName ?? 'none';
  const things = actor.child('things');
  // The clip now answers for its children, so the names found below are things and not full or
  // faint.
  things.mouseChildren = false;
  expect([5, 25, 45].map(at)).toEqual(['things', 'things', 'none']);
  expect([85, 62].map((x) => stage.thingAt({ x, y: 5 }) !== undefined)).toEqual([true, false]);
  things.child('full').mouseEnabled = false;
  expect([5, 25].map(at)).toEqual(['none', 'things']);
  things.child('full').mouseEnabled = true;
  things.mouseEnabled = false;
  expect(at(5)).toBe('none');
  // isAt() doesn't heed the flag that thingAt() has just obeyed.
  expect(things.isAt({ x: 5, y: 5 })).toBe(true);
});

const field = rectangle(0, 0, 60, 10);
/**
 * Over a width of 60 the blend runs from x 12 to x 48, so 5 and 55 lie in the plain colours.
 */
const redToBlue = [
  [0.2, '#ff0000'],
  [0.8, '#0000ff'],
] as const;

// Colours are expected at y 5, by x. Nested alphas multiply: 0.5 * 0.4 * 255 = 51. The hole runs
// against the field and cancels it, while the rectangle at 40 runs the same way and stays filled.
// The radial circle has its left edge at 30 - 28 = 2, hence blue there and red at the focus, 10.
// The two masks share x 20 to 30, so red shows at 25, and blue at 10, where just the outer one
// lets through.
test.each<[string, Layers, Record<number, number[]>]>([
  ['the first layer in front', [square(), shape(field, '#0000ff')], { 5: red, 15: blue }],
  [
    'alpha within alpha',
    part(define({ layers: square().at(0, 0, { alpha: 0.5 }) }), 0, 0, { alpha: 0.4 }),
    { 5: [255, 0, 0, 51] },
  ],
  [
    'a hole that runs the other way round',
    shape(`${field}M20 2v6h10v-6Z${rectangle(40, 2, 10, 6)}`, '#ff0000'),
    { 25: clear, 45: red },
  ],
  ['a linear gradient', shape(field, { linear: [0, 0, 60, 0], stops: redToBlue }), { 5: red, 55: blue }],
  [
    'a radial gradient with a focus',
    shape(field, { radial: [10, 5, 0, 30, 5, 28], stops: redToBlue }),
    { 10: red, 2: blue, 55: blue },
  ],
  ['a radial gradient of no size', shape(field, { radial: [5, 5, 0, 5, 5, 0], stops: redToBlue }), { 5: clear, 55: clear }],
  ['a picture at the size of its id', part('halves'), { 5: red, 15: blue, 25: clear }],
  ['a picture that did not load', [part('lost'), square().at(20, 0)], { 5: clear, 25: red }],
  [
    'a mask within a mask',
    masked(
      maskShape(rectangle(0, 0, 30, 10)),
      masked(maskShape(rectangle(0, 0, 30, 10), 20, 0), shape(field, '#ff0000')),
      shape(field, '#0000ff'),
    ),
    { 10: blue, 25: red, 40: clear },
  ],
])('draws %s', (_, layers, colours) => {
  const { stage, tick } = show(define({ layers }), halves);
  tick();
  const at = pixels(stage);
  expect(Object.fromEntries(Object.keys(colours).map((x) => [x, at(Number(x), 5)]))).toEqual(colours);
  // and the pointer finds something wherever there is something to see
  for (const [x, colour] of Object.entries(colours)) expect(stage.root.isAt({ x: Number(x), y: 5 })).toBe(colour !== clear);
});

test('a mask changes with the frames; without an outline things show whole', () => {
  const window = rectangle(0, 0, 10, 10);
  const { stage, tick } = show(
    define({ frames: 3, layers: masked({ 1: maskShape(window), 2: maskShape(window, 20, 0) }, shape(field, '#ff0000')) }),
  );
  // Frame 0 comes before the mask's first key, so the field shows whole. Then the window is at 0
  // to 10, and on the last frame at 20 to 30.
  const seen = Array.from({ length: 3 }, () => {
    tick();
    return [5, 25].map((x) => pixels(stage)(x, 5));
  });
  expect(seen).toEqual([
    [red, red],
    [red, clear],
    [clear, red],
  ]);
});

test('what code adds stays in front of the timeline, until code takes it away', () => {
  const { stage, actor, tick } = show(define({ pages: [['', square()], [''], ['', square()]] }));
  const added = buildSymbol(stage.world, define({ layers: square('#0000ff') }));
  actor.add(added);
  // On the third tick the timeline lists its red square anew, and the added one must still cover
  // it.
  tick(3);
  expect(pixels(stage)(5, 5)).toEqual(blue);
  actor.remove(added);
  expect(pixels(stage)(5, 5)).toEqual(red);
});

test('press, click, over and out tell one thing from another; a button shows its states', () => {
  // Frames 0, 1 and 2 are the looks at rest, pointed at and pressed; the last gives the area that
  // takes the pointer. On frame 1 the square lies 100 to the right, so the pointer at 5 would lose
  // the button if the look decided.
  const button = define({
    frames: 4,
    layers: switching({ 0: square(), 1: square().at(100, 0), 3: part(define({ layers: square() })) }),
  });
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
  tick(3);
  stage.press({ x: 25, y: 5 });
  expect(stage.held?.instanceName).toBe('stop');
  // Sliding off ends the hold, so the release over play makes no click and the log ends with over
  // play.
  stage.move({ x: 5, y: 5 });
  expect(stage.held).toBeUndefined();
  stage.release({ x: 5, y: 5 });
  expect(states).toEqual([1, 2, 1, 0, 0]);
  expect(log).toEqual(['over play', 'press play', 'click play', 'out play', 'over stop', 'press stop', 'out stop', 'over play']);
});

test('a double tap is one press, but who taps on and on gets through', () => {
  const { stage, tick } = show(define({ layers: square() }));
  const log: string[] = [];
  for (const kind of ['press', 'release'] as const) stage.on(kind, ({ point }) => log.push(`${kind} ${point.x}`));
  // Taps come three ticks apart. One that follows a heard tap is swallowed together with its
  // release, but a swallowed tap doesn't swallow the next.
  const heard = [5, 9, 9, 5, 90, 90].map((x) => {
    stage.press({ x, y: 5 });
    stage.release({ x, y: 5 });
    tick(3);
    return log.splice(0).join(', ');
  });
  expect(heard).toEqual(['press 5, release 5', '', 'press 9, release 9', '', 'press 90, release 90', '']);
});

test('a tap is short and stays where it began', () => {
  const { stage, tick } = show(define({ layers: square() }));
  const taps: boolean[] = [];
  stage.on('release', ({ isTap }) => taps.push(isTap));
  for (const [ticks, slide] of [
    [10, 9],
    [10, 50],
    [30, 0],
  ] as const) {
    stage.press({ x: 0, y: 0 });
    tick(ticks);
    stage.release({ x: slide, y: 0 });
  }
  expect(taps).toEqual([true, false, false]);
});

test('a button that comes under a resting mouse is pointed at while it takes presses, also when it pulses; a finger points at nothing', () => {
  const { stage, actor, tick } = show(define({ layers: [named({ play: square().at(50, 0) }), square('#0000ff')] }));
  tick();
  const play = actor.child('play');
  play.name = 'play';
  const log: string[] = [];
  stage.on('over', ({ target }) => log.push(`over ${target?.name}`));
  // With a finger, hover() changes nothing, so just the move is heard, over the nameless blue
  // square. With the mouse, play is heard when it comes to 0 under the pointer, and the blue
  // square again when play goes back to 50.
  for (const byFinger of [true, false]) {
    stage.move({ x: 5, y: 5 }, byFinger);
    for (const change of [{ x: 0 }, { x: 50 }, { mouseEnabled: false }, { mouseEnabled: true }]) {
      Object.assign(play, change);
      stage.hover();
    }
    log.push(byFinger ? 'finger' : 'mouse');
  }
  expect(log.join(', ')).toBe('over , finger, over play, over , mouse');
});

test('a tint recolours everything in a thing, and does not spread to its neighbours', () => {
  const white = define({ layers: square('#ffffff') });
  // In drawing order the tinted part lies between two plain squares, so a tint that spread to
  // either would show at 45 or 65. White becomes 255 * 0.5 = 128, 0 + 20 = 20 and 255.
  const name = define({
    layers: [
      square('#ffffff').at(60, 10),
      part(white, 10, 10, { tint: { multiply: [0.5, 0, 1], add: [0, 20, 0] } }),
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
});

test('what stands still for long looks as if it were drawn each time, also after a move or on a canvas of another size', () => {
  const { stage, actor, tick } = show(
    define({
      layers: [
        named({ front: square('#0000ff').at(30, 3, { turn: 10 }) }),
        masked(maskShape(rectangle(0, 0, 60, 12)), square('#ffff00').at(12, 2, { alpha: 0.5 })),
        named({ back: square('#ff0000').at(4, 4, { turn: 20 }) }),
      ],
    }),
  );
  tick();
  const view = [1.5, 0, 0, 1.5, 2, 0] as const;
  const context = contextOf(newCanvas(60, 30));
  const rounds = [
    ['front', 60],
    ['back', 90],
    ['front', 70],
  ] as const;
  for (const [name, width] of rounds) {
    // Setting the width also empties the canvas, even when the number stays the same.
    context.canvas.width = width;
    const pixelsOf = (drawn: CanvasRenderingContext2D) => [...drawn.getImageData(0, 0, width, 30).data];
    for (let frame = 0; frame < 30; frame++) {
      // Twenty equal frames come first, so anything kept from them has to give way at the move.
      // The ten frames after it are compared too.
      if (frame === 20) actor.child(name).x += 5;
      const expected = contextOf(newCanvas(width, 30));
      // Drawing the root directly on a new canvas gives the picture that stage.draw() must match
      // exactly on a canvas used again and again.
      stage.root.draw({ context: expected, tint: undefined }, view, 1);
      stage.draw(context, view);
      expect(pixelsOf(context), `${name}, frame ${frame}`).toEqual(pixelsOf(expected));
    }
  }
});

test('what is cached looks as if it were drawn each time, wherever it moves', () => {
  const flag = define({ layers: [square('#ff0000').at(4, 4), square('#0000ff')] });
  const shown = [true, false].map((cached) => {
    const art = [
      masked(maskShape(rectangle(0, 0, 60, 12)), named({ flag: part(flag, 10, 0, { cached, turn: 10 }) })),
      named({ back: square('#ffff00').at(12, 2) }),
    ];
    const { stage, actor, tick } = show(define({ layers: art }));
    tick();
    return { stage, actor, context: contextOf(newCanvas(90, 30)) };
  });
  const pixels = (frame: number) =>
    shown.map(({ stage, actor, context }) => {
      const moved = actor.child('flag');
      // This moves on each frame, so no two frames ask for the same picture, even while the flag
      // stands still up to frame 8.
      actor.child('back').x += 1;
      // by a few pixels, beyond the canvas's edge and back, and at last by a turn
      if (frame > 8) moved.x += [0, 2, 0, 30, 16, -40][frame % 6] as number;
      if (frame > 30) moved.rotation = 20;
      stage.draw(context, [1.5, 0, 0, 1.5, 2, 0]);
      return [...context.getImageData(0, 0, 90, 30).data];
    }) as [number[], number[]];
  for (let frame = 0; frame < 40; frame++) {
    const [one, other] = pixels(frame);
    // A bitmap set down at a new place may differ a little at its edges, so each channel is
    // allowed a difference of less than 40 of 255.
    expect(Math.max(...one.map((value, index) => Math.abs(value - (other[index] as number)))), `frame ${frame}`).toBeLessThan(40);
  }
});

test('what is cached fades', () => {
  const { stage, actor, tick } = show(
    define({ layers: named({ cloud: part(define({ layers: square() }), 0, 0, { cached: true }) }) }),
  );
  tick();
  for (const alpha of [0.2, 0.2, 0.4, 0.8, 1, 0.6]) {
    actor.child('cloud').alpha = alpha;
    // A precision of -1 allows a difference of less than 5.
    expect(pixels(stage)(5, 5)[3], `alpha ${alpha}`).toBeCloseTo(255 * alpha, -1);
  }
});

test('what is cached may change while it is out of sight', () => {
  const cloud = define({ pages: [['', square()], ['']], scripts: { 0: (clip) => clip.stop() } });
  const { stage, actor, tick } = show(define({ layers: named({ cloud: part(cloud, 0, 0, { cached: true }) }) }));
  tick();
  const isDrawn = () => pixels(stage)(5, 5)[3] === 255;
  expect([isDrawn(), isDrawn(), isDrawn()]).toEqual([true, true, true]);
  actor.child('cloud').visible = false;
  expect(isDrawn()).toBe(false);
  actor.child('cloud').visible = true;
  // Frame 1 is empty, so a bitmap kept from frame 0 would give itself away by still showing red.
  actor.child('cloud').goTo(1);
  tick();
  expect(isDrawn()).toBe(false);
});

test('thin lines of a picture that is shown small are all there, and don’t flicker as it moves', () => {
  const stripes = contextOf(newCanvas(400, 20));
  // One column in eight is dark. At a scale of 1/8 each pixel holds one such line, so its alpha
  // should be near 255 / 8 = 32 at each shift; the limits of 20 and 44 lie 12 to either side.
  for (let x = 0; x < 400; x += 8) stripes.fillRect(x, 0, 1, 20);
  definePictures({ stripes: [400, 20] });
  const { stage, tick } = show(define({ layers: part('stripes', 0, 0, { scale: 0.125 }) }), () => stripes.canvas);
  tick();
  const context = contextOf(newCanvas(60, 4));
  const shades = [0, 0.25, 0.5, 0.75].flatMap((shift) => {
    stage.draw(context, [1, 0, 0, 1, shift, 0]);
    return [10, 20, 30].map((x) => context.getImageData(x, 1, 1, 1).data[3] as number);
  });
  expect(Math.min(...shades)).toBeGreaterThan(20);
  expect(Math.max(...shades)).toBeLessThan(44);
});

test('a tween takes its steps in the time of the stage; a stop in between is the end of it', () => {
  const { stage, actor, tick } = show(define({ layers: named({ box: square() }) }));
  const box = actor.child('box');
  // The steps run in order: 100 ms to 10, 50 ms there, 100 ms back to 0, then the call, which
  // stops the tween, so 99 is never reached.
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
  // A tick is 1000 / 24 ms, about 41.7. The fourth comes at 166.7, which is 16.7 into the way
  // back: 10 - 10 * 2 * 0.167² = 9.4. Time left over from one step thus counts for the next.
  expect(seen).toEqual([4.2, 8.3, 10, 9.4, 3.5, 0, 0, 0]);
});

test('a tween of a second ends on the 24th tick', () => {
  const { stage, actor, tick } = show(define({}));
  stage.tweens
    .start(actor)
    .to({ x: 10 }, 1000, eases.backOut)
    .call(() => calls.push('there'));
  // backOut shoots past its goal and returns, so just before the end x is above 10. The 24th tick
  // must set exactly 10 and make the call.
  tick(23);
  expect([calls, actor.x > 10]).toEqual([[], true]);
  tick();
  expect([calls, actor.x]).toEqual([['there'], 10]);
});

test('words stand in the middle of their point, also new ones; letters close up in a pair, but not across a space', () => {
  const { actor } = show(define({ layers: named({ mark: words('50/50', 0, 0) }) }));
  const mark = actor.find('mark') as Lettering;
  const box = (other: string) => {
    mark.text = other;
    return mark.box;
  };
  // Taking off the widths of both words leaves the space and whatever a pair changes. If m and V
  // closed up across the space, their gap would be narrower than that of m and n.
  const gap = (first: string, second: string) => box(`${first} ${second}`).width - box(first).width - box(second).width;
  expect(box('5/50').width).toBeLessThan(box('50/50').width);
  expect(box('5/50').left).toBeCloseTo(-box('5/50').right);
  expect(box('To').width).toBeLessThan(box('T').width + box('o').width - 1);
  expect(gap('m', 'V')).toBeCloseTo(gap('m', 'n'));
});

test('words under an odd number of mirrors turn back about their own middle', () => {
  const caption = define({ layers: words('L', 30, 0, { size: 40 }) });
  const inkLeftOfMiddle = (name: string) => {
    const { stage, tick } = show(name);
    tick();
    const context = contextOf(newCanvas(60, 40));
    // The flip takes the middle from 30 to -30, and the shift by 60 brings it back to 30, so both
    // cases are read at the same columns.
    stage.draw(context, [1, 0, 0, 1, name === caption ? 0 : 60, 20]);
    const ink = (x: number) => context.getImageData(x, 0, 1, 40).data.reduce((sum, value) => sum + value, 0);
    // An L has its upright on the left; a mirrored one would have more ink at 35.
    return ink(25) > ink(35);
  };
  expect(inkLeftOfMiddle(caption)).toBe(true);
  expect(inkLeftOfMiddle(define({ layers: part(caption, 0, 0, { flip: true }) }))).toBe(true);
});

// The lists give left, top, width and height, or nothing for empty bounds. The mask spans x 6 to
// 14 and the first square ends at 10, which leaves 4. A curve goes half as far as its control
// point: 20 makes 10, and T mirrors that to -10. After Z the pen is back at 0, so m-5 0 starts at
// -5.
test.each([
  ['the frame on show alone', switching({ 0: square().at(-5, 2, { scale: 2 }), 1: square().at(500, 0) }), [-5, 2, 20, 20]],
  [
    'a clip in a clip, seen or not',
    part(define({ layers: part(define({ layers: part('halves') })) }), 3, 0, { alpha: 0 }),
    [3, 0, 20, 10],
  ],
  ['what a mask lets through', masked(maskShape(rectangle(0, 0, 8, 80), 6, 0), square(), square().at(50, 0)), [6, 0, 4, 10]],
  ['arcs', shape('M-20 0a20 10 0 1 0 40 0a20 10 0 0 0-20-10Z', '#000000'), [-20, -10, 40, 20]],
  ['curves, not their control points', shape('M0 1e-9Q10 20 20 0T40 0Zm-5 0h1', '#000000'), [-5, -10, 45, 20]],
  ['nothing while there is nothing', square().on([1, 1]), []],
])('bounds cover %s', (_, layers, expected) => {
  const { actor, tick } = show(define({ frames: 2, layers }));
  tick();
  const { left, top, width, height, empty } = actor.bounds();
  expect(empty ? [] : [left, top, width, height]).toEqual(expected.map((value) => expect.closeTo(value, 1)));
});

const twice = part('halves');

// These errors come from clip() itself, before an instance is built. Frames count from 0, so a
// clip of 2 frames ends at 1, and the one with no frames given at 0.
test.each([
  ['a label beyond the end', { frames: 2, labels: { late: 2 } }, 'label late stands at frame 2, but the last is 1'],
  ['a script beyond the end', { frames: 2, scripts: { 5: says('') } }, 'a script stands at 5: no label, and the last frame is 1'],
  ['a script at an unknown label', { scripts: { late: says('') } }, 'a script stands at late: no label, and the last frame is 0'],
  [
    'a key beyond the end',
    { frames: 2, layers: moving(square(), { 9: rest }) },
    'something happens at frame 9, but the last is 1',
  ],
  ['two children of one name', { layers: [named({ hit: square() }), named({ hit: square() })] }, 'two children are named hit'],
])('refuses %s', (_, text, reason) => {
  expect(() => clip('wrong', text)).toThrow(`clip wrong: ${reason}`);
});

test('one thing in two places is refused on the frame on which it stands in both', () => {
  // Both clips are accepted here, since the double is found when the list of its frame is made.
  // Ranges include both ends, so 0 to 2 and 2 to 3 meet on frame 2.
  clip('twiceInLayers', { frames: 4, layers: [twice.on([0, 2]), twice.by(5, 0).on([2, 3])] });
  clip('twiceOnPage', {
    pages: [
      ['', twice],
      ['', twice, twice.by(5, 0)],
    ],
  });
  for (const [name, frame] of [
    ['twiceInLayers', 2],
    ['twiceOnPage', 1],
  ] as const) {
    expect(clipSymbol(name)?.list(frame - 1).entries).toHaveLength(1);
    expect(() => clipSymbol(name)?.list(frame)).toThrow(`clip ${name}: halves stands twice on frame ${frame}`);
  }
});
