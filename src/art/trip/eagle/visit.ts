/** The eagle's visit. The flying and the perched eagle have the same place in the level: the perch. */
import { clip, gone, moving, part, standStill, still, switching } from '../../../library/index.ts';
import { driven } from '../../shared/driven.ts';
import { contactShadow } from '../../shared/parts/shadow.ts';
import { curves } from '../../shared/puppet.ts';

import { type Attitude, beating, eagle, perched } from './figure.ts';

const shadow = () => contactShadow().at(1, 0, { scale: 0.16 });

/** It sits, breathes and nods. */
clip('eagle_sit', {
  frames: 21,
  labels: { blank: 20 },
  layers: switching({
    0: [eagle(curves(perched, { nod: { 10: 4, 19: 0 }, crouch: { 8: 1, 19: 0 }, tail: { 11: 6, 19: 0 } })), shadow()],
    20: [],
  }),
  scripts: { 19: (clip) => clip.playFrom(0) },
});

const beat = 7;
const flying: Attitude = { ...perched, lean: 42, legs: -8, spread: 1 };

/** One beat of its wings. */
clip('eagle', { frames: beat, layers: eagle((frame) => beating(flying, frame / beat)) });

/** The frames at which it stops beating to glide in, has landed, and is under way again. */
const [glides, landed, away] = [14, 42, 54];

/** Down from the upper right in a curve, and off to the left above everybody's heads. */
const flight = curves(
  { ...flying, x: 318, y: -262, size: 0.45 },
  {
    x: { 14: 196, 24: 100, 31: 28, 35: 0, 45: still, 50: 14, 54: -64, 70: -520 },
    y: { 14: -186, 23: -58, 29: -42, 35: 0, 45: still, 49: -110, 54: -232, 70: -470 },
    size: { 14: 0.68, 30: 1, 48: still, 66: 0.6 },
    lean: { 20: still, 29: -16, 35: -10, 38: 3, 41: 0, 43: still, 45: 6, 49: 10, [away]: flying.lean },
    legs: { 20: still, 29: 26, 35: -10, 38: 3, 41: 0, 43: still, 45: 6, [away]: flying.legs },
    crouch: { 34: still, 37: 7, 41: 0, 43: still, 45: 8, 47: -3, 50: 0 },
    nod: { 14: still, 17: 14, 22: -8, 34: -10, 38: -6, 41: 0, 43: still, 47: 14, [away]: 0 },
    spread: { 36: still, 41: 0, 43: still, 45: 0.9, 46: 1 },
    // beside the teacher it turns side-on, so that no wing is in her face
    farWing: { 24: still, 32: 0.42, 48: still, [away]: flying.farWing },
    // it glides, brakes with two deep strokes, and touches down with its wings high
    wings: { 13: still, 14: 32, 18: -8, 21: -2, 24: 34, 27: -40, 30: 36, 32: -8, 35: 38, 41: 10, 45: 40, 46: 36, 47: 0 },
    fingers: { 14: still, 16: 20, 20: 8, 23: -18, 26: 26, 29: -20, 31: 24, 34: -14, 37: 12, 41: 0, 45: -16, 47: 0 },
  },
);

const flapping = part('eagle');
const onItsWay = driven(flapping, [], (frame) => {
  const { x, y, size } = flight(frame);
  return flapping.at(x, y, { scale: size, pose: (frame < glides ? frame : frame - away) % beat });
});
const nearThePerch = eagle((frame) => (frame < away - beat ? flight(frame) : beating(flight(frame), (frame - away) / beat)));

clip('Eaglea', {
  frames: 66,
  labels: { come_in: 1, b1: 2, go_out: 43, b2: 44, blank: 65 },
  layers: [
    switching({ 0: onItsWay, [glides]: nearThePerch, [away]: onItsWay, 65: [] }),
    moving(shadow(), { 0: gone, 28: { alpha: 0 }, 35: { alpha: 1 }, 45: still, 48: { alpha: 0 }, 49: gone }),
  ],
  scripts: {
    0: standStill,
    come_in: (_, game) => game.playEffect('eagleFly'),
    14: (_, game) => game.playEffect('eagle'),
    [landed]: (clip, game) => {
      clip.stop();
      game.stopEffect('eagle');
      game.stopEffect('eagleFly');
      game.eagleCame();
    },
    go_out: (_, game) => {
      game.playEffect('eagle');
      game.playEffect('eagleFly');
    },
    64: (clip, game) => {
      clip.stop();
      game.stopEffect('eagle');
      game.eagleGone();
      clip.goTo(0);
    },
  },
});
