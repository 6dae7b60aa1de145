import type { Letter } from '../library/names/state.ts';
import type { Play } from './play.ts';
import { type Effect, hush, sound } from './sounds.ts';
import { letters } from './state.ts';

/** What is heard as a character begins to watch, grows tense, sobs. */
const voices: Readonly<Partial<Record<Letter, readonly Effect[]>>> = { H: ['watch', 'tense', 'sobbing'] };

export function hushMood(play: Play, letter: Letter): void {
  hush(play, ...(voices[letter] ?? []));
}

/** One tick for everybody who waits. A label without a next step stays, and the time begins anew. */
export function growImpatient(play: Play): void {
  const { state, levels } = play;
  for (const letter of letters) {
    const mood = levels[state.currentLevel]?.moods[letter];
    if (!mood || !state[`isWaiting${letter}`]) continue;
    if (state[`waitingTime${letter}`] >= mood.every) {
      state[`waitingTime${letter}`] = 0;
      const who = mood.who();
      const next = mood.steps[who?.currentLabel ?? ''];
      if (who && next) {
        who.goTo(next);
        const voice = voices[letter]?.find((effect) => next.startsWith(effect));
        if (voice) sound(play, voice);
      }
    }
    state[`waitingTime${letter}`]++;
  }
}
