import { type BrowserContextOptions, chromium } from 'playwright-core';
import { findChromium, findHeadlessShell } from '@/scripts/findChromium';

export const PHONE: BrowserContextOptions = {
  viewport: { width: 375, height: 812 },
  hasTouch: true,
  locale: 'zh-CN',
  timezoneId: 'Asia/Shanghai',
};

/** With the scrollbars that a computer draws, which by itself playwright hides. */
export const launchBrowser = (executablePath = findHeadlessShell() ?? findChromium()) =>
  chromium.launch({ executablePath, ignoreDefaultArgs: ['--hide-scrollbars'] });
