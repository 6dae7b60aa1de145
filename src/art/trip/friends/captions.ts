/** What Jas and Liam say on the trip. Rilou shares the goodbye, and her wish to see the leopard is here too. */
import { type Layer, type Pair, shape, words } from '../../../library/index.ts';
import { captions, speech, tail } from '../../shared/bubbles/speech.ts';
import type { LocalSpace } from '../../shared/coordinates.ts';
import { type CaptionTiming, caption } from '../../shared/motions.ts';

const says = speech('textbox', 28);
const calls = speech('textbox', 36);

/** A bubble that hangs low at its speaker's left, for when there are faces all round her. */
const below = (text: string) => [
  words(text, tail[0] - 178, tail[1] + 72, { size: 26 }),
  shape(
    'M0 0Q-6 42-32 68C-28 108-80 116-178 116S-326 112-326 73C-326 35-280 31-178 31Q-84 31-54 44Q-20 32 0 0Z',
    { fill: '#FFFFFF', stroke: { colour: '#A9ADE7', width: 4.5 } },
    ...tail,
  ),
];

export const friendsSay = {
  ...captions('texb_Differentanimalslivesindifferentplace', {
    someInTrees: says('Some live in trees,|some live in water,|some in the sand.', 1.32, 1.42),
    eagle: says('Look, there’s|an eagle!', 1, 1.02),
    monkey: calls('A monkey!', 0.95, 0.76),
    takePhoto: below('Teacher, please|take a photo of us!'),
    bye: calls('Bye', 0.48, 0.66),
    where: says('Where? Where?|I want to look at it, too!|Please, Liam!', 1.52, 1.42),
  }),
  ...captions('texb_liam', {
    elephant: calls('Elephant', 0.88, 0.76),
    leopard: says('I saw a leopard stroll|through the grass!', 1.42, 1.08),
  }),
  ...captions('Therearedifferentkindsofanimals', { soManyKinds: says('There are so many|kinds of animals!', 1.32, 1.06) }),
};

/** The size of a caption on the stage. */
const size = 0.66;

/** A caption with the tip of its tail at a point of the stage, from where it opens to one side. */
export function captionAt(
  space: LocalSpace,
  line: keyof typeof friendsSay,
  tip: Pair,
  opens: 'left' | 'right',
  timing: CaptionTiming,
): Layer {
  const mirrored = space.point(1, 0)[0] < space.point(0, 0)[0];
  const small = friendsSay[line].at(...space.point(...tip), { scale: space.size(0.05) });
  return caption(small.by(0, 0, { flip: mirrored === (opens === 'right') }), timing, { scale: space.size(size) });
}
