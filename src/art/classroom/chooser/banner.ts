/** The chosen lesson's title and animals show on the wall above the teacher while she says it. */
import { centred, clip, named, type Part, part, pictureSizes, poses, smooth, still, words } from '../../../library/index.ts';
import { standingAnimal } from '../../cast/toys/lesson-animals.ts';
import { finish } from '../../shared/scripts.ts';

const ground = 31;

const title = (kind: string, ...animals: Part[]) => [
  animals,
  words(`Let’s meet the|${kind} animals!`, -101, -2, { size: 20.5, spacing: 26 }),
  centred('pnl1', 0, 0, { scale: 0.64 }),
];

function pet(id: '_126' | '_155' | '_191', x: number, height: number, flip = false): Part {
  const [across, down] = pictureSizes[id];
  return part(id, x, ground, { scale: height / down, about: [across / 2, down], flip });
}

clip('Symbol172', {
  layers: title(
    'wild',
    standingAnimal('tigerpuzz', 9, ground, 62, true),
    standingAnimal('loinpuzz', 143, ground, 62),
    standingAnimal('Elephantpuzz', 76, ground - 2, 76, true),
  ),
});
clip('Symbol166', { layers: title('pet', pet('_126', 14, 62, true), pet('_155', 80, 52), pet('_191', 140, 65)) });

/** The three titles: farm, wild, pet. */
poses('dfw', 3, {
  0: title(
    'farm',
    standingAnimal('sheepcopy', 12, ground, 62, true),
    standingAnimal('pigacopy', 74, ground, 58),
    standingAnimal('cow1', 138, ground, 67),
  ),
  1: part('Symbol172'),
  2: part('Symbol166'),
});

/** Open, it fills the wall between the buttons and the logo. This undoes the scale that the level gives it. */
const open = 1 / 0.795;

for (const [pose, name] of (['fsdf', 'fsdfwild', 'fsdfwildcopy'] as const).entries()) {
  clip(name, {
    frames: 52,
    layers: smooth(part('dfw', 21, -245, { pose, scale: 0.3 * open, alpha: 0 }), {
      2: { scale: 0.6 * open, alpha: 1 },
      6: { scale: 1.04 * open },
      10: { scale: 0.98 * open },
      14: { scale: open },
      46: still,
      51: { scale: 0.9 * open, alpha: 0 },
    }),
    scripts: {
      0: (self) => self.stop(),
      51: finish('msgGone'),
    },
  });
}

/** The banner. Its labels are the names of the lesson buttons. */
clip('hud0019', {
  pages: [
    ['toy2', named({ m2: part('fsdf') })],
    ['toy1', named({ m1: part('fsdfwild') })],
    ['toy3', named({ m3: part('fsdfwildcopy') })],
    ['blank'],
  ],
  scripts: { 0: (self) => self.stop() },
});
