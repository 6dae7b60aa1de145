/** What tools/assets packs for the page: pictures, sounds and letters, a few files in place of a thousand. */
declare module 'virtual:assets' {
  export interface PackFile {
    name: string;
    address: string;
    /** bytes */
    size: number;
  }
  /** in the order in which they are wanted */
  export const packs: readonly PackFile[];
  /** the packs that a screen or level needs, by its clip's name */
  export const needs: Readonly<Record<string, readonly string[]>>;
}

declare module 'virtual:scenes' {
  /** Each defines the clips of one scene. */
  export const scenes: readonly (() => Promise<unknown>)[];
}
