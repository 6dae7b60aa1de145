/** The page before a level: what is going to happen, beside it who waits there, and round both the place where it plays. */
import { clip, masked, maskShape, named, part, switching, words } from '../../../library/index.ts';
import { linkBar } from '../../shared/link-bar/buttons.ts';

/** The story, in the left half of the window. */
const story = (y: number, ...lines: string[]) => words(lines.join('|'), 262, y, { size: 22.5, spacing: 27.5 });

/** The window's panes: what stands low in them is cut off by the frame. */
const inWindow = maskShape('M58 90H752V424Q404 436 58 424Z');

/**
 * Listed from front to back, so an earlier part covers a later one where they overlap. trainWheels
 * and animalpp share the point 290, 400 and have to be moved together.
 */
const atHome = [
  part('cattablenormal', 515, 375, { scale: 0.59 }),
  part('Babywatch', 634, 304, { scale: 0.82 }),
  part('trainWheels', 290, 400, { scale: 0.19, about: [1018, 145], pose: 0 }),
  part('animalpp', 290, 400, { scale: 0.342, pose: 6 }),
];
/**
 * The first three stand low on the left, at the story's side, and the others from x 507 on. The
 * mask cuts whatever reaches below the window, about y 424.
 */
const atSchool = [
  part('dds', 148, 402, { scale: 1.2 }),
  part('dw', 229, 400, { scale: 1.6, pose: 0 }),
  part('fdw', 328, 374, { scale: 2, pose: 0 }),
  part('Babylaugh', 598, 385, { scale: 0.56 }),
  part('J_laugh', 507, 372, { scale: 0.96 }),
  part('Mc_Liamlaugh', 708, 346, { scale: 1.04, flip: true }),
  part('teacherincar', 601, 248, { scale: 2.2 }),
];
/**
 * The monkey and the elephant have their origins at y 446 and 452, below the window's lower edge
 * (424 at the sides, about 430 in the middle), so the mask hides whatever hangs down that far.
 * Both are clips of the welcome screen, found by name: changing them there changes this page too.
 */
const onSafari = [
  part('Symbol88copy', 608, 302, { scale: 0.76 }),
  part('welcomeMonkey', 330, 446, { scale: 0.8 }),
  part('welcomeElephant', 190, 452, { scale: 0.36 }),
];

// Each of the three frames is one level's page. Both switching blocks go by the same keys 0 to 2,
// so a new page needs an entry in each, and one more frame. They are separate because box lies
// between them: behind the window's contents, in front of the level's surroundings. The third
// story has eight lines instead of six, hence its y of 229 instead of 238.
clip('LevelInstruction', {
  frames: 3,
  layers: [
    linkBar(),
    named({ BtnStart: part('Symbol158copy2', 744, 424) }),
    part('invitingRings', 744, 424, { scale: 0.72 }),
    switching({
      0: [
        part('Bitmap33copy', 400, 82, { scale: 1.1, about: [124.5, 36] }),
        story(
          238,
          'Baby Rilou is ready for her school.',
          'Oh! But her school bus is a bit late.',
          'Meanwhile, let’s join Rilou to make',
          'a clay turtle and play with Animal',
          'Train. Pay heed to all the demands',
          'of Baby Rilou to keep her happy.',
        ),
        masked(inWindow, ...atHome),
      ],
      1: [
        part('Bitmap34', 400, 82, { scale: 1.1, about: [128.5, 36] }),
        story(
          238,
          'Baby Rilou and friends are',
          'excited to learn about Animals',
          'and Birds. Let’s help them learn',
          'and recognize Pet, Farm and Wild',
          'animals by completing class',
          'assignment and activities.',
        ),
        masked(inWindow, ...atSchool),
      ],
      2: [
        part('Bitmap35', 400, 82, { scale: 1.1, about: [128, 36] }),
        story(
          229,
          'Hurray! Teacher has arranged',
          'jungle safari for kids. Go along',
          'with kids to Wildlife Sanctuary',
          'and spot various animals in',
          'their habitat. Keep kids happy by',
          'fulfilling their needs on time.',
          'Enjoy a joyful wildlife safari',
          'with Rilou and friends!',
        ),
        masked(inWindow, ...onSafari),
      ],
    }),
    part('box', 37.9, 69.6, { scale: [1.041, 1.032] }),
    switching({
      0: part('new_level1_infoimg', -7.9, -4.5, { scale: 1.02 }),
      1: part('level_002', -5.9, -2.5, { scale: 1.02 }),
      2: part('l3', -7.9, -2.5, { scale: 1.02 }),
    }),
  ],
});
