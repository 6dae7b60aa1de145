/*
 * These tests play Rilou's acts in the loaded trip scene, tick by tick. Each one takes a fresh
 * parked jeep, sends her to a label, waits, and then looks either at the notes of what she asked
 * for or at the symbols on the stage. Besides the story's timing, they guard places where two acts
 * or two figures must agree.
 */
import { beforeAll, expect, test } from 'vitest';
import { parkedJeep } from '../../../../tests/parked-jeep.ts';
import { loadScene } from '../../../../tests/play-alone.ts';
import { find, findAll } from '../../../../tools/player/seen.ts';
import { rilousApple } from '../park/hand-over.ts';

beforeAll(() => loadScene('trip'));

/** Rilou at one of her places by the parked jeep. What she asks of herself and of the animals is noted. */
function onTheTrip(place = 'baby1') {
  // The jeep gets this object while it is still empty, and it is filled further down, so it must
  // stay the same object.
  const state: Record<string, unknown> = {};
  const { car, sender, ...play } = parkedJeep(state);
  const rilou = car.child(place);
  const animal = (name: string) => ({
    goTo: (label: string) => play.note(`${name} ${label}`),
    child: () => ({ playFrom() {} }),
    find() {},
  });
  Object.assign(state, { currentStep: { child: animal }, currentBaby: { goTo: play.note } });
  return { ...play, rilou, send: sender(rilou) };
}

// Each row is a label and its notes in order, each with its tick. `think1` ends on 74 because
// three passes of 25 frames are ticks 0 to 74; `check_leopard` ends on 78 because its repeated
// middle adds 30 to frame 48.
test.each([
  ['hurray', '47 hurrayDone_Step9'],
  ['say_giraffe', '14 giraffeHSound', '75 babyAnimalName'],
  ['saw_hippo', '14 hippoHSound', '80 babySaidHippo'],
  ['say_babyE', '12 babyEHSound', '59 saidBabyE'],
  ['useful_things', '12 talkSound', '72 no talkSound', '80 giveThings'],
  ['think1', '74 check_leopard'],
  ['check_leopard', '9 talkSound', '70 no talkSound', '78 checkLeopard'],
  ['bye_elephant', '8 byeSound', '29 elephant go_out', '29 elephant1 go_out', '49 look_elephant'],
  ['bye_giraffe', '8 byeSound', '29 giraffe go_out', '49 look_giraffe'],
  ['touch_giraffe', '48 touch_loop'],
  ['look_monkey1', '74 lookMonkeyDone'],
  ['tease_monkey', '39 monkeyNoise', '79 teasedMonkey'],
  ['banana', '37 monkey come_in'],
  ['throw_banana', '34 look_eagle'],
  ['take_photo', '19 rilouTookPic'],
  ['bino', '19 babyCleopard'],
  ['apple1', '18 look_elephant1'],
  ['touch_frog', '12 frogGo', '26 look_frog'],
])('%s sounds and tells the story once, and alike when it is shown again', (label, ...expected) => {
  // The second showing must give the same list, not a doubled one. The wait of 130 ticks outlasts
  // the latest note, at 80.
  const { notes, send, wait } = onTheTrip();
  for (const _ of [1, 2]) {
    send(label);
    wait(130);
    expect(notes).toEqual(expected);
  }
});

test('whatever she does, she has two arms of nearly their own length, one pair of eyes, one mouth and one camera', () => {
  const { rilou, send, wait } = onTheTrip();
  const faults = new Set<string>();
  for (const label of Object.keys(rilou.symbol.labels).filter((one) => !['cry', 'blank'].includes(one))) {
    send(label);
    for (let tick = 0; tick < 80; tick++, wait(1)) {
      const count = (...symbols: string[]) => findAll(rilou, ...symbols).length;
      const brows = count('Symbol35', 'Symbol29');
      const parts = [
        count('c_finger'),
        brows,
        count('Babymouth01_1', 'Babymouth_funy'),
        count('_433', '_435', 'rilou_camera_turned'),
      ];
      if (parts.join() !== '2,2,1,1') faults.add(`${label} has ${parts}`);
      // The limit is about 1.27 times the arm's drawn length.
      if (findAll(rilou, 'Babyhand01copy').some((arm) => arm.scaleY > 1.13 * 1.12)) faults.add(`${label} reaches too far`);
    }
  }
  // Faults are gathered in a set, so one run names each of them once instead of stopping at the
  // first.
  expect([...faults]).toEqual([]);
});

// The apple is held up to the frame before the hand-over, so its place is compared there, to
// within 0.05, and one tick later it must be gone.
test('her apple lies where the baby elephant takes it, and is gone on that frame', () => {
  const { rilou, send, wait } = onTheTrip('baby3');
  send('apple1');
  wait(rilousApple.frame - 1);
  const [scale, , , , x, y] = find(rilou, 'apple1').stageMatrix;
  expect([x, y, scale]).toEqual([rilousApple.x, rilousApple.y, rilousApple.scale].map((value) => expect.closeTo(value, 1)));
  wait(1);
  expect(findAll(rilou, 'apple1')).toEqual([]);
});

// Arms and head must match exactly, or she would jump where one act follows the other.
test('her stroking goes on from where her reach for the giraffe ends', () => {
  const { rilou, send, wait } = onTheTrip();
  const pose = () => findAll(rilou, 'c_finger', 'rilou_bare_head').map(({ stageMatrix }) => stageMatrix);
  send('touch_giraffe');
  wait(48);
  const reached = pose();
  send('touch_loop');
  expect(pose()).toEqual(reached);
});
