import type { SoundId } from '../../../src/library/sounds.ts';

/** Lines respelled for the speech synthesizer, where that makes them clearer. A comma is a pause; at | a chorus takes breath. */
export const readings: Partial<Record<SoundId, string>> = {
  rilouFishSound: 'Fish for Vee-voh!',
  rilouBirdSound: 'The little bird says, tweet!',
  rilouHorseSound: 'The horse says, neigh!',
  rilouHenSound: 'The hen says, cluck!',
  rilouLionSound: 'The great lion says, roar!',
  rilouCowSound: 'The cow says, moo!',
  rilouDogSound: 'The dog says, woof!',
  teacherThankuSound: 'Thank you, dear Reeloo! Which animal is this?',
  prayerSound:
    'Thank you for the furry ones. | The feathery and the tall. | The tiny ones. | The splashy ones. | Thank you for them all!',
  cheerSound: 'Hurray! | Hurray!',
  quest1JasSound: 'Who lives here, and hides nuts?',
  quest3JasSound: 'Who is big, and lives in the jungle?',
  quest4JasSound: 'Who lives here, in the hot desert?',
  quest5JasSound: 'Who lives here, and flies at night?',
  wrongHSound: 'Uh. Oh!',
  wrongJSound: 'Uh. Oh!',
};

/** "AWEsome!" */
const gladAtOnce = [2, 6, 5, 1, -1, -2];
/** "CorRECT!" */
const gladAtTheEnd = [0, 0, 2, 6, 3, -2];
/** Two level notes a third apart, as children call across a garden. */
const calling = [3, 4, 4, 4, 1, 1, 1];

/** The synthesizer lets a lone word sink as if it were bored. These get a melody: semitones over the mean pitch. */
export const tunes: Partial<Record<SoundId, number[]>> = {
  teacherGoodSound: gladAtOnce,
  brilliantTSound: gladAtOnce,
  awesomeHSound: gladAtOnce,
  awesomeLSound: gladAtOnce,
  awesomeJSound: gladAtOnce,
  elephantLSound: gladAtOnce,
  correctTSound: gladAtTheEnd,
  correctHSound: gladAtTheEnd,
  correctLSound: gladAtTheEnd,
  correctJSound: gladAtTheEnd,
  superbHSound: gladAtTheEnd,
  superbLSound: gladAtTheEnd,
  superbJSound: gladAtTheEnd,
  comeonSound: gladAtTheEnd,
  hurraySound: gladAtTheEnd,
  cheerSound: gladAtTheEnd,
  wrongHSound: calling,
  wrongLSound: calling,
  wrongJSound: calling,
  byeSound: calling,
  byeJasSound: calling,
  byeLiamSound: calling,
};
