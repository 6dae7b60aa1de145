/** Whether a child can see what matters while she plays. */
import { Lettering } from '../../src/stage/lettering.ts';
import type { Box } from '../../src/stage/transform.ts';
import { isOnScreen } from './eyes.ts';
import type { Guide } from './guide.ts';
import { playThrough } from './play-through.ts';
import type { Player } from './player.ts';
import { boxOf, pointsOn, seenIn } from './seen.ts';

const overlap = (one: Box, other: Box) =>
  one.left < other.right && other.left < one.right && one.top < other.bottom && other.top < one.bottom;

/** Plays a level, and lists what its hints ask for while a thought bubble covers a tenth of it, and bubbles that the stage cuts off. */
export function hiddenByBubbles(child: Player, guide: Guide): string[] {
  const hidden: string[] = [];
  function look(hint: string): void {
    const bubbles = child.thoughts.map(({ who }) => child.find(`bubble${who}`));
    if (bubbles.some((bubble) => pointsOn(bubble, 8).some((point) => !isOnScreen(point)))) hidden.push(`${hint} is cut off`);
    for (const name of guide.pictures[hint] ?? []) {
      if (!name) continue;
      const asked = child.find(name);
      const near = bubbles.filter((bubble) => overlap(boxOf(bubble), boxOf(asked)));
      if (near.length === 0) continue;
      const points = pointsOn(asked);
      const covered = points.filter((point) => near.some((bubble) => bubble.isAt(point)));
      if (covered.length > points.length / 10) hidden.push(`${hint} hides ${name}`);
    }
  }
  playThrough(child, { onBegin: look });
  return hidden;
}

/** From now on: which of some characters show a caption, and the captions that leave the stage or lie on another's words. */
export function watchCaptions(child: Player, characters: readonly string[]): { faults: Set<string>; speakers: Set<string> } {
  const faults = new Set<string>();
  const speakers = new Set<string>();
  child.watch(() => {
    if (child.ticks % 5 > 0 || child.game.state.levelUp) return;
    const captions = characters.flatMap((name) => {
      const speaker = child.find(name);
      const caption = speaker.isInSight && seenIn(speaker).find((thing) => thing instanceof Lettering)?.parent;
      return caption ? [{ name, line: `${name} at ${speaker.currentLabel}`, caption }] : [];
    });
    for (const { name, line, caption } of captions) {
      speakers.add(name);
      const { left, right, top, bottom } = caption.bounds(caption.stageMatrix);
      if (left < 0 || right > 800 || top < 0 || bottom > 480) faults.add(`${line} leaves the stage`);
      const words = seenIn(caption).filter((thing) => thing instanceof Lettering);
      for (const other of captions.filter((one) => one.caption !== caption)) {
        if (words.some((line) => pointsOn(line, 8).some((point) => other.caption.isAt(point))))
          faults.add(`${other.line} meets ${line}`);
      }
    }
  });
  return { faults, speakers };
}
