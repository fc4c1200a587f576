// Every check of the project, the quick ones first. All of them run, so that one run shows all that
// is wrong, and each is silent unless it fails.
// `npm test -- WORD` runs the types and the rules and components whose path has that word, with
// `--journeys` the journeys too.
const fs = require('node:fs');
const path = require('node:path');
const { root, run } = require('./run');

const report = path.join(root, '.cache', 'jest.json');
const words = process.argv.slice(2).filter((word) => word !== '--journeys');
const isWhole = words.length === 0;
const withJourneys = isWhole || process.argv.includes('--journeys');
let testsRun = 0;
let passed = 0;
let failed = 0;

function check(name, command, ...args) {
  console.log(`== ${name}`);
  const isSound = run(command, args, { isQuiet: true });
  if (isSound) passed++;
  else failed++;
  return isSound;
}

function runTests(name, ...projects) {
  console.log(`== ${name}`);
  fs.rmSync(report, { force: true });
  // A fresh clone has no such folder, and Jest makes none.
  fs.mkdirSync(path.dirname(report), { recursive: true });
  const isGreen = run('jest', [
    ...['--selectProjects', ...projects],
    ...['--reporters', path.join(__dirname, 'FailuresOnly.js')],
    ...['--passWithNoTests', '--json', '--outputFile', report],
    // A single file runs in Jest's own process, which would wait for the app's last timers.
    '--forceExit',
    ...words,
  ]);

  const counts = fs.existsSync(report) ? JSON.parse(fs.readFileSync(report, 'utf8')) : {};
  const failures = (counts.numFailedTests ?? 0) + (counts.numRuntimeErrorTestSuites ?? 0);
  testsRun += counts.numTotalTests ?? 0;
  passed += counts.numPassedTests ?? 0;
  failed += isGreen ? 0 : Math.max(failures, 1);
}

if (withJourneys && !run('node', ['scripts/installBrowser.js'])) process.exit(1);

runTests('rules and components', 'rules', 'phone');
check('types, phones', 'tsc');
check('types, browser', 'tsc', '-p', 'tsconfig.web.json');
if (isWhole) check('format and lint', 'biome', 'ci', '--error-on-warnings');
if (withJourneys && check('browser build', 'node', 'scripts/exportApp.js', 'web')) {
  runTests('journeys', 'browser', 'android', 'ios');
}
if (testsRun === 0) {
  console.log(`No test ran${withJourneys ? '' : '; with --journeys the journeys do'}.`);
  failed++;
}

console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
