import { Howl, Howler } from 'howler';
import type { Silencer } from '../controller/page.ts';
import type { PlayingSound } from '../library/names/game.ts';
import type { SoundId } from '../library/sounds.ts';
import type { Bytes } from './chapters.ts';
import { masterVolume } from './volume.ts';

/** How many instances of one sound can overlap. */
const channels = 4;

/** In milliseconds: a sound that can't start within this time no longer fits what is seen. A loop always does. */
const maxDelay = 500;

/** One playback of a sound; it waits for its file, and while the audio device is off. */
class SoundInstance implements PlayingSound {
  readonly id: SoundId;
  private readonly loop: boolean;
  private readonly requested = performance.now();
  private ownVolume = 1;
  private howl: Howl | undefined;
  /** howler's id for it */
  howlId: number | undefined;

  constructor(id: SoundId, loop: boolean) {
    this.id = id;
    this.loop = loop;
  }

  get isWaiting(): boolean {
    return this.howl === undefined;
  }

  get isTooLate(): boolean {
    return this.isWaiting && !this.loop && performance.now() - this.requested > maxDelay;
  }

  start(howl: Howl): void {
    this.howl = howl;
    this.howlId = howl.play();
    howl.loop(this.loop, this.howlId);
    this.volume = this.ownVolume;
  }

  stop(): void {
    this.howl?.stop(this.howlId);
  }

  get volume(): number {
    return this.ownVolume;
  }
  set volume(volume: number) {
    this.ownVolume = volume;
    if (this.howlId !== undefined) this.howl?.volume(volume, this.howlId);
  }
}

/** The game's sounds, decoded when they are first played. */
export class Sounds {
  private readonly files = new Map<SoundId, Bytes>();
  private readonly decoded = new Map<SoundId, Howl>();
  /** what plays or waits for its file, oldest first */
  private instances: SoundInstance[] = [];
  private readonly silencers = new Set<Silencer>();
  private isPrepared = false;

  constructor() {
    // the first touch allows sound, and a later one brings it back after a phone call
    for (const event of ['pointerdown', 'touchend', 'click', 'keydown']) {
      addEventListener(event, () => this.resume(), { capture: true });
    }
  }

  /** Lets the browser set up its audio, which can block the page for a moment. Until then nothing sounds. */
  prepare(): void {
    this.isPrepared = true;
    // when the audio device sleeps is the browser's business: howler would lose track of it
    Howler.autoSuspend = false;
    this.setVolume();
  }

  add(id: SoundId, file: Bytes): void {
    this.files.set(id, file);
  }

  /** Starts what can be heard by now. Called on every frame, as no event tells reliably that the audio device is back. */
  startWaiting(): void {
    this.instances = this.instances.filter((instance) => !instance.isTooLate);
    for (const instance of this.instances) {
      const file = this.files.get(instance.id);
      if (!file || !instance.isWaiting) continue;
      const howl = this.howlOf(instance.id, file);
      if (Howler.ctx?.state === 'running') instance.start(howl);
    }
  }

  private instancesOf(id: SoundId): SoundInstance[] {
    return this.instances.filter((instance) => instance.id === id);
  }

  /** Decoding takes some milliseconds, which delays the first playback. */
  private howlOf(id: SoundId, file: Bytes): Howl {
    const cached = this.decoded.get(id);
    if (cached) return cached;
    const url = URL.createObjectURL(new Blob([file]));
    const revoke = () => URL.revokeObjectURL(url);
    const howl = new Howl({ src: url, format: 'mp3', onload: revoke, onloaderror: revoke });
    howl.on('end', (howlId) => {
      if (!howl.loop(howlId))
        this.instances = this.instances.filter((instance) => instance.id !== id || instance.howlId !== howlId);
    });
    this.decoded.set(id, howl);
    return howl;
  }

  /** Plays a sound once or in a loop. With all channels taken, the newest instance is stopped. */
  play(id: SoundId, loop = false): PlayingSound {
    if (!loop && !this.files.has(id) && import.meta.env.DEV) console.warn(`${id} is played before it is loaded`);
    const others = this.instancesOf(id);
    if (others.length >= channels) this.stop(others.at(-1));
    const instance = new SoundInstance(id, loop);
    this.instances.push(instance);
    this.startWaiting();
    return instance;
  }

  stop(sound: PlayingSound | undefined): void {
    if (!this.instances.includes(sound as SoundInstance)) return;
    const instance = sound as SoundInstance;
    this.instances = this.instances.filter((other) => other !== instance);
    instance.stop();
  }

  /** Frees the memory of decoded sounds, unless they are playing: a minute of music fills 20 MB. */
  unloadIdle(): void {
    for (const [id, howl] of this.decoded) {
      if (this.instancesOf(id).length > 0) continue;
      howl.unload();
      this.decoded.delete(id);
    }
  }

  silence(who: Silencer, wanted: boolean): void {
    if (wanted) this.silencers.add(who);
    else this.silencers.delete(who);
    if (this.isPrepared) this.setVolume();
  }

  private setVolume(): void {
    const { volume, muted } = masterVolume(this.silencers);
    Howler.volume(volume);
    Howler.mute(muted);
  }

  /** After a phone call the audio device may stay off. Before the first touch a browser ignores this. */
  resume(): void {
    if (Howler.ctx && Howler.ctx.state !== 'running') Howler.ctx.resume().catch(() => {});
  }
}
