/*
 * Plays the monkey's clips alone and on the parked jeep. The first table compares the sounds and
 * calls that a clip logs, with their ticks. `onTheJeep` prepares the two tests about the banana
 * and the finger, and the last table measures the limbs tick by tick. The scene is loaded once,
 * before all of them.
 */
import { beforeAll, expect, test } from 'vitest';
import { parkedJeep } from '../../../../tests/parked-jeep.ts';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';
import { boxOf, find, findAll } from '../../../../tools/player/seen.ts';

beforeAll(() => loadScene('trip'));

const riders = (note: (what: string) => void) =>
  Object.fromEntries(
    ['Baby', 'Jas', 'Liam', 'Teacher'].map((who) => [`current${who}`, { goTo: (label: string) => note(`${who} ${label}`) }]),
  );

// The first clip has 56 frames and starts over, so its shout on frame 7 comes again at tick 63. No
// stop is logged at 7 or 63, since no shout was sounding then.
test.each([
  [
    'monkey_normalstep_001',
    64,
    ['7 monkeyShoutSound', '23 no monkeyShoutSound', '23 monkeyShoutSound', '39 no monkeyShoutSound', '63 monkeyShoutSound'],
  ],
  [
    'monkey_jump',
    200,
    [
      '1 monkeyJumpSound',
      '35 Baby banana1',
      '35 Jas look_monkey',
      '35 Liam look_monkey',
      '35 Teacher look_eagle',
      '76 monkeyOnCar',
    ],
  ],
  ['monkey_jumpcopy', 200, ['66 ateBanana']],
  ['monkey_jumpcopy2', 200, ['12 monkeyJumpSound', '59 monkeyGone']],
])('%s sounds and calls back in time', (name, ticks, expected) => {
  const { notes, wait } = playAlone(name, riders);
  wait(ticks);
  expect(notes).toEqual(expected);
});

/** The monkey on the parked jeep, with the thrown banana at rest. */
function onTheJeep() {
  const { level, car, wait } = parkedJeep();
  const monkey = level.child('monkey');
  const thrown = car.child('banana1');
  thrown.goTo(42);
  monkey.goTo('normal_car');
  wait(1);
  return { monkey, thrown, wait };
}

test('he takes the one banana just where it lies, and goes on to eat it', () => {
  const { monkey, thrown, wait } = onTheJeep();
  const lying = find(thrown, '_416').stageMatrix;
  monkey.goTo('take_banana');
  let taken = false;
  for (let tick = 0; tick < 22; tick++) {
    wait(1);
    const [inHand] = findAll(monkey, '_416');
    expect(findAll(thrown, '_416')).toHaveLength(inHand ? 0 : 1);
    // Compared only on the first tick in his hand, because he moves it afterwards. Each number of
    // the matrix may be off by less than 0.05.
    if (inHand && !taken) expect([...inHand.stageMatrix]).toEqual(lying.map((value) => expect.closeTo(value, 1)));
    taken ||= inHand !== undefined;
  }
  // Without `taken` the loop would also pass if the banana just stayed on the bonnet.
  expect([taken, monkey.currentLabel]).toEqual([true, 'eat_banana']);
});

test('a finger finds him between his limbs', () => {
  const { monkey } = onTheJeep();
  const { left, right, top, bottom } = boxOf(find(monkey, 'Symbol11'));
  for (let x = left - 12; x < right + 12; x += 4) {
    for (let y = top; y < bottom; y += 4) expect(monkey.isAt({ x, y })).toBe(true);
  }
});

test.each([
  'monkey_normal_step3_lookrilou',
  'monkey_normalstep_001',
  'monkey_jump',
  'monkey_takebananan',
  'monkey_jumpcopy',
  'monkeyPosing',
  'monkeyCaresOnBonnet',
  'monkeyCaresInTree',
  'monkeyTeased',
  'monkeyTempted',
  'monkeyHeadsBanana',
  'monkey_jumpcopy2',
])('no arm or leg is pulled long in %s', (name) => {
  const { thing, wait } = playAlone(name);
  const pulled: string[] = [];
  for (let frame = 0; frame < thing.symbol.length; frame++) {
    wait(1);
    for (const limb of ['Symbol5', 'Symbol10', 'Symbol12', 'Symbol20']) {
      // Where the limb's own downward unit lands; the length of that is its stretch. So 0.72 and
      // 0.96 give 1.2, which is reported. A limb that isn't shown counts as 0 and passes.
      const [, , across = 0, down = 0] = findAll(thing, limb)[0]?.stageMatrix ?? [];
      if (Math.hypot(across, down) > 1.15) pulled.push(`${limb} at ${frame}: ${Math.hypot(across, down).toFixed(2)}`);
    }
  }
  expect(pulled).toEqual([]);
});
