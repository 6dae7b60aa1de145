/** What the teacher says on the trip, and where it is shown. */
import { clip, type Layer, type Part } from '../../../library/index.ts';
import { bubble, captions, speech } from '../../shared/bubbles/speech.ts';
import { caption } from '../../shared/motions.ts';

const says = speech('textbox', 36);
const twoLines = (text: string, width: number) => says(text, width, 1.16);
const threeLines = (text: string, width: number) => says(text, width, 1.6);

const riddle = threeLines('Who am I|with my mouth|full of leaves?', 1.3);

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

const lines = {
  ...captions('texb_teacher3', { whoAmI: riddle }),
  ...captions('texb_teacher3copy', { whoAmI2: riddle }),
  ...captions('texb_teacher3copy2', { whatDoWeKnow: twoLines('What do we know|about animals now?', 1.66) }),
  ...captions('texb_teachergood', { good: says('Good', 0.6, 0.8) }),
  ...captions('texb_teachergoodcopy', {
    wellDone: twoLines('Well done!|You did it!', 0.98),
    holdTight: twoLines('Hold tight!|The safari begins!', 1.5),
  }),
  /** a script chooses the land */
  hereWeAre: bubble('texb_teachergood_animalzone'),
};

/** Her caption comes at the one frame, and is full at the other, when she begins to speak. */
export const comesAt = 11;
export const speaksAt = 17;

/** Her caption while it is small, by its tail: beside her head, above her hand and clear of Liam. */
export const small = (line: keyof typeof lines, x = 62, y = -104): Part => lines[line].at(x, y, { scale: 0.05 });

/** At a gate it lies below the sign, and beyond her hand. */
export const belowSign = (line: keyof typeof lines): Part => small(line, 100, -22);

/** It pops up, and begins to shrink at a frame. */
export const captioned = (text: Part, goes: number): Layer =>
  caption(text, [comesAt, speaksAt, goes, goes + 6], { x: text.transform.x + 16, y: text.transform.y - 8, scale: 0.82 });
