import { contextOf, newCanvas } from './canvas.ts';

/** Multiplies and then shifts a picture's red, green and blue (0 to 255); made once a picture. */
export interface Tint {
  multiply: readonly [red: number, green: number, blue: number];
  add?: readonly [red: number, green: number, blue: number];
}

const tinted = new WeakMap<Tint, WeakMap<object, HTMLCanvasElement>>();

const shifted = ({ multiply, add }: Tint, channel: 0 | 1 | 2, value: number) =>
  Math.max(0, Math.min(255, Math.round(value * multiply[channel] + (add?.[channel] ?? 0))));

/** The picture in other colours; made at its first use. */
export function tintedPicture(image: CanvasImageSource, tint: Tint): CanvasImageSource {
  const pictures = tinted.get(tint) ?? new WeakMap<object, HTMLCanvasElement>();
  tinted.set(tint, pictures);
  const known = pictures.get(image);
  if (known) return known;
  const { width, height } = image as { width: number; height: number };
  const canvas = newCanvas(width, height);
  const context = contextOf(canvas, { willReadFrequently: true });
  const blend = (mode: GlobalCompositeOperation, shares: readonly number[]) => {
    context.globalCompositeOperation = mode;
    context.fillStyle = `rgb(${shares.map((share) => 255 * share)})`;
    context.fillRect(0, 0, width, height);
  };
  // colours would mix with what can be seen through: the edges are opaque until the last step
  for (let layer = 0; layer < 8; layer++) context.drawImage(image, 0, 0);
  // what is subtracted is burnt in, and burning with a share also divides by it
  const added = (tint.add ?? [0, 0, 0]).map((value) => value / 255);
  const burnt = added.map((share) => 1 / (1 + Math.max(0, -share)));
  blend(
    'multiply',
    tint.multiply.map((factor, channel) => factor * (burnt[channel] as number)),
  );
  blend('color-burn', burnt);
  blend(
    'lighter',
    added.map((share) => Math.max(0, share)),
  );
  context.globalCompositeOperation = 'destination-in';
  context.drawImage(image, 0, 0);
  pictures.set(image, canvas);
  return canvas;
}

/** The colour (#rrggbb, or any other form, which stays as it is) under a tint. */
export function tintedColour(colour: string, tint: Tint | undefined): string {
  if (!tint || !/^#[0-9a-f]{6}$/i.test(colour)) return colour;
  const value = Number.parseInt(colour.slice(1), 16);
  return `rgb(${shifted(tint, 0, value >> 16)},${shifted(tint, 1, (value >> 8) & 255)},${shifted(tint, 2, value & 255)})`;
}
