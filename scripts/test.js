// Every check of the project. All of them run, so that one run shows all that is wrong, and each is
// silent unless it fails.
// `npm test -- WORD` runs the rules and components that depend on a file with that word in its path, and
// opens the routes of its area as both phones draw them; with `--journeys` also the journeys whose own
// path has it.
const fs = require('node:fs');
const path = require('node:path');
const { root, run, start } = require('./run');

/** They read files instead of importing them, so nothing tells Jest what they depend on. */
const READERS = ['app/boundaries.test.ts', 'api/schema.test.ts'].map(path.normalize);
const JOURNEY = /^e2e.*\.(e2e|walk)\.ts$/;

const report = path.join(root, '.cache', 'jest.json');
const words = process.argv.slice(2).filter((word) => word !== '--journeys');
const isWhole = words.length === 0;
// An older PowerShell script of npm drops the `--` before it, and npm then keeps the option for itself.
const withJourneys =
  isWhole || process.argv.includes('--journeys') || !!process.env.npm_config_journeys;
let passed = 0;
let failed = 0;

function count(isSound) {
  if (isSound) passed++;
  else failed++;
  return isSound;
}

/** Answers in which files there were tests. */
function runTests(name, projects, choice) {
  console.log(`== ${name}`);
  fs.rmSync(report, { force: true });
  // A fresh clone has no such folder, and Jest makes none.
  fs.mkdirSync(path.dirname(report), { recursive: true });
  const isGreen = run('jest', [
    ...['--selectProjects', ...projects],
    ...['--reporters', path.join(__dirname, 'FailuresOnly.js')],
    ...['--passWithNoTests', '--json', '--outputFile', report],
    ...choice,
  ]);

  const counts = fs.existsSync(report) ? JSON.parse(fs.readFileSync(report, 'utf8')) : {};
  const failures = (counts.numFailedTests ?? 0) + (counts.numRuntimeErrorTestSuites ?? 0);
  passed += counts.numPassedTests ?? 0;
  failed += isGreen ? 0 : Math.max(failures, 1);
  return (counts.testResults ?? []).map(({ name }) => path.relative(root, name));
}

/** The project's own scripts whose path has one of the words. */
function findNamedFiles(folder = root) {
  return fs.readdirSync(folder, { withFileTypes: true }).flatMap((entry) => {
    const file = path.join(folder, entry.name);
    if (entry.isDirectory()) {
      return /^\.|^node_modules$|^dist$/.test(entry.name) ? [] : findNamedFiles(file);
    }
    const name = path.relative(root, file).toLowerCase();
    return /\.[jt]sx?$/.test(name) &&
      words.some((word) => name.includes(path.normalize(word.toLowerCase())))
      ? [file]
      : [];
  });
}

/** Of an area, as the walk names its routes. */
function findAreas(files) {
  const areas = files.map((file) => path.relative(root, file).match(/^features.([^/\\]+)/)?.[1]);
  return [...new Set(areas.filter(Boolean))];
}

async function main() {
  const files = isWhole ? [] : findNamedFiles();
  const wanted = files.filter((file) => JOURNEY.test(path.relative(root, file)));
  const hasJourneys = isWhole || wanted.length > 0;
  if (withJourneys && hasJourneys && !run('node', ['scripts/installBrowser.js'])) process.exit(1);

  // Beside the tests, which take longer.
  const checks = [
    ['types', start('tsc')],
    ["types of the app alone, as a browser's", start('tsc', ['-p', 'tsconfig.web.json'])],
    ['format and lint', start('biome', ['ci', '--error-on-warnings', '--colors=off'])],
  ];
  const related = ['--findRelatedTests', ...READERS, ...files];
  const tests = runTests('rules and components', ['rules', 'phone'], isWhole ? [] : related);
  for (const [name, check] of checks) {
    console.log(`== ${name}`);
    const { said, isSound } = await check;
    if (!count(isSound)) console.log(said);
  }

  const areas = findAreas(files);
  if (areas.length > 0) {
    const named = ['--testNamePattern', ` (${areas.join('|')}) `];
    runTests(`routes of ${areas.join(', ')}`, ['android', 'ios'], named);
  }

  let journeys = [];
  if (withJourneys && hasJourneys) {
    console.log('== browser build');
    if (count(run('node', ['scripts/exportApp.js', 'web'], { isQuiet: true }))) {
      const choice = isWhole ? [] : ['--runTestsByPath', ...wanted];
      journeys = runTests('journeys', ['browser', 'android', 'ios'], choice);
    }
  }
  const named = `"${words.join('" or "')}"`;
  if (!isWhole && files.length === 0) {
    console.log(`\nNo file has ${named} in its path.`);
    failed++;
  } else if (withJourneys && !hasJourneys) {
    console.log(
      `\nNo journey has ${named} in its path. They have names of their own, in \`e2e/\`:`,
    );
    console.log(`add one, such as \`npm test -- ${words.join(' ')} toteOrder --journeys\`.`);
    failed++;
  } else if (
    tests.every((file) => READERS.includes(file)) &&
    journeys.length + areas.length === 0
  ) {
    console.log(`\nNo rule's or component's test depends on it: see what \`--journeys\` finds.`);
  }

  console.log(`\n${passed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}

main();
