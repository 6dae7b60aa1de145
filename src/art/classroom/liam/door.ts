/** Liam at the door, and on the way to his place. */
import { type ClipName, clip, pages, part, standStill } from '../../../library/index.ts';
import { eyesAt } from '../../cast/liam/head.ts';
import { carried } from '../../shared/carried.ts';

const standing = (name: ClipName) => part(name, 14, 116, { scale: 1.1, about: [4, 109.5] });
const waiting = standing('liamAtTheDoor');

/** At the door, until he is carried to his place. */
clip('Mc_Japnijboystep4', {
  blend: 5,
  pages: [
    ['', waiting],
    ['normal', waiting],
    ['watch', standing('Mc_Liamwatch_01')],
    ['tense', standing('Mc_Liamtensecopy2')],
    ['sobbing', standing('Mc_Liamsobbing_001')],
    ['blank'],
  ],
  layers: (at) => [pages, part('shadow000_1', 14, 114, { scale: [0.66, 0.6] }).on([0, at.blank - 1])],
  scripts: { 0: standStill, 1: standStill },
});

/** Lifted by his chest, with dangling legs; he goes on blinking. */
clip('carriedLiam', { layers: [eyesAt('Boy_eyencopy').by(-4, -12), part('Bitmap50', -52.5, -131, { scale: 0.52 })] });
carried('mc_liamdragobjectstep2', ['', part('carriedLiam', 0, 0, { scale: 0.77 }), 0.84]);
