/** The animals that Liam asks about, beside the class's cow. They look to the left; the origin is the middle of a card's window. */
import { centred, clip } from '../../../library/index.ts';
import { shadow } from '../animal/shadow.ts';

const scale = 0.25;

for (const pig of ['Symbol130', 'Symbol124'] as const) clip(pig, { layers: centred('_384__', 0, 0, { scale }) });
for (const hen of ['Symbol131', 'Symbol125'] as const) clip(hen, { layers: centred('_67', 0, 0, { scale }) });
clip('sheep', { layers: centred('_386__', 0, 0, { scale }) });

/** The bee, in flight. */
clip('Hangingtoybee', { layers: [centred('_385__', 0, -8, { scale: 0.4, turn: 9 }), shadow(0, 54, 70)] });
