/** Jas's eyes and mouths on the trip. The eyes are drawn looking to the left; they are mirrored as she turns her head. */
import {
  type ClipName,
  clip,
  masked,
  maskShape,
  moving,
  type Pair,
  part,
  poses,
  rectangle,
  still,
  switching,
} from '../../../library/index.ts';
import { eyes, irises } from '../../cast/jas/eyes.ts';
import { eyesAt, mouthAt, jas as onHerFeet } from '../../cast/jas/person.ts';
import { actor } from '../../cast/rig/actor.ts';
import { surprised } from '../../shared/gestures.ts';
import { lipSync, openOrRound } from '../../shared/lip-sync.ts';

const onTrip = true;
const looking = (at: Pair) => irises(at, 'Symbol1copy3');

/** Her eyes, looking so far from ahead. */
const lookingAt = (name: ClipName, at: Pair, worried = false) => eyesAt(eyes(name, looking(at), { onTrip, worried }));

// She looks about: both irises as one thing, there and back.
for (const name of ['Tween12', 'Tween13'] as const) clip(name, { layers: looking([0, 0]) });
const there = moving(part('Tween12', 2.5, -0.5), { 16: still, 21: { x: -3.5 } });
const back = moving(part('Tween13', -3.5, -0.5), { 44: still, 49: { x: 2.5 } });
eyes('jaseye01_WATCH', switching({ 0: there, 25: back }), { onTrip });

eyes('jaseye01_tence', looking([0, -0.2]), { onTrip, worried: true });
eyes('jaseye01_sobbing', looking([0, -0.2]), {
  onTrip,
  worried: true,
  tears: [
    part('jasRunningTear', -23, 23, { scale: 1.2 }),
    part('sobingdrop', -21, 20, { scale: 0.55 }),
    part('sobingdrop', 19, 18.5, { scale: 0.66, flip: true }),
  ],
});

/** One eye at the viewfinder, the other screwed up. */
clip('jasWinkingEyes', {
  layers: [
    masked(maskShape(rectangle(-50, -30, 48, 60)), part('jaseye01_giraf', 0, 0, { pose: 0 })),
    masked(maskShape(rectangle(-2, -30, 52, 60)), part('jasLaughingEyes')),
  ],
});

/** She gasps. */
poses('leaps34copy', 14, { 4: part('_446', -12.6, -8, { scale: 0.2 }) });

const [nearlyShut, wide] = [part('_133', -11.1, -4.8, { scale: 0.198 }), part('_134', -13.2, -6.8, { scale: [0.19, 0.22] })];
/** Her talking mouth. */
clip('j_lip_diloge', {
  frames: 22,
  layers: switching({
    0: nearlyShut,
    5: wide,
    10: nearlyShut,
    15: wide,
    20: nearlyShut,
    21: part('_135', -6.4, -5.5, { scale: [0.34, 0.26] }),
  }),
});

surprised('jasAmazedMouth', part('j_lip_diloge', 0, 0, { pose: 21 }));

/** Her layers on the trip, front to back. */
export const jas = actor({
  ...onHerFeet,
  eyes: {
    ...onHerFeet.eyes,
    atUs: lookingAt('jaseye01_leftcopy', [0.6, -0.5]),
    across: lookingAt('jaseye_lookelephant', [-3.4, -0.3]),
    aside: lookingAt('jaseye01_left', [-2.6, -0.8]),
    high: lookingAt('jaseye01_03', [-3.4, -1]),
    higher: lookingAt('jaseye01_giraf', [-3.2, -1.6]),
    up: lookingAt('jaseye01_lookup', [-2.6, -2.4]),
    down: lookingAt('jaseye01_lookteacher01', [-2.6, 1.6]),
    low: lookingAt('jaseye01_rilou', [-2.4, 2.8]),
    roaming: eyesAt('jaseye01_WATCH'),
    worried: eyesAt('jaseye01_tence'),
    concerned: lookingAt('jasConcerned', [-3.4, -0.3], true),
    concernedLow: lookingAt('jasConcernedLow', [-2.4, 2.8], true),
    sobbing: eyesAt('jaseye01_sobbing'),
    winking: eyesAt('jasWinkingEyes'),
  },
  mouths: {
    ...onHerFeet.mouths,
    smiling: mouthAt('j_lip'),
    grinning: mouthAt('j_lip_diloge', 0),
    open: mouthAt('j_lip_diloge', 5),
    round: mouthAt('jasAmazedMouth', 0),
    gasping: mouthAt('leaps34copy', 4),
    sad: mouthAt('j_lip_sad'),
  },
});

export type Acting = Parameters<typeof jas>[0];

/** Her mouth through a line, whether it is heard or not. */
export const speaking = (timing: string, start: number) =>
  lipSync(timing, start, { '.': 'smiling', ...openOrRound('open', 'round') } as const);
