import { cut, peakOf, readWav, type Sound, trimmed } from '../workshop/index.ts';
import { outputOf } from '../workshop/programs.ts';

export type Voice = 'rilou' | 'jas' | 'liam' | 'teacher' | 'mom';

/** Has the program that SPEAKER names say something in a character's voice. */
export async function say(voice: Voice, words: string): Promise<Sound> {
  const program = process.env.SPEAKER;
  if (!program) throw new Error('voices need a program that speaks: --speaker PROGRAM');
  return readWav(await outputOf(program, ({ to }) => [voice, words, to]));
}

/**
 * A speech synthesizer may take a faint consonant at either end for silence and leave it out: "fish" becomes "ish", "sheep" "she".
 * So the words are said between two other sentences, which are cut off here.
 */
export async function sayInFull(voice: Voice, words: string): Promise<Sound> {
  const all = await say(voice, `Ah. ${words} Ah.`);
  const [samples] = all.channels;
  const [loud, pause] = [0.03 * peakOf(all), 0.2 * all.rate];
  /** Goes from one end over the "Ah" into the pause beside it. */
  const pastAh = (end: number, step: number) => {
    let [at, lastLoud] = [end, end];
    for (; Math.abs(at - lastLoud) < pause; at += step) if (Math.abs(samples[at]) > loud) lastLoud = at;
    return at / all.rate;
  };
  return trimmed(cut(all, pastAh(0, 1), pastAh(samples.length - 1, -1)), { quiet: 0.003 });
}
