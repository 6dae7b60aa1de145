/*
 * Draws the first channel of a sound as a PNG, one pixel column at a time. Each column takes its
 * share of the samples for the waveform and a window of 1024 around its start for the transform,
 * whose magnitudes become grey pixels. These collect in an image that is put on the canvas once,
 * and the time and frequency marks are drawn over it afterwards.
 */
import { createCanvas } from '@napi-rs/canvas';
import { type Sound, secondsOf } from './sound.ts';

/** FFT: the magnitude of each frequency in one window of samples (its length a power of two). */
function spectrum(samples: Float32Array): Float32Array {
  const size = samples.length;
  const [real, imaginary] = [new Float32Array(size), new Float32Array(size)];
  for (let i = 0, j = 0; i < size; i++) {
    real[j] = samples[i] * (0.5 - 0.5 * Math.cos((2 * Math.PI * i) / size));
    // Counts j up with its bits reversed, carrying from the top bit down: for a size of 8 it runs
    // 0, 4, 2, 6, 1, 5, 3, 7. The passes below need the samples in this order to work in place.
    let bit = size >> 1;
    for (; j & bit; bit >>= 1) j ^= bit;
    j ^= bit;
  }
  for (let length = 2; length <= size; length *= 2) {
    for (let i = 0; i < length / 2; i++) {
      const [cos, sin] = [Math.cos((2 * Math.PI * i) / length), -Math.sin((2 * Math.PI * i) / length)];
      for (let a = i; a < size; a += length) {
        const b = a + length / 2;
        const [x, y] = [real[b] * cos - imaginary[b] * sin, real[b] * sin + imaginary[b] * cos];
        [real[b], imaginary[b]] = [real[a] - x, imaginary[a] - y];
        real[a] += x;
        imaginary[a] += y;
      }
    }
  }
  // The upper half would only mirror the lower one, as the input has no imaginary part.
  return real.slice(0, size / 2).map((x, i) => Math.hypot(x, imaginary[i]));
}

/** Waveform above, spectrogram below (0 to 10 kHz, finer at the bottom), a line each 0.1 s or second. */
export function spectrogramOf(sound: Sound, title: string, width = 600): Buffer {
  const [wave, height, size] = [50, 250, 1024];
  const canvas = createCanvas(width, 16 + wave + height);
  const context = canvas.getContext('2d');
  const samples = sound.channels[0];
  const length = secondsOf(sound);
  context.fillStyle = '#fff';
  context.fillRect(0, 0, width, canvas.height);
  context.fillStyle = '#000';
  context.font = '12px sans-serif';
  context.fillText(`${title}  ${length.toFixed(2)} s`, 4, 12);
  const image = context.createImageData(width, height);
  for (let x = 0; x < width; x++) {
    const from = Math.floor((x / width) * samples.length);
    const part = samples.subarray(from, Math.max(from + 1, Math.floor(((x + 1) / width) * samples.length)));
    // The cap of 4000 samples bounds the number of arguments spread into one call; in longer
    // columns the rest doesn't show in the waveform.
    const [low, high] = [Math.min(...part.slice(0, 4000)), Math.max(...part.slice(0, 4000))];
    context.fillRect(x, 16 + wave / 2 - (high * wave) / 2, 1, Math.max(1, ((high - low) * wave) / 2));
    const window = new Float32Array(size);
    // Centres the window on the column's start. At sample 100 there are only 100 samples before
    // it, so they go in from index 412 and zeros stay ahead of them.
    window.set(samples.subarray(Math.max(0, from - size / 2), from + size / 2), Math.max(0, size / 2 - from));
    const magnitudes = spectrum(window);
    for (let y = 0; y < height; y++) {
      const hertz = 10000 * (1 - y / height) ** 1.6;
      const decibels = 20 * Math.log10(magnitudes[Math.round((hertz / sound.rate) * size)] / size + 1e-7);
      // -85 dB and below is white, -25 dB and above black; the 1e-7 above keeps the logarithm
      // finite in silence.
      const shade = 255 * (1 - Math.max(0, Math.min(1, (decibels + 85) / 60)));
      image.data.set([shade, shade, shade, 255], (y * width + x) * 4);
    }
  }
  context.putImageData(image, 0, 16 + wave);
  const step = length > 4 ? 1 : 0.1;
  context.fillStyle = '#e33a';
  for (let t = step; t < length; t += step) context.fillRect((t / length) * width, 16 + wave, 1, 8);
  for (const hertz of [500, 1000, 2000, 4000, 8000]) {
    // Inverts the row formula above, so the exponents 1.6 and 1 / 1.6 must change together.
    const y = 16 + wave + height * (1 - (hertz / 10000) ** (1 / 1.6));
    context.fillRect(0, y, 8, 1);
    context.fillText(`${hertz}`, 10, y + 4);
  }
  return canvas.toBuffer('image/png');
}
