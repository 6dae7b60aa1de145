/** Jas sits and waits, listens or laughs, with empty hands or with her test paper. */
import { type ClipName, clip, endBone, part } from '../../../library/index.ts';
import { type Expression, smiling } from '../../cast/jas/head.ts';
import { armsDrawnIn, hand, jointed } from '../../cast/jas/rig.ts';
import { type Acting, acting, seated } from '../../cast/jas/seated.ts';
import { thereAndBack } from '../../shared/motions.ts';
import { fretting, shrugging, weeping } from './feelings.ts';
import { attentive, laughing, sobbing, tense, watching } from './looks.ts';

const { parts } = seated(smiling);
const breath = thereAndBack(0, 11, 22);
/** She breathes, her head leaning so far. */
const calm = (turn = 0): Acting => ({
  face: breath({ turn }, { turn: turn + 2 }),
  body: breath({ scale: 1 }, { scale: [1, 1.012] }),
});

function sits(name: ClipName, frames: number, expression: Expression, changes: Acting, elbows?: number): void {
  clip(name, { frames, layers: acting(expression, changes, {}, elbows) });
}

sits('zorvanormalsitting_lookfrient', 23, smiling, calm());
sits('zorvanormalsitting', 23, attentive, calm(1.5));
sits('zorvanormalsittingcopy3', 23, { ...attentive, eyes: 'jaseye_lookelephant_1' }, calm());
sits('zorvanormalsittingcopy2', 23, { ...attentive, eyes: 'jaseye01copy' }, calm(-4));
clip('zorvanormalsitting_watch', {
  frames: 23,
  layers: jointed(armsDrawnIn(seated(watching), part('Symbol22_1', 6, 62)), calm()),
});
sits('zorvawatchtensesitting', 25, tense, fretting(parts), 0.6);
sits('zorvasobbingsitting', 20, sobbing, weeping(parts), 0.6);

/** Her head thrown back, she holds her tummy, and her shoulders bounce twice. */
sits('zorvahappysitting', 13, laughing, {
  ...shrugging(parts, { 0: 0, 3: 6, 6: 0.5, 9: 5, 12: 0 }, (height) => 4 + 0.6 * height),
  nearHand: { 0: { x: 19, y: 50, turn: 78 } },
  farHand: { 0: { x: -17, y: 53, turn: -62 } },
});

/** She holds the paper up by both edges, for the child to tap. */
function holdsPaper(name: ClipName, frames: number, expression: Expression, changes: Acting): void {
  const sheet = part('fefefer', -26, 28, { scale: 0.88, turn: -5, flip: true, pose: 0 });
  const { nearHand, farHand, paper, ...her } = jointed(seated(expression).with({ paper: sheet }, { paper: 'body' }), {
    ...changes,
    nearHand: { 0: { x: 12, y: 47, turn: 108 } },
    farHand: { 0: { x: -53, y: 54, turn: -146, pose: hand.cupped } },
  });
  clip(name, { frames, layers: [endBone('nearHand', nearHand, paper), farHand, paper, her] });
}

holdsPaper('zorvanormalsittingcopy', 23, smiling, calm());
holdsPaper('zorvanormalsitting_tense', 25, tense, fretting(parts));
holdsPaper('zorvanormalsitting_sob', 20, sobbing, weeping(parts));
