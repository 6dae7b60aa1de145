/** How a thing and its name are laid out on a tile. */
import { type Layers, maskShape, type Pair, type Part, part, words } from '../../../library/index.ts';

/**
 * What a card shows: its name, then its picture, front to back. The picture is placed in the units of an unscaled tile,
 * about the middle of its window, which is 125 wide and 138 high (120 on the squat tiles).
 */
export type Card = readonly [name: string, ...picture: Part[]];

/** The cards of a quiz: their names are in its rows, and their order is that of the pictures. */
export function cardList<Label extends string>(
  rows: Readonly<Record<Label, { name: string }>>,
  pictures: Readonly<Record<Label, readonly Part[]>>,
): Readonly<Record<Label, Card>> {
  const cards = {} as Record<Label, Card>;
  for (const label in pictures) cards[label] = [rows[label].name, ...pictures[label]];
  return cards;
}

/** The point of a tile that panels place it by, and how far below that the middles of its window and of its name band lie. */
const [middle, window, band] = [[68.7, 92], -15, 72] as const;

/** A thing's name, as it stands under its picture. */
export const nameAt = (name: string, x: number, y: number, size: number): Part => words(name, x, y, { size, colour: '#993300' });

/** A part of a group that is scaled and then put at a point. */
export function scaledTo(one: Part, x: number, y: number, scale: number): Part {
  const own = one.transform;
  return one.at(x + own.x * scale, y + own.y * scale, { scale: [own.scaleX * scale, own.scaleY * scale] });
}

/** The outline of a rectangle with round corners about its middle. */
export function roundedRectangle(width: number, height: number, radius: number): string {
  const [across, down] = [width - 2 * radius, height - 2 * radius];
  const corner = (x: number, y: number) => `a${radius} ${radius} 0 0 1 ${x * radius} ${y * radius}`;
  return `M${-across / 2} ${-height / 2}h${across}${corner(1, 1)}v${down}${corner(-1, 1)}h${-across}${corner(-1, -1)}v${-down}${corner(1, -1)}Z`;
}

export interface Tile {
  background: Part;
  /** a card's name and picture on this tile */
  face(card: Card): Layers;
  /** a picture in its window, and the window's outline */
  inWindow(picture: readonly Part[]): Part[];
  window: ReturnType<typeof maskShape>;
}

export function tileAt(x: number, y: number, scale: Pair, symbol: 'uipanal_1' | 'uipanal_stage' = 'uipanal_1'): Tile {
  const [width, height] = scale;
  const inWindow = (picture: readonly Part[]) => picture.map((one) => scaledTo(one, x, y + window * height, width));
  return {
    background: part(symbol, x, y, { scale, about: middle }),
    face: ([name, ...picture]) => [nameAt(name, x, y + band * height, 24 * width), inWindow(picture)],
    inWindow,
    window: maskShape(roundedRectangle(125 * width, 138 * height, 8), x, y + window * height),
  };
}

/** A page for each card of a list, under its label. */
export const cardPages = <Label extends string>(tile: Tile, cards: Readonly<Record<Label, Card>>) =>
  Object.entries<Card>(cards).map(([label, card]) => [label as Label, tile.face(card)] as const);
