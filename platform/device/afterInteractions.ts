/** Long enough for a screen's transition, and the task still runs while the app stays busy. */
const LONGEST_WAIT_MS = 500;

/** Runs the task once the app has a quiet moment. Returns a function that cancels it. */
export function afterInteractions(task: () => void): () => void {
  // Safari has no idle callbacks.
  if (typeof requestIdleCallback === 'undefined') {
    const timer = setTimeout(task);
    return () => clearTimeout(timer);
  }
  const request = requestIdleCallback(() => task(), { timeout: LONGEST_WAIT_MS });
  return () => cancelIdleCallback(request);
}
