/** Liam's rest poses, standing and seated, and how a clip moves him from there. Left and right are ours. */
import {
  bone,
  type ClipName,
  endBone,
  figure,
  inverse,
  type Keys,
  type Layer,
  multiply,
  Part,
  part,
  pictures,
  switching,
  transformed,
} from '../../../library/index.ts';
import { Arm } from '../../shared/arm.ts';
import { driven, transformAt } from '../../shared/driven.ts';
import { mapTrack } from '../../shared/motions.ts';
import { relaxedHand } from './arms.ts';
import { head, neck } from './head.ts';

const seatedPicture = [-56.4, -121.8, { scale: 0.297 }] as const;
pictures({
  // standing, with and without arms
  Symbol39_1: ['_199', -50.5, -140.8, { scale: 0.297 }],
  Symbol43___: ['_219', -32.7, -140.8, { scale: 0.297 }],
  Symbol43____1: ['_219', -32.7, -140.8, { scale: 0.297 }],
  // cross-legged: with both arms, with none, with the right one
  Symbol41_1: ['_203', ...seatedPicture],
  Symbol42_1: ['_205', ...seatedPicture],
  Symbol44_1: ['_225', ...seatedPicture],
});

/** What a part shows: one drawing, or another from each frame on. Only its symbol and its still count, not its place. */
type Drawings = Part | Readonly<Record<number, Part>>;

/** How far something is off its place, by frame. */
export type Offsets = Readonly<Record<number, readonly [x: number, y: number]>>;

/** A hand: the keyframes of its wrist, its drawings, and the pictures of its arm if they are not the usual ones. */
interface Hand {
  keys?: Keys;
  shoulder?: Offsets;
  /** the elbow stays down at his side */
  tucked?: boolean;
  shows?: Drawings;
  arm?: readonly [upperArm: ClipName, forearm: ClipName];
}

/** What he does in a clip. The head rides on the body, whereas the hands stay where their own keyframes put them. */
export interface Acting {
  eyes?: Drawings;
  mouth?: Drawings;
  /** the head's turn, and its place as if the body stood still */
  face?: Keys;
  /** eyes and mouth slide over the face by so much as he turns it */
  gaze?: Offsets;
  body?: Keys;
  /** the hands ride on the body as well: their keyframes are given as if it stood still */
  handsRide?: boolean;
  left?: Hand;
  right?: Hand;
}

type Shift = (frame: number) => { x: number; y: number };

/** Drawings that stand wherever a layer stands. */
export function drawnOn(track: Layer, drawings: Drawings, shift: Shift = () => ({ x: 0, y: 0 })): Layer {
  const following = (drawing: Part) =>
    driven(drawing, [track], (frame) => {
      const now = transformAt(track, frame);
      if (!now) return undefined;
      const { x, y } = shift(frame);
      return drawing.at(now.x + x, now.y + y, {
        scale: [now.scaleX, now.scaleY],
        skew: [now.skewX, now.skewY],
        about: [now.regX, now.regY],
      });
    });
  if (drawings instanceof Part) return following(drawings);
  return switching(mapTrack(drawings, (drawing) => following(drawing)));
}

/** Keyframes of a part from how far it is off its place. */
const offsets = ({ transform }: Part, by: Offsets): Keys =>
  mapTrack(by, ([x, y]) => ({ x: transform.x + x, y: transform.y + y }));

/** A drawing that stands where a layer stands, and slides from there. */
export function slidingOn(track: Layer, drawing: Part, by: Offsets): Layer {
  const origin = drawing.at(0, 0);
  const { slide } = figure({ slide: origin }).smooth({ slide: offsets(origin, by) });
  return drawnOn(track, drawing, (frame) => transformAt(slide, frame) ?? origin.transform);
}

const sides = {
  left: { x: -16.5, outwards: -1, pictures: ['Boy_arm1copy2', 'Boy_handcopy3'] },
  right: { x: 24.5, outwards: 1, pictures: ['Boy_armlcopy2', 'Boy_handlcopy2'] },
} as const;
type Side = keyof typeof sides;

/** How high his shoulders, elbows and wrists are when his arms hang straight down. */
const [shoulderHeight, elbowHeight, wristHeight] = [-3, 22, 45];

