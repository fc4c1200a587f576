// Generates the native projects in a temporary copy, and checks that our settings and plugins took effect.
const fs = require('node:fs');
const os = require('node:os');
const path = require('node:path');
const { root, run } = require('./run');

const copy = fs.mkdtempSync(path.join(os.tmpdir(), 'native-shell-'));
// What the app's configuration reads.
const sources = [
  'package.json',
  'app.json',
  'app.config.js',
  'plugins',
  'assets',
  'platform',
  'modules',
];
for (const name of sources) {
  fs.cpSync(path.join(root, name), path.join(copy, name), { recursive: true });
}
fs.symlinkSync(path.join(root, 'node_modules'), path.join(copy, 'node_modules'));

const MANIFEST = 'main/AndroidManifest.xml';

const expected = [
  // The scene starts React Native, by this name. A second one wouldn't compile.
  ['ios', 'AppDelegate.swift', 'ExpoAppDelegate, ExpoReactNativeFactoryProvider {'],
  [
    'ios',
    'AppDelegate.swift',
    /^(?!.*let reactNativeFactoryModuleName.*let reactNativeFactoryModuleName)/s,
  ],
  ['ios', 'AppDelegate.swift', '\n  let reactNativeFactoryModuleName = "mivoracn"\n'],
  ['ios', 'Info.plist', '<string>EXExpoAppSceneDelegate<'],
  // Else the stacks can't colour the status bar.
  ['ios', 'Info.plist', /<key>UIViewControllerBasedStatusBarAppearance<.key>\s*<true/],
  // Screens turn to whatever stands here, an iPad's too.
  [
    'ios',
    'Info.plist',
    /Orientations<.key>\s*<array>\s*<string>UIInterfaceOrientationPortrait<.string>\s*<.array>/,
  ],
  ['ios', 'Info.plist', /^(?!.*Orientations~ipad)/s],
  // Apple's question about encryption.
  ['ios', 'Info.plist', /<key>ITSAppUsesNonExemptEncryption<.key>\s*<false/],
  ['ios', 'Podfile.properties.json', '"EXPO_USE_PRECOMPILED_MODULES": "false"'],
  // The classes that `modules/shell` tells not to be reused. Once one says so itself, that can go.
  ...[
    ['lottie-react-native/ios', 'LottieAnimationViewComponentView'],
    ['react-native/React/Fabric', 'RCTTextInputComponentView'],
  ].map(([folder, name]) => [
    `node_modules/${folder}`,
    `${name}.mm`,
    new RegExp(`^(?!.*shouldBeRecycled).*@implementation ${name}`, 's'),
  ]),
  // What it answers in others' place. Once nobody asks any more, that can go.
  [
    'node_modules/expo-image-picker/ios',
    'MediaHandler.swift',
    // A live photo that says no is a picture like any other.
    /itemProvider.canLoadObject\(ofClass: PHLivePhoto[^}]*}\s*if itemProvider.hasItem[^}]*handleImage/,
  ],
  [
    'node_modules/expo-image/ios',
    'ImageView.swift',
    /\spendingOperation: SDWebImageCombinedOperation[?]\s.*\scompleted: imageLoadCompleted[(]/s,
  ],
  [
    'node_modules/expo-modules-core/ios',
    'ExpoFabricView.swift',
    /shouldBeRecycled[^}]*return false/,
  ],
  [
    'node_modules/react-native/React/Fabric',
    'RCTComponentViewRegistry.mm',
    /!componentViewDescriptor.shouldBeRecycled\) {\s*\[componentViewDescriptor.view invalidate]/,
  ],
  ['node_modules/expo-modules-core/ios', 'Utilities.swift', 'UIApplication.shared.keyWindow'],
  ['ios', 'ExpoModulesProvider.swift', 'module: ShellModule.self'],
  ['ios', 'Mivora.entitlements', '<key>aps-environment</key>'],
  ['ios', 'Info.plist', /<key>CFBundleVersion<.key>\s*<string>7</],
  // The store refuses code that refers to one of these without a reason, also where nothing calls it.
  ...[
    'Camera',
    'FaceID',
    'LocationAlwaysAndWhenInUse',
    'LocationWhenInUse',
    'Microphone',
    'PhotoLibrary',
    'PhotoLibraryAdd',
  ].map((resource) => ['ios', 'Info.plist', `<key>NS${resource}UsageDescription<`]),

  ['android', 'build.gradle', /versionCode 7\s/],
  ['android', 'build.gradle', "apply from: '../../plugins/signing.gradle'"],
  ['android', 'gradle.properties', /^org.gradle.jvmargs=-Xmx4096m -XX:MaxMetaspaceSize=1024m$/m],
  ['android', 'gradle.properties', /^reactNativeArchitectures=armeabi-v7a,arm64-v8a$/m],
  ['android', 'MainActivity.kt', 'getMainComponentName(): String = "mivoracn"'],
  [
    'android',
    'MainApplication.kt',
    /shell.setUpShell\(\)\n {4}loadReactNative\(this\)\n {4}cn.mivora.shell.setToolkitFlags\(\)\n/,
  ],
  [
    'android',
    'MainApplication.kt',
    'packages.apply {\n          add(cn.mivora.shell.ShellPackage())',
  ],
  ['android', 'MainActivity.kt', 'class MainActivity : cn.mivora.shell.ShellActivity() {'],
  // Our class takes the launch picture's animation away again.
  ['android', 'MainActivity.kt', /registerOnActivity\(this\)\s.*\ssuper.onCreate\(null\)/s],
  // What `FilmsModule.kt` stands on: the script calls it by this name, and while a film plays one listener
  // alone asks Android for the small window, as it registers once. With Expo 58 all of that can go.
  ['platform/views', 'VideoPlayer.tsx', 'NativeModules.MivoraFilms?.neverShrink()'],
  [
    'android',
    'cn/mivora/shell/FilmsModule.kt',
    /FILMS = "MivoraFilms".*Synchronous\w+ = true\)\s+fun neverShrink.*unregisterListener\(VideoManager.pic/s,
  ],
  [
    'android',
    'cn/mivora/shell/ShellPackage.kt',
    /FILMS -> FilmsModule.*listOf\(CONSTANTS, FILMS\).*isTurboModule = name == CONSTANTS/s,
  ],
  ...[
    [
      'managers/VideoManager.kt',
      /^(?!.*pictureInPicture\.on).*pictureInPicture = PictureInPictureManager\(appContext\)/s,
    ],
    [
      'managers/PictureInPictureManager.kt',
      /^(?!.*registerListener\(this.*registerListener\(this).*init \{\s+VideoManager.registerListener/s,
    ],
    ['VideoView.kt', /^(?!.*(applyPiPParams|PictureInPictureManager|pictureInPicture\.on))/s],
    ['utils/PictureInPictureUtils.kt', /VERSION_CODES.S\) {\s+paramsBuilder.setAutoEnterEnabled\(/],
  ].map(([file, text]) => ['node_modules/expo-video/android', `video/${file}`, text]),
  ['android', 'cn/mivora/shell/ShellActivity.kt', 'class ShellActivity : ReactActivity()'],
  ['android', MANIFEST, 'android:allowBackup="false"'],
  ['android', MANIFEST, /<queries>.*<package android:name="com.tencent.mm"\/>.*<.queries>/s],
  ['android', MANIFEST, /configChanges="[^"]*fontScale[|]density[^"]*locale/],
  // The icon opens the small activity, everything else the app's own.
  [
    'android',
    MANIFEST,
    /^((?!category.LAUNCHER).)*cn.mivora.shell.LauncherActivity.*category.LAUNCHER/s,
  ],
  ['android', MANIFEST, 'EmojiCompatInitializer" tools:node="remove"'],
  ['android', MANIFEST, /RESTRICTED_RESIZABILITY" android:value="true"/],
  ...['forceDarkAllowed', 'useBoundsForWidth'].map((name) => [
    'android',
    'styles.xml',
    new RegExp(`"AppTheme"((?!</style>).)*:${name}"[^>]*>false<`, 's'),
  ]),
  ...[
    'ACCESS_FINE_LOCATION',
    'CAMERA',
    'READ_EXTERNAL_STORAGE',
    'READ_MEDIA_VISUAL_USER_SELECTED',
    'RECORD_AUDIO',
  ].map((permission) => ['android', MANIFEST, `${permission}" tools:node="remove"`]),
  ['android', MANIFEST, /^(?!.*SYSTEM_ALERT_WINDOW)/s],
];

function isThere([folder, file, text]) {
  const found = fs
    .readdirSync(path.join(copy, folder), { recursive: true })
    .filter((name) => `/${name}`.endsWith(`/${file}`))
    .some((name) => {
      const content = fs.readFileSync(path.join(copy, folder, name), 'utf8');
      return text instanceof RegExp ? text.test(content) : content.includes(text);
    });
  if (!found) console.error(`${folder}: ${file} lacks ${text}`);
  return found;
}

const inCopy = { cwd: copy, env: { CI: '1', BUILD_NUMBER: '7' } };
// What an installation of the pods writes.
const list = [
  'generate-modules-provider',
  '--packages=shell',
  '--target=ios/ExpoModulesProvider.swift',
];

const isSoundAfter = (...options) =>
  run('expo', ['prebuild', '--no-install', ...options], inCopy) &&
  run('expo-modules-autolinking', list, inCopy) &&
  expected.filter(isThere).length === expected.length;

// A second run finds what the first has written.
const isSound = isSoundAfter() && isSoundAfter('--no-clean');

fs.rmSync(copy, { recursive: true });
process.exit(isSound ? 0 : 1);
