/*
 * Sets up the clips of the mother, the baby and the herd with one walking elephant as the drawing
 * in all of them. They differ in length, size and scripts, and the scripts tell the game at set
 * frames what has happened. The mother and the baby each have a clip of labelled pages that shows
 * one of these at a time.
 */
import { clip, named, part, standStill, stepOf } from '../../../library/index.ts';
import { walkingElephant } from '../../cast/animals/elephant.ts';
import { finish, playEffect } from '../../shared/scripts.ts';

const layers = walkingElephant.parts;
clip('Elephantnormal', { frames: 30, layers });
clip('Elephant_puttrunkup_01', {
  frames: 45,
  layers,
  scripts: { 14: (_, game) => playEffect(game, 'elephant'), 44: finish('animalSound') },
});
clip('elecome', { frames: 60, layers, scripts: { 59: finish('animalCame') } });
clip('Elephantnormalcopy', {
  frames: 70,
  layers,
  scripts: { 19: (_, game) => game.babyEComing(), 69: finish('elephantAteApple') },
});
clip('elegoback', { frames: 61, layers, scripts: { 0: finish(), 60: finish('animalGone') } });
clip('Mc_Elephant', {
  pages: [
    ['normal', part('Elephantnormal')],
    ['make_sound', part('Elephant_puttrunkup_01')],
    ['come_in', named({ e1: part('elecome') })],
    ['take_apple', part('Elephantnormalcopy')],
    ['go_out', named({ e11: part('elegoback') })],
    ['blank'],
  ],
  scripts: { 0: standStill },
});
const small = { scale: 0.55, flip: true };
clip('BABYElephantnormal', { frames: 20, layers });
// The walk is held at frame 0 until it is played on. At its end the mother goes back to 'normal',
// or nothing happens if there is no such step.
clip('elephantbabyentry', {
  frames: 52,
  layers,
  scripts: { 0: finish(), 51: finish((game) => stepOf<'Level9'>(game)?.child('elephant1').goTo('normal')) },
});
clip('elephantbabyexit', { frames: 54, layers, scripts: { 0: finish(), 53: finish() } });
// The apple is listed before the elephant and so is drawn in front of her, from frame 11 to 15.
clip('BABYElephantnormal_eatapple_11111', {
  frames: 44,
  layers: [named({ apple: part('apple1').on([11, 15]) }), layers],
  scripts: { 43: finish('babyEAteApple') },
});
clip('elephantbabyall', {
  pages: [
    ['normal', part('BABYElephantnormal', 111, 90, small)],
    ['come_in', named({ e1: part('elephantbabyentry', 111, 90, small) })],
    ['go_out', named({ e11: part('elephantbabyexit', 111, 90, small) })],
    ['eat_apple', part('BABYElephantnormal_eatapple_11111', 111, 90, small)],
    ['blank'],
  ],
  scripts: { 0: finish() },
});
// Frames 0 and 20 are empty: the herd is seen only from 1 to 19, and reports its coming midway, at
// 9.
clip('elephantgroopcome', {
  frames: 21,
  labels: { blank: 20 },
  layers: part('Elephantnormal', 200, 0, { scale: 0.21 }).on([1, 19]),
  scripts: { 0: finish(), 9: finish('grpCame'), 19: finish('grpGone') },
});
