/** Rilou at the front table: how she moves there, and how things of the room come into her hands. */
import { type Keys, type Pair, type Part, type PartOptions, part, rest, type SymbolName, still } from '../../../library/index.ts';
import { type Eyes, eyes, hand, handling, hanging, lips, speaking, withArms } from '../../cast/rilou/figure.ts';
import { bubbleAt } from '../../shared/bubbles/speech.ts';

/** Her hands with the finished clay turtle, high enough to be seen behind the table. */
export const turtleInHands = {
  rightHand: hand(46, 78, 0, { turn: 70, scale: 1.1 }),
  turtle: part('brownclay_1', -0.5, 57, { scale: 1.134, pose: 11 }),
  leftHand: hand(-42, 78, 3, { turn: -84, flip: true }),
};

/** Where the tails of her captions end, clear of her hair while she leans her head. */
export const besideEar: Pair = [142, -80];
/** One of her lines, still small. */
export const line = (pose: number): Part => bubbleAt('texbrilou1', ...besideEar, 0.16, pose);

/** A hand that comes up from behind the table, does something, and is down again at the end. */
export const raised = (hand: Part, doing: Keys, end: number): Keys => ({
  0: hand.by(0, 60),
  5: hand,
  ...doing,
  [end - 5]: hand,
  [end]: hand.by(0, 60),
});

/** How her head sways to the right while she waits. */
export const swayed = { x: 5.1, y: -81.3, turn: 2.7 };
/** Her body while she bends towards us. */
export const bowed = { scale: [1.05, 0.965] } as const;

/** Where her clips stand in the clip that the room places. */
export const bodyAt: Pair = [-2.4, -55.2];

/** The same when she is at the back table: small, her feet well on the floor. */
export const atTheBack = { x: -34.2, y: -163.3, scale: 0.579 };

/** As the room places her. */
const room = { x: 322, y: 337.9, scale: 0.76 };

/**
 * A thing of the room, given as the room places it, for a clip in which she handles it: her clip then draws the thing
 * exactly over the room's own, which is hidden meanwhile.
 */
export function fromTheRoom(
  thing: SymbolName,
  x: number,
  y: number,
  { scale: [width, height], ...placement }: PartOptions & { scale: Pair },
  her = { x: bodyAt[0], y: bodyAt[1], scale: 1 },
): Part {
  const size = room.scale * her.scale;
  return part(thing, (x - room.x - her.x * room.scale) / size, (y - room.y - her.y * room.scale) / size, {
    scale: [width / size, height / size],
    ...placement,
  });
}

/** Her clay turtle on the front table, so near that she reaches it with bent arms: in her clips, and as the room places it. */
const [turtleX, turtleY, turtleSize] = [0, 127, 1.5];
export const turtleOnTable = part('brownclay_1', turtleX, turtleY, { scale: turtleSize });
export const turtleInTheRoom = part(
  'brownclay_1',
  room.x + (bodyAt[0] + turtleX) * room.scale,
  room.y + (bodyAt[1] + turtleY) * room.scale,
  { scale: turtleSize * room.scale },
);

/** The front table, for the clips in which she reaches over it. */
export const table = fromTheRoom('Symbol27_1', 347.4, 479.7, { scale: [1.142, 0.788], about: [417.7, 54.8] });

/** She dips, raises a hand, leans her head and speaks: frames at which she is down, speaks, is done and stands again. */
export const telling = (look: Eyes, [down, speaks, done, end]: readonly [number, number, number, number]) =>
  withArms(
    handling({ leftHand: hand(-58, 114, 13, { turn: 20, scale: 1.15 }), rightHand: hanging.rightHand })
      .with({ ...eyes(look), ...lips }, { lips: 'face' })
      .smooth({
        ...speaking(speaks, done),
        face: { [down]: { y: -71.5 }, [speaks]: { x: 14.8, y: -80.4, turn: 8 }, [done]: still, [end]: rest },
        body: { [down]: { scale: [1, 0.99] }, [speaks]: rest },
        leftHand: {
          [down]: { x: -66, y: 106, turn: 50 },
          [speaks]: { x: -94, y: 30, turn: 158 },
          [done]: still,
          [end]: rest,
        },
        rightHand: { [down]: { turn: 13.2 }, [speaks]: { x: 57, turn: 0 }, [done]: still, [end]: rest },
      }),
  );
