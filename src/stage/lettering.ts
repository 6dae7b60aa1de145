import { alphaAtOrigin, newPath } from './canvas.ts';
import { decodeOutline } from './outline.ts';
import { type Painter, Thing, type World } from './thing.ts';
import { tintedColour } from './tint.ts';
import { Box, identity, type Matrix } from './transform.ts';

/** Letter outlines, 100 units to the em, the baseline at 0. */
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

function lineWidth(text: string, size: number): number {
  let width = 0;
  const characters = [...text];
  characters.forEach((character, index) => {
    width += (letters.glyphs[character]?.[0] ?? 30) + (letters.kerning[character + (characters[index + 1] ?? '')] ?? 0);
  });
  return (width * size) / 100;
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
  const box = new Box();
  let text = '';
  for (const { text: line, x, baseline } of lines) {
    const width = lineWidth(line, size);
    let pen = x - width / 2;
    box.add({ x: pen, y: baseline - letters.capital * scale }).add({ x: pen + width, y: baseline });
    const characters = [...line];
    characters.forEach((character, index) => {
      const [advance, outline] = letters.glyphs[character] ?? [30, ''];
      let odd = true;
      text += decodeOutline(outline).replace(/-?[\d.]+/g, (number) => {
        const moved = Number(number) * scale + (odd ? pen : baseline);
        odd = !odd;
        return moved.toFixed(2);
      });
      const kerning = letters.kerning[character + (characters[index + 1] ?? '')] ?? 0;
      pen += (advance + kerning) * scale;
    });
  }
  return { path: newPath(text || 'M0 0'), box };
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

  draw(painter: Painter, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number): void {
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

  protected measure(matrix: Matrix): Box {
    return new Box().addBox(matrix, this.box);
  }

  covers(x: number, y: number, alpha: number): boolean {
    const [a, b, c, d] = identity;
    return alphaAtOrigin((context) => this.draw({ context, tint: undefined }, a, b, c, d, -x, -y, alpha)) > 1;
  }
}
