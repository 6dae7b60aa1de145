/**
 * Plays level 1 as a child would and shows it as a contact sheet: a picture every second, or at the ticks that are named.
 * npm run storyboard -- [--from 0] [--to 2400] [--every 24] [--columns 6] [--width 260] [--seed 1] [--plain] [--out FILE.png] [TICKS…]
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import type { Page } from '../src/controller/page.ts';
import { hideFullScreenButton, setLinkBar } from '../src/shell/links/bar.ts';
import { playHome } from '../tests/play-home.ts';
import { Player } from '../tests/player.ts';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    from: { type: 'string', default: '0' },
    to: { type: 'string', default: '2400' },
    every: { type: 'string', default: '24' },
    columns: { type: 'string', default: '6' },
    width: { type: 'string', default: '260' },
    seed: { type: 'string', default: '1' },
    plain: { type: 'boolean', default: false },
    out: { type: 'string', default: '.cache/look/storyboard.png' },
  },
});
const [from, to, every, columns, width, seed] = [
  values.from,
  values.to,
  values.every,
  values.columns,
  values.width,
  values.seed,
].map(Number) as [number, number, number, number, number, number];
const named = new Set(positionals.map(Number));
const height = Math.round(width * 0.6);
const gap = 6;

await Player.load(1600);
const moments: Canvas[] = [];

class Watched extends Player {
  override wait(ticks: number): void {
    for (; ticks > 0; ticks--) {
      super.wait(1);
      const wanted = named.size > 0 ? named.has(this.ticks) : this.ticks >= from && this.ticks <= to && this.ticks % every === 0;
      if (wanted) this.keep();
    }
  }

  private keep(): void {
    const canvas = createCanvas(width, height);
    const context = canvas.getContext('2d');
    this.stage.draw(context as unknown as CanvasRenderingContext2D, [width / 800, 0, 0, height / 480, 0, 0]);
    if (!values.plain) {
      context.setTransform(1, 0, 0, 1, 0, 0);
      context.font = '11px sans-serif';
      context.fillStyle = '#d0006f';
      context.fillText(String(this.ticks), 3, 11);
    }
    moments.push(canvas);
  }
}

const child = new Watched(seed);
Object.assign(child.page, {
  isMobile: true,
  allBtnName: (screen) => setLinkBar(screen, { showLink: true, videoIcon: undefined }, undefined),
  toogleFullScreenBtn: hideFullScreenButton,
} satisfies Partial<Page>);
const done = playHome(child);
child.wait(72);
const across = Math.min(columns, moments.length);
const sheet = createCanvas(across * (width + gap) + gap, Math.ceil(moments.length / across) * (height + gap) + gap);
const context = sheet.getContext('2d');
context.fillStyle = '#ffffff';
context.fillRect(0, 0, sheet.width, sheet.height);
moments.forEach((moment, index) => {
  context.drawImage(moment, gap + (index % across) * (width + gap), gap + Math.floor(index / across) * (height + gap));
});
mkdirSync(dirname(values.out), { recursive: true });
writeFileSync(values.out, sheet.toBuffer('image/png'));
console.log(`${values.out}  ${moments.length} moments of ${child.ticks} ticks, ${done.length} actions`);
