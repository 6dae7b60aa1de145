/** Whoever is near somebody who cries is concerned. */
import { type Clip, type ClipName, clip, type Layers, type Pair, pages, part, shape } from '../../library/index.ts';

/** Lips that are softly shut, and so thick. */
export const softLips = ([x, y]: Pair, thick: number, colour: string) =>
  shape('M-2.7-.2C-1 .4 1 .4 2.7-.2', { stroke: { colour, width: 1 } }, x, y, { scale: thick });

/**
 * Sends the clip that holds it to the page of whoever cries, and back when she has been helped: between two fits of sobbing she is
 * tense. Back there, the gesture goes on in its loop.
 */
clip('careForFriends', {
  frames: 6,
  scripts: {
    5: ({ parent }, { state }) => {
      const onlooker = parent as Clip;
      const sad = onlooker.currentFrame > 0 ? /^(sobbing|tense)/ : /^sobbing/;
      const children = [state.currentBaby, state.currentJas, state.currentLiam];
      const name = children.find((child) => sad.test(child?.currentLabel ?? ''))?.instanceName ?? '';
      const page = name in onlooker.symbol.labels ? name : 0;
      if (page === 0 && onlooker.currentFrame > 0) {
        onlooker.goTo(0);
        const [gesture] = onlooker.onShow as [Clip];
        gesture.playFrom(gesture.symbol.length - 1);
      } else onlooker.goTo(page);
    },
  },
});

/** A gesture that goes round, and what takes its place while a friend cries, by the name of that friend's clip. */
export function caring(name: ClipName, gesture: ClipName, concern: Readonly<Record<string, ClipName>>): void {
  const concerned = Object.entries(concern).map(([friend, what]): [string, Layers] => [friend, part(what)]);
  clip(name, {
    blend: 8,
    pages: [['', part(gesture)], ...concerned] as never,
    layers: [pages, part('careForFriends')],
    scripts: { 0: (self) => self.stop() },
  });
}
