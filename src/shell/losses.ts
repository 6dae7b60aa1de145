import { alphaAtOrigin } from '../stage/canvas.ts';
import type { Stage } from '../stage/stage.ts';
import { wait } from './clock.ts';
import type { Pictures } from './pictures.ts';
import type { Sounds } from './sound.ts';

/** None if the browser refuses to make one. */
const opaquePixel = () => createImageBitmap(new ImageData(new Uint8ClampedArray([0, 0, 0, 255]), 1, 1)).catch(() => undefined);

/**
 * While the game is in the background, an iPhone may take its pictures or its sound away, and no event tells. Emptied bitmaps
 * are known by one that was an opaque pixel. Only a page that is seen gets them back: WebKit may refuse to decode for another one.
 */
export async function makeUpForLosses(stage: Stage, pictures: Pictures, sounds: Sounds): Promise<never> {
  let pixel = await opaquePixel();
  for (;;) {
    await wait(1000);
    if (document.hidden) continue;
    sounds.restartIfStuck();
    if (pixel && alphaAtOrigin((context) => context.drawImage(pixel as ImageBitmap, 0, 0, 1, 1)) > 0) continue;
    pixel = await opaquePixel();
    if (!pixel) continue;
    pictures.decodeAnew();
    stage.paintAnew();
  }
}
