/** What a hand of Jas's does in several clips. */
import type { Hand } from './figure.ts';

/** On its way between hanging and being held out. */
export const halfway: Hand = [46, 48, 40, 'resting'];
export const palmUp: Hand = [52, 30, 100, 'offering'];
export const onHip: Hand = [28, 37, -52, 'fist'];
/** Against the other one, under her chin. */
export const folded: Hand = [4, 24, 186, 'cupped'];
/** Held out to the question in the middle of the cards: any lower, and it would point at one of them. */
export const showing: Hand = [62, 4, 124, 'offering'];
