/** What the teacher does with head and hands. Every gesture is given its clip's last frame. */
import type { Stick } from '../../cast/teacher/arms.ts';
import { sayingNo } from '../../cast/teacher/lips.ts';
import { type Hand, moved, onHerHeart } from '../../cast/teacher/person.ts';
import { inLap } from '../../cast/teacher/seated.ts';
import { swinging, type Track } from '../../shared/motions.ts';
import { type Acting, type Bearing, withStick } from './seated.ts';

export type Gesture = (last: number) => Acting;

/** She turns to somebody. Rilou sits at her left, Jas further out and nearer, Liam at her right. */
export const toward = {
  rilou: { look: 'left', turn: -0.9, nod: 0.2, lean: -3, tilt: -4 },
  jas: { look: 'left', turn: -1, nod: 0.3, lean: -4.5, tilt: -4 },
  liam: { look: 'right', turn: 0.9, nod: 0.2, lean: 3, tilt: 4 },
  everybody: { tilt: 4, stretch: 1.015 },
} as const satisfies Record<string, Bearing>;

export const atHerHand: Bearing = { look: 'down', turn: 0.4, nod: 0.6, tilt: 3 };
const atTheStick: Bearing = { look: 'atStick', turn: -1, lean: 1.5, tilt: 4 };

const offering: Hand = [74, -25, 138, 'open'];
const raised: Hand = [77, -38, 156, 'open'];
/** A toy stands on her palm, its head before her dress and its back clear of her side. */
export const carrying: Hand = [41, 32, 0, 'carrying'];
export const receiving: Hand = [34, 48, 6, 'carrying'];

/** A hand comes out of her lap a little too far, settles, drifts, and goes back. */
const showing = (hand: Hand, up: number, last: number): Track<Hand> => ({
  0: inLap,
  [up]: moved(hand, 1, -4, 8),
  [up + 5]: hand,
  [last - 9]: moved(hand, 2, 2, -5),
  [last]: inLap,
});

const nodding = (to: Bearing, first: number, last: number): Track<Bearing> =>
  swinging(first, last, 5, { ...to, nod: -0.2, stretch: 1.015 }, { ...to, nod: 0.7 });

/** She turns to a child and nods, twice if there is time. */
const approving = (to: Bearing, last: number): Track<Bearing> => ({
  0: { look: to.look },
  ...nodding(to, 7, Math.min(27, last - 10)),
  [last - 7]: { ...to, tilt: 2 * (to.tilt ?? 0) },
  [last]: { look: to.look },
});

/** She shakes her head at a child, with level brows. */
export const shaking = (to: Bearing, first: number, last: number): Track<Bearing> =>
  swinging(first, last, 5, { ...to, look: 'stern', turn: -1.5, tilt: -5 }, { ...to, look: 'stern', turn: 1.2, tilt: 4 });

/** Her finger is up beside her head, above the door's knob. */
export const warning = (shape: 'pointing' | 'warning' = 'pointing'): Hand => [83, -80, 172, shape];

export const wagging = (finger: Hand, first: number, last: number, every = 5): Track<Hand> =>
  swinging(first, last, every, moved(finger, 10, 5, -30), moved(finger, -4, -2, 18));

/** The toy is on Liam's side: she holds it out to him as far as it leaves her sleeve in sight, and only tips it towards the girls. */
const heldOutTo = ({ turn = 0 }: Bearing): Hand => (turn > 0 ? moved(carrying, 20, -4, -3) : moved(carrying, 6 * turn, -3, 4));

/** She is handed a toy, lifts it, looks at it, and asks about it. */
export const asking =
  (to: Bearing, from = receiving): Gesture =>
  (last) => ({
    poses: {
      0: {},
      6: atHerHand,
      11: { ...atHerHand, tilt: 5 },
      18: to,
      31: { ...to, nod: -0.2, stretch: 1.02, tilt: 7 },
      [last - 9]: { ...to, tilt: 5 },
      [last]: { look: to.look },
    },
    right: {
      0: from,
      8: moved(carrying, 0, -4, -4),
      14: carrying,
      22: heldOutTo(to),
      [last - 9]: moved(heldOutTo(to), 0, 2, -4),
      [last]: carrying,
    },
    left: showing(to === toward.liam ? [14, 14, -100, 'pointing'] : offering, to === toward.liam ? 20 : 12, last),
  });

/** With a toy in her hand she calls on a child, or praises one; the toy gives a little hop. */
export const praising =
  (to: Bearing): Gesture =>
  (last) => ({
    poses: approving(to, last),
    right: {
      0: carrying,
      5: moved(carrying, 0, 3),
      11: moved(heldOutTo(to), 0, -4, -6),
      [last - 9]: heldOutTo(to),
      [last]: carrying,
    },
    left: to === toward.liam ? showing(moved(onHerHeart, 12, 2), 13, last) : showing(offering, 8, last),
  });

/** With a toy in her hand she says no. */
export const refusing =
  (to: Bearing): Gesture =>
  (last) => ({
    poses: { 0: { look: 'stern' }, ...shaking(to, 8, 33), [last - 7]: { ...to, look: 'stern' }, [last]: to },
    mouth: sayingNo(9, last - 3),
    right: { 0: carrying, 10: moved(carrying, 5, 3, 3), [last - 8]: moved(carrying, 5, 2), [last]: carrying },
    left: { 0: inLap, ...wagging(warning(), 9, 34), [last]: inLap },
  });

