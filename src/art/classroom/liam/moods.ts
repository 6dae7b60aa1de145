/** Liam listens and waits: at the door, on his cushion, and with his test paper. */
import { clip, part } from '../../../library/index.ts';
import type { HeadPose } from '../../cast/rig/pose.ts';
import { caring } from '../../shared/concern.ts';
import { inTurn, thereAndBack } from '../../shared/motions.ts';
import { receiving } from '../../shared/receiving.ts';
import { type Acting, liam, liamAtTheDoor, seated } from './looks.ts';

const breath = thereAndBack(0, 13, 26);

/** He breathes, and his head sways. Who looks somewhere turns his face that way, too. */
const looking = (eyes: Acting['eyes'][number], head: HeadPose = {}): Acting => ({
  eyes: { 0: eyes },
  mouth: { 0: 'smiling' },
  poses: breath(head, { ...head, tilt: 2.2, stretch: 1.01 }),
});
const bowed: HeadPose = { turn: -0.3, nod: 0.3 };
const atHisPaper = looking('down', bowed);

for (const [name, acting] of [
  ['Mc_Liamnomalset_lookfrient', looking('atUs')],
  ['Mc_Liamnomalset', atHisPaper],
  ['Mc_Liamnomalsetlook_teacher2', looking('atTeacher', { turn: -0.3, nod: -0.3 })],
  ['Mc_Liamnomalsetlook_rilou', looking('atRilou', { turn: -0.4 })],
  ['Mc_Liamnomalsetlook_jasmine', looking('atJas', { turn: -0.4, nod: 0.1 })],
] as const) {
  clip(name, { frames: 27, layers: liam(acting) });
}

/** Still hands are drawn into his body. */
const armsDrawnIn = ['left', 'right'] as const;
const standingStill = { armsDrawnIn, pieces: { body: part('Symbol39_1', 4, 109.8) } };

clip('Mc_Liamnomalcopy', { frames: 27, layers: liamAtTheDoor({ ...looking('atUs'), ...standingStill }) });

/** The girls are both on the same side of him. */
const concerned: Acting = { ...looking('concerned', { turn: -0.4, tilt: -1 }), mouth: { 0: 'soft' } };
clip('liamCaresInClass', { frames: 27, layers: liam(concerned) });
clip('liamCaresAtTheDoor', { frames: 27, layers: liamAtTheDoor({ ...concerned, ...standingStill }) });
caring('liamAtRest', 'Mc_Liamnomalset_lookfrient', 'liamCaresInClass');
caring('liamListens', 'Mc_Liamnomalsetlook_teacher2', 'liamCaresInClass');
caring('liamWatchesWheel', 'Mc_Liamnomalset', 'liamCaresInClass');
caring('liamAtTheDoor', 'Mc_Liamnomalcopy', 'liamCaresAtTheDoor');

/** He cranes his neck. */
const watching: Acting = {
  eyes: { 0: 'roaming' },
  mouth: { 0: 'open' },
  poses: { 0: {}, 14: { tilt: -3.5, duck: -1, stretch: 1.02 }, 29: {} },
};
clip('Mc_Liamwatch_01', { frames: 30, layers: liamAtTheDoor({ ...watching, ...standingStill }) });
clip('Mc_Liamwatchcopy2', { frames: 30, layers: liam({ ...watching, armsDrawnIn, pieces: { body: seated('Symbol41_1') } }) });

const sideToSide = thereAndBack(0, 15, 29);
const hunched = { duck: 4, stretch: 0.99, shoulders: 5 };

/** He shifts from side to side, his head drawn in between his shoulders, and rubs one fist on the other. */
const tense: Acting = {
  eyes: { 0: 'worried' },
  mouth: { 0: 'tense' },
  poses: sideToSide(
    { ...hunched, lean: 1.5, tilt: 3.5, left: [11, 13, -120, 'fist'], right: [14, 17, -110, 'fist'] },
    { ...hunched, lean: -1.5, tilt: -3.5, left: [14, 17, -110, 'fist'], right: [11, 13, -120, 'fist'] },
  ),
};

/** Two catches of breath, and a long one out; he hangs his head and rubs an eye with his fist. */
const sobbing: Acting = {
  eyes: { 0: 'sobbing' },
  mouth: { 0: 'sobbing' },
  poses: {
    0: { tilt: 4, duck: 3, shoulders: 1 },
    3: { tilt: 6, duck: 3, stretch: 1.02, shoulders: 3 },
    5: { tilt: 5, duck: 3, stretch: 1.01, shoulders: 2 },
    8: { tilt: 7.5, duck: 3, stretch: 1.03, shoulders: 4.5 },
    15: { tilt: 3, duck: 4, stretch: 0.99 },
    19: { tilt: 4, duck: 3, shoulders: 1 },
  },
  right: { 0: [29, -25, -155, 'fist'], ...inTurn(-1, 4, 5, [31, -27, -138, 'fist'], [29, -25, -155, 'fist']) },
};

for (const [atTheDoor, onHisCushion, frames, mood] of [
  ['Mc_Liamtensecopy2', 'Mc_Liamtensecopy', 30, tense],
  ['Mc_Liamsobbing_001', 'Mc_Liamsobbingcopy', 20, sobbing],
] as const) {
  clip(atTheDoor, { frames, layers: liamAtTheDoor(mood) });
  clip(onHisCushion, { frames, layers: liam(mood) });
}

/** He holds his test paper out in both hands. */
const holding: Partial<Acting> = {
  left: { 0: [56, 24, -48] },
  right: { 0: [15, 30, -76] },
  inFront: ['rightForearm', 'rightHand', 'leftHand'],
};
const paper = part('fefefer', -18, 22.5, { scale: 0.858, pose: 0, turn: 3 });
for (const [name, frames, mood] of [
  ['Mc_Liamnomalsetcopy4', 27, atHisPaper],
  ['Mc_Liamnomalsettecse', 30, tense],
  ['Mc_Liamnomalsetsob', 20, sobbing],
] as const) {
  const things = { paper: { shows: paper, on: 'body', behind: 'leftHand' } } as const;
  clip(name, { frames, layers: liam({ ...mood, ...holding, things }) });
}
receiving('liamTakesPaper', liam({ ...atHisPaper, ...holding, poses: { 0: bowed } }), 'Mc_Liamnomalsetcopy4');
