import type { Clip } from './clip.ts';
import { inverse, type Matrix, makePose, multiply, type Point, type Pose, type PoseKey, restPose, transformed } from './pose.ts';
import type { ClipSymbol, Look, Tint } from './symbols.ts';

/** What the things on one stage share. */
export interface World {
  /** handed to every frame script */
  game: unknown;
  /** the loaded picture, or nothing while there is none */
  picture(id: string): CanvasImageSource | undefined;
  /** clips that came on without having shown a frame yet */
  fresh: Clip[];
}

/** The canvas while a frame is drawn. */
export interface Painter {
  readonly context: CanvasRenderingContext2D;
  tint: Tint | undefined;
}

/** Anything that can stand on the stage. */
export abstract class Thing {
  readonly world: World;
  /** the name that pointer events are told apart by; empty until somebody sets it */
  name = '';
  /** the name by which its clip knows it */
  instanceName = '';
  parent: Clip | undefined;
  visible = true;
  /** off: presses pass through it and all that it holds */
  mouseEnabled = true;
  /** whether it is on its parent's list now */
  listed = false;
  look: Look | undefined;
  pose: Pose = restPose;
  private timelinePose: Pose = restPose;

  constructor(world: World) {
    this.world = world;
  }

  /** Draws the thing; the matrix and alpha are those of the place it stands at, its own included. */
  abstract draw(painter: Painter, a: number, b: number, c: number, d: number, e: number, f: number, alpha: number): void;

  /** Whether the thing draws anything at a point of its own coordinates. */
  abstract covers(x: number, y: number, alpha: number): boolean;

  /** What takes the pointer at a point of the thing's own coordinates. */
  pointed(x: number, y: number, alpha: number): Thing | undefined {
    return this.visible && this.mouseEnabled && this.covers(x, y, alpha) ? this : undefined;
  }

  /** The timeline places the thing. What code has changed stays, except for the numbers that the clip animates. */
  place(pose: Pose, symbol: ClipSymbol, child: number): void {
    if (this.pose === this.timelinePose) {
      this.pose = this.timelinePose = pose;
      return;
    }
    for (const key of symbol.animated(child)) this.change(key, pose[key]);
  }

  private change(key: PoseKey, value: number): void {
    if (this.pose[key] !== value) this.pose = makePose({ ...this.pose, [key]: value });
  }

  get x(): number {
    return this.pose.x;
  }
  set x(value: number) {
    this.change('x', value);
  }
  get y(): number {
    return this.pose.y;
  }
  set y(value: number) {
    this.change('y', value);
  }
  get scaleX(): number {
    return this.pose.scaleX;
  }
  set scaleX(value: number) {
    this.change('scaleX', value);
  }
  get scaleY(): number {
    return this.pose.scaleY;
  }
  set scaleY(value: number) {
    this.change('scaleY', value);
  }
  get rotation(): number {
    return this.pose.rotation;
  }
  set rotation(value: number) {
    this.change('rotation', value);
  }
  get alpha(): number {
    return this.pose.alpha;
  }
  set alpha(value: number) {
    this.change('alpha', value);
  }

  /** The matrix from the thing's own coordinates to the stage's. */
  get stageMatrix(): Matrix {
    return this.parent ? multiply(this.parent.stageMatrix, this.pose.matrix) : this.pose.matrix;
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

  get onStage(): boolean {
    return this.parent ? this.listed && this.parent.onStage : this.listed;
  }
}
