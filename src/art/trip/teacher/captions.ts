/** The words of the teacher's lines on the trip. */
import { clip } from '../../../library/index.ts';
import { speech } from '../../shared/bubbles/speech.ts';

const says = speech('textbox', 36);
const twoLines = (text: string, width: number) => says(text, width, 1.16);
const threeLines = (text: string, width: number) => says(text, width, 1.6);

// the riddles, and the closing question
for (const name of ['texb_teacher3', 'texb_teacher3copy'] as const) {
  clip(name, { layers: threeLines('Who am I|with my mouth|full of leaves?', 1.3) });
}
clip('texb_teacher3copy2', { layers: twoLines('What do we know|about animals now?', 1.6) });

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
    ['giraffe', twoLines('Here we are in the|land of the giraffes!', 1.64)],
    ['frog', twoLines('We are in|frog land!', 0.94)],
    ['monkey', twoLines('We are in|monkey land!', 1.14)],
    ['', twoLines('Look up!|There it flies!', 1.14)],
  ],
  scripts: { 0: (captions) => captions.stop() },
});
