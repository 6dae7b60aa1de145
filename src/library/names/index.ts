/**
 * The names by which the art and the game's rules know each other. The game imports only the types, so that a misspelt
 * clip, label or child doesn't compile; the tests read the tables and look whether every clip keeps them.
 *
 * The tables mirror the art: `home/vivo.ts` lists, sorted, the clips that the files in `src/art/home/vivo/` define, and
 * `home/index.ts` joins the tables of its scene.
 */
import type { Clip, ClipType } from '../../stage/clip.ts';
import type { Lettering } from '../../stage/lettering.ts';
import type { PictureId } from '../pictures.ts';
import type { cast } from './cast/index.ts';
import type { classroom } from './classroom/index.ts';
import type { home } from './home/index.ts';
import type { quizzes } from './quizzes/index.ts';
import type { screens } from './screens/index.ts';
import type { shared } from './shared/index.ts';
import type { trip } from './trip/index.ts';

/** A clip's labels, and its named children with what each of them is: a clip, a picture or `words`. */
export type ClipNames = Readonly<
  Record<string, { readonly labels?: readonly string[]; readonly children?: Readonly<Record<string, string>> }>
>;

type Tables = typeof cast & typeof shared & typeof screens & typeof home & typeof classroom & typeof quizzes & typeof trip;

export type ClipName = keyof Tables & string;
export type SymbolName = ClipName | PictureId;

export type LabelOf<Name extends ClipName> = Tables[Name] extends { labels: readonly (infer Label extends string)[] }
  ? Label
  : never;

type ChildrenOf<Name extends ClipName> = Tables[Name] extends { children: infer Children } ? Children : Record<never, never>;

/** The clips that have a child of this name, or only those in which it is one of some clips. */
export type ClipWith<Child extends string, Kind = string> = {
  [Name in ClipName]: ChildrenOf<Name> extends Record<Child, Kind> ? Name : never;
}[ClipName];

type ChildType<Name> = Name extends ClipName ? Actor<Name> : Name extends 'words' ? Lettering : Clip;

export interface TypeOf<Name extends ClipName> extends ClipType {
  labels: LabelOf<Name>;
  children: { [Child in keyof ChildrenOf<Name>]: ChildType<ChildrenOf<Name>[Child]> };
}

/** A clip at play, with what is known of it. */
export type Actor<Name extends ClipName> = Clip<TypeOf<Name>>;

export type { Game } from './game.ts';
