import { MPEGDecoder } from 'mpg123-decoder';
import { outputOf } from './programs.ts';
import { eachChannel, type Sound } from './sound.ts';
import { writeWav } from './wav.ts';

/** Samples of the loop's other end that a loop carries on both sides, so that the encoder knows what it joins to. */
const loopPadding = 2304;

/**
 * Mono or stereo, as the sound is. The LAME header stays in the file: it tells the exact length, and the browser's
 * decoder cuts off what lies before and after, so that a loop joins without a gap.
 */
export async function encodeMp3(sound: Sound, { kilobits = 64, loops = false } = {}): Promise<Buffer> {
  const whole = loops
    ? eachChannel(sound, (channel) => joined(channel.slice(-loopPadding), channel, channel.slice(0, loopPadding)))
    : sound;
  const options = ['--quiet', '-q', '2', '-b', `${kilobits}`, '--resample', '44.1', '--noreplaygain'];
  const mode = sound.channels.length === 1 ? 'm' : 'j';
  const mp3 = await outputOf('lame', ({ from, to }) => [...options, '-m', mode, from, to], writeWav(whole));
  if (loops) addPaddingToHeader(mp3, loopPadding);
  return mp3;
}

function joined(...parts: Float32Array[]): Float32Array {
  const whole = new Float32Array(parts.reduce((length, part) => length + part.length, 0));
  let at = 0;
  for (const part of parts) {
    whole.set(part, at);
    at += part.length;
  }
  return whole;
}

/** Raises the LAME header's encoder delay and padding, so that decoders skip that many more samples at both ends. */
function addPaddingToHeader(mp3: Buffer, samples: number) {
  const header = mp3.indexOf('Info') + 120;
  const [ends, check] = [header + 21, header + 34];
  if (checksum(mp3.subarray(0, check)) !== mp3.readUInt16BE(check)) throw new Error('lame wrote no header that is understood');
  const both = mp3.readUIntBE(ends, 3);
  mp3.writeUIntBE((((both >> 12) + samples) << 12) | ((both & 4095) + samples), ends, 3);
  mp3.writeUInt16BE(checksum(mp3.subarray(0, check)), check);
}

function checksum(bytes: Uint8Array): number {
  let sum = 0;
  for (const byte of bytes) {
    sum ^= byte;
    for (let bit = 0; bit < 8; bit++) sum = sum & 1 ? (sum >> 1) ^ 0xa001 : sum >> 1;
  }
  return sum;
}

/** Decodes an MP3 as the browser does, without any program installed. */
export async function readMp3(file: Uint8Array): Promise<Sound> {
  const decoder = new MPEGDecoder();
  await decoder.ready;
  const { channelData, samplesDecoded, sampleRate } = decoder.decode(file);
  const channels = channelData.map((channel) => channel.slice(0, samplesDecoded));
  decoder.free();
  const [left, right] = channels; // a mono file comes out twice
  return { rate: sampleRate, channels: right?.every((sample, i) => sample === left[i]) ? [left] : channels };
}
