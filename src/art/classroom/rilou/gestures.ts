/** Rilou on the rug thinks, puts up her hand, prays, laughs, claps and cheers. */
import { type ClipName, clip, type Pair, part } from '../../../library/index.ts';
import { floatingHearts } from '../../cast/rilou/hearts.ts';
import { idleEyes, lipsOfTheirOwn } from '../../cast/rilou-side/expression.ts';
import { type Pose, seated } from '../../cast/rilou-side/seated.ts';
import { loopWithLeadIn, playedOnce, timedLoop } from '../../shared/gestures.ts';
import { phrases } from '../../shared/lip-sync.ts';
import { again } from '../../shared/motions.ts';
import { passes } from '../../shared/scripts.ts';
import { voices } from '../../shared/voices.ts';
import { HAND, handUp, MOUTH, pondering } from './figure.ts';
import { atTeacher, glad, sideways } from './looks.ts';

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
    3: { lean: 2, stretch: 0.97, far: [-70, 66, 110] },
    8: handUp(1),
    15: handUp(),
    23: handUp(1),
  } as const;
  timedLoop(name, 15, loopWithLeadIn(inner, 24, 8, seated(poses, { eyes: atTeacher, mouth })));
}

raisesHand('baby34sitting_Raise', 'rilouKnowsIt', pondering(0.5), MOUTH.eager);
raisesHand('baby34sitting_Raisecopy', 'rilouKnowsItLaughing', {}, MOUTH.overjoyed);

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
  near: [-27, 73 - breath, 165, HAND.praying],
  far: [-33, 74 - breath, 165],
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

const shaking = { 0: {}, 6: { lean: -3, stretch: 1.025, chin: 6 }, 12: {} };

clip('baby34sittingHappy', { frames: 13, layers: seated(shaking, { body: 'Symbol3copy5', eyes: glad, mouth: MOUTH.laughing }) });

floatingHearts('Heart01', 'Mc_Baloon11_1', '_74');

/** Her last laugh in class: hearts float off on both sides of her face. */
clip('baby34sittinglaugh', {
  frames: 13,
  layers: [
    part('Heart01', -92, 0, { scale: 0.85, turn: 14 }),
    part('Heart01', -84, 34, { scale: 0.6, turn: -26 }),
    part('Heart01', 92, -6, { scale: 0.85, turn: -14, flip: true }),
    part('Heart01', 70, 26, { scale: 0.55, turn: 16, flip: true }),
    seated(shaking, { body: 'Symbol3copy5', mouth: MOUTH.laughing }),
  ],
});

const apart: Pose = { near: [4, 78, 165, HAND.palm], far: [-74, 70, 140, HAND.clapping] };
const together: Pose = {
  lean: 1.5,
  stretch: 1.015,
  chin: 4,
  near: [-31, 70, 155, HAND.palm],
  far: [-46, 72, 178, HAND.clapping],
};

timedLoop(
  'baby34sittingclapwidoutstar',
  11,
  loopWithLeadIn('rilouClaps', 16, 4, seated({ 0: {}, 4: apart, 9: together, 15: apart }, { mouth: MOUTH.laughing })),
);

const armsUp = (higher: number): Pose => ({
  lean: -3 * higher,
  stretch: 0.98 + 0.1 * higher,
  chin: 7 * higher,
  near: [80 + 16 * higher, 44 - 42 * higher, -155 + 10 * higher, HAND.spread],
  far: [-78 - 10 * higher, 44 - 42 * higher, 150 - 5 * higher, HAND.open],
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
        3: { stretch: 0.96, near: [62, 88, -70], far: [-72, 76, 100] },
        8: armsUp(1),
        15: armsUp(0),
        22: armsUp(1),
        29: armsUp(0),
        36: armsUp(1),
        40: { near: [66, 80, -70], far: [-74, 72, 100] },
        44: {},
      },
      { mouth: MOUTH.overjoyed },
    ),
  ),
  passes(3, 'hurrayDone'),
);
