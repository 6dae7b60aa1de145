import { buildSymbol, type Clip } from '../src/stage/clip.ts';
import { Stage } from '../src/stage/stage.ts';
import { importArt, useNodeCanvas } from '../tools/offscreen.ts';

/** Defines the clips of one scene, and those that every scene may use. */
export async function loadScene(scene: string): Promise<void> {
  useNodeCanvas();
  await importArt([scene, 'cast', 'shared']);
}

type Note = (what: string) => void;

/**
 * A clip alone on a stage, before a game that only notes what is asked of it: "21 catOnTable", with the tick. `answers` are
 * callbacks that do something as well.
 */
export function playAlone(
  name: string,
  state: (note: Note) => object = () => ({}),
  answers: Readonly<Record<string, () => void>> = {},
) {
  const notes: string[] = [];
  let tick = 0;
  const note: Note = (what) => notes.push(`${tick} ${what}`);
  const playSound = (id: string, loop = false) => note(`${id}${loop ? ' on and on' : ''}`);
  /** the effects that can be stopped */
  const sounding = new Set<string>();
  const known: Record<string, unknown> = {
    ...answers,
    state: state(note),
    playSound,
    playEffect(effect: string, loop?: boolean) {
      playSound(`${effect}Sound`, loop);
      sounding.add(effect);
      return { volume: 1 };
    },
    stopEffect: (effect: string) => sounding.delete(effect) && note(`no ${effect}Sound`),
  };
  const game = new Proxy(known, { get: (_, key: string) => known[key] ?? (() => note(key)) });
  const stage = new Stage(() => undefined, game);
  const thing = buildSymbol(stage.world, name) as Clip;
  stage.root.add(thing);
  return {
    notes,
    note,
    sounding,
    thing,
    wait(ticks: number) {
      for (const end = tick + ticks; tick < end; tick++) stage.tick();
    },
    /** Forgets the notes, and counts the ticks from now on. */
    begin() {
      notes.length = 0;
      tick = 0;
    },
  };
}
