/*
 * Plays the pet lesson's wheel frame by frame, and checks where it stops, how its pets move and
 * which squares take them. Most tests go through `spin`, whose plain state object lets them set
 * hint and lap count by hand.
 */
import { beforeAll, expect, test } from 'vitest';
import { loadScene, playAlone } from '../../../../tests/play-alone.ts';

beforeAll(() => loadScene('classroom'));

/** The wheel at a frame, tapped just now. */
function spin(from: number, hint: string) {
  const state = { nextActionT: '', loopCnt1: 0 };
  // `lapSpun` has to count here, because a stop takes effect only while `loopCnt1` is exactly 3.
  const { notes, thing: holder, wait, begin } = playAlone('spinwheel', () => state, { lapSpun: () => state.loopCnt1++ });
  wait(1);
  const wheel = holder.child('t1');
  wheel.goTo(from);
  state.nextActionT = hint;
  begin();
  wheel.playFrom(wheel.currentFrame + 1);
  return { state, notes, wheel, wait };
}

test('it turns on while the hint is put aside, and stops in the lap after it is given back', () => {
  const { state, notes, wheel, wait } = spin(38, '');
  wait(6 + 10 * 44 + 4);
  expect(notes).toEqual([]);

  // the mouse's stop lies just ahead, and is passed once more
  Object.assign(state, { nextActionT: 't_spinJ', loopCnt1: 2 });
  // From frame 5 the wheel passes the mouse's stop, 13, at count 2; the lap's end makes it 3. The
  // expected time holds 11 laps of 44 frames, and 12 frames from 1 to 13.
  wait(200);
  expect(notes).toEqual([`${5 + 11 * 44 + 12} spinDone`]);
  expect(wheel.currentLabel).toBe('jasMouse');
});

// Three laps of 44 frames and 12 more make 144. Six later the hop is at its top; the next 24 take
// it past its frame 21, which sends it back to 0.
test('the winner hops when the wheel stops, and is back on its seat even if it was taken in the air', () => {
  const { wheel, wait } = spin(0, 't_spinJ');
  const mouse = wheel.child('mouse1');
  const height = () => -mouse.bounds().top;
  const seated = height();
  wait(144 + 6);
  expect(height()).toBeGreaterThan(seated + 10);
  mouse.visible = false;
  wait(24);
  mouse.visible = true;
  expect(height()).toBe(seated);
});

test('a pet that was taken stays away while the others overtake its seat', () => {
  const { wheel, wait } = spin(3, 't_spinH');
  wheel.child('rabbit1').visible = false;
  wait(200);
  const riders = wheel.onShow.filter((thing) => thing.visible && thing.instanceName.endsWith('1'));
  expect(riders.map(({ instanceName }) => instanceName).sort()).toEqual(['dog1', 'mouse1']);
});

test.each([
  ['rabbit', 'liamRabbit'],
  ['mouse', 'jasMouse'],
  ['dog', 'babyParrot'],
])('the hit area of the %s holds all of that pet and nothing of the others', (pet, label) => {
  const { thing: wheel, wait } = playAlone('petspin01liam');
  wait(1);
  wheel.goTo(label);
  wait(1);
  const boxOf = (name: string) => {
    const thing = wheel.child(name);
    return thing.bounds(thing.transform.matrix);
  };
  // The bare name is the hit area, present only on its stop's frame; the name with 1 is the rider.
  const area = boxOf(pet);
  for (const rider of ['rabbit', 'mouse', 'dog']) {
    const { left, top, right, bottom } = boxOf(`${rider}1`);
    const inside = left >= area.left && right <= area.right && top >= area.top && bottom <= area.bottom;
    const apart = left > area.right || right < area.left || top > area.bottom || bottom < area.top;
    expect(rider === pet ? inside : apart, rider).toBe(true);
  }
});
