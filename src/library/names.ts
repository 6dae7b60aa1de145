/** The names by which the art and the game's rules know each other: a misspelt clip, label or child doesn't compile. */
import type { Clip, ClipType } from '../stage/clip.ts';
import type { Lettering } from '../stage/lettering.ts';
import type { Clips } from './clips.ts';
import type { PictureId } from './pictures.ts';

export type ClipName = keyof Clips;
export type SymbolName = ClipName | PictureId;

export type LabelOf<Name extends ClipName> = Clips[Name] extends { labels: infer Label extends string } ? Label : never;

type ChildrenOf<Name extends ClipName> = Clips[Name] extends { children: infer Children } ? Children : Record<never, never>;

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
