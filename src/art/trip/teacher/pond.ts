/** The teacher stands at the pond, and holds the frog out for Rilou. */
import { type ClipName, clip, part, standStill } from '../../../library/index.ts';
import { mouthAt } from '../../cast/teacher/head.ts';
import { type Hand, moved, onHerHeart, onPalm, toyShade } from '../../cast/teacher/person.ts';
import { atHerSide, feet, standing } from '../../cast/teacher/standing.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { playedOnce } from '../../shared/gestures.ts';
import { thereAndBack } from '../../shared/motions.ts';
import { received } from '../../shared/receiving.ts';
import { finish } from '../../shared/scripts.ts';
import { atThePond, car } from '../jeep/layout.ts';
import { frogOnPalm } from '../park/hand-over.ts';
import { onTrip } from './parts.ts';

/** One of her clips in its place, with her feet on the ground. */
const onTheBank = (name: ClipName) => part(name, 0, 314, { scale: 1.2, about: [0, feet] });

/**
 * Built from the same `onTrip` symbols as in the jeep, so a look or hand shape changed there
 * changes here too.
 */
const onHerFeet = standing(onTrip, 'Symbol35___');
type Acting = Parameters<typeof onHerFeet>[0];
type Bearing = Acting['poses'][number];

const smile = { 0: part('lipstulkanew', ...mouthAt, { pose: 0 }) };
const laugh = { 0: 'laughing' } as const;

/**
 * She goes from one bearing to the other and back, so the last frame matches the first. Keep
 * `frames` odd, so that the middle is a whole frame: 25 gives the keys 0, 12 and 24, and 13 gives
 * 0, 6 and 12.
 */
function loop(name: ClipName, frames: number, from: Bearing, to: Bearing, more: Omit<Acting, 'poses'>): void {
  clip(name, { frames, layers: onHerFeet({ poses: thereAndBack(0, (frames - 1) / 2, frames - 1)(from, to), ...more }) });
}

/** Her open palm waits for the frog. */
const heldOut: Hand = [10, 28, 0, 'carrying'];
/**
 * `Tchr_stndwithfrog` ends in this bearing with her palm at `heldOut`, just as
 * `Tchr_Stndnormal_froglook` begins, so the one leads into the other.
 */
const atTheWater: Bearing = { look: 'lowRight', turn: 0.8, nod: 1.1, tilt: 5, lean: 0.5 };
/**
 * Both hands take this one track and meet at frame 6. Its last key, 12, has to stay the last frame
 * of the 13 in `Tchr_stndlaugh`.
 */
const clapping = thereAndBack(0, 6, 12)<Hand, Hand>([36, -6, -196, 'opening'], [11, -5, -166, 'relaxed']);

loop('Tchr_Stndnormal', 25, {}, { tilt: 2.5, stretch: 1.004 }, { mouth: smile });
loop('Tchr_Stndnormal_froglook', 25, atTheWater, { ...atTheWater, tilt: 8 }, { mouth: smile, right: { 0: heldOut } });
loop(
  'Tchr_Stndtense',
  25,
  { look: 'tense', tilt: -2 },
  { look: 'tense', tilt: -6, nod: 0.2 },
  { mouth: { 0: 'pursed' }, left: { 0: onHerHeart } },
);
loop(
  'Tchr_stndlaugh',
  13,
  { look: 'laughing', nod: -0.6, tilt: 5, stretch: 1.01 },
  { look: 'laughing', nod: 0.2, tilt: 1, stretch: 0.994 },
  { mouth: laugh, left: clapping, right: clapping },
);

/**
 * Turns a point on the stage into one in her clips, through the places of the car, the teacher and
 * the clip. When any of these moves, her palm is worked out anew and still meets the frog.
 */
const space = localSpace(car, atThePond.teacher3, onTheBank('Tchr_stndwithfrogonhand'));
const [frogX, frogY] = space.point(frogOnPalm.x, frogOnPalm.y);
const frogScale = space.size(frogOnPalm.scale);

/** From her wrist to the frog, whose feet are on her palm. */
const toFrog = [-22, -30 * frogScale - 7] as const;
/**
 * Worked backwards from the frog: at a `frogScale` of 0.5, `toFrog` is [-22, -22], so her wrist
 * goes 22 to the right of the frog's point and 22 below it. The offset is taken off unrotated, so
 * the turn has to stay 0.
 */
const palm: Hand = [frogX - toFrog[0], frogY - toFrog[1], 0, 'carrying'];
const behindRilou: Hand = [72, 36, 40, 'resting'];
const atTheFrog: Bearing = { look: 'atFrog', turn: -0.4, nod: 0.9, tilt: -7, lean: -3.5, stretch: 0.96, dip: 52 };

const frog = part('Symbol9bmnb', ...toFrog, { scale: frogScale, flip: frogOnPalm.flip });
/**
 * The frog and its shade share this range, which ends one frame before `frogOnPalm.frame`, so that
 * two frogs don't show at once.
 */
const held = [received, frogOnPalm.frame - 1] as const;
const crouching = part('Symbol46', 0, feet);

/** She bends down to Rilou. Then her palm keeps still, so that the frog that jumps can take this one's place. */
const offering = playedOnce(
  'teacherOffersFrog',
  20,
  onHerFeet({
    poses: {
      0: { ...atTheFrog, turn: 0.2, tilt: 0, lean: 0, stretch: 1, dip: 0 },
      8: { ...atTheFrog, dip: 55 },
      13: { ...atTheFrog, tilt: -9 },
      19: { ...atTheFrog, tilt: -3, nod: 0.4, dip: 48 },
    },
    mouth: laugh,
    right: { 0: heldOut, 8: palm, 19: palm },
    left: { 0: atHerSide, 7: behindRilou },
    on: { right: 'ground' },
    ...onPalm(frog.on(held), toyShade.on(held)),
    pieces: { body: crouching },
  }),
);
// These 13 frames are the page's own; the gesture inside has 20.
clip('Tchr_stndwithfrogonhand', { frames: 13, layers: part(offering) });

const startled: Hand = [46, -34, 165, 'open'];

/** The frog's kick pushes her palm down; she starts back, and her eyes follow it into the water. */
clip('Tchr_stndwithfrog', {
  frames: 13,
  layers: onHerFeet({
    poses: {
      0: { ...atTheFrog, dip: 46 },
      5: { ...atTheWater, nod: 0.2, lean: -1.5, tilt: -7, stretch: 1.015 },
      12: atTheWater,
    },
    mouth: { 0: 'round' },
    right: { 0: moved(heldOut, -4, 14, 14), 6: moved(heldOut, 6, -12), 12: heldOut },
    left: { 0: behindRilou, 5: startled, 8: moved(startled, 0, 8, -12), 12: [44, 26, 60, 'opening'] },
    pieces: { body: crouching },
  }),
  scripts: { 12: finish(({ state }) => state.currentTeacher?.goTo('look_frog')) },
});

/**
 * Parts that serve several pages: `look_frog` and `normal_frog` share one, and so do `tense` and
 * `tense_frog`.
 */
const resting = onTheBank('Tchr_Stndnormal');
const worried = onTheBank('Tchr_Stndtense');
const watchingFrog = onTheBank('Tchr_Stndnormal_froglook');

// `look_frog` is also a label of `teachercar`, so `goTo` on the current teacher finds it in either
// place. The layer `_7` is outside the pages and stays whichever of them is shown.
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
