/** The banana that Rilou throws for the monkey. */
import { clip, gone, type Keyframe, moving, part } from '../../../library/index.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { lerp, onArc } from '../../shared/geometry.ts';
import { bananaFlight, thrownBanana } from '../park/hand-over.ts';
import { car, riders } from './layout.ts';

/** The clip lies where Rilou sits. */
const space = localSpace(car, riders.baby1);

/** A place on the stage, and how the banana is there. */
interface Moment {
  frame: number;
  x: number;
  y: number;
  turn: number;
}

function key({ x, y, turn }: Omit<Moment, 'frame'>, squash = 1): Keyframe {
  const scale = space.size(thrownBanana.scale);
  const [localX, localY] = space.point(x, y);
  return { x: localX, y: localY, scale: [scale / squash, scale * squash], turn };
}

/** A parabola from one moment to another, `height` above the straight way in its middle. */
function arc(from: Moment, to: Moment, height: number): Record<number, Keyframe> {
  const keys: Record<number, Keyframe> = {};
  for (let frame = from.frame; frame <= to.frame; frame++) {
    const done = (frame - from.frame) / (to.frame - from.frame);
    const [x, y] = onArc([from.x, from.y], [to.x, to.y], height, done);
    keys[frame] = key({ x, y, turn: lerp(from.turn, to.turn, done) });
  }
  return keys;
}

/** This clip is two frames ahead of Rilou's throw. */
const ahead = (moment: Moment): Moment => ({ ...moment, frame: moment.frame + 2 });
const released = ahead(bananaFlight.released);
const headed = ahead(bananaFlight.headed);
const landed = ahead(bananaFlight.landed);
const lying = { ...thrownBanana, frame: 37 };

const shadowAt = (x: number, alpha: number) => {
  const [localX, localY] = space.point(x, lying.y + 17);
  return { x: localX, y: localY, alpha };
};

/** It flies from her hand to his head, drops end on between their faces, bounces once and rocks to rest. */
clip('bananaanime', {
  frames: 43,
  layers: {
    banana: moving(part('Mc_Banana_1'), {
      0: gone,
      ...arc(released, headed, 32),
      ...arc(headed, landed, 62),
      ...arc(landed, { ...lying, turn: lying.turn - 10 }, 12),
      [landed.frame]: key(landed, 0.85),
      40: { turn: lying.turn + 6, ease: 1 },
      42: key(lying),
    }),
    shadow: moving(part('shadow000', 0, 0, { scale: space.size(thrownBanana.scale) }), {
      0: gone,
      [landed.frame - 5]: shadowAt(landed.x, 0),
      [landed.frame]: shadowAt(landed.x, 1),
      [landed.frame + 3]: shadowAt(lying.x, 0.6),
      [lying.frame]: shadowAt(lying.x, 1),
    }),
  },
  scripts: {
    0: (clip) => clip.stop(),
    42: (clip, game) => {
      clip.stop();
      game.bananaThrown();
    },
  },
});
