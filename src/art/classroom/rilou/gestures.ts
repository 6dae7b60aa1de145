/** Rilou on the rug thinks, puts up her hand, prays, laughs, claps and cheers. */
import { type ClipName, clip, type Pair, part } from '../../../library/index.ts';
import { floatingHearts } from '../../cast/rilou/hearts.ts';
import { loopWithLeadIn, playedOnce, timedLoop } from '../../shared/gestures.ts';
import { lips } from '../../shared/lips.ts';
import { again, mapTrack, type Track } from '../../shared/motions.ts';
import { passes } from '../../shared/scripts.ts';
import { acrossHer, handUp, type Pose, pondering, rilou, speaking } from './figure.ts';

/** What she thinks about is told by the label at which she stands, and so are the passes that it takes her. */
const thoughts: Readonly<Record<string, ReturnType<typeof passes>>> = {
  think1: passes(3, 'think1Done_Step2'),
  think2: passes(3, 'think2Done'),
  thinkB: passes(5, 'thinkBDone'),
};

// The label is read when the script runs, so one clip serves three thoughts: at `think2` it counts
// 3 passes, at `thinkB` 5. With no current baby, or at another label, the lookup finds nothing and
// nothing is called. Inside, frames 7 and 37 hold the same pose, so the part after the lead-in
// closes on itself.
timedLoop(
  'baby34sitting_thinks',
  15,
  loopWithLeadIn(
    'rilouPonders',
    38,
    7,
    rilou({
      poses: { 0: {}, 7: pondering(), 22: pondering(1), 37: pondering() },
      eyes: { 0: 'aside' },
      mouth: { 0: 'smiling' },
    }),
  ),
  (self, game) => thoughts[game.state.currentBaby?.currentLabel ?? '']?.(self, game),
);

/**
 * `from` shapes only the way in. She dips on frame 3 before her arm goes up on 8, where the
 * lead-in ends; frame 23 repeats that pose, so the loop has no jump and doesn't return to `from`.
 */
function raisesHand(name: ClipName, inner: ClipName, from: Pose, mouth: 'eager' | 'overjoyed'): void {
  const poses = {
    0: from,
    3: { lean: -2, stretch: 0.97, left: [88, 56, 125, 'open'] },
    8: handUp(1),
    15: handUp(),
    23: handUp(1),
  } as const;
  timedLoop(name, 15, loopWithLeadIn(inner, 24, 8, rilou({ poses, eyes: { 0: 'atTeacher' }, mouth: { 0: mouth } })));
}

// The first takes over from the middle of her pondering sway, at lean 0 and tilt 7; the second
// starts from her plain pose.
raisesHand('baby34sitting_Raise', 'rilouKnowsIt', pondering(0.5), 'eager');
raisesHand('baby34sitting_Raisecopy', 'rilouKnowsItLaughing', {}, 'overjoyed');

/**
 * The breath moves both hands up by the same amount, so that they stay pressed together.
 */
const praying = (breath: number): Pose => ({
  lean: breath - 2.5,
  stretch: 1 + 0.012 * breath,
  tilt: -7 + 1.5 * breath,
  duck: 1,
  right: [-18, 90 - breath, -168, 'praying'],
  left: [28, 91 - breath, 168],
});

// Ten passes of 24 frames make the 240 that the prayer lasts, so a change to one number needs the
// others changed too. The four starts lie 48 frames apart, each breath full 24 frames after its
// start: 8 and 32, 56 and 80, and so on, until 200 carries on the same rhythm. Her eyes shut on 5,
// before her hands meet on 8, and open on 229, before she is back at rest on 237.
timedLoop(
  'Babystnd34prayer',
  24,
  playedOnce(
    'rilouPrays',
    240,
    rilou({
      poses: { 0: {}, ...again([8, 56, 104, 152], { 0: praying(0), 24: praying(1) }), 200: praying(0), 226: praying(1), 237: {} },
      eyes: { 0: 'ahead', 5: 'shut', 229: 'ahead' },
      mouth: speaking(lips.prayerSound),
      inFront: acrossHer,
    }),
  ),
  passes(10, 'prayerDone'),
);

