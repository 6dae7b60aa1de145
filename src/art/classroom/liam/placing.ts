/** Liam looks at the animal that he is given, leans over and stands it on its board. */
import {
  type ClipName,
  centred,
  clip,
  type Game,
  gone,
  type Pair,
  part,
  pictures,
  rest,
  smooth,
} from '../../../library/index.ts';
import type { Hand } from '../../cast/liam/hands.ts';
import { actor } from '../../cast/rig/actor.ts';
import { both } from '../../cast/rig/pose.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { type Ending, finish } from '../../shared/scripts.ts';
import { type Animal, handOvers } from '../room/hand-over.ts';
import { seats } from '../room/layout.ts';
import { does } from './figure.ts';
import { onHisCushion, onKnee } from './looks.ts';

// His seated body in pieces, so that the trunk can lean: trunk, the leg in front, the leg behind it. And his thumb.
pictures({
  new_boy_00_bodycopy2: ['_228', -32.7, -121.8, { scale: 0.297 }],
  Brumoleg: ['_229', -48, 43, { scale: 0.297 }],
  Brumoleg1: ['_230', -42, 43, { scale: 0.297 }],
  fvdfrr3: ['Bitmap1', -5, -13, { scale: 0.2 }],
});

const { body: _, ...pieces } = onHisCushion.pieces;

const leaning = actor({
  ...onHisCushion,
  pivot: [4, 56],
  turns: 1,
  pieces: {
    ...pieces,
    frontLeg: part('Brumoleg'),
    backLeg: part('Brumoleg1'),
    body: part('new_boy_00_bodycopy2', 4, 90.8, { pose: 0 }),
  },
});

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
  const bent = { lean: -lean, sway: -6, dip: 2, stretch: 0.97, tilt: 0.4 * lean, turn: -0.4 };
  const onIt: Hand = [4 - x - across, y + down, 40, 'cupped'];
  const held = smooth(animal, {
    0: { x: -28 - across, y: 41 - down, turn: -6 },
    [liftEnds]: { x: -73, y: -36, turn: 4 },
    [lowers]: { x: -73, y: -39, turn: 8 },
    [lands]: rest,
    [letsGo]: gone,
  });
  clip(name, {
    frames: 32,
    layers: leaning({
      eyes: { 0: 'atRilou', [lowers + 2]: 'down' },
      mouth: { 0: 'smiling', 3: 'open', [lowers + 3]: 'smiling' },
      poses: {
        [liftEnds]: { lean: 3, tilt: 1, turn: -0.4 },
        [lowers]: { lean: 3, tilt: 3, turn: -0.4 },
        [lands]: bent,
        [letsGo]: { ...bent, nod: 0.4 },
        31: {},
      },
      left: {
        [liftEnds]: [58, -19, 118, 'cupped'],
        [lowers]: [58, -21, 118, 'cupped'],
        [lands]: onIt,
        [letsGo - 1]: onIt,
        [letsGo]: [onIt[0], onIt[1], onIt[2]],
        31: onKnee,
      },
      right: { [lowers]: onKnee, [lands]: [6, 42, -20], [letsGo]: [6, 42, -20], 31: onKnee },
      on: both('ground'),
      inFront: ['rightForearm', 'rightHand', 'leftForearm'],
      things: {
        thumb: { shows: part('fvdfrr3', 0, 0, { turn: 180 }).on([2, letsGo - 1]), on: 'leftHand', behind: 'leftForearm' },
        animal: { shows: held, on: 'ground', behind: 'leftHand' },
      },
    }),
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
