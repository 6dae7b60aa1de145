/** The teacher's loops: she waits, grows impatient, laughs; with empty hands or with what she holds. */
import { type ClipName, clip } from '../../../library/index.ts';
import type { Mouth } from '../../cast/teacher/head.ts';
import { type Hand, moved, onHerHeart } from '../../cast/teacher/person.ts';
import { caring } from '../../shared/concern.ts';
import { thereAndBack } from '../../shared/motions.ts';
import { type Acting, type Bearing, sitting, sittingQuietly } from './seated.ts';

interface Holding extends Omit<Partial<Acting>, 'left' | 'right'> {
  left?: Hand;
  right?: Hand;
  /** while she is calm her eyes rest on the child whose turn it is */
  look?: Bearing['look'];
}

type Child = 'baby2' | 'jas2' | 'liam2';
type Mood = readonly [frames: number, from: Bearing, to: Bearing, mouth: Mouth];

export const moods = {
  calm: [25, {}, { stretch: 1.009, tilt: 1.6 }, 'closed'],
  tense: [25, { look: 'tense', tilt: -1 }, { look: 'tense', tilt: -4, stretch: 1.012, nod: 0.1 }, 'pursed'],
  laughing: [
    13,
    { look: 'laughing', nod: 0.3, stretch: 0.98 },
    { look: 'laughing', nod: -0.7, tilt: 5, stretch: 1.07 },
    'laughing',
  ],
} as const satisfies Record<string, Mood>;

/** She looks at a child who cries: the girls sit at her left, Liam at her right. */
function concernedFor(child: Child): Mood {
  const liam = child === 'liam2';
  const bearing: Bearing = {
    look: liam ? 'concernedRight' : 'concernedLeft',
    turn: liam ? 1 : -1,
    nod: 0.4,
    tilt: liam ? 3 : -4,
  };
  return [25, bearing, { ...bearing, stretch: 1.009, tilt: liam ? 4.6 : -2.4 }, 'soft'];
}

const swaying = (frames: number) => thereAndBack(0, (frames - 1) / 2, frames - 1);

/** Her poses and her mouth in a mood, sitting or on her feet. */
export const inMood = ([frames, from, to, mouth]: Mood, look?: Bearing['look']) => ({
  poses: swaying(frames)({ look, ...from }, { look, ...to }),
  mouth: { 0: mouth },
});

export function loop(mood: Mood, { left, right, look, ...more }: Holding = {}, sits = sitting) {
  const [frames] = mood;
  const bobbing = (hand?: Hand) => hand && swaying(frames)(hand, moved(hand, 0, -1, 1.5));
  return { frames, layers: sits({ ...inMood(mood, look), left: bobbing(left), right: bobbing(right), ...more }) };
}

/** It only ever follows her calm loop. */
const impatient = (holding?: Holding) => loop(moods.tense, holding, sittingQuietly);

/** Her calm loop and her impatient one, if she has it, with the same thing. */
export function waits(calm: ClipName, tense?: ClipName, holding?: Holding): void {
  clip(calm, loop(moods.calm, holding));
  if (tense) clip(tense, impatient(holding));
}

clip('Tchr_tense', impatient());
clip('teacherCaresForGirls', loop(concernedFor('baby2')));
clip('teacherCaresForLiam', loop(concernedFor('liam2')));
caring('teacherAttends', 'Tchr_normal', {
  baby2: 'teacherCaresForGirls',
  jas2: 'teacherCaresForGirls',
  liam2: 'teacherCaresForLiam',
});

/** She waits with something for a child, who may cry. */
export function waitsFor(
  child: Child,
  [name, calm, concerned, tense]: readonly [name: ClipName, calm: ClipName, concerned: ClipName, tense?: ClipName],
  holding: Holding,
): void {
  waits(calm, tense, holding);
  clip(concerned, loop(concernedFor(child), holding));
  caring(name, calm, concerned);
}

clip('Tchr_laugh', loop(moods.laughing, { left: onHerHeart }));
