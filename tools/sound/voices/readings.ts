import type { SoundId } from '../../../src/library/sounds.ts';

/** How a line is written for the speaker where it says it more clearly so: a comma makes it finish the word before. */
export const readings: Partial<Record<SoundId, string>> = {
  rilouElephantSound: 'Ellephant.',
  rilouFishSound: 'Fish, for Vivo!',
  teacherThankuSound: 'Thank you, dear Reeloo! Which animal is this?',
  wildTSound: 'Let’s meet, the wild animals!',
  farmTSound: 'Let’s meet, the farm animals!',
  petTSound: 'Let’s meet, the pet animals!',
  jasRabbitSound: 'Black, rabbit!',
  habitatJasSound: 'Every animal has, a home. Who lives where?',
  quest2RilouSound: 'Hop, hop! Who eats, carrots?',
  quest5RilouSound: 'Squeak, squeak! Who eats, this?',
  quest1LiamSound: 'What do we get, from the pig?',
  quest2LiamSound: 'What does the bee, make?',
  quest4LiamSound: 'What does the cow, give us to drink?',
  quest5LiamSound: 'What grows, on the sheep?',
  quest1JasSound: 'Who lives here, and hides nuts?',
  quest3JasSound: 'Who is big, and lives in the jungle?',
  quest4JasSound: 'Who lives here, in the hot desert?',
  wrongHSound: 'Uh. Oh!',
  wrongJSound: 'Uh. Oh!',
};
