/** What the child sees on the trip can be read and pressed. */
import { beforeAll, expect, test } from 'vitest';
import type { Action, LevelTable, Rules } from '../../../src/controller/context.ts';
import { tripRules } from '../../../src/controller/levels/trip/rules.ts';
import type { Trip } from '../../../src/controller/levels/trip/trip.ts';
import { levels } from '../../../src/controller/levels.ts';
import { current, letters } from '../../../src/controller/rules/characters.ts';
import { Clip } from '../../../src/stage/clip.ts';
import { Lettering } from '../../../src/stage/lettering.ts';
import type { Point } from '../../../src/stage/transform.ts';
import { isOnScreen } from '../../../tools/player/eyes.ts';
import { tripGuide } from '../../../tools/player/guides/trip.ts';
import { playThrough } from '../../../tools/player/play-through.ts';
import { Player } from '../../../tools/player/player.ts';
import { boxOf, pointsOn, seenIn, symbolOf } from '../../../tools/player/seen.ts';
import { faultsOfHints, watchCaptions } from '../../../tools/player/sight.ts';
import { lines as spokenLines } from '../../../tools/sound/tables.ts';
import { seedFor } from './orders.ts';

beforeAll(() => Player.load());

/**
 * Each key is a clip seen in the car, each value the clip that has to take the presses meant for
 * it.
 */
const inJeep = { baby1: 'hitBaby', teacher1: 'hitTeacher', jas1: 'hitJas', liam1: 'hitLiam', bag: 'hitStuff' };

/** The points at which a child of the jeep is seen, and nothing else of it lies in front. */
function seenOf(child: Player, name: string): Point[] {
  const car = child.find('car');
  // The first hit counts as the one in front, so this relies on onShow listing the car's things
  // from front to back. What isn't visible can't cover anything.
  const inFront = (point: Point) => car.onShow.find((thing) => thing.visible && thing.isAt(point));
  return pointsOn(car.child(name)).filter((point) => inFront(point) === car.child(name));
}

test('in the jeep each rider and the bag can be pressed with a finger, and no press on one counts for another', () => {
  const child = Player.at(9);
  playThrough(child, { until: () => child.find('car').currentFrame === 2 && child.thoughts.length > 0 });
  for (const [name, area] of Object.entries(inJeep)) {
    const { left, right, top, bottom } = boxOf(child.find(area));
    expect(Math.min(right - left, bottom - top), area).toBeGreaterThanOrEqual(48);
    const seen = seenOf(child, name);
    // Of 200 points at which a rider is seen, more than 170 must lie in its own area and fewer
    // than 6 in any other. If none is seen, 0 / 0 gives NaN, which fails the first comparison
    // instead of passing unnoticed.
    const share = (hit: Clip) => seen.filter((point) => hit.isAt(point)).length / seen.length;
    expect(share(child.find(area)), name).toBeGreaterThan(0.85);
    for (const other of Object.values(inJeep).filter((one) => one !== area))
      expect(share(child.find(other)), `${name} in ${other}`).toBeLessThan(0.03);
  }
});

test('what a bubble shows can be pressed all over, and takes what is carried there all over', () => {
  let actions: Rules['actions'];
  // The level's own rules run unchanged; the wrapper only keeps their actions, so that look can
  // ask which clips take a press or a carried thing.
  const rules = (trip: Trip) => {
    const made = tripRules(trip);
    actions = made.actions;
    return made;
  };
  const child = Player.at(9, seedFor('elephant', 'frog'), { ...levels, 9: { ...levels[9], rules } } as LevelTable);
  const refused: string[] = [];
  function look(hint: string, name: string | undefined, takes: Action['press'] | undefined): void {
    if (!name) return;
    const inCar = name.replace('car.', '');
    // "car.baby1" loses its prefix and is judged by what shows of it in the jeep; "elephant" stays
    // as it is and is judged by its points on the screen, even where something covers them.
    const seen = inCar === name ? pointsOn(child.find(name), 12).filter(isOnScreen) : seenOf(child, inCar);
    // takes may be one clip, a list or nothing, and flat makes a list of each. Nothing gives a
    // share of 0, so a hint without an action is reported too.
    const share = seen.filter((point) => [takes ?? []].flat().some((clip) => clip.isAt(point))).length / seen.length;
    // Negated rather than written as share <= 0.85, because NaN, from a thing with no point in
    // sight, must land in the list as well.
    if (!(share > 0.85)) refused.push(`${hint}: ${name} takes a press on ${Math.round(100 * share)} %`);
  }
  let asked = '';
  playThrough(child, {
    onBegin(hint) {
      // afterPress takes no hint here, so it goes by the one that began last.
      asked = hint;
      look(hint, tripGuide.pictures[hint]?.[0], actions?.[hint]?.press);
    },
    afterPress() {
      const action = actions?.[asked];
      // Matters only while something is carried: the second picture is then where it goes, and
      // must lie within the action's onto.
      if (child.carries && action?.carry) look(asked, tripGuide.pictures[asked]?.[1], action.onto);
    },
  });
  expect(refused).toEqual([]);
});

