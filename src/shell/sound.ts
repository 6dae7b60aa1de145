import type { Silencer } from '../controller/page.ts';
import type { PlayingSound, SoundId } from '../library/sounds.ts';
import { decodeSurely } from './decode-surely.ts';
import type { Bytes } from './incoming-pack.ts';
import { masterVolume } from './volume.ts';

/** How many instances of one sound can overlap. */
const channels = 4;

/** In milliseconds: a sound that can't start within this time no longer fits what is seen. A loop always does. */
const maxDelay = 500;

/** In seconds: a sound that is cut off at once ends in a click. */
const fadeOut = 0.02;

/**
 * When several people laugh at once, their sum would go beyond full scale, and hurt. All sounds go through a limiter. A browser's
 * compressor makes everything louder by itself: `fullVolume` takes that back, so that quiet sounds come out as they went in.
 */
const limiter = { threshold: -6, knee: 0, ratio: 20, attack: 0.002, release: 0.15 };
const fullVolume = 0.675;

/** One playback of a sound; it waits for its file, and while the audio device is off. */
class SoundInstance implements PlayingSound {
  readonly id: SoundId;
  private readonly loop: boolean;
  private readonly requested = performance.now();
  private ownVolume = 1;
  private source: AudioBufferSourceNode | undefined;
  private gain: GainNode | undefined;
  private hasEnded = false;
  /** Only its samples are missing: however long decoding takes, it will be heard. */
  isDue = false;

  constructor(id: SoundId, loop: boolean) {
    this.id = id;
    this.loop = loop;
  }

  get isWaiting(): boolean {
    return this.source === undefined;
  }

  /** It has ended, or comes too late to start. */
  get isOver(): boolean {
    return this.hasEnded || (!this.isDue && !this.loop && performance.now() - this.requested > maxDelay);
  }

  start(samples: AudioBuffer, input: AudioNode): void {
    const source = new AudioBufferSourceNode(input.context, { buffer: samples, loop: this.loop });
    const gain = new GainNode(input.context, { gain: this.ownVolume });
    source.connect(gain).connect(input);
    source.onended = () => {
      this.hasEnded = true;
      // WebKit would keep the samples. Without them, or cut off from the device, a sound that still plays never ends there
      source.buffer = null;
      gain.disconnect();
    };
    source.start();
    this.source = source;
    this.gain = gain;
  }

  stop(): void {
    if (!this.source || !this.gain) return;
    const { currentTime } = this.gain.context;
    this.gain.gain.setTargetAtTime(0, currentTime, fadeOut / 5);
    this.source.stop(currentTime + fadeOut);
  }

  get volume(): number {
    return this.ownVolume;
  }
  set volume(volume: number) {
    this.ownVolume = volume;
    if (this.gain) this.gain.gain.value = volume;
  }
}

/** The game's sounds, decoded when they are first played. */
export class Sounds {
  private readonly files = new Map<SoundId, Bytes>();
  /** without samples while it is being decoded */
  private readonly decoded = new Map<SoundId, { samples?: AudioBuffer }>();
  /** what plays or waits, oldest first */
  private instances: SoundInstance[] = [];
  private readonly silencers = new Set<Silencer>();
  private context: AudioContext | undefined;
  /** what all sounds go through: the limiter, then the master volume */
  private input: AudioNode | undefined;
  private output: GainNode | undefined;
  /** the device's time when it was last looked at, and how often that was the same */
  private time = Number.NaN;
  private standstills = 0;

  constructor() {
    // the first touch allows sound, and a later one brings it back after a phone call
    for (const event of ['pointerdown', 'touchend', 'click', 'keydown']) {
      addEventListener(event, () => this.resume(), { capture: true });
    }
  }

  /** Lets the browser set up its audio, which can block the page for a moment. Until then nothing sounds. */
  prepare(): void {
    // an iPhone's silent switch would mute the game
    if (navigator.audioSession) navigator.audioSession.type = 'playback';
    try {
      // the smallest buffers crackle on cheap phones
      this.context = new AudioContext({ latencyHint: 'balanced' });
    } catch (error) {
      // an iPhone in lockdown mode has none, and elsewhere there may be none left
      console.info('the game plays in silence:', error);
      return;
    }
    this.input = new DynamicsCompressorNode(this.context, limiter);
    this.output = new GainNode(this.context);
    this.input.connect(this.output).connect(this.context.destination);
    this.setVolume();
  }

