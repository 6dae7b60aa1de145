/** What mom does: she stands there, laughs, speaks with a raised hand, and looks at Rilou. */
import { type ClipName, clip, type Layers, pages, part, standStill, words } from '../../../library/index.ts';
import { captions } from '../../shared/bubbles/speech.ts';
import { caring } from '../../shared/concern.ts';
import { fourShapes, lipSync } from '../../shared/lip-sync.ts';
import { lips } from '../../shared/lips.ts';
import { caption, swinging, thereAndBack } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { type Acting, mom, type Pose, shadow } from './figure.ts';

/** She stands with her arms down, and goes on and on; arms and body are one picture. */
const standing = (acting: Acting) =>
  mom({ ...acting, pieces: { body: part('Symbol1', -8, 383) }, armsDrawnIn: ['right'], loops: true });

/** She breathes, and her head sways. */
function looks(name: ClipName, eyes: Acting['eyes'][0], mouth: Acting['mouth'][0] = 'smiling', tilt = 0): ClipName {
  const poses = thereAndBack(0, 12, 24)({ tilt }, { lean: -0.2, stretch: 1.004, tilt: tilt - 1.4 });
  clip(name, { frames: 24, layers: standing({ poses, eyes: { 0: eyes }, mouth: { 0: mouth } }) });
  return name;
}

looks('momcomenormalcopy', 'ahead');
caring('momcomenormal_look_babystep1', looks('momWatchesRilou', 'atRilou'), looks('momCaresForRilou', 'concerned', 'soft', 2));

/** She laughs. */
clip('momcomelaughing', {
  frames: 16,
  layers: standing({
    body: swinging(0, 16, 4, {}, { stretch: 0.988 }),
    head: thereAndBack(0, 8, 16)({}, { tilt: -4.5 }),
    eyes: { 0: 'atRilou' },
    mouth: { 0: 'laughing' },
  }),
});

const bubble = part('textbox', -1.8, 0);

/** What she says: that it is nearly time to go, and her praise. */
const lines = captions('texbmomcopy', {
  oneMoreToy: [words('One more toy,|then off to school!', 0, -9, { size: 24 }), bubble],
  wellDone: [words('Well done!|You did it!', 0, -9, { size: 34 }), bubble],
});

const leaning: Pose = { lean: 0.6, stretch: 0.99, tilt: 7.5, nod: 1, right: [101, 56, 60] };
const speaking: Pose = { lean: 0.9, tilt: 2, right: [119, -31, 120] };
const midway: Pose = { lean: 0.4, tilt: 5, nod: 0.3, right: [124, -18, 116] };

/** She leans in, raises an open hand, speaks until `done`, and lowers it again. Her words stand above Rilou's head. */
function says(line: keyof typeof lines, done: number, speech: Acting['mouth']): Layers {
  const text = lines[line].at(116, -146, { about: [-99, 58.9], scale: 0.25 });
  const poses = {
    6: leaning,
    14: speaking,
    [Math.round((14 + done) / 2)]: midway,
    [done]: speaking,
    [done + 5]: leaning,
    [done + 12]: {},
  };
  return [
    caption(text, [9, 14, done, done + 5], { x: 141, y: -166, scale: 1.08 }),
    mom({ poses, eyes: { 0: 'atRilou' }, mouth: { 0: 'laughing', ...speech, [done]: 'laughing' } }),
  ];
}

clip('momlookingbeautiful', {
  frames: 70,
  layers: says('oneMoreToy', 57, { 14: 'speaking' }),
  scripts: { 69: finish('letsGoRilou') },
});

clip('mom_saywelldonemychild_step1', {
  frames: 75,
  layers: says('wellDone', 62, lipSync(lips.welldoneSound, 14, fourShapes)),
  scripts: {
    14: (_, game) => game.playSound('welldoneSound'),
    74: finish('wellDoneRilou'),
  },
});

const idle = part('momcomenormalcopy');
clip('mc_mom_step01', {
  blend: 5,
  pages: [
    ['', idle],
    ['normal', idle],
    ['come_in', part('dwe2', -7.8, 68.1)],
    ['lets_go', part('momlookingbeautiful')],
    ['look_baby', part('momcomenormal_look_babystep1')],
    ['laugh', part('momcomelaughing')],
    ['well_done', part('mom_saywelldonemychild_step1')],
    ['blank'],
  ],
  layers: (at) => [pages, shadow.on([0, at.normal], [at.lets_go, at.blank - 1])],
  scripts: { 0: standStill, normal: standStill },
});
