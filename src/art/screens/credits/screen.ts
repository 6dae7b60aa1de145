/** Who made the game. */
import { clip, named, part, rectangle, shape, standStill, words } from '../../../library/index.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';

/** The maker's link lies unseen over the middle of the credits. It leads nowhere. */
clip('MC_VelmorURL', {
  layers: shape(rectangle(-68.9, -129.9, 137.9, 259.9), 'rgba(255,248,236,0.008)'),
  scripts: { 0: standStill },
});

/**
 * Marks the first and last of the four texts; the two between them name no colour.
 */
const pink = '#E0508A';

// Layers are listed from front to back, so the park comes last and the monkey is partly covered by
// the picture before it. The link's area is stretched to about 299 by 185, from (250, 148) to
// (549, 333), and lies in front of the texts. A '|' in a text starts a new line.
clip('CreditScreen', {
  layers: [
    linkBar(),
    named({
      BtnBack: part('Symbol158copy3', 752.9, 431.8),
      velmorURL: part('MC_VelmorURL', 399.8, 240.5, { scale: [2.171, 0.712], about: [0.1, 0.1] }),
    }),
    words('Made by the friends of Rilou', 400, 196, { size: 26, colour: pink }),
    words('Pictures, music and sounds|were made for this game.|The voices are spoken by a computer.', 400, 256, {
      size: 20.5,
      spacing: 27,
    }),
    words('Lettering: Fredoka, SIL Open Font License', 400, 315, { size: 16 }),
    words('Thank you for playing!', 400, 352, { size: 27, colour: pink }),
    part('welcomeElephant', 74, 384, { scale: 0.44 }),
    part('welcomeGiraffe', 730, 250, { scale: 0.64 }),
    part('credit_screen800X480', -4, -2.4, { scale: 1.01 }),
    part('welcomeMonkey', 300, 143, { scale: 1.05 }),
    part('welcomePark', 0, 0),
  ],
});
