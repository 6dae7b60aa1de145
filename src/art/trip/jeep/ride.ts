/** How the jeep rocks on its springs, and how its riders go along. Heights are in pixels, downwards. */
import { type ClipName, clip, type Layers, type Part } from '../../../library/index.ts';
import { lerp, shareOf } from '../../shared/geometry.ts';
import type { Track } from '../../shared/motions.ts';

/** Ticks after which the bumps of the road repeat, and after which the riders do. */
export const bumps = 24;
export const ride = 4 * bumps;

/** Ticks that the springs take to come to rest. */
export const settling = 13;

/** A dip that deepens to about 1 in three ticks, a rebound, and rest. */
export function dip(tick: number): number {
  const time = shareOf(tick, 0, settling) ** 1.4;
  return 1.45 * Math.sin(3 * Math.PI * time) * (1 - time) ** 2;
}

/** A sine wave that swings so many times in a round of bumps. */
export const wave = (frame: number, times: number): number => Math.sin((2 * Math.PI * times * frame) / bumps);

/** A deep bump and two small ones. The deep one comes first, so the jeep squats as it sets off. */
export const bump = (frame: number): number => 0.8 * dip((frame + bumps) % bumps) + 0.3 * wave(frame, 3);

/** The keyframes of a ride: `key` is given the side to which the rider has turned by then, and the bump as it reaches her. */
export function alongRide<Key>(sides: Track<number>, key: (side: number, jolt: number) => Key): Track<Key> {
  const turns = Object.entries({ ...sides, [ride]: sides[0] ?? 0 }).map(([frame, side]) => ({ frame: Number(frame), side }));
  const keys: Record<number, Key> = {};
  for (let frame = 0; frame < ride; frame++) {
    const next = turns.findIndex((turn) => turn.frame > frame);
    const [from, to] = turns.slice(next - 1) as [(typeof turns)[number], (typeof turns)[number]];
    const eased = (1 - Math.cos(Math.PI * shareOf(frame, from.frame, to.frame))) / 2;
    keys[frame] = key(lerp(from.side, to.side, eased), bump(frame - 2));
  }
  return keys;
}

/** Defines a rider of the driving jeep: her loop, and a clip that places and blends it as her clip in the parked jeep would. */
export function rider(name: ClipName, loop: ClipName, inPlace: (loop: ClipName) => Part, layers: Layers): void {
  clip(loop, { frames: ride, layers });
  clip(name, { blend: 5, layers: inPlace(loop) });
}
