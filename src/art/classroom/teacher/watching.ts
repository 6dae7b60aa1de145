/** At rest the teacher follows what the children do. */
import { type ClipName, clip, type Game, type LabelOf, named, part, type ScriptOf } from '../../../library/index.ts';
import type { Mouth } from '../../cast/teacher/head.ts';
import { toward } from './gestures.ts';
import { loop, moods } from './moods.ts';
import type { Bearing } from './seated.ts';

const [frames, , breath] = moods.calm;

/** She breathes and holds a bearing, or sways from it to another. */
function holding(name: ClipName, bearing: Bearing, mouth: Mouth = 'closed', swayed: Bearing = {}) {
  const tilt = (bearing.tilt ?? 0) + breath.tilt;
  clip(name, loop([frames, bearing, { ...bearing, stretch: breath.stretch, tilt, ...swayed }, mouth]));
  return part(name);
}

clip('teacherWatching', {
  blend: 6,
  pages: [
    ['nobody', holding('teacherAtRest', {})],
    ['rilou', holding('teacherWatchingRilou', { ...toward.rilou, turn: -1.2, nod: 0.4, tilt: -5 })],
    ['jas', holding('teacherWatchingJas', { ...toward.jas, turn: -1.3, nod: 0.5 })],
    ['liam', holding('teacherWatchingLiam', { ...toward.liam, turn: 1.2, nod: 0.4, tilt: 4 })],
    ['wheel', holding('teacherWatchingWheel', { look: 'down', turn: -0.3, nod: 1, lean: -1.5, tilt: -3 })],
    [
      'cheer',
      holding('teacherWatchingCheer', { look: 'laughing', lean: -2, tilt: -5 }, 'smiling', { lean: 2, tilt: 5, stretch: 1.02 }),
    ],
  ],
  scripts: { 0: (self) => self.stop() },
});

/** The labels at which a child speaks, shows something, or puts something down. */
const acting = /^(say_|think|D|drop_|ok1|c_teacher|yes_teacher)|_(turtle|testPaper)$/;
const cheering = /^(clap|hurray|gud_mrng)/;

function centreOfAttention({ state }: Game): LabelOf<'teacherWatching'> {
  const children = [
    ['rilou', state.currentBaby],
    ['jas', state.currentJas],
    ['liam', state.currentLiam],
  ] as const;
  const whoIs = (doing: RegExp) => children.find(([, child]) => doing.test(child?.currentLabel ?? ''))?.[0];
  if (whoIs(cheering)) return 'cheer';
  return whoIs(acting) ?? (whoIs(/^look_spin/) ? 'wheel' : 'nobody');
}

const looksRound: ScriptOf<'Tchr_normal'> = (self, game) => self.child('watching').goTo(centreOfAttention(game));

// She first looks round when she has come to rest: until then her own blend would hide this one.
clip('Tchr_normal', {
  frames,
  layers: named({ watching: part('teacherWatching') }),
  scripts: { 5: looksRound, 11: looksRound, 17: looksRound, 23: looksRound },
});
