import { runInAction } from 'mobx';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { watchSession } from './watchSession';

/** Too short for her to notice, and long enough for most answers to what was asked together. */
const GATHERING_MS = 100;

const waiting: (() => void)[] = [];

function storeAll() {
  const stores = waiting.splice(0);
  runInAction(() => {
    for (const store of stores) store();
  });
}

/**
 * Stores an answer together with those that come just after it, in a quiet moment: to redraw the
 * screen costs much the same for one as for ten. The promise ends once it is stored. What was meant
 * for a customer who has gone meanwhile is dropped.
 */
export function inOneRedraw(store: () => void): Promise<void> {
  const isSameSession = watchSession();
  return new Promise((resolve, reject) => {
    if (waiting.length === 0) setTimeout(() => afterInteractions(storeAll), GATHERING_MS);
    waiting.push(() => {
      try {
        if (isSameSession()) store();
        resolve();
      } catch (error) {
        reject(error);
      }
    });
  });
}
