import { Howl, Howler } from 'howler';
import type { Silencer } from '../controller/page.ts';
import type { PlayingSound } from '../library/names/game.ts';
import type { SoundId } from '../library/sounds.ts';
import type { Bytes } from './chapters.ts';
import { heard } from './volume.ts';

/** As many plays of one sound can overlap. */
const channels = 4;

/** One play of a sound: heard from the moment when its file is there. */
class Play implements PlayingSound {
  readonly id: SoundId;
  private readonly loop: boolean;
  private ownVolume = 1;
  private howl: Howl | undefined;
  /** howler's number for it */
  number: number | undefined;

  constructor(id: SoundId, loop: boolean) {
    this.id = id;
    this.loop = loop;
  }

  begin(howl: Howl): void {
    this.howl = howl;
    this.number = howl.play();
    howl.loop(this.loop, this.number);
    this.volume = this.ownVolume;
  }

  end(): void {
    this.howl?.stop(this.number);
  }

  get volume(): number {
    return this.ownVolume;
  }
  set volume(volume: number) {
    this.ownVolume = volume;
    if (this.number !== undefined) this.howl?.volume(volume, this.number);
  }
}

/** The game's sounds, decoded when they are first played. */
export class Sounds {
  private readonly files = new Map<SoundId, Bytes>();
  private readonly decoded = new Map<SoundId, Howl>();
  /** what plays or waits for its file, oldest first */
  private plays: Play[] = [];
  private readonly silencers = new Set<Silencer>();
  private touched = false;

  constructor() {
    const touch = () => {
      this.touched = true;
    };
    for (const event of ['pointerdown', 'keydown']) addEventListener(event, touch, { capture: true, once: true });
  }

  /** Lets the browser set up its audio, which can hold up everything for a moment. */
  prepare(): void {
    Howler.volume(1);
  }

  add(id: SoundId, file: Bytes): void {
    this.files.set(id, file);
    for (const play of this.playsOf(id)) play.begin(this.howlOf(id, file));
  }

  private playsOf(id: SoundId): Play[] {
    return this.plays.filter((play) => play.id === id);
  }

  /** Decoding takes some milliseconds, in which a play that is asked for waits. */
  private howlOf(id: SoundId, file: Bytes): Howl {
    const known = this.decoded.get(id);
    if (known) return known;
    const address = URL.createObjectURL(new Blob([file]));
    const settled = () => URL.revokeObjectURL(address);
    const howl = new Howl({ src: address, format: 'mp3', onload: settled, onloaderror: settled });
    howl.on('end', (number) => {
      if (!howl.loop(number)) this.plays = this.plays.filter((play) => play.id !== id || play.number !== number);
    });
    this.decoded.set(id, howl);
    return howl;
  }

  /**
   * Plays a sound once or for ever. One that would be over before it can be heard stays silent: because its file isn't
   * there, or because nobody has touched the page yet. With all channels taken, the play that began last gives way.
   */
  play(id: SoundId, loop = false): PlayingSound {
    const play = new Play(id, loop);
    const file = this.files.get(id);
    if (!file && import.meta.env.DEV) console.warn(`${id} is played before it is loaded`);
    if (!loop && !(file && this.touched)) return play;
    const others = this.playsOf(id);
    if (others.length >= channels) this.stop(others.at(-1));
    this.plays.push(play);
    if (file) play.begin(this.howlOf(id, file));
    return play;
  }

  stop(sound: PlayingSound | undefined): void {
    if (!this.plays.includes(sound as Play)) return;
    const play = sound as Play;
    this.plays = this.plays.filter((other) => other !== play);
    play.end();
  }

  /** Gives back the room that decoded sounds take up, unless they are playing: a minute of music fills 20 MB. */
  rest(): void {
    for (const [id, howl] of this.decoded) {
      if (this.playsOf(id).length > 0) continue;
      howl.unload();
      this.decoded.delete(id);
    }
  }

  silence(who: Silencer, wanted: boolean): void {
    if (wanted) this.silencers.add(who);
    else this.silencers.delete(who);
    const { volume, muted } = heard(this.silencers);
    Howler.volume(volume);
    Howler.mute(muted);
  }

  /** After a call some phones leave the sound off until it is asked for again. */
  wake(): void {
    if (this.touched && Howler.ctx && Howler.ctx.state !== 'running') void Howler.ctx.resume();
  }
}
