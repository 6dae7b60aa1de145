/*
 * Joins the drive, the four episodes, the binoculars and the closing talk into the one set of
 * rules for the level. The parts are built once from the same `trip` and share what they remember
 * through its state. Their actions and callbacks are merged into flat tables, so a name used twice
 * would keep only the later entry.
 */
import { parkAnimals, type RiddleCallback, type TripCallback } from '../../../library/story/trip.ts';
import { blank } from '../../clips.ts';
import type { Rules } from '../../context.ts';
import { playEffect } from '../../sounds.ts';
import { binoculars } from './binoculars.ts';
import { closingTalk } from './closing.ts';
import { drive } from './drive.ts';
import { elephantEpisode } from './elephant.ts';
import { frogEpisode } from './frog.ts';
import { giraffeEpisode } from './giraffe.ts';
import { monkeyEpisode } from './monkey.ts';
import { sitInFarJeep } from './places.ts';
import { placeRoad } from './road.ts';
import { animalNow, decideFirstAction, type Trip } from './trip.ts';

/** Level 9: the jeep trip, with a stop for each of four animals in an order drawn by lot. */
export function tripRules(trip: Trip): Rules {
  const { state, children: park } = trip;
  // The keys have to match the animals' instance names, by which `animalNow` picks an episode.
  const episodes = {
    monkey: monkeyEpisode(trip),
    elephant: elephantEpisode(trip),
    frog: frogEpisode(trip),
    giraffe: giraffeEpisode(trip),
  };
  const { monkey, elephant, frog, giraffe } = episodes;
  const [driving, looking, closing] = [drive(trip, episodes), binoculars(trip), closingTalk(trip)];
  // The animal is looked up when the callback comes, not when the table is built, so
  // `currentAnimal` must be set by then. An episode without `replies`, such as the monkey's, lets
  // the call pass.
  const reply = (name: RiddleCallback) => () => episodes[animalNow(trip)].replies?.[name]();

  const callbacks: Readonly<Record<TripCallback, () => void>> = {
    ...driving.story,
    ...monkey.story,
    ...elephant.story,
    ...frog.story,
    ...giraffe.story,
    ...looking.story,
    ...closing.story,
    whoAmI: reply('whoAmI'),
    maskInBag: reply('maskInBag'),
    animalCame: reply('animalCame'),
    animalSound: reply('animalSound'),
    animalGone: reply('animalGone'),
  };

  return {
    setInitState() {
      state.hudAnimalArr = parkAnimals.map((name) => park[name]);
      for (const animal of [park.frog, park.monkey, park.elephantG, park.giraffeG, park.eagle, park.eagle1])
        animal.visible = false;
      // these would cost the most if they played on unseen
      blank(park.elephant, park.elephant1, park.giraffe);
      // off stage they would be drawn for nothing
      for (const figure of [park.Dteacher, park.Djas, park.Dliam, park.Dbaby]) figure.visible = false;
      placeRoad(trip);
      // Until the four current characters are set, `pose` skips them silently, so this has to come
      // before the first action.
      sitInFarJeep(trip);
      playEffect(trip, 'jungle', true);
      // While this is false, `onMouseDown` passes over whatever the hints ask for.
      state.canPick = true;
    },
    decideFirstAction: () => decideFirstAction(trip),
    actions: Object.assign({}, ...[driving, ...Object.values(episodes), looking, closing].map(({ actions }) => actions)),
    callbacks,
    moodPeriod: { H: 60, T: 90, J: 60, L: 60 },
  };
}
