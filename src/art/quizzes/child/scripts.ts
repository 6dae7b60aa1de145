/** The frame scripts of what a child says in a quiz: the same for all three, but for the frames. */
import type { Game, SoundId } from '../../../library/index.ts';
import { type Ending, finish } from '../../shared/scripts.ts';

const children = {
  Rilou: { letter: 'H', oddOneOut: 'oddInPetSound', intro: 'foodRilouSound' },
  Liam: { letter: 'L', oddOneOut: 'oddInFarmSound', intro: 'productLiamSound' },
  Jas: { letter: 'J', oddOneOut: 'oddInWildSound', intro: 'habitatJasSound' },
} as const;

type Child = keyof typeof children;

/**
 * A clip in which a child speaks. Its child `lips`, if it has one, has a label for each sound (see `linesInARow`). Where a child
 * `gesture` runs on through the clip's passes, the lips are in that.
 */
interface Speaker {
  readonly pass: number;
  stop(): void;
  playFrom(place: never): void;
  find(name: string): unknown;
}

type Scripts = Record<number, (clip: Speaker, game: Game) => void>;

function say(clip: Speaker, game: Game, sound: SoundId): void {
  game.playSound(sound);
  const figure = (clip.find('gesture') as Speaker | undefined) ?? clip;
  (figure.find('lips') as Speaker | undefined)?.playFrom(sound as never);
}

/** A talk that goes round: its length, the frame on which the voice starts, and the one from which it jumps back to "playA". */
export interface Talk {
  frames: number;
  voice: number;
  countsOn: number;
}

/** The voice is heard once, while the talk runs through its passes: `afterPass` has what follows each of them. */
function talkScripts(
  child: Child,
  { frames, voice, countsOn }: Talk,
  soundOf: (game: Game) => SoundId,
  afterPass: readonly (((game: Game) => void) | undefined)[],
  ending: Ending,
): Scripts {
  const counter = `loopCnt${children[child].letter}` as const;
  return {
    [voice]: (clip, game) => {
      game.state[counter] = 0;
      say(clip, game, soundOf(game));
    },
    [countsOn]: (clip, game) => {
      afterPass[game.state[counter]++]?.(game);
      if (game.state[counter] < afterPass.length) clip.playFrom('playA' as never);
    },
    [frames - 1]: finish(ending),
  };
}

/** The child has finished, and it is the player's turn. */
function listen({ state }: Game): void {
  state.currentChar?.goTo('normal');
  state.canPick = true;
}

const carriesAnswers = ({ state }: Game) => state.currentStep?.currentLabel?.includes('Test2');

function showQuestion(game: Game): void {
  const quest = game.state.currentStep?.find('quest');
  if (quest) quest.visible = true;
}

const closeBubble = (game: Game) =>
  carriesAnswers(game)
    ? game.state.currentChar?.child('msg2').playFrom('play2')
    : game.state.currentChar?.child('msg1').playFrom('play1');

/** A question: after the first pass its picture is shown, after the second the cards, and after the third its bubble closes. */
export const askScripts = (child: Child, talk: Talk): Scripts =>
  talkScripts(
    child,
    talk,
    (game) => (carriesAnswers(game) ? (`${game.state.currentQuest}${child}Sound` as SoundId) : children[child].oddOneOut),
    [showQuestion, (game) => game.askedQuest(), closeBubble],
    listen,
  );

/** What the second quiz is about: two passes, then its first question is drawn. */
export const introScripts = (child: Child, talk: Talk): Scripts =>
  talkScripts(child, talk, () => children[child].intro, [undefined, undefined], 'decideTest2');

type Voice = readonly [sound: SoundId, start: number];

function shortLine(frames: number, voice: Voice | undefined, ending: Ending): Scripts {
  const scripts: Scripts = { [frames - 1]: finish(ending) };
  if (voice) scripts[voice[1]] = (clip, game) => say(clip, game, voice[0]);
  return scripts;
}

/** Praise for a right answer. */
export const praiseScripts = (frames: number, voice?: Voice): Scripts => shortLine(frames, voice, 'testNextQuest');

/** The reply to a wrong answer. */
export const replyScripts = (frames: number, voice: Voice): Scripts => shortLine(frames, voice, listen);
