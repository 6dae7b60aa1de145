/** The teacher photographs the children, who stand at the right. */
import { clip, gone, part, poses, still } from '../../../library/index.ts';
import { type Hand, moved } from '../../cast/teacher/person.ts';
import { radians } from '../../shared/geometry.ts';
import { received } from '../../shared/receiving.ts';
import { finish } from '../../shared/scripts.ts';
import { returnedCamera } from '../park/hand-over.ts';
import { toward } from './gestures.ts';
import { atTheWheel, type Bearing, held, inJeep } from './seated.ts';

/** Jas's camera from the front, and turned to the right. */
poses('camj_01', 2, { 0: part('Symbol154'), 1: part('cameraTurned', -27, -22, { scale: 0.3 }) });

const aiming: Bearing = { look: 'aiming', turn: 1.5, nod: 0.2, lean: 8, tilt: 3 };
/** The camera stands on her fist, so far above her wrist. */
const above = 36;
const taking: Hand = [84, -40, 180, 'fist'];
const holding: Hand = [106, -48, 166, 'fist'];
const [x, y] = inJeep.point(returnedCamera.x, returnedCamera.y);
const tilt = radians(returnedCamera.turn);
const tossing: Hand = [x - above * Math.sin(tilt), y + above * Math.cos(tilt), 180 - returnedCamera.turn, 'fist'];

/** She takes the camera and turns it to the children for the flash; then she swings it back to Jas. */
clip('teacher_photo_01', {
  frames: 20,
  layers: atTheWheel({
    pieces: { leftUpperArm: part('tchr_arm2_001') },
    things: held('right', part('camj_01', 0, above, { scale: inJeep.size(returnedCamera.scale), turn: 180, pose: 0 }), {
      0: gone,
      [received]: still,
      [received + 1]: { pose: 1 },
      18: { pose: 0 },
    }),
    poses: {
      0: toward.children,
      7: aiming,
      15: aiming,
      17: { ...toward.children, stretch: 1.03 },
      19: { ...toward.children, lean: 7 },
    },
    mouth: { 0: 'smiling', 15: 'laughing' },
    right: { 0: taking, [received]: taking, 7: holding, 15: holding, 17: moved(holding, -10, 12), 19: tossing },
  }),
  scripts: { 19: finish('teacherPic') },
});
