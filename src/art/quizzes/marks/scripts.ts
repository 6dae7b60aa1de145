import { finish } from '../../shared/scripts.ts';

/** A sign or star rests on its frame 0. Once it has played, it goes back there and parks itself off stage. */
export const markScripts = (lastFrame: number) => ({
  0: finish(),
  [lastFrame]: (mark: { x: number; goTo(frame: number): void }) => {
    mark.goTo(0);
    mark.x = -300;
  },
});
