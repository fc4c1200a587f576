/*
 * Passes on the browser's online flag, first from a timer and then at both window events.
 */
import type { Connectivity } from './connectivity.types';

export const connectivity: Connectivity = {
  watch(listener) {
    const tell = () => listener(navigator.onLine);
    const firstAnswer = setTimeout(tell);
    window.addEventListener('online', tell);
    window.addEventListener('offline', tell);
    return () => {
      // Otherwise a listener removed at once would still get the first answer.
      clearTimeout(firstAnswer);
      window.removeEventListener('online', tell);
      window.removeEventListener('offline', tell);
    };
  },
};
