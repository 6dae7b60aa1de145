/** The four off their feet: they like it. Each has a pace of their own, so that a group doesn't kick in step. */
import { type ClipName, clip, part, smooth } from '../../../library/index.ts';
import { eyesAt } from '../../cast/jas/person.ts';
import { onLegs } from '../../cast/liam/person.ts';
import { actor } from '../../cast/rig/actor.ts';
import { both } from '../../cast/rig/pose.ts';
import { eyesOf } from '../../cast/rilou/expression.ts';
import { eyePictures, eyes } from '../../cast/rilou/eyes.ts';
import type { Pose } from '../../cast/rilou/person.ts';
import { fringeOf } from '../../cast/teacher/head.ts';
import { eyesWith } from '../../cast/teacher/looks.ts';
import type { Hand } from '../../cast/teacher/person.ts';
import { standing } from '../../cast/teacher/standing.ts';
import { thereAndBack } from '../../shared/motions.ts';
import { jas } from '../jas/looks.ts';
import { onTrip as liamOnTrip } from '../liam/looks.ts';
import { rilou } from '../rilou/face.ts';
import { onTrip } from '../teacher/parts.ts';

/**
 * Two poses alternate: the first at frames 0 and 16, the second at 8. A clip of 17 frames thus
 * ends in the pose it begins with, and loops without a jump. The other figures count their frames
 * likewise.
 */
const kick = thereAndBack(0, 8, 16);
/**
 * One picture makes both legs, mirrored for a positive x. They get opposite ends of the kick: at
 * frame 0 the left is up at −102 and the right down at −84, at frame 8 the reverse.
 */
const leg = (x: number) => part('rilou_leg', x, -84, { scale: 0.724, about: [54, 44], flip: x > 0 });

/** Rilou's dress, and her legs, which pedal under it. */
clip('rilouKicking', {
  frames: 17,
  layers: {
    dress: part('Bitmap47', -78.5, -257.5, { scale: 0.5 }),
    left: smooth(leg(-21.7), kick({ y: -102, turn: 24 }, { y: -84, turn: -2 })),
    right: smooth(leg(21.7), kick({ y: -84, turn: 2 }, { y: -102, turn: -24 })),
  },
});

/** She flies like an aeroplane, tipped to the left (−1) or the right (1). */
const banking = (side: number): Pose => ({
  tilt: 5 * side,
  left: [104, 72 - 22 * side, 76 + 24 * side, 'spread'],
  right: [104, 72 + 22 * side, 76 - 24 * side, 'spread'],
});

// The two clips move alike but have eye pictures of their own. The five names are told apart by
// their order alone.
for (const [name, look, [open, half, shut, pupil, brow]] of [
  ['danglingRilou', 'Rilou1Eyefrontblink_1', ['Symbol33copy2', 'Symbol34copy2', 'Symbol49_1', 'Symbol3copy', 'Symbol35copy']],
  [
    'danglingRilouWithTeacher',
    'Rilou1Eyefrontblinkcopy',
    ['Symbol33copy3', 'Symbol34copy3', 'Symbol49copy', 'Symbol3copy3', 'Symbol35copy2'],
  ],
] as const) {
  eyes(look, { frames: 68, blinksAt: 14 }, eyePictures({ open, half, shut, pupil, brow }));
  // At frame 0 she tips by −5, with 94 and 52 in the left arm and 50 and 100 in the right; at
  // frame 16 the arms have swapped these numbers.
  clip(name, {
    frames: 33,
    layers: rilou({
      loops: true,
      poses: thereAndBack(0, 16, 32)(banking(-1), banking(1)),
      eyes: { 0: eyesOf(look) },
      mouth: { 0: 'laughing' },
      pieces: { body: part('rilouKicking', 0, 255.4) },
    }),
  });
}

/** Jas swings her legs, and her skirt swings after them. */
function jasDangles(name: ClipName, look: ClipName, fringe: ClipName): void {
  // Arms and legs take the same two poses in opposite order, so one side is always half a swing
  // behind the other. `turn` is equal at both ends, so her head tilts without looking round.
  const swing = thereAndBack(0, 11, 22);
  clip(name, {
    frames: 23,
    layers: jas({
      eyes: { 0: eyesAt(look) },
      mouth: { 0: 'open' },
      head: swing({ tilt: -3, turn: -0.6 }, { tilt: 3, turn: -0.6 }),
      body: swing(
        { swing: -5, flare: 0.12, rightLeg: [20], leftLeg: [-4] },
        { swing: 5, flare: 0.12, rightLeg: [-4], leftLeg: [20] },
      ),
      right: swing([52, 30, 110, 'open'], [48, 44, 60, 'open']),
      left: swing([48, 44, 60, 'open'], [52, 30, 110, 'open']),
      pieces: { fringe: part(fringe, -4, -91.4) },
    }),
  });
}
jasDangles('danglingJas', 'jaseye01', 'Symbo988');
// This one goes into `carriedClass`, the other into the groups without the teacher.
jasDangles('danglingJasWithTeacher', 'jaseye01_1', 'Symbo988_1');

/** Liam flaps his arms and legs like a jumping jack. */
for (const name of ['danglingLiam', 'danglingLiamWithTeacher'] as const) {
  // Unlike Jas, he moves both sides together: `both` gives the two arms one track, and the legs go
  // from 1 to 17 in the same frames, with the hop at frame 10.
  const flap = thereAndBack(0, 10, 20);
  clip(name, {
    frames: 21,
    layers: actor(onLegs(liamOnTrip))({
      eyes: { 0: 'calm' },
      mouth: { 0: 'laughing' },
      head: flap({ tilt: 2, turn: -0.8 }, { tilt: -2, turn: -0.8, nod: -0.4 }),
      body: flap({ leftLeg: [1], rightLeg: [1] }, { stretch: 0.98, hop: 3, leftLeg: [17], rightLeg: [17] }),
      ...both(flap([44, 34, 40, 'open'], [52, 10, 110, 'open'])),
    }),
  });
}

// Called for its effect: `looks.ahead` below refers to these eyes by name.
eyesWith('_1', 'TeacherEyeBall_1').eyes('maincharactereyekids_1', 0, 1.5);

const sway = thereAndBack(0, 14, 28);
/**
 * The type keeps each a `Hand`; without it the literals would widen to arrays of strings and
 * numbers. The arms trade these two poses, so one rises while the other sinks.
 */
const [high, low]: [Hand, Hand] = [
  [100, 8, 70, 'open'],
  [96, 26, 46, 'open'],
];

/**
 * What follows the spread replaces what `onTrip` has under the same key. The head is spread again
 * to change just its fringe, while `looks` is replaced whole.
 */
const teacher = standing(
  {
    ...onTrip,
    head: { ...onTrip.head, fringe: fringeOf('tulkaface_hair_1') },
    looks: { ahead: 'maincharactereyekids_1' },
  },
  'Symbol35___',
);

/** The teacher spreads her arms behind her class. */
clip('danglingTeacher', {
  frames: 29,
  layers: teacher({
    poses: sway(
      { tilt: -4, left: high, right: low, leftLeg: [8, 0.37], rightLeg: [-2, 0.23] },
      { tilt: 4, left: low, right: high, leftLeg: [-2, 0.23], rightLeg: [8, 0.37] },
    ),
    mouth: { 0: 'laughing' },
  }),
});
