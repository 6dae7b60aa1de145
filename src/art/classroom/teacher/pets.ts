/** The pet lesson: the teacher with rabbit, dog and mouse. */
import { clip, type Game, type LabelOf, named, part, pictures, type ScriptOf, type SoundId } from '../../../library/index.ts';
import { scriptedLips, type Words } from '../../cast/teacher/lips.ts';
import { onPalm } from '../../cast/teacher/person.ts';
import { bubble } from '../../shared/bubbles/speech.ts';
import type { Callback } from '../../shared/scripts.ts';
import { asking, carrying, praising, refusing, toward } from './gestures.ts';
import { loop, moods } from './moods.ts';
import { sitting } from './seated.ts';
import { goesOn, popping, speaksOfToy } from './talking.ts';

pictures({ Rabbit_HAND: ['_191', -53.9, -53.6, { scale: 0.3 }] });

type Pet = LabelOf<'newanimal'>;

/** The pets as they sit on her hand, their feet at the origin. */
clip('newanimal', {
  pages: [
    ['rabbit', part('Rabbit_HAND', 0, -43, { scale: 0.82 })],
    ['dog', part('_126', -45, -84, { scale: 0.54 })],
    ['mouse', part('_155', -49, -76, { scale: 0.41 })],
  ],
  scripts: { 0: (self) => self.stop() },
});

const palm = [-23, -4] as const;
/**
 * Makes a new part at each call and names it "anim", the name under which the scripts here find
 * the pet to turn it to another page.
 */
const pet = () => named({ anim: part('newanimal', ...palm) }).anim;

/** The pet that she was last given. */
const given = ({ state }: Game): Pet => (state.cAnim || 'rabbit') as Pet;

for (const [name, mood] of [
  ['Tchr_normal_newanimal', moods.calm],
  ['Tchr_normal_tense_001', moods.tense],
] as const) {
  // Runs again at frames 12 and 24, so a change of cAnim while she waits shows within the loop and
  // not just on entry.
  const holdIt: ScriptOf<typeof name> = (self, game) => self.child('anim').goTo(given(game));
  clip(name, { ...loop(mood, { right: carrying, ...onPalm(pet()) }), scripts: { 0: holdIt, 12: holdIt, 24: holdIt } });
}

// No script turns the pet in this clip or the next, so it stays on its first page: she holds the
// rabbit even if she was last given the dog.
speaksOfToy('Tchr_sound_newanimalcopy', 58, pet(), asking(toward.liam), ['whichAnimTSound', 9], 'whichAnimal', 'CanUTell');
speaksOfToy('Tchr_sound_newanimalcopy2', 58, pet(), praising(toward.liam), ['correctTSound', 9], 'correct', 'goodLiam');

/**
 * Poses count from 0, so 2 is the mouse. It is fixed here and doesn't depend on what she was last
 * given.
 */
const mouse = part('newanimal', ...palm, { pose: 2 });
speaksOfToy('Tchr_soundmouseno_step_02MOUNSHAND', 47, mouse, refusing(toward.jas), ['noTSound', 9], 'no', goesOn('who_knw'));

interface PetLine {
  pet?: Pet;
  text: LabelOf<'texb_teacher'>;
  voice: Extract<Words, SoundId | 'whoKnows'>;
  ends: Callback;
}

/**
 * The fallback for labels without an entry in `lines`. Dmouse and Drabbit rely on it, and show the
 * pet last given.
 */
const whatIsThis: PetLine = { text: 'wat_is_dis', voice: 'watZDisSound', ends: 'watIsDisSpin' };
const lines: Readonly<Record<string, PetLine>> = {
  goodRilou: { pet: 'dog', text: 'correct', voice: 'correctTSound', ends: 'brillintRilou' },
  who_knw: { pet: 'mouse', text: 'who_know', voice: 'whoKnows', ends: 'whoKnows' },
  say_mouse: { pet: 'mouse', text: 'mouse', voice: 'mouseTSound', ends: 'watIsDisSpin' },
  Ddog: { text: 'dog1', voice: 'whichAnimTSound', ends: 'watIsDisSpin' },
};

/** Shows the pet and the caption that belong to her label. */
function choose(...[self, game]: Parameters<ScriptOf<'Tchr_sound_newanimal'>>): PetLine {
  // The label is read afresh at each step, so the clip keeps no line of its own between frames.
  const line = lines[game.state.currentTeacher?.currentLabel ?? ''] ?? whatIsThis;
  // A pet named by the line wins: at goodRilou she holds the dog even if cAnim is "mouse".
  self.child('anim').goTo(line.pet ?? given(game));
  self.child('msg1').goTo(line.text);
  return line;
}

/** One clip for all her lines about dog and mouse. */
clip('Tchr_sound_newanimal', {
  frames: 58,
  layers: [
    popping(named({ msg1: bubble('texb_teacher') }).msg1, [0, 9, 49, 57]),
    sitting({ ...asking(toward.rilou, carrying)(57), ...onPalm(pet()), mouth: scriptedLips() }),
  ],
  scripts: {
    0: choose,
    9: (self, game) => {
      const { voice } = choose(self, game);
      // "whoKnows" is no sound to play, but it still moves her lips.
      if (voice !== 'whoKnows') game.playSound(voice);
      self.child('lips').playFrom(voice);
    },
    49: choose,
    57: (self, game) => {
      self.stop();
      game[choose(self, game).ends]();
    },
  },
});
