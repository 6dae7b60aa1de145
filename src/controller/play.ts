import type { ClipName } from '../library/names/index.ts';
import type { Letter, State } from '../library/names/state.ts';
import type { Clip } from '../stage/clip.ts';
import type { Stage } from '../stage/stage.ts';
import type { Chance } from './chance.ts';
import type { Page } from './page.ts';

/** What can be shown: every screen, the level in play, and the panel over a finished one. */
export type Place = 'welcome' | 'howToPlay' | 'credits' | 'levelInstruction' | 'level' | 'levelUp' | 'win';

/** What every rule is given. The rules themselves are functions; whatever they remember is in the state. */
export interface Play {
  readonly state: State;
  readonly stage: Stage;
  readonly page: Page;
  readonly chance: Chance;
  /** the levels that there are, by number */
  readonly levels: Readonly<Record<number, Level>>;
  go(place: Place): void;
}

/** A thing of the level by its name, or a way to find it; of several any one will do. */
export type Spots<Name extends string = string> = Spot<Name> | readonly Spot<Name>[];
type Spot<Name> = Name | (() => Clip);

/**
 * One thing that the player does: a press on a thing, which either acts at once or takes something up for a second press.
 * A level gives the names of its things and of the hint hand's labels.
 */
export interface Action<Name extends string = string, HandLabel extends string = string> {
  /** what to press, and where the hint hand points meanwhile */
  press: Spots<Name>;
  showPress?: HandLabel;
  /** happens as soon as the hint is understood */
  asked?(): void;
  /** the drag object that the press puts into the player's hand, and its label or frame */
  carry?: Name;
  as?: string | number;
  /** only a part of the pressed thing is taken: the thing itself stays in sight */
  leaves?: boolean;
  taken?(): void;
  /** what the second press must hit, and where the hint hand points until then */
  onto?: Spots<Name>;
  showGoal?: HandLabel;
  done(): void;
}

/** The rules of one level. */
export interface Level {
  clip: ClipName;
  /** who and what isn't there yet at the beginning, by name */
  absent: readonly string[];
  begin(): void;
  firstAction(): void;
  /** by the next action that asks for it */
  actions: Readonly<Record<string, Action>>;
  /** ticks after which each character grows more impatient */
  patience: Readonly<Partial<Record<Letter, number>>>;
}
