import { Howl, Howler } from 'howler';
import type { Silencer } from '../controller/page.ts';
import type { PlayingSound } from '../library/names/game.ts';
import type { SoundId } from './sound-files.ts';
import { heard } from './volume.ts';

/** As many plays of one sound can overlap. */
const channels = 4;

/** Decoded, a minute of music fills 20 MB: it is dropped when it is stopped. */
const isMusic = (id: SoundId) => /^(welcome|win|ingame)Sound/.test(id);

/** A decoded sound and what plays of it, oldest first. */
interface Decoded {
  howl: Howl;
  plays: Play[];
}

class Play implements PlayingSound {
  readonly id: SoundId;
  readonly number: number;
  private readonly howl: Howl;

  constructor(id: SoundId, howl: Howl, loop: boolean) {
    this.id = id;
    this.howl = howl;
    this.number = howl.play();
    if (loop) howl.loop(true, this.number);
  }

  get volume(): number {
    return this.howl.volume(this.number) as number;
  }
  set volume(volume: number) {
    this.howl.volume(volume, this.number);
  }
}

/** The game's sounds, decoded when they are first played. */
export class Sounds {
  private readonly files = new Map<SoundId, Blob>();
  private readonly decoded = new Map<SoundId, Decoded>();
  private readonly silencers = new Set<Silencer>();
  private touched = false;

  constructor() {
    const touch = () => {
      this.touched = true;
    };
    for (const event of ['pointerdown', 'keydown']) addEventListener(event, touch, { capture: true, once: true });
  }

  add(id: SoundId, file: Blob): void {
    this.files.set(id, file);
  }

  /** Takes some milliseconds, in which a play that is asked for waits. */
  private decode(id: SoundId, file: Blob): Decoded {
    const address = URL.createObjectURL(file);
    const settled = () => URL.revokeObjectURL(address);
    const howl = new Howl({ src: address, format: 'mp3', onload: settled, onloaderror: settled });
    const decoded: Decoded = { howl, plays: [] };
    howl.on('end', (number) => {
      if (!howl.loop(number)) decoded.plays = decoded.plays.filter((play) => play.number !== number);
    });
    this.decoded.set(id, decoded);
    return decoded;
  }

  /**
   * Plays a sound once or for ever. One without a file stays silent, and so does one that would be over before the
   * first touch lets it be heard. With all channels taken, the play that began last gives way.
   */
  play(id: SoundId, loop = false): PlayingSound {
    const file = this.files.get(id);
    if (!file || (!loop && !this.touched)) return { volume: 1 };
    const decoded = this.decoded.get(id) ?? this.decode(id, file);
    if (decoded.plays.length >= channels) this.stop(decoded.plays.at(-1));
    const play = new Play(id, decoded.howl, loop);
    decoded.plays.push(play);
    return play;
  }

  stop(sound: PlayingSound | undefined): void {
    if (!(sound instanceof Play)) return;
    const decoded = this.decoded.get(sound.id);
    if (!decoded?.plays.includes(sound)) return;
    decoded.plays = decoded.plays.filter((play) => play !== sound);
    decoded.howl.stop(sound.number);
    if (!isMusic(sound.id) || decoded.plays.length > 0) return;
    decoded.howl.unload();
    this.decoded.delete(sound.id);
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
