const { spawn, spawnSync } = require('node:child_process');
const path = require('node:path');

const root = path.dirname(__dirname);

/** For a command of the project or the machine. */
const optionsFor = ({ cwd = root, env } = {}) => ({
  cwd,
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

/**
 * Runs a command in plain sight; a quiet one shows what it said only when it fails. Answers whether it
 * succeeded.
 */
function run(command, args, { isQuiet, ...where } = {}) {
  const { status, error, stdout, stderr } = spawnSync(command, args, {
    ...optionsFor(where),
    stdio: isQuiet ? 'pipe' : 'inherit',
    maxBuffer: Number.POSITIVE_INFINITY,
  });
  if (isQuiet && status !== 0) console.log(`${stdout}${stderr}`);
  if (error) console.error(error.message);
  return status === 0;
}

/** Lets a command run beside others. Answers what it said, and whether it succeeded. */
function start(command, args = []) {
  return new Promise((resolve) => {
    let said = '';
    const child = spawn(command, args, { ...optionsFor(), stdio: ['ignore', 'pipe', 'pipe'] });
    for (const stream of [child.stdout, child.stderr]) {
      stream.setEncoding('utf8').on('data', (text) => {
        said += text;
      });
    }
    child.on('error', ({ message }) => resolve({ said: message, isSound: false }));
    child.on('close', (status) => resolve({ said, isSound: status === 0 }));
  });
}

module.exports = { root, run, start };
