/** Rilou from the front: naming the cookie that she wants, and her clay turtle. */

import { clip, type LabelOf } from '../../../library/index.ts';
import { caption } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { line, telling } from './figure.ts';

const cookies: Readonly<Record<string, LabelOf<'rilouNamesThings'>>> = {
  h_DcookieE: 'rilouElephantSound',
  h_DcookieF1: 'rilouFishSound',
  h_DcookieD: 'rilouDuckSound',
};

/** She says which cookie she wants. */
clip('Babycookiesfish', {
  frames: 47,
  layers: telling('down', [6, 14, 39, 46]),
  scripts: {
    14: (self, game) => {
      const cookie = cookies[game.state.nextActionH];
      if (!cookie) return;
      game.playSound(cookie);
      self.child('lips').playFrom(cookie);
    },
    46: finish('gaveHint'),
  },
});

/** She says what she has made: a turtle. */
clip('BabycookiesTurtle', {
  frames: 47,
  layers: [caption(line('turtle'), [9, 14, 39, 43]), telling('ahead', [6, 14, 39, 46], 'rilouTurtleSound')],
  scripts: {
    14: (_, game) => game.playSound('rilouTurtleSound'),
    46: finish('saidTurtle'),
  },
});
