/** Liam looks at the animal that he is given, leans over and stands it on its board. */
import {
  type ClipName,
  centred,
  clip,
  endBone,
  figure,
  type Game,
  gone,
  type Pair,
  part,
  pictures,
  rest,
  still,
} from '../../../library/index.ts';
import { leftPalm, lifted } from '../../cast/liam/arms.ts';
import { eyes, mouth } from '../../cast/liam/head.ts';
import { drawnOn, seated } from '../../cast/liam/poses.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { type Ending, finish } from '../../shared/scripts.ts';
import { type Animal, handOvers } from '../room/hand-over.ts';
import { seats } from '../room/layout.ts';
import { does } from './figure.ts';

// His seated body in pieces, so that the trunk can lean: trunk, the leg in front, the leg behind it. And his thumb.
pictures({
  new_boy_00_bodycopy2: ['_228', -32.7, -121.8, { scale: 0.297 }],
  Brumoleg: ['_229', -48, 43, { scale: 0.297 }],
  Brumoleg1: ['_230', -42, 43, { scale: 0.297 }],
  fvdfrr3: ['Bitmap1', -5, -13, { scale: 0.2 }],
});

const leaning = seated.wearing(part('new_boy_00_bodycopy2', 4, 56, { about: [0, -34.8], pose: 0 }));

interface Placing {
  kind: Animal;
  /** where his wrist is from its middle, with his hand on its back */
  grip: Pair;
  /** how far he leans to get there */
  lean: number;
  /** the frame from which the board shows it */
  letsGo: number;
  ends: Ending;
}

/** From his knee he lifts it until this frame, up before his eyes and clear of the boards. */
const liftEnds = 7;

function setsDown(name: ClipName, { kind, grip: [across, down], lean, letsGo, ends }: Placing): void {
  const animal = handOvers[kind].placed(localSpace(seats.liam, does(name)));
  const { x, y } = animal.transform;
  const [lowers, lands] = [letsGo - 12, letsGo - 2];
  const bent = { x: -2, y: 58, scale: [1, 0.97], turn: -lean } as const;
  const { rightForearm, rightHand, leftForearm, leftHand, body, ...upper } = leaning.acting({
    eyes: { 0: eyes('Boy_eyenteacher_lookatrilou'), [lowers + 2]: eyes('Boy_eyencopy') },
    mouth: { 0: mouth('calm'), 3: mouth('open'), [lowers + 3]: mouth('calm') },
    gaze: { [liftEnds]: [-1.5, 0], [letsGo]: [-1.5, 1.5], 31: [0, 0] },
    face: { [liftEnds]: { turn: 4 }, [lowers]: { turn: 6 }, [lands]: { turn: -lean * 0.6 }, [letsGo]: still, 31: rest },
    body: { [liftEnds]: { turn: 3 }, [lowers]: still, [lands]: bent, [letsGo]: still, 31: rest },
    left: {
      keys: {
        [liftEnds]: { x: -54, y: -19, turn: -62 },
        [lowers]: { x: -54, y: -21 },
        [lands]: { x: x + across, y: y + down, turn: -140 },
        [letsGo]: still,
        31: rest,
      },
      shows: lifted(leftPalm('cupped'), 2, letsGo),
    },
    right: { keys: { [lowers]: rest, [lands]: { x: 10, y: 42, turn: 200 }, [letsGo]: still, 31: rest } },
  });
  const thumb = drawnOn(leftHand, part('fvdfrr3').on([2, letsGo - 1]));
  endBone('leftHand', leftHand, thumb);
  const held = figure({ animal }).smooth({
    animal: {
      0: { x: -28 - across, y: 41 - down, turn: -6 },
      [liftEnds]: { x: -73, y: -36, turn: 4 },
      [lowers]: { x: -73, y: -39, turn: 8 },
      [lands]: rest,
      [letsGo]: gone,
    },
  });
  clip(name, {
    frames: 32,
    layers: [rightForearm, rightHand, leftForearm, thumb, leftHand, held, upper, part('Brumoleg'), part('Brumoleg1'), body],
    scripts: { [letsGo]: (_, game) => handOvers[kind].show(game), 31: finish(ends) },
  });
}

function sitsUp(game: Game): void {
  game.state.currentLiam?.goTo('normal');
  game.liamDroppedAnim();
}

setsDown('Mc_Liamnomalsetcopy3', { kind: 'pig', grip: [19, -7], letsGo: 26, lean: 30, ends: 'liamDroppedAnim' });
setsDown('Mc_Liamnomalsetlion', { kind: 'lion', grip: [21, -5], letsGo: 22, lean: 30, ends: sitsUp });

clip('rabbit_001', { layers: centred('_191', 0, 0, { scale: 0.185 }) });
setsDown('Mc_Liamnomalsetrabbit', { kind: 'rabbit', grip: [21, 4], letsGo: 22, lean: 35, ends: sitsUp });
