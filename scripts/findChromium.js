const fs = require('node:fs');
const path = require('node:path');

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

/** The browser that tests and the bench drive: `CHROMIUM`, else the first one on the PATH. */
function findChromium() {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  const onPath = NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return process.env.CHROMIUM || onPath.find((file) => fs.existsSync(file));
}

module.exports = { findChromium };
