import { chapters, letters, screens } from 'virtual:assets';
import { type Controller, createGame } from '../controller/game.ts';
import { createRandom } from '../controller/random.ts';
import type { SoundId } from '../library/sounds.ts';
import { contextOf, prepareProbe } from '../stage/canvas.ts';
import { Clip } from '../stage/clip.ts';
import { useLetters } from '../stage/lettering.ts';
import { Stage, stageHeight, stageWidth } from '../stage/stage.ts';
import { forgetFrames } from '../stage/symbols.ts';
import { Chapters } from './chapters.ts';
import { Clock, nextFrame } from './clock.ts';
import { drawEdges } from './edges.ts';
import { element } from './element.ts';
import { chooseHost } from './host/choose.ts';
import type { Host } from './host/host.ts';
import type { Bytes } from './incoming-pack.ts';
import { type Layout, layoutOf } from './layout.ts';
import { LoadingScreen } from './loading.ts';
import { makeUpForLosses } from './losses.ts';
import { namesAt } from './names-at.ts';
import { GamePage } from './page.ts';
import { Pictures } from './pictures.ts';
import { forwardPointer } from './pointer.ts';
import { ResolutionScale } from './resolution-scale.ts';
import { keepScreenOn } from './screen-on.ts';
import { Sounds } from './sound.ts';
import { ignoreStrayInput } from './stray-input.ts';

const picturesOf = (clips: readonly string[]) => new Set(clips.flatMap((name) => screens[name]?.pictures ?? []));

class Shell {
  private readonly pictures = new Pictures();
  private readonly sounds = new Sounds();
  private readonly chapters = new Chapters(chapters, {
    handleFileLoad: (name, file) => this.handleFileLoad(name, file),
    importScript: (url) => import(/* @vite-ignore */ url),
  });
  private readonly stage = new Stage(this.pictures.get);
  private readonly canvas = element<HTMLCanvasElement>('canvas');
  private readonly anim_container = element('animation_container');
  private readonly context = contextOf(this.canvas);
  private readonly clock = new Clock();
  private readonly resolutionScale = new ResolutionScale();
  private readonly loading: LoadingScreen;
  private readonly page: GamePage;
  private layout: Layout | undefined;
  private game: Controller | undefined;
  private onShow = '';
  /** the screen that waits for its clip */
  private next: { clip: string; show: () => void } | undefined;

  constructor(host: Host, loading: LoadingScreen) {
    this.loading = loading;
    // what the server has no longer, as after an update of the game, comes only with the new page
    loading.tryAgain = () => void this.chapters.tryAgain().then((isGone) => isGone && location.reload());
    this.page = new GamePage(host, this.sounds, this.pictures);
  }

  /** The first screen comes first; everything else is loaded behind it. */
  async initGame(): Promise<void> {
    prepareProbe();
    this.clock.fnStartAnimation((ticks) => this.frame(ticks));
    // a phone that slept may have lost what was painted
    this.canvas.addEventListener('contextrestored', () => this.draw());
    this.pictures.want(picturesOf(['Welcome']));
    await this.chapters.loadFirst();
    const game = this.handleComplete();
    if (import.meta.env.DEV || new URLSearchParams(location.search).has('console')) this.exposeToConsole(game);
    // until the first screen is there, nothing else takes up the processor, unless another one is asked for already
    while (this.loading.isOnShow && !this.next) await nextFrame();
    performance.mark('first screen');
    this.sounds.prepare();
    void makeUpForLosses(this.stage, this.pictures, this.sounds);
    const others = this.chapters.fetchOthers();
    await this.chapters.defineOthers();
    await others;
  }

  /** The first screen's files are there: creates the game and starts it. */
  private handleComplete(): object {
    useLetters(letters);
    const [seed = 1] = crypto.getRandomValues(new Uint32Array(1));
    const game = createGame({
      stage: this.stage,
      page: this.page,
      random: createRandom(seed),
      whenDefined: (clip, show) => {
        this.next = { clip, show };
        this.showNext();
      },
    });
    this.page.connect(game);
    forwardPointer(this.anim_container, this.stage, (x, y) => this.stagePoint(x, y), game);
    game.createWelcome();
    this.game = game;
    return game;
  }

  /** In development, or with `?console` after the address, the game is `game` in the browser's console. */
  private exposeToConsole(game: object): void {
    const speed = (factor: number) => {
      this.clock.speed = factor;
    };
    const at = (x: number, y: number) => namesAt(this.stage.root, x, y);
    Object.assign(window, { game: Object.assign(game, { speed, at }) });
  }

