import { clip, moving, part, pictures } from '../../../library/index.ts';

const drop = ['_78', -16.5, -10.3, { scale: 0.3 }] as const;
pictures({ eyedropshspe01: drop, eyedropshspe01_1: drop });

/** A tear that wells on the lower lid and never falls. */
for (const [name, tear] of [
  ['teardrop', part('eyedropshspe01', 0.1, 0.7)],
  ['teardrop_1', part('eyedropshspe01_1', 0.1, 0.7)],
] as const) {
  clip(name, { frames: 13, layers: moving(tear, { 6: { y: -0.5, scale: [1, 0.69] }, 12: { y: 0.7, scale: 1 } }) });
}

/** The same tear, still. */
clip('sobingdrop', { layers: part('eyedropshspe01', 0.1, 0.7) });

/** The same tear, trembling slowly. */
clip('sobingdrop_1', {
  frames: 20,
  layers: moving(part('eyedropshspe01_1', 0.1, 0.7), { 10: { scale: [1, 0.85] }, 19: { scale: 1 } }),
});
