/** Rilou on the rug while she waits: with her clay turtle, with her hands in her lap, with her test paper. Every clip goes round. */
import { type ClipName, clip, moving, part } from '../../../library/index.ts';
import { caring } from '../../shared/concern.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { receiving } from '../../shared/receiving.ts';
import { type Acting, acrossHer, held, heldInOne, type Look, type Pose, rilou, withPaper, withTurtle } from './figure.ts';

/** Her pose for each depth of breath, from 0 to 1. */
interface Mood extends Pick<Acting, 'mouth' | 'things'> {
  frames: number;
  pose(breath: number): Pose;
  /** if she doesn't just breathe in and out */
  breaths?: Track<number>;
}

const calm: Mood = {
  frames: 24,
  pose: (breath) => ({ stretch: 1 + 0.012 * breath, lean: 0.6 * breath, tilt: 2 * breath }),
  mouth: { 0: 'smiling' },
};
const attentive: Mood = { ...calm, pose: (breath) => ({ ...calm.pose(breath), tilt: 3 + 2 * breath }) };
const curious: Mood = {
  frames: 28,
  pose: (breath) => ({ stretch: 1 + 0.02 * breath, lean: -breath, tilt: 1.5 * breath }),
  mouth: { 0: 'open' },
};

/** Her head between her shoulders, she rocks and wrings her hands. */
const worried: Mood = {
  frames: 28,
  pose: (breath) => ({
    lean: 4 * breath - 2,
    stretch: 0.98,
    duck: 5,
    tilt: -4 + 5 * breath,
    shoulders: 6,
    right: [6 + 7 * breath, 84 - 3 * breath, 14 * breath - 128],
    left: [52 - 7 * breath, 86 + 2 * breath, 215],
  }),
  mouth: { 0: 'sad' },
};

/** A tear runs down the cheek that her fist leaves free. */
clip('rilouRunningTear', {
  frames: 38,
  layers: moving(part('sobingdrop_1', 0, 0, { scale: 0.2 }), {
    8: { y: 6, scale: [0.5, 1] },
    24: { x: 9, y: 36, ease: -1 },
    30: { y: 62, alpha: 0 },
  }),
});

/** Two catches of breath and a sigh, a fist at her eye. */
const crying: Mood = {
  frames: 19,
  breaths: { 0: 0, 3: 0.7, 5: 0.4, 8: 1, 18: 0 },
  pose: (breath) => ({
    lean: 3 * breath - 3,
    stretch: 0.96 + 0.06 * breath,
    duck: 5,
    tilt: -6 + 5 * breath,
    shoulders: 2 + 6 * breath,
    right: [36 + 10 * breath, 16 - 9 * breath, 14 * breath - 150, 'closed'],
  }),
  mouth: { 0: 'sad' },
  things: { tear: { shows: part('rilouRunningTear', -64, -24), on: 'head', behind: 'mouth' } },
};

function waits(name: ClipName, mood: Mood, eyes: Look, hands: Pose = {}, more: Partial<Acting> = {}): void {
  const { frames, pose, breaths = { 0: 0, [Math.floor((frames - 1) / 2)]: 1, [frames - 1]: 0 }, mouth, things } = mood;
  clip(name, {
    frames,
    layers: rilou({
      ...more,
      poses: mapTrack(breaths, (breath) => ({ ...pose(breath), ...hands })),
      eyes: { 0: eyes },
      mouth,
      things: { ...things, ...more.things },
    }),
  });
}

/** Her hands are drawn into her body. */
const drawn = (body: ClipName): Partial<Acting> => ({ pieces: { body: part(body) }, armsDrawnIn: ['left', 'right'] });
/** Her right hand is free for her eye. */
const inLeft = ({ left }: Pose): Pose => ({ left });

waits('baby34sitting_normalcopy', calm, 'atUs', withTurtle(), { things: held.turtle });
waits('baby34sittingtensewacthcopy', worried, 'tense', withTurtle(), drawn('Symbol1_1'));
waits('baby34sittingsobbingcopy', crying, 'sobbing', inLeft(withTurtle()), { things: heldInOne.turtle });

waits('baby34sitting_normal', calm, 'ahead');
waits('baby34sitting_normal_lookteacher2', attentive, 'atTeacher');
waits('rilouWatchingWheel', { ...calm, pose: (breath) => ({ ...calm.pose(breath), tilt: 2 * breath - 5 }) }, 'down');
waits('baby34sittingwacth', curious, 'watching', {}, drawn('Symbol3copy5'));
waits('baby34sittingtensewacth', worried, 'tense', {}, { inFront: acrossHer });
waits('baby34sittingsobbing', crying, 'sobbing');

const ready: Acting = {
  poses: { 0: { ...attentive.pose(0), ...withPaper() } },
  eyes: { 0: 'atTeacher' },
  mouth: attentive.mouth,
};
receiving('rilouTakesPaper', rilou(ready), 'baby34sitting_normal_withpaper');
waits('baby34sitting_normal_withpaper', attentive, 'atTeacher', withPaper(), { things: held.paper });
waits('baby34sitting_normal_withpapercopy', calm, 'ahead', withPaper(), { things: held.paper });
waits('baby34sitting_normal_withpaper_02', { ...worried, frames: 24 }, 'tense', withPaper(), { things: held.paper });
waits('baby34sitting_sob_withpaper_', crying, 'sobbing', inLeft(withPaper()), { things: heldInOne.paper });

const concerned: Mood = { ...attentive, mouth: { 0: 'soft' } };
waits('rilouCaresForJasInClass', concerned, 'concernedBehind');
waits('rilouCaresForLiamInClass', concerned, 'concernedAhead');
waits('rilouCaresWithTurtle', concerned, 'concernedAhead', withTurtle(), { things: held.turtle });
const concern = { jas2: 'rilouCaresForJasInClass', liam2: 'rilouCaresForLiamInClass' } as const;
caring('rilouAtRest', 'baby34sitting_normal', concern);
caring('rilouListens', 'baby34sitting_normal_lookteacher2', concern);
caring('rilouAtRestWithTurtle', 'baby34sitting_normalcopy', 'rilouCaresWithTurtle');
