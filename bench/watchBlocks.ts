import type { Page } from 'playwright-core';
import { check, median, milliseconds } from './report';

export interface Blocks {
  total: number;
  longest: number;
}

/**
 * Notes from this moment of the page on when its main thread was busy for over 50 ms at a stretch.
 * Shorter work lets her tap through, and never ends where something moves. The function that comes
 * back reads the notes.
 */
export async function watchBlocks(page: Page, since: number): Promise<() => Promise<Blocks>> {
  const notes = await page.evaluateHandle((start) => {
    const durations: number[] = [];
    new PerformanceObserver((list) => {
      for (const { startTime, duration } of list.getEntries()) {
        if (startTime >= start) durations.push(duration);
      }
    }).observe({ type: 'longtask', buffered: true });
    return durations;
  }, since);

  return async () => {
    const durations = await notes.jsonValue();
    return { total: durations.reduce((a, b) => a + b, 0), longest: Math.max(0, ...durations) };
  };
}

export function checkBlocks(what: string, runs: Blocks[], most: Blocks) {
  console.log(`\nThe main thread ${what}, median of ${runs.length}:`);
  check('blocked in all', median(runs.map(({ total }) => total)), most.total, milliseconds);
  check('longest block', median(runs.map(({ longest }) => longest)), most.longest, milliseconds);
}
