import { alphaAtOrigin, newPath } from './canvas.ts';
import { pathOf } from './outline.ts';
import { type Painter, Thing, type World } from './thing.ts';
import { tintedColour } from './tint.ts';
import { Box, identity, type Matrix } from './transform.ts';

/** So many units of an outline make one of the table's others. */
export const outlineScale = 5;

/** Measures of letters, 100 units to the em, and their outlines as SVG path text, the baseline at 0. */
export interface Letters {
  /** height of a capital letter */
  capital: number;
  glyphs: Record<string, readonly [advance: number, outline: string]>;
  /** moves the second letter of a pair */
  kerning: Record<string, number>;
}

let letters: Letters = { capital: 70, glyphs: {}, kerning: {} };

/** The table that all lettering is set from. */
export function useLetters(table: Letters): void {
  letters = table;
}

export interface Line {
  text: string;
  /** its middle */
  x: number;
  baseline: number;
}

export interface LetteringArt {
  size: number;
  colour: string;
  lines: readonly Line[];
}

/** From a character to the next one. */
function advance(characters: readonly string[], index: number): number {
  const [character = '', next = ''] = characters.slice(index, index + 2);
  return (letters.glyphs[character]?.[0] ?? 30) + (letters.kerning[character + next] ?? 0);
}

function lineWidth(text: string, size: number): number {
  return ([...text].reduce((width, _, index, characters) => width + advance(characters, index), 0) * size) / 100;
}

/** Lines in the middle of a point, as in a speech bubble; `|` breaks a line. */
export function centred(text: string, x: number, y: number, size: number, spacing: number): Line[] {
  const lines = text.split('|');
  const first = y + (letters.capital * size) / 200 - ((lines.length - 1) * spacing) / 2;
  return lines.map((line, index) => ({ text: line, x, baseline: first + index * spacing }));
}

interface Block {
  path: Path2D;
  /** from the top of the capitals to the last baseline: the middle of what is read */
  box: Box;
}

/** The block's outlines as one path. */
function setBlock({ lines, size }: LetteringArt): Block {
  const scale = size / 100;
  const a = scale / outlineScale;
  const box = new Box();
  const path = newPath('');
  for (const { text, x, baseline } of lines) {
    const width = lineWidth(text, size);
    let pen = x - width / 2;
    box.add({ x: pen, y: baseline - letters.capital * scale }).add({ x: pen + width, y: baseline });
    const characters = [...text];
    characters.forEach((character, index) => {
      path.addPath(pathOf(letters.glyphs[character]?.[1] ?? ''), { a, b: 0, c: 0, d: a, e: pen, f: baseline });
      pen += advance(characters, index) * scale;
    });
  }
  return { path, box };
}

/** Words set from the letter table. Where the clips above would show them mirrored, the block turns back about its middle. */
export class Lettering extends Thing {
  private art: LetteringArt;
  private latest: Block | undefined;

  constructor(world: World, art: LetteringArt) {
    super(world);
    this.art = art;
  }

  get text(): string {
    return this.art.lines.map((line) => line.text).join('|');
  }

  /** Other words on the same lines. */
  set text(text: string) {
    if (text === this.text) return;
    const words = text.split('|');
    this.art = { ...this.art, lines: this.art.lines.map((line, index) => ({ ...line, text: words[index] ?? '' })) };
    this.latest = undefined;
  }

  private get block(): Block {
    this.latest ??= setBlock(this.art);
    return this.latest;
  }

  /** With room for what reaches below the line. */
  get box(): Box {
    const { left, top, right, bottom } = this.block.box;
    return new Box().add({ x: left, y: top }).add({ x: right, y: bottom + this.art.size * 0.25 });
  }

  draw(painter: Painter, [a, b, c, d, e, f]: Matrix, alpha: number): void {
    const { context } = painter;
    const { path, box } = this.block;
    const across = box.left + box.right;
    const down = box.top + box.bottom;
    if (a * d - b * c >= 0) context.setTransform(a, b, c, d, e, f);
    else if (d >= 0) context.setTransform(-a, -b, c, d, e + across * a, f + across * b);
    else context.setTransform(a, b, -c, -d, e + down * c, f + down * d);
    context.globalAlpha = alpha;
    context.fillStyle = tintedColour(this.art.colour, painter.tint);
    context.fill(path);
  }

  bounds(matrix: Matrix = identity): Box {
    return new Box().addBox(matrix, this.box);
  }

  covers(x: number, y: number, alpha: number): boolean {
    return alphaAtOrigin((context) => this.draw({ context, tint: undefined }, [1, 0, 0, 1, -x, -y], alpha)) > 1;
  }
}
