/**
 * The road runs at one speed, or stands still. So that the jeep sets off and stops softly, the park is seen a little larger
 * while it drives: growing as the jeep sets off it seems to start slowly, and shrinking after the stop, to roll out.
 */
import { type Game, stepOf } from '../../../library/index.ts';
import { frog, monkey, road } from '../park/layout.ts';

const growth = 0.1;

/** Ticks that it takes to grow or shrink. */
export const easing = 8;

/** The horizon stays where it is. */
const middle = { x: 400, y: 212 };

/** The road, and who waits beside it where the jeep stops. */
const streaming = { bg1: road, frog, monkey };

/** Shows the park so many ticks before it is back to its size, or so many after it began to grow. */
function enlargePark(game: Game, share: number): void {
  const park = stepOf<'Level9'>(game);
  const size = 1 + growth * share;
  for (const [name, { transform }] of Object.entries(streaming)) {
    const { x, y, scaleX, scaleY } = transform;
    Object.assign(park?.child(name as keyof typeof streaming) ?? {}, {
      x: middle.x + size * (x - middle.x),
      y: middle.y + size * (y - middle.y),
      scaleX: size * scaleX,
      scaleY: size * scaleY,
    });
  }
}

export const setOff = (game: Game, tick: number): void => enlargePark(game, 1 - (1 - Math.min(1, tick / easing)) ** 2);
export const rollOut = (game: Game, tick: number): void => enlargePark(game, (1 - Math.min(1, tick / easing)) ** 2);
