/** The panels and buttons of the odd-one-out quizzes. Any button can show any animal of its quiz, whatever its name says. */
import { type ClipName, clip, type Keys, part } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';
import { type CardDesign, cards } from './card.ts';
import { cardPages, type Tile, tileAt } from './face.ts';
import { farmAnimals, pets, wildAnimals } from './odd-one-out-lists.ts';

/**
 * Builds a panel for each quiz, with a page for each animal, then five buttons that show that
 * panel at rest and in a pulse. There is no blank page, so a panel comes on with the first animal
 * of its list until its button sends it to the dealt label.
 */
function panel(name: 'pet11' | 'farm' | 'wild1', tile: Tile, animals: typeof pets): void {
  clip(name, { pages: cardPages(tile, animals), layers: tile.background, scripts: { 0: finish() } });
}

panel('pet11', tileAt(-5.4, 6.6, [0.9, 0.9]), pets);
panel('wild1', tileAt(-5.4, 6.6, [0.9, 0.9]), wildAnimals);
panel('farm', tileAt(-0.4, -0.3, [1, 1]), farmAnimals);

const eased: Keys = { 4: { scale: 0.95 }, 10: { scale: 1.1, ease: 1 }, 14: { scale: 1 } };
const even: Keys = { 3: { scale: 0.95 }, 10: { scale: 1.1 }, 15: { scale: 1 } };

/**
 * The pulse clip is itself scaled, so its panel's place is divided by `scale` first: 6.8 / 0.927
 * is about 7.34, which lands at 6.8 again, right over the resting panel.
 */
const button = (panel: ClipName, scale: number, pulse: Keys): CardDesign => ({
  innerMC: () => part(panel, 6.8, -7.3, { scale }),
  innerMC2: (name) => part(name, 0, 0, { scale }),
  overMC: part(panel, 6.8 / scale, -7.3 / scale),
  pulse,
  // Cards count from 1 and the array from 0, so card 1 reads `labelArray[0]`.
  dealt: ({ labelArray }, number) => labelArray[number - 1],
});

cards(
  [
    ['turtle01', 'hghty'],
    ['chi02', '_2fdfrr'],
    ['rabbit003', 'gfggr'],
    ['hamster02', 'ddderr'],
    ['parrot02', 'cdfb'],
  ],
  button('pet11', 0.927, eased),
);
cards(
  [
    ['foxwqw', 'foxds'],
    ['bear001', 'bearggd'],
    ['dog032', 'dogdsw'],
    ['chi99122', 'chimdww'],
    ['deer11', 'deerdfsd'],
  ],
  button('wild1', 0.927, eased),
);
cards(
  [
    ['girab', 'gfg'],
    ['gob', 'grtr4'],
    ['tub', 'hty'],
    ['hob', 'fet'],
    ['dob', 'grrt'],
  ],
  button('farm', 0.827, even),
);
