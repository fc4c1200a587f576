const { spawn, spawnSync } = require('node:child_process');
const path = require('node:path');

const root = path.dirname(__dirname);

/** Each tool's own script, for Node to start: Windows starts none, and its shell would read a `|`. */
const SCRIPTS = {
  biome: '@biomejs/biome/bin/biome',
  expo: 'expo/bin/cli',
  'expo-modules-autolinking': 'expo/bin/autolinking',
  'gql-tada': 'gql.tada/bin/cli.js',
  jest: 'jest/bin/jest.js',
  tsc: 'typescript/bin/tsc',
};

const argsFor = (tool, args) =>
  tool === 'node' ? args : [path.resolve(root, 'node_modules', SCRIPTS[tool]), ...args];

const optionsFor = ({ cwd = root, env } = {}) => ({
  cwd,
  env: {
    ...process.env,
    // Each tool has one of its own, unless the shell sets it.
    NODE_ENV: undefined,
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    // Else the bundler rewrites tsconfig.json.
    EXPO_NO_TYPESCRIPT_SETUP: '1',
    ...env,
  },
});

/**
 * Runs a tool in plain sight; a quiet one shows what it said only when it fails. Answers whether it
 * succeeded.
 */
function run(tool, args, { isQuiet, ...where } = {}) {
  const { status, error, stdout, stderr } = spawnSync(process.execPath, argsFor(tool, args), {
    ...optionsFor(where),
    stdio: isQuiet ? 'pipe' : 'inherit',
    maxBuffer: Number.POSITIVE_INFINITY,
  });
  if (isQuiet && status !== 0) console.log(`${stdout}${stderr}`);
  if (error) console.error(error.message);
  return status === 0;
}

/** Lets a tool run beside others. Answers what it said, and whether it succeeded. */
function start(tool, args = []) {
  return new Promise((resolve) => {
    let said = '';
    const child = spawn(process.execPath, argsFor(tool, args), {
      ...optionsFor(),
      stdio: ['ignore', 'pipe', 'pipe'],
    });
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
