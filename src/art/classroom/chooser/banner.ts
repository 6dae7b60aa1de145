/** The title of the chosen lesson grows across the room while the teacher says it. */
import { centred, clip, figure, named, part, poses, still, words } from '../../../library/index.ts';
import { finish } from '../../shared/scripts.ts';

const title = (text: string) => [words(text, 0, -0.5, { size: 17.5 }), centred('pnl1', 0, 0, { scale: 0.5 })];

clip('Symbol172', { layers: title('Let’s meet the wild animals!') });
clip('Symbol166', { layers: title('Let’s meet the pet animals!') });

/** The three titles: farm, wild, pet. */
poses('dfw', 3, { 0: title('Let’s meet the farm animals!'), 1: part('Symbol172'), 2: part('Symbol166') });

for (const [name, pose, midway, full] of [
  ['fsdf', 0, 1.48, 2.37],
  ['fsdfwild', 1, 1.48, 2.54],
  ['fsdfwildcopy', 2, 2.38, 3.22],
] as const) {
  clip(name, {
    frames: 45,
    layers: figure({ title: part('dfw', 0, 0, { pose, scale: 0.302, alpha: 0 }) }).smooth({
      title: { 5: { scale: 0.82, alpha: 1 }, 19: { scale: midway }, 34: { scale: full }, 39: still, 44: { alpha: 0 } },
    }),
    scripts: {
      0: (self) => self.stop(),
      44: finish('msgGone'),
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
