/** What else children do while they follow the hints. */
import { createRandom } from '../../src/controller/random.ts';
import { framesPerSecond } from '../../src/stage/stage.ts';
import { lines } from '../sound/tables.ts';
import type { PlayOptions } from './play-through.ts';
import type { Player } from './player.ts';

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

/** From now on: the lines that are spoken, and those that begin before the last one is over, unless both are said in chorus. */
export function listenToLines(child: Player): { spoken: string[]; interruptions: string[] } {
  const { page } = child;
  const seconds = new Map(lines.map((line) => [line.id, line.seconds]));
  const playSound = page.playSound.bind(page);
  const spoken: string[] = [];
  const interruptions: string[] = [];
  let silentAt = 0;
  page.playSound = (id, loop) => {
    const length = seconds.get(id);
    if (length) {
      const last = spoken.at(-1) ?? '';
      const isChorus = choruses.some((line) => line.test(id) && line.test(last));
      if (child.ticks < silentAt && !isChorus) interruptions.push(`${id} interrupts ${last}`);
      spoken.push(id);
      silentAt = child.ticks + Math.floor(length * framesPerSecond);
    }
    return playSound(id, loop);
  };
  return { spoken, interruptions };
}