  add(id: SoundId, file: Bytes): void {
    this.files.set(id, file);
  }

  /** Starts what can be heard by now. Called on every frame, as no event tells reliably that the audio device is back. */
  startWaiting(): void {
    this.instances = this.instances.filter((instance) => !instance.isOver);
    const { context, input } = this;
    if (!context || !input) return;
    for (const instance of this.instances) {
      const file = this.files.get(instance.id);
      if (!file || !instance.isWaiting) continue;
      const { samples } = this.decoded.get(instance.id) ?? this.decode(instance.id, file, context);
      if (context.state !== 'running') continue;
      instance.isDue = true;
      if (samples) instance.start(samples, input);
    }
  }

  private instancesOf(id: SoundId): SoundInstance[] {
    return this.instances.filter((instance) => instance.id === id);
  }

  /** Takes some milliseconds, which delays the first playback. */
  private decode(id: SoundId, file: Bytes, context: AudioContext): { samples?: AudioBuffer } {
    const entry: { samples?: AudioBuffer } = {};
    this.decoded.set(id, entry);
    // the decoder takes the memory that it is given, so it gets a copy
    decodeSurely(() => context.decodeAudioData(file.slice().buffer)).then(
      (samples) => {
        entry.samples = samples;
        this.startWaiting();
      },
      (error) => {
        console.error(`sound ${id}:`, error);
        // nobody waits for it any longer; when it is played again, it gets another chance
        this.instances = this.instances.filter((instance) => instance.id !== id);
        this.decoded.delete(id);
      },
    );
    return entry;
  }

  /** Plays a sound once or in a loop. With all channels taken, the newest instance is stopped. */
  play(id: SoundId, loop = false): PlayingSound {
    if (!loop && !this.files.has(id) && import.meta.env.DEV) console.warn(`${id} is played before it is loaded`);
    const others = this.instancesOf(id);
    // what is played again before it could start is heard once, and not twice as loud
    this.stop(others.length >= channels ? others.at(-1) : others.find(({ isWaiting }) => isWaiting));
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
    for (const id of this.decoded.keys()) if (this.instancesOf(id).length === 0) this.decoded.delete(id);
  }

  silence(who: Silencer, wanted: boolean): void {
    if (wanted) this.silencers.add(who);
    else this.silencers.delete(who);
    this.setVolume();
    // an iPhone would play on in the background, and show it on the lock screen
    if (document.hidden) void this.suspend();
  }

  private setVolume(): void {
    const { volume, muted } = masterVolume(this.silencers);
    if (this.output) this.output.gain.value = muted ? 0 : fullVolume * volume;
  }

  private async suspend(): Promise<void> {
    await this.context?.suspend().catch(() => {});
  }

  /** After a phone call the audio device may stay off. Before the first touch a browser ignores this. */
  resume(): void {
    if (!document.hidden) this.context?.resume().catch(() => {});
  }

  /**
   * After a call or a visit to another app an iPhone's audio device may ignore `resume`, whether it says that it runs or not: its
   * time stands still. To be called every second while the page is seen. A slow device gets longer each time: 1, 2, 4 … seconds.
   * One that says that it is suspended may just be starting, for which Bluetooth headphones take two seconds: it gets 4 at once,
   * and is only asked again meanwhile.
   */
  restartIfStuck(): void {
    // before the first touch it can't run
    const time = this.context?.currentTime || Number.NaN;
    this.standstills = time === this.time ? this.standstills + 1 : 0;
    this.time = time;
    if (this.standstills === 0) return;
    if (this.context?.state === 'suspended' && this.standstills < 4) this.resume();
    else if (Number.isInteger(Math.log2(this.standstills))) void this.suspend().then(() => this.resume());
  }
}
