// node scripts/exportApp.js web|android|ios: builds the app into dist/<platform>.
const path = require('node:path');
const { root, run } = require('./run');
const { splitStart } = require('./splitStart');

/** `project` is the folder of the app to build. Answers whether that succeeded. */
function exportApp(platform, project = root) {
  const folder = path.join(project, 'dist', platform);
  const args = ['export', '-p', platform, '--output-dir', folder];
  // The bundler's cache keeps the settings of the last build. A browser's come from its address.
  if (platform !== 'web') args.push('--clear');

  const hasSucceeded = run('expo', args, {
    cwd: project,
    env: { EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH: '1', EXPO_UNSTABLE_TREE_SHAKING: '1' },
  });
  if (hasSucceeded && platform === 'web') splitStart(folder);
  return hasSucceeded;
}

module.exports = { exportApp };

if (require.main === module) process.exit(exportApp(process.argv[2]) ? 0 : 1);
