// Installs the packages, unless those of this very lock file are installed already. npm calls it after
// each installation, with `--done`, to note for which one that was.
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');
const { root, run } = require('./run');

const packages = path.join(root, 'node_modules');
const stamp = path.join(packages, '.installed-lock');
const lock = createHash('sha256')
  .update(fs.readFileSync(path.join(root, 'package-lock.json')))
  .digest('hex');

function note() {
  // An installation may leave out what only the checks need.
  if (fs.existsSync(path.join(packages, 'jest'))) fs.writeFileSync(stamp, lock);
}

if (process.argv.includes('--done')) {
  note();
} else if (!fs.existsSync(stamp) || fs.readFileSync(stamp, 'utf8') !== lock) {
  if (!run('npm', ['ci', '--include=dev'])) process.exit(1);
  // Also where npm runs no scripts.
  note();
}
