/**
 * A play-through written down: for each action, what the child sees and hears from its first press until the next one.
 * Each scene's test compares it with the one that is checked in, which is read like code; `npm run accounts` writes it anew.
 */
import { linkNames } from '../../src/controller/screens/switch.ts';
import { Clip } from '../../src/stage/clip.ts';
import { isOnScreen } from './eyes.ts';
import { enterLevel, type PlayOptions, playThrough } from './play-through.ts';
import type { Player } from './player.ts';

const hidden = 'hidden';

/** What a clip shows: its label, and how far past it where it has been stopped on another frame. */
function shown(clip: Clip): string {
  const { currentLabel: label, currentFrame: frame } = clip;
  if (clip.instanceName.startsWith('bubble')) return label === 'canAct' ? shown(clip.child('hint')) : hidden;
  if (clip.instanceName.startsWith('D')) return isOnScreen(clip) ? 'carried' : hidden;
  if (clip.onShow.length === 0 && !clip.playing) return hidden;
  const past = clip.playing ? 0 : frame - (label ? (clip.symbol.labels[label] as number) : 0);
  return `${label ?? 'shown'}${past > 0 ? `+${past}` : ''}`;
}

/**
 * Every named clip under this one, by its path. Places to press aren't seen, and lips say what is heard. Further in, what
 * only comes and goes with its parent's frames is told of when it has labels of its own, or when code hides it.
 */
function look(parent: Clip, path: string, before: ReadonlyMap<string, string>, seen: Map<string, string>): void {
  for (const thing of parent.onShow) {
    const name = thing.instanceName;
    if (!(thing instanceof Clip) || !name || /^(hit|bigHand$|lips$)/.test(name) || linkNames.has(name)) continue;
    const what = thing.visible ? shown(thing) : hidden;
    if (path && what === 'shown' && !before.has(path + name)) continue;
    seen.set(path + name, what);
    if (what !== hidden && !/^(bubble|hand$)/.test(name)) look(thing, `${path}${name}.`, before, seen);
  }
}

const row = (title: string, items: readonly string[]) => (items.length > 0 ? [`  ${title}: ${items.join(', ')}`] : []);

/** Repeats in a row as one entry: "ballSound ×3". */
function counted(items: readonly string[]): string[] {
  return items.flatMap((item, index) => {
    if (item === items[index - 1]) return [];
    let times = 1;
    while (items[index + times] === item) times++;
    return times > 1 ? `${item} ×${times}` : item;
  });
}

export function accountOf(child: Player, options: Pick<PlayOptions, 'guides' | 'until'> = {}): string {
  const { page, game } = child;
  const lines: string[] = [];
  let step: Clip | undefined;
  let sight = new Map<string, string>();
  let changes = new Map<string, string[]>();
  let heardSoFar = 0;
  /** the action that is being done, and the tick on which the last one was finished */
  let begun: string | undefined;
  let doneAt = child.ticks;

  function writeDown(): void {
    const heard = counted(page.heard.slice(heardSoFar));
    const loops = page.loops.filter((loop) => loop !== game.state.music?.playing).map(({ id }) => id);
    lines.push(
      ...[...changes].map(([path, seen]) => `  ${path}: ${seen.join(' > ')}`),
      ...row('heard', heard),
      ...row('still heard', loops),
    );
    changes = new Map();
    heardSoFar = page.heard.length;
  }

  function notice(): void {
    const { currentStep } = game.state;
    if (!currentStep) return;
    const before = currentStep === step ? sight : new Map<string, string>();
    sight = new Map();
    look(currentStep, '', before, sight);
    if (currentStep !== step) {
      if (step) writeDown();
      step = currentStep;
      const inSight = [...sight].filter(([, what]) => what !== hidden);
      lines.push(`${step.symbol.name} begins, with ${game.state.music?.id}`);
      lines.push(
        ...row(
          'in sight',
          inSight.map(([path, what]) => (what === 'shown' ? path : `${path} (${what})`)),
        ),
      );
      return;
    }
    for (const [path, what] of sight) {
      if (what !== before.get(path)) changes.set(path, [...(changes.get(path) ?? []), what]);
    }
  }

  enterLevel(child);
  heardSoFar = page.heard.length;
  notice();
  child.watch(notice);
  playThrough(child, {
    ...options,
    onBegin(hint) {
      if (hint === begun) return;
      writeDown();
      begun = hint;
      lines.push('', `${hint}, ${Math.round((child.ticks - doneAt) / 24)} s later`);
    },
    afterPress: notice,
    onDone() {
      begun = undefined;
      doneAt = child.ticks;
    },
  });
  writeDown();
  if (game.state.levelUp) lines.push('', 'The level-up panel comes');
  return `${lines.join('\n')}\n`;
}
