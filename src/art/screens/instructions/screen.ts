/** The page before a level: a window on the place where it plays, who waits there, and what is going to happen. */
import { clip, masked, maskShape, named, type Part, page, part, switching } from '../../../library/index.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';

/** A paragraph, its lines as long as the column; only the last one ends where it ends. */
function story(left: number, right: number, baseline: number, pitch: number, ...lines: string[]): Part {
  const last = lines.length - 1;
  return page(
    lines.map((text, index) => ({
      text,
      x: left,
      baseline: baseline + index * pitch,
      ...(index < last && { right }),
    })),
    { size: 25.5 },
  );
}

/** The window's panes: what stands low in them is cut off by the frame. */
const inWindow = maskShape('M58 90H752V424Q404 436 58 424Z');

const atHome = [
  part('trainWheels', 396, 400, { scale: 0.2, about: [1018, 145], pose: 0 }),
  part('animalpp', 396, 400, { scale: 0.36, pose: 6 }),
  part('cattablenormal', 124, 388, { scale: 0.5, flip: true }),
  part('Babywatch', 672, 382, { scale: 0.39 }),
];
const atSchool = [
  part('dds', 122, 402, { scale: 1.2 }),
  part('dw', 203, 400, { scale: 1.6, pose: 0 }),
  part('fdw', 302, 390, { scale: 2, pose: 0 }),
  part('Babylaugh', 516, 394, { scale: 0.34 }),
  part('J_laugh', 430, 398, { scale: 0.6 }),
  part('Mc_Liamlaugh', 598, 394, { scale: 0.66, flip: true }),
  part('teacherincar', 678, 383, { scale: 1.36 }),
];
const onSafari = [
  part('welcomeMonkey', 340, 426, { scale: 0.62 }),
  part('Babylaugh', 432, 400, { scale: 0.3 }),
  part('Mc_Liamlaugh', 508, 402, { scale: 0.56 }),
  part('welcomeElephant', 634, 425, { scale: 0.3, flip: true }),
];

clip('LevelInstruction', {
  frames: 3,
  layers: [
    linkBar(),
    named({ BtnStart: part('Symbol158copy2', 752.9, 431.8, { about: [0.1, 0] }) }),
    part('invitingRings', 752.8, 431.8, { scale: 0.55 }),
    switching({
      0: [
        part('Bitmap33copy', 285, 96, { scale: 0.95 }),
        story(
          81,
          730,
          215.9,
          33.2,
          'Baby Rilou is ready for her school. Oh! But her school',
          'bus is a bit late. Meanwhile, let’s join Rilou to make a',
          'clay turtle and play with Animal Train.  Pay heed to all',
          'the demands of Baby Rilou to keep her happy.',
        ),
        masked(inWindow, ...atHome),
      ],
      1: [
        part('Bitmap34', 285, 96, { scale: 0.95 }),
        story(
          82,
          725.8,
          215.4,
          35.4,
          'Baby Rilou and friends are excited to learn about',
          'Animals and Birds. Let’s help them learn and recognize',
          'Pet, Farm and Wild animals by completing class',
          'assignment and activities.',
        ),
        masked(inWindow, ...atSchool),
      ],
      2: [
        part('Bitmap35', 285, 96, { scale: 0.95 }),
        story(
          83.5,
          726,
          214.2,
          34.3,
          'Hurray! Teacher has arranged jungle safari for kids. Go',
          'along with kids to Wildlife Sanctuary and spot various',
          'animals in their habitat. Keep kids happy by fulfilling',
          'their needs on time. Enjoy a joyful wildlife safari with',
          'Rilou and friends!',
        ),
        masked(inWindow, ...onSafari),
      ],
    }),
    part('box', 37.9, 69.6, { scale: [1.041, 1.032], cached: true }),
    switching({
      0: part('new_level1_infoimg', -7.9, -4.5, { scale: 1.02, cached: true }),
      1: part('level_002', -5.9, -2.5, { scale: 1.02, cached: true }),
      2: part('l3', -7.9, -2.5, { scale: 1.02, cached: true }),
    }),
  ],
});
