// Installs the packages, unless those of this very lock file are installed already.
const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');
const { root, run } = require('./run');

const stamp = path.join(root, 'node_modules', '.installed-lock');
const lock = createHash('sha256')
  .update(fs.readFileSync(path.join(root, 'package-lock.json')))
  .digest('hex');

if (!fs.existsSync(stamp) || fs.readFileSync(stamp, 'utf8') !== lock) {
  if (!run('npm', ['ci', '--include=dev'])) process.exit(1);
  fs.writeFileSync(stamp, lock);
}
