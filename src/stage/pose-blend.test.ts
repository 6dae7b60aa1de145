/*
 * Checks pose blending by what is seen: clips are defined by name, played on a stage, drawn to a
 * small canvas and read back as pixels. The expected positions follow from the easing in
 * PoseBlend, so a change to that curve or to the tick at which a blend starts changes the numbers
 * here. Most tests go through `start`, whose `next` ticks before it draws.
 */
import { createCanvas } from '@napi-rs/canvas';
import { beforeAll, expect, test } from 'vitest';
import { useNodeCanvas } from '../../tools/offscreen.ts';
import { buildSymbol, type Clip } from './clip.ts';
import { clip } from './notation/clip.ts';
import { alongWith, bone, endBone, switching } from './notation/layers.ts';
import { type Placement, part, rectangle, shape } from './notation/part.ts';
import { Stage } from './stage.ts';
import { identity } from './transform.ts';

beforeAll(useNodeCanvas);

/** A red hand and, 20 below it, a blue toy that it holds. */
function hand(name: string, x: number, placement: Placement = {}) {
  const block = (colour: string, y: number) => shape(rectangle(-2, -2, 4, 4), colour, x, y, placement);
  const toy = block('#0000ff', 30);
  // The toy shares the bone's name but does not lead, so it has no say in the blend and only
  // receives the hand's correction.
  clip(name, { layers: [bone('hand', block('#ff0000', 10)), alongWith('hand', toy)] });
  return part(name);
}

// With a blend of 3, the ticks after a change show progress 0.5, 0.84375 and then the pose itself.
// From 10 to 74 is 64, which gives 42, 64 and 74.
clip('character', {
  blend: 3,
  pages: [
    ['left', hand('atLeft', 10)],
    ['middle', hand('inMiddle', 50)],
    ['right', hand('atRight', 74)],
    ['mirrored', hand('mirrored', 74, { flip: true })],
  ],
  scripts: { 0: (self) => self.stop() },
});

/** One of its pages is a character that changes its pose by itself. */
clip('actor', {
  blend: 3,
  pages: [
    ['acts', hand('acting', 74)],
    ['attends', part('character')],
  ],
  scripts: { 0: (self) => self.stop() },
});

function start(name = 'character') {
  const stage = new Stage(() => undefined);
  const character = buildSymbol(stage.world, name) as Clip;
  stage.root.add(character);
  stage.tick();
  const context = createCanvas(100, 40).getContext('2d');
  /** Where hand and toy are drawn, a tick later. */
  function next(): number[] {
    stage.tick();
    stage.draw(context as unknown as CanvasRenderingContext2D, identity);
    // Each fourth byte is alpha, so the first opaque one, divided by 4, is the left edge of the
    // block in that row. The 2 added below turns it into the centre.
    return [10, 30].map(
      (y) => context.getImageData(0, y, 100, 1).data.findIndex((value, at) => at % 4 === 3 && value > 127) >> 2,
    );
  }
  return { character, next: () => next().map((left) => left + 2) };
}

test.each<[goTos: string[], way: number[]]>([
  [['right'], [42, 64, 74, 74]],
  [
    ['middle', 'right'],
    [42, 64, 74, 74],
  ],
  [['mirrored'], [74, 74, 74, 74]],
])('sent to %s, the hand is drawn at %s, and its toy with it', (goTos, way) => {
  const { character, next } = start();
  for (const label of goTos) character.goTo(label);
  // Each entry of `way` costs one tick. Passing through 'middle' changes nothing, since a pose
  // left at age 0 hands on its own starting point; the mirrored hand jumps because mirrored and
  // unmirrored bones are not mixed.
  expect(way.map(next)).toEqual(way.map((x) => [x, x]));
});

test('sent back half way, it turns round where it is; presses find it where it is going', () => {
  const { character, next } = start();
  character.goTo('right');
  expect([next()[0], character.isAt({ x: 74, y: 10 })]).toEqual([42, true]);
  character.goTo('left');
  // The new blend starts from the 42 on show, not from 74: half of the way to 10 is 26, then 15.
  expect([next()[0], next()[0], next()[0]]).toEqual([26, 15, 10]);
});

