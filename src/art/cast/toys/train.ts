/** What moves while the toy train drives: spokes, the bar that joins the engine's wheels, smoke. */
import { clip, type Keys, moving, shape } from '../../../library/index.ts';

/** frames in which the engine's wheels go round once */
export const oneTurn = 72;

/** Spokes in a wheel that the train's picture shows. */
function wheel(x: number, y: number, radius: number, rounds = 1) {
  const star = 'M0 0V-.6M0 0L.57-.19M0 0L.35 .49M0 0L-.35 .49M0 0L-.57-.19';
  const spokes = shape(star, { stroke: { colour: '#FFD96A', width: 0.2 } }, x, y, { scale: radius });
  return moving({ spokes }, { spokes: { [oneTurn]: { turn: -360 * rounds } } });
}

/** The bar keeps level while its ends go round with the wheels. */
function bar(colour: string, width: number, y: number) {
  const round = (twelfth: number) => {
    const angle = (-Math.PI * twelfth) / 6;
    return { x: 136 + 13 * Math.cos(angle), y: y + 13 * Math.sin(angle) };
  };
  const keys: Keys = Object.fromEntries(Array.from({ length: 13 }, (_, twelfth) => [(twelfth * oneTurn) / 12, round(twelfth)]));
  return moving({ rod: shape('M0 0H90L240 -16', { stroke: { colour, width } }) }, { rod: keys });
}

/** Drawn over the wheels of the train's picture, in its own measure. */
clip('trainWheels', {
  frames: oneTurn + 1,
  layers: [
    bar('#B9A8E0', 4, 247),
    bar('#5A468C', 11, 250),
    wheel(136, 250, 35),
    wheel(226, 250, 35),
    wheel(376, 234, 51),
    ...[503, 647, 718, 878, 964, 1122, 1208, 1424, 1510, 1664, 1750, 1918].map((x) => wheel(x, 261, 24, 2)),
  ],
});

/** A puff of smoke rises, spreads and is gone. */
clip('trainSmoke', {
  frames: 20,
  layers: moving(
    {
      puff: shape(
        'M-10 0a10 10 0 1 0 20 0a10 10 0 1 0 -20 0Z',
        {
          radial: [-3, -4, 0, 0, 0, 10],
          stops: [
            [0, '#FFFFFF'],
            [0.7, '#F1EDFB'],
            [1, '#DCD5F2'],
          ],
        },
        0,
        0,
        { scale: 0.8 },
      ),
    },
    { puff: { 7: { x: 8, y: -26, scale: 2.2, alpha: 0.95, ease: 1 }, 19: { x: 34, y: -54, scale: 3.4, alpha: 0 } } },
  ),
});
