/** What else children do while they follow the hints. */
import { createRandom } from '../../src/controller/random.ts';
import type { Clip } from '../../src/stage/clip.ts';
import { framesPerSecond } from '../../src/stage/stage.ts';
import { lines } from '../sound/tables.ts';
import type { PlayOptions } from './play-through.ts';
import type { Player } from './player.ts';
import { findAll, isLettering, seenIn } from './seen.ts';

/** Every tap is a double tap; in between, every few looks, a call comes in and the phone is turned upright. */
export function distracted(child: Player, every = 1): PlayOptions {
  let looks = 0;
  return {
    afterPress() {
      child.wait(2);
      if (child.lastPress) child.press(child.lastPress);
    },
    meanwhile() {
      if (++looks % every) return;
      pause(child, 20);
      child.page.lockGame = true;
      child.wait(20);
      child.page.lockGame = false;
    },
  };
}

/** A long pause begins just after each action. The clips play on through it. */
export function pausing(child: Player): PlayOptions {
  return {
    onDone() {
      child.wait(2);
      pause(child, 220);
    },
  };
}

export function pause(child: Player, ticks: number): void {
  child.game.callPause();
  child.wait(ticks);
  child.game.callUnpause();
}

/** Presses anywhere and at any time; in between, short and long pauses. */
export function pressingAnywhere(child: Player, seed: number): PlayOptions {
  const random = createRandom(seed);
  return {
    meanwhile() {
      for (let press = 0; press < 5; press++) {
        child.press({ x: random.next() * 800, y: random.next() * 480 });
        child.wait(Math.floor(random.next() * 4));
      }
      // from 0.1 to 3 seconds
      if (random.next() < 0.1) pause(child, 2 + Math.floor(random.next() * 71));
    },
  };
}

/** What friends say together. */
const choruses = [/^bye\w*Sound$/, /^\w+O[kK]Sound$/];

/** The captions that go on where their voice ends, and what is heard of them. */
const partlyVoiced: Readonly<Record<string, string>> = { 'No, no! Books come later.': 'No, no!' };

/** What is written in speech bubbles, and on the banner over the class, as far as it has a voice. */
function captionsIn(step: Clip): string[] {
  const bubbles = findAll(step, 'textbox', 'textbox_1', 'speechFarOff', 'textbox_test_001').map(({ parent }) => parent as Clip);
  const words = [...bubbles, ...findAll(step, 'dfw')].flatMap(seenIn).filter(isLettering);
  return words.map(({ text }) => text.replaceAll('|', ' ')).map((text) => partlyVoiced[text] ?? text);
}

/**
 * From now on: the lines that are spoken, and their faults. One begins before the last one is over, unless both are said in
 * chorus, or the captions that are seen meanwhile say something else.
 */
export function listenToLines(child: Player): { spoken: string[]; faults: string[] } {
  const { page } = child;
  const playSound = page.playSound.bind(page);
  const spoken: string[] = [];
  const faults: string[] = [];
  let silentAt = 0;
  let captions = new Set<string>();
  let words = '';
  const compare = () => {
    if (captions.size > 0 && !captions.has(words)) faults.push(`${spoken.at(-1)} is written as ${[...captions]}`);
    captions = new Set();
  };
  child.watch(() => {
    const { currentStep } = child.game.state;
    if (child.ticks > silentAt) compare();
    else if (currentStep && !captions.has(words)) for (const caption of captionsIn(currentStep)) captions.add(caption);
  });
  page.playSound = (id, loop) => {
    const line = lines.find((one) => one.id === id);
    if (line) {
      compare();
      const last = spoken.at(-1) ?? '';
      const isChorus = choruses.some((chorus) => chorus.test(id) && chorus.test(last));
      if (child.ticks < silentAt && !isChorus) faults.push(`${id} interrupts ${last}`);
      spoken.push(id);
      words = line.words;
      silentAt = child.ticks + Math.floor(line.seconds * framesPerSecond);
    }
    return playSound(id, loop);
  };
  return { spoken, faults };
}
