import { needs, packs as packFiles } from 'virtual:assets';
import { scenes } from 'virtual:scenes';
import { createChance } from '../controller/chance.ts';
import { createGame } from '../controller/game.ts';
import { contextOf } from '../stage/canvas.ts';
import { Clip } from '../stage/clip.ts';
import { useLetters } from '../stage/lettering.ts';
import { Stage } from '../stage/stage.ts';
import { Clock } from './clock.ts';
import { browser } from './host/browser.ts';
import type { Host } from './host/host.ts';
import { type Layout, layoutOf, stageHeight, stageWidth } from './layout.ts';
import { eachAtOnce, Packs } from './packs.ts';
import { element, GamePage } from './page.ts';
import { Pictures } from './pictures.ts';
import { passPointer } from './pointer.ts';
import { Sounds } from './sound.ts';
import type { SoundId } from './sound-files.ts';
import './page.css';

/** How much of the loading bar the clips fill; the rest is what they show and play. */
const libraryShare = 0.3;

async function chooseHost(): Promise<Host> {
  if (!import.meta.env.DEV || !new URLSearchParams(location.search).has('phone')) return browser;
  return new (await import('./host/rehearsal.ts')).RehearsalPhone();
}

class Shell {
  private readonly pictures = new Pictures();
  private readonly sounds = new Sounds();
  private readonly stage = new Stage(this.pictures.get);
  private readonly packs = new Packs(packFiles, (name, file) => this.unpack(name, file));
  private readonly canvas = element<HTMLCanvasElement>('canvas');
  private readonly context = contextOf(this.canvas);
  private readonly clock = new Clock();
  private readonly page: GamePage;
  private layout: Layout | undefined;
  private scenesDefined = 0;
  private started = false;
  /** the packs that what is on show needs */
  private wanted: readonly string[] = needs.Welcome ?? [];

  constructor(host: Host) {
    this.page = new GamePage(host, this.sounds, this.pictures);
  }

  async start(): Promise<void> {
    this.clock.start((ticks) => this.frame(ticks));
    const clips = eachAtOnce(scenes, async (load) => {
      await load();
      this.scenesDefined++;
    });
    const first = this.wanted.map((name) => this.packs.load(name));
    await Promise.all([clips, ...first]);
    const [seed = 1] = crypto.getRandomValues(new Uint32Array(1));
    const game = createGame({ stage: this.stage, page: this.page, chance: createChance(seed) });
    if (import.meta.env.DEV) {
      const speed = (factor: number) => {
        this.clock.speed = factor;
      };
      Object.assign(window, { game: Object.assign(game, { speed }) });
    }
    this.page.connect(game);
    passPointer(element('animation_container'), this.stage, (x, y) => this.stagePoint(x, y));
    game.start();
    this.started = true;
    for (const { name } of packFiles) await this.packs.load(name);
  }

  private async unpack(name: string, file: Blob): Promise<void> {
    const [id = '', kind] = name.split('.');
    if (kind === 'mp3') this.sounds.add(id as SoundId, file);
    else if (kind === 'json') useLetters(JSON.parse(await file.text()));
    else await this.pictures.add(id, file);
  }

  private frame(ticks: number): void {
    const moved = this.fit();
    if (!this.started) {
      const clips = this.scenesDefined / scenes.length;
      this.showLoading(libraryShare * clips + (1 - libraryShare) * this.packs.fraction(this.wanted));
      return;
    }
    this.page.turned(this.layout?.portrait ?? false);
    for (let tick = 0; tick < ticks && this.isReady(); tick++) this.stage.tick();
    if (!this.isReady()) {
      this.showLoading(this.packs.fraction(this.wanted));
      return;
    }
    if (ticks > 0 || moved) this.draw();
  }

  /** Whether everything is loaded that the screens and levels on show need; what isn't is asked for. */
  private isReady(): boolean {
    const wanted = this.stage.root.onShow.flatMap(({ thing }) => (thing instanceof Clip ? (needs[thing.symbol.name] ?? []) : []));
    if (String(wanted) !== String(this.wanted)) {
      this.wanted = wanted;
      for (const name of wanted) void this.packs.load(name);
    }
    return wanted.every((name) => this.packs.isSettled(name));
  }

  private showLoading(fraction: number): void {
    element('preloader_rilou').hidden = false;
    const percentage = `${Math.floor(fraction * 100)}%`;
    element('progress_count').textContent = percentage;
    element('progress_div').style.setProperty('--done', percentage);
  }

  private draw(): void {
    const { width, height } = this.canvas;
    this.stage.draw(this.context, [width / stageWidth, 0, 0, height / stageHeight, 0, 0]);
    element('preloader_rilou').hidden = true;
    if (performance.getEntriesByName('first screen').length === 0) performance.mark('first screen');
  }

  /** Follows the window's size, turns and pixels; looks every frame, as not every browser tells of every change in time. */
  private fit(): boolean {
    const stretch = this.page.isMobile || document.fullscreenElement !== null;
    const layout = layoutOf(innerWidth, innerHeight, devicePixelRatio || 1, stretch);
    if (JSON.stringify(layout) === JSON.stringify(this.layout)) return false;
    this.layout = layout;
    Object.assign(this.canvas, layout.canvas);
    for (const [side, length] of Object.entries(layout.box)) {
      element('animation_container').style.setProperty(side, `${length}px`);
    }
    return true;
  }

  private stagePoint(x: number, y: number): { x: number; y: number } {
    const { left, top, width, height } = (this.layout as Layout).box;
    return { x: ((x - left) * stageWidth) / width, y: ((y - top) * stageHeight) / height };
  }
}

try {
  await new Shell(await chooseHost()).start();
} catch (error) {
  element('progress_count').textContent = 'Please load the page again';
  throw error;
}