/** With both arms she takes in the class, from one side to the other. */
export const announcing: Gesture = (last) => {
  const middle = Math.round(last / 2);
  const arms = (first: number, second: number): Track<Hand> => ({
    0: inLap,
    8: moved(raised, 0, -2),
    16: moved(offering, 0, first, -first),
    [middle - 6]: moved(offering, 2, first, -first),
    [middle + 2]: moved(offering, 0, second, -second),
    [last - 20]: moved(offering, 2, second, -second),
    [last - 12]: raised,
    [last]: inLap,
  });
  return {
    poses: {
      0: {},
      7: { stretch: 1.025, nod: -0.3 },
      16: toward.rilou,
      [middle - 6]: { ...toward.rilou, nod: 0.5, tilt: -6 },
      [middle + 2]: toward.liam,
      [last - 20]: { ...toward.liam, nod: 0.5, tilt: 6 },
      [last - 12]: { stretch: 1.02, nod: -0.2, tilt: -3 },
      [last]: {},
    },
    left: arms(2, -12),
    right: arms(-12, 2),
    blink: middle - 6,
  };
};

/** She opens her arms to the class, then lays her hands on her heart: she is proud of them. */
export const beaming: Gesture = (last) => {
  const arms = (heart: Hand): Track<Hand> => ({
    0: inLap,
    8: raised,
    18: offering,
    34: moved(offering, 3, -6, 8),
    42: [46, 24, 20, 'opening'],
    49: heart,
    [last - 10]: heart,
    [last]: inLap,
  });
  const glad: Bearing = { look: 'laughing', stretch: 1.02, nod: -0.2 };
  return {
    poses: {
      0: {},
      8: toward.rilou,
      18: { ...toward.rilou, nod: 0.5 },
      26: toward.liam,
      36: { ...toward.liam, nod: 0.5 },
      49: { ...glad, tilt: -7, lean: -2 },
      62: { ...glad, tilt: 6, lean: 2 },
      [last - 6]: { tilt: 2 },
      [last]: {},
    },
    left: arms(onHerHeart),
    right: arms(moved(onHerHeart, 2, 9, 6)),
  };
};

/** With one hand she addresses somebody. */
export const addressing =
  (to: Bearing): Gesture =>
  (last) => ({
    poses: {
      0: {},
      8: to,
      20: { ...to, nod: 0.5 },
      30: { ...to, nod: -0.2, tilt: -7, stretch: 1.01 },
      [last - 8]: to,
      [last]: {},
    },
    left: showing(offering, 9, last),
  });

export const waving = (first: number, last: number): Track<Hand> =>
  swinging(first, last, 5, moved(raised, 4, -3, -14), moved(raised, -3, -7, 20));

/** She holds a stick up beside her face, between Rilou's hair and her own hint. */
export const upright = (stick: Stick): Hand => [71, -25, -11, stick];
const lowered = (stick: Stick): Hand => [48, 30, -22, stick];

/** She lifts the stick and makes its animal prance while it is heard; she starts back from it, and is delighted. */
export const prancing =
  (stick: Stick): Gesture =>
  (last) => ({
    ...withStick,
    poses: {
      0: {},
      7: atTheStick,
      12: { ...atTheStick, lean: 5, tilt: 9, stretch: 1.025, nod: -0.4 },
      22: { ...atTheStick, lean: 4, tilt: 7 },
      [last]: {},
    },
    left: {
      0: lowered(stick),
      ...swinging(8, 23, 3, moved(upright(stick), 4, -14, 3), moved(upright(stick), 4, -5, -9)),
      [last]: upright(stick),
    },
    right: { 0: inLap, 5: inLap, 12: onHerHeart, 21: onHerHeart, [last]: inLap },
  });

/** She asks about the animal on her stick. */
export const askingOfStick =
  (stick: Stick, to: Bearing): Gesture =>
  (last) => ({
    ...withStick,
    poses: {
      0: {},
      8: atTheStick,
      14: atTheStick,
      22: { ...to, lean: 1 },
      32: { ...to, lean: 1, nod: -0.2, stretch: 1.02, tilt: 6 },
      [last - 8]: { ...to, lean: 1, tilt: 4 },
      [last]: { look: to.look },
    },
    left: {
      0: upright(stick),
      9: moved(upright(stick), 3, -9, -2),
      24: moved(upright(stick), 2, -5, -3),
      [last - 8]: moved(upright(stick), 1, -6),
      [last]: upright(stick),
    },
    right: showing(offering, 12, last),
  });

/** She praises a child, and the animal on her stick hops for joy. */
export const praisingWithStick =
  (stick: Stick, to: Bearing): Gesture =>
  (last) => ({
    ...withStick,
    poses: approving({ ...to, lean: Math.max(-1, to.lean ?? 0) }, last),
    left: {
      0: upright(stick),
      ...swinging(7, last - 14, 5, moved(upright(stick), 4, -13, -1), moved(upright(stick), 2, -2, -4)),
      [last]: upright(stick),
    },
    right: showing(to === toward.liam ? offering : onHerHeart, 9, last),
  });
