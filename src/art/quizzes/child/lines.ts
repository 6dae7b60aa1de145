/** The clips in which a child speaks. Their scripts are the same for all three children, but for the frames. */
import {
  type ClipName,
  type ClipWith,
  clip,
  type Game,
  type Layer,
  type Layers,
  named,
  part,
  type ScriptOf,
  type SoundId,
} from '../../../library/index.ts';
import { type Ending, finish } from '../../shared/scripts.ts';

const children = {
  Rilou: { oddOneOut: 'oddInPetSound', intro: 'foodRilouSound' },
  Liam: { oddOneOut: 'oddInFarmSound', intro: 'productLiamSound' },
  Jas: { oddOneOut: 'oddInWildSound', intro: 'habitatJasSound' },
} as const;

type Child = keyof typeof children;

/** Starts a voice, and sends the lips to that line: see `speechClip`. */
function say(lips: { playFrom(line: SoundId | number): void }, game: Game, sound: SoundId): void {
  game.playSound(sound);
  lips.playFrom(sound);
}

/** The child has finished, and it is the player's turn. */
function listen(game: Game): void {
  game.state.currentChar?.goTo('normal');
  game.playersTurn();
}

type TalkName = ClipWith<'gesture', ClipWith<'lips'>>;

/** A talk's frames go round, but only count the time: what is seen is one gesture that runs through all their passes. */
interface Talk {
  child: Child;
  frames: number;
  labels: { playA: number; b1?: number };
  /** the frame on which the voice starts, and the one from which a pass jumps back to "playA" */
  voiceStarts: number;
  passEnds: number;
  gesture: ClipName;
  caption?: Layer;
}

/** The voice is heard once, while the talk runs through its passes: `afterPass` has what follows each of them. */
function talk(
  name: TalkName,
  { frames, labels, voiceStarts, passEnds, gesture, caption }: Talk,
  soundOf: (game: Game) => SoundId,
  afterPass: readonly (((game: Game) => void) | undefined)[],
  ending: Ending,
): void {
  const scripts: Record<number, ScriptOf<TalkName>> = {
    [voiceStarts]: (self, game) => say(self.child('gesture').child('lips'), game, soundOf(game)),
    [passEnds]: (self, game) => {
      afterPass[self.pass - 1]?.(game);
      if (self.pass < afterPass.length) self.repeatFrom('playA');
    },
    [frames - 1]: finish(ending),
  };
  clip(name, { frames, labels, layers: [caption ?? [], named({ gesture: part(gesture) })], scripts });
}

const inSecondQuiz = ({ state }: Game) => state.currentStep?.currentLabel?.includes('Test2');

const showQuestion = (game: Game) => inSecondQuiz(game) && game.showQuestion();

const closeBubble = (game: Game) =>
  inSecondQuiz(game)
    ? game.state.currentChar?.child('msg2').playFrom('play2')
    : game.state.currentChar?.child('msg1').playFrom('play1');

/** A question: after the first pass its picture is shown, after the second the cards, and after the third its bubble closes. */
export function question(name: TalkName, asking: Talk): void {
  const { child } = asking;
  const soundOf = (game: Game) =>
    inSecondQuiz(game) ? (`${game.state.currentQuest}${child}Sound` as SoundId) : children[child].oddOneOut;
  talk(name, asking, soundOf, [showQuestion, (game) => game.askedQuest(), closeBubble], listen);
}

/** What the second quiz is about: two passes, then its first question is drawn. */
export function introduction(name: TalkName, telling: Talk): void {
  talk(name, telling, () => children[telling.child].intro, [undefined, undefined], 'decideTest2');
}

interface ShortLine {
  frames: number;
  says: readonly [sound: SoundId, start: number];
  layers: Layers;
}

const shortLine =
  (ending: Ending) =>
  (name: ClipWith<'lips', `${Lowercase<Child>}Speech`>, { frames, says: [sound, start], layers }: ShortLine): void =>
    clip(name, {
      frames,
      layers,
      scripts: { [start]: (self, game) => say(self.child('lips'), game, sound), [frames - 1]: finish(ending) },
    });

/** Praise for a right answer. */
export const praise = shortLine('testNextQuest');

/** The reply to a wrong answer. */
export const reply = shortLine(listen);
