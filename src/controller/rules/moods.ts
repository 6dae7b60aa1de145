import type { Effect } from '../../library/sounds.ts';
import type { Letter } from '../../library/state.ts';
import type { Clip } from '../../stage/clip.ts';
import type { Context } from '../context.ts';
import { playEffect, stopEffects } from '../sounds.ts';
import { current, letters } from './characters.ts';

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
function worsenMood(context: Context, letter: Letter, who: Clip): void {
  const [, mood, pose = ''] = /^(normal|watch|tense|sobbing)(.*)/.exec(who.currentLabel ?? '') ?? [];
  if (!mood) return;
  const calm = letter === 'H' && context.state.normalWatch && mood === 'watch';
  const next = calm ? 'normal' : nextMoods[mood as Mood].find((other) => other + pose in who.symbol.labels);
  if (!next) return;
  who.goTo(next + pose);
  const voice = voices[letter]?.[next];
  if (voice) playEffect(context, voice);
}

/** One tick for everybody who waits. Sighs and sobs end with the face that goes with them. */
export function updateMoods(context: Context): void {
  const { state, rules } = context;
  for (const letter of letters) {
    const who = current(state, letter);
    const period = rules?.moodPeriod?.[letter];
    if (!who || !period) continue;
    if (state[`isWaiting${letter}`]) {
      if (state[`waitingTime${letter}`] >= period) {
        state[`waitingTime${letter}`] = 0;
        worsenMood(context, letter, who);
      }
      state[`waitingTime${letter}`]++;
    }
    for (const [mood, voice] of Object.entries(voices[letter] ?? {}))
      if (!who.currentLabel?.startsWith(mood)) stopEffects(context, voice);
  }
}
