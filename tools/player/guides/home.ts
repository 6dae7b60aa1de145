/*
 * Answers the pictures in the home scene's bubbles, with numbered series of them built by a
 * helper; nothing is chosen without a hint.
 */
import type { Guide } from '../guide.ts';

/**
 * Counts from 1, as the labels do: numbered(6, …) over the toys gives h_Dtoy1: toy1 for baby3, up
 * to h_Dtoy6.
 */
const numbered = (count: number, row: (number: number) => [string, Guide['pictures'][string]]) =>
  Object.fromEntries(Array.from({ length: count }, (_, index) => row(index + 1)));

export const homeGuide: Guide = {
  pictures: {
    c_Dball: ['ball', 'cat1'],
    h_baby1: ['baby1'],
    h_Dball1: ['ball1', 'baby2'],
    h_baby2: ['baby2'],
    h_DcookieE: ['plate', 'baby3'],
    h_DcookieD: ['plate', 'baby3'],
    h_DcookieF1: ['plate', 'cat2'],
    ...numbered(9, (piece) => [`h_Dclay${piece}`, ['clay', 'baby3']]),
    h_Dclay: ['clay'],
    c_cat1: ['cat2'],
    h_Dturtle1: ['turtle1', 'baby3'],
    h_baby3: ['baby3'],
    h_baby4: ['baby3'],
    h_Dtrain: ['train'],
    ...numbered(6, (stop) => [`h_train${stop}`, ['train1']]),
    ...numbered(6, (stop) => [`h_Dtoy${stop}`, [`toy${stop}`, 'baby3']]),
    h_Dmonkey2: ['monkey2'],
  },
};
