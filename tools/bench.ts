/**
 * Sets the stage's own work against the bare canvas: the same frame once drawn by the stage, once as its recorded
 * canvas calls played back flat. Prints the ratio and the time of a tick without drawing.
 */
import { createCanvas } from '@napi-rs/canvas';
import { buildSymbol } from '../src/stage/clip.ts';
import { clip, moving, part } from '../src/stage/notation.ts';
import { identity, type Matrix } from '../src/stage/pose.ts';
import { Stage } from '../src/stage/stage.ts';
import { definePictures } from '../src/stage/symbols.ts';
import { useNodeCanvas } from './offscreen.ts';

type Call = (context: CanvasRenderingContext2D) => void;

/** A canvas that writes down what is asked of it. */
function recorder(calls: Call[], canvas: HTMLCanvasElement): CanvasRenderingContext2D {
  return new Proxy({} as CanvasRenderingContext2D, {
    get(_, key: keyof CanvasRenderingContext2D) {
      if (key === 'canvas') return canvas;
      return (...values: unknown[]) => {
        calls.push((context) => (context[key] as (...all: unknown[]) => void)(...values));
      };
    },
    set(_, key, value) {
      calls.push((context) => {
        (context as unknown as Record<string | symbol, unknown>)[key] = value;
      });
      return true;
    },
  });
}

function median(times: number[]): number {
  return times.sort((one, other) => one - other)[times.length >> 1] as number;
}

function timed(work: () => void): number {
  const start = performance.now();
  work();
  return performance.now() - start;
}

/** Measures a stage as it stands. */
export function measure(stage: Stage, rounds = 200): { ratio: number; tick: number } {
  const canvas = createCanvas(800, 480) as unknown as HTMLCanvasElement;
  const context = canvas.getContext('2d') as CanvasRenderingContext2D;
  const matrix: Matrix = identity;
  const staged: number[] = [];
  const flat: number[] = [];
  for (let round = 0; round < rounds; round++) {
    const calls: Call[] = [];
    stage.draw(recorder(calls, canvas), matrix);
    const first = () =>
      staged.push(
        timed(() => {
          stage.draw(context, matrix);
          context.getImageData(0, 0, 1, 1);
        }),
      );
    const second = () =>
      flat.push(
        timed(() => {
          for (const call of calls) call(context);
          context.getImageData(0, 0, 1, 1);
        }),
      );
    for (const run of round % 2 ? [first, second] : [second, first]) run();
    stage.tick();
  }
  const ticks = Array.from({ length: rounds * 5 }, () => timed(() => stage.tick()));
  const tick = median(ticks);
  return { ratio: (median(staged) + tick) / median(flat), tick };
}

/** 300 pictures in 300 clips that all move. */
function crowd(): Stage {
  definePictures({ benchPicture: [90, 90] });
  const picture = createCanvas(90, 90);
  const context = picture.getContext('2d');
  context.fillStyle = '#f06e9c';
  context.arc(45, 45, 40, 0, 7);
  context.fill();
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

useNodeCanvas();
const { ratio, tick } = measure(crowd());
console.log(`300 pictures in 300 live clips: tick and drawing ${ratio.toFixed(3)} × the flat canvas calls (goal 1.05)`);
console.log(`one tick without drawing: ${tick.toFixed(3)} ms (goal 0.2)`);
