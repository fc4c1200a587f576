const { spawnSync } = require('node:child_process');
const path = require('node:path');

const root = path.dirname(__dirname);

/**
 * Runs a command of the project or the machine in plain sight; a quiet one shows what it said only
 * when it fails. Answers whether it succeeded.
 */
function run(command, args, { cwd = root, env, isQuiet } = {}) {
  const { status, error, stdout, stderr } = spawnSync(command, args, {
    cwd,
    stdio: isQuiet ? 'pipe' : 'inherit',
    maxBuffer: Number.POSITIVE_INFINITY,
    env: {
      ...process.env,
      PATH: [path.join(root, 'node_modules', '.bin'), process.env.PATH].join(path.delimiter),
      EXPO_OFFLINE: '1',
      EXPO_NO_TELEMETRY: '1',
      // Else the bundler rewrites tsconfig.json.
      EXPO_NO_TYPESCRIPT_SETUP: '1',
      ...env,
    },
  });
  if (isQuiet && status !== 0) console.log(`${stdout}${stderr}`);
  if (error) console.error(error.message);
  return status === 0;
}

module.exports = { root, run };