  private frame(ticks: number): void {
    const resized = this.resizeCanvas();
    this.page.setPortraitLock(innerHeight > innerWidth);
    this.sounds.startWaiting();
    // a press may have brought clips on that have shown no frame yet
    if (resized) this.stage.settle();
    if (ticks > 0) this.stage.hover();
    let ready = this.prepare();
    for (let tick = 0; tick < ticks && ready === 1; tick++) {
      this.stage.tick();
      ready = this.prepare();
    }
    if (ready < 1) {
      this.loading.show(ready);
      return;
    }
    if (this.page.isCovered) this.loading.hide();
    else if (ticks > 0 || resized) {
      this.draw();
      this.loading.hide();
      this.resolutionScale.frameDrawn(ticks > Math.max(1, this.clock.speed));
    }
  }

  private handleFileLoad(name: string, file: Bytes): void {
    const [id = '', kind] = name.split('.');
    if (kind === 'mp3') this.sounds.add(id as SoundId, file);
    else this.pictures.add(id, file);
  }

  /** Builds the screen to which a press has led, if the scripts that define its clips are there. Returns how much of them is. */
  private showNext(): number {
    if (!this.next) return 1;
    const { clip, show } = this.next;
    const defined = this.chapters.clipsReady(screens[clip]?.chapter ?? 0);
    if (defined === 1) {
      this.next = undefined;
      show();
    }
    return defined;
  }

  /** Has all made ready that the game needs to go on, and builds the next screen. Returns how much is there, 0 to 1. */
  private prepare(): number {
    if (!this.game) return 0.9 * this.chapters.ready(0);
    const defined = this.showNext();
    if (defined < 1) return defined;
    const shown = this.stage.root.onShow.flatMap((thing) => (thing instanceof Clip ? thing.symbol.name : []));
    if (String(shown) !== this.onShow) {
      this.onShow = String(shown);
      // what comes next is decoded while this is on show
      this.pictures.want(picturesOf(shown), picturesOf(this.game.clipsAhead));
      this.sounds.unloadIdle();
      forgetFrames();
    }
    return Math.min(1, ...shown.map((name) => this.ready(name)));
  }

  /** How much of a screen is there, 0 to 1. */
  private ready(screen: string): number {
    const { chapter, pictures } = screens[screen] ?? { chapter: 0, pictures: [] };
    return 0.9 * this.chapters.ready(chapter) + 0.1 * this.pictures.ready(pictures);
  }

  private draw(): void {
    const { width, height } = this.canvas;
    // an iframe that isn't displayed has no size
    if (width === 0 || height === 0) return;
    this.stage.draw(this.context, [width / stageWidth, 0, 0, height / stageHeight, 0, 0]);
    drawEdges(this.canvas);
  }

  /** Follows the window's size, orientation and pixel ratio. Polled every frame, as some browsers report a change late. */
  private resizeCanvas(): boolean {
    const fullScreenMode = Boolean(document.fullscreenElement);
    const stretch = this.page.isMobile || fullScreenMode;
    const deviceRatio = devicePixelRatio || 1;
    const { width, height } = element('container').getBoundingClientRect();
    const minRatio = Math.min(deviceRatio, stageWidth / width);
    const layout = layoutOf(width, height, Math.max(minRatio, deviceRatio * this.resolutionScale.value), stretch);
    if (JSON.stringify(layout) === JSON.stringify(this.layout)) return false;
    this.layout = layout;
    Object.assign(this.canvas, layout.canvas);
    for (const [side, length] of Object.entries(layout.box)) {
      this.anim_container.style.setProperty(side, `${length}px`);
    }
    return true;
  }

  private stagePoint(x: number, y: number): { x: number; y: number } {
    const { left, top, width, height } = this.canvas.getBoundingClientRect();
    return { x: ((x - left) * stageWidth) / width, y: ((y - top) * stageHeight) / height };
  }
}

async function init(): Promise<void> {
  ignoreStrayInput();
  keepScreenOn();
  const loading = new LoadingScreen();
  try {
    await new Shell(await chooseHost(), loading).initGame();
  } catch (error) {
    loading.showFatalError();
    throw error;
  }
}

// In an old browser the page says so, and nothing begins. Elsewhere index.html may have asked twice for a script that is late.
const { dataset } = document.documentElement;
if (!dataset.game) {
  dataset.game = 'started';
  void init();
}
