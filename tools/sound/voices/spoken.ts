import type { SoundId } from '../../../src/library/sounds.ts';
import type { Line } from '../tables.ts';
import { filtered, mix, type Sound, secondsOf, trimmed, withReverb } from '../workshop/index.ts';
import { say, type Voice, voices } from './speaker.ts';

/** Lines respelled for the speaker, where that makes them clearer. */
const readings: Partial<Record<SoundId, string>> = {
  rilouBirdSound: 'The little bird says, tweet!',
  rilouHorseSound: 'The horse says, neigh!',
  rilouHenSound: 'The hen says, cluck!',
  rilouLionSound: 'The great lion says, roar!',
  rilouCowSound: 'The cow, says moo!',
  rilouDogSound: 'The dog says, woof!',
  oddInPetSound: 'Which one, is not a pet animal?',
  oddInFarmSound: 'Which one, is not a farm animal?',
  oddInWildSound: 'Which one, is not a wild animal?',
  foodRilouSound: 'Let’s feed the animals! Who, eats what?',
  habitatJasSound: 'Every animal has a home. Who, lives where?',
  quest1RilouSound: 'Peck, peck! Who, eats seeds?',
  quest3RilouSound: 'Wag, wag! Who, eats this?',
  quest4RilouSound: 'Purr, purr! Who, eats this?',
  quest5RilouSound: 'Squeak, squeak! Who, eats this?',
  quest2LiamSound: 'What does the bee, make?',
  hippoHSound: 'I saw, a hippo, take a bath!',
  eagleJSound: 'Look, theres an eagle!',
  wrongHSound: 'Uh, oh!',
  wrongLSound: 'Uh, oh!',
  wrongJSound: 'Uh, oh!',
};

/** Equalizes a voice (less bass, more presence) and adds a little reverb. */
export function warmed(sound: Sound): Sound {
  const clear = filtered(filtered(filtered(sound, 'highpass', 120), 'lowshelf', 450, 0.7, -5), 'peak', 2800, 0.6, 4);
  return withReverb(filtered(clear, 'highshelf', 5000, 0.7, 3), { wet: 0.05, seconds: 0.18, size: 0.6 });
}

/** Cheeks that open and close around what is in them, some three times a second. */
const withFullMouth = (sound: Sound) =>
  filtered(sound, 'lowpass', (t) => 1900 + 1100 * Math.sin(2 * Math.PI * (3.1 * t + 0.15 * Math.sin(5 * t))), 1.1);

const children: [voice: Voice, late: number, volume: number][] = [
  ['rilou', 0, 1],
  ['jas', 0.018, 0.85],
  ['liam', 0.035, 0.8],
];

/** What is long in its tone is drawn out, and what would last too long is said faster. */
async function atItsPace(voice: Voice, words: string, { tone, seconds }: Line): Promise<Sound> {
  const speed = voices[voice].speed * (tone.includes('long') ? 0.6 : 1);
  const said = await say(voice, words, { speed });
  const haste = secondsOf(trimmed(said)) / seconds;
  return haste > 1 ? say(voice, words, { speed: speed * haste }) : said;
}

/** Without the murmur before a first b, d or g: it is too faint for an MP3, which would begin with silence. */
const withoutMurmur = (sound: Sound, words: string) => (/^[bdg]/i.test(words) ? trimmed(sound, { quiet: 0.015 }) : sound);

export async function spoken(line: Line): Promise<Sound> {
  const { speaker, tone } = line;
  const words = readings[line.id] ?? line.words;
  if (speaker === 'all children') {
    const voices = children.map(async ([voice, at, volume]) => ({ sound: await say(voice, words, { speed: 0.86 }), at, volume }));
    return warmed(mix(...(await Promise.all(voices))));
  }
  const voice = withoutMurmur(warmed(await atItsPace(speaker.toLowerCase() as Voice, words, line)), words);
  return tone.includes('chewing') ? withFullMouth(voice) : voice;
}
