/** Long enough for a screen's transition, and the task still runs while the app stays busy. */
const LONGEST_WAIT_MS = 500;

/** Runs the task once the app has a quiet moment. Returns a function that cancels it. */
export function afterInteractions(task: () => void): () => void {
  // Safari has no idle callbacks.
  if (typeof requestIdleCallback === 'undefined') {
    const timer = setTimeout(task);
    return () => clearTimeout(timer);
  }
  // The phones' idle callbacks ignore their own `timeout`.
  const timer = setTimeout(() => {
    cancelIdleCallback(request);
    task();
  }, LONGEST_WAIT_MS);
  const request = requestIdleCallback(() => {
    clearTimeout(timer);
    task();
  });
  return () => {
    clearTimeout(timer);
    cancelIdleCallback(request);
  };
}
