/**
 * Plays a scene as a child would and shows it as a contact sheet: each action as it is asked for and two seconds after it is
 * done; or a picture every so many ticks, or at the ticks that are named.
 * npm run storyboard -- home|classroom|quizzes|trip [TICKS…] [--every 24] [--from 0] [--to 2400] [--columns 6] [--width 260]
 *   [--seed 1] [--plain] [--out FILE.png]
 */
import { mkdirSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';
import { parseArgs } from 'node:util';
import { type Canvas, createCanvas } from '@napi-rs/canvas';
import { levelNumbers, levels } from '../src/controller/levels.ts';
import type { Page } from '../src/controller/page.ts';
import { hideFullScreenButton, setLinkBar } from '../src/shell/links/bar.ts';
import { playThrough } from './player/play-through.ts';
import { Player } from './player/player.ts';

const { positionals, values } = parseArgs({
  allowPositionals: true,
  options: {
    from: { type: 'string', default: '0' },
    to: { type: 'string', default: 'Infinity' },
    every: { type: 'string', default: '0' },
    columns: { type: 'string', default: '0' },
    width: { type: 'string', default: '260' },
    seed: { type: 'string', default: '1' },
    plain: { type: 'boolean', default: false },
    out: { type: 'string' },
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
const [scene = 'home', ...ticks] = positionals;
/**
 * Holds the ticks named on the command line; when pictures go by actions it starts empty and is
 * filled during play.
 */
const wanted = new Set(ticks.map(Number));
const byActions = every === 0 && wanted.size === 0;
const out = values.out ?? `.cache/look/storyboard-${scene}.png`;
/**
 * The stage is drawn from 800 by 480 units, so a tile keeps that ratio: 260 wide is 156 high.
 */
const height = Math.round(width * 0.6);
const gap = 6;

function stop(message: string): never {
  console.error(message);
  process.exit(2);
}

const inScene = levelNumbers.filter((level) => levels[level].scene === scene);
/**
 * A copy that shrinks during play, while inScene stays whole for the check below.
 */
const toPlay = new Set(inScene);
if (inScene.length === 0)
  stop(`There is no scene ${scene}, only ${[...new Set(levelNumbers.map((level) => levels[level].scene))].join(', ')}.`);

await Player.load(1600);
const child = new Player(seed);
const { state } = child.game;
Object.assign(child.page, {
  isMobile: true,
  allBtnName: (screen) => setLinkBar(screen, { showLink: true, btn2Img: undefined }, undefined),
  toogleFullScreenBtn: hideFullScreenButton,
} satisfies Partial<Page>);

const moments: Canvas[] = [];
function keep(caption = ''): void {
  // Drops moments in another scene or outside --from and --to, whichever way they were asked for.
  if (child.level.scene !== scene || child.ticks < from || child.ticks > to) return;
  const canvas = createCanvas(width, height);
  const context = canvas.getContext('2d');
  child.stage.draw(context as unknown as CanvasRenderingContext2D, [width / 800, 0, 0, height / 480, 0, 0]);
  if (!values.plain) {
    // Back to plain pixels, so that the caption has the same size at any tile width.
    context.setTransform(1, 0, 0, 1, 0, 0);
    context.font = '11px sans-serif';
    context.fillStyle = '#d0006f';
    context.fillText(`${child.ticks} ${caption}`, 3, 11);
  }
  moments.push(canvas);
}

child.watch(() => {
  // A level reached by playing on from an earlier one needs no start of its own. The loop below
  // iterates over this same set, and a Set skips entries deleted before their turn.
  toPlay.delete(state.currentLevel);
  if (wanted.has(child.ticks) || (every > 0 && child.ticks % every === 0)) keep();
});

let actions = 0;
let asked = '';
for (const level of toPlay) {
  child.game.goTo(level);
  if (byActions) keep(levels[level].clip);
  // a level that is entered from another one is over when play is back there
  const isBack = () => levels[level].page === undefined && child.level.scene !== scene;
  actions += playThrough(child, {
    until: () => state.levelUp !== undefined || isBack(),
    onBegin(hint) {
      // A hint that comes again before its action is done gives no second picture; onDone clears
      // it, so the same hint counts as new afterwards.
      if (byActions && hint !== asked) keep(hint);
      asked = hint;
    },
    onDone() {
      // Only books the picture for 48 ticks later; the watcher above takes it when play gets
      // there, even if that is during the next action.
      if (byActions) wanted.add(child.ticks + 48);
      asked = '';
    },
  }).length;
}
// Longer than the 48 ticks above, so that the picture booked by the last action still falls due
// before the sheet is laid out.
child.wait(72);
if (byActions) keep();

/**
 * Without --columns it fits about 1600 pixels: tiles of 260 give 6 across. There are no more
 * columns than moments, but at least one, which keeps the division below valid when nothing was
 * kept.
 */
const across = Math.max(1, Math.min(columns || Math.round(1600 / width), moments.length));
const sheet = createCanvas(across * (width + gap) + gap, Math.ceil(moments.length / across) * (height + gap) + gap);
const context = sheet.getContext('2d');
context.fillStyle = '#ffffff';
context.fillRect(0, 0, sheet.width, sheet.height);
moments.forEach((moment, index) => {
  // Fills row by row: with 6 across and tiles of 260 by 156, index 7 is column 1 of row 1, at x =
  // 6 + 266 = 272 and y = 6 + 162 = 168.
  context.drawImage(moment, gap + (index % across) * (width + gap), gap + Math.floor(index / across) * (height + gap));
});
mkdirSync(dirname(out), { recursive: true });
writeFileSync(out, sheet.toBuffer('image/png'));
console.log(`${out}  ${moments.length} moments of ${child.ticks} ticks, ${actions} actions`);
