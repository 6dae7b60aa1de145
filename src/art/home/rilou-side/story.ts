/** What Rilou does at the door and at the back table in the story: each clip is shown once and tells when it is over. */

import { type ClipName, clip, type Game, gone, type Keyframe, part, poses, rest, still, words } from '../../../library/index.ts';
import { eyeParts as eyes } from '../../cast/rilou-side/head.ts';
import type { Reaches } from '../../shared/arm.ts';
import { again } from '../../shared/motions.ts';
import { finish } from '../../shared/scripts.ts';
import { acting, clapping, inFront, mouth, reaching } from './figure.ts';

const bubble = part('textbox', -1.8, 0, { scale: [1.117, 1.1] });

/** What she says to Vivo. */
poses('texbrilou', 7, {
  5: [words('Good morning,|Vivo!', 3, -9, { size: 34 }), bubble],
  6: [words('Come, Vivo!|Yummy cookies!', 3, -9, { size: 30 }), bubble],
});

const gladEyes = eyes('Eyebkink001_01', 'Eyeblink002_01');

const delighted = acting
  .with({ farEyeAfter: gladEyes.farEye, nearEyeAfter: gladEyes.nearEye }, { farEyeAfter: 'face', nearEyeAfter: 'face' })
  .moving({
    farEye: { 5: { pose: 7 }, 10: gone },
    nearEye: { 5: { pose: 7 }, 10: gone },
    farEyeAfter: { 0: gone, 10: still },
    nearEyeAfter: { 0: gone, 10: still },
    lips: { 10: { pose: 6, jump: true } },
    face: { 5: { y: -90 }, 10: { x: -19, y: -100, turn: 8, ease: 1 }, 14: { y: -96 }, 18: { y: -99 }, 23: rest },
    body: {
      5: { scale: [1, 0.98] },
      10: { scale: [1, 1.02], ease: 1 },
      14: { scale: [1, 1] },
      18: { scale: [1, 1.01] },
      23: { scale: 1 },
    },
    ...reaching('near', {
      5: rest,
      10: { to: [6, 72], turn: 150, pose: 16, ease: 1 },
      23: clapping.near.apart,
    }),
    ...reaching('far', {
      5: rest,
      10: { to: [-74, 60], turn: 145, pose: 5, ease: 1 },
      23: clapping.far.apart,
    }),
  });

/** She sees her cat and is delighted: her hands come up before her. */
clip('Babystnd34normal_lookatcat', {
  frames: 24,
  layers: delighted,
  scripts: {
    23: finish('lookCat1Done'),
  },
});

const speakingEyes = eyes('Eyebkink001_wellcome01', 'Eyeblink002welcome');
const speaker = acting.with(
  {
    line: part('texbrilou', 87.7, -199.8, { about: [-0.4, 0.4], scale: 0.278, alpha: 0 }),
    farEyeSpeaking: speakingEyes.farEye,
    nearEyeSpeaking: speakingEyes.nearEye,
    speech: part('leaps34lipsync', -29, -6.5, { scale: [1.336, 1.173], flip: true }),
  },
  { farEyeSpeaking: 'face', nearEyeSpeaking: 'face', speech: 'face' },
);

/** She dips, leans towards Vivo and speaks until a frame while her far hand says the same; then she stands again. */
function speaks(name: ClipName, line: number, until: number, farHand: Reaches, done: (game: Game) => void): void {
  const blinks = { 4: { pose: 9 }, 9: gone, [until + 5]: { pose: 9 }, [until + 9]: rest } as const;
  const talks = { 0: gone, 9: still, [until + 5]: gone } as const;
  // her eyes have just been shut: they begin after their blink
  const looks = { ...talks, 9: { inStep: 10 } } as const;
  const her = speaker.moving({
    line: {
      0: { pose: line },
      7: { x: 188.3, y: -246.8, scale: 1.32, alpha: 1, ease: 1 },
      [until + 1]: still,
      [until + 9]: { x: 87.7, y: -199.8, scale: 0.278, alpha: 0 },
    },
    farEye: blinks,
    nearEye: blinks,
    lips: { 9: gone, [until + 5]: rest },
    farEyeSpeaking: looks,
    nearEyeSpeaking: looks,
    speech: talks,
    face: {
      4: { y: -86 },
      9: { x: -14, y: -94, turn: -7.2, ease: 1 },
      [until]: still,
      [until + 5]: { x: -9, y: -86, turn: -1 },
      [until + 9]: rest,
    },
    body: { 4: { scale: [1, 0.97] }, 9: { scale: 1 }, [until]: still, [until + 5]: { scale: [1, 0.97] }, [until + 9]: rest },
    ...reaching('near', { 4: rest, 9: { to: [48, 100], turn: -30 }, [until]: still, [until + 9]: rest }),
    ...reaching('far', { 4: rest, ...farHand, [until + 9]: rest }),
  });
  clip(name, {
    frames: until + 10,
    layers: her,
    scripts: {
      9: (_, game) => game.playEffect('talk', true),
      [until + 1]: (_, game) => game.stopEffect('talk'),
      [until + 9]: (clip, game) => {
        clip.stop();
        done(game);
      },
    },
  });
}

