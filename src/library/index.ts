/** The notation of the stage with this game's names: what art files import. */

import { useChecks } from '../stage/checks.ts';
import * as clips from '../stage/notation/clip.ts';
import type { Keys } from '../stage/notation/keyframes.ts';
import type { Layers } from '../stage/notation/layers.ts';
import * as parts from '../stage/notation/part.ts';
import { definePictures } from '../stage/picture.ts';
import type { Game } from './game.ts';
import type { Actor, ClipName, LabelOf, SymbolName } from './names.ts';
import { type PictureId, pictureSizes } from './pictures.ts';

export type { Clip } from '../stage/clip.ts';
export { curve } from '../stage/curve.ts';
export type { Layer } from '../stage/layer.ts';
export { type Pages, pages } from '../stage/notation/clip.ts';
export { figure } from '../stage/notation/figure.ts';
export { type Change, gone, type Keys, moving, rest, smooth, still } from '../stage/notation/keyframes.ts';
export {
  alongWith,
  backToFront,
  bone,
  endBone,
  type Layers,
  masked,
  maskShape,
  switching,
} from '../stage/notation/layers.ts';
export {
  hitArea,
  named,
  type Pair,
  Part,
  type PartOptions,
  type Placement,
  pressLayer,
  rectangle,
  shape,
  words,
} from '../stage/notation/part.ts';
export type { Bone } from '../stage/thing.ts';
export {
  identity,
  inverse,
  type Matrix,
  multiply,
  type Transform,
  transformed,
  transformFrom,
} from '../stage/transform.ts';
export type { Game } from './game.ts';
export type { ClipName, ClipWith, LabelOf, SymbolName } from './names.ts';
export { type PictureId, pictureSizes } from './pictures.ts';
export type { Effect, SoundId } from './sounds.ts';
export { type Answer, type Quizzes, questionOf, quizzes } from './story/quizzes.ts';
export { metAllAnimals, type ParkAnimal } from './story/trip.ts';

definePictures(pictureSizes);

// A built game forgives a label that a clip lacks; development, tests and tools (which have no `env`) don't.
if (!import.meta.env?.PROD) {
  useChecks({
    // whoever is hidden is also sent to "blank", whether or not the clip has such a frame
    optionalLabels: ['blank'],
    symbolAdvice:
      'define a clip in src/art/<scene>/<figure>/, or in cast/ or shared/ if several scenes use it; list a picture in src/library/pictures.ts',
  });
}

/** What a part does at one frame. */
export type Keyframe = Keys[number];

/** A frame script of a clip. */
export type ScriptOf<Name extends ClipName> = (clip: Actor<Name>, game: Game) => void;

/** An instance of a clip or picture. */
export const part: (symbol: SymbolName, x?: number, y?: number, options?: parts.PartOptions) => parts.Part = parts.part;

/** An instance of a picture, placed by its middle. */
export function centred(id: PictureId, x: number, y: number, options: parts.PartOptions = {}): parts.Part {
  const [width, height] = pictureSizes[id];
  return part(id, x, y, { ...options, about: [width / 2, height / 2] });
}

/** Defines a clip. */
export const clip = clips.clip as <Name extends ClipName>(
  name: Name,
  options: clips.ClipOptions<LabelOf<Name>, ScriptOf<Name>>,
) => void;

/** Clips that show one picture: `{ catface: ['_33', -54.7, -49.6, { scale: 0.554 }] }`. */
export const pictures: (
  rows: {
    readonly [Name in ClipName]?: readonly [id: PictureId, x: number, y: number, options?: parts.PartOptions];
  },
) => void = clips.pictures;

/** A clip of stills, of which others choose one by `pose`: something on each of the frames given, nothing on the rest. */
export function poses(name: ClipName, frames: number, stills: Readonly<Record<number, Layers>>): void {
  clips.clip(name, { pages: Array.from({ length: frames }, (_, frame) => ['', stills[frame] ?? []] as const) });
}

/** The level in play with its own children and labels, for a frame script that is only ever shown on that level. */
export function stepOf<Level extends ClipName>({ state }: Game): Actor<Level> | undefined {
  return state.currentStep as Actor<Level> | undefined;
}

/** The script of a clip that rests on a frame and takes no presses below itself. */
export function standStill(clip: { stop(): void; mouseChildren: boolean }): void {
  clip.stop();
  clip.mouseChildren = false;
}
