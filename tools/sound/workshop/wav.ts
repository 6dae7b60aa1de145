/*
 * Converts between the bytes of a WAV file and samples in one array a channel. Reading walks the
 * chunks, remembers the format and returns at the first data chunk, so the format has to come
 * before the data or the defaults apply. It takes 16-bit integers and 32-bit floats, while writing
 * makes 16-bit integers only.
 */
import type { Sound } from './sound.ts';

export function readWav(file: Uint8Array): Sound {
  const data = new DataView(file.buffer, file.byteOffset, file.byteLength);
  let [kind, channels, rate, bits] = [1, 1, 44100, 16];
  for (let at = 12; at + 8 <= data.byteLength; ) {
    const name = String.fromCharCode(...file.subarray(at, at + 4));
    // A size that claims more than the file holds is cut to what is left, so such a data chunk is
    // still read to the end of the file.
    const size = Math.min(data.getUint32(at + 4, true), data.byteLength - at - 8);
    const body = at + 8;
    if (name === 'fmt ') {
      [kind, channels, rate, bits] = [
        data.getUint16(body, true),
        data.getUint16(body + 2, true),
        data.getUint32(body + 4, true),
        data.getUint16(body + 14, true),
      ];
    } else if (name === 'data') {
      const float = bits === 32 && kind !== 1;
      if (!float && bits !== 16) throw new Error(`WAV with ${bits} bits is not read`);
      const bytes = bits / 8;
      const sample = (i: number) => (float ? data.getFloat32(body + i * 4, true) : data.getInt16(body + i * 2, true) / 32768);
      const length = Math.floor(size / bytes / channels);
      return {
        rate,
        channels: Array.from({ length: channels }, (_, side) =>
          Float32Array.from({ length }, (_, i) => sample(i * channels + side)),
        ),
      };
    }
    // Chunks start at even offsets: a body of 5 bytes is followed by one of padding that its size
    // leaves out.
    at = body + size + (size % 2);
  }
  throw new Error('WAV without sound');
}

export function writeWav({ rate, channels }: Sound): Buffer {
  const length = channels[0].length;
  const body = Buffer.alloc(length * channels.length * 2);
  channels.forEach((channel, side) => {
    channel.forEach((sample, i) => {
      // Clamps first, because writeInt16LE throws on values out of range. Frames are interleaved:
      // in stereo, sample 3 of the right channel is at byte (3 * 2 + 1) * 2 = 14.
      body.writeInt16LE(Math.round(Math.max(-1, Math.min(1, sample)) * 32767), (i * channels.length + side) * 2);
    });
  });
  const head = Buffer.alloc(44);
  head.write('RIFF', 0);
  head.writeUInt32LE(36 + body.length, 4);
  head.write('WAVEfmt ', 8);
  head.writeUInt32LE(16, 16);
  head.writeUInt16LE(1, 20);
  head.writeUInt16LE(channels.length, 22);
  head.writeUInt32LE(rate, 24);
  head.writeUInt32LE(rate * channels.length * 2, 28);
  head.writeUInt16LE(channels.length * 2, 32);
  head.writeUInt16LE(16, 34);
  head.write('data', 36);
  head.writeUInt32LE(body.length, 40);
  return Buffer.concat([head, body]);
}
