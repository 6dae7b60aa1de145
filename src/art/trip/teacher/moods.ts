/** The teacher's loops in the jeep: she waits, claps, and looks at what there is to see. */
import { type ClipName, clip } from '../../../library/index.ts';
import { moved } from '../../cast/teacher/person.ts';
import { caring } from '../../shared/concern.ts';
import { loopWithLeadIn, timedLoop } from '../../shared/gestures.ts';
import { inTurn, thereAndBack } from '../../shared/motions.ts';
import { apart, cheering, lettingGo, onHerChest, pointing, together, toward } from './gestures.ts';
import { type Acting, atTheWheel, type Bearing, onWheel } from './seated.ts';

const frames = 24;
const swaying = thereAndBack(0, 12, frames - 1);

/** She breathes in a bearing, and her head sways. */
export function loop(name: ClipName, bearing: Bearing, more: Omit<Acting, 'poses'> = {}): void {
  const { tilt = 0, stretch = 1 } = bearing;
  const poses = swaying<Bearing, Bearing>(bearing, { ...bearing, tilt: tilt + 2.5, stretch: stretch + 0.012 });
  clip(name, { frames, layers: atTheWheel({ poses, ...more }) });
}

/** What she does first plays once; the frames from `settled` to `last` loop. */
const [settled, last] = [56, 226];

/** She smiles at what she sees, and nods. A track for her head ends before she has settled. */
function watching(name: ClipName, bearing: Bearing, more: Partial<Acting> = {}): ClipName {
  const { tilt = 0, nod = 0, stretch = 1 } = bearing;
  const nodding = { ...bearing, nod: nod + 0.4, stretch: stretch - 0.01 };
  const layers = atTheWheel({
    mouth: { 0: 'smiling', 84: 'closed', 150: 'smiling' },
    ...more,
    poses: {
      ...(more.poses ?? {
        0: bearing,
        9: { ...bearing, stretch: stretch + 0.03 },
        26: bearing,
        ...inTurn(26, 3, 7, nodding, bearing),
      }),
      [settled]: bearing,
      90: { ...bearing, tilt: tilt + 5, stretch: stretch + 0.02 },
      124: { ...bearing, tilt: tilt + 3 },
      154: bearing,
      ...inTurn(154, 4, 7, nodding, bearing),
      190: { ...bearing, tilt: tilt - 3 },
      [last]: bearing,
    },
  });
  return loopWithLeadIn(name, last + 1, settled, layers);
}

const mouth = { 0: 'soft' } as const;
const backSeat = watching('teacherCaresForBackSeat', { ...toward.backSeat, look: 'concernedHighLeft' }, { mouth });
const concern = {
  baby1: watching('teacherCaresForRilou', { ...toward.rilou, look: 'concernedLeft' }, { mouth }),
  baby3: watching('teacherCaresForRilouOutside', { ...toward.children, look: 'concernedRight' }, { mouth }),
  jas1: backSeat,
  liam1: backSeat,
};

const pointingOut = { 0: pointing, ...inTurn(0, 4, 8, moved(pointing, 7, -2), pointing) };

caring('teachernormalcopy', watching('teacherWatchesRilou', toward.rilou), concern);
caring('teachernormal_LLOKJASMIN', watching('teacherWatchesChildren', toward.children), concern);
caring('teachernormal_LOOKFROG', watching('teacherWatchesFrog', toward.pond, { right: pointingOut }), concern);
caring('teachernormal_LLOKMONKEY_001', watching('teacherWatchesTree', toward.tree), concern);
caring('teachernormal_00GIRAF', watching('teacherWatchesGiraffe', toward.giraffe, { right: { 0: onHerChest } }), concern);
caring('teachernormalLOOKMKOMKEYJIP', watching('teacherWatchesBonnet', toward.bonnet), concern);
caring('teacherLooksBack', watching('teacherWatchesBackSeat', toward.backSeat), concern);

