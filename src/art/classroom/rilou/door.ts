/** Rilou with her clay turtle at the classroom door, seen from the front, and as she is carried from there. */
import { type ClipName, clip, pages, part, pictures, rest, smooth, standStill } from '../../../library/index.ts';
import { actor } from '../../cast/rig/actor.ts';
import { type EyeParts, eyePictures, eyes } from '../../cast/rilou/eyes.ts';
import { aboutTheRoom } from '../../cast/rilou/looks.ts';
import { type Pose, rilou } from '../../cast/rilou/person.ts';
import { quickBlink } from '../../cast/rilou-side/features.ts';
import { carried } from '../../shared/carried.ts';
import { caring, softLips } from '../../shared/concern.ts';
import { type Track, thereAndBack } from '../../shared/motions.ts';

/**
 * One set of names serves `eyePictures` and all four calls of `eyes` below, so her looks differ
 * only in the options that each call passes.
 */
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
// Here her glances go about the room, while the concerned eyes below get one fixed place for the
// pupils instead.
eyes('Rilou4st4tense_1', { frames: 73, blinksAt, glances: aboutTheRoom, worried: true }, eyeParts);
eyes('rilouConcernedAtTheDoor', { frames: 75, blinksAt, pupils: [-32.6, 17.1, 9], worried: true }, eyeParts);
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

/**
 * The pose picks the frame of `Babymouth01`: 0 gives the unhappy picture, 1 the one at rest. The
 * soft mouth repeats the offset -1.9, -4.3, so that a change of mouth doesn't shift it.
 */
const lips = (pose: number) => part('Babymouth01', -1.9, -4.3, { scale: 0.966, pose });
const mouths = {
  smiling: lips(1),
  unhappy: lips(0),
  soft: softLips([-1.9, -4.3], 5, '#B0434E'),
  sobbing: smooth(lips(0), { 9: { y: -7, scale: [1, 0.81] }, 18: rest }),
};
/**
 * What follows `...rilou` replaces her own pieces, things and mouths whole. The body's picture
 * starts at -257.5, so setting it down by 255.4 leaves its top at -2.1, just under her head.
 */
const her = actor({
  ...rilou,
  pieces: {
    eyes: { middle: 0, depth: 0 },
    mouth: { middle: 0, depth: 0 },
    face: { shows: part('Babyface1', 0, -81.5, { pose: 6 }), middle: 0, depth: 0 },
    body: part('Symbol36', 0.7, 255.4),
  },
  things: {},
  mouths,
});

/**
 * Eyes and mouth are set once, on frame 0, and hold; only the poses move. The last key of each
 * track belongs on `frames - 1` and should equal the first, or she jumps as the clip goes round.
 * Inside, `eyes` is the placed part and hides the imported function.
 */
function waits(name: ClipName, frames: number, look: ClipName, mouth: keyof typeof mouths, poses: Track<Pose>): void {
  const eyes = part(look, 4.3, -56.9, { scale: 1.387 });
  clip(name, { frames, layers: her({ poses, eyes: { 0: eyes }, mouth: { 0: mouth } }) });
}

waits('Babynormalturtle', 25, 'Rilou1Eyefrontblinkcopy2', 'smiling', { 0: {}, 12: { tilt: 2.7, stretch: 1.01 }, 24: {} });

waits('rilouCaresAtTheDoor', 25, 'rilouConcernedAtTheDoor', 'soft', {
  0: { tilt: -2 },
  12: { tilt: -5, stretch: 1.01 },
  24: { tilt: -2 },
});
caring('rilouAtTheDoor', 'Babynormalturtle', 'rilouCaresAtTheDoor');

/** Her head drawn in, she shifts from foot to foot. */
const shifting = thereAndBack(0, 12, 24)({ lean: -1.5, tilt: -4, duck: 9 }, { lean: 1.5, tilt: 4, duck: 9 });
waits('Babywatchtensecopy', 25, 'Rilou4st4tense_1', 'unhappy', shifting);

/** Two catches of breath, and a sigh. */
const sob = (breath: number): Pose => ({ tilt: 4 * breath - 6, duck: 8 - 2 * breath, stretch: 0.97 + 0.06 * breath });
/**
 * The breath falls back to 0.4 before it is full: her tilt goes -6, -3.2, -4.4, -2, then takes ten
 * frames to sink to -6 again. The sobbing mouth also comes to rest on 18, so both close the 19
 * frames together.
 */
const sobs = { 0: sob(0), 3: sob(0.7), 5: sob(0.4), 8: sob(1), 18: sob(0) };
waits('Babysobbingcopy', 19, 'Rilou5crysobing_1', 'sobbing', sobs);

const does = (name: ClipName) => part(name, 0, 2, { scale: 0.9 });
const calm = does('rilouAtTheDoor');

clip('Mc_Babystandingstep02', {
  blend: 5,
  pages: [
    ['', calm],
    ['normal_turtle', calm],
    ['tense_turtle', does('Babywatchtensecopy')],
    ['sobbing_turtle', does('Babysobbingcopy')],
    ['blank'],
  ],
  // The range ends one frame before `blank`, wherever that label stands: on frame 4 it gives 0 to
  // 3. A page added after `blank` would go without this part.
  layers: (at) => [pages, part('_7', -89, 206, { scale: 0.5 }).on([0, at.blank - 1])],
  scripts: { 0: standStill, normal_turtle: standStill },
});

/** Carried, she hangs by her chest and goes on blinking: with her turtle, and without it. */
const blinking = part('Rilou1Eyefrontblinkcopy2', 1.6, -37.3, { scale: 0.52 });
// `as const` keeps the names literal; a plain array would widen them to `string`.
for (const [name, picture] of [
  ['rilouCarriedWithTurtle', 'Bitmap46'],
  ['rilouCarriedEmptyHanded', 'Bitmap47copy'],
] as const) {
  clip(name, { layers: [blinking, part(picture, -50.1, -92, { scale: 0.25 })] });
}
carried(
  'mc_babyriloudragobjectstep1',
  ['', part('rilouCarriedWithTurtle', 0, 0, { scale: 0.87 }), 1.03],
  ['', part('rilouCarriedEmptyHanded', 0, 0, { scale: 0.87 }), 1.03],
);
