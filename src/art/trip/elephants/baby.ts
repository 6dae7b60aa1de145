/** The baby elephant: she trots in, takes Rilou's apple, and leaves with her mother. */
import { clip, type Game, named, stepOf, switching } from '../../../library/index.ts';
import { acting, standing } from '../../cast/elephant/pose.ts';
import { elephantLayers } from '../../cast/elephant/rig.ts';
import { walking } from '../../cast/elephant/walking.ts';
import { caring } from '../../shared/concern.ts';
import { travel } from '../../shared/gait.ts';
import { inTurn } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { rilousApple } from '../park/hand-over.ts';
import { babyElephant } from '../park/layout.ts';
import { chewing, eating } from './apple.ts';
import { baby, concerned, curious, sad } from './baby-figure.ts';
import { babyDoes, entrance } from './layout.ts';
import { leaving } from './leaving.ts';

const waits = (game: Game) => stepOf<'Level9'>(game)?.child('elephant1').goTo('normal');

const sniffing = (up: number) => ({ trunk: [1.05, 34, 44, 60 + 8 * up, 96 + 20 * up, 132 + 24 * up] });

/** She smiles at the children, lays her head on one side, and sniffs at what they have. */
clip('BABYElephantnormal', {
  frames: 120,
  layers: elephantLayers(curious, {
    pose: acting({
      24: { nod: -2, sink: -1.6, ears: 4, mouth: 0.6 },
      32: { mouth: 0 },
      40: { nod: 9, droop: 3, sink: 0, ears: 14, lean: 3, spread: 1.08, ...sniffing(0) },
      48: sniffing(1),
      56: sniffing(0),
      64: { nod: 7, ...sniffing(1) },
      72: { ears: 8, lean: 3, ...sniffing(0) },
      84: { nod: -6, droop: 0, lean: 0, ears: 0, spread: 1 },
      104: { nod: -5, sink: -1.6, mouth: 0 },
      120: standing,
    }),
  }),
});

/** She lowers her head, and gently sniffs at whoever cries. */
const bent = { mouth: 0, nod: 8, droop: 3, lean: 2 };
clip('babyElephantCares', {
  frames: 60,
  layers: elephantLayers(concerned, {
    pose: acting({
      0: { ...bent, ...sniffing(0) },
      30: { ...bent, ears: 6, ...sniffing(0.7) },
      60: { ...bent, ears: 0, ...sniffing(0) },
    }),
  }),
});
caring('babyElephantWaits', 'BABYElephantnormal', 'babyElephantCares');

const rocking = (side: number) => ({
  nod: 6 * side,
  lean: 3 * side,
  ears: 8 + 6 * side,
  trunk: [1.05, 34, 44, 70, 115, 160 + 20 * side],
});

/** Fed and praised, she beams with her eyes shut, and rocks from side to side. */
clip('babyElephantLoved', {
  frames: 76,
  layers: elephantLayers(baby, {
    pose: acting({
      4: { lids: 0 },
      8: { lids: 1, mouth: 0.7, ...rocking(1) },
      ...inTurn(8, 5, 10, rocking(-1), rocking(1)),
      62: { lids: 1 },
      66: { lids: 0 },
      75: standing,
    }),
  }),
  scripts: { 75: finish(waits) },
});

/** In a trot the legs go in diagonal pairs. */
const trot = { cycle: 10, swing: 5, bounce: 1.25, speed: 9 };

/** She trots in, trunk in the air, and nearly tips over as she stops. Each walk waits on frame 0 until it is played on. */
const coming = travel(0, 46, { stopping: 12 });
const eager = { trunk: [1.1, 42, 58, 84, 122, 150], mouth: 0.9, nod: -5, tail: 40 };
const braking = acting({
  0: eager,
  36: { ...eager, lean: 0, pitch: 0, ears: 0 },
  45: { lean: 7, pitch: 5, nod: 6, ears: 14, tail: 70, trunk: [1, 30, 40, 55, 90, 150] },
  51: standing,
});
clip('elephantbabyentry', {
  frames: 52,
  layers: elephantLayers(
    baby,
    walking(baby, (frame) => ({ ...braking(frame), x: 385 * (coming(frame) - 1) }), {
      ...trot,
      firsts: [-14, -9, -9, -14],
      until: 46,
    }),
  ),
  scripts: { 0: finish(), 51: finish(waits) },
});

/** Her smile is small: she would rather stay. */
const farewell = leaving(330, 28, 52);
const going = walking(sad, (frame) => ({ ...farewell(frame), mouth: 0 }), { ...trot, firsts: [16, 11, 11, 16], until: 99 });
clip('elephantbabyexit', {
  frames: 54,
  layers: switching({ 0: elephantLayers(sad, going), 53: [] }),
  scripts: { 0: finish(), 53: finish() },
});

const eatsApple = babyDoes('BABYElephantnormal_eatapple_11111');
const meal = eating({
  build: baby,
  place: [babyElephant, eatsApple],
  offered: rilousApple,
  fed: 19,
  keys: {
    4: { lean: -5, sink: 3, ears: 14, spread: 1.1, mouth: 0.8, trunk: [1, 30, 40, 62, 100, 140] },
    10: { lean: 5, sink: 6, pitch: 5, droop: 9, nod: 7 },
    11: { tail: 60, trunk: [1, 36, 44, 36, 16, 0] },
    15: { trunk: [1.15, 44, 34, 0, -60, -110], ears: 0, spread: 1 },
    19: { lean: -4, sink: 0, pitch: -2, droop: 0, nod: -6, mouth: 1, trunk: [1.2, 36, 6, -70, -145, -195] },
    22: { mouth: 0.6, lids: 0 },
    23: { mouth: 0, jaw: 0, lids: 1 },
    ...chewing(23, 3, 6),
    27: { trunk: [1, 30, 24, 10, 0, 10], sink: 4 },
    33: { trunk: [1.05, 34, 44, 70, 115, 160], sink: -3, tail: 70 },
    39: { mouth: 0, lids: 1, sink: 3 },
    43: standing,
  },
});
clip('BABYElephantnormal_eatapple_11111', {
  frames: 44,
  layers: elephantLayers(baby, meal, { held: meal.apple }),
  scripts: { 43: finish('babyEAteApple') },
});

clip('elephantbabyall', {
  blend: 5,
  pages: [
    ['normal', babyDoes('babyElephantWaits')],
    ['come_in', named({ e1: entrance(babyDoes('elephantbabyentry')) })],
    ['go_out', named({ e11: babyDoes('elephantbabyexit') })],
    ['eat_apple', eatsApple],
    ['loved', babyDoes('babyElephantLoved')],
    ['blank'],
  ],
  scripts: { 0: finish() },
});
