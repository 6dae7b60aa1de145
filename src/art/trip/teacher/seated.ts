/** The teacher behind the steering wheel. Her clips are drawn at the size that she has in class. */
import { type ClipName, endBone, type Keys, type Layer, type Layers, moving, type Part, part } from '../../../library/index.ts';
import { hands } from '../../cast/teacher/arms.ts';
import { type Hand, hanging, type Performance, rigged, type Side } from '../../cast/teacher/rig.ts';
import { hips } from '../../cast/teacher/seated.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { car, riders } from '../jeep/layout.ts';
import { inHerSeat } from './parts.ts';

const seat = { y: 26.7, scale: 0.52 };

/** One of her clips in its place in `teachercar`. */
export const inSeat = (name: ClipName): Part => part(name, 0, seat.y, { scale: seat.scale });

/** From the stage into her clips. */
export const inJeep = localSpace(car, riders.teacher1, inSeat('teachernormal'));

/** It lies exactly on the one that stays in the jeep when she gets out. */
export const wheel = (): Part => part('fdd', 0.9 / seat.scale, (25.6 - seat.y) / seat.scale, { scale: 1 / seat.scale });

export const onWheel: Hand = [45, 2, 200, 'onWheel'];

/** The fingers of a hand that rests on the wheel. */
export const gripping = (side: Side): Part =>
  hanging(side, 'tulkiplam1').at(side === 'left' ? -onWheel[0] : onWheel[0], onWheel[1], {
    turn: side === 'left' ? onWheel[2] : -onWheel[2],
  });

const sides = ['left', 'right'] as const;

export interface AtTheWheel extends Performance {
  /** a mask or a camera, placed from her wrist as it hangs down, and how it moves there */
  props?: Partial<Record<Side, readonly [thing: Part, keys?: Keys]>>;
  /** the keyframes of the wheel */
  steering?: Keys;
}

/** She sits and performs, front to back. A hand without a track holds the wheel, and stays there however she leans. */
export function atTheWheel(frames: number, { props = {}, steering = {}, ...performance }: AtTheWheel): Layers {
  const { left = { 0: onWheel }, right = { 0: onWheel } } = performance;
  const inHand = (side: Side) => {
    const [thing, keys = {}] = props[side] ?? [];
    const { x, y } = hanging(side, 'rhandpalm').transform;
    return thing ? [[`${side}Prop`, [thing.by(x, y), keys, side]] as const] : [];
  };
  const her = rigged(
    frames,
    { parts: inHerSeat, ...performance, left, right, follows: { left: 'nothing', right: 'nothing', ...performance.follows } },
    part('teacherbody', 0, hips),
    {
      leftFingers: [hanging('left', 'tulkiplam1'), {}, 'left'],
      rightFingers: [hanging('right', 'tulkiplam1'), {}, 'right'],
      ...Object.fromEntries(sides.flatMap(inHand)),
    },
  );
  const held = (side: Side) => (props[side] ? [her.layer(`${side}Prop`)] : []);
  /** An arm is behind the wheel while it holds on to it, and its fingers are round the rim. */
  const arm = (side: Side) => {
    const [forearm, hand] = her[side].lower as [Layer, Layer];
    const holdsOn = (frame: number) => hand.list(frame)[0]?.frame === hands.onWheel;
    const fingers = during(her.layer(`${side}Fingers`), holdsOn);
    endBone(`${side}Hand`, hand, fingers, held(side));
    const free = (frame: number) => !holdsOn(frame);
    return {
      front: [fingers, during(forearm, free), during(hand, free)],
      behind: [during(hand, holdsOn), during(forearm, holdsOn)],
    };
  };
  const arms = sides.map(arm);
  return [
    arms.map(({ front }) => front),
    sides.map(held),
    moving({ wheel: wheel() }, { wheel: steering }),
    arms.map(({ behind }) => behind),
    her.face,
    her.left.upper,
    her.right.upper,
    her.layer('body'),
    her.layer('hair'),
  ];
}

const during = (layer: Layer, shown: (frame: number) => boolean): Layer => ({
  instances: layer.instances,
  lastFrame: layer.lastFrame,
  list: (frame) => (shown(frame) ? layer.list(frame) : []),
});
