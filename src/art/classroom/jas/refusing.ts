/** "No": Jas doesn't know. */
import { bone, clip, figure, type Keys, type Part, rest, stepOf, still } from '../../../library/index.ts';
import { looseNose, mouthStills } from '../../cast/jas/head.ts';
import { acting, headShift, seated } from '../../cast/jas/seated.ts';
import { inTurn } from '../../shared/motions.ts';
import { lineScripts } from '../../shared/scripts.ts';
import { voices } from '../../shared/voices.ts';
import { eager } from './looks.ts';
import { captioned } from './talking.ts';

/** Keyframes of a part that goes so far to and fro as she shakes her head. */
const shaking = ({ transform: { x } }: Part, far: number): Keys => ({
  3: still,
  ...inTurn(3, 5, 6, { x: x - far }, { x: x + far }),
  39: rest,
});
const { fringe, eyes, mouth, backHair } = seated(eager).parts;
const nose = looseNose(...headShift);

const saysNo = 6;

const movingNose = figure({ nose }).smooth({ nose: shaking(nose, 3.5) });
const her = acting(
  eager,
  {
    fringe: shaking(fringe, 1.5),
    eyes: shaking(eyes, 3),
    mouth: {
      ...shaking(mouth, 3),
      [saysNo]: { x: mouth.transform.x - 1.5, pose: mouthStills.round },
      [saysNo + voices.jas.jasNoSound.length]: { x: mouth.transform.x + 3, pose: mouthStills.shut },
    },
    backHair: shaking(backHair, -2),
    nearHand: { ...inTurn(3, 5, 6, { x: 64, y: 27, turn: 172 }, { x: 72, y: 29, turn: 215 }), 39: rest },
  },
  { face: 'jface01copy', nearHand: 'dert' },
);
bone('head', her.face, movingNose);

/** She shakes her head and wags a finger. */
clip('zorvaino', {
  frames: 40,
  layers: [captioned(7, [0, 6, 32, 37]), movingNose, her],
  scripts: lineScripts(40, ['jasNoSound', saysNo], (game) => stepOf<'Level2'>(game)?.child('jas2').goTo('look_teacher')),
});
