/** What tools/assets makes for the page: the game's clips, pictures and sounds, by the chapters of the story. */
declare module 'virtual:assets' {
  /** Files in one, and its size in bytes. */
  export interface Pack {
    url: string;
    size: number;
  }
  export interface ChapterFiles {
    /** The URLs of the scripts that define its clips; those of the first chapter come with the page. */
    scripts: readonly string[];
    /** its pictures and short sounds */
    pack: Pack;
    /** what no screen waits for */
    music?: Pack;
  }
  export const chapters: readonly ChapterFiles[];
  /** What each screen and level shows, by the name of its clip; all chapters up to its own are needed for it. */
  export const screens: Readonly<Record<string, { chapter: number; pictures: readonly string[] }>>;
  /** The outlines of all letters. */
  export const letters: import('../stage/lettering.ts').Letters;
}
