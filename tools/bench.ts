/**
 * Sets what a frame costs against the least that any frame can, one picture drawn over the whole canvas, second by second while
 * a child plays each scene through; and tells what a tick takes without drawing.
 */
import { createCanvas, loadImage } from '@napi-rs/canvas';
import { contents } from '../src/controller/contents.ts';
import { levels } from '../src/controller/levels.ts';
import { pictureSizes } from '../src/library/pictures.ts';
import { contextOf } from '../src/stage/canvas.ts';
import { framesPerSecond } from '../src/stage/stage.ts';
import type { Matrix } from '../src/stage/transform.ts';
import { pictureFile, pictureSources } from './assets/pictures.ts';
import { bitmapScale, greatestScales } from './assets/placements.ts';
import { playThrough } from './player/play-through.ts';
import { Player } from './player/player.ts';

/**
 * In backdrops. A frame has 41 ms: in a browser without a graphics card, slowed down four times, the trip's frames take 31 in the
 * median. In its liveliest seconds nearly all that is seen moves: then they take 42 to 50, and a few are left out.
 * What is measured varies by a tenth.
 */
const goals = { median: 2.8, worst: 5, tick: 0.2 };

/** A canvas of 1280 × 768, as in most windows: no picture's pixels fall on its own. */
const scale = 1.6;
const view: Matrix = [scale, 0, 0, scale, 0, 0];
const context = contextOf(createCanvas(800 * scale, 480 * scale) as unknown as HTMLCanvasElement);

function median(values: readonly number[]): number {
  return [...values].sort((one, other) => one - other)[values.length >> 1] as number;
}

/**
 * In milliseconds. The processor's time leaves out what else the machine does, but not Node's own threads that free memory
 * meanwhile; a clock leaves out those.
 */
function timed(work: () => void): number {
  const [start, startOfWork] = [performance.now(), process.cpuUsage()];
  work();
  const { user, system } = process.cpuUsage(startOfWork);
  return Math.min(performance.now() - start, (user + system) / 1000);
}

/** Reading a pixel waits until all is drawn. */
function drawing(draw: () => void): number {
  return timed(() => {
    draw();
    context.getImageData(0, 0, 1, 1);
  });
}

/** The bitmaps that the game loads, decoded. */
async function loadBitmaps(): Promise<(id: string) => CanvasImageSource | undefined> {
  const scales = greatestScales(contents.flatMap(({ roots }) => roots));
  const bitmaps = new Map<string, CanvasImageSource>();
  for (const [id, source] of pictureSources()) {
    const [width, height] = pictureSizes[id].map((side) => side * bitmapScale(id, scales.get(id) ?? 0)) as [number, number];
    const image = await loadImage(await pictureFile(source, width, height));
    const bitmap = createCanvas(image.width, image.height);
    bitmap.getContext('2d').drawImage(image, 0, 0);
    bitmaps.set(id, bitmap as unknown as CanvasImageSource);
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

/** A child who is timed while she plays. */
class Timed extends Player {
  /** what each second's frames and ticks cost, in backdrops */
  readonly costs: { frame: number; tick: number; at: string }[] = [];
  private frameTimes: number[] = [];
  private tickTimes: number[] = [];
  private backdropTimes: number[] = [];

  override wait(ticks: number): void {
    for (; ticks > 0; ticks--) {
      this.tickTimes.push(timed(() => super.wait(1)));
      this.frameTimes.push(drawing(() => this.stage.draw(context, view)));
      if (this.ticks % 2 === 0) this.backdropTimes.push(drawing(drawBackdrop));
      if (this.frameTimes.length < framesPerSecond) continue;
      const backdrop = median(this.backdropTimes);
      const [frame, tick] = [median(this.frameTimes) / backdrop, median(this.tickTimes) / backdrop];
      this.costs.push({ frame, tick, at: `level ${this.game.currentLevel}, tick ${this.ticks}` });
      this.frameTimes = [];
      this.tickTimes = [];
      this.backdropTimes = [];
    }
  }
}

for (const level of [1, 2, 3, 9] as const) {
  const child = new Timed();
  child.stage.world.picture = picture;
  child.game.goTo(level);
  // a quiz is over when play is back in class
  playThrough(child, { until: () => child.game.state.levelUp !== undefined || child.game.currentLevel < level });
  const { costs } = child;
  const worst = costs.reduce((one, other) => (other.frame > one.frame ? other : one));
  console.log(
    `${levels[level].scene}: a frame costs ${median(costs.map(({ frame }) => frame)).toFixed(1)} backdrops (at most ${goals.median}),`,
    `the worst ${worst.frame.toFixed(1)} (${goals.worst}; ${worst.at}); a tick ${median(costs.map(({ tick }) => tick)).toFixed(2)} (${goals.tick})`,
  );
}
