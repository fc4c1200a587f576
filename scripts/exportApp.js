// node scripts/exportApp.js web|android|ios: builds the app into dist/<platform>.
const path = require('node:path');
const { root, run } = require('./run');
const { splitStart } = require('./splitStart');

/** What Gradle and Xcode call for a release, with the script compiled as they do it afterwards. */
const bundle = (platform, folder) => [
  'export:embed',
  ...['--platform', platform, '--dev', 'false', '--minify', 'false', '--bytecode', 'true'],
  ...['--bundle-output', path.join(folder, 'main.jsbundle'), '--assets-dest', folder],
  // The bundler's cache keeps the settings of the last build. A browser's come from its address.
  '--reset-cache',
];

/** `project` is the folder of the app to build. Answers whether that succeeded. */
function exportApp(platform, project = root) {
  const folder = path.join(project, 'dist', platform);
  if (platform !== 'web') return run('expo', bundle(platform, folder), { cwd: project });

  const hasSucceeded = run('expo', ['export', '-p', platform, '--output-dir', folder], {
    cwd: project,
    env: { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' },
  });
  if (hasSucceeded) splitStart(folder);
  return hasSucceeded;
}

module.exports = { exportApp };

if (require.main === module) process.exit(exportApp(process.argv[2]) ? 0 : 1);
