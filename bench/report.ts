import type { Browser } from 'playwright-core';
import { openSlowPhone } from './openSlowPhone';
import { LATE_FRAME_MS } from './scrollSteadily';

const MOST_LATE_FRAMES = 0.02;
const CALM_FRAMES = 120;

/** Of a page on which next to nothing moves: those are the machine's. */
let lateAnyway = 0;

/** Before each measurement, as a machine is busier at one time than at another. */
export async function watchCalmFrames(browser: Browser) {
  const { page, close } = await openSlowPhone(browser, 'about:blank', async () => {});
  lateAnyway = await page.evaluate(
    async ({ frames, lateMs }) => {
      let late = 0;
      let before = await new Promise(requestAnimationFrame);
      for (let frame = 0; frame < frames; frame++) {
        document.body.textContent = String(frame);
        const now = await new Promise(requestAnimationFrame);
        if (now - before > lateMs) late++;
        before = now;
      }
      return late / frames;
    },
    { frames: CALM_FRAMES, lateMs: LATE_FRAME_MS },
  );
  await close();
}

const ranked = (values: number[], place: number) =>
  [...values].sort((a, b) => a - b)[Math.floor(values.length * place)] ?? NaN;

export const median = (values: number[]) => ranked(values, 1 / 2);

/** For a time that a busy machine only ever adds to. */
export const bestQuarter = (values: number[]) => ranked(values, 1 / 4);

export const milliseconds = (time: number) => `${time.toFixed(0)} ms`;
export const megabytes = (bytes: number) => `${(bytes / 1e6).toFixed(2)} MB`;

export function printLine(name: string, value: string, remark = '') {
  console.log(`  ${name.padEnd(24)}${value.padStart(9)}   ${remark}`.trimEnd());
}

/** Prints a figure beside its limit, and fails the run when it is higher. */
export function check(
  name: string,
  value: number,
  limit: number,
  format: (value: number) => string,
) {
  printLine(name, format(value), `at most ${format(limit)}`);
  if (!(value <= limit)) process.exitCode = 1;
}

export function checkLateFrames(share: number) {
  const percent = (value: number) => `${(value * 100).toFixed(1)} %`;
  check(`frames over ${LATE_FRAME_MS} ms`, share, MOST_LATE_FRAMES + lateAnyway, percent);
}
