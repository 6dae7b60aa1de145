/** The two close-ups through the binoculars. */
import { backToFront, clip, type Layer, type Layers, standStill } from '../../../library/index.ts';
import { carriedBy } from '../../shared/driven.ts';
import { lineScripts } from '../../shared/scripts.ts';
import { hippoFrames } from './hippo.ts';
import { lenses } from './lenses.ts';
import { river } from './river.ts';
import { leopardFrames, slope } from './slope.ts';

/** A view that is laid out on the stage, for a screen whose origin the rules put at a point of it. */
const seenFrom = (x: number, y: number, overlay: Layers, view: Layers): Layer =>
  carriedBy(backToFront(view, overlay), () => [1, 0, 0, 1, -x, -y]);

/** Liam sees a leopard. */
clip('LiamZoomScreen', {
  frames: leopardFrames,
  layers: seenFrom(814.8, 10.2, lenses('bin_patch', leopardFrames), slope),
  scripts: { 0: standStill, ...lineScripts(leopardFrames, ['leopardLSound', 52], 'sawLeopard') },
});

/** Rilou sees a hippo. */
clip('RilouZoomScreen', {
  frames: hippoFrames,
  layers: seenFrom(-91.8, -45.75, lenses('patchmask', hippoFrames), river),
  scripts: { 0: standStill, ...lineScripts(hippoFrames, ['hippoHSound', 53], 'sawHippo') },
});
