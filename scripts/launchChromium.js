const fs = require('node:fs');
const path = require('node:path');
const { chromium } = require('playwright-core');

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

function findOnPath(names) {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  const files = names.flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return process.env.CHROMIUM || files.find((file) => fs.existsSync(file));
}

/** `CHROMIUM`, else the first on the PATH, where neither Windows nor a Mac has one. */
const findChromium = () => findOnPath(NAMES);

/** The same engine without a browser's windows, which cost each journey some seconds of CPU. */
const findHeadlessShell = () => findOnPath(['chromium-headless-shell']);

/** Without an `executablePath`, that of `findChromium`, else an installed Chrome or Edge. */
async function launchChromium(options) {
  const executablePath = options?.executablePath ?? findChromium();
  if (executablePath) return chromium.launch({ ...options, executablePath });
  const launch = (channel) => chromium.launch({ ...options, channel });
  return launch('chrome').catch((error) =>
    launch('msedge').catch(() => {
      throw error;
    }),
  );
}

module.exports = { findChromium, findHeadlessShell, launchChromium };
