// Installs Chromium and a Chinese font where they are missing, or says how to.
const { spawnSync } = require('node:child_process');
const { findChromium, findHeadlessShell } = require('./findChromium');
const { run } = require('./run');

const fonts = spawnSync('fc-list', [':lang=zh-cn'], { encoding: 'utf8' });
const lacksFont = process.platform === 'linux' && !fonts.stdout?.trim();
const missing = [!findChromium() && 'chromium', lacksFont && 'fonts-noto-cjk'].filter(Boolean);

const env = { DEBIAN_FRONTEND: 'noninteractive' };
const install = (packages) =>
  process.getuid?.() === 0 &&
  run('apt-get', ['update', '-qq']) &&
  run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', ...packages], { env });

if (missing.length > 0 && !install(missing)) {
  console.error(`The browser tests need ${missing.join(' and ')}.`);
  console.error(`On Debian: sudo apt-get install ${missing.join(' ')}`);
  console.error('A Chrome or Chromium that is not on the PATH can be named in CHROMIUM.');
  process.exit(1);
}

// The journeys are quicker with it, and do without.
if (!findHeadlessShell()) install(['chromium-headless-shell']);
