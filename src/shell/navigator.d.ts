/** What only some browsers have, or not all of those in which the game runs. */
interface Navigator {
  /** on an iPhone or iPad: whether the silent switch mutes the page */
  readonly audioSession?: { type: string };
  readonly userAgentData?: { readonly platform: string };
}
