/** Jas sits and waits, listens or laughs, with empty hands or with her test paper. */
import { type ClipName, clip, figure, type Keys, part, rest } from '../../../library/index.ts';
import { type Expression, smiling } from '../../cast/jas/head.ts';
import { acting, handsInLap, seated } from '../../cast/jas/seated.ts';
import { attentive, laughing, sobbing, tense, watching } from './looks.ts';

/** A loop: how far her head is leaning at its start and in its middle, and how much she straightens up meanwhile. */
type Sway = readonly [frames: number, from: number, to: number, stretch: number];

const calm: Sway = [23, 0, 2, 1.012];
const fretting: Sway = [25, -3, -0.5, 0.985];
const heaving: Sway = [20, -5, -2, 1.035];

function swaying([frames, from, to, stretch]: Sway): Record<'face' | 'body', Keys> {
  const middle = Math.floor((frames - 1) / 2);
  return {
    face: { 0: { turn: from }, [middle]: { turn: to }, [frames - 1]: { turn: from } },
    body: { [middle]: { scale: [1, stretch] }, [frames - 1]: rest },
  };
}

function sits(name: ClipName, expression: Expression, sway: Sway): void {
  clip(name, { frames: sway[0], layers: handsInLap(expression).smooth(swaying(sway)) });
}

sits('zorvanormalsitting_lookfrient', smiling, calm);
sits('zorvanormalsitting', attentive, [23, 1.5, 3.5, 1.012]);
sits('zorvanormalsittingcopy3', { ...attentive, eyes: 'jaseye_lookelephant_1' }, calm);
sits('zorvanormalsittingcopy2', { ...attentive, eyes: 'jaseye01copy' }, [23, -4, -2, 1.012]);
sits('zorvanormalsitting_watch', watching, calm);
sits('zorvawatchtensesitting', tense, fretting);
sits('zorvasobbingsitting', sobbing, heaving);
sits('zorvahappysitting', laughing, [13, 1, 6, 1.045]);

/** She holds the paper up by its edge, for the child to tap. */
function holdsPaper(name: ClipName, expression: Expression, sway: Sway): void {
  const { nearHand, ...her } = acting(expression, {
    ...swaying(sway),
    nearHand: { 0: { x: 5, y: 47, turn: 108 } },
  });
  const { paper } = figure(
    { paper: part('fefefer', -31, 28, { scale: 0.88, turn: -5, flip: true, pose: 0 }), body: seated(expression).parts.body },
    { paper: 'body' },
  ).smooth({ body: swaying(sway).body });
  clip(name, { frames: sway[0], layers: [nearHand, paper, her] });
}

holdsPaper('zorvanormalsittingcopy', smiling, calm);
holdsPaper('zorvanormalsitting_tense', tense, fretting);
holdsPaper('zorvanormalsitting_sob', sobbing, heaving);
