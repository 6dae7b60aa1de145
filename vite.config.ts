import { defineConfig } from 'vitest/config';
import { assets } from './tools/assets/plugin.ts';

export default defineConfig({
  base: './',
  plugins: [assets()],
  // no test is about speed, and a busy machine is many times slower
  test: { testTimeout: 120_000, hookTimeout: 120_000 },
  build: {
    chunkSizeWarningLimit: 2000,
    // nearly all of a build's time goes into drawing the pictures, as it should
    rolldownOptions: { checks: { bundlerTimings: false } },
  },
});
