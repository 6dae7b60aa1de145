/** The far herd: three grown-ups and a calf come over the crest, walk along it, and go down behind it again. */
import { type ClipName, clip, figure, gone, moving, part, still, switching } from '../../../library/index.ts';
import { mother } from '../../cast/elephant/mother.ts';
import { standing } from '../../cast/elephant/pose.ts';
import { type Build, elephantLayers } from '../../cast/elephant/rig.ts';
import { type Gait, walking } from '../../cast/elephant/walking.ts';
import { localSpace } from '../../shared/coordinates.ts';
import { finish } from '../../shared/scripts.ts';
import { elephantHerd } from '../park/layout.ts';
import { baby } from './baby-figure.ts';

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
    layers: switching({ 0: moving({ walk: part(cycle) }, { walk: { [WALK]: { x } } }), [WALK]: part(idle, x) }),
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
const member = (name: ClipName, x: number, y: number, size: number) =>
  part(name, ...space.point(x, y), { scale: space.size(size) });
const herd = {
  calf: member('herdCalf', 88, 200, 0.12),
  leader: member('herdElephant', 134, 200, 0.19),
  second: member('herdElephant', 44, 199, 0.18),
  last: member('herdElephant', -14, 198, 0.16),
};

const rising = ({ transform: { y } }: (typeof herd)['calf']) => {
  const below = { y: y + space.size(56) };
  return { 0: below, 9: { y, ease: 1 }, 10: still, 19: { ...below, ease: -1 }, 20: gone } as const;
};
clip('elephantgroopcome', {
  frames: 21,
  labels: { blank: 20 },
  layers: switching({
    1: figure(herd).moving(Object.fromEntries(Object.entries(herd).map(([name, one]) => [name, rising(one)]))),
  }),
  scripts: { 0: finish(), 9: finish('grpCame'), 19: finish('grpGone') },
});
