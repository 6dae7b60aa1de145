/** The teacher stands at the pond, and holds the frog out for Rilou. */
import { type ClipName, clip, type Layers, part, standStill } from '../../../library/index.ts';
import { mouthAt, mouths } from '../../cast/teacher/head.ts';
import { type Bearing, type Hand, moved, onHerHeart, type Performance } from '../../cast/teacher/rig.ts';
import { atHerSide, feet, legAt, standing } from '../../cast/teacher/standing.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { playedOnce } from '../../shared/gestures.ts';
import { mapTrack, thereAndBack } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { atThePond, car } from '../jeep/layout.ts';
import { frogOnPalm } from '../park/hand-over.ts';
import { onHerFeet } from './parts.ts';

/** One of her clips in its place, with her feet on the ground. */
const onTheBank = (name: ClipName) => part(name, 0, 314, { scale: 1.2, about: [0, feet] });

/** When she bends her knees they go into her skirt, and her feet stay where they are. */
function stands(frames: number, performance: Performance, body: ClipName = 'Symbol35___'): Layers {
  const leg = (side: number) => mapTrack(performance.head, ({ sink = 0, lean = 0 }) => legAt(sink + (side * lean) / 8));
  return standing(frames, { parts: onHerFeet, legs: [leg(-1), leg(1)], ...performance }, body);
}

const smile = () => ({ 0: part('lipstulkanew', ...mouthAt, { pose: 0 }) });
const laugh = () => ({ 0: part('lipsf', ...mouthAt, { scale: 1.15, pose: 1 }) });

function loop(name: ClipName, frames: number, from: Bearing, to: Bearing, more: Omit<Performance, 'head'>): void {
  clip(name, { frames, layers: stands(frames, { head: thereAndBack(0, (frames - 1) / 2, frames - 1)(from, to), ...more }) });
}

/** Her open palm waits for the frog. */
const heldOut: Hand = [10, 28, 0, 'carrying'];
const atTheWater: Bearing = { look: 'fsfeer_lookelephant_001', facing: 0.8, nod: 1.9, tilt: 5, lean: 0.5 };
const clapping = thereAndBack(0, 6, 12)<Hand, Hand>([36, -6, -196, 'opening'], [11, -5, -166, 'relaxed']);

loop('Tchr_Stndnormal', 25, {}, { tilt: 2.5, rise: 0.4 }, { mouth: smile() });
loop('Tchr_Stndnormal_froglook', 25, atTheWater, { ...atTheWater, tilt: 8 }, { mouth: smile(), right: { 0: heldOut } });
loop(
  'Tchr_Stndtense',
  25,
  { look: 'tense', tilt: -2 },
  { look: 'tense', tilt: -6, nod: 0.3 },
  { mouth: { 0: mouths.pursed() }, left: { 0: onHerHeart } },
);
loop(
  'Tchr_stndlaugh',
  13,
  { look: 'laughing', nod: -1, tilt: 5, rise: 1 },
  { look: 'laughing', nod: 0.3, tilt: 1, rise: -0.6 },
  { mouth: laugh(), left: clapping, right: clapping },
);

const space = localSpace(car, atThePond.teacher3, onTheBank('Tchr_stndwithfrogonhand'));
const [frogX, frogY] = space.point(frogOnPalm.x, frogOnPalm.y);
const frogScale = space.size(frogOnPalm.scale);

/** From her wrist to the frog, whose feet are on her palm. */
const toFrog = [-22, -30 * frogScale - 7] as const;
const palm: Hand = [frogX - toFrog[0], frogY - toFrog[1], 0, 'carrying'];
const behindRilou: Hand = [72, 36, 40, 'resting'];
const atTheFrog: Bearing = {
  look: 'maincharactereye_lookfrog',
  facing: -0.4,
  nod: 1.5,
  tilt: -7,
  lean: -3.5,
  rise: -4,
  sink: 52,
};

/** She bends down to Rilou. Then her palm keeps still, so that the frog that jumps can take this one's place. */
const offering = playedOnce(
  'teacherOffersFrog',
  20,
  stands(
    20,
    {
      head: {
        0: { ...atTheFrog, facing: 0.2, tilt: 0, lean: 0, rise: 0, sink: 0 },
        8: { ...atTheFrog, sink: 55 },
        13: { ...atTheFrog, tilt: -9 },
        19: { ...atTheFrog, tilt: -3, nod: 0.6, sink: 48 },
      },
      mouth: laugh(),
      right: { 0: heldOut, 8: palm, 19: palm },
      left: { 0: atHerSide, 7: behindRilou },
      follows: { right: 'nothing' },
      held: part('Symbol9bmnb', ...toFrog, { scale: frogScale, flip: frogOnPalm.flip }).on([0, frogOnPalm.frame - 1]),
    },
    'Symbol46',
  ),
);
clip('Tchr_stndwithfrogonhand', { frames: 13, layers: part(offering) });

const startled: Hand = [46, -34, 165, 'open'];

/** The frog's kick pushes her palm down; she starts back, and her eyes follow it into the water. */
clip('Tchr_stndwithfrog', {
  frames: 13,
  layers: stands(
    13,
    {
      head: {
        0: { ...atTheFrog, sink: 46 },
        5: { ...atTheWater, nod: 0.4, lean: -1.5, tilt: -7, rise: 1.5 },
        12: atTheWater,
      },
      mouth: { 0: mouths.round() },
      right: { 0: moved(heldOut, -4, 14, 14), 6: moved(heldOut, 6, -12), 12: heldOut },
      left: { 0: behindRilou, 5: startled, 8: moved(startled, 0, 8, -12), 12: [44, 26, 60, 'opening'] },
    },
    'Symbol46',
  ),
  scripts: { 12: finish(({ state }) => state.currentTeacher?.goTo('look_frog')) },
});

const resting = onTheBank('Tchr_Stndnormal');
const worried = onTheBank('Tchr_Stndtense');
const watchingFrog = onTheBank('Tchr_Stndnormal_froglook');

clip('Mc_teacher_3rdlevelstand', {
  blend: 5,
  pages: [
    ['', resting],
    ['normal', resting],
    ['tense', worried],
    ['laugh', onTheBank('Tchr_stndlaugh')],
    ['jump_in_pond', onTheBank('Tchr_stndwithfrog')],
    ['frog_on_hand', onTheBank('Tchr_stndwithfrogonhand')],
    ['look_frog', watchingFrog],
    // her moods while she waits for him
    ['normal_frog', watchingFrog],
    ['tense_frog', worried],
  ],
  layers: part('_7', -68, 292, { scale: [0.38, 0.46] }),
  scripts: { 0: standStill, normal: standStill },
});
