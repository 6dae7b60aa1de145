/**
 * Sets what a frame costs against the least that any frame can: one picture drawn over the whole canvas, in the same run.
 * A look every second while a child plays each scene through; and what a tick takes without drawing.
 */
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { contents } from '../src/controller/contents.ts';
import { levels } from '../src/controller/levels.ts';
import { pictureSizes } from '../src/library/pictures.ts';
import { contextOf } from '../src/stage/canvas.ts';
import { framesPerSecond } from '../src/stage/stage.ts';
import type { Matrix } from '../src/stage/transform.ts';
import { playThrough } from '../tests/player/play-through.ts';
import { Player } from '../tests/player/player.ts';
import { pictureFile, pictureSources } from './assets/pictures.ts';
import { bitmapScale, greatestScales } from './assets/placements.ts';

const goals = { median: 2.5, worst: 4, tick: 0.3 };

/** At each look both are drawn so many times, in turns. The fastest counts, as whatever else the machine does only adds to it. */
const rounds = 7;

/** A canvas of 1280 × 768, as in most windows: no picture's pixels fall on its own. */
const scale = 1.6;
const view: Matrix = [scale, 0, 0, scale, 0, 0];
const context = contextOf(createCanvas(800 * scale, 480 * scale) as unknown as HTMLCanvasElement);

function median(values: readonly number[]): number {
  return values.toSorted((one, other) => one - other)[values.length >> 1] as number;
}

/** In milliseconds. Reading a pixel waits until all is drawn. */
function drawing(draw: () => void): number {
  const start = performance.now();
  draw();
  context.getImageData(0, 0, 1, 1);
  return performance.now() - start;
}

/** The bitmaps that the game loads. */
async function loadBitmaps(): Promise<(id: string) => CanvasImageSource | undefined> {
  const scales = greatestScales(contents.flatMap(({ roots }) => roots));
  const bitmaps = new Map<string, CanvasImageSource>();
  for (const [id, source] of pictureSources()) {
    const [width, height] = pictureSizes[id].map((side) => side * bitmapScale(id, scales.get(id) ?? 0)) as [number, number];
    bitmaps.set(id, (await loadImage(await pictureFile(source, width, height))) as unknown as CanvasImageSource);
  }
  return (id) => bitmaps.get(id);
}

await Player.load();
const picture = await loadBitmaps();
const backdrop = picture('_1') as CanvasImageSource;

function drawBackdrop(): void {
  context.setTransform(...view);
  context.globalAlpha = 1;
  context.drawImage(backdrop, 0, 0, 800, 480);
}

/** A frame in backdrops. */
function costOf({ stage }: Player): number {
  // what is painted only once is so by now
  stage.draw(context, view);
  const times = Array.from({ length: rounds }, () => [drawing(() => stage.draw(context, view)), drawing(drawBackdrop)] as const);
  return Math.min(...times.map(([frame]) => frame)) / Math.min(...times.map(([, least]) => least));
}

/** A child who is timed while she plays. */
class Timed extends Player {
  readonly times: number[] = [];
  readonly costs: { cost: number; at: string }[] = [];

  override wait(ticks: number): void {
    for (; ticks > 0; ticks--) {
      const start = performance.now();
      super.wait(1);
      this.times.push(performance.now() - start);
      if (this.ticks % framesPerSecond === 0)
        this.costs.push({ cost: costOf(this), at: `level ${this.game.currentLevel}, tick ${this.ticks}` });
    }
  }
}

for (const level of [1, 2, 3, 9] as const) {
  const child = new Timed();
  child.stage.world.picture = picture;
  child.game.goTo(level);
  // a quiz is over when play is back in class
  playThrough(child, { until: () => child.game.state.levelUp !== undefined || child.game.currentLevel < level });
  const { costs, times } = child;
  const worst = costs.reduce((one, other) => (other.cost > one.cost ? other : one));
  console.log(
    `${levels[level].scene}: a frame costs ${median(costs.map(({ cost }) => cost)).toFixed(1)} backdrops (at most ${goals.median}),`,
    `the worst ${worst.cost.toFixed(1)} (${goals.worst}; ${worst.at}); a tick ${median(times).toFixed(3)} ms (${goals.tick})`,
  );
}
