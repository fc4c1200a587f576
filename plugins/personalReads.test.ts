/*
 * Searches the Android sources of the installed packages for text that points to reading personal
 * data, and compares the files it finds with a list of known ones. The test fails both ways: on a
 * match that isn't listed, and on an entry that no longer matches. As it compares plain text, a
 * mention in a code comment counts too.
 */
import fs from 'node:fs';
import path from 'node:path';

/** What a store takes for reading about her: ids, names, the clipboard, other apps, where she is. */
const READS =
  /ANDROID_ID|Build\.SERIAL|getSerial\(|bluetooth_name|\.DEVICE_NAME|[^t]PrimaryClip|\bprimaryClip|TELEPHONY_SERVICE|WIFI_SERVICE|BLUETOOTH_SERVICE|BluetoothAdapter|NetworkInterface|[iI]nstalled(?:Packages|Applications)|queryIntentActivities|[rR]unning(?:AppProcesses|Services)|getRunningTasks|SENSOR_SERVICE|LOCATION_SERVICE|AccountManager|AdvertisingId/;

/** Nothing of hers is read before she has agreed, so each place says here why it isn't. */
const KNOWN = {
  'react-native: AndroidInfoModule.kt': 'ShellPackage.kt takes its place',
  'react-native: ClipboardModule.kt': 'when she copies something',
  'react-native: DevServerHelper.kt': 'no part of a release',
  'react-native: DevSupportManagerBase.kt': 'no part of a release',
  'expo-network: NetworkModule.kt': "only for the phone's address, which nobody asks for",
  '@react-native-community/geolocation: AndroidLocationManager.java': 'when she looks for her city',
  '@react-native-community/geolocation: PlayServicesLocationManager.java': 'the same',
};

const MODULES = path.join(__dirname, '../node_modules');

const packages = fs
  .readdirSync(MODULES)
  .flatMap((name) =>
    name.startsWith('@')
      ? fs.readdirSync(path.join(MODULES, name)).map((inner) => `${name}/${inner}`)
      : name,
  );

test('no package reads about her phone without our knowing when', () => {
  const found = new Set<string>();
  for (const name of packages) {
    for (const sources of ['android/src/main', 'ReactAndroid/src/main/java']) {
      const folder = path.join(MODULES, name, sources);
      if (!fs.existsSync(folder)) continue;
      for (const file of fs.readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
        if (!/\.(kt|java)$/.test(file)) continue;
        const reads = READS.test(fs.readFileSync(path.join(folder, file), 'utf8'));
        // The key holds no folders, so files of one name within a package share a single entry in
        // `KNOWN`.
        if (reads) found.add(`${name}: ${path.basename(file)}`);
      }
    }
  }
  expect([...found].sort()).toEqual(Object.keys(KNOWN).sort());
});
