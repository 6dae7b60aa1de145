/** The teacher's loops in the jeep: she waits, claps, and looks at what there is to see. */
import { type ClipName, clip } from '../../../library/index.ts';
import { mouths } from '../../cast/teacher/head.ts';
import { type Bearing, type Hand, moved, type Performance } from '../../cast/teacher/rig.ts';
import { thereAndBack } from '../../shared/motions.ts';
import { apart, onHerChest, pointing, together, toward } from './gestures.ts';
import { type AtTheWheel, atTheWheel } from './seated.ts';

const FRAMES = 24;
export const swaying = thereAndBack(0, 12, FRAMES - 1);

/** She breathes in a bearing, and her head sways. */
export function loop(name: ClipName, bearing: Bearing, more: Omit<AtTheWheel, 'head'> = {}): void {
  const { tilt = 0, rise = 0 } = bearing;
  const head = swaying<Bearing, Bearing>(bearing, { ...bearing, tilt: tilt + 2.5, rise: rise + 1.2 });
  clip(name, { frames: FRAMES, layers: atTheWheel(FRAMES, { head, ...more }) });
}

const held = (hand: Hand, further = 0) => swaying(hand, moved(hand, further, -1.5));
const smiling = () => ({ 0: mouths.smiling() });

loop('teachernormal', {});
loop('teachernormalcopy', toward.rilou, { mouth: smiling() });
loop('teachernormal_LLOKJASMIN', toward.children, { mouth: smiling() });
loop('teachernormal_LOOKFROG', toward.pond, { mouth: smiling(), right: held(pointing, 5) });
loop('teachernormal_LLOKMONKEY_001', toward.tree, { mouth: smiling() });
loop('teachernormal_00GIRAF', toward.giraffe, { mouth: smiling(), right: held(onHerChest) });
loop('teachernormalLOOKMKOMKEYJIP', toward.bonnet, { mouth: smiling() });

/** A short loop, and what she does from its start to its middle and back. */
function briskly(name: ClipName, frames: number, perform: (beat: ReturnType<typeof thereAndBack>) => Performance): void {
  clip(name, { frames, layers: atTheWheel(frames, perform(thereAndBack(0, (frames - 1) / 2, frames - 1))) });
}

briskly('teacher_tense', 17, (beat) => ({
  head: beat<Bearing, Bearing>({ look: 'tense', tilt: -4, lean: -1 }, { look: 'tense', tilt: -6, lean: -1, nod: 0.3 }),
  mouth: { 0: mouths.pursed() },
}));

/** She laughs and claps. */
briskly('teachernormal_001', 11, (beat) => ({
  head: beat<Bearing, Bearing>(
    { look: 'laughing', nod: -0.9, tilt: 6, rise: 4 },
    { look: 'laughing', nod: 0.1, tilt: 3, rise: 1 },
  ),
  mouth: { 0: mouths.laughing() },
  left: beat(apart, together),
  right: beat(apart, together),
}));
