/** The monkey's faces, each about its middle. Pupils and lids are parts of their own, so that every face can look and blink. */
import { centred, clip, moving, type PictureId, part, switching } from '../../../library/index.ts';
import { softLips } from '../../shared/concern.ts';

/** His pictures are drawn at five times his size. */
export const drawn = 0.2;

const face = (id: PictureId) => centred(id, 0, -0.8, { scale: drawn });
const calm = face('_457');
const cheeky = face('_473');
const lively = face('_474');

const grin = part('_458_1', -0.4, 7.4, { scale: drawn, about: [60, 14] });
const round = part('Bitmap48_1', -0.4, 8.6, { scale: drawn, about: [46, 20] });
const chatter = moving(grin, { 1: 'still', 3: { scale: [0.17, 0.09] }, 4: 'still', 5: { scale: [0.19, 0.16] } });

/** A smile. */
clip('Symbol4_001', { layers: [part('monkey_smile', -0.4, 7.8, { scale: drawn, about: [60, 14] }), calm] });

/** Softly shut, for somebody who cries. */
clip('monkeyConcernedFace', { layers: [softLips([-0.4, 9.4], 1.7, '#8E3A34'), face('monkey_concerned')] });

/** Chattering, happily and cheekily. */
clip('Symbol4', { frames: 6, layers: [chatter, lively] });
clip('monkeyfacebababa', { frames: 6, layers: [chatter, cheeky] });

/** A broad grin. */
clip('monkeyGrin', { layers: [grin.by(0, -0.4, { scale: 0.22 }), lively] });

/** Astonished. */
clip('monkeyGape', { layers: [round.by(0, 0, { scale: 0.13 }), lively] });

/** His tongue goes along his lip and back. */
clip('monkeyLicking', {
  frames: 10,
  layers: [
    moving(part('monkey_tongue', 4, 12, { scale: drawn, about: [22, 42], turn: 40 }), {
      5: { x: -5, turn: -40 },
      9: { x: 2, turn: 24 },
    }),
    grin.by(0, 0.6, { scale: [0.18, 0.13] }),
    lively,
  ],
});

/** Shouting. */
clip('monkeyface_oo1', { layers: [round, cheeky] });

/** His mouth opens for a bite. */
clip('Symbol4copy', {
  frames: 6,
  layers: [moving(round, { 0: { scale: [0.14, 0.1] }, 3: { scale: [0.23, 0.2], ease: 1 } }), lively],
});

const cheek = (side: number) => centred('monkey_full_cheek', side * 16, 8.5, { scale: 0.17, flip: side > 0 });
const bulging = (full: number, slack: number) => ({
  0: { scale: full },
  3: { scale: slack },
  5: { scale: (full * 2 + slack) / 3 },
});

/** Chewing with his mouth shut, from one cheek into the other. */
clip('Symbol4copy00001', {
  frames: 6,
  layers: [
    {
      lips: moving(centred('monkey_pursed', -1.4, 9.4, { scale: drawn }), { 3: { x: 0.8, y: 11.4 }, 5: { x: -0.8, y: 10 } }),
      far: moving(cheek(-1), bulging(0.2, 0.16)),
      near: moving(cheek(1), bulging(0.16, 0.2)),
    },
    calm,
  ],
});

export const lids = (id: PictureId) => centred(id, 0, -5, { scale: drawn });
const half = lids('monkey_lids_half');

clip('monkeyBlink', { frames: 79, layers: switching({ 0: [], 41: half, 42: lids('monkey_lids_shut'), 44: half, 45: [] }) });
