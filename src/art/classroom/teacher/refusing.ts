/** The teacher says no with empty hands. */
import { clip } from '../../../library/index.ts';
import { sayingNo } from '../../cast/teacher/lips.ts';
import { moved } from '../../cast/teacher/person.ts';
import { inLap } from '../../cast/teacher/seated.ts';
import { passes } from '../../shared/scripts.ts';
import { shaking, toward, wagging, warning } from './gestures.ts';
import { type Bearing, sittingQuietly } from './seated.ts';
import { goesOn, speaks } from './talking.ts';

const stern: Bearing = { ...toward.rilou, look: 'stern' };
const finger = warning();
const halfUp = moved(finger, -6, 62, -70);

/** She scolds Rilou, who laughs over her book; she gives her a long look, and is kind again. */
speaks('Tchr_Wrongpindra', {
  frames: 111,
  says: ['noTSound', 14],
  mouth: sayingNo(14, 92),
  caption: ['noBooksYet', 0, 6, 104, 110],
  gesture: (last) => ({
    poses: {
      0: {},
      6: { ...stern, lean: 1, stretch: 1.025, nod: -0.2 },
      ...shaking(stern, 14, 49),
      60: { ...stern, lean: -5, nod: 0.5 },
      80: { ...stern, lean: -4.5, nod: 0.4, tilt: -7 },
      95: { ...toward.rilou, tilt: -6 },
      102: { ...toward.rilou, nod: 0.5 },
      [last]: {},
    },
    left: { 0: inLap, 9: finger, ...wagging(finger, 14, 49), 56: finger, 84: moved(finger, 0, 3, -4), 98: inLap },
    blink: 64,
  }),
  scripts: {
    38: (_, game) => {
      game.state.currentBaby?.goTo('tense_book');
      game.stopEffect('laugh');
      game.playEffect('tense');
    },
  },
  ends: 'scoldBaby',
});

/** She shakes head and finger: once, or twice and asks who knows if it is Rilou's turn to be asked about the mouse. */
clip('Tchr_nono', {
  frames: 15,
  layers: sittingQuietly({
    poses: {
      0: { look: 'stern' },
      4: { look: 'stern', turn: -1.4, tilt: -4 },
      10: { look: 'stern', turn: 1.4, tilt: 4 },
      14: { look: 'stern' },
    },
    left: { 0: halfUp, ...wagging(finger, 4, 10, 3), 14: halfUp },
    mouth: { 0: 'pursed' },
  }),
  scripts: {
    14: (self, game) => {
      const asksOn = game.state.nextActionT === 't_baby6';
      passes(asksOn ? 2 : 1, goesOn(asksOn ? 'who_knw' : 'normal'))(self, game);
    },
  },
});
