/** The teacher's eyes from near by. Left and right in the names of their parts are her own. */
import { type ClipName, clip, masked, maskShape, type Part, part, pictures, switching } from '../../../library/index.ts';
import { calmingDown } from '../../shared/gestures.ts';

/** From the middle of her face to that of an eye. */
const apart = 18.5;

const both = (outline: string) => maskShape(`M${-apart - 10.5} 1${outline}M${apart - 10.5} 1${outline}`);
const lowerLid = 'c0 5-4.5 8-10.5 8s-10.5-3-10.5-8Z';
const betweenOpen = (sunk: number) =>
  both(`c0-7 4.5 ${sunk - 11} 10.5 ${sunk - 11}s10.5 ${4 - sunk} 10.5 ${11 - sunk}${lowerLid}`);
const betweenHalf = both(`c1.3-10.4 19.7-10.4 21 0${lowerLid}`);

/** She shuts her eyes from this frame of theirs on, every three seconds. */
export const [blinkAt, blinkEvery] = [22, 72];

/** Defines her two tense brows under a scene's names. Their inner ends are raised by so many degrees. */
export function tenseBrows(left: ClipName, right: ClipName) {
  pictures({ [left]: ['_193', -12, -3.7, { scale: 0.12 }], [right]: ['_192', -12, -3.7, { scale: 0.158 }] });
  return (raised: number, y: number) => [
    part(left, -apart + 1, y, { turn: -raised }),
    part(right, apart - 1, y, { turn: raised }),
  ];
}

/** Defines lids and calm brows under the names that end in `twin`, and returns the makers of eyes and brows from them. */
export function eyesWith(twin: '' | 'copy' | '_1', ball: ClipName) {
  const lid = { scale: 0.44 };
  // open, half shut, shut
  for (const [stage, left, right] of [
    [1, '_551', '_385'],
    [2, '_550', '_552'],
    [3, '_390', '_387'],
  ] as const) {
    const [leftEye, rightEye] = [`TeacherLeftEye${stage}${twin}`, `TeacherRightEye${stage}${twin}`] as const;
    pictures({ [leftEye]: [left, -14, -15.5, lid], [rightEye]: [right, -18, -15.5, lid] });
    clip(`TeacherEyes${stage}${twin}`, { layers: [part(leftEye, apart, 0), part(rightEye, -apart, 0)] });
  }
  pictures({
    [`TeacherEyebro${twin}`]: ['_383', -11, -4, { scale: 0.33 }],
    [`TeacherEyebro2${twin}`]: ['_553', -11, -4, { scale: 0.25 }],
  });
  const calm = (y = -18) => [part(`TeacherEyebro${twin}`, -apart, y), part(`TeacherEyebro2${twin}`, apart, y)];

  /** Both eyes with their brows, looking so far to the right and down. */
  function eyes(name: ClipName, right: number, down: number, brows: Part[] = calm()): void {
    const balls = [part(ball, right - apart + 1, down - 0.8), part(ball, right + apart - 1, down - 0.8)];
    const lowered = (by: number) => brows.map((brow) => brow.by(0, by));
    // her upper lids follow her eyes down
    const sunk = Math.max(0, down - 1);
    const lids = part(`TeacherEyes1${twin}`, 0, 9, { about: [0, 9], scale: [1, 1 - sunk / 19] });
    const open = [brows, masked(betweenOpen(sunk), balls), lids];
    const half = [lowered(0.7), masked(betweenHalf, balls), part(`TeacherEyes2${twin}`)];
    clip(name, {
      frames: blinkEvery,
      layers: switching({
        0: open,
        [blinkAt]: half,
        [blinkAt + 1]: [lowered(1.5), part(`TeacherEyes3${twin}`)],
        [blinkAt + 3]: half,
        [blinkAt + 4]: open,
      }),
    });
  }

  return { eyes, calm };
}

for (const ball of ['TeacherEyeBallcopy', 'TeacherEyeBall_1'] as const)
  pictures({ [ball]: ['_384', 9, -9.4, { scale: [0.346, 0.361], flip: true }] });
const { eyes, calm } = eyesWith('copy', 'TeacherEyeBallcopy');
const tense = tenseBrows('Symbol33copy4', 'Symbol34copy4');

eyes('maincharactereye', 0, 0);
eyes('maincharactereyekidscopy', -0.6, 3.4);
eyes('maincharactereyeliam', 3.8, 2);
eyes('maincharactereyerilou', -3.8, 2);
eyes('teacherEyesOnStick', -4.2, -0.2, calm(-19.5));
eyes('maincharactereye_tense_1', 0, 0.6, tense(8, -19));
eyes('teacherConcernedForGirls', -3.8, 2, tense(8, -19));
eyes('teacherConcernedForLiam', 3.8, 2, tense(8, -19));
eyes('teacherEyesStern', -3.2, 2, tense(-1, -16.5));

/** Screwed up with laughter. */
clip('teacherEyesLaughing', { layers: [calm(-18.5), part('teacherLaughingLids', -36, -9, { scale: 0.4 })] });

calmingDown('teacherCalmingEyes', 4, {
  0: part('teacherEyesLaughing'),
  2: part('maincharactereye', 0, 0, { pose: blinkAt }),
});

clip('teacherEyesShut', { layers: part('maincharactereye', 0, 0, { pose: blinkAt + 1 }) });

/** Where she looks, and how. */
export const looks = {
  ahead: 'maincharactereye',
  down: 'maincharactereyekidscopy',
  right: 'maincharactereyeliam',
  left: 'maincharactereyerilou',
  atStick: 'teacherEyesOnStick',
  tense: 'maincharactereye_tense_1',
  concernedLeft: 'teacherConcernedForGirls',
  concernedRight: 'teacherConcernedForLiam',
  stern: 'teacherEyesStern',
  shut: 'teacherEyesShut',
} as const satisfies Record<string, ClipName>;