/** She bounces twice in a round, and rocks back once. */
const bouncing = (hands: (up: number) => Pose): Track<Pose> =>
  mapTrack<Pair, Pose>({ 0: [0, 0], 3: [1, 0.6], 6: [0.15, 1], 9: [1, 0.6], 12: [0, 0] }, ([up, back]) => ({
    lean: 6 * back - 1,
    stretch: 0.96 + 0.1 * up,
    tilt: 2 + 6 * back + 3 * up,
    shoulders: 4 * up,
    ...hands(up),
  }));
/**
 * Both laughs spread this after their poses. It has no `poses` of its own, so it leaves their
 * bounce alone.
 */
const overjoyed = { eyes: { 0: 'laughing' }, mouth: { 0: 'laughing' }, inFront: acrossHer } as const;

/** She holds her belly. */
clip('baby34sittingHappy', {
  frames: 13,
  layers: rilou({
    poses: bouncing((up) => ({ right: [38, 102 - 8 * up, -88, 'flat'], left: [56, 96 - 8 * up, -55] })),
    ...overjoyed,
  }),
});

// The clip below places this heart four times; the two on the right are flipped and turn the other
// way, to mirror those on the left.
floatingHearts('Heart01', 'Mc_Baloon11_1', '_74');

/** Her last laugh in class, her hands at her cheeks: hearts float off on both sides of her face. */
clip('baby34sittinglaugh', {
  frames: 13,
  layers: [
    part('Heart01', -104, -24, { scale: 0.85, turn: 14 }),
    part('Heart01', -112, 22, { scale: 0.6, turn: -26 }),
    part('Heart01', 84, -56, { scale: 0.85, turn: -14, flip: true }),
    part('Heart01', 76, 40, { scale: 0.55, turn: 16, flip: true }),
    rilou({
      poses: bouncing((up) => ({ right: [38, 30 - 15 * up, -198, 'flat'], left: [62, 40 - 15 * up, 158, 'flat'] })),
      ...overjoyed,
    }),
  ],
});

/**
 * `apart` stands at both ends of the clapping loop and `together` between them, so each round is
 * one clap.
 */
const apart: Pose = { stretch: 0.98, right: [22, 80, -195, 'open'], left: [92, 62, 145, 'open'] };
const together: Pose = {
  lean: -2,
  stretch: 1.04,
  tilt: 6,
  right: [-36, 80, -152, 'flat'],
  left: [58, 80, 172, 'flat'],
};

// The first 4 frames lead in from rest. Frames 4 and 15 are the same pose, and her hands meet on
// 9.
timedLoop(
  'baby34sittingclapwidoutstar',
  11,
  loopWithLeadIn(
    'rilouClaps',
    16,
    4,
    rilou({ poses: { 0: {}, 4: apart, 9: together, 15: apart }, eyes: { 0: 'laughing' }, mouth: { 0: 'clapping' } }),
  ),
);

/** Her near hand stays close to her head, clear of Jas. */
const armsUp = (higher: number): Pose => ({
  lean: -5,
  stretch: 0.97 + 0.13 * higher,
  tilt: 2 + 6 * higher,
  shoulders: 10 * higher,
  right: [90 + 8 * higher, 4 - 28 * higher, 174, 'open'],
  left: [99 + 4 * higher, 10 - 35 * higher, 158, 'open'],
});

// Three passes of 15 frames make the 45 of the cheer, so these numbers must change together. Her
// arms are highest on 8, 22 and 36. The crouch on 3 prepares the first stretch, and the key on 40
// brings her hands down in front of her before she rests on the last frame, 44.
timedLoop(
  'baby34sitting_normalhurry',
  15,
  playedOnce(
    'rilouCheers',
    45,
    rilou({
      poses: {
        0: {},
        3: { stretch: 0.96, right: [56, 84, 90], left: [88, 76, 100] },
        8: armsUp(1),
        15: armsUp(0),
        22: armsUp(1),
        29: armsUp(0),
        36: armsUp(1),
        40: { right: [56, 76, 90], left: [90, 72, 100] },
        44: {},
      },
      eyes: { 0: 'laughing' },
      mouth: { 0: 'laughing' },
    }),
  ),
  passes(3, 'hurrayDone'),
);
