// Every check of the project. All of them run, so that one run shows all that is wrong.
// `npm test -- WORD` runs only the tests whose path has that word.
const { execFileSync } = require('node:child_process');
const fs = require('node:fs');
const path = require('node:path');
const { exportApp } = require('./exportApp');
const { root, run } = require('./run');

const report = path.join(root, '.cache', 'jest.json');
const words = process.argv.slice(2);
let passed = 0;
let failed = 0;

function check(name, step) {
  console.log(`\n== ${name}`);
  if (step()) return passed++;
  console.log(`== FAILED: ${name}`);
  failed++;
}

function runTests() {
  fs.rmSync(report, { force: true });
  fs.mkdirSync(path.dirname(report), { recursive: true });
  const isGreen = run('jest', ['--json', '--outputFile', report, ...words]);

  const counts = fs.existsSync(report) ? JSON.parse(fs.readFileSync(report, 'utf8')) : {};
  const failures = (counts.numFailedTests ?? 0) + (counts.numRuntimeErrorTestSuites ?? 0);
  passed += counts.numPassedTests ?? 0;
  failed += isGreen ? 0 : Math.max(failures, 1);
}

function includesJourney() {
  const jest = [require.resolve('jest/bin/jest'), '--listTests', ...words];
  return /\.e2e\.ts$/m.test(execFileSync(process.execPath, jest, { cwd: root, encoding: 'utf8' }));
}

const isWhole = words.length === 0;
if (isWhole) {
  check('types, phones', () => run('tsc', []));
  check('types, browser', () => run('tsc', ['-p', 'tsconfig.web.json']));
  check('format and lint', () => run('biome', ['ci', '--error-on-warnings']));
}
if (isWhole || includesJourney()) check('browser build', () => exportApp('web'));
console.log('\n== rules, components and journeys');
runTests();

console.log(`\n${passed} passed, ${failed} failed`);
process.exit(failed ? 1 : 0);
