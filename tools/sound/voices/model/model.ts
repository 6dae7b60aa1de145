/** The speech model: phonemes in, a voice out. `npm run speech-model` fetches it. */
import { existsSync, readFileSync } from 'node:fs';
import { createRequire } from 'node:module';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

const folder = process.env.VOICE_MODEL ?? fileURLToPath(new URL('../../../../.cache/voice', import.meta.url));
/** Samples a second, phoneme lengths a second, and pitches a second. */
export const [modelRate, stepsPerSecond, pitchesPerSecond] = [24000, 40, 80];

/** What is used of the program that runs the model; it is installed beside it. */
type Tensor = { data: ArrayLike<number | bigint> };
type Session = { run(input: Record<string, Tensor>): Promise<Record<string, Tensor>> };
type Runtime = {
  InferenceSession: { create(file: string, options: { intraOpNumThreads: number }): Promise<Session> };
  Tensor: new (type: string, data: ArrayLike<number | bigint>, shape: number[]) => Tensor;
};

let loaded: ReturnType<typeof load> | undefined;
async function load() {
  if (!existsSync(join(folder, 'plan.onnx'))) throw new Error(`no speech model in ${folder}: npm run speech-model puts it there`);
  const runtime: Runtime = createRequire(join(folder, 'index.js'))('onnxruntime-node');
  const [plan, voice] = await Promise.all(
    ['plan.onnx', 'voice.onnx'].map((file) =>
      runtime.InferenceSession.create(join(folder, file), { intraOpNumThreads: Number(process.env.VOICE_THREADS ?? 2) }),
    ),
  );
  const { vocab } = JSON.parse(readFileSync(join(folder, 'vocab.json'), 'utf8')) as { vocab: Record<string, number> };
  return { runtime, plan, voice, vocab };
}

const styles = new Map<string, Float32Array>();
function stylesOf(name: string): Float32Array {
  const known = styles.get(name);
  if (known) return known;
  const file = readFileSync(join(folder, 'voices', `${name}.bin`));
  const numbers = new Float32Array(file.buffer, file.byteOffset, file.length / 4);
  styles.set(name, numbers);
  return numbers;
}

/** 128 numbers for the sound of a voice and 128 for its manner, with a row for each length of text: "a*0.7+b*0.3" mixes voices, "a/b" has a's sound and b's manner. */
function styleOf(blend: string, row: number): Float32Array {
  const style = new Float32Array(256);
  const [sound, manner = sound] = blend.split('/');
  for (const [half, parts] of [sound, manner].entries()) {
    for (const part of parts.split('+')) {
      const [name, share = 1] = part.split('*');
      const numbers = stylesOf(name).subarray(row * 256 + half * 128, row * 256 + half * 128 + 128);
      numbers.forEach((number, i) => {
        style[half * 128 + i] += number * Number(share);
      });
    }
  }
  return style;
}

export type Plan = {
  /** of each phoneme, in steps */ lengths: number[] /** in hertz, near 0 where there is no voice */;
  melody: Float32Array;
};

/** Speaks phonemes, each at its own speed, on the melody that `sing` makes of the model's own. */
export async function pronounce(
  phonemes: string[],
  { style, row = phonemes.length, speeds }: { style: string; row?: number; speeds: number[] },
  sing: (plan: Plan) => Float32Array,
): Promise<{ samples: Float32Array; lengths: number[] }> {
  loaded ??= load();
  const { runtime, plan, voice, vocab } = await loaded;
  const unknown = phonemes.find((phoneme) => !(phoneme in vocab));
  if (unknown) throw new Error(`"${unknown}" in "${phonemes.join('')}" is no phoneme`);
  const tokens = BigInt64Array.from([0, ...phonemes.map((phoneme) => vocab[phoneme]), 0], BigInt);
  const input = {
    tokens: new runtime.Tensor('int64', tokens, [1, tokens.length]),
    style: new runtime.Tensor('float32', styleOf(style, row), [1, 256]),
    speed: new runtime.Tensor('float32', Float32Array.from([1, ...speeds, 1]), [tokens.length]),
  };
  const planned = await plan.run(input);
  const lengths = Array.from(planned.lengths.data, Number);
  const melody = Float32Array.from(planned.melody.data as ArrayLike<number>);
  const pitch = sing({ lengths, melody }).map((hertz, i) => hertz / melody[i]);
  const { audio } = await voice.run({ ...input, pitch: new runtime.Tensor('float32', pitch, [pitch.length]) });
  return { samples: Float32Array.from(audio.data as ArrayLike<number>), lengths };
}
