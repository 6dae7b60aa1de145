/** What the rules do to clips. */
import type { Clip, ClipType } from '../stage/clip.ts';
import type { Thing } from '../stage/thing.ts';
import { eases } from '../stage/tweens.ts';
import type { Context } from './context.ts';

/** Presses pass through the thing and all that it holds. */
export function makeInert(thing: Thing): void {
  thing.mouseEnabled = false;
}

/** A press anywhere on the clip is a press on the clip itself, and reports its instance name. */
export function makeClickable(...clips: Clip[]): void {
  for (const clip of clips) {
    clip.name = clip.instanceName;
    clip.mouseEnabled = true;
    clip.mouseChildren = false;
  }
}

/** For a while presses pass through the things: taps may go on that were meant for what was on show before. */
export function makeDeaf({ stage }: Context, milliseconds: number, ...things: Thing[]): void {
  for (const thing of things) {
    makeInert(thing);
    stage.tweens
      .start(thing)
      .wait(milliseconds)
      .call(() => {
        thing.mouseEnabled = true;
      });
  }
}

/** A button gives way under the finger and comes back; then it acts. */
export function pressButton({ stage }: Context, button: Clip, act: () => void = () => {}): void {
  stage.tweens.start(button).to({ scaleX: 0.9, scaleY: 0.9 }, 100).to({ scaleX: 1, scaleY: 1 }, 100, eases.backOut).call(act);
}

/** Makes a clip visible and sends it to a label. */
export function showAt<Type extends ClipType>(clip: Clip<Type>, place: Type['labels'] | number): void {
  clip.visible = true;
  clip.goTo(place);
}

/** Makes a thing visible where nobody has put it: from a part of its size it grows to that size, a little beyond, and back. */
export function popUp({ stage }: Context, thing: Thing, from = 0.2): void {
  const { scaleX, scaleY } = thing;
  Object.assign(thing, { visible: true, scaleX: scaleX * from, scaleY: scaleY * from });
  stage.tweens.start(thing).to({ scaleX, scaleY }, 330, eases.backOut);
}

/** The other way, in a quarter of a second. */
export function shrinkAway({ stage }: Context, thing: Thing): void {
  stage.tweens.start(thing).to({ scaleX: 0, scaleY: 0 }, 250, eases.backIn);
}

/** A thing goes back to its place, from the hand that has held it: there it was nearer, and so a little larger. */
export function flyHome({ stage }: Context, thing: Thing, hand: Readonly<Record<'x' | 'y' | 'rotation', number>>): void {
  const { x, y, scaleX, scaleY, rotation } = thing;
  Object.assign(thing, { visible: true, ...hand, scaleX: scaleX * 1.07, scaleY: scaleY * 1.07 });
  stage.tweens.start(thing).to({ x, y, scaleX, scaleY, rotation }, 420, eases.quadInOut);
}

/** Hides clips and stops them, on their empty frame if they have one: so nothing in them plays on unseen. */
export function blank(...clips: Clip[]): void {
  for (const clip of clips) {
    clip.visible = false;
    clip.goTo('blank');
  }
}

/** A clip's named children as properties: `const { baby3, table1 } = childrenOf(level)`. */
export function childrenOf<Type extends ClipType>(clip: Clip<Type>): Type['children'] {
  return new Proxy({}, { get: (_, name) => clip.child(name as never) });
}
