/** The bubbles in which a child's question grows, waits while she asks, and shrinks again. At frame 0 they are closed. */
import { type ClipName, clip, moving, named, type Pair, part, rest, still } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';

const close = (bubble: { goTo(frame: number): void }) => bubble.goTo(0);

/** Odd one out. */
clip('texttest_expall_step2', {
  frames: 32,
  labels: { play1: 26, b1: 27 },
  layers: named({
    quest_text: moving(part('TESTTESTALLcopy', -15.1, -120.8, { scale: 0.169, alpha: 0 }), {
      10: { y: -209.2, scale: 1, alpha: 1 },
      26: still,
      31: rest,
    }),
  }),
  scripts: { 0: finish(), 25: finish(), 31: close },
});

/** Drag the answer. */
function questionBubble(name: ClipName & `questionapper${string}`, captions: ClipName, [x, y]: Pair): void {
  clip(name, {
    frames: 26,
    labels: { play2: 19, b1: 20 },
    layers: named({
      quest_text: moving(part(captions, x, y + 54, { scale: 0.225, flip: true, alpha: 0 }), {
        9: { y, scale: 0.96, alpha: 1 },
        19: still,
        25: rest,
      }),
    }),
    scripts: { 0: finish(), 18: finish(), 25: close },
  });
}

questionBubble('questionapper_02', 'textbox_test_12', [3.4, 1.3]);
questionBubble('questionapper', 'textbox_test_12liam', [7.5, 30.7]);
questionBubble('questionapper_jasmine_step2', 'textbox_test_12_jas', [3.4, 1.3]);
