/** What the teacher says on the trip, and where it is shown. */
import { type ClipName, clip, type Layer, type Part } from '../../../library/index.ts';
import { bubbleAt, speech } from '../../shared/bubbles/speech.ts';
import { caption } from '../../shared/motions.ts';

const says = speech('textbox', 36);
const twoLines = (text: string, width: number) => says(text, width, 1.16);
const threeLines = (text: string, width: number) => says(text, width, 1.6);

// the riddles, and the closing question
for (const name of ['texb_teacher3', 'texb_teacher3copy'] as const) {
  clip(name, { layers: threeLines('Who am I|with my mouth|full of leaves?', 1.3) });
}
clip('texb_teacher3copy2', { layers: twoLines('What do we know|about animals now?', 1.66) });

clip('texb_teachergood', { layers: says('Good', 0.6, 0.8) });

clip('texb_teachergoodcopy', {
  pages: [
    ['', twoLines('Well done!|You did it!', 0.98)],
    ['', twoLines('Hold tight!|The safari begins!', 1.5)],
  ],
});

clip('texb_teachergood_animalzone', {
  pages: [
    ['elephant', twoLines('Here we are in|elephant land!', 1.26)],
    ['giraffe', twoLines('Here we are in the|land of the giraffes!', 1.7)],
    ['frog', twoLines('We are in|frog land!', 0.94)],
    ['monkey', twoLines('We are in|monkey land!', 1.14)],
    ['', twoLines('Look up!|There it flies!', 1.14)],
  ],
  scripts: { 0: (captions) => captions.stop() },
});

/** Her caption comes at the one frame, and is full at the other, when she begins to speak. */
export const comesAt = 11;
export const speaksAt = 17;

/** Her caption while it is small, by its tail: beside her head, above her hand and clear of Liam. */
export const bubble = (captions: ClipName, line?: number, x = 62, y = -104): Part => bubbleAt(captions, x, y, 0.05, line);

/** At a gate it lies below the sign, and beyond her hand. */
export const belowSign = (captions: ClipName, line: number): Part => bubble(captions, line, 100, -22);

/** It pops up, and begins to shrink at a frame. */
export const captioned = (text: Part, goes: number): Layer =>
  caption(text, [comesAt, speaksAt, goes, goes + 6], { x: text.transform.x + 16, y: text.transform.y - 8, scale: 0.82 });
