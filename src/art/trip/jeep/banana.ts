/** The banana that Rilou throws for the monkey. */
import { clip, gone, type Keyframe, moving, part } from '../../../library/index.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { lerp, onArc } from '../../shared/geometry.ts';
import { thrownBanana } from '../park/hand-over.ts';
import { car, riders } from './layout.ts';

/** The clip lies where Rilou sits. */
const space = localSpace(car, riders.baby1);

/** A place on the stage, and how the banana is there. */
interface Moment {
  frame: number;
  x: number;
  y: number;
  scale: number;
  turn: number;
}

function key({ x, y, scale, turn }: Omit<Moment, 'frame'>, squash = 1): Keyframe {
  const [localX, localY] = space.point(x, y);
  return { x: localX, y: localY, scale: [space.size(scale) / squash, space.size(scale) * squash], turn };
}

/** A parabola from one moment to another, `height` above the straight way in its middle. */
function arc(from: Moment, to: Moment, height: number): Record<number, Keyframe> {
  const keys: Record<number, Keyframe> = {};
  for (let frame = from.frame; frame <= to.frame; frame++) {
    const done = (frame - from.frame) / (to.frame - from.frame);
    const [x, y] = onArc([from.x, from.y], [to.x, to.y], height, done);
    keys[frame] = key({ x, y, scale: lerp(from.scale, to.scale, done), turn: lerp(from.turn, to.turn, done) });
  }
  return keys;
}

const released = { frame: 10, x: 358, y: 272, scale: 0.26, turn: 60 };
/** It turns over once in the air. */
const lying = { ...thrownBanana, frame: 33, turn: thrownBanana.turn + 360 };
const landed = { ...lying, frame: 25, x: lying.x - 18 };

const shadowAt = (x: number, alpha: number) => {
  const [localX, localY] = space.point(x, lying.y + 11);
  return { x: localX, y: localY, alpha };
};

/** It flies up out of her hand, falls on the bonnet, bounces once and rocks to rest. */
clip('bananaanime', {
  frames: 43,
  layers: moving(
    { banana: part('Mc_Banana_1'), shadow: part('shadow000', 0, 0, { scale: space.size(0.3) }) },
    {
      banana: {
        0: gone,
        ...arc(released, landed, 110),
        ...arc(landed, { ...lying, turn: lying.turn + 24 }, 22),
        [landed.frame]: key(landed, 0.85),
        36: { turn: lying.turn - 12, ease: 1 },
        39: { turn: lying.turn + 5 },
        42: key(lying),
      },
      shadow: {
        0: gone,
        19: shadowAt(landed.x, 0),
        25: shadowAt(landed.x, 1),
        29: shadowAt(lying.x - 9, 0.5),
        33: shadowAt(lying.x, 1),
      },
    },
  ),
  scripts: {
    0: (clip) => clip.stop(),
    42: (clip, game) => {
      clip.stop();
      game.bananaThrown();
    },
  },
});
