/** "No": Liam doesn't know the mouse either. */
import { clip } from '../../../library/index.ts';
import { shakingHisHead } from '../../cast/liam/person.ts';
import { actor } from '../../cast/rig/actor.ts';
import { both } from '../../cast/rig/pose.ts';
import { lips } from '../../shared/lips.ts';
import { finish } from '../../shared/scripts.ts';
import { captioned } from './figure.ts';
import { onHisCushion, saying } from './looks.ts';

/** He shrugs, shows his empty hands and shakes his head. */
clip('Mc_Liamnomalsetcopy', {
  frames: 27,
  layers: [
    captioned('no', [0, 4, 21, 25]),
    actor(shakingHisHead(onHisCushion))({
      eyes: { 0: 'puzzled' },
      mouth: { ...saying(['noLiamSound', 0]), [lips.noLiamSound.length]: 'tense' },
      head: {
        4: { tilt: 4, turn: 2, duck: 3 },
        9: { tilt: -3, turn: -1.2, duck: 5 },
        14: { tilt: 4, turn: 2, duck: 5 },
        19: { tilt: -3, turn: -1.2, duck: 5 },
        26: {},
      },
      shoulders: { 7: 8, 19: 7, 26: 2 },
      ...both({
        5: [47, 10, 104, 'open'],
        9: [49, 0, 104, 'open'],
        20: [49, 3, 96, 'open'],
        26: [43, 24, 60, 'open'],
      }),
      elbows: 0.15,
    }),
  ],
  scripts: { 26: finish('actionDoneL') },
});
