/** Clips for gestures that go on until the story moves on. A gesture returns its name, for `timedLoop`. */
import { type ClipName, clip, type Layers, part, switching } from '../../library/index.ts';
import type { Track } from './motions.ts';
import { finish, type Script } from './scripts.ts';

/** It grows out of the rest pose and then goes round: its last frame shows what `loopsFrom` shows, and leads back there. */
export function loopWithLeadIn(name: ClipName, frames: number, loopsFrom: number, layers: Layers): ClipName {
  clip(name, { frames, layers, scripts: { [frames - 1]: (self) => self.playFrom(loopsFrom) } });
  return name;
}

/** It plays once, and holds its last frame. */
export function playedOnce(name: ClipName, frames: number, layers: Layers): ClipName {
  clip(name, { frames, layers, scripts: { [frames - 1]: finish() } });
  return name;
}

/** A loop whose frames only count the time: what is seen is a gesture of another length, which runs on through its passes. */
export function timedLoop(name: ClipName, frames: number, gesture: ClipName, afterEachPass?: Script): void {
  clip(name, { frames, layers: part(gesture), scripts: { [frames - 1]: afterEachPass } });
}

/**
 * Eyes or a mouth that laugh, for a part with `pose: 0`. When the story moves on they calm down in their own time: the other stills
 * follow, by frames from then, and after the last frame comes the next face.
 */
export function calmingDown(name: ClipName, frames: number, stills: Track<Layers>): void {
  clip(name, { frames, face: 'lingers', layers: switching(stills) });
}

/** A surprised mouth, also for a part with `pose: 0`: it is seen at once, and doesn't wait until a laugh has calmed down. */
export function surprised(name: ClipName, still: Layers): void {
  clip(name, { face: 'comesAtOnce', layers: still });
}
