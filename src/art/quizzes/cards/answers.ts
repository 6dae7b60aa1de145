/** The cards of the quizzes in which the answer is carried: in the pop-up, under the pointer and in the hand. */
import { type ClipName, clip, masked, named, type Pages, part, quizzes, standStill, words } from '../../../library/index.ts';
import { atHome } from '../questions/homes.ts';
import { dwellers, eaters, givers, products } from './answer-lists.ts';
import { type CardDesign, type CardNumber, cards } from './card.ts';
import { cardPages, type Tile, tileAt } from './face.ts';

/**
 * Builds the panels that show an answer, the pressable cards that hold them and the clips that
 * show a card being dragged. A panel is one tile with a labelled page for each card, so what it
 * shows depends on the label it is sent. `cards` sends it the label that the game state holds
 * under cLabel1 to cLabel5, according to the card's number. The drag clips draw on the same lists
 * and tiles, so that a card looks alike in both places.
 */
const squat = tileAt(-5.4, -3.9, [0.698, 0.605]);
/**
 * Scaled alike both ways, so a picture has the window's full 138 units of height. Pictures scale
 * by the width alone, so on `squat` they have 138 × 0.605 / 0.698, about 120.
 */
const tall = tileAt(-5.4, 6.2, [0.814, 0.814]);

/** A page a card, each on the same tile. */
const onTile = <Label extends string>({ background }: Tile, pages: Pages<Label>) => ({
  pages,
  layers: background,
  scripts: { 0: standStill },
});

const eaterPanels = ['fdfgrt3123copy', 'fdfgrt3123copy2', 'fdfgrt3123copy3', 'fdfgrt3123copy4', 'fdfgrt3123copy5'] as const;
for (const name of ['fdfgrt3123', ...eaterPanels] as const) {
  // "blank" comes first, so a panel that is sent no label stays empty.
  clip(name, onTile(squat, [['blank'], ...cardPages(squat, eaters)]));
}

clip(
  'animals_answer_',
  onTile(tall, [
    ['blank'],
    ...cardPages(tall, givers),
    ['quest', words('?', -5.4, -6, { size: 90, colour: '#FFFFFF' })],
    ...cardPages(tall, products),
  ]),
);

/** "ans31" is the animal of "ans3" in its home. */
const housed = (Object.keys(quizzes.jas.answers) as (keyof typeof quizzes.jas.answers)[]).map(
  (answer) => [`${answer}1`, squat.face([dwellers[answer][0]]), masked(squat.window, squat.inWindow(atHome(answer)))] as const,
);

clip('fdfgrakito', onTile(squat, [['blank'], ...cardPages(squat, dwellers), ...housed]));

/**
 * The last key of the pulse below returns to this same 0.917, so its loop back to frame 0 doesn't
 * jump.
 */
const panelAt = (panel: ClipName) => part(panel, -0.5, -0.4, { scale: 0.917 });

const card = (panel: ClipName, panelOf = (_: CardNumber) => panel): CardDesign => ({
  innerMC: (number) => panelAt(panelOf(number)),
  innerMC2: (pulse) => part(pulse),
  overMC: panelAt(panel),
  pulse: { 4: { scale: 0.87 }, 10: { scale: 1.01 }, 14: { scale: 0.917 } },
  // while an answer is shown, its card may show the animal at home
  dealt: (state, number) => (state.abc1 ? undefined : state[`cLabel${number}`]),
});

// The place in this list is the card's number. The first card rests on `eaterPanels[0]` and reads
// cLabel1, while all five pulses show the one panel "fdfgrt3123".
cards(
  [
    ['dog021copy4', 'fedecopy2'],
    ['dog021copy3', 'fedecopy3'],
    ['dog021copy2', 'fedecopy4'],
    ['dog021copy', 'fedecopy5'],
    ['dog021copy5', 'fedecopy6'],
  ],
  card('fdfgrt3123', (number) => eaterPanels[number - 1] as ClipName),
);
cards(
  [
    ['egg_panal', 'feb'],
    ['honeyb', 'fef'],
    ['bacon1b', 'ferr4'],
    ['milk_test', 'milk01b'],
    ['milk_testcopy', 'milk01bcopy'],
  ],
  card('animals_answer_'),
);
cards(
  [
    ['squirrel01', 'fede'],
    ['pbear01', 'cxc'],
    ['owl01', 'mhj'],
    ['camel01', 'nh'],
    ['gorilla01', 'vbv'],
  ],
  card('fdfgrakito'),
);

const grey = { multiply: [0.89, 0.89, 0.89], add: [11.22, 22.44, 28.05] } as const;
/**
 * Only the dragged sunflower is grey: the spread below replaces "wrong3" in a copy, so its page
 * keeps its place and `products` is unchanged.
 */
const greySunflower = [products.wrong3[0], part('SUNFLOWER', 0, 0, { tint: grey })] as const;

/** What follows the pointer in place of the card that was picked up. */
clip('optionanswer1dragobjectforliam', onTile(tall, [...cardPages(tall, { ...products, wrong3: greySunflower }), ['blank']]));
// Here "blank" is the last page, so frame 0 already shows a card, and showing none takes a jump to
// that label.
clip('optionanswer2dragobjectforrilou', onTile(squat, [...cardPages(squat, eaters), ['blank']]));
clip('optionanswer3dragobjectforjasmine', onTile(squat, [...cardPages(squat, dwellers), ['blank']]));
// Placed by `panelAt` like the panel on a resting card, so the dragged card has the same offset
// and scale within its clip.
clip('optiondragobjectforliam', { layers: named({ innerMC: panelAt('optionanswer1dragobjectforliam') }) });
clip('optiondragobjectforrilou', { layers: named({ innerMC: panelAt('optionanswer2dragobjectforrilou') }) });
clip('optiondragobjectforjasmine', { layers: named({ innerMC: panelAt('optionanswer3dragobjectforjasmine') }) });
