import { defineConfig } from 'vite';
import { assets } from './tools/assets/plugin.ts';
import { scenes } from './tools/assets/scenes.ts';

export default defineConfig({
  base: './',
  plugins: [scenes(), assets()],
  build: { chunkSizeWarningLimit: 2000 },
});