/** She waves to Vivo and says good morning. */
const wave = { out: { to: [-89, 32], turn: 115 }, back: { to: [-82, 22], turn: 165 } } as const;
speaks(
  'Babystnd34normal_say_goodmorningkaty_step1',
  5,
  39,
  {
    9: { ...wave.out, pose: 5, ease: 1 },
    14: wave.back,
    19: wave.out,
    24: wave.back,
    29: wave.out,
    34: wave.back,
    39: wave.out,
  },
  (game) => game.gudMrng(),
);

/** She beckons Vivo to come and eat. */
const beckon = { away: { to: [-86, 52], turn: 100 }, near: { to: [-68, 50], turn: 185 } } as const;
speaks(
  'Babystnd34normalid_say_comekatyletseatcookies',
  6,
  50,
  {
    9: { ...beckon.away, pose: 5, ease: 1 },
    16: beckon.near,
    23: beckon.away,
    30: beckon.near,
    37: beckon.away,
    44: beckon.near,
    50: beckon.away,
  },
  (game) => game.actionDone(),
);

const rubs = [8, 40, 72];

/** She is hungry, looks down at her tummy and rubs it, three times over. */
clip('Babystnd34normalid_hungryanimation_step1', {
  frames: 105,
  layers: inFront('nearHand', 'nearForearm')
    .with({ ...mouth(3), ...speakingEyes })
    .moving({
      face: {
        8: { x: -9, y: -88, turn: -3, ease: 1 },
        ...again<Keyframe>(rubs, { 16: { x: -5, y: -88, turn: 1 }, 31: { x: -9, y: -88, turn: -3 } }),
        103: rest,
      },
      body: again<Keyframe>(rubs, { 0: rest, 16: { scale: [1.01, 0.99] }, 31: rest }),
      ...reaching('near', {
        8: { to: [12, 88], turn: 95, pose: 6, ease: 1 },
        ...again(rubs, {
          8: { to: [2, 96], turn: 92 },
          16: { to: [8, 106], turn: 84 },
          24: { to: [20, 98], turn: 86 },
          31: { to: [12, 88], turn: 95 },
        }),
      }),
    }),
  scripts: {
    104: (clip, { state }) => {
      clip.stop();
      state.currentBaby?.goTo('look_cookie');
    },
  },
});

const cookieEyes = eyes('Eyebkink00111', 'Eyeblink00211');
const shutting = { 0: { inStep: 3, once: true }, 7: gone } as const;
const atCookies = {
  0: gone,
  7: { inStep: 8, once: true },
  14: { pose: 0 },
  23: { inStep: 0, once: true },
  36: { pose: 0 },
} as const;

/** She looks at the cookies on the table behind her, and points at them. */
clip('Babystnd34looksatcookies', {
  frames: 43,
  layers: inFront('nearHand', 'nearForearm')
    .with({ farEyeAfter: cookieEyes.farEye, nearEyeAfter: cookieEyes.nearEye }, { farEyeAfter: 'face', nearEyeAfter: 'face' })
    .moving({
      farEye: shutting,
      nearEye: shutting,
      farEyeAfter: atCookies,
      nearEyeAfter: atCookies,
      face: { 7: { y: -85 }, 14: { x: 2, y: -93, turn: 7.1, ease: 1 }, 36: still, 42: rest },
      body: { 7: { scale: [1, 0.97] }, 14: { scale: 1 }, 36: still, 42: rest },
      ...reaching('near', {
        0: { to: [12, 88], turn: 95, pose: 6 },
        7: rest,
        14: { to: [84, 77], turn: -62, pose: 5, ease: 1 },
        20: { to: [81, 72], turn: -70 },
        26: { to: [84, 77], turn: -62 },
        36: still,
        42: rest,
      }),
    }),
  scripts: {
    42: (clip, { state }) => {
      clip.stop();
      state.currentBaby?.goTo('come_vivo');
    },
  },
});