test('in the place of its double, it starts from where that is seen', () => {
  const { character, next } = start();
  const { character: double, next: tickDouble } = start();
  double.goTo('right');
  double.x = -24;
  for (let tick = 0; tick < 3; tick++) tickDouble();
  character.blendFrom(double);
  // The double's hand is at 74 in its clip, and its x of -24 puts it at 50 on the stage. From
  // there to 10, halfway is 30.
  expect([next()[0], next()[0], next()[0]]).toEqual([30, 16, 10]);
});

test('of two changes in one another, neither makes the hand jump', () => {
  const { character: actor, next } = start('actor');
  actor.goTo('attends');
  expect(next()[0]).toBe(42);
  const [inner] = actor.onShow as [Clip];
  inner.goTo('right');
  // The inner blend has reached 42, and the outer one goes from 74 towards that moving target: 74
  // - 32 * 0.84375 = 47. One tick later the outer blend is over and the inner 64 shows alone.
  expect([next()[0], next()[0]]).toEqual([47, 64]);
  inner.goTo('left');
  expect(next()[0]).toBe(37);
  actor.goTo('acts');
  expect([next()[0], next()[0], next()[0]]).toEqual([56, 68, 74]);
});

test("a face that lingers plays to its end in the next one's place, unless that lingers, too, or speaks", () => {
  const colours = { laughs: '#ff0000', calms: '#00ff00', smiles: '#0000ff' };
  const face = (colour: keyof typeof colours) => shape(rectangle(0, 0, 9, 9), colours[colour]);
  // The pages hold this clip at pose 0, so in the 'rest' row below, the calm face of frame 2 can
  // only come from lingering.
  clip('laughter', { frames: 3, face: 'lingers', layers: switching({ 0: face('laughs'), 2: face('calms') }) });
  clip('rest', { layers: face('smiles') });
  clip('speech', { frames: 9, layers: bone('face', switching({ 0: face('calms'), 1: face('smiles') })) });
  clip('playful', {
    blend: 1,
    pages: [
      ['laugh', bone('face', part('laughter', 0, 0, { pose: 0 }))],
      ['clap', bone('face', part('laughter', 0, 0, { pose: 0 }))],
      ['rest', bone('face', part('rest'))],
      ['speak', part('speech')],
    ],
  });
  const stage = new Stage(() => undefined);
  const character = buildSymbol(stage.world, 'playful') as Clip;
  stage.root.add(character);
  character.stop();
  stage.settle();
  const context = createCanvas(9, 9).getContext('2d');
  function seen(label: string) {
    character.goTo(label);
    stage.settle();
    return [0, 1, 2, 3].map(() => {
      stage.draw(context as unknown as CanvasRenderingContext2D, identity);
      stage.tick();
      // Each colour fills just one of red, green and blue, so the index of the first 255 picks the
      // name; the keys of `colours` must stay in that order.
      const channel = context.getImageData(5, 5, 1, 1).data.indexOf(255);
      return Object.keys(colours)[channel];
    });
  }
  // The rows depend on their order, as each label is entered from the one before: 'rest' takes
  // over the laugh from 'clap', and 'speak' from 'laugh'.
  expect(['clap', 'rest', 'laugh', 'speak'].map(seen)).toEqual([
    ['laughs', 'laughs', 'laughs', 'laughs'],
    ['laughs', 'laughs', 'calms', 'smiles'],
    ['laughs', 'laughs', 'laughs', 'laughs'],
    ['laughs', 'smiles', 'smiles', 'smiles'],
  ]);
});

test('a hand that turns far keeps its length on the way', () => {
  const pose = (name: string, turn: number) => {
    clip(name, { layers: endBone('hand', shape(rectangle(-2, 0, 4, 18), '#ff0000', 50, 20, { turn })) });
    return part(name);
  };
  clip('waving', {
    blend: 1,
    pages: [
      ['down', pose('handDown', 10)],
      ['up', pose('handUp', 170)],
    ],
  });
  const stage = new Stage(() => undefined);
  const character = buildSymbol(stage.world, 'waving') as Clip;
  stage.root.add(character);
  stage.tick();
  character.goTo('up');
  stage.settle();
  const context = createCanvas(100, 40).getContext('2d');
  stage.draw(context as unknown as CanvasRenderingContext2D, identity);
  // Halfway between 10 and 170 degrees the hand points left, from x 50 to 32. Mixed in a straight
  // line it would shrink to about 3 long and leave this pixel empty.
  expect(context.getImageData(33, 20, 1, 1).data[3]).toBe(255);
});
