/** Rilou on the rug while she waits: with her clay turtle, with her hands in her lap, with her test paper. Every clip goes round. */
import { type ClipName, clip } from '../../../library/index.ts';
import { type Eyes, idleEyes } from '../../cast/rilou-side/expression.ts';
import { type Acting, type Pose, seated } from '../../cast/rilou-side/seated.ts';
import { MOUTH, paper, withPaper } from './figure.ts';
import { atTeacher, glad, sobbing, tense, uneasy, watching } from './looks.ts';

/** She sways from a pose to another and back; `lift` is how far her hands go with it. */
interface Mood {
  frames: number;
  from?: Pose;
  to: Pose;
  lift?: number;
  mouth: number;
}

const calm: Mood = { frames: 24, to: { stretch: 1.012, lean: -0.6, chin: 2 }, mouth: MOUTH.resting };
const attentive: Mood = { ...calm, from: { chin: 3 }, to: { ...calm.to, chin: 5 } };
const curious: Mood = { frames: 28, to: { stretch: 1.02, lean: 1, chin: 1.5 }, mouth: MOUTH.laughing };
const worried: Mood = { frames: 28, from: { duck: 2, chin: -2 }, to: { stretch: 1.012, duck: 2 }, mouth: MOUTH.unhappy };
const crying: Mood = {
  frames: 19,
  from: { lean: 2, stretch: 0.98, duck: 3, chin: -4 },
  to: { stretch: 1.02, duck: 4, chin: 1 },
  lift: 4,
  mouth: MOUTH.unhappy,
};

type Holding = Acting & { hands?: (up: number) => Pose };

const turtleInHand: Holding = { body: 'Symbol1_1' };
const handsInLap: Holding = { body: 'Symbol3copy5' };
const paperInHand: Holding = { thing: paper, gripped: true, hands: withPaper };

function waits(name: ClipName, { frames, from, to, lift = 1.5, mouth }: Mood, eyes: Eyes, { hands, ...acting }: Holding): void {
  const start = { ...from, ...hands?.(0) };
  const poses = { 0: start, [Math.floor((frames - 1) / 2)]: { ...to, ...hands?.(lift) }, [frames - 1]: start };
  clip(name, { frames, layers: seated(poses, { ...acting, eyes, mouth }) });
}

waits('baby34sitting_normalcopy', calm, glad, turtleInHand);
waits('baby34sittingtensewacthcopy', worried, tense, turtleInHand);
waits('baby34sittingsobbingcopy', crying, sobbing, turtleInHand);

waits('baby34sitting_normal', calm, idleEyes, handsInLap);
waits('baby34sitting_normal_lookteacher2', attentive, atTeacher, handsInLap);
waits('baby34sittingwacth', curious, watching, handsInLap);
waits('baby34sittingtensewacth', worried, tense, handsInLap);
waits('baby34sittingsobbing', crying, sobbing, handsInLap);

waits('baby34sitting_normal_withpaper', attentive, atTeacher, paperInHand);
waits('baby34sitting_normal_withpapercopy', calm, idleEyes, paperInHand);
waits('baby34sitting_normal_withpaper_02', { ...worried, frames: 24 }, uneasy, paperInHand);
waits('baby34sitting_sob_withpaper_', crying, sobbing, paperInHand);