test('every hint shows what is meant, and leaves it in sight', () => {
  expect(faultsOfHints(Player.at(9), tripGuide)).toEqual([]);
});

test('bubbles and the hand stay on the stage, and cover no eyes and no button', () => {
  const child = Player.at(9);
  const faults: string[] = [];
  const buttons = ['fullScreenBtn', 'BtnZTQ', 'BtnYouTube', 'moreBtn'].flatMap((name) => pointsOn(child.find(name), 6));
  function look(hint: string): void {
    // until a bubble floats at its largest
    child.wait(20);
    const eyes = ['car', 'elephant', 'elephant1', 'giraffe', 'monkey']
      .flatMap((name) => seenIn(child.find(name)))
      .filter((thing) => thing instanceof Clip && /eye/i.test(thing.symbol.name))
      .flatMap((pair) => pointsOn(pair, 8));
    // Without a single eye point, the check for covered eyes below would pass on nothing.
    expect(eyes.length, hint).toBeGreaterThan(0);
    for (const name of ['hand', ...child.thoughts.map(({ who }) => `bubble${who}`)]) {
      const sign = child.find(name);
      if (eyes.some((point) => sign.isAt(point))) faults.push(`${hint}: ${name} covers eyes`);
      if (buttons.some((point) => sign.isAt(point))) faults.push(`${hint}: ${name} covers a button`);
      if (pointsOn(sign, 8).some(({ x, y }) => x < 0 || x > 800 || y < 0 || y > 480)) faults.push(`${hint}: ${name} is cut off`);
    }
  }
  playThrough(child, { onBegin: look });
  expect(faults).toEqual([]);
});

test('every caption stays on the stage, and no two lie on one another', () => {
  const child = Player.at(9);
  const { faults, speakers } = watchCaptions(child, ['car.teacher1', 'car.baby1', 'car.jas1', 'car.liam1', 'car.jas3']);
  playThrough(child);
  // Five speakers, as many as the names handed over, keep the test from passing on a trip in which
  // captions were missed.
  expect([[...faults], speakers.size]).toEqual([[], 5]);
});

test('each line that a child says without a voice shows its own words', () => {
  const child = Player.at(9, seedFor('elephant'));
  const children = ['baby1', 'jas1', 'jas3', 'liam1'].map((name) => child.find(`car.${name}`));
  // A caption has "|" between its lines where these words have blanks, so "One|two" is looked up
  // as "One two" but noted as "One".
  const voiced = new Set(spokenLines.map(({ words }) => words));
  const lines = new Set<string>();
  child.watch(() => {
    for (const who of children.filter(({ isInSight }) => isInSight))
      for (const thing of seenIn(who))
        if (thing instanceof Lettering && !voiced.has(thing.text.replaceAll('|', ' ')))
          lines.add(`${who.instanceName} ${who.currentLabel}: ${thing.text.split('|')[0]}`);
  });
  playThrough(child);
  expect(lines).toEqual(
    new Set([
      'jas3 click_pic: Teacher, please',
      'baby1 check_leopard: Where? Where?',
      'liam1 diff_kinds: There are so many',
      'jas1 diff_places: Some live in trees,',
      'baby1 useful_things: Animals give us milk,',
    ]),
  );
});

test('nobody laughs while a friend cries, however long the player lets them wait', () => {
  const child = Player.at(9, seedFor('elephant', 'giraffe'));
  const [crying, laughing] = [new Set<string>(), new Set<string>()];
  child.watch(() => {
    const four = letters.flatMap((letter) => current(child.game.state, letter) ?? []);
    const inTears = four.filter(({ currentLabel }) => currentLabel === 'sobbing');
    for (const { symbol } of inTears) crying.add(symbol.name);
    // With nobody in tears the loop gets an empty list, so laughter counts only on ticks when
    // somebody sobs.
    for (const who of inTears.length > 0 ? four : [])
      if (seenIn(who).some((thing) => /laughing/i.test(symbolOf(thing)))) laughing.add(`${who.symbol.name} ${who.currentLabel}`);
  });
  // Waiting 330 ticks at each hint, nearly 14 seconds at 24 ticks a second, lets the figures run
  // on long before the player acts.
  playThrough(child, { onBegin: () => child.wait(330) });
  // Three different clips must have sobbed, or the empty list of laughers would prove little.
  expect([crying.size, [...laughing]]).toEqual([3, []]);
});
