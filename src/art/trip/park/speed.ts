/**
 * The road runs at one speed, or stands still. So that the jeep sets off and stops softly, the park is seen a little larger
 * while it drives: growing at first it seems to start slowly, and shrinking after the stop, to roll out.
 */
import { clip, type Game, stepOf } from '../../../library/index.ts';
import { frog, monkey, road } from './layout.ts';

const growth = 0.1;
const easing = 8;

/** The horizon stays where it is. */
const middle = { x: 400, y: 212 };

/** The road, and who waits beside it where the jeep stops. */
const places = Object.entries({ bg1: road, frog, monkey } as const) as ['bg1' | 'frog' | 'monkey', typeof road][];

function resize(game: Game): void {
  const park = stepOf<'Level9'>(game);
  if (!park) return;
  const bg1 = park.child('bg1');
  const { playing, scaleX: before } = bg1;
  const goal = playing ? 1 + growth : 1;
  // a herd walks behind it: with each of its steps all that stands there would be painted anew
  bg1.cached = !playing && before === goal && (park.child('elephantG').visible || park.child('giraffeG').visible);
  if (before === goal) return;
  const left = Math.max(0, Math.sqrt(Math.abs(goal - before) / growth) - 1 / easing);
  const size = goal + Math.sign(before - goal) * growth * left ** 2;
  for (const [name, { transform }] of places) {
    const { x, y, scaleX, scaleY } = transform;
    Object.assign(park.child(name), {
      x: middle.x + size * (x - middle.x),
      y: middle.y + size * (y - middle.y),
      scaleX: size * scaleX,
      scaleY: size * scaleY,
    });
  }
}

/** It looks at the road on every tick. */
clip('parkSpeed', {
  frames: 2,
  layers: [],
  scripts: {
    1: (clip, game) => {
      clip.playFrom(0);
      resize(game);
    },
  },
});