/** A body with the hands that rest beside it. */
class RestPose {
  private readonly body: Part;
  private readonly hands: Record<Side, Part>;
  private readonly drawnIn: readonly Side[];

  constructor(body: Part, hands: Record<Side, Part>, drawnIn: readonly Side[] = []) {
    this.body = body;
    this.hands = hands;
    this.drawnIn = drawnIn;
  }

  /** The same pose with another picture of the body, into which arms may be drawn. Such a one can only follow the rest pose. */
  wearing(body: Part, ...drawnIn: Side[]): RestPose {
    return new RestPose(body, this.hands, drawnIn);
  }

  /** His layers, front to back, with their bones. */
  acting({
    eyes = head.parts.eyes,
    mouth = head.parts.mouth,
    face = {},
    gaze = {},
    body: keys = {},
    handsRide,
    ...hands
  }: Acting) {
    const body = bone('body', figure({ body: this.body }).smooth({ body: keys }).body);
    const moved = head.smooth({ face, eyes: offsets(head.parts.eyes, gaze), mouth: offsets(head.parts.mouth, gaze) });
    const withNeck: Shift = (frame) => {
      const now = transformAt(body, frame) ?? this.body.transform;
      const { x, y } = transformed(multiply(now.matrix, inverse(this.body.transform.matrix)), neck);
      return { x: x - neck.x, y: y - neck.y };
    };
    const features = { eyes: drawnOn(moved.eyes, eyes, withNeck), mouth: drawnOn(moved.mouth, mouth, withNeck) };
    const carried = handsRide ? withNeck : undefined;
    const [left, right] = [this.arm('left', body, hands.left, carried), this.arm('right', body, hands.right, carried)];
    return {
      rightForearm: right.forearm,
      rightHand: right.hand,
      leftForearm: left.forearm,
      leftHand: left.hand,
      ...features,
      face: bone('head', drawnOn(moved.face, head.parts.face, withNeck), features),
      leftUpperArm: left.upperArm,
      rightUpperArm: right.upperArm,
      body,
    };
  }

  private arm(side: Side, body: Layer, hand: Hand = {}, shift?: Shift) {
    const { keys = {}, shoulder = {}, tucked, shows, arm = sides[side].pictures } = hand;
    const { x, outwards } = sides[side];
    // An arm that is drawn in still has its bones, unseen, so that the next pose can start from them.
    const alpha = this.drawnIn.includes(side) ? 0 : 1;
    const atRest = this.hands[side];
    const wrist = drawnOn(figure({ atRest }).smooth({ atRest: keys }).atRest, atRest, shift);
    // His elbows point outwards, down and a little towards us.
    const { upperArm, forearm } = new Arm({
      body: this.body,
      upperArm: part(arm[0], x, shoulderHeight, { alpha }),
      forearm: part(arm[1], x, elbowHeight, { alpha }),
      hand: part('Boy_pam_R', x, wristHeight),
      elbow: tucked ? [outwards * 0.15, 1, 0.5] : [outwards, 1, 0.5],
    }).following(wrist, slidingOn(body, this.body, shoulder));
    return {
      upperArm: bone(`${side}UpperArm`, upperArm),
      forearm: bone(`${side}Forearm`, forearm),
      hand: endBone(`${side}Hand`, drawnOn(wrist, shows ?? relaxedHand().by(0, 0, { alpha }))),
    };
  }
}

const handsAt = (aside: number, y: number) => ({
  left: relaxedHand().at(4 - aside, y, { turn: -176 }),
  right: relaxedHand().at(4 + aside, y, { turn: 176, flip: true }),
});

/** He stands, his arms down; the body is placed by its soles. */
export const standing = new RestPose(part('Symbol43____1', 4, 109.8), handsAt(34, 42.5));
export const standingStill = standing.wearing(part('Symbol39_1', 4, 109.8), 'left', 'right');

/** A seated body, placed by the point on which it sways. */
export const seatedBody = (name: ClipName) => part(name, 4, 70, { about: [0, -20.8] });

/** He sits cross-legged, his hands on his knees. */
export const seated = new RestPose(seatedBody('Symbol42_1'), handsAt(32, 41));
