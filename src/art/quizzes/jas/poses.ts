/**
 * What a hand of Jas's does in several clips. Straight across her shoulder her arm would fold up, so between her chest and her side
 * a hand swings low, through `atTummy` and `halfway`.
 */
import type { Hand } from '../../cast/jas/person.ts';

/** On its way between hanging and being held out. */
export const halfway: Hand = [48, 48, 44];
export const palmUp: Hand = [57, 30, 100, 'offering'];
export const onHip: Hand = [26, 43, -48, 'fist'];
export const atTummy: Hand = [13, 46, -58, 'cupped'];
/** Against the other one, under her chin. */
export const folded: Hand = [4, 24, -174, 'cupped'];
/** Held out to the question in the middle of the cards: any lower, and it would point at one of them. */
export const showing: Hand = [62, 4, 124, 'offering'];
