import { LATE_FRAME_MS } from './scrollSteadily';

const MOST_LATE_FRAMES = 0.02;

export const median = (values: number[]) =>
  [...values].sort((a, b) => a - b)[values.length >> 1] ?? NaN;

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
  check(`frames over ${LATE_FRAME_MS} ms`, share, MOST_LATE_FRAMES, percent);
}
