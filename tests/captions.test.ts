/*
 * Draws the captions frame by frame off screen and checks that no letter comes too near the rim of
 * its bubble. For each frame the same caption is painted twice, once with only its words and once
 * with only the rest, and the two sets of pixels are compared. Wherever the first has ink, the
 * second must be opaque and bright some pixels further left, right, up and down. Faults are
 * gathered over all frames, so one run names each bad frame of a caption.
 */
import { createCanvas } from '@napi-rs/canvas';
import { beforeAll, expect, test } from 'vitest';
import { buildSymbol, type Clip } from '../src/stage/clip.ts';
import { Stage } from '../src/stage/stage.ts';
import { loadPictures } from '../tools/offscreen.ts';
import { loadScene } from './play-alone.ts';

const [width, height] = [1000, 380];
/** so much white stays between a letter and the bubble's rim */
const margin = 6;

/** Some of their frames hold a thought, or nothing. */
const atHome = ['texbrilou', 'texbrilou1', 'texbrilou1copy', 'texbmomcopy'];
const inClass = ['texb_teacher', 'texbrilou2', 'texb_Brumo'];
const inQuizzes = ['TESTTESTALLcopy', 'textbox_test_12', 'textbox_test_12liam', 'textbox_test_12_jas'];
const onTrip = [
  'texb_teacher3',
  'texb_teacher3copy',
  'texb_teacher3copy2',
  'texb_teacher3copy3',
  'texb_teachergood',
  'texb_teachergoodcopy',
  'texb_teachergood_animalzone',
  'texb_Differentanimalslivesindifferentplace',
  'texb_liam',
  'Therearedifferentkindsofanimals',
];

beforeAll(async () => {
  await loadScene('home');
  await loadScene('classroom');
  await loadScene('quizzes');
  await loadScene('trip');
});

test.each([...atHome, ...inClass, ...inQuizzes, ...onTrip])('every line of %s lies well inside its bubble', async (name) => {
  const stage = new Stage(await loadPictures(['_43', '_43_1', '_102_1', '_304', 'bubbleFarOff']), {});
  const caption = buildSymbol(stage.world, name) as Clip;
  stage.root.add(caption);
  stage.tick();
  const context = createCanvas(width, height).getContext('2d');
  /** The pixels of the words alone (0) or of the bubble alone (1). */
  const pixelsOf = (layer: number) => {
    // Whatever has a text belongs to layer 0, the rest to layer 1.
    for (const thing of caption.onShow) thing.visible = 'text' in thing === (layer === 0);
    context.reset();
    // Moves the caption's origin to (460, 180), as parts of it may lie left of or above it.
    stage.draw(context as unknown as CanvasRenderingContext2D, [1, 0, 0, 1, 460, 180]);
    return context.getImageData(0, 0, width, height).data;
  };
  // Offsets in bytes, four to a pixel: 24 back or on is 6 pixels sideways, 24000 is 6 rows.
  const around = [-margin, margin, -margin * width, margin * width].map((pixels) => pixels * 4);
  const faults: string[] = [];
  for (let frame = 0; frame < caption.symbol.length; frame++) {
    caption.goTo(frame);
    stage.tick();
    if (atHome.includes(name) && !caption.onShow.some((thing) => 'text' in thing)) continue;
    const [letters, bubble] = [pixelsOf(0), pixelsOf(1)];
    // Beyond the first or last row there is no byte, which counts as 0 and so not as paper.
    const isPaper = (red: number) => (bubble[red] ?? 0) > 225 && bubble[red + 3] === 255;
    // an edge that covers less than a tenth of a pixel isn't seen
    const ink: number[] = [];
    for (let red = 0; red < letters.length; red += 4) if ((letters[red + 3] ?? 0) > 25) ink.push(red);
    if (ink.length === 0) faults.push(`${frame} says nothing`);
    // With no ink this holds by itself, so an empty frame is reported once, not twice.
    if (!ink.every((red) => around.every((step) => isPaper(red + step)))) faults.push(`${frame} touches the rim`);
  }
  expect(faults).toEqual([]);
});
