// Installs the packages, unless those of this very lock file are installed already.
const { spawnSync } = require('node:child_process');
const fs = require('node:fs');
const path = require('node:path');

const root = path.dirname(__dirname);

function packagesIn(lock) {
  const file = path.join(root, lock);
  return fs.existsSync(file) ? JSON.parse(fs.readFileSync(file, 'utf8')).packages : {};
}

// What npm has installed, it notes in a lock file of the same kind.
const installed = packagesIn('node_modules/.package-lock.json');
const { '': app, ...needed } = packagesIn('package-lock.json');
const isThere = ([place, { version, optional }]) =>
  installed[place] ? installed[place].version === version : optional;

if (!Object.entries(needed).every(isThere)) {
  // By a shell, which finds npm on every system, also for who starts this with yarn or bun. What npm's
  // settings leave out is needed too.
  const how = { cwd: root, shell: true, stdio: 'inherit' };
  process.exit(spawnSync('npm ci --include=dev --no-legacy-peer-deps', how).status ?? 1);
}
