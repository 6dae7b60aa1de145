/*
 * Joins the home level's actions and story into one set of rules and prepares the room, hiding the
 * clips that appear later and opening with the ball for Vivo.
 */
import { blank } from '../../clips.ts';
import type { Rules } from '../../context.ts';
import { showHint } from '../../rules/hints.ts';
import { type Home, homeActions } from './actions.ts';
import { cookieHints, homeStory } from './story.ts';

/** Level 1: Rilou at home with Vivo and mom. */
export function homeRules(home: Home): Rules {
  const { state, children: room } = home;
  return {
    setInitState() {
      blank(room.baby1, room.baby2, room.baby3, room.mom1, room.cat2, room.cat4, room.cat5);
      blank(room.ball1, room.turtle1, room.turtle2, room.train1, room.monkey2, room.monkey3);
      room.shelf.child('shelf_obj').visible = false;
      state.currentCat = room.cat1;
      state.canPick = true;
      // The shared list can be handed over as it is, because `randomHint` replaces the array with
      // a filtered copy and never changes it in place.
      state.randArray = cookieHints;
    },
    decideFirstAction() {
      room.cat1.goTo('normal');
      showHint(home, 'C', 'c_Dball');
    },
    actions: homeActions(home),
    callbacks: homeStory(home),
    moodPeriod: { H: 90 },
    overlapping: [room.cat4, room.toy6, room.train],
  };
}
