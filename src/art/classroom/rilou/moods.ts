/** Rilou on the rug while she waits: with her clay turtle, with her hands in her lap, with her test paper. Every clip goes round. */
import { type ClipName, clip, moving, part } from '../../../library/index.ts';
import { type Eyes, idleEyes } from '../../cast/rilou-side/expression.ts';
import { glad } from '../../cast/rilou-side/looks.ts';
import { handStills, mouthStills } from '../../cast/rilou-side/rig.ts';
import { type Acting, type Pose, seated } from '../../cast/rilou-side/seated.ts';
import { mapTrack, type Track } from '../../shared/motions.ts';
import { paper, turtle, withPaper, withTurtle } from './figure.ts';
import { atTeacher, sobbing, tense, uneasy, watching } from './looks.ts';

/** Her pose for each depth of breath, from 0 to 1; `lift` is how far what she holds goes with it. */
interface Mood extends Pick<Acting, 'mouth' | 'mark'> {
  frames: number;
  pose(breath: number): Pose;
  /** if she doesn't just breathe in and out */
  breaths?: Track<number>;
  lift?: number;
}

const calm: Mood = {
  frames: 24,
  pose: (breath) => ({ stretch: 1 + 0.012 * breath, lean: -0.6 * breath, chin: 2 * breath }),
};
const attentive: Mood = { ...calm, pose: (breath) => ({ ...calm.pose(breath), chin: 3 + 2 * breath }) };
const curious: Mood = {
  frames: 28,
  pose: (breath) => ({ stretch: 1 + 0.02 * breath, lean: breath, chin: 1.5 * breath }),
  mouth: mouthStills.laughing,
};

/** Her head between her shoulders, she rocks and wrings her hands. */
const worried: Mood = {
  frames: 28,
  pose: (breath) => ({
    lean: 2 - 4 * breath,
    stretch: 0.98,
    duck: 5,
    chin: -4 + 5 * breath,
    shoulders: [6, 6],
    near: [6 + 7 * breath, 84 - 3 * breath, 128 - 14 * breath],
    far: [-52 + 7 * breath, 86 + 2 * breath, 215],
  }),
  mouth: mouthStills.unhappy,
};

/** A tear runs down the cheek that her fist leaves free. */
clip('rilouRunningTear', {
  frames: 38,
  layers: moving(
    { tear: part('sobingdrop_1', 0, 0, { scale: 0.2 }) },
    { tear: { 8: { y: 6, scale: [0.5, 1] }, 24: { x: 9, y: 36, ease: -1 }, 30: { y: 62, alpha: 0 } } },
  ),
});

/** Two catches of breath and a sigh, a fist at her eye. */
const crying: Mood = {
  frames: 19,
  breaths: { 0: 0, 3: 0.7, 5: 0.4, 8: 1, 18: 0 },
  pose: (breath) => ({
    lean: 3 - 3 * breath,
    stretch: 0.96 + 0.06 * breath,
    duck: 5,
    chin: -6 + 5 * breath,
    shoulders: [2 + 6 * breath, 2 + 6 * breath],
    near: [36 + 10 * breath, 16 - 9 * breath, 150 - 14 * breath, handStills.closed],
  }),
  lift: 5,
  mouth: mouthStills.unhappy,
  mark: part('rilouRunningTear', -64, -24),
};

type Holding = Acting & { hands?: (up: number) => Pose };

const turtleInHand: Holding = { thing: turtle, hands: (up) => withTurtle(undefined, 67 - up) };
const paperInHand: Holding = { thing: paper, hands: withPaper };
/** Her near hand is free for her eye. */
const inOneHand = ({ hands, ...holding }: Holding): Holding => ({
  ...holding,
  hands: (up) => ({ thing: hands?.(up).thing, far: hands?.(up).far, duck: 0 }),
});

function waits(name: ClipName, mood: Mood, eyes: Eyes, { hands, ...acting }: Holding = {}): void {
  const { frames, pose, breaths = { 0: 0, [Math.floor((frames - 1) / 2)]: 1, [frames - 1]: 0 }, lift = 1.5, ...face } = mood;
  const poses = mapTrack(breaths, (breath) => ({ ...pose(breath), ...hands?.(lift * breath) }));
  clip(name, { frames, layers: seated(poses, { ...acting, ...face, eyes }) });
}

waits('baby34sitting_normalcopy', calm, glad, turtleInHand);
waits('baby34sittingtensewacthcopy', worried, tense, { body: 'Symbol1_1' });
waits('baby34sittingsobbingcopy', crying, sobbing, inOneHand(turtleInHand));

waits('baby34sitting_normal', calm, idleEyes);
waits('baby34sitting_normal_lookteacher2', attentive, atTeacher);
waits('baby34sittingwacth', curious, watching, { body: 'Symbol3copy5' });
waits('baby34sittingtensewacth', worried, tense, { across: true });
waits('baby34sittingsobbing', crying, sobbing);

waits('baby34sitting_normal_withpaper', attentive, atTeacher, paperInHand);
waits('baby34sitting_normal_withpapercopy', calm, idleEyes, paperInHand);
waits('baby34sitting_normal_withpaper_02', { ...worried, frames: 24 }, uneasy, paperInHand);
waits('baby34sitting_sob_withpaper_', crying, sobbing, inOneHand(paperInHand));
