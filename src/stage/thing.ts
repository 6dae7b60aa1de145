import type { Pen } from './display-list.ts';
import type { Tint } from './tint.ts';
import {
  type Box,
  identityTransform,
  inverse,
  type Matrix,
  makeTransform,
  multiply,
  type Point,
  type Transform,
  type TransformKey,
  transformed,
} from './transform.ts';

/** What the things on one stage share. */
export interface World {
  /** handed to every frame script */
  game: unknown;
  /** the loaded picture, or nothing while there is none */
  picture(id: string): CanvasImageSource | undefined;
  /** what has come on since the stage was last settled */
  fresh: Thing[];
}

/** What is handed down while a frame is drawn. */
export interface Painter {
  readonly context: Pen;
  tint: Tint | undefined;
  /** while a character changes its pose: where its limbs are drawn on the canvas */
  blended?: ReadonlyMap<Thing, Matrix>;
  /** and what is still seen in the place of another thing */
  stillSeen?: ReadonlyMap<Thing, StillSeen>;
}

/** A thing of an earlier pose, and where it lies on the one that is there now. */
export interface StillSeen {
  readonly thing: Thing;
  readonly placed: Matrix;
}

/** A part of a figure, known by the same name in all its clips. Of the things on one bone, one leads and the others follow it. */
export interface Bone {
  readonly name: string;
  readonly leads: boolean;
  /** no other bone hangs from it */
  readonly isEnd?: boolean;
  /** where it is on each frame of its clip, if the next pose may show it by another drawing; else it is where the thing is */
  at?(frame: number): Matrix;
  /** the same, mirrored if its drawings are */
  drawnAt?(frame: number): Matrix;
}

/**
 * How a face gives way to that of the next pose. One that lingers is held at its first frame, and then plays the others in the place
 * of the next face, unless that lingers itself or comes at once.
 */
export type Face = 'lingers' | 'comesAtOnce';

/** Where a thing is drawn, and where its bone is, in the coordinates of the character's clip. */
export interface Place {
  readonly drawn: Matrix;
  readonly bone: Matrix;
}

/** What places things, frame by frame. */
interface Timeline {
  /** the numbers of a child that are not the same on all frames */
  animated(child: number): readonly TransformKey[];
}

/** Anything that can stand on the stage. */
export abstract class Thing {
  readonly world: World;
  /** the name that pointer events are told apart by; empty until somebody sets it */
  name = '';
  /** the name by which its clip knows it */
  instanceName = '';
  parent: Thing | undefined;
  visible = true;
  /** off: presses pass through it and all that it holds */
  mouseEnabled = true;
  /** whether it is on its parent's list now */
  listed = false;
  /** for itself and all that it holds */
  tint: Tint | undefined;
  /** it never changes in itself, so it can be kept as a bitmap while it keeps its size and turn */
  cached = false;
  /** the one that its clip has it on, on this frame */
  bone: Bone | undefined;
  face: Face | undefined;
  transform: Transform = identityTransform;
  private timelineTransform: Transform = identityTransform;

  constructor(world: World) {
    this.world = world;
  }

  /** Draws the thing; the matrix and alpha are those of the place it stands at, its own included. */
  abstract draw(painter: Painter, matrix: Matrix, alpha: number): void;

  /** Whether the thing draws anything at a point of its own coordinates. */
  abstract covers(x: number, y: number, alpha: number): boolean;

  /** The box of everything that the thing shows now, in the coordinates that the matrix leads to. */
  abstract bounds(matrix?: Matrix): Box;

  /** It came on during the tick, and is about to be drawn. */
  settle(): void {}

  /** Shows the next frame of a face that lingers, or says that it was the last one. */
  linger(): boolean {
    return false;
  }

  /** What takes the pointer at a point of the thing's own coordinates. */
  pointed(x: number, y: number, alpha: number): Thing | undefined {
    return this.visible && this.mouseEnabled && this.covers(x, y, alpha) ? this : undefined;
  }

  /** The timeline places the thing. What code has changed stays, except for the numbers that the clip animates. */
  place(transform: Transform, timeline: Timeline, child: number): void {
    if (this.transform === this.timelineTransform) {
      this.transform = this.timelineTransform = transform;
      return;
    }
    for (const key of timeline.animated(child)) this.change(key, transform[key]);
  }

  private change(key: TransformKey, value: number): void {
    if (this.transform[key] !== value) this.transform = makeTransform({ ...this.transform, [key]: value });
  }

  get x(): number {
    return this.transform.x;
  }
  set x(value: number) {
    this.change('x', value);
  }
  get y(): number {
    return this.transform.y;
  }
  set y(value: number) {
    this.change('y', value);
  }
  get scaleX(): number {
    return this.transform.scaleX;
  }
  set scaleX(value: number) {
    this.change('scaleX', value);
  }
  get scaleY(): number {
    return this.transform.scaleY;
  }
  set scaleY(value: number) {
    this.change('scaleY', value);
  }
  get rotation(): number {
    return this.transform.rotation;
  }
  set rotation(value: number) {
    this.change('rotation', value);
  }
  get alpha(): number {
    return this.transform.alpha;
  }
  set alpha(value: number) {
    this.change('alpha', value);
  }

  /** The matrix from the thing's own coordinates to the stage's. */
  get stageMatrix(): Matrix {
    return this.parent ? multiply(this.parent.stageMatrix, this.transform.matrix) : this.transform.matrix;
  }

  /** A point of the stage in the thing's own coordinates. */
  fromStage(point: Point): Point {
    return transformed(inverse(this.stageMatrix), point);
  }

  toStage(point: Point): Point {
    return transformed(this.stageMatrix, point);
  }

  /** Whether the thing draws anything at a point of the stage, whoever takes the pointer there. */
  isAt(point: Point): boolean {
    const own = this.fromStage(point);
    return this.covers(own.x, own.y, 1);
  }

  /** On the stage, and neither it nor a clip above it is hidden. */
  get isInSight(): boolean {
    return this.listed && this.visible && (this.parent?.isInSight ?? true);
  }

  get onStage(): boolean {
    return this.parent ? this.listed && this.parent.onStage : this.listed;
  }
}
