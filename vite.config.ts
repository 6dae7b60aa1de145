import { defineConfig } from 'vitest/config';
import app from './capacitor.config.json' with { type: 'json' };
import { assets } from './tools/assets/plugin.ts';

export default defineConfig({
  base: './',
  plugins: [assets()],
  // no test is about speed, and a busy machine is many times slower
  test: { testTimeout: 120_000, hookTimeout: 120_000 },
  build: {
    // the first versions with all that tsconfig.json's `lib` lets the code use; the phone app accepts no older WebView
    target: [`chrome${app.android.minWebViewVersion}`, 'firefox92', 'safari15.4'],
    // WebKit remembers a script whose preload has failed, and wouldn't ask for it again
    modulePreload: false,
    chunkSizeWarningLimit: 2000,
    // nearly all of a build's time goes into drawing the pictures, as it should
    rolldownOptions: {
      checks: { bundlerTimings: false },
      // what several scripts import comes with the page, so that chapters import nothing from each other
      output: { codeSplitting: { groups: [{ name: 'stage', test: /src\/(stage|library|art)/, minShareCount: 2 }] } },
    },
  },
});
