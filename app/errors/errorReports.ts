import type { ErrorInfo } from 'react';
import { SERVICE_TYPES } from '@/api';
import { GET } from '@/api/gateway';

/** The report travels in an address, and servers refuse long ones. The failed part comes first. */
const LONGEST_TEXT = 2000;

/** Nobody waits for the answer. */
function report(record: object) {
  GET(SERVICE_TYPES.common.FETCH_ERROR_MESSAGE, {
    stack: encodeURIComponent(JSON.stringify(record)),
  });
}

/** Tells the service which part of the tree failed. */
export function reportDrawingError(info: ErrorInfo) {
  report({ ...info, componentStack: info.componentStack?.slice(0, LONGEST_TEXT) });
}

/** Tells it which method of a native module failed, or doesn't take its parameters. */
export function reportSdkFault(method: string, error: unknown) {
  const { message = error } = (error ?? {}) as { message?: unknown };
  report({ method, message: String(message).slice(0, LONGEST_TEXT) });
}

/** Tells it where else in the app an error came from. */
export function reportUncaughtError(stack: string) {
  report({ stack: stack.slice(0, LONGEST_TEXT) });
}
