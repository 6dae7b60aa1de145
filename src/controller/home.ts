/*
 * Puts together level 1: the clip, the things absent at first, the opening steps, the actions and
 * the story callbacks. Actions and story get the same play and the same room function, so both
 * work on one state and on the current scene.
 */
import type { Actor } from '../library/names/index.ts';
import { showHint } from './hints.ts';
import { homeActions } from './home-actions.ts';
import { type HomeCallbacks, homeStory } from './home-story.ts';
import type { Level, Play } from './play.ts';
import { partsOf } from './things.ts';

/** Level 1: Rilou at home with Vivo and mom. */
export function createHome(play: Play): { level: Level; callbacks: HomeCallbacks } {
  const { state } = play;
  const room = () => partsOf(state.currentStep as Actor<'Level1'>);
  const level: Level = {
    clip: 'Level1',
    absent: [
      ...['baby1', 'baby2', 'baby3', 'mom1', 'cat2', 'cat4', 'cat5'],
      ...['ball1', 'turtle1', 'turtle2', 'train1', 'monkey2', 'monkey3'],
    ],
    // Fills randArray anew for each start, because randomHint empties it as the cookies are eaten.
    begin() {
      const { cat1, shelf } = room();
      state.currentCat = cat1;
      state.canPick = true;
      state.randArray = ['h_DcookieE', 'h_DcookieF1', 'h_DcookieD'];
      shelf.child('shelf_obj').visible = false;
    },
    firstAction() {
      room().cat1.goTo('normal');
      showHint(play, 'c_Dball');
    },
    actions: homeActions(play, room),
    patience: { H: 90 },
  };
  return { level, callbacks: homeStory(play, room) };
}
