import type { Effect, Letter } from '../library/names/state.ts';
import type { Clip } from '../stage/clip.ts';
import { current, letters } from './characters.ts';
import type { Play } from './play.ts';
import { hush, sound } from './sounds.ts';

type Mood = 'normal' | 'watch' | 'tense' | 'sobbing';

/** What comes after each mood, where the character has such a pose. */
const nextMoods: Readonly<Record<Mood, readonly Mood[]>> = {
  normal: ['watch', 'tense'],
  watch: ['tense'],
  tense: ['sobbing'],
  sobbing: ['tense'],
};

const voices: Readonly<Partial<Record<Letter, Partial<Record<Mood, Effect>>>>> = {
  H: { watch: 'watch', tense: 'tense', sobbing: 'sobbing' },
  J: { watch: 'jasWatch', tense: 'jasTense', sobbing: 'jasSobbing' },
  L: { watch: 'liamWatch', tense: 'liamTense', sobbing: 'liamSobbing' },
};

/** One step on: a label begins with the mood, and what comes after that stays ("tense_turtle" leads to "sobbing_turtle"). */
function growSadder(play: Play, letter: Letter, who: Clip): void {
  const [, mood, pose = ''] = /^(normal|watch|tense|sobbing)(.*)/.exec(who.currentLabel ?? '') ?? [];
  if (!mood) return;
  const calm = letter === 'H' && play.state.normalWatch && mood === 'watch';
  const next = calm ? 'normal' : nextMoods[mood as Mood].find((other) => other + pose in who.symbol.labels);
  if (!next) return;
  who.goTo(next + pose);
  const voice = voices[letter]?.[next];
  if (voice) sound(play, voice);
}

/** One tick for everybody who waits. Sighs and sobs end with the face that goes with them. */
export function growImpatient(play: Play): void {
  const { state, levels } = play;
  for (const letter of letters) {
    const who = current(state, letter);
    const patience = levels[state.currentLevel]?.patience[letter];
    if (!who || !patience) continue;
    if (state[`isWaiting${letter}`]) {
      if (state[`waitingTime${letter}`] >= patience) {
        state[`waitingTime${letter}`] = 0;
        growSadder(play, letter, who);
      }
      state[`waitingTime${letter}`]++;
    }
    for (const [mood, voice] of Object.entries(voices[letter] ?? {})) if (!who.currentLabel?.startsWith(mood)) hush(play, voice);
  }
}
