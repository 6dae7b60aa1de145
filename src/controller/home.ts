import type { Actor } from '../library/names/index.ts';
import { showHint } from './hints.ts';
import { homeActions } from './home-actions.ts';
import { type HomeCallbacks, homeStory } from './home-story.ts';
import type { Level, Mood, Play } from './play.ts';
import { partsOf } from './things.ts';

/** Rilou stands with empty hands, holds her clay turtle, or stands at the back table. */
const impatience: Mood['steps'] = {
  normal: 'watch',
  watch: 'tense',
  tense: 'sobbing',
  sobbing: 'tense',
  normal_turtle: 'tense_turtle',
  tense_turtle: 'sobbing_turtle',
  sobbing_turtle: 'tense_turtle',
  normal1: 'watch1',
  watch1: 'tense1',
  tense1: 'sobbing1',
  sobbing1: 'tense1',
};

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
    begin() {
      const { cat1, shelf } = room();
      state.currentCat = cat1;
      state.randArray = ['h_DcookieE', 'h_DcookieF1', 'h_DcookieD'];
      shelf.child('shelf_obj').visible = false;
    },
    firstAction() {
      room().cat1.goTo('normal');
      showHint(play, 'c_Dball');
    },
    actions: homeActions(play, room),
    moods: { H: { who: () => state.currentBaby, every: 90, steps: impatience } },
  };
  return { level, callbacks: homeStory(play, room) };
}
