/** The toy train with its riders, and what moves while it drives: spokes, and the bar that joins the engine's wheels. */
import { clip, type Keys, masked, maskShape, moving, part, pictures, rectangle, shape } from '../../../library/index.ts';

pictures({ train_001: ['_65', 0, 0, { scale: [0.556, 0.552] }] });

/** Riders sit in their wagons: they are seen only above the rims. */
const aboveTheRims = maskShape(rectangle(-300, -90, 860, 102));

/** The animals as they sit in the wagons, by their middles, from left to right. Each call gives them anew, for another clip. */
export const riders = () =>
  ({
    bird: part('dds_01', -246, -17, { about: [14.9, -6.2], scale: 1.45 }),
    horse: part('horse1', -118, -26, { about: [51.5, 70.5], scale: 0.68 }),
    hen: part('hen_01', 14, -20, { about: [1.8, -7], scale: 2, flip: true }),
    lion: part('dw', 166, -23, { about: [10.3, -9.7], scale: 1.8, pose: 1 }),
    cow: part('cow1_1', 316, -22, { about: [-18.8, -1.5], scale: 0.215, flip: true }),
    dog: part('fdw', 455, -20, { about: [-4, 7.1], scale: 1.95, pose: 1 }),
  }) as const;

/** The long toy train; its frame is the number of animals aboard, from left to right in the order they come. */
clip('animalpp', {
  frames: 7,
  layers: [
    masked(
      aboveTheRims,
      Object.values(riders()).map((rider, index) => rider.on([index + 1, 6])),
    ),
    part('train_001', -11.2, 0.8, { about: [554.8, 80.9] }),
  ],
});

/** frames in which the engine's wheels go round once */
export const oneTurn = 72;

/** Spokes in a wheel that the train's picture shows. */
function wheel(x: number, y: number, radius: number, rounds = 1) {
  const star = 'M0 0V-.6M0 0L.57-.19M0 0L.35 .49M0 0L-.35 .49M0 0L-.57-.19';
  const spokes = shape(star, { stroke: { colour: '#FFD96A', width: 0.2 } }, x, y, { scale: radius });
  return moving(spokes, { [oneTurn]: { turn: -360 * rounds } });
}

/** The bar keeps level while its ends go round with the wheels. */
function bar(colour: string, width: number, y: number) {
  const round = (twelfth: number) => {
    const angle = (-Math.PI * twelfth) / 6;
    return { x: 136 + 13 * Math.cos(angle), y: y + 13 * Math.sin(angle) };
  };
  const keys: Keys = Object.fromEntries(Array.from({ length: 13 }, (_, twelfth) => [(twelfth * oneTurn) / 12, round(twelfth)]));
  return moving(shape('M0 0H90L240 -16', { stroke: { colour, width } }), keys);
}

/** Drawn over the wheels of the train's picture, in that picture's pixels. */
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
