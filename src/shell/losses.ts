import { alphaAtOrigin } from '../stage/canvas.ts';
import type { Stage } from '../stage/stage.ts';
import { wait } from './clock.ts';
import { decodeSurely } from './decode-surely.ts';
import type { Pictures } from './pictures.ts';
import type { Sounds } from './sound.ts';

const opaquePixel = () => decodeSurely(() => createImageBitmap(new ImageData(new Uint8ClampedArray([0, 0, 0, 255]), 1, 1)));

/**
 * While the game is in the background, an iPhone may take its pictures or its sound away, and no event tells. Emptied bitmaps
 * are known by one that was an opaque pixel.
 */
export async function makeUpForLosses(stage: Stage, pictures: Pictures, sounds: Sounds): Promise<never> {
  let pixel = await opaquePixel();
  for (;;) {
    await wait(1000);
    sounds.restartIfStuck();
    if (alphaAtOrigin((context) => context.drawImage(pixel, 0, 0, 1, 1)) > 0) continue;
    pictures.decodeAnew();
    stage.paintAnew();
    pixel = await opaquePixel();
  }
}
