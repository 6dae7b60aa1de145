/** The three pose for the teacher's photo: they put their heads together, and grin at her. */
import { clip } from '../../../library/index.ts';
import type { Hand } from '../../cast/jas/person.ts';
import { onHip } from '../../cast/liam/hands.ts';
import { both } from '../../cast/rig/pose.ts';
import type { Pose } from '../../cast/rilou/person.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { playedOnce } from '../../shared/gestures.ts';
import { finish } from '../../shared/scripts.ts';
import { jas } from '../jas/looks.ts';
import { goesOn } from '../jas/place.ts';
import { backOnCamera, raised } from '../jas/poses.ts';
import { byTheElephant, car } from '../jeep/layout.ts';
import { liam } from '../liam/looks.ts';
import { returnedCamera } from '../park/hand-over.ts';
import { rilou } from '../rilou/face.ts';

/**
 * Shared by the three posing clips, so that they move together. Frames run from 0 to 9: the poses
 * go furthest at 5 and ease back a little by 9.
 */
const frames = 10;

/**
 * The head tilts with the body, and a little more: a lean of 8 gives a tilt of 9.6, and the final
 * lean of 7 gives 8.4.
 */
const waving = (lean: number): Pose => ({
  lean,
  tilt: 1.2 * lean,
  turn: -0.6,
  nod: -0.4,
  left: [108, 24, 140, 'spread'],
});
playedOnce(
  'rilouPosing',
  frames,
  rilou({ poses: { 0: waving(2), 5: waving(8), 9: waving(7) }, eyes: { 0: 'upLeft' }, mouth: { 0: 'laughing' } }),
);

/**
 * Both hands hold this pose, and the catch below starts from it, so that Jas goes from one clip to
 * the other without a jump of her arms.
 */
const atCheek: Hand = [35, 5, 180, 'offering'];
// The camera is taken off her here, since it is away for the photo and comes back in the clip
// below.
playedOnce(
  'jasPosing',
  frames,
  jas({
    eyes: { 0: 'higher' },
    mouth: { 0: 'laughing' },
    head: { 0: { turn: -1 }, 5: { tilt: -8, turn: -1.2, nod: -0.4 }, 9: { tilt: -6, turn: -1.2, nod: -0.4 } },
    body: { 0: { dip: 4 }, 5: { lean: -4, dip: -3, flare: 0.1, rightLeg: [24] }, 9: { lean: -3, dip: -2, rightLeg: [20] } },
    ...both({ 0: atCheek }),
    things: { camera: null },
  }),
);

playedOnce(
  'liamPosing',
  frames,
  liam({
    eyes: { 0: 'across' },
    mouth: { 0: 'laughing' },
    head: { 0: { turn: -1 }, 5: { tilt: -7, turn: -1.2, nod: -0.4 }, 9: { tilt: -5, turn: -1.2, nod: -0.4 } },
    body: { 0: { stretch: 0.97 }, 5: { lean: -3, stretch: 1.03 }, 9: { lean: -2, stretch: 1.02 } },
    left: { 0: onHip },
    right: { 0: [34, 14, 170, 'thumbUp', 1.2], 5: [40, 2, 172, 'thumbUp', 1.4] },
  }),
);

/**
 * The hand-over gives the camera's place in the jeep's coordinates, while Jas is drawn in her own.
 * The conversion lets her camera start exactly at the shared point of return.
 */
const space = localSpace(car, byTheElephant.jas3);
/**
 * The flight is written in shares of this x: were it −300, the camera would be at −198 on frame 4
 * and −114 on frame 7. From frame 10 on its places are fixed to her body instead, so they hold
 * wherever the throw begins.
 */
const [x, y] = space.point(returnedCamera.x, returnedCamera.y);
/**
 * Her left hand is stretched out by frame 6 and cupped on 10, the frame on which the camera
 * arrives between her hands.
 */
const reaching: Hand = [54, 4, 130, 'open', 1.2];

/** Her camera comes back over Rilou's head, and she catches it. */
clip('jasCatchingCamera', {
  frames: 15,
  layers: jas({
    eyes: { 0: 'up' },
    mouth: { 0: 'laughing' },
    head: { 0: { tilt: -4, turn: -1.6, nod: -0.6 }, 8: { tilt: 4, turn: -1.6, nod: -0.6 }, 14: { turn: -0.4, nod: 0.3 } },
    body: { 0: {}, 9: {}, 12: { dip: 5 }, 14: {} },
    right: { 0: atCheek, 8: [10, 24, 230, 'cupped'], 14: backOnCamera },
    left: { 0: atCheek, 6: reaching, 10: [56, 24, 110, 'cupped'], 14: backOnCamera },
    things: raised({
      0: { x, y, scale: 1.58, turn: returnedCamera.turn, about: [0.8, 10] },
      4: { x: 0.66 * x, y: y - 22, turn: 30 },
      7: { x: 0.38 * x, y: y + 34 },
      10: { x: -60, y: 4, scale: 1.4, turn: 10 },
      14: { x: -4.6, y: 30, scale: 1, turn: 0 },
    }),
  }),
  scripts: { 14: finish(goesOn('laugh')) },
});
