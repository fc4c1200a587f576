import type { BrowserContextOptions } from 'playwright-core';
import { findHeadlessShell, launchChromium } from '@/scripts/launchChromium';

export const PHONE: BrowserContextOptions = {
  viewport: { width: 375, height: 812 },
  hasTouch: true,
  locale: 'zh-CN',
  timezoneId: 'Asia/Shanghai',
};

/** With the scrollbars that a computer draws, which by itself playwright hides. */
export const launchBrowser = (executablePath = findHeadlessShell()) =>
  launchChromium({ executablePath, ignoreDefaultArgs: ['--hide-scrollbars'] });
