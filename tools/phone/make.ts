/** Builds the game, and makes or refreshes the Android project in android/: npm run phone */
import { spawnSync } from 'node:child_process';
import { copyFileSync, existsSync } from 'node:fs';
import { createRequire } from 'node:module';
import { build, loadEnv } from 'vite';
import app from '../../capacitor.config.json' with { type: 'json' };
import { drawPictures } from './pictures.ts';
import { configureProject } from './project.ts';
import { faultsIn } from './settings.ts';

function stop(message: string): never {
  console.error(message);
  process.exit(1);
}

function capacitor(command: 'add' | 'sync'): void {
  const program = createRequire(import.meta.url).resolve('@capacitor/cli/bin/capacitor');
  // away from a terminal it asks no questions and sends no usage data
  const { status, stdout, stderr } = spawnSync(process.execPath, [program, command, 'android'], { encoding: 'utf8' });
  if (status !== 0) stop(`${stdout}${stderr}\nCapacitor could not ${command} the Android project.`);
}

if (Number.parseInt(process.versions.node, 10) < 22)
  stop(`npm run phone needs Node.js 22 or later. This is ${process.version}, which is enough to play and test.`);

const settings = loadEnv('production', '.');
const faults = faultsIn(settings);
if (faults.length > 0) stop(faults.join('\n'));

// not into dist/, which any other build replaces with a game that has no ad units
await build({ logLevel: 'warn', build: { outDir: app.webDir } });
copyFileSync('tools/phone/old-webview.html', `${app.webDir}/${app.server.errorPath}`);
capacitor(existsSync('android') ? 'sync' : 'add');
try {
  configureProject(settings.VITE_AD_APP_ID as string);
} catch (error) {
  stop(`${(error as Error).message}\nMove android/ away and run this again: it is made anew.`);
}
await drawPictures();
console.log('The Android project is in android/. Open it in Android Studio: npx cap open android');
