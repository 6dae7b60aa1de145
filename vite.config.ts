import { defineConfig } from 'vite';
import { assets } from './tools/assets/plugin.ts';

export default defineConfig({
  base: './',
  plugins: [assets()],
  build: {
    chunkSizeWarningLimit: 2000,
    // nearly all of a build's time goes into drawing the pictures, as it should
    rolldownOptions: { checks: { bundlerTimings: false } },
  },
});
