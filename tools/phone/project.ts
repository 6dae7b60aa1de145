/** Turns Capacitor's blank Android project into ours. Every edit can be repeated, and leaves the rest of its file alone. */
import { readFileSync, writeFileSync } from 'node:fs';
import app from '../../capacitor.config.json' with { type: 'json' };
import game from '../../package.json' with { type: 'json' };

const buildFile = 'android/app/build.gradle';
const main = 'android/app/src/main';
export const resources = `${main}/res`;
export const iconBackground = '#bfe8ff';

/** Throws where a pattern isn't found, as after an update of Capacitor: a setting must not get lost unnoticed. */
function edit(file: string, ...replacements: [RegExp, string][]): void {
  let text = readFileSync(file, 'utf8');
  for (const [pattern, replacement] of replacements) {
    if (!pattern.test(text)) throw new Error(`${file} has nothing like ${pattern}.`);
    text = text.replace(pattern, replacement);
  }
  writeFileSync(file, text);
}

/** An edit that adds something, left out if the file already has its name. */
function addOnce(file: string, name: string, anchor: RegExp, replacement: string): void {
  if (!readFileSync(file, 'utf8').includes(name)) edit(file, [anchor, replacement]);
}

function editManifest(): void {
  const file = `${main}/AndroidManifest.xml`;
  const adAppIdKey = 'com.google.android.gms.ads.APPLICATION_ID';
  const metaData = `<meta-data android:name="${adAppIdKey}" android:value="@string/ad_app_id" />`;
  addOnce(file, adAppIdKey, /<\/application>/, `    ${metaData}\n    $&`);
  addOnce(file, 'android:screenOrientation', /<activity\b/, '$&\n            android:screenOrientation="sensorLandscape"');
  // on large screens, newer systems let only games keep their orientation
  addOnce(file, 'android:appCategory', /<application\b/, '$&\n        android:appCategory="game"');
  // the ad library asks for the advertising id, and the store refuses an app for children that does
  addOnce(file, 'xmlns:tools', /<manifest\b/, '$& xmlns:tools="http://schemas.android.com/tools"');
  const adId = 'com.google.android.gms.permission.AD_ID';
  addOnce(file, adId, /<\/manifest>/, `    <uses-permission android:name="${adId}" tools:node="remove" />\n$&`);
}

function editResources(adAppId: string): void {
  const name = app.appName.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replace(/['"]/g, '\\$&');
  const strings = `${resources}/values/strings.xml`;
  addOnce(strings, '"ad_app_id"', /<\/resources>/, '    <string name="ad_app_id"></string>\n$&');
  edit(
    strings,
    [/(?<="(app_name|title_activity_main)">)[^<]*/g, name.replaceAll('$', '$$$$')],
    [/(?<="ad_app_id">)[^<]*/, adAppId],
  );
  edit(`${resources}/values/ic_launcher_background.xml`, [/#\w{6}/, iconBackground]);
  const splash = `
        <item name="windowSplashScreenBackground">${app.backgroundColor}</item>
        <item name="windowSplashScreenAnimatedIcon">@drawable/splash</item>
    `;
  edit(`${resources}/values/styles.xml`, [/(?<=parent="Theme\.SplashScreen">).*?(?=<\/style>)/s, splash]);
}

/** A store takes each version code only once, so it follows the version in package.json. */
function editVersions(): void {
  const [major = 0, minor = 0, patch = 0] = game.version.split('.').map((part) => Number.parseInt(part, 10));
  edit(
    buildFile,
    [/versionCode \d+/, `versionCode ${major * 1_000_000 + minor * 1000 + patch}`],
    [/versionName "[^"]*"/, `versionName "${game.version}"`],
  );
}

export function configureProject(adAppId: string): void {
  if (!readFileSync(buildFile, 'utf8').includes(`"${app.appId}"`))
    throw new Error(`android/ was not made for the app id ${app.appId}.`);
  const activity = readFileSync('tools/phone/MainActivity.java', 'utf8').replace('package app;', `package ${app.appId};`);
  writeFileSync(`${main}/java/${app.appId.replaceAll('.', '/')}/MainActivity.java`, activity);
  editManifest();
  editResources(adAppId);
  editVersions();
}
