/** The frog's flight, and his hop to the bank and back. */
import { type ClipName, clip, type Layer, type Pair, part, stepOf } from '../../../library/index.ts';
import { onArc, shareOf } from '../../shared/geometry.ts';
import { type Curves, curves, puppet } from '../../shared/puppet.ts';
import { finish } from '../../shared/scripts.ts';
import { feet, jointed, type Pose, type Still, sitting } from './figure.ts';
import { bank } from './layout.ts';
import { ring } from './water.ts';

/** The frog in the air: his pose from each frame on, and where he is. */
export function flight(
  poses: Readonly<Record<number, Still>>,
  last: number,
  place: (frame: number) => readonly [at: Pair, turn: number, scale: number],
): Layer {
  const shown = Object.entries(poses).map(([first, name]) => ({ first: Number(first), frog: part(name) }));
  return puppet(
    shown.map(({ frog }) => frog),
    (frame) => {
      const now = shown.filter(({ first }) => first <= frame).at(-1);
      if (!now || frame > last) return [];
      const [at, turn, scale] = place(frame);
      return [now.frog.at(...at, { turn, scale })];
    },
  );
}

/** He gathers himself, and is about to leave the ground on frame 6. */
export const crouch = {
  stretch: { 1: 1.03, 4: 0.79, 5: 0.8, 6: 1.12 },
  duck: { 4: 26, 6: 6 },
  tilt: { 5: -8 },
  facing: { 4: -1 },
} satisfies Curves<Pose>;

const [takesOff, lands, returns] = [6, 16, 28];

const airborne = (frame: number) => shareOf(frame, takesOff, lands);

/** A leap to the left, from his origin to another. He sits facing one way before it, and does something after it. */
function leap(name: ClipName, to: Pair, facing: number, after: Curves<Pose>): void {
  const landed = { ...sitting, stretch: 0.82, duck: 14, arms: 16, facing: -1 };
  const before = curves({ ...sitting, facing, tilt: facing && sitting.tilt }, crouch);
  const afterwards = curves(landed, { arms: { 4: 0 }, ...after });
  const lean = curves({ turn: -22 }, { turn: { 7: -26, 11: -38, 15: -8 } });
  clip(name, {
    frames: 30,
    layers: [
      jointed((frame) => {
        if (frame <= takesOff) return before(frame);
        return frame >= lands ? { ...afterwards(frame - lands), x: to[0], y: to[1] } : undefined;
      }),
      flight({ 7: 'Symbol47', 9: 'Symbol12vbnv', 11: 'Symbol1mm1', 14: 'Symbbnol14' }, lands - 1, (frame) => [
        onArc([0, 0], to, 88, airborne(frame)),
        lean(frame).turn,
        1,
      ]),
    ],
  });
}

// to the bank, where he croaks
leap('junpmm', bank, sitting.facing, {
  stretch: { 1: 0.78, 4: 1.1, 8: 1.06, 11: 1 },
  duck: { 1: 24, 4: -22, 8: -18, 11: 0 },
  throat: { 1: 0, 4: 1, 6: 0.86, 8: 1, 11: 0 },
  facing: { 8: -0.4, 11: 0 },
  tilt: { 5: 5, 11: 0 },
});

// back to his pad, mirrored: he turns round there
leap('junpcopy', [bank[0], -bank[1]], 0, {
  stretch: { 1: 0.77, 5: 1.09, 9: 0.97, 13: 1 },
  duck: { 2: 28, 6: -10, 10: 3, 13: 0 },
  facing: { 4: -1, 12: -sitting.facing },
  tilt: { 4: -8, 13: -sitting.tilt },
});

const back = returns + lands;

/** The pad slides from under his kick, and dips when he is back. */
const rocking = curves(
  { x: 0, y: 0, turn: 0 },
  {
    x: { 6: 0, 11: 6, 40: 0 },
    y: { 4: 1.5, 9: -1.5, 15: 0, [back - 1]: 0, [back + 2]: 4, [back + 7]: -1.5, 57: 0 },
    turn: { 6: 0, 9: 4, 15: -2.5, 22: 1, 30: 0, [back - 1]: 0, [back + 2]: 3, [back + 8]: -1.5, 57: 0 },
  },
);

const [pad, shadow] = [part('Symbol147'), part('Symbol74')];
const [out, home] = [part('junpmm', 0, -feet), part('junpcopy', bank[0], bank[1] - feet, { flip: true })];

const hop = puppet([out, home, shadow], (frame) => {
  const away = airborne(frame) - airborne(frame - returns);
  const frog = frame < returns ? out.by(0, 0, { pose: frame }) : home.by(0, 0, { pose: frame - returns });
  const under = shadow.at(bank[0] * away, bank[1] * away, { scale: 1 - 1.6 * away * (1 - away) });
  const { y } = rocking(frame);
  return [frog, under].map((one) => one.by(0, frame <= takesOff || frame >= back ? y : 0));
});

/** Out and back, twice over. */
clip('frogjumpongrasscopy', {
  frames: 58,
  layers: [
    hop,
    puppet([pad], (frame) => [pad.at(rocking(frame).x, rocking(frame).y, { turn: rocking(frame).turn })]),
    part('watersplash', 0, 3, { scale: [1.3, 0.8], inStep: 0 }).on([back, 56]),
    ring(takesOff, 28, [42, 64]),
  ],
  scripts: {
    0: (clip) => clip.pass === 1 && clip.stop(),
    17: (_, game) => game.playEffect('frog'),
    41: (_, game) => game.playEffect('frogJump'),
    57: (clip, game) => {
      game.stopEffect('frogJump');
      if (clip.pass < 2) return;
      finish('allExp')(clip, game);
      stepOf<'Level9'>(game)?.child('frog').goTo(0);
    },
  },
});
