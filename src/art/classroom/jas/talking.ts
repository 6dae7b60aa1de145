/** Jas says a line. */
import {
  type ClipName,
  clip,
  figure,
  type Game,
  type Keys,
  type Part,
  part,
  rest,
  type ScriptOf,
  shape,
  stepOf,
  still,
} from '../../../library/index.ts';
import { lipSync, MOUTH } from '../../cast/jas/head.ts';
import { type Acting, acting, HAND, seated } from '../../cast/jas/seated.ts';
import { caption, inTurn } from '../../shared/motions.ts';
import { eager } from './looks.ts';

/** One of her lines, still small; its tail is beside her hair, on the side where nobody sits. */
const line = (pose: number) => part('texbrilou2', 23, -121, { about: [-113.3, 50.1], scale: 0.14, pose });
const SPOKEN = { scale: 0.55 };

/** What her hands do from frame 19 to the frame at which she is done. */
type Gesture = (done: number) => Pick<Acting, 'nearHand' | 'farHand'>;

/** She points at the animal that the teacher shows. */
const pointing: Gesture = (done) => ({
  farHand: {
    8: still,
    13: { x: -44, y: 46, turn: 70, pose: HAND.pointing },
    20: { x: -62, y: 2, turn: 132 },
    25: { x: -65, y: -6, turn: 136 },
    [done]: { x: -63, y: -1, turn: 134 },
    [done + 9]: { x: -42, y: 50, turn: 60, pose: HAND.resting },
    [done + 16]: rest,
  },
});

/** She waves her free hand. */
const waving: Gesture = (done) => ({
  nearHand: {
    6: still,
    12: { x: 38, y: 42, turn: 120, pose: HAND.open },
    19: { x: 62, y: 2, turn: 195 },
    ...inTurn(19, Math.floor((done - 19) / 6), 6, { x: 68, y: 5, turn: 222 }, { x: 61, y: 1, turn: 188 }),
    [done + 9]: { x: 36, y: 46, turn: 110, pose: HAND.resting },
    [done + 16]: rest,
  },
});

interface Line {
  frames: number;
  /** its frame of the caption clip */
  words: number;
  gesture: Gesture;
  /** her mouth, a frame a letter */
  lips: string;
  sound?: Parameters<Game['playSound']>[0];
  /** the frame at which the voice starts */
  heard?: number;
  ends?: (game: Game) => void;
}

/** She takes a breath, straightens up, says it, and settles again. */
function says(name: ClipName, { frames, words, gesture, lips, sound, heard = 23, ends }: Line): void {
  const [done, last] = [frames - 20, frames - 1];
  const scripts: Record<number, ScriptOf<ClipName>> = {};
  if (sound) scripts[heard] = (_, game) => game.playSound(sound);
  if (ends) {
    scripts[last] = (clip, game) => {
      clip.stop();
      ends(game);
    };
  }
  clip(name, {
    frames,
    layers: [
      caption(line(words), [13, 19, done, done + 5], SPOKEN),
      acting(eager, {
        ...gesture(done),
        mouth: lipSync(heard, lips),
        body: {
          10: { turn: 1.5, scale: [1.01, 0.96] },
          20: { turn: -4, scale: [1, 1.04] },
          [done]: { turn: -3, scale: [1, 1.02] },
          [done + 10]: { turn: 0.5, scale: [1, 0.98] },
          [last]: rest,
        },
        face: {
          11: { turn: -4.2 },
          22: { turn: 8 },
          28: { turn: 4 },
          [done]: { turn: 6 },
          [done + 11]: { turn: -2 },
          [last]: rest,
        },
      }),
    ],
    scripts,
  });
}

const answer = { gesture: pointing, ends: (game: Game) => game.jasSaidAnimal() };
says('zorvanormalsittingSheep', { ...answer, frames: 73, words: 5, sound: 'jasSheepSound', lips: 'oooAAAAAAAA' });
says('zorvanormalsittingtiger', { ...answer, frames: 63, words: 9, sound: 'jasTigerSound', lips: '-AAAAAA--AAooo' });
says('zorvanormalsittingrabbit', { ...answer, frames: 72, words: 13, sound: 'jasRabbitSound', lips: 'AAAAA--oAAAA-AAA' });
says('zorvanormalsittingok', {
  frames: 63,
  words: 6,
  gesture: waving,
  sound: 'jasOKSound',
  lips: 'ooo--AAAAAAAA------AAAA--Aoooo',
  ends: (game) => game.jasOK(),
});
/** The chorus is started by Rilou's greeting, which also tells when it is over. */
says('zorvanormalsittinggoodmor', {
  frames: 73,
  words: 0,
  gesture: waving,
  heard: 14,
  lips: '-ooo--oooooAAA-AAAA-AAAA--------AAAA---AAooo',
});

/** Keyframes of a part that goes so far to and fro as she shakes her head. */
const shaking = ({ transform: { x } }: Part, far: number): Keys => ({
  3: still,
  ...inTurn(3, 5, 6, { x: x - far }, { x: x + far }),
  39: rest,
});
const { fringe, eyes, mouth, backHair } = seated(eager).parts;
const nose = shape('M-7.1-34.5c1.8 2.2 4.4 2.2 6.2 0', { stroke: { colour: '#E58E78', width: 2.2, caps: 'round' } });

/** She shakes her head and wags a finger. */
clip('zorvaino', {
  frames: 40,
  layers: [
    caption(line(7), [0, 6, 32, 37], SPOKEN),
    figure({ nose }).smooth({ nose: shaking(nose, 3.5) }),
    acting(
      eager,
      {
        fringe: shaking(fringe, 1.5),
        eyes: shaking(eyes, 3),
        mouth: {
          ...shaking(mouth, 3),
          6: { x: mouth.transform.x - 1.5, pose: MOUTH.o },
          15: { x: mouth.transform.x + 3, pose: MOUTH['-'] },
        },
        backHair: shaking(backHair, -2),
        nearHand: { ...inTurn(3, 5, 6, { x: 46, y: 16, turn: 165 }, { x: 52, y: 17, turn: 205 }), 39: rest },
      },
      { face: 'jface01copy', nearHand: 'dert' },
    ),
  ],
  scripts: {
    6: (_, game) => game.playSound('jasNoSound'),
    39: (clip, game) => {
      clip.stop();
      stepOf<'Level2'>(game)?.child('jas2').goTo('look_teacher');
    },
  },
});
