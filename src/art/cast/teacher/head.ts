/** The teacher's head from near by. Its parts stand where they do when she sits: her chin is at (0, −60). */
import { type ClipName, clip, part, pictures, poses, switching } from '../../../library/index.ts';
import { softLips } from '../../shared/concern.ts';
import { calmingDown, surprised } from '../../shared/gestures.ts';
import { mapTrack } from '../../shared/motions.ts';

// her nose
pictures({ Tween1: ['gfgflkl', -6, -2.2, { scale: 0.16 }] });

/** Defines her fringe under a name, and returns it in its place. */
export function fringeOf(name: ClipName) {
  pictures({ [name]: ['_157', -55, -106, { scale: 0.62 }] });
  return part(name, 0, -62, { pose: 0 });
}

/** Defines a head under a scene's names and returns it, front to back, without eyes and mouth. It turns on her neck. */
export function headOf(face: ClipName, fringe: ClipName, hair: ClipName) {
  pictures({
    [face]: ['_158', -50, -96, { scale: 0.56 }],
    [hair]: ['_159', -60, -106, { scale: [1.04, 0.46] }],
  });
  return {
    fringe: fringeOf(fringe),
    nose: part('Tween1', 0, -85.5, { pose: 0 }),
    face: part(face, 0, -62, { pose: 0 }),
    hair: part(hair, 0, -62, { pose: 0 }),
  };
}

export const head = headOf('tulkaface_1', 'tulkaface_haircopy', 'hair01_1');
export const eyesAt = [0, -98] as const;
export const mouthAt = [0, -74] as const;

const mouth = { scale: 0.33 };
const closed = part('_160', -14.4, -7.8, mouth);

/** The shapes of her mouth: closed, "ee", "oh", half open, "ah". */
for (const name of ['liptchr', 'liptchr_1'] as const)
  poses(name, 6, {
    0: closed,
    1: part('_162', -13.4, -7, mouth),
    2: part('_161', -10.4, -5.5, mouth),
    3: part('_163', -13, -7, mouth),
    4: part('_164', -13.4, -7, mouth),
  });

const shapes = (from: Readonly<Record<number, number>>) => {
  const lips = part('liptchr_1');
  return switching(mapTrack(from, (pose) => lips.at(0, 0, { pose })));
};
const firstWords = { 0: 0, 3: 2, 7: 1, 11: 0, 17: 1, 20: 3, 24: 4, 28: 0 };

/** Her mouth talks, for a short while and for a longer one. */
for (const name of ['lipstulkanew', 'lipstulkanew___'] as const) clip(name, { frames: 37, layers: shapes(firstWords) });
clip('lipstulkanewcopy2', { frames: 60, layers: shapes({ ...firstWords, 35: 1, 39: 2, 43: 0, 49: 3, 53: 1, 56: 0 }) });

/** Her closed mouth, and her broad smile. */
poses('lipstulkanewcopy', 6, { 0: closed, 5: part('_180', -14.9, -8.3, mouth) });

/** She laughs with frame 1 of it. */
for (const twin of ['', '_1'] as const)
  clip(`lipsf${twin}`, { frames: 6, layers: part(`liptchr${twin}`, 0, 0, { inStep: 0, once: true }) });

// she may speak five frames later
calmingDown('teacherCalmingMouth', 5, {
  0: part('lipsf_1', 0, 0, { scale: 1.15, pose: 1 }),
  3: part('lipsf', 0, 0, { pose: 3 }),
});

surprised('teacherStartledMouth', part('liptchr', 0, 0, { pose: 2, scale: 1.2 }));

/** Her mouths in their place. */
export const mouths = {
  closed: part('lipstulkanewcopy', ...mouthAt, { pose: 0 }),
  smiling: part('lipstulkanewcopy', ...mouthAt, { pose: 5 }),
  laughing: part('teacherCalmingMouth', ...mouthAt, { pose: 0 }),
  round: part('teacherStartledMouth', ...mouthAt, { pose: 0 }),
  soft: softLips(mouthAt, 1.9, '#B5405A'),
  pursed: part('teacherPursedMouth', mouthAt[0] - 10, mouthAt[1] - 5, mouth),
};

export type Mouth = keyof typeof mouths;
