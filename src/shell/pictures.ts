import { pictureSizes } from '../library/pictures.ts';
import { contextOf, newCanvas } from '../stage/canvas.ts';

/** While the game is made: a grey box with its id stands for a picture that nobody has drawn yet. */
function standIn(id: string, [width, height]: readonly [number, number]): CanvasImageSource {
  const canvas = newCanvas(width, height);
  const context = contextOf(canvas);
  context.fillStyle = 'rgba(150,150,160,0.6)';
  context.fillRect(0, 0, width, height);
  context.strokeRect(0.5, 0.5, width - 1, height - 1);
  context.fillStyle = '#222228';
  context.font = `${Math.max(8, Math.min(width / (id.length * 0.6), height * 0.6))}px sans-serif`;
  context.textAlign = 'center';
  context.textBaseline = 'middle';
  context.fillText(id, width / 2, height / 2);
  return canvas;
}

/** The loaded pictures by their ids, decoded, so that none has to be when it is first drawn. */
export class Pictures {
  private readonly images = new Map<string, CanvasImageSource>();

  async add(id: string, file: Blob): Promise<void> {
    this.images.set(id, await createImageBitmap(file));
  }

  /** A picture from another site, under its address. A site that doesn't offer it to other pages gives none. */
  async addFrom(address: string): Promise<{ id: string; width: number; height: number }> {
    const response = await fetch(address, { referrerPolicy: 'no-referrer' });
    const image = new Image();
    image.src = URL.createObjectURL(await response.blob());
    await image.decode();
    this.images.set(address, image);
    return { id: address, width: image.naturalWidth, height: image.naturalHeight };
  }

  readonly get = (id: string): CanvasImageSource | undefined => {
    const image = this.images.get(id);
    if (image || !import.meta.env.DEV || !(id in pictureSizes)) return image;
    const box = standIn(id, pictureSizes[id as keyof typeof pictureSizes]);
    this.images.set(id, box);
    return box;
  };
}
