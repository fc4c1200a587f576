// Generates the native projects in a temporary copy, and checks that our settings and plugins took effect.
const fs = require('node:fs');
const os = require('node:os');
const path = require('node:path');
const { root, run } = require('./run');

const copy = fs.mkdtempSync(path.join(os.tmpdir(), 'native-shell-'));
// What the app's configuration reads.
const sources = ['package.json', 'app.json', 'app.config.js', 'plugins', 'assets', 'platform'];
for (const name of sources) {
  fs.cpSync(path.join(root, name), path.join(copy, name), { recursive: true });
}
fs.symlinkSync(path.join(root, 'node_modules'), path.join(copy, 'node_modules'));

const expected = [
  ['ios', 'AppDelegate.swift', 'withModuleName: "mivoracn"'],
  ['android', 'MainActivity.kt', 'getMainComponentName(): String = "mivoracn"'],
  ['android', 'MainApplication.kt', 'cn.mivora.network.sendBodiesOnce()'],
  ['android', 'SentOnce.kt', 'package cn.mivora.network'],
  ['android', 'AndroidManifest.xml', 'android:allowBackup="false"'],
  ['android', 'AndroidManifest.xml', 'ACCESS_FINE_LOCATION" tools:node="remove"'],
];

function isThere([folder, file, text]) {
  const found = fs
    .readdirSync(path.join(copy, folder), { recursive: true })
    .filter((name) => path.basename(name) === file)
    .some((name) => fs.readFileSync(path.join(copy, folder, name), 'utf8').includes(text));
  if (!found) console.error(`${folder}: ${file} lacks ${text}`);
  return found;
}

const isSound =
  run('expo', ['prebuild', '--no-install'], { cwd: copy, env: { CI: '1' } }) &&
  expected.filter(isThere).length === expected.length;

fs.rmSync(copy, { recursive: true });
process.exit(isSound ? 0 : 1);
