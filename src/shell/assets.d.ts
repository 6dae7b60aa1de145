/** What tools/assets makes for the page: the game's clips, pictures and sounds, by the chapters of the story. */
declare module 'virtual:assets' {
  export interface ChapterFile {
    /** a pack of pictures and sounds, and its size in bytes */
    url: string;
    size: number;
    /** Defines the clips. */
    loadClips(): Promise<unknown>;
  }
  export const chapters: readonly ChapterFile[];
  /** What each screen and level shows, by the name of its clip; all chapters up to its own are needed for it. */
  export const screens: Readonly<Record<string, { chapter: number; pictures: readonly string[] }>>;
}
