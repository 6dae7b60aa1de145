/** Whoever is near somebody who cries is concerned. */
import { type Clip, type ClipName, clip, type LabelOf, type Pair, pages, part, shape } from '../../library/index.ts';

/** Lips that are softly shut, and so thick. */
export const softLips = ([x, y]: Pair, thick: number, colour: string) =>
  shape('M-2.7-.2C-1 .4 1 .4 2.7-.2', { stroke: { colour, width: 1 } }, x, y, { scale: thick });

const anybody = 'anybody';

/** Sends the clip that holds it to the page of whoever cries, and back when she has been helped. */
clip('careForFriends', {
  frames: 6,
  scripts: {
    0: ({ parent }, { state }) => {
      // a tool may show it by itself
      if (!parent || !('symbol' in parent)) return;
      const onlooker = parent as Clip;
      const isConcerned = onlooker.currentFrame > 0;
      // between two fits of sobbing she is tense
      const sad = isConcerned ? /^(sobbing|tense)/ : /^sobbing/;
      const children = [state.currentBaby, state.currentJas, state.currentLiam];
      const friends = children.flatMap((child) => (sad.test(child?.currentLabel ?? '') ? [child?.instanceName, anybody] : []));
      const friend = friends.find((name) => name && name in onlooker.symbol.labels);
      if (friend) onlooker.goTo(friend);
      else if (isConcerned) {
        onlooker.goTo(0);
        // not from its start: its last frame leads back into its loop. As another pass, it tells the story nothing.
        const [gesture] = onlooker.onShow as [Clip];
        gesture.repeatFrom(gesture.symbol.length - 1);
      }
    },
  },
});

type Friend = `${'baby' | 'jas' | 'liam'}${1 | 2 | 3}`;

/**
 * A gesture that goes round, and what takes its place while a friend cries: the same for all, or one for each, by the name of that
 * friend's clip.
 */
export function caring(name: ClipName, gesture: ClipName, concern: ClipName | { readonly [Name in Friend]?: ClipName }): void {
  const concerned = Object.entries(typeof concern === 'string' ? { [anybody]: concern } : concern).map(
    ([friend, what]) => [friend as LabelOf<ClipName>, part(what)] as const,
  );
  clip(name, {
    blend: 8,
    pages: [['', part(gesture)], ...concerned],
    layers: [pages, part('careForFriends')],
    scripts: { 0: (self) => self.stop() },
  });
}
