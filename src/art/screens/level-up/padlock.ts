import { clip, gone, moving, named, part, rest } from '../../../library/index.ts';

/** A padlock snaps shut once the panel is down. When it opens it shakes, jumps off and bursts into glints. */
clip('padlock', {
  frames: 66,
  labels: { shut: 34, opens: 35, gone: 65 },
  layers: [
    part('mcParticleInternal_linknwcopy2', -5, -8, { scale: 0.5 }).on([50, 62]),
    moving(part('MC_Lock', 4, -4, { about: [28, 34.5], scale: 1.5, alpha: 0 }), {
      0: gone,
      26: rest,
      31: { scale: 0.82, alpha: 1 },
      34: { scale: 0.92 },
      38: { turn: -16 },
      41: { turn: 16 },
      44: { turn: -16 },
      47: { turn: 0 },
      52: { y: -16, scale: 1.3, ease: 1 },
      57: { scale: 0.1, alpha: 0 },
      58: gone,
    }),
  ],
  scripts: { shut: (lock) => lock.stop(), gone: (lock) => lock.stop() },
});

/** The padlock on the Next button, which shines as soon as it is open. */
const { padlock } = named({ padlock: part('padlock') });
clip('MC_Lock_Nextcopy', {
  pages: [
    ['lock', padlock],
    ['unlock', padlock, part('invitingRings', -37.5, 42.2, { scale: 0.89 })],
  ],
  scripts: {
    lock: (lock) => lock.stop(),
    unlock: (lock) => {
      lock.stop();
      const padlock = lock.child('padlock');
      if (padlock.currentLabel === 'shut') padlock.playFrom('opens');
      else padlock.goTo('gone');
    },
  },
});
