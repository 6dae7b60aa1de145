/** Rilou's mouths, eyes, hands and forearms as she sits in class and stands in her quizzes, turned to the viewer's left. */
import { centred, clip, part, pictures, poses, shape } from '../../../library/index.ts';
import { eye, far, type Look, near, restingMouth } from './features.ts';

/** Her mouths: 0 at rest, 1 open, 3 unhappy, 4 half open, 5 overjoyed, 8 round, 9 a little open, 13 pouting. */
poses('leaps34_1', 14, {
  0: restingMouth,
  1: part('_16', -21.9, -12.4, { scale: 0.3 }),
  3: part('_17', -10.9, -4.8, { scale: 0.2 }),
  4: part('_41', -10, -7.5, { scale: [0.3, 0.321], skew: [6.3, 4.3] }),
  5: part('_16', -24.1, -14.1, { scale: [0.341, 0.305] }),
  8: centred('rilou_round_mouth', 2.5, 3.5, { scale: 0.3 }),
  9: part('_16', -19.5, -11.3, { scale: [0.278, 0.232], skew: [0.9, 2.4] }),
  13: part('_116', -2.3, -3.4, { scale: 0.2 }),
});

/** Her far eye. */
eye('Eyebkink001_1', far(), {
  quick: true,
  browOffsets: [
    [-1, 4],
    [-1.5, 6],
  ],
});

/** Her near eye; her clips show it mirrored. */
eye('Eyeblink002_1', near(), { quick: true, dip: 1.1 });

/** The same, looking at whoever or whatever is before her. */
const aside: Look = { pupil: [-4, -2.6], quick: true };
eye('Eyebkink001copy', far(), aside);
eye('Eyeblink002copy', near(), aside);

/** Either eye, looking at us: her clips show it twice, mirrored as the near one and narrowed to three quarters as the far one. */
eye('Eyebkink002', near(), { quick: true, pupil: [2.2, 0] });

/** Either eye, shut with laughter. */
clip('EyebkinkLaughing', {
  layers: [
    near().brow.by(0, 3),
    shape('M-19 9C-13-15 17-15 23 9M-15 0l-9-3M-8-6l-6-7', { stroke: { colour: '#4A241A', width: 6.4 } }),
  ],
});

/**
 * Her hands, hanging from the same wrist: 0 at rest, 3 holding a toy, 4 round a stick, 13 flat, 14 closed, 15 one finger out,
 * 17 both in prayer, 18 a fist, 19 the other hand's finger, 20 open, 21 thumb up.
 */
poses('bpaw', 22, {
  0: part('_108', -9.9, -13.5, { scale: 0.3 }),
  3: part('_125', -8.5, -17.3, { scale: 0.3 }),
  4: [part('_114', 0.6, -14.5, { scale: 0.247 }), part('_113', -7.6, -18.1, { scale: 0.3 })],
  13: part('_109', -10, -12.8, { scale: 0.3 }),
  14: part('_28', -14.7, -13.2, { scale: 0.3 }),
  15: part('_111', -7.9, -16.5, { scale: 0.3 }),
  17: part('_110', -26.1, -13.2, { scale: 0.3 }),
  18: part('rilou_fist', -11.5, -15.5, { scale: 0.2 }),
  19: part('_111', 2.9, -16.5, { scale: 0.3, flip: true }),
  20: part('_55', -20.6, -12.5, { scale: 0.251, turn: -17.5 }),
  21: part('_342', -18.1, -14.2, { scale: 0.15 }),
});

/** Her forearm, elbow at the top. */
pictures({ bhand: ['_341', -10.7, -25.9, { scale: 0.3 }] });
