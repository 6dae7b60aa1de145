/** Rilou says goodbye to the elephants and to the giraffe. */
import { type ClipName, clip, type Game, stepOf } from '../../../library/index.ts';
import type { Side } from '../../cast/rig/pose.ts';
import { blink, saying } from '../../cast/rilou/expression.ts';
import type { Hand, Pose } from '../../cast/rilou/person.ts';
import { withLine } from '../../shared/lip-sync.ts';
import { lips } from '../../shared/lips.ts';
import { inTurn } from '../../shared/motions.ts';
import { lineScripts } from '../../shared/scripts.ts';
import { captioned } from './captions.ts';
import { type Look, rilou } from './face.ts';
import { dip, turned } from './figure.ts';
import { goesOn } from './place.ts';

/**
 * What differs between the two farewells. The pose is held at both ends of the clip, and the
 * send-off runs once, in the middle of the waving.
 */
interface Goodbye {
  towards: Pose;
  look: Look;
  waves: Side;
  sendOff: (game: Game) => void;
  afterwards: 'look_elephant' | 'look_giraffe';
}

/** She waves with her whole arm, and the animals set off. */
function goodbye(name: ClipName, { towards, look, waves, sendOff, afterwards }: Goodbye): void {
  // The sign leans her towards the waving arm and tips her head the other way. For the right hand,
  // out = 1 gives lean 2.5 and tilt -5, out = -1 gives 0.5 and -9; for the left, the signs turn
  // round. Turn and nod stay those of the pose that is passed in.
  const outwards = waves === 'right' ? 1 : -1;
  const waving = (out: number): Pose => {
    const hand: Hand = [112 + 10 * out, -4 + 12 * out, 150 - 28 * out, 'spread'];
    return {
      ...towards,
      lean: outwards * (1.5 + out),
      stretch: 1.025,
      tilt: -outwards * (7 - 2 * out),
      [waves]: hand,
    };
  };
  // The send-off at frame 29 is written after the line's scripts, so it would replace one of
  // theirs at that frame.
  clip(name, {
    frames: 50,
    layers: [
      captioned('bye', [0, 8, 42, 48]),
      rilou({
        poses: { 0: towards, 3: { ...towards, ...dip }, ...inTurn(5, 9, 4, waving(-1), waving(1)), 49: towards },
        eyes: { 0: look, ...blink(27, look) },
        mouth: withLine({ 0: 'smiling', 22: 'eager', 45: 'smiling' }, saying(lips.byeSound, 8)),
      }),
    ],
    scripts: { ...lineScripts(50, ['byeSound', 8], goesOn(afterwards)), 29: (_, game) => sendOff(game) },
  });
}

goodbye('Babynormal_say_elephantBYE', {
  towards: turned.across,
  look: 'across',
  waves: 'right',
  sendOff(game) {
    for (const name of ['elephant', 'elephant1'] as const) {
      const elephant = stepOf<'Level9'>(game)?.child(name);
      // The page is changed before e11 is asked for. If the step or the elephant isn't there, she
      // waves all the same.
      elephant?.goTo('go_out');
      elephant?.child('e11').playFrom(1);
    }
  },
  afterwards: 'look_elephant',
});

goodbye('Babynormal_say_giraffebyestep3', {
  towards: turned.giraffe,
  look: 'upLeft',
  waves: 'left',
  sendOff(game) {
    const giraffe = stepOf<'Level9'>(game)?.child('giraffe');
    giraffe?.goTo('go_out');
    giraffe?.child('g11').playFrom(1);
  },
  afterwards: 'look_giraffe',
});
