const fs = require('node:fs');
const path = require('node:path');

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

function findOnPath(names) {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  const files = names.flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return process.env.CHROMIUM || files.find((file) => fs.existsSync(file));
}

/** The browser that the bench and the drawing scripts drive: `CHROMIUM`, else the first on the PATH. */
const findChromium = () => findOnPath(NAMES);

/** The same engine without a browser's windows, which cost each journey some seconds of CPU. */
const findHeadlessShell = () => findOnPath(['chromium-headless-shell']);

module.exports = { findChromium, findHeadlessShell };
