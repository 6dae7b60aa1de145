/** Jas says a line. */
import { type ClipName, clip, type Pair } from '../../../library/index.ts';
import type { Cue } from '../../shared/lip-sync.ts';
import { type CaptionTiming, caption, inTurn } from '../../shared/motions.ts';
import { type Ending, lineScripts } from '../../shared/scripts.ts';
import { girlsSay, greeting } from '../captions/lines.ts';
import { type Acting, inLap, seated } from './figure.ts';
import { saying } from './looks.ts';

/** The caption of one of her lines. Its tail is beside her hair, on the side where nobody sits. */
export const captioned = (line: keyof typeof girlsSay, timing: CaptionTiming, [x, y]: Pair = [14, -122]) =>
  caption(girlsSay[line].at(x, y, { scale: 0.14 }), timing, { scale: 0.55 });

/** What her hands do from frame 19 to the frame at which she is done. */
type Gesture = (done: number) => Partial<Acting>;

/** She points at the animal that the teacher shows. */
const pointing: Gesture = (done) => ({
  left: {
    8: inLap.left,
    13: [50, 45, 70, 'pointing'],
    20: [68, 1, 132, 'pointing'],
    25: [71, -7, 136, 'pointing'],
    [done]: [69, -2, 134, 'pointing'],
    [done + 9]: [48, 49, 60],
    [done + 16]: inLap.left,
  },
});

/** She waves her free hand. */
const waving: Gesture = (done) => ({
  shoulders: { 10: 0, 19: [0, 6], [done]: [0, 6], [done + 12]: 0 },
  right: {
    6: inLap.right,
    12: [52, 55, 55, 'open'],
    19: [78, -23, 160, 'open', 1.2],
    ...inTurn(19, Math.floor((done - 19) / 6), 6, [84, -14, 126, 'open', 1.2] as const, [75, -29, 166, 'open', 1.2] as const),
    [done + 9]: [50, 55, 45],
    [done + 16]: inLap.right,
  },
});

interface Line {
  frames: number;
  line: keyof typeof girlsSay;
  gesture: Gesture;
  says: Cue;
  /** none in the chorus, which Rilou's clip starts and ends */
  ends?: Ending;
  /** where its tail ends, if not beside her hair */
  tail?: Pair;
}

/** She takes a breath, straightens up, says it, and settles again. */
function speaks(name: ClipName, { frames, line, gesture, says, ends, tail }: Line): void {
  const [done, last] = [frames - 20, frames - 1];
  clip(name, {
    frames,
    layers: [
      captioned(line, [13, 19, done, done + 5], tail),
      seated({
        ...gesture(done),
        eyes: { 0: 'atTeacher' },
        mouth: { 0: 'shut', ...saying(says) },
        body: {
          10: { lean: 1.5, stretch: 0.97 },
          20: { lean: -4, stretch: 1.04 },
          [done]: { lean: -3, stretch: 1.02 },
          [done + 10]: { stretch: 0.98 },
          [last]: {},
        },
        head: { 11: { tilt: -4 }, 22: { tilt: 8 }, 28: { tilt: 4 }, [done]: { tilt: 6 }, [done + 11]: { tilt: -2 }, [last]: {} },
      }),
    ],
    scripts: ends ? lineScripts(frames, says, ends) : {},
  });
}

const answer = { gesture: pointing, ends: 'jasSaidAnimal' } as const;
speaks('zorvanormalsittingSheep', { ...answer, frames: 73, line: 'sheep', says: ['jasSheepSound', 23] });
speaks('zorvanormalsittingtiger', { ...answer, frames: 63, line: 'tiger', says: ['jasTigerSound', 23] });
speaks('zorvanormalsittingrabbit', { ...answer, frames: 72, line: 'rabbit', says: ['jasRabbitSound', 23] });
speaks('zorvanormalsittingok', { frames: 63, line: 'ok', gesture: waving, says: ['jasOKSound', 23], ends: 'jasOK' });
speaks('zorvanormalsittinggoodmor', {
  frames: 73,
  line: 'goodMorning',
  tail: [43, -75],
  gesture: waving,
  says: greeting,
});
