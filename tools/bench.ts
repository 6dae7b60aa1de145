/**
 * Sets the stage's own work against the bare canvas: a frame drawn by the stage, and the same canvas calls played back
 * flat. First for 300 pictures in 300 live clips, then for the busiest moment of each level as a child plays it.
 */
import { createCanvas } from '@napi-rs/canvas';
import { buildSymbol } from '../src/stage/clip.ts';
import { clip, moving, part } from '../src/stage/notation.ts';
import { Stage } from '../src/stage/stage.ts';
import { definePictures } from '../src/stage/symbols.ts';
import { identity } from '../src/stage/transform.ts';
import { playThrough } from '../tests/player/play-through.ts';
import { Player } from '../tests/player/player.ts';

type Call = (context: CanvasRenderingContext2D) => void;

const canvas = createCanvas(800, 480) as unknown as HTMLCanvasElement;
const context = canvas.getContext('2d') as CanvasRenderingContext2D;

/** Every canvas call of the frame on show. */
function callsOf(stage: Stage): Call[] {
  const calls: Call[] = [];
  const recorder = new Proxy(context, {
    get(_, key: keyof CanvasRenderingContext2D) {
      if (key === 'canvas') return canvas;
      return (...values: unknown[]) => {
        const call: Call = (on) => (on[key] as (...all: unknown[]) => unknown)(...values);
        if (key.startsWith('create')) return call(context);
        calls.push(call);
      };
    },
    set(_, key, value) {
      calls.push((on) => Reflect.set(on, key, value));
      return true;
    },
  });
  stage.draw(recorder, identity);
  return calls;
}

function median(times: number[]): number {
  return times.sort((one, other) => one - other)[times.length >> 1] as number;
}

function timed(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}

/** How long the stage takes to draw what it shows, and how long the bare calls take, in turns. */
function drawing(stage: Stage, rounds = 100): { staged: number; flat: number } {
  // what is painted only once is so by the second time
  for (let time = 0; time < 2; time++) stage.draw(context, identity);
  const calls = callsOf(stage);
  const staged: number[] = [];
  const flat: number[] = [];
  const drawn = (work: () => void) =>
    timed(() => {
      work();
      context.getImageData(0, 0, 1, 1);
    });
  for (let round = 0; round < rounds; round++) {
    staged.push(drawn(() => stage.draw(context, identity)));
    flat.push(
      drawn(() => {
        for (const call of calls) call(context);
      }),
    );
  }
  return { staged: median(staged), flat: median(flat) };
}

function tell(
  what: string,
  { staged, flat }: ReturnType<typeof drawing>,
  tick: number,
  goals: readonly [ratio: number, tick: number],
): void {
  const ratio = ((staged + tick) / flat).toFixed(3);
  console.log(
    `${what}: tick and drawing ${ratio} × the bare canvas calls (at most ${goals[0]}), tick ${tick.toFixed(3)} ms (${goals[1]})`,
  );
}

/** 300 pictures in 300 clips that all move. */
function crowd(): Stage {
  definePictures({ benchPicture: [90, 90] });
  const picture = createCanvas(90, 90);
  const paint = picture.getContext('2d');
  paint.fillStyle = '#f06e9c';
  paint.arc(45, 45, 40, 0, 7);
  paint.fill();
  clip('benchClip', {
    frames: 40,
    layers: moving({ picture: part('benchPicture', -45, -45) }, { picture: { 20: { turn: 30, x: -20 }, 39: {} } }),
  });
  const places = Array.from({ length: 300 }, (_, index) =>
    part('benchClip', (index % 25) * 32, Math.floor(index / 25) * 40, { scale: 0.6 }),
  );
  clip('benchCrowd', { layers: places });
  const stage = new Stage(() => picture as unknown as CanvasImageSource);
  stage.root.add(buildSymbol(stage.world, 'benchCrowd'));
  for (let tick = 0; tick < 50; tick++) stage.tick();
  return stage;
}

/** A play during which something looks at every tick. */
class Watched extends Player {
  look: (milliseconds: number) => void = () => {};

  override wait(ticks: number): void {
    for (; ticks > 0; ticks--) this.look(timed(() => super.wait(1)));
  }
}

await Player.load(1600);
const many = crowd();
tell(
  '300 pictures in 300 live clips',
  drawing(many),
  median(Array.from({ length: 1000 }, () => timed(() => many.tick()))),
  [1.05, 0.2],
);

for (const level of [1, 2, 4, 9] as const) {
  const [first, second] = [new Watched(), new Watched()];
  for (const { game } of [first, second]) game.goTo(level);

  let busiest = { tick: 0, calls: 0 };
  first.look = () => {
    if (first.ticks % 24) return;
    const calls = callsOf(first.stage).length;
    if (calls > busiest.calls) busiest = { tick: first.ticks, calls };
  };
  // a quiz is over when play is back in class
  const play = (child: Watched) =>
    playThrough(child, { until: () => child.game.state.levelUp !== undefined || child.game.currentLevel < level });
  play(first);

  const near: number[] = [];
  let drawn = { staged: 0, flat: 0 };
  second.look = (milliseconds) => {
    if (Math.abs(second.ticks - busiest.tick) <= 48) near.push(milliseconds);
    if (second.ticks === busiest.tick) drawn = drawing(second.stage);
  };
  play(second);
  tell(`Level ${level} at its busiest, tick ${busiest.tick} with ${busiest.calls} canvas calls`, drawn, median(near), [1.1, 0.3]);
}
