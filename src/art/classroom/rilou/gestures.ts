/** Rilou on the rug thinks, puts up her hand, prays, laughs, claps and cheers. */
import { type ClipName, clip, type Pair, part } from '../../../library/index.ts';
import { floatingHearts } from '../../cast/rilou/hearts.ts';
import { idleEyes, lipsOfTheirOwn } from '../../cast/rilou-side/expression.ts';
import { laughing, sideways } from '../../cast/rilou-side/looks.ts';
import { handStills, mouthStills } from '../../cast/rilou-side/rig.ts';
import { type Pose, seated } from '../../cast/rilou-side/seated.ts';
import { loopWithLeadIn, playedOnce, timedLoop } from '../../shared/gestures.ts';
import { phrases } from '../../shared/lip-sync.ts';
import { again, mapTrack, type Track } from '../../shared/motions.ts';
import { passes } from '../../shared/scripts.ts';
import { voices } from '../../shared/voices.ts';
import { handUp, pondering } from './figure.ts';
import { atTeacher } from './looks.ts';

/** What she thinks about is told by the label at which she stands, and so are the passes that it takes her. */
const thoughts = {
  think1: passes(3, 'think1Done_Step2'),
  think2: passes(3, 'think2Done'),
  thinkB: passes(5, 'thinkBDone'),
};

timedLoop(
  'baby34sitting_thinks',
  15,
  loopWithLeadIn('rilouPonders', 38, 7, seated({ 0: {}, 7: pondering(), 22: pondering(1), 37: pondering() }, { eyes: sideways })),
  (self, game) => thoughts[game.state.currentBaby?.currentLabel as keyof typeof thoughts]?.(self, game),
);

function raisesHand(name: ClipName, inner: ClipName, from: Pose, mouth: number): void {
  const poses = {
    0: from,
    3: { lean: 2, stretch: 0.97, far: [-88, 56, 125, handStills.spread] },
    8: handUp(1),
    15: handUp(),
    23: handUp(1),
  } as const;
  timedLoop(name, 15, loopWithLeadIn(inner, 24, 8, seated(poses, { eyes: atTeacher, mouth })));
}

raisesHand('baby34sitting_Raise', 'rilouKnowsIt', pondering(0.5), mouthStills.eager);
raisesHand('baby34sitting_Raisecopy', 'rilouKnowsItLaughing', {}, mouthStills.overjoyed);

/** Her mouth rests after its first three shapes: it is begun again before then. */
function inSyllables(from: number, until: number): Pair[] {
  return until - from > 12 ? [[from, from + 12], ...inSyllables(from + 12, until)] : [[from, until]];
}

lipsOfTheirOwn('rilouPrayingLips', 240, [
  'lipsingcopy2',
  phrases(voices.rilou.prayerSound).flatMap(([from, until]) => inSyllables(from, until)),
  0.72,
]);

const praying = (breath: number): Pose => ({
  lean: 2.5 - breath,
  stretch: 1 + 0.012 * breath,
  chin: -7 + 1.5 * breath,
  duck: 1,
  near: [-18, 90 - breath, 168, handStills.praying],
  far: [-28, 91 - breath, 168],
});

timedLoop(
  'Babystnd34prayer',
  24,
  playedOnce(
    'rilouPrays',
    240,
    seated(
      { 0: {}, ...again([8, 56, 104, 152], { 0: praying(0), 24: praying(1) }), 200: praying(0), 226: praying(1), 237: {} },
      { eyes: { 0: idleEyes, 5: 'shut', 229: idleEyes }, across: true, mouth: 'rilouPrayingLips' },
    ),
  ),
  passes(10, 'prayerDone'),
);

/** She bounces twice in a round, and rocks back once. */
const bouncing = (hands: (up: number) => Pose): Track<Pose> =>
  mapTrack<Pair, Pose>({ 0: [0, 0], 3: [1, 0.6], 6: [0.15, 1], 9: [1, 0.6], 12: [0, 0] }, ([up, back]) => ({
    lean: 1 - 6 * back,
    stretch: 0.96 + 0.1 * up,
    chin: 2 + 6 * back + 3 * up,
    shoulders: [4 * up, 4 * up],
    ...hands(up),
  }));
const overjoyed = { eyes: laughing, mouth: mouthStills.overjoyed, across: true };

/** She holds her belly. */
clip('baby34sittingHappy', {
  frames: 13,
  layers: seated(
    bouncing((up) => ({ near: [38, 102 - 8 * up, 88, handStills.open], far: [-56, 96 - 8 * up, -55] })),
    overjoyed,
  ),
});

floatingHearts('Heart01', 'Mc_Baloon11_1', '_74');

/** Her last laugh in class, her hands at her cheeks: hearts float off on both sides of her face. */
clip('baby34sittinglaugh', {
  frames: 13,
  layers: [
    part('Heart01', -104, -24, { scale: 0.85, turn: 14 }),
    part('Heart01', -112, 22, { scale: 0.6, turn: -26 }),
    part('Heart01', 84, -56, { scale: 0.85, turn: -14, flip: true }),
    part('Heart01', 76, 40, { scale: 0.55, turn: 16, flip: true }),
    seated(
      bouncing((up) => ({ near: [38, 30 - 15 * up, 198, handStills.open], far: [-62, 40 - 15 * up, 158, handStills.open] })),
      overjoyed,
    ),
  ],
});

const apart: Pose = { stretch: 0.98, near: [22, 80, 195, handStills.spread], far: [-92, 62, 145, handStills.spread] };
const together: Pose = {
  lean: 2,
  stretch: 1.04,
  chin: 6,
  near: [-36, 80, 152, handStills.open],
  far: [-58, 80, 172, handStills.open],
};

timedLoop(
  'baby34sittingclapwidoutstar',
  11,
  loopWithLeadIn(
    'rilouClaps',
    16,
    4,
    seated({ 0: {}, 4: apart, 9: together, 15: apart }, { eyes: laughing, mouth: mouthStills.laughing }),
  ),
);

/** Her near hand stays close to her head, clear of Jas. */
const armsUp = (higher: number): Pose => ({
  lean: 5,
  stretch: 0.97 + 0.13 * higher,
  chin: 2 + 6 * higher,
  shoulders: [10 * higher, 10 * higher],
  near: [76 + 4 * higher, 4 - 46 * higher, -174, handStills.spread],
  far: [-112 - 8 * higher, 10 - 54 * higher, 158, handStills.spread],
});

timedLoop(
  'baby34sitting_normalhurry',
  15,
  playedOnce(
    'rilouCheers',
    45,
    seated(
      {
        0: {},
        3: { stretch: 0.96, near: [56, 84, -90], far: [-88, 76, 100] },
        8: armsUp(1),
        15: armsUp(0),
        22: armsUp(1),
        29: armsUp(0),
        36: armsUp(1),
        40: { near: [56, 76, -90], far: [-90, 72, 100] },
        44: {},
      },
      { eyes: laughing, mouth: mouthStills.overjoyed },
    ),
  ),
  passes(3, 'hurrayDone'),
);
