import { concatenated, cut, fade, readWav, resampled, type Sound, secondsOf, trimmed } from '../workshop/index.ts';
import { outputOf } from '../workshop/programs.ts';

const model = '/usr/share/festival/voices/us/cmu_us_slt_arctic_hts/hts/cmu_us_slt_arctic_hts.htsvoice';
/** The recorded speaker's sample rate, and the middle of her voice. */
const [modelRate, modelHertz] = [32000, 172];

/** `size`: how much smaller the mouth is than hers; `hertz`: the middle of the voice; `melody`: how much more it rises and falls. */
export const voices = {
  rilou: { size: 1.24, hertz: 300, speed: 0.86, melody: 1.5 },
  jas: { size: 1.18, hertz: 252, speed: 0.92, melody: 1.4 },
  liam: { size: 1.12, hertz: 225, speed: 0.9, melody: 1.2 },
  teacher: { size: 1.04, hertz: 205, speed: 0.92, melody: 1.5 },
  mom: { size: 0.96, hertz: 174, speed: 0.88, melody: 1.3 },
};
export type Voice = keyof typeof voices;
type Manner = (typeof voices)[Voice];

/** At the end of a line, a "b", "g" or "p" would hardly be heard. So these words go on with an "uh", which is cut off. */
const withUh = {
  pig: 'p ih 1, g ax',
  sheep: 'sh iy iy 1, p ax',
  superb: 's uw, p er 1, b ax',
};
const endsWithUh = new RegExp(`\\b(${Object.keys(withUh).join('|')})\\W*$`, 'i');

function withoutUh(sound: Sound): Sound {
  const whole = trimmed(sound);
  return fade(cut(whole, 0, secondsOf(whole) - 0.18), 0, 0.02);
}

/** Words that would be said wrongly or unclearly: their syllables, the stressed one with a 1. */
const words = {
  rilou: 'r iy 1, l uw',
  jas: 'jh ae s 1',
  vivo: 'v v iy 1, v v ow',
  hurray: 'hh uh 1, w ax, r ey 1',
  kennel: 'k eh n 1, ax l',
  awesome: 'ao 1, s ih m',
  uh: 'ah 1',
  woof: 'w uh f 1',
  lives: 'l ih v z 1',
  desert: 'd eh 1, z er t',
  theres: 'dh eh r z 1',
  hippo: 'hh ih p 1, ow 1',
  leopard: 'l eh p 1, er d',
  giraffe: 'jh ax, r ae f 1',
  wag: 'w eh g 1',
  purr: 'p er r 1',
  mmm: 'm m m 1',
  nyah: 'n y aa 1',
  ...withUh,
};
const entries = Object.entries(words).flatMap(([word, sounds]) => {
  const syllables = sounds.split(', ').map((syllable) => `((${syllable.replace(' 1', '')}) ${syllable.endsWith('1') ? 1 : 0})`);
  return ['nil', 'n', 'v', 'j'].map((kind) => `(lex.add.entry '("${word}" ${kind} (${syllables.join(' ')})))`);
});

/** Festival's set-up: the words above, and a pause at each comma and nowhere else. */
const reader = `
(voice_cmu_us_slt_arctic_hts)
(Parameter.set 'Phrase_Method 'cart_tree)
(set! phrase_cart_tree
  '((R:Token.n.name is 0) ((R:Token.parent.punc is ",") ((B)) ((n.name is 0) ((BB)) ((NB)))) ((NB))))
${entries.join('\n')}`;

/** Festival reads the sentence, hts_engine speaks it. There is a short pause at both ends. */
async function sentence(words: string, { size, hertz, speed, melody }: Manner): Promise<Sound> {
  const script = `${reader}\n(hts_dump_feats (utt.synth (Utterance Text "${words}")) hts_feats_list sounds)`;
  const sounds = await outputOf('festival', ({ from, to }) => ['-b', `(set! sounds "${to}")`, from], Buffer.from(script));
  // A higher sample rate raises a voice's resonances, as a smaller mouth does, and leaves pitch and pace alone. The lower ones
  // shouldn't rise as far, so the curve by which the model spreads them (0.45) follows.
  const frame = Math.round((size * modelRate) / 200);
  const options = {
    s: frame * 200,
    p: frame,
    a: 0.45 + 0.15 * (size - 1),
    r: speed,
    fm: 12 * Math.log2(hertz / modelHertz),
    jf: melody ** 2,
    jm: 0.7,
  };
  const flags = Object.entries(options).flatMap(([name, value]) => [`-${name}`, `${value}`]);
  const wav = await outputOf('hts_engine', ({ from, to }) => ['-m', model, ...flags, '-ow', to, from], sounds);
  const spoken = resampled(readWav(wav), 1);
  return endsWithUh.test(words) ? withoutUh(spoken) : spoken;
}

/** Says one or more sentences in a character's voice. At the same speed, all voices take the same time for the same words. */
export async function say(voice: Voice, words: string, manner: Partial<Manner> = {}): Promise<Sound> {
  const sentences = words.replaceAll('’', "'").split(/(?<=[.!?]) /);
  return concatenated(...(await Promise.all(sentences.map((one) => sentence(one, { ...voices[voice], ...manner })))));
}
