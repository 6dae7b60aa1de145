import type { Eyes } from './eyes.ts';

/**
 * What a child understands of a scene without being told. It is written from the pictures, apart from the rules, so a rule
 * that wants something else than its bubble shows makes the story stall.
 */
export interface Guide {
  /**
   * What the picture in a bubble asks for: the thing to press, then whom to give it to. Where the hand points, the child
   * presses there instead. A picture that isn't listed asks for nothing.
   */
  readonly pictures: Readonly<Record<string, readonly [press: string, giveTo?: string]>>;
  /** What to press where nothing hints: a lesson to choose, a card of a quiz. */
  choose?(child: Eyes): string | undefined;
}
