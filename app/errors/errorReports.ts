import type { ErrorInfo } from 'react';
import { SERVICE_TYPES } from '@/api';
import { GET } from '@/api/gateway';

/** The report travels in an address, and servers refuse long ones. The failed part comes first. */
const LONGEST_STACK = 2000;

/** Tells the service which part of the tree failed. Nobody waits for the answer. */
export function reportDrawingError(info: ErrorInfo) {
  const record = { ...info, componentStack: info.componentStack?.slice(0, LONGEST_STACK) };
  GET(SERVICE_TYPES.common.FETCH_ERROR_MESSAGE, {
    stack: encodeURIComponent(JSON.stringify(record)),
  });
}
