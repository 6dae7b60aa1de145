/** The teacher says no with empty hands. */
import { clip, part } from '../../../library/index.ts';
import { MOUTH, mouths } from '../../cast/teacher/head.ts';
import { type Bearing, type Hand, inLap, sitting } from '../../cast/teacher/seated.ts';
import { passes, playEffect, stopEffect } from '../../shared/scripts.ts';
import { moved, shaking, toward, wagging } from './gestures.ts';
import { lengthOf, saying } from './lips.ts';
import { goesOn, speaks } from './talking.ts';

const stern: Bearing = { ...toward.rilou, look: 'stern' };
const warning: Hand = [77, -34, 168, 'pointing'];

/** She scolds Rilou, who laughs over her book; she gives her a long look, and is kind again. */
speaks('Tchr_Wrongpindra', {
  frames: 111,
  says: ['noTSound', 14],
  mouth: { 0: mouths.pursed(), 14: saying('noTSound'), [14 + lengthOf('noTSound')]: mouths.pursed(), 92: mouths.closed() },
  caption: [14, 0, 6, 104, 110],
  gesture: (last) => ({
    head: {
      0: {},
      6: { ...stern, lean: 1, rise: 2.5, nod: -0.3 },
      ...shaking(stern, 14, 49),
      60: { ...stern, lean: -5, nod: 0.9 },
      80: { ...stern, lean: -4.5, nod: 0.7, tilt: -7 },
      95: { ...toward.rilou, tilt: -6 },
      102: { ...toward.rilou, nod: 0.9 },
      [last]: {},
    },
    left: { 0: inLap, 8: warning, ...wagging('pointing', 14, 50, 6), 58: warning, 84: moved(warning, 0, 3, -4), 98: inLap },
    blink: 64,
  }),
  scripts: {
    38: (_, game) => {
      game.state.currentBaby?.goTo('tense_book');
      stopEffect(game, 'laugh');
      playEffect(game, 'tense');
    },
  },
  ends: 'scoldBaby',
});

/** She shakes head and finger: once, or twice and asks who knows if it is Rilou's turn to be asked about the mouse. */
clip('Tchr_nono', {
  frames: 15,
  layers: sitting(15, {
    head: { 0: {}, 4: { facing: -0.9, tilt: -2 }, 10: { facing: 0.9, tilt: 2 }, 14: {} },
    left: { 0: warning, ...wagging('pointing', 4, 10, 6), 14: warning },
    mouth: { 0: part('lipstulkanew___', ...MOUTH, { pose: 3 }) },
    blink: 48,
  }),
  scripts: {
    14: (self, game) => {
      const asksOn = game.state.nextActionT === 't_baby6';
      passes(asksOn ? 2 : 1, goesOn(asksOn ? 'who_knw' : 'normal'))(self, game);
    },
  },
});