const ducking: Bearing = { ...toward.perch, lean: -13, tilt: -9, stretch: 0.92, nod: 0.1 };

/** She ducks from the eagle's wing, a hand on her heart; then she is charmed by her neighbour. */
const startled: Partial<Acting> = {
  poses: {
    0: { ...ducking, lean: -6 },
    6: ducking,
    22: { ...ducking, lean: -11, stretch: 0.94 },
    38: { ...toward.perch, stretch: 1.03 },
  },
  mouth: { 0: 'round', 32: 'laughing', 50: 'smiling' },
  right: { 0: onHerChest },
};
caring('teacherLooksAtPerch', watching('teacherWatchesEagle', toward.perch, startled), concern);

const waving = {
  0: onWheel,
  4: lettingGo,
  ...inTurn(4, 8, 5, [86, -80, 180, 'open'], [100, -68, 134, 'open']),
  51: lettingGo,
  55: onWheel,
};

// She waves goodbye, and looks after them.
const calling = { 0: 'smiling', 8: 'laughing', 44: 'smiling' } as const;
watching('teacherWavesToElephants', toward.children, { right: waving, mouth: calling });
watching('teacherWavesToGiraffe', toward.giraffe, { left: waving, mouth: calling });

/** She looks at us, lays her head on one side, and nods: go on! */
const encouraging = atTheWheel({
  poses: {
    0: {},
    22: { tilt: 5, stretch: 1.02, lean: 1.5 },
    38: { tilt: 4, stretch: 1.02, lean: 1.5 },
    ...inTurn(39, 4, 7, { nod: 0.5, stretch: 0.99 }, { nod: -0.2, stretch: 1.02, tilt: -3 }),
    96: {},
  },
  mouth: { 0: 'closed', 20: 'smiling', 80: 'closed' },
});
timedLoop('teachernormal', frames, loopWithLeadIn('teacherEncourages', 97, 0, encouraging));

/** A short loop, and what she does from its start to its middle and back. */
function briskly(name: ClipName, frames: number, perform: (beat: ReturnType<typeof thereAndBack>) => Acting): void {
  clip(name, { frames, layers: atTheWheel(perform(thereAndBack(0, (frames - 1) / 2, frames - 1))) });
}

briskly('teacher_tense', 17, (beat) => ({
  poses: beat<Bearing, Bearing>({ look: 'tense', tilt: -4, lean: -1 }, { look: 'tense', tilt: -6, lean: -1, nod: 0.2 }),
  mouth: { 0: 'pursed' },
}));

/** She claps, and bobs in time. */
function claps(name: ClipName, bearing: Bearing): void {
  const { nod = 0, tilt = 0 } = bearing;
  briskly(name, 11, (beat) => ({
    poses: beat<Bearing, Bearing>(
      { ...bearing, nod: nod - 0.2, tilt: tilt + 1.5, stretch: 1.06 },
      { ...bearing, nod: nod + 0.2, tilt: tilt - 1.5, stretch: 1.01 },
    ),
    mouth: { 0: 'laughing' },
    left: beat(apart, together),
    right: beat(apart, together),
  }));
}

claps('teachernormal_001', { look: 'laughing', nod: -0.2, tilt: 4.5 });
claps('teacherClapsForChildren', toward.rilou);
claps('teacherClapsForElephant', toward.tree);
claps('teacherClapsForGiraffe', toward.giraffe);

/** She cheers with the children, both fists in the air. */
briskly('teacherCheers', 17, (beat) => {
  const fist = beat(moved(cheering, 0, 44, 8), moved(cheering, 6, 2));
  return {
    poses: beat<Bearing, Bearing>(
      { look: 'laughing', stretch: 0.97, tilt: -3 },
      { look: 'laughing', stretch: 1.08, nod: -0.6, tilt: 4 },
    ),
    mouth: { 0: 'laughing' },
    left: fist,
    right: fist,
  };
});
