// Installs Chromium and a Chinese font where they are missing, or says how to.
const { spawnSync } = require('node:child_process');
const { findChromium, findHeadlessShell, launchChromium } = require('./launchChromium');

const fonts = spawnSync('fc-list', [':lang=zh-cn'], { encoding: 'utf8' });
const lacksFont = process.platform === 'linux' && !fonts.stdout?.trim();

const patience = Date.now() + 5 * 60_000;

/**
 * Waits while another has apt's locks, as the system's updater does on a machine that has just started.
 * apt's own option for this leaves out the locks of its lists and of its downloads.
 */
function apt(...args) {
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive', LC_ALL: 'C' };
  for (let tries = 1; ; tries++) {
    const stdio = ['ignore', 'inherit', 'pipe'];
    const { status, stderr } = spawnSync('apt-get', args, { env, stdio, encoding: 'utf8' });
    if (status === 0) return true;
    if (!stderr?.includes('Could not get lock') || Date.now() > patience) {
      console.error(stderr);
      return false;
    }
    if (tries === 1) console.log('Another installation is under way: waiting for its end.');
    spawnSync('sleep', ['2']);
  }
}

const install = (packages) =>
  process.getuid?.() === 0 &&
  apt('update', '-qq') &&
  apt('install', '-y', '-qq', '--no-install-recommends', ...packages);

async function hasBrowser() {
  if (findChromium()) return true;
  const browser = await launchChromium().catch(() => null);
  await browser?.close();
  return !!browser;
}

async function main() {
  const missing = lacksFont ? ['fonts-noto-cjk'] : [];
  if (!(await hasBrowser())) missing.unshift('chromium');
  if (missing.length > 0 && !install(missing)) {
    console.error(
      process.platform === 'linux'
        ? `The browser tests need ${missing.join(' and ')}. On Debian: sudo apt-get install ${missing.join(' ')}`
        : 'The browser tests need Google Chrome or Microsoft Edge: install one of them.',
    );
    console.error('A Chrome or Chromium that stands elsewhere can be named in CHROMIUM.');
    process.exit(1);
  }

  // The journeys are quicker with it, and do without.
  if (!findHeadlessShell()) install(['chromium-headless-shell']);
}

main();
