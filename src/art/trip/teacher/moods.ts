/** The teacher's loops in the jeep: she waits, claps, and looks at what there is to see. */
import { type ClipName, clip } from '../../../library/index.ts';
import { mouths } from '../../cast/teacher/head.ts';
import { type Bearing, moved, type Performance } from '../../cast/teacher/rig.ts';
import { loopWithLeadIn, timedLoop } from '../../shared/gestures.ts';
import { inTurn, thereAndBack } from '../../shared/motions.ts';
import { apart, cheering, lettingGo, onHerChest, pointing, together, toward } from './gestures.ts';
import { type AtTheWheel, atTheWheel, onWheel } from './seated.ts';

const frames = 24;
const swaying = thereAndBack(0, 12, frames - 1);

/** She breathes in a bearing, and her head sways. */
export function loop(name: ClipName, bearing: Bearing, more: Omit<AtTheWheel, 'head'> = {}): void {
  const { tilt = 0, rise = 0 } = bearing;
  const head = swaying<Bearing, Bearing>(bearing, { ...bearing, tilt: tilt + 2.5, rise: rise + 1.2 });
  clip(name, { frames: frames, layers: atTheWheel(frames, { head, ...more }) });
}

/** What she does first plays once; the frames from `settled` to `last` loop. */
const [settled, last] = [56, 226];

/** She smiles at what she sees, and nods; a child may be crying. A track for her head ends before she has settled. */
function watching(name: ClipName, bearing: Bearing, more: Partial<AtTheWheel> = {}): ClipName {
  const { tilt = 0, nod = 0, rise = 0 } = bearing;
  const nodding = { ...bearing, nod: nod + 0.7, rise: rise - 1 };
  const layers = atTheWheel(last + 1, {
    mouth: { 0: mouths.smiling(), 84: mouths.closed(), 150: mouths.smiling() },
    ...more,
    head: {
      ...(more.head ?? {
        0: bearing,
        9: { ...bearing, rise: rise + 3 },
        26: bearing,
        ...inTurn(26, 3, 7, nodding, bearing),
      }),
      [settled]: bearing,
      90: { ...bearing, tilt: tilt + 5, rise: rise + 2 },
      124: { ...bearing, tilt: tilt + 3 },
      154: bearing,
      ...inTurn(154, 4, 7, nodding, bearing),
      190: { ...bearing, tilt: tilt - 3 },
      [last]: bearing,
    },
  });
  return loopWithLeadIn(name, last + 1, settled, layers);
}

const pointingOut = { 0: pointing, ...inTurn(0, 4, 8, moved(pointing, 7, -2), pointing) };

timedLoop('teachernormalcopy', frames, watching('teacherWatchesRilou', toward.rilou));
timedLoop('teachernormal_LLOKJASMIN', frames, watching('teacherWatchesChildren', toward.children));
timedLoop('teachernormal_LOOKFROG', frames, watching('teacherWatchesFrog', toward.pond, { right: pointingOut }));
timedLoop('teachernormal_LLOKMONKEY_001', frames, watching('teacherWatchesTree', toward.tree));
timedLoop('teachernormal_00GIRAF', frames, watching('teacherWatchesGiraffe', toward.giraffe, { right: { 0: onHerChest } }));
timedLoop('teachernormalLOOKMKOMKEYJIP', frames, watching('teacherWatchesBonnet', toward.bonnet));
watching('teacherWatchesBackSeat', toward.backSeat);

const ducking: Bearing = { ...toward.perch, lean: -13, tilt: -9, rise: -6, nod: 0.2 };

/** She ducks from the eagle's wing, a hand on her heart; then she is charmed by her neighbour. */
watching('teacherWatchesEagle', toward.perch, {
  head: { 0: { ...ducking, lean: -6 }, 6: ducking, 22: { ...ducking, lean: -11, rise: -4 }, 38: { ...toward.perch, rise: 3 } },
  mouth: { 0: mouths.round(), 32: mouths.laughing(), 50: mouths.smiling() },
  right: { 0: onHerChest },
});

const waving = {
  0: onWheel,
  4: lettingGo,
  ...inTurn(4, 8, 5, [86, -80, 180, 'open'], [100, -68, 134, 'open']),
  51: lettingGo,
  55: onWheel,
};

// She waves goodbye, and looks after them.
const calling = { 0: mouths.smiling(), 8: mouths.laughing(), 44: mouths.smiling() };
watching('teacherWavesToElephants', toward.children, { right: waving, mouth: calling });
watching('teacherWavesToGiraffe', toward.giraffe, { left: waving, mouth: calling });

/** She looks at us, lays her head on one side, and nods: go on! */
const encouraging = atTheWheel(97, {
  head: {
    0: {},
    22: { tilt: 5, rise: 2, lean: 1.5 },
    38: { tilt: 4, rise: 2, lean: 1.5 },
    ...inTurn(39, 4, 7, { nod: 0.9, rise: -1 }, { nod: -0.3, rise: 2, tilt: -3 }),
    96: {},
  },
  mouth: { 0: mouths.closed(), 20: mouths.smiling(), 80: mouths.closed() },
});
timedLoop('teachernormal', frames, loopWithLeadIn('teacherEncourages', 97, 0, encouraging));

/** A short loop, and what she does from its start to its middle and back. */
function briskly(name: ClipName, frames: number, perform: (beat: ReturnType<typeof thereAndBack>) => Performance): void {
  clip(name, { frames, layers: atTheWheel(frames, perform(thereAndBack(0, (frames - 1) / 2, frames - 1))) });
}

briskly('teacher_tense', 17, (beat) => ({
  head: beat<Bearing, Bearing>({ look: 'tense', tilt: -4, lean: -1 }, { look: 'tense', tilt: -6, lean: -1, nod: 0.3 }),
  mouth: { 0: mouths.pursed() },
}));

/** She claps, and bobs in time. */
function claps(name: ClipName, bearing: Bearing): void {
  const { nod = 0, tilt = 0 } = bearing;
  briskly(name, 11, (beat) => ({
    head: beat<Bearing, Bearing>(
      { ...bearing, nod: nod - 0.4, tilt: tilt + 1.5, rise: 4 },
      { ...bearing, nod: nod + 0.4, tilt: tilt - 1.5, rise: 1 },
    ),
    mouth: { 0: mouths.laughing() },
    left: beat(apart, together),
    right: beat(apart, together),
  }));
}

claps('teachernormal_001', { look: 'laughing', nod: -0.4, tilt: 4.5 });
claps('teacherClapsForChildren', toward.rilou);
claps('teacherClapsForElephant', toward.tree);
claps('teacherClapsForGiraffe', toward.giraffe);

/** She cheers with the children, both fists in the air. */
briskly('teacherCheers', 17, (beat) => {
  const fist = beat(moved(cheering, 0, 44, 8), moved(cheering, 6, 2));
  return {
    head: beat<Bearing, Bearing>({ look: 'laughing', rise: -3, tilt: -3 }, { look: 'laughing', rise: 6, nod: -1, tilt: 4 }),
    mouth: { 0: mouths.laughing() },
    left: fist,
    right: fist,
  };
});
