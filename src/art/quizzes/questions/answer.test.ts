/*
 * Checks both question panels: each picture seen at a `quest` label must be found again at the
 * matching `ans` label, with the same symbol and the same rounded edges. An answer may show more
 * besides, such as the animal.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { boxOf, seenIn, symbolOf } from '../../../../tools/player/seen.ts';
import { Clip } from '../../../stage/clip.ts';

beforeAll(() => loadScene('quizzes'));

test.each(['foodtestpanal', 'fdfgrakitobg'])('whatever a question of %s shows stays in its place as the animal comes', (name) => {
  const { thing: panel, wait } = playAlone(name);
  const picturesAt = (label: string) => {
    panel.goTo(label);
    // An answer in `foodtestpanal` starts to play on its first frame; stopped here, it is measured
    // before its view widens.
    panel.stop();
    wait(1);
    const pictures = seenIn(panel).filter((thing) => !(thing instanceof Clip) && symbolOf(thing));
    return pictures.map((picture) => {
      const { left, top, right, bottom } = boxOf(picture);
      return [symbolOf(picture), ...[left, top, right, bottom].map(Math.round)].join(' ');
    });
  };
  const questions = Object.keys(panel.symbol.labels).filter((label) => label.startsWith('quest'));
  // Without any labels the loop below would check nothing and still pass.
  expect(questions).not.toEqual([]);
  for (const question of questions) {
    const asked = picturesAt(question);
    expect(picturesAt(question.replace('quest', 'ans'))).toEqual(expect.arrayContaining(asked));
  }
});
