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
  const blend = (mode: GlobalCompositeOperation, shareOf: (channel: 0 | 1 | 2) => number) => {
    context.globalCompositeOperation = mode;
    context.fillStyle = `rgb(${([0, 1, 2] as const).map((channel) => 255 * shareOf(channel))})`;
    context.fillRect(0, 0, width, height);
  };
  const added = (channel: 0 | 1 | 2) => (tint.add?.[channel] ?? 0) / 255;
  // burning subtracts, and also divides by its share
  const burnt = (channel: 0 | 1 | 2) => 1 / (1 + Math.max(0, -added(channel)));
  // colours would mix with what can be seen through: the edges are opaque until the last step
  for (let layer = 0; layer < 8; layer++) context.drawImage(image, 0, 0);
  blend('multiply', (channel) => tint.multiply[channel] * burnt(channel));
  blend('color-burn', burnt);
  blend('lighter', (channel) => Math.max(0, added(channel)));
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
