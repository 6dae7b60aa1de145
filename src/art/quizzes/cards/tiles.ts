/** The empty cards. Their window covers x 6 to 131 and y 8 to 146; the band for the name lies under it. */
import { clip, part, pictures } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';

/** An answer's card, on its thick edge. */
clip('uipanal_1', { layers: [part('_265', -0.4, 0.6, { scale: 0.446 }), part('Bitmap52', -2.1, 3.2, { scale: 0.5 })] });

/** The question card's window, by day and in the evening. */
pictures({
  panalstage: ['_389__', 0, -0.8, { scale: 0.439 }],
  panalstagecopyvd: ['_390__', 0, -0.8, { scale: 0.439 }],
});

/** A question's card. */
clip('uipanal_stage', {
  pages: (['panalstage', 'panalstagecopyvd'] as const).map((view) => ['', part(view, 6.2, 11.9)] as const),
  layers: part('_388__', -7.5, 0.4, { scale: 0.605 }),
  scripts: { 0: finish() },
});
