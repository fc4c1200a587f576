// Installs Chromium and a Chinese font where they are missing, or says how to.
const { spawnSync } = require('node:child_process');
const { findChromium } = require('./findChromium');
const { run } = require('./run');

const fonts = spawnSync('fc-list', [':lang=zh-cn'], { encoding: 'utf8' });
const lacksFont = process.platform === 'linux' && !fonts.stdout?.trim();
const missing = [!findChromium() && 'chromium', lacksFont && 'fonts-noto-cjk'].filter(Boolean);

if (missing.length > 0) {
  const env = { DEBIAN_FRONTEND: 'noninteractive' };
  const isInstalled =
    process.getuid?.() === 0 &&
    run('apt-get', ['update', '-qq']) &&
    run('apt-get', ['install', '-y', '-qq', '--no-install-recommends', ...missing], { env });

  if (!isInstalled) {
    console.error(`The browser tests need ${missing.join(' and ')}.`);
    console.error(`On Debian: sudo apt-get install ${missing.join(' ')}`);
    console.error('A Chrome or Chromium that is not on the PATH can be named in CHROMIUM.');
    process.exit(1);
  }
}
