/** Where Jas looks in class, and how she feels. The room shows her mirrored: her left is where the others sit. */
import { clip, moving, part, shape, still, switching } from '../../../library/index.ts';
import { eyes, irises, shut } from '../../cast/jas/eyes.ts';
import { mouthStills } from '../../cast/jas/head.ts';
import { eyesAt, jas, mouthAt } from '../../cast/jas/person.ts';
import { type Cue, lipSync, openOrRound, saidOnce } from '../../shared/lip-sync.ts';
import { lips } from '../../shared/lips.ts';

/** Up at the teacher. */
eyes('jaseye01_left_1', irises([-2.8, -1.8]));
/** Down at the wheel. */
eyes('jaseye01copy', irises([-3, 2.2]));
/** Down at what she holds. */
eyes('jaseye01_rilou_1', irises([-1.6, 2.6]));

const disc = (x: number, y: number, radius: number) =>
  `M${x - radius} ${y}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0`;
/** Her iris in shapes. */
clip('catiball', {
  layers: [
    shape(disc(2.9, -2.7, 2.65) + disc(-3, 3.8, 1.35), '#FFFFFF'),
    shape(disc(0.1, -0.4, 4.35), '#1E0B38'),
    shape(disc(0.1, 0.1, 7.8), {
      linear: [0, -7.7, 0, 7.9],
      stops: [
        [0, '#2B1450'],
        [0.5, '#5F35A8'],
        [1, '#B98BF0'],
      ],
    }),
  ],
});
/** Over at the board. */
eyes('jaseye01_lookteacher01_1', irises([-3.2, 1.8], 'catiball'));

// both irises as one thing
for (const name of ['Tween5', 'Tween6', 'Tween7', 'Tween8'] as const) clip(name, { layers: irises([0, 0]) });
const [away, across] = [3, -3.2];
eyes(
  'jaseye01_WATCH_1',
  switching({
    0: irises([away, -0.8]),
    16: moving(part('Tween7', away, -0.8), { 16: still, 25: { x: across } }),
    25: part('Tween8', across, -0.8),
    40: moving(part('Tween5', across, -0.8), { 40: still, 50: { x: away } }),
    50: part('Tween6', away, -0.8),
  }),
);

eyes('jaseye01_sobbing_1', irises([0, -0.2]), {
  worried: true,
  tears: [
    part('jasRunningTear', -23, 23),
    part('sobingdrop_1', -21, 20, { scale: 0.5 }),
    part('sobingdrop_1', 19, 18.5, { scale: 0.62, flip: true }),
  ],
});

export const looks = {
  atUs: eyesAt('jaseye01_leftcopy_1'),
  atTeacher: eyesAt('jaseye01_left_1'),
  across: eyesAt('jaseye_lookelephant_1'),
  atWheel: eyesAt('jaseye01copy'),
  atAnimal: eyesAt('jaseye01_rilou_1'),
  atBoard: eyesAt('jaseye01_lookteacher01_1'),
  roaming: eyesAt('jaseye01_WATCH_1'),
  worried: eyesAt('jaseye01_tence_1'),
  concerned: eyesAt(eyes('jasConcernedInClass', irises([-3.2, -1]), { worried: true })),
  sobbing: eyesAt('jaseye01_sobbing_1'),
  laughing: jas.eyes.laughing,
  shut: eyesAt('jaseye01_left_1', shut),
};

export const mouths = {
  smiling: mouthAt('j_lip_1'),
  sad: mouthAt('j_lip_sad_1'),
  soft: jas.mouths.soft,
  shut: mouthAt('j_lip_diloge_1', mouthStills.shut),
  open: mouthAt('j_lip_diloge_1', mouthStills.open),
  round: mouthAt('j_lip_diloge_1', mouthStills.round),
  laughing: jas.mouths.laughing,
  praying: mouthAt('jasPrayingMouth'),
};

/** Her mouth while a line is heard. */
export const saying = ([voice, start]: Cue) =>
  lipSync(lips[voice], start, { '.': 'shut', ...openOrRound('open', 'round') } as const);

const lip = (shape: keyof typeof mouthStills) => part('j_lip_diloge_1', 0, 0, { scale: 0.78, pose: mouthStills[shape] });
/** Her lips say the prayer with the class. */
saidOnce('jasPrayingMouth', lips.prayerSound, { '.': lip('shut'), ...openOrRound(lip('open'), lip('round')) });
