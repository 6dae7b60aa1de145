/** The teacher's eyes from near by. Left and right in the names of their parts are her own. */
import { type ClipName, clip, masked, maskShape, type Part, part, pictures, switching } from '../../../library/index.ts';

const lid = { scale: 0.44 };
pictures({
  TeacherEyeBallcopy: ['_384', 9, -9.4, { scale: [0.346, 0.361], flip: true }],
  // open, half shut, shut
  TeacherLeftEye1copy: ['_551', -14, -15.5, lid],
  TeacherLeftEye2copy: ['_550', -14, -15.5, lid],
  TeacherLeftEye3copy: ['_390', -14, -15.5, lid],
  TeacherRightEye1copy: ['_385', -18, -15.5, lid],
  TeacherRightEye2copy: ['_552', -18, -15.5, lid],
  TeacherRightEye3copy: ['_387', -18, -15.5, lid],
  // brows: calm ones, then tense ones
  TeacherEyebrocopy: ['_383', -11, -4, { scale: 0.33 }],
  TeacherEyebro2copy: ['_553', -11, -4, { scale: 0.25 }],
  Symbol33copy4: ['_193', -12, -3.7, { scale: 0.12 }],
  Symbol34copy4: ['_192', -12, -3.7, { scale: 0.158 }],
});

/** From the middle of her face to that of an eye. */
const APART = 18.5;

for (const stage of [1, 2, 3] as const) {
  clip(`TeacherEyes${stage}copy`, {
    layers: [part(`TeacherLeftEye${stage}copy`, APART, 0), part(`TeacherRightEye${stage}copy`, -APART, 0)],
  });
}

const both = (outline: string) => maskShape(`M${-APART - 10.5} 1${outline}M${APART - 10.5} 1${outline}`);
const lowerLid = 'c0 5-4.5 8-10.5 8s-10.5-3-10.5-8Z';
const betweenOpen = (sunk: number) =>
  both(`c0-7 4.5 ${sunk - 11} 10.5 ${sunk - 11}s10.5 ${4 - sunk} 10.5 ${11 - sunk}${lowerLid}`);
const betweenHalf = both(`c3-1.5 6-2 10.5-2s7.5 .5 10.5 2${lowerLid}`);

const calm = (y = -18) => [part('TeacherEyebrocopy', -APART, y), part('TeacherEyebro2copy', APART, y)];
/** Their inner ends are raised by so many degrees. */
const tense = (raised: number, y: number) => [
  part('Symbol33copy4', -APART + 1, y, { turn: -raised }),
  part('Symbol34copy4', APART - 1, y, { turn: raised }),
];

/** She shuts her eyes from this frame of theirs on, every three seconds. */
export const [BLINK_AT, BLINK_EVERY] = [22, 72];

/** Both eyes with their brows, looking so far to the right and down. */
function eyes(name: ClipName, right: number, down: number, brows: Part[] = calm()): void {
  const balls = [
    part('TeacherEyeBallcopy', right - APART + 1, down - 0.8),
    part('TeacherEyeBallcopy', right + APART - 1, down - 0.8),
  ];
  const lowered = (by: number) => brows.map((brow) => brow.by(0, by));
  // her upper lids follow her eyes down
  const sunk = Math.max(0, down - 1);
  const lids = part('TeacherEyes1copy', 0, 9, { about: [0, 9], scale: [1, 1 - sunk / 19] });
  const open = [brows, masked(betweenOpen(sunk), balls), lids];
  const half = [lowered(0.7), masked(betweenHalf, balls), part('TeacherEyes2copy')];
  clip(name, {
    frames: BLINK_EVERY,
    layers: switching({
      0: open,
      [BLINK_AT]: half,
      [BLINK_AT + 1]: [lowered(1.5), part('TeacherEyes3copy')],
      [BLINK_AT + 3]: half,
      [BLINK_AT + 4]: open,
    }),
  });
}

eyes('maincharactereye', 0, 0);
eyes('maincharactereyekidscopy', -0.6, 3.4);
eyes('maincharactereyeliam', 3.8, 2);
eyes('maincharactereyerilou', -3.8, 2);
eyes('teacherEyesOnStick', -4.2, -0.2, calm(-19.5));
eyes('maincharactereye_tense_1', 0, 0.6, tense(8, -19));
eyes('teacherEyesStern', -3.2, 2, tense(-1, -16.5));

/** Screwed up with laughter. */
clip('teacherEyesLaughing', { layers: [calm(-18.5), part('teacherLaughingLids', -36, -9, { scale: 0.4 })] });

clip('teacherEyesShut', { layers: part('maincharactereye', 0, 0, { pose: BLINK_AT + 1 }) });

/** Where she looks, and how. */
export const looks = {
  ahead: 'maincharactereye',
  down: 'maincharactereyekidscopy',
  right: 'maincharactereyeliam',
  left: 'maincharactereyerilou',
  atStick: 'teacherEyesOnStick',
  tense: 'maincharactereye_tense_1',
  stern: 'teacherEyesStern',
  laughing: 'teacherEyesLaughing',
  shut: 'teacherEyesShut',
} as const satisfies Record<string, ClipName>;
