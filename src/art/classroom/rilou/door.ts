/** Rilou with her clay turtle at the classroom door, seen from the front, and as she is carried from there. */
import { bone, type ClipName, clip, figure, type Keys, pages, part, pictures, rest, standStill } from '../../../library/index.ts';
import { type EyeParts, eyePictures, eyes } from '../../cast/rilou/eyes.ts';
import { aboutTheRoom } from '../../cast/rilou/looks.ts';
import { quickBlink } from '../../cast/rilou-side/features.ts';
import { carried } from '../../shared/carried.ts';
import { mapTrack, thereAndBack } from '../../shared/motions.ts';

const eyeParts: EyeParts = {
  open: 'Symbol33copy5',
  half: 'Symbol34copy5',
  shut: 'Symbol49copy2',
  pupil: 'Symbol3copy7',
  brow: 'Symbol35copy3',
  worriedBrow: 'Symbol29_1',
  tear: 'teardrop_1',
};
eyePictures(eyeParts);

const blinksAt = quickBlink.half;
eyes('Rilou1Eyefrontblinkcopy2', { frames: 75, blinksAt }, eyeParts);
eyes('Rilou4st4tense_1', { frames: 73, blinksAt, glances: aboutTheRoom, worried: true }, eyeParts);
eyes('Rilou5crysobing_1', { frames: 75, blinksAt, worried: true, tears: true }, eyeParts);

/** Her head, the same on every frame. */
clip('Babyface1', { frames: 8, layers: part('_44', -126.4, -113.1, { scale: 0.669 }) });

/** Her mouths: 0 unhappy, from 1 on at rest. */
clip('Babymouth01', {
  frames: 16,
  layers: [part('_48', -22.2, -11.9, { scale: 0.3 }).on([0, 0]), part('_45', -30.1, -13.4, { scale: 0.3 }).on([1, 15])],
});

/** Her body with the turtle in her hands; it stands on its origin. */
pictures({ Symbol36: ['_195', -90, -257.5, { scale: 0.5 }] });

function waits(
  name: ClipName,
  frames: number,
  look: ClipName,
  mouth: number,
  changes: Partial<Record<'face' | 'mouth' | 'body', Keys>>,
): void {
  const her = figure(
    {
      eyes: part(look, 4.3, -56.9, { scale: 1.387 }),
      mouth: part('Babymouth01', -1.9, -4.3, { scale: 0.966, pose: mouth }),
      face: part('Babyface1', 0, 15, { about: [0, 96.5], pose: 6 }),
      body: part('Symbol36', 0.7, 255.4),
    },
    { eyes: 'face', mouth: 'face' },
  );
  const layers = her.smooth(changes);
  bone('head', layers.face, layers.eyes, layers.mouth);
  bone('body', layers.body);
  clip(name, { frames, layers });
}

waits('Babynormalturtle', 25, 'Rilou1Eyefrontblinkcopy2', 1, {
  face: { 12: { y: 13, turn: 2.7 }, 24: rest },
  body: { 12: { scale: [1, 1.01] }, 24: rest },
});

/** Her head drawn in, she shifts from foot to foot. */
const shifting = thereAndBack(0, 12, 24);
waits('Babywatchtensecopy', 25, 'Rilou4st4tense_1', 0, {
  face: shifting({ x: -7, y: 24, turn: -4 }, { x: 7, y: 24, turn: 4 }),
  body: shifting({ skew: [-1.5, 0] }, { skew: [1.5, 0] }),
});

/** Two catches of breath, and a sigh. */
const sobs = <const Key>(at: (breath: number) => Key) => mapTrack({ 0: 0, 3: 0.7, 5: 0.4, 8: 1, 18: 0 }, at);
waits('Babysobbingcopy', 19, 'Rilou5crysobing_1', 0, {
  face: sobs((breath) => ({ y: 30 - 16 * breath, turn: -6 + 4 * breath })),
  body: sobs((breath) => ({ scale: [1, 0.97 + 0.06 * breath] })),
  mouth: { 9: { y: -7, scale: [1, 0.81] }, 18: rest },
});

const does = (name: ClipName) => part(name, 0, 2, { scale: 0.9 });
const calm = does('Babynormalturtle');

clip('Mc_Babystandingstep02', {
  blend: 5,
  pages: [
    ['', calm],
    ['normal_turtle', calm],
    ['tense_turtle', does('Babywatchtensecopy')],
    ['sobbing_turtle', does('Babysobbingcopy')],
    ['blank'],
  ],
  layers: (at) => [pages, part('_7', -89, 206, { scale: 0.5 }).on([0, at.blank - 1])],
  scripts: { 0: standStill, normal_turtle: standStill },
});

/** Carried, she hangs by her chest and goes on blinking: with her turtle, and without it. */
const blinking = part('Rilou1Eyefrontblinkcopy2', 1.6, -37.3, { scale: 0.52 });
for (const [name, picture] of [
  ['rilouCarriedWithTurtle', 'Bitmap46'],
  ['rilouCarriedEmptyHanded', 'Bitmap47copy'],
] as const) {
  clip(name, { layers: [blinking, part(picture, -50.1, -92, { scale: 0.25 })] });
}
carried(
  'mc_babyriloudragobjectstep1',
  ['', part('rilouCarriedWithTurtle', 0, 0, { scale: 0.84 }), 1],
  ['', part('rilouCarriedEmptyHanded', 0, 0, { scale: 0.84 }), 1],
);
