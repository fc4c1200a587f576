// Installs the packages, unless those of this very lock file are installed already.
const { spawnSync } = require('node:child_process');
const fs = require('node:fs');
const path = require('node:path');

const root = path.dirname(__dirname);

const packagesIn = (lock) => JSON.parse(fs.readFileSync(path.join(root, lock), 'utf8')).packages;

function areInstalled() {
  try {
    // What npm has installed, it notes in a lock file of the same kind.
    const installed = packagesIn('node_modules/.package-lock.json');
    const { '': app, ...needed } = packagesIn('package-lock.json');
    return Object.entries(needed).every(([place, { version, optional }]) =>
      installed[place] ? installed[place].version === version : optional,
    );
  } catch {
    // Nothing is installed yet, or a file was left half written: npm mends it, or says what is wrong.
    return false;
  }
}

if (!areInstalled()) {
  // By a shell, which finds npm on every system, also for who starts this with yarn or bun. What npm's
  // settings leave out is needed too.
  const command = 'npm ci --include=dev --include=optional --include=peer --no-legacy-peer-deps';
  process.exit(spawnSync(command, { cwd: root, shell: true, stdio: 'inherit' }).status ?? 1);
}
