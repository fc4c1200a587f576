const fs = require('node:fs');
const path = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAndroidStyles,
  withAppBuildGradle,
  withDangerousMod,
  withGradleProperties,
  withMainActivity,
  withMainApplication,
} = require('expo/config-plugins');

const SOURCES = path.join(__dirname, 'android');
const PACKAGE = 'cn.mivora.shell';
const SIGNING = "apply from: '../../plugins/signing.gradle'";
const LAUNCHER = 'android.intent.category.LAUNCHER';

/**
 * A change of these, as by a Bluetooth remote, another language or bold text, would close all that she has
 * open. The app's text ignores the font's size, and the script itself starts anew for another width.
 */
const HANDLED =
  'fontScale|density|navigation|touchscreen|locale|layoutDirection|fontWeightAdjustment|colorMode';

/** WeChat and Alipay. From Android 11 on an app finds only those that its manifest names. */
const PARTNERS = ['com.tencent.mm', 'com.eg.android.AlipayGphone'];

/** For a generated source file: has `wanted` stand in place of `generated`. */
const write = (generated, wanted) => (config) => {
  const { contents, path: file } = config.modResults;
  if (contents.includes(wanted)) return config;
  if (!contents.includes(generated)) throw new Error(`${file} no longer holds ${generated}.`);
  config.modResults.contents = contents.replace(generated, wanted);
  return config;
};

/** An element of the manifest or the like, and a list with it in place of an earlier one of its name. */
const named = (name, attributes) => ({ $: { 'android:name': name, ...attributes } });
const put = (list = [], item) => [
  ...list.filter(({ $ }) => $['android:name'] !== item.$['android:name']),
  item,
];

const withSources = (config) =>
  withDangerousMod(config, [
    'android',
    (config) => {
      const java = path.join(config.modRequest.platformProjectRoot, 'app/src/main/java');
      fs.cpSync(SOURCES, path.join(java, ...PACKAGE.split('.')), { recursive: true });
      return config;
    },
  ]);

const withSetUp = (config) => {
  const START = 'loadReactNative(this)';
  const started = `${PACKAGE}.setUpShell()\n    ${START}\n    ${PACKAGE}.setToolkitFlags()`;
  return withMainApplication(config, write(START, started));
};

const withPackage = (config) => {
  const LIST = 'PackageList(this).packages.apply {';
  const added = `${LIST}\n          add(${PACKAGE}.ShellPackage())`;
  return withMainApplication(config, write(LIST, added));
};

const withActivity = (config) => {
  const CLASS = 'class MainActivity : ';
  return withMainActivity(
    config,
    write(`${CLASS}ReactActivity()`, `${CLASS}${PACKAGE}.ShellActivity()`),
  );
};

const withManifest = (config) =>
  withAndroidManifest(config, (config) => {
    const manifest = AndroidConfig.Manifest.ensureToolsAvailable(config.modResults);
    // Only the developer's menu draws over other apps: the debug build's own manifest asks for that.
    AndroidConfig.Permissions.removePermissions(manifest, [
      'android.permission.SYSTEM_ALERT_WINDOW',
    ]);
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(manifest);
    const main = AndroidConfig.Manifest.getMainActivityOrThrow(manifest);
    const handled = `${main.$['android:configChanges']}|${HANDLED}`.split('|');
    main.$['android:configChanges'] = [...new Set(handled)].join('|');

    main['intent-filter'] = main['intent-filter'].filter(
      ({ category = [] }) => !category.some(({ $ }) => $['android:name'] === LAUNCHER),
    );
    application.activity = put(application.activity, {
      ...named(`${PACKAGE}.LauncherActivity`, {
        'android:theme': '@style/Theme.App.SplashScreen',
        'android:screenOrientation': 'portrait',
        'android:exported': 'true',
      }),
      'intent-filter': [
        { action: [named('android.intent.action.MAIN')], category: [named(LAUNCHER)] },
      ],
    });

    // As soon as the app starts, this library looks among her other apps for one with emojis.
    const emojis = named('androidx.emoji2.text.EmojiCompatInitializer', { 'tools:node': 'remove' });
    application.provider = put(application.provider, {
      ...named('androidx.startup.InitializationProvider'),
      'meta-data': [emojis],
    });

    // Else a tablet held sideways shows the app as wide as itself, and all of it far too large.
    const upright = 'android.window.PROPERTY_COMPAT_ALLOW_RESTRICTED_RESIZABILITY';
    application.property = put(application.property, named(upright, { 'android:value': 'true' }));

    const [queries] = manifest.manifest.queries;
    const partners = PARTNERS.map((name) => named(name)).reduce(put, queries.package);
    manifest.manifest.queries = [{ ...queries, package: partners }];
    return config;
  });

/** What the app refuses of the system's, each with the version that began with it. */
const REFUSED = [
  // Xiaomi's dark mode recolours every app that doesn't refuse.
  ['forceDarkAllowed', '29'],
  // The system would draw text by wider letters than the toolkit has measured, and drop its last word.
  ['useBoundsForWidth', '35'],
];

const withOwnLooks = (config) =>
  withAndroidStyles(config, (config) => {
    const parent = AndroidConfig.Styles.getAppThemeGroup();
    for (const [name, targetApi] of REFUSED) {
      const item = { add: true, parent, name: `android:${name}`, value: 'false', targetApi };
      config.modResults = AndroidConfig.Styles.assignStylesValue(config.modResults, item);
    }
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
  [
    withSources,
    withSetUp,
    withPackage,
    withActivity,
    withManifest,
    withOwnLooks,
    withSigning,
    withMemory,
  ].reduce((config, add) => add(config), config);
