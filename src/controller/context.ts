import type { StoryCallback } from '../library/game.ts';
import type { Actor, ClipName, TypeOf } from '../library/names.ts';
import type { Chapter, SoundId } from '../library/sounds.ts';
import type { Letter, State } from '../library/state.ts';
import type { Clip } from '../stage/clip.ts';
import type { PointerReport, Stage } from '../stage/stage.ts';
import type { Page } from './page.ts';
import type { Random } from './random.ts';

/** What can be shown: every screen, the level in play, and the panel over a finished one. */
export type Destination = 'welcome' | 'howToPlay' | 'credits' | 'levelInstruction' | 'level' | 'levelUp' | 'win';

/** A screen between the levels. */
export interface Screen {
  clip: ClipName;
  /** the download that brings its clips, pictures and sounds */
  chapter: Chapter;
  /** for a screen that needs more than its clip and its buttons */
  show?(context: Context, screen: Screen): void;
  /** the buttons that only lead to another screen */
  buttons?: Readonly<Record<string, Destination>>;
  /** any other click */
  onDown?(context: Context, target: Clip): void;
  /** What may come next, the likeliest first: its pictures are decoded ahead. */
  leadsTo(context: Context): readonly Destination[];
}

/** What every rule is given. The rules are made anew with each level clip: what they remember beyond it is in the state. */
export interface Context {
  readonly state: State & { currentLevel: LevelNumber };
  readonly stage: Stage;
  readonly page: Page;
  readonly random: Random;
  readonly levels: LevelTable;
  /** a level has a context of its own, which brings them */
  readonly rules: Rules | undefined;
  navigate(destination: Destination): void;
}

type ChildOf<Parent, Name extends string> =
  Parent extends Clip<infer Type> ? Type['children'][Name & keyof Type['children']] : never;
type LabelsOf<Child> = Child extends Clip<infer Type> ? Type['labels'] : never;

/** What a character's bubble can show on a level: the labels of its picture. */
export type Hint<Level extends ClipName, Who extends Letter> = LabelsOf<ChildOf<ChildOf<Actor<Level>, `bubble${Who}`>, 'hint'>>;

/**
 * The context as one level sees it: a misspelt child, label or hint doesn't compile.
 * `Unpictured` are its next actions that no bubble shows.
 */
export interface LevelContext<Level extends ClipName, Unpictured extends string = never> extends Context {
  readonly state: Context['state'] & { [Who in Letter as `nextAction${Who}`]: Hint<Level, Who> | Unpictured | '' };
  /** the level clip's named children */
  readonly children: TypeOf<Level>['children'];
}

/** Where the hint hand points: a label or frame, or a function if that depends on how things stand. */
export type HandPlace<Label extends string = string> = Label | number | (() => Label | number);

interface Press<HandLabel extends string> {
  /** what to press (of several any one will do), and where the hint hand points meanwhile */
  press: Clip | readonly Clip[];
  showPress?: HandPlace<HandLabel>;
  /** happens as soon as the hint is open */
  asked?(): void;
  done(): void;
}

/** A press that acts at once. */
interface Tap<HandLabel extends string> extends Press<HandLabel> {
  carry?: undefined;
}

/**
 * Where a thing glides, for somebody to take it, and how much of its size it keeps. `sag` is how far below that place it passes
 * halfway, so that it crosses no face.
 */
export interface Glide {
  x: number;
  y: number;
  scale?: number;
  sag?: number;
}

/** A press that picks something up, and a second one that puts it down. */
export interface Carry<HandLabel extends string = string> extends Press<HandLabel> {
  /** the drag object that the press puts into the player's hand, and its label or frame */
  carry: Clip;
  as?: string | number;
  /** only a part of the pressed thing is taken: the thing itself stays in sight */
  leaves?: boolean;
  taken?(): void;
  /** what the second press must hit (again any one will do), and where the hint hand points until then */
  onto: Clip | readonly Clip[];
  showGoal: HandPlace<HandLabel>;
  /** where the thing goes on to by itself */
  glidesTo?: Glide;
}

/** One thing that the player does. */
export type Action<HandLabel extends string = string> = Tap<HandLabel> | Carry<HandLabel>;

/** An action of a level: it knows the labels of that level's hint hand. */
export type ActionOf<Level extends ClipName> = Action<LabelsOf<ChildOf<Actor<Level>, 'hand'>>>;

/** A level's actions, by the next action that asks for each. */
export type ActionTable<Level extends ClipName, Unpictured extends string = never> = {
  readonly [Key in { [Who in Letter]: Hint<Level, Who> }[Letter] | Unpictured]?: ActionOf<Level>;
};

/** The rules of one level, made anew with each of its clips. */
export interface Rules {
  /** Hides who and what isn't there yet, and says who stands where. It runs before the level is first seen. */
  setInitState(): void;
  /** 30 ticks after the start */
  decideFirstAction?(): void;
  /** Each tick for which the game is held up: clips play on unseen, and voices unheard. */
  heldUp?(): void;
  /** by the next action that asks for it */
  actions?: { readonly [nextAction: string]: Action };
  /** what its clips call when an animation ends */
  callbacks?: { readonly [Name in StoryCallback]?: () => void };
  /** ticks after which each waiting character's mood gets worse */
  moodPeriod?: { readonly [Who in Letter]?: number };
  /** neighbours that can hide a part of one another, front to back: a press there is the front one's alone */
  overlapping?: readonly Clip[];
  /** Presses that no hint asks for. It is asked first, and says whether the press was its own. */
  onMouseDown?(report: PointerReport): boolean;
  /** what presses are meant for while something is carried that no action knows */
  goals?: readonly Clip[];
  /** what another hand may want in place of what is carried */
  alternatives?: readonly Clip[];
  onMouseMove?(report: PointerReport): void;
  onMouseUp?(report: PointerReport): void;
}

export type LevelNumber = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9;

/** The name of a scene wherever it has a folder or file of its own. */
export type Scene = 'home' | 'classroom' | 'quizzes' | 'trip';

interface Row {
  scene: Scene;
  music: SoundId;
  /** the download that brings its clips, pictures and sounds */
  chapter: Chapter;
  /** its page of `LevelInstruction`. Levels with a page follow one another; the others are entered from a level. */
  page?: number;
  /** levels that it switches to without a page between: their pictures are decoded ahead */
  leadsTo?: readonly LevelNumber[];
  /** clips that its rules create in play: no clip places them, so nothing else would load their pictures */
  creates?: readonly ClipName[];
}

type LevelClip = `Level${LevelNumber}`;

/** A level's rules must be written for its own clip. */
type Level = Row & { [Name in LevelClip]: { clip: Name; rules(context: LevelContext<Name>): Rules } }[LevelClip];

export type LevelTable = Readonly<Record<LevelNumber, Level>>;
