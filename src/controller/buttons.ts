import type { Clip } from '../stage/clip.ts';
import { eases } from '../stage/tweens.ts';
import type { Play } from './play.ts';
import { makeClickable, makeInert } from './things.ts';

/** Gives buttons the names by which presses on them are told apart. */
export function nameButtons(...buttons: Clip[]): void {
  for (const button of buttons) {
    button.name = button.instanceName;
    makeClickable(button);
  }
}

/** The button that leads on breathes for as long as it is on show: it can be found without reading. */
export function invite({ stage }: Play, button: Clip): void {
  stage.tweens
    .start(button, { repeats: true })
    .to({ scaleX: 0.9, scaleY: 0.9 }, 700, eases.quadInOut)
    .to({ scaleX: 1, scaleY: 1 }, 700, eases.quadInOut)
    .call(() => {
      if (!button.onStage) stage.tweens.stop(button);
    });
}

/** A button gives way under the finger and comes back; then it acts. */
export function pressButton({ stage }: Play, button: Clip, act: () => void = () => {}): void {
  stage.tweens.start(button).to({ scaleX: 0.9, scaleY: 0.9 }, 100).to({ scaleX: 1, scaleY: 1 }, 100, eases.backOut).call(act);
}

/** A button that leads away. The first press on one is the last: nothing else on the screen answers any more. */
export function leaveBy(play: Play, button: Clip, screen: Clip, act: () => void): void {
  makeInert(screen);
  play.page.playSound('clickSound');
  pressButton(play, button, act);
}
