import { readdirSync } from 'node:fs';
import type { Plugin } from 'vite';

/** Gives the page the clips a scene at a time, each scene as one file: running all at once would take too long. */
export function scenes(): Plugin {
  return {
    name: 'scenes',
    resolveId: (id) => (id === 'virtual:scenes' || id.startsWith('virtual:scene/') ? `\0${id}` : undefined),
    load(id) {
      if (id === '\0virtual:scenes') {
        const imports = readdirSync('src/art').map((scene) => `() => import('virtual:scene/${scene}')`);
        return `export const scenes = [${imports}];`;
      }
      const [, scene] = /^\0virtual:scene\/(.+)/.exec(id) ?? [];
      const files = `['/src/art/${scene}/**/*.ts', '!**/*.test.ts']`;
      return scene && `export default import.meta.glob(${files}, { eager: true });`;
    },
  };
}
