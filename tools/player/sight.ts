/** Whether a child can see what matters while she plays. */
import { basename, dirname } from 'node:path';
import { createCanvas } from '@napi-rs/canvas';
import { type PictureId, pictureSizes } from '../../src/library/pictures.ts';
import { Lettering } from '../../src/stage/lettering.ts';
import { stageHeight, stageWidth } from '../../src/stage/stage.ts';
import type { Thing } from '../../src/stage/thing.ts';
import { identity, type Point } from '../../src/stage/transform.ts';
import { pictureSources } from '../assets/pictures.ts';
import { isOnScreen } from './eyes.ts';
import type { Guide } from './guide.ts';
import { playThrough } from './play-through.ts';
import type { Player } from './player.ts';
import { pointsOn, seenIn, symbolOf } from './seen.ts';

const context = createCanvas(stageWidth, stageHeight).getContext('2d') as unknown as CanvasRenderingContext2D;

function pixelsOf(draw: () => void): Uint8ClampedArray {
  context.reset();
  draw();
  return context.getImageData(0, 0, stageWidth, stageHeight).data;
}

/** How much is seen of what a thing draws, 0 to 1, whatever lies in front of it. A place to press draws nothing. */
function shareSeen(thing: Thing, { stage }: Player): number {
  const drawStage = () => stage.draw(context, identity);
  const alone = pixelsOf(() => thing.draw({ context, tint: undefined }, thing.stageMatrix, 1));
  const withIt = pixelsOf(drawStage);
  thing.visible = false;
  const withoutIt = pixelsOf(drawStage);
  thing.visible = true;
  const changes = (at: number) => Math.abs((withIt[at] as number) - (withoutIt[at] as number)) > 2;
  let [solid, seen] = [0, 0];
  for (let red = 0; red < alone.length; red += 4) {
    if ((alone[red + 3] as number) < 200) continue;
    solid++;
    if (changes(red) || changes(red + 1) || changes(red + 2)) seen++;
  }
  return solid > 0 ? seen / solid : 1;
}

/** In pixels of the stage: 3 mm on a small phone, so far beside its aim a small finger lands (standard deviation). */
const aimError = 20.6;

/** How many hit a thing of 100 presses that a small finger aims at a point. */
export function hitsOf100(thing: Thing, aim: Point): number {
  const steps = Array.from({ length: 25 }, (_, step) => (step - 12) * 5);
  let [hits, all] = [0, 0];
  for (const x of steps)
    for (const y of steps) {
      const weight = Math.exp(-(x ** 2 + y ** 2) / (2 * aimError ** 2));
      all += weight;
      if (thing.isAt({ x: aim.x + x, y: aim.y + y })) hits += weight;
    }
  return Math.round((100 * hits) / all);
}

/** Who is carried as a figure of her own, seen from another side than in the bubble. */
const carriedPeople = ['Dbaby', 'Djas', 'Dliam', 'Dteacher', 'Dcat'];

/** Whoever has a folder of pictures. */
const people = ['rilou', 'jas', 'liam', 'teacher', 'mom', 'vivo'];

/** The pictures that are seen in some things. */
const picturesOf = (things: readonly Thing[]) =>
  things
    .flatMap(seenIn)
    .map(symbolOf)
    .filter((symbol) => symbol in pictureSizes);

const sources = pictureSources();

/** Who is among some pictures, also as a portrait. */
function peopleAmong(pictures: readonly string[]): string[] {
  const folders = pictures.map((id) => basename(dirname(sources.get(id as PictureId) ?? '')));
  return people.filter((who) => folders.includes(who));
}

/**
 * Plays a level, and lists what its hints ask for that can't be seen well: a thought bubble covers a tenth of it, or anything
 * else a good third; the bubbles that mislead: they are cut off, or show another thing than the one that is carried then, or
 * somebody else than who is wanted; and what is carried at another size than before.
 */
export function faultsOfHints(child: Player, guide: Guide): string[] {
  const faults: string[] = [];
  const carried: { hint: string; thing: string[]; thought: string[] }[] = [];
  const sizes = new Map<string, number>();
  let asked = { hint: '', thought: [] as string[] };
  playThrough(child, {
    onBegin(hint) {
      const bubbles = child.thoughts.map(({ who }) => child.find(`bubble${who}`));
      asked = { hint, thought: picturesOf(bubbles) };
      if (bubbles.some((bubble) => pointsOn(bubble, 8).some((point) => !isOnScreen(point)))) faults.push(`${hint} is cut off`);
      const wanted = (guide.pictures[hint] ?? []).flatMap((name) => (name ? { name, thing: child.find(name) } : []));
      const thoughtOf = peopleAmong(asked.thought);
      const meant = peopleAmong(picturesOf(wanted.map(({ thing }) => thing)));
      if (thoughtOf.length > 0 && !thoughtOf.some((who) => meant.includes(who))) faults.push(`${hint} shows ${thoughtOf}`);
      for (const { name, thing } of wanted) {
        const seen = shareSeen(thing, child);
        for (const bubble of bubbles) bubble.visible = false;
        const seenWithoutBubbles = shareSeen(thing, child);
        for (const bubble of bubbles) bubble.visible = true;
        if (seenWithoutBubbles - seen > 0.1) faults.push(`${hint} hides ${name}`);
        if (seenWithoutBubbles < 0.6) faults.push(`${hint}: ${name} can hardly be seen`);
      }
    },
    afterPress() {
      if (!child.carries || carriedPeople.includes(child.carries)) return;
      child.wait(1);
      const thing = child.find(child.carries);
      const size = sizes.get(child.carries) ?? thing.scaleX;
      if (thing.scaleX !== size) faults.push(`${asked.hint} changes the size of ${child.carries}`);
      sizes.set(child.carries, size);
      carried.push({ ...asked, thing: picturesOf([thing]) });
    },
  });
  for (const { hint, thing, thought } of carried) {
    const shows = (picture: string) => thought.includes(picture);
    // portraits and small copies are pictures of their own
    const another = carried.find((other) => other.thing.length > 0 && other.thing.every(shows));
    if (another && !thing.some(shows)) faults.push(`${hint} shows what is carried at ${another.hint}`);
  }
  return faults;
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
