import { Howl, Howler } from 'howler';
import type { Silencer } from '../controller/page.ts';
import type { PlayingSound } from '../library/names/game.ts';
import type { SoundId } from '../library/sounds.ts';
import type { Bytes } from './chapters.ts';
import { masterVolume } from './volume.ts';

/** How many instances of one sound can overlap. */
const channels = 4;

/** One playback of a sound; it starts as soon as its file is loaded. */
class SoundInstance implements PlayingSound {
  readonly id: SoundId;
  private readonly loop: boolean;
  private ownVolume = 1;
  private howl: Howl | undefined;
  /** howler's id for it */
  howlId: number | undefined;

  constructor(id: SoundId, loop: boolean) {
    this.id = id;
    this.loop = loop;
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
  private touched = false;

  constructor() {
    const touch = () => {
      this.touched = true;
    };
    for (const event of ['pointerdown', 'keydown']) addEventListener(event, touch, { capture: true, once: true });
  }

  /** Lets the browser set up its audio, which can block the page for a moment. */
  prepare(): void {
    Howler.volume(1);
  }

  add(id: SoundId, file: Bytes): void {
    this.files.set(id, file);
    for (const instance of this.instancesOf(id)) instance.start(this.howlOf(id, file));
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

  /**
   * Plays a sound once or in a loop. One that would be over before it can be heard stays silent: because its file isn't
   * there, or because nobody has touched the page yet. With all channels taken, the newest instance is stopped.
   */
  play(id: SoundId, loop = false): PlayingSound {
    const instance = new SoundInstance(id, loop);
    const file = this.files.get(id);
    if (!file && import.meta.env.DEV) console.warn(`${id} is played before it is loaded`);
    if (!loop && !(file && this.touched)) return instance;
    const others = this.instancesOf(id);
    if (others.length >= channels) this.stop(others.at(-1));
    this.instances.push(instance);
    if (file) instance.start(this.howlOf(id, file));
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
    const { volume, muted } = masterVolume(this.silencers);
    Howler.volume(volume);
    Howler.mute(muted);
  }

  /** After a phone call, some phones leave the audio context suspended. */
  resume(): void {
    if (this.touched && Howler.ctx && Howler.ctx.state !== 'running') void Howler.ctx.resume();
  }
}
