/** What Rilou does at the door and at the back table while she waits, and how she claps. Every clip goes round. */
import { clip, type Keys, rest } from '../../library/index.ts';
import { again } from '../shared/motions.ts';
import { eyes, inFront, mouth, reaching, standing } from './rilou-side.ts';

/** She stands and breathes. */
clip('Babystnd34normalid', {
  frames: 24,
  layers: standing.moving({
    face: { 11: { x: -4.4, y: -96.5, turn: 2 }, 23: rest },
    body: { 11: { scale: [1, 1.01] }, 23: rest },
  }),
});

/**
 * Frame 24 is the last of the clip's 25 and brings face and body back to rest, so that it goes
 * round without a jolt.
 */
const aboutTheRoom = {
  face: { 12: { x: -5.3, y: -97.5, turn: 1.4 }, 24: rest },
  body: { 12: { scale: [1, 1.008] }, 24: rest },
} as const;

/** She looks about for somebody who plays with her. */
clip('Babystnd34watchID', {
  frames: 25,
  layers: standing.with({ ...eyes('Eyebkinkwatch', 'Eyeblinkwacth1'), ...mouth(1, [1.15, 1.05]) }).moving(aboutTheRoom),
});

/**
 * Folding and clapping bring both hands and forearms across her body, so these go in front and the
 * upper arms are left out. Sobbing and laughing name only the near arm, upper arm included.
 */
const handsInFront = inFront('nearHand', 'farHand', 'nearForearm', 'farForearm');

/** Nobody comes: she folds her hands, and then holds them together. */
const folded = 6;
// The hands fold just once, over frames 0 to 6. Frame 30, the last, goes back to 6, so its keys
// must match those of frame 6: the near hand is at [-2, 78] with turn 120 on both. Change one
// without the other and she twitches on each round.
clip('Babystnd34tenseID', {
  frames: folded + 25,
  layers: handsInFront.with({ ...eyes('Eyebkinkwatchtense', 'Eyeblinkwacthtense1'), ...mouth(3) }).moving({
    face: { [folded]: { y: -91 }, [folded + 12]: { x: -5.3, y: -97.5, turn: 1.4 }, [folded + 24]: { x: -7.3, y: -91, turn: 0 } },
    body: { [folded]: rest, [folded + 12]: { scale: [1, 1.008] }, [folded + 24]: rest },
    ...reaching('near', {
      0: { to: [20, 60], turn: 100, hand: 0 },
      [folded]: { to: [-2, 78], turn: 120, ease: 1 },
      [folded + 12]: { to: [-4, 74], turn: 128 },
      [folded + 24]: { to: [-2, 78], turn: 120 },
    }),
    ...reaching('far', {
      0: { to: [-56, 84], turn: -60, hand: 14 },
      [folded]: { to: [-30, 80], turn: -120, ease: 1 },
      [folded + 12]: { to: [-32, 76], turn: -110 },
      [folded + 24]: { to: [-30, 80], turn: -120 },
    }),
  }),
  scripts: { [folded + 24]: (clip) => clip.playFrom(folded) },
});

/** She lifts a hand to her eyes, sobs and wipes her tears. */
const lifted = 5;
// The lift over frames 0 to 5 is played once; frame 24 goes back to 5, where hand, face, lips and
// body stand the same. Halfway, at frame 14, the hand has moved 10 sideways for the wipe, and the
// mouth has gone from 1.278 to 1.07 in height at the same width.
clip('Babystnd34sobingID', {
  frames: lifted + 20,
  layers: inFront('nearHand', 'nearForearm', 'nearArm')
    .with({ ...eyes('Eyebkinksobbing', 'Eyeblinksobbing1'), ...mouth(3, [1.455, 1.278]) })
    .moving({
      face: { [lifted]: rest, [lifted + 9]: { x: 1.7, y: -96.3, turn: 3.7 }, [lifted + 19]: rest },
      lips: { [lifted]: rest, [lifted + 9]: { scale: [1.455, 1.07] }, [lifted + 19]: rest },
      body: { [lifted]: rest, [lifted + 9]: { scale: [1, 1.015] }, [lifted + 19]: rest },
      ...reaching('near', {
        0: { to: [28, 34], turn: 150, hand: 14, elbow: 'up' },
        [lifted]: { to: [28, -14], turn: 165, elbow: 'up', ease: 1 },
        [lifted + 9]: { to: [38, -12], turn: 175, elbow: 'up' },
        [lifted + 19]: { to: [28, -14], turn: 165, elbow: 'up' },
      }),
    }),
  scripts: { [lifted + 19]: (clip) => clip.playFrom(lifted) },
});

/** She holds her tummy and shakes with laughter. */
clip('Babystnd34laughID', {
  frames: 13,
  layers: inFront('nearHand', 'nearForearm', 'nearArm')
    .with(mouth(1))
    .moving({
      face: { 3: { y: -89 }, 6: { x: -1.3, y: -98, turn: 4.7 }, 9: { y: -92 }, 12: rest },
      body: { 3: { scale: [1.02, 0.97] }, 6: { scale: [0.99, 1.02] }, 9: { scale: [1.01, 0.98] }, 12: rest },
      ...reaching('near', { 0: { to: [4, 98], turn: 92, hand: 6 }, 6: { to: [2, 94], turn: 92 }, 12: { to: [4, 98], turn: 92 } }),
      ...reaching('far', { 6: { to: [-66, 84], turn: 50 }, 12: rest }),
    }),
});

/**
 * The frames on which the seven claps start. The hands are then apart, near at x 18 and far at
 * -44, and five frames later they are closest, at -2 and -22: on 5, 15 and so on up to 65. The
 * keys at 70 open them once more before they sink to rest at 78; a further start at 70 would put a
 * clap into that movement.
 */
const claps = [0, 10, 20, 30, 40, 50, 60];

/** She claps as long as she is happy, and takes her hands down. */
clip('Babystnd34clap', {
  frames: 80,
  layers: handsInFront.with(mouth(5)).moving({
    face: { ...again<Keys[number]>(claps, { 0: rest, 5: { y: -98, turn: 2.5 } }), 70: rest },
    body: { ...again<Keys[number]>(claps, { 0: rest, 5: { scale: [1, 1.012] } }), 70: rest },
    lips: { 74: { pose: 0, jump: true, scale: [1.336, 1.173] } },
    ...reaching('near', {
      ...again(claps, { 0: { to: [18, 66], turn: 160, hand: 16 }, 5: { to: [-2, 62], turn: 165 } }),
      70: { to: [18, 66], turn: 160 },
      78: rest,
    }),
    ...reaching('far', {
      ...again(claps, { 0: { to: [-44, 68], turn: -160, hand: 5 }, 5: { to: [-22, 64], turn: -170 } }),
      70: { to: [-44, 68], turn: -160 },
      78: rest,
    }),
  }),
});
