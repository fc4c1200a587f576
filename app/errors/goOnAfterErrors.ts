import { callbackErrors } from '@/api/callbackErrors';
import { reportUncaughtError } from './errorReports';

/**
 * An error in a tap or a timer would end the app, where a browser only logs it. Here it is reported,
 * and she goes on. Errors while drawing never come this way: React hands them to `ErrorBoundary`.
 */
export function goOnAfterErrors() {
  const reported = new Set<string>();

  function report(error: unknown) {
    const stack = (error instanceof Error && error.stack) || String(error);
    // A timer may fail many times a second.
    if (reported.has(stack)) return;
    reported.add(stack);
    reportUncaughtError(stack);
  }

  ErrorUtils.setGlobalHandler(report);
  callbackErrors.listen(report);
}
