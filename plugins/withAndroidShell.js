const fs = require('node:fs');
const path = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAppBuildGradle,
  withDangerousMod,
  withGradleProperties,
  withMainApplication,
} = require('expo/config-plugins');

const SOURCES = path.join(__dirname, 'android');
const PACKAGE = 'cn/mivora/shell';
const START = 'loadReactNative(this)';
const SIGNING = "apply from: '../../plugins/signing.gradle'";
const CALL = 'cn.mivora.shell.setUpShell()';

/** WeChat and Alipay. From Android 11 on an app finds only those that its manifest names. */
const PARTNERS = ['com.tencent.mm', 'com.eg.android.AlipayGphone'];

/** Copies our own sources, and calls them before the script starts. */
function withSources(config) {
  const copied = withDangerousMod(config, [
    'android',
    (config) => {
      const java = path.join(config.modRequest.platformProjectRoot, 'app/src/main/java');
      fs.cpSync(SOURCES, path.join(java, PACKAGE), { recursive: true });
      return config;
    },
  ]);
  return withMainApplication(copied, (config) => {
    const { contents, path: file } = config.modResults;
    if (!contents.includes(START)) throw new Error(`${file} no longer holds ${START}.`);
    if (!contents.includes(CALL)) {
      config.modResults.contents = contents.replace(START, `${CALL}\n    ${START}`);
    }
    return config;
  });
}

const withManifest = (config) =>
  withAndroidManifest(config, (config) => {
    const manifest = config.modResults;
    // Only the developer's menu draws over other apps: the debug build's own manifest asks for that.
    AndroidConfig.Permissions.removePermissions(manifest, [
      'android.permission.SYSTEM_ALERT_WINDOW',
    ]);
    // A change of these would close all that she has open. The app's text ignores the font's size, and
    // the script itself starts anew for another width.
    const { $: activity } = AndroidConfig.Manifest.getMainActivityOrThrow(manifest);
    const handled = activity['android:configChanges'].split('|');
    activity['android:configChanges'] = [...new Set([...handled, 'fontScale', 'density'])].join(
      '|',
    );
    const partners = PARTNERS.map((name) => ({ $: { 'android:name': name } }));
    const [queries] = manifest.manifest.queries;
    manifest.manifest.queries = [{ ...queries, package: partners }];
    return config;
  });

/** The template signs the release with a key that everybody has. */
const withSigning = (config) =>
  withAppBuildGradle(config, (config) => {
    const { contents } = config.modResults;
    if (!contents.includes(SIGNING)) config.modResults.contents = `${contents}\n${SIGNING}\n`;
    return config;
  });

/** The release's lint needs more than the template's half a gigabyte for classes. */
const withMemory = (config) =>
  withGradleProperties(config, (config) => {
    const memory = config.modResults.find(({ key }) => key === 'org.gradle.jvmargs');
    memory.value = '-Xmx4096m -XX:MaxMetaspaceSize=1024m';
    return config;
  });

/** What the app changes in the generated Android project. */
module.exports = (config) =>
  [withSources, withManifest, withSigning, withMemory].reduce((config, add) => add(config), config);
