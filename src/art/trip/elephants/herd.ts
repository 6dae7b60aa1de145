/** The far herd: three grown-ups and a calf come over the crest, walk along it, and go down behind it again. */
import { type ClipName, clip, gone, type Layer, moving, part, still, switching } from '../../../library/index.ts';
import { mother } from '../../cast/elephant/mother.ts';
import { standing } from '../../cast/elephant/pose.ts';
import { type Build, elephantLayers } from '../../cast/elephant/rig.ts';
import { type Gait, walking } from '../../cast/elephant/walking.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { finish } from '../../shared/scripts.ts';
import { elephantHerd } from '../park/layout.ts';
import { baby } from './baby-figure.ts';

/** Where the near ground ends, on the stage. */
const CREST = 209;
const CYCLE = 28;
/** They walk for longer than the jeep takes to stop and the teacher to speak. */
const WALK = 6 * CYCLE;

/** A walk on the spot, over ground that passes at the gait's speed; and the walker who is carried along at just that speed. */
function walker(name: ClipName, cycle: ClipName, idle: ClipName, build: Build, gait: Omit<Gait, 'until'>): void {
  const { pose, feet } = walking(build, (frame) => ({ ...standing, x: gait.speed * frame }), { ...gait, until: WALK });
  clip(cycle, {
    frames: CYCLE,
    layers: elephantLayers(build, {
      pose: (frame) => ({ ...pose(frame), x: 0 }),
      feet: (frame) => feet(frame).map(({ at: [x, y], ...foot }) => ({ ...foot, at: [x - gait.speed * frame, y] })),
    }),
  });
  const x = gait.speed * WALK;
  clip(name, {
    frames: WALK + 1,
    blend: 5,
    layers: switching({
      0: moving({ walk: part(cycle, 0, 0, { inStep: 0 }) }, { walk: { [WALK]: { x } } }),
      [WALK]: part(idle, x),
    }),
    scripts: { [WALK - 1]: (member) => member.goTo(WALK) },
  });
}
walker('herdElephant', 'elephantwalk', 'Elephantnormal', mother, {
  cycle: CYCLE,
  swing: 11,
  firsts: [-49, -42, -35, -28],
  bounce: 1,
  speed: 3.6,
});
walker('herdCalf', 'BABYElephant', 'BABYElephantnormal', baby, {
  cycle: CYCLE / 2,
  swing: 7,
  firsts: [-21, -14, -14, -21],
  bounce: 1,
  speed: 5.4,
});

const space = localSpace(elephantHerd);
const haze = { multiply: [0.85, 0.85, 0.85], add: [36, 35, 34] } as const;

/** A member of the herd: where she comes up on the stage, her size there, and how many frames she is ahead in her walk. */
function member(name: ClipName, stageX: number, size: number, ahead: number): Layer {
  const [x, y] = space.point(stageX, CREST);
  const below = y + space.size(56);
  const her = part(name, x, below, { scale: space.size(size), tint: haze });
  return moving(
    { her },
    {
      her: {
        0: gone,
        1: { inStep: ahead },
        2: { y: below - 12, alone: true },
        9: { y, ease: 1 },
        10: still,
        19: { y: below, ease: -1 },
        20: gone,
      },
    },
  ).her;
}

/** It waits at frame 0 for the jeep, and at frame 9 for the teacher to have spoken. */
clip('elephantgroopcome', {
  frames: 21,
  labels: { blank: 20 },
  layers: [
    member('herdCalf', 66, 0.12, 0),
    member('herdElephant', 106, 0.19, 0),
    member('herdElephant', 14, 0.18, 9),
    member('herdElephant', -40, 0.16, 18),
  ],
  scripts: { 0: finish(), 9: finish('grpCame'), 19: finish('grpGone') },
});
