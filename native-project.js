// What app.json can't say of the Android and iOS projects.
const { writeFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withDangerousMod,
  withPlugins,
  withStringsXml,
} = require('expo/config-plugins');

/** Tablets stay in landscape: Android 16 ignores that on large screens, unless an app insists. */
const insistOnOrientation = (config) =>
  withAndroidManifest(config, (project) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(project.modResults);
    const name = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    application.property = [{ $: { 'android:name': name, 'android:value': 'true' } }];
    return project;
  });

const quote = (value) => ["'", '"', '`'].find((mark) => !value.includes(mark)) ?? '';

function settings() {
  const own = Object.entries(process.env).filter(([name]) => /^EXPO_(PUBLIC_|NO_TELEMETRY$)/.test(name));
  return own.map(([name, value]) => `${name}=${quote(value)}${value.replaceAll('$', '\\$')}${quote(value)}\n`);
}

/** Gradle and Xcode bundle the app later, without the settings of this moment: Expo finds them in .env then. */
const keepSettings = (config, platform) =>
  withDangerousMod(config, [
    platform,
    (project) => {
      writeFileSync(join(project.modRequest.projectRoot, '.env'), settings().join(''));
      return project;
    },
  ]);

const { EXPO_PUBLIC_WEB_URL: webUrl, EXPO_PUBLIC_BACKEND_URL: backendUrl = '' } = process.env;

/** The only web pages that may use the camera and the microphone: the backend's own. `patch-kits.js` asks for it. */
const nameRecordingPages = (config) =>
  withStringsXml(config, (project) => {
    const pages = webUrl || backendUrl.replace(/\bapi\b/, 'app');
    const origin = URL.canParse(pages) ? new URL(pages).origin : '';
    const item = { $: { name: 'recording_web_origin', translatable: 'false' }, _: origin };
    project.modResults = AndroidConfig.Strings.setStringItem([item], project.modResults);
    return project;
  });

module.exports = (config) =>
  withPlugins(config, [insistOnOrientation, nameRecordingPages, [keepSettings, 'android'], [keepSettings, 'ios']]);
