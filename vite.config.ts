import { defineConfig } from 'vite';
import { assets } from './tools/assets/plugin.ts';

export default defineConfig({
  base: './',
  plugins: [assets()],
  build: { chunkSizeWarningLimit: 2000 },
});
