/** Jas says a line. */
import { type ClipName, clip, rest, still } from '../../../library/index.ts';
import { saying } from '../../cast/jas/head.ts';
import { hand } from '../../cast/jas/rig.ts';
import { type Acting, acting } from '../../cast/jas/seated.ts';
import { bubbleAt } from '../../shared/bubbles/speech.ts';
import { type CaptionTiming, caption, inTurn } from '../../shared/motions.ts';
import { type Ending, lineScripts } from '../../shared/scripts.ts';
import { type Cue, greetingStarts } from '../../shared/voices.ts';
import { eager } from './looks.ts';

/** The caption of one of her lines. Its tail is beside her hair, on the side where nobody sits. */
export const captioned = (line: number, timing: CaptionTiming, scale = 0.55) =>
  caption(bubbleAt('texbrilou2', 23, -121, 0.14, line), timing, { scale });

/** What her hands do from frame 19 to the frame at which she is done. */
type Gesture = (done: number) => Pick<Acting, 'nearHand' | 'farHand' | 'nearUpperArm'>;

/** She points at the animal that the teacher shows. */
const pointing: Gesture = (done) => ({
  farHand: {
    8: still,
    13: { x: -44, y: 46, turn: 70, pose: hand.pointing },
    20: { x: -62, y: 2, turn: 132 },
    25: { x: -65, y: -6, turn: 136 },
    [done]: { x: -63, y: -1, turn: 134 },
    [done + 9]: { x: -42, y: 50, turn: 60, pose: hand.resting },
    [done + 16]: rest,
  },
});

/** She waves her free hand. */
const waving: Gesture = (done) => ({
  nearUpperArm: { 10: still, 19: { x: 33, y: 7 }, [done]: still, [done + 12]: rest },
  nearHand: {
    6: still,
    12: { x: 58, y: 56, turn: -55, pose: hand.open },
    19: { x: 84, y: -22, turn: -160, scale: 1.2 },
    ...inTurn(19, Math.floor((done - 19) / 6), 6, { x: 90, y: -13, turn: -126 }, { x: 81, y: -28, turn: -166 }),
    [done + 9]: { x: 56, y: 56, turn: -45, scale: 1, pose: hand.resting },
    [done + 16]: rest,
  },
});

interface Line {
  frames: number;
  /** its frame of the caption clip */
  line: number;
  gesture: Gesture;
  says: Cue<'jas'>;
  /** none in the chorus, which Rilou's clip starts and ends */
  ends?: Ending;
  /** smaller, where the usual size would reach the edge of the stage */
  captionScale?: number;
}

/** She takes a breath, straightens up, says it, and settles again. */
function speaks(name: ClipName, { frames, line, gesture, says, ends, captionScale }: Line): void {
  const [done, last] = [frames - 20, frames - 1];
  clip(name, {
    frames,
    layers: [
      captioned(line, [13, 19, done, done + 5], captionScale),
      acting(eager, {
        ...gesture(done),
        mouth: saying(says),
        body: {
          10: { turn: 1.5, scale: [1.01, 0.96] },
          20: { turn: -4, scale: [1, 1.04] },
          [done]: { turn: -3, scale: [1, 1.02] },
          [done + 10]: { turn: 0.5, scale: [1, 0.98] },
          [last]: rest,
        },
        face: {
          11: { turn: -4.2 },
          22: { turn: 8 },
          28: { turn: 4 },
          [done]: { turn: 6 },
          [done + 11]: { turn: -2 },
          [last]: rest,
        },
      }),
    ],
    scripts: ends ? lineScripts(frames, says, ends) : {},
  });
}

const answer = { gesture: pointing, ends: 'jasSaidAnimal' } as const;
speaks('zorvanormalsittingSheep', { ...answer, frames: 73, line: 5, says: ['jasSheepSound', 23] });
speaks('zorvanormalsittingtiger', { ...answer, frames: 63, line: 9, says: ['jasTigerSound', 23] });
speaks('zorvanormalsittingrabbit', { ...answer, frames: 72, line: 13, says: ['jasRabbitSound', 23] });
speaks('zorvanormalsittingok', { frames: 63, line: 6, gesture: waving, says: ['jasOKSound', 23], ends: 'jasOK' });
speaks('zorvanormalsittinggoodmor', {
  frames: 73,
  line: 0,
  captionScale: 0.49,
  gesture: waving,
  says: ['kidsGoodMorningSound', greetingStarts],
});
