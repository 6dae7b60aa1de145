/** The frog dives from the teacher's palm into the pond. */
import { clip, masked, maskShape, type Pair, part, rectangle, standStill, stepOf } from '../../../library/index.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { angleOf, onArc } from '../../shared/geometry.ts';
import { curves, puppet } from '../../shared/puppet.ts';
import { finish } from '../../shared/scripts.ts';
import { atThePond, car } from '../jeep/layout.ts';
import { frogOnPalm } from '../park/hand-over.ts';
import { frog } from '../park/layout.ts';
import { jointed, sitting } from './figure.ts';
import { diveFrames, plunge } from './layout.ts';
import { crouch, flight } from './leaps.ts';

/**
 * This must match the crouch, whose last keys are on frame 6. The jointed frog is drawn up to and
 * including this frame and the flying one from 7, so there is one frog at a time.
 */
const takesOff = 6;

const space = localSpace(car, atThePond.frog2);
const pond = frog.transform;
/**
 * The plunge is given from the middle of the lily pad, so it is scaled and moved with the pond to
 * become a place in the level. At a pond scale of 0.5, −44 would lie 22 to the left of the pad.
 */
const water: Pair = [pond.x + plunge.x * pond.scaleX, pond.y + plunge.y * pond.scaleY];
const onPalm = part('junpmm_001', ...space.point(frogOnPalm.x, frogOnPalm.y), {
  scale: space.size(frogOnPalm.scale),
  flip: frogOnPalm.flip,
  inStep: 0,
});

/**
 * The path starts at the frog's own origin, so the water must be known in the coordinates of the
 * frog as he is placed and scaled on the palm.
 */
const ownSpace = localSpace(car, atThePond.frog2, onPalm);
const target = ownSpace.point(...water);

/**
 * Runs from 0 on frame 6 to 1 at 17.3. On frame 17 it is 0.97, so he just touches the water, and
 * on 18 it is 1.06, so he is below it, where the mask cuts him off.
 */
const share = (frame: number) => (frame - takesOff) / (diveFrames.plunge + 0.3 - takesOff);

/**
 * On frame 12 the share is 0.53, but he has already gone 78 per cent of the way sideways. The
 * limit of 1 keeps him from drifting back once he is under.
 */
function path(frame: number): Pair {
  // the air slows him sideways, so he comes down steeply, clear of Liam
  const x = target[0] * (1 - (1 - Math.min(1, share(frame))) ** 2);
  return [x, onArc([0, 0], target, 92, share(frame))[1]];
}

const tumble = curves({ turn: 0 }, { turn: { 6: -14, 7: -30, 10: -68, 13: -150, 16: -178 } });
const crouching = curves(sitting, crouch);
const streak = part('Bitmap36_1', 0, 0, { about: [38, 200] });

/** He comes nearer as he falls, and grows to the size that he had on his pad. */
clip('junpmm_001', {
  frames: 30,
  layers: masked(
    maskShape(rectangle(-400, -400, 800, 400 + target[1])),
    jointed((frame) => (frame <= takesOff ? crouching(frame) : undefined)),
    flight({ 7: 'Symbol47', 9: 'Symbol1mm1', 12: 'Symbol12vbnv' }, diveFrames.plunge + 1, (frame) => [
      path(frame),
      tumble(frame).turn,
      1 + (ownSpace.size(pond.scaleX) - 1) * share(frame),
    ]),
    puppet([streak], (frame) => {
      if (frame < 14 || frame > diveFrames.plunge + 1) return [];
      const [[x, y], [lastX, lastY]] = [path(frame), path(frame - 1)];
      // The streak grows with his speed: a fall of 45 since the last frame gives half its length.
      return [streak.at(x, y, { scale: [0.9, (y - lastY) / 90], turn: angleOf(y - lastY, lastX - x) })];
    }),
  ),
});

const splash = part('watersplash', ...space.point(...water), { scale: space.size(plunge.scale * pond.scaleX), inStep: 0 });

// He waits on frame 0 until he is played from 1. The splash stops on 27, and frame 28, the last,
// reports the end.
clip('frogjumponpond', {
  frames: 29,
  layers: [splash.on([diveFrames.plunge, diveFrames.end - 1]), onPalm],
  scripts: {
    0: standStill,
    8: (_, { state }) => state.currentTeacher?.goTo('jump_in_pond'),
    11: (_, game) => {
      game.playEffect('frogJump');
      for (const friend of [game.state.currentJas, game.state.currentLiam]) friend?.goTo('look_frog');
    },
    // The pad in the pond starts to move on the frame on which he meets the water.
    [diveFrames.plunge]: (_, game) => stepOf<'Level9'>(game)?.child('frog').child('pad').playFrom(1),
    [diveFrames.end]: finish('frogOnGround'),
  },
});
