/** What the teacher says with empty hands. */
import { stepOf } from '../../../library/index.ts';
import { scriptedLips, voiced } from '../../cast/teacher/lips.ts';
import { type Hand, moved } from '../../cast/teacher/person.ts';
import { inLap } from '../../cast/teacher/seated.ts';
import { swinging } from '../../shared/motions.ts';
import { addressing, announcing, beaming, toward } from './gestures.ts';
import { goesOn, speaks, unvoiced } from './talking.ts';

speaks('Tchr_beginclass', {
  frames: 70,
  gesture: announcing,
  says: ['okKidsSound', 5],
  caption: ['letsStart', 0, 5, 63, 68],
  ends: 'letsStratClass',
});

// After a test. The rules start her voice, together with the clip.
for (const name of ['Tchr_YLetslearnanother', 'Tchr_Yanotherkindofanimals'] as const) {
  speaks(name, {
    frames: 80,
    gesture: announcing,
    mouth: voiced(['focusSound', 0]),
    caption: ['thinkOfAnimals', 0, 5, 73, 78],
    ends: 'letsStratClass',
  });
}

// She praises the whole class.
for (const [name, text] of [
  ['Tchr_Youallareintelligent', 'clever'],
  ['Tchr_YGreatkids', 'greatWork'],
  ['Tchr_say_kidsuallrintelligent_step2222', 'allSoClever'],
] as const) {
  speaks(name, { frames: 80, gesture: beaming, mouth: unvoiced(5, 56), caption: [text, 0, 5, 73, 78], ends: 'allIntelligent' });
}

speaks('Tchr_soundareyouready', {
  frames: 63,
  gesture: addressing(toward.rilou),
  mouth: unvoiced(6, 39),
  caption: ['ready', 0, 6, 54, 62],
  ends: 'readyRilou',
});

const cheering: Hand = [82, -90, 158, 'open'];

/** "Let's go on an animal safari": she gathers herself, and her hand flies up. */
speaks('Tchr_soundareyoureadycopy', {
  frames: 63,
  mouth: unvoiced(6, 50),
  caption: ['safari', 0, 6, 54, 62],
  gesture: (last) => ({
    poses: {
      0: {},
      8: toward.liam,
      20: { ...toward.rilou, nod: 0.5, stretch: 0.98 },
      29: { stretch: 1.06, nod: -0.5, tilt: 6, lean: 2 },
      40: { look: 'laughing', stretch: 1.03, nod: -0.4, tilt: 2 },
      50: { look: 'laughing', stretch: 1.03, nod: -0.4, tilt: 6, lean: 1 },
      [last]: {},
    },
    left: {
      0: inLap,
      9: [75, -30, 148, 'open'],
      20: [72, -18, 150, 'opening'],
      ...swinging(28, 48, 5, cheering, moved(cheering, -5, 2, 18)),
      [last]: inLap,
    },
    blink: 10,
  }),
  ends: 'letsAnimalSafari',
});

/** The lessons by their labels on the banner. */
const kinds = { toy1: 'wildTSound', toy2: 'farmTSound', toy3: 'petTSound' } as const;

/** The banner leaves, and sends her back to rest, after so many ticks: her gesture is over by then. */
const banner = 50;

/** She names the animals of the chosen lesson. */
speaks('Tchr_sound_say_animaltype', {
  frames: 60,
  gesture: () => addressing(toward.everybody)(banner),
  mouth: scriptedLips(),
  scripts: {
    6: (self, game) => {
      const lesson = stepOf<'Level2'>(game)?.child('animal_msg').currentLabel;
      if (!lesson || lesson === 'blank') return;
      game.playSound(kinds[lesson]);
      self.child('lips').playFrom(kinds[lesson]);
    },
  },
  ends: goesOn('normal'),
});
