import type { ApolloLink } from '@apollo/client';
import { throwError, timeout } from 'rxjs';

const LIMIT_MS = 60_000;

/**
 * Fails and aborts a query that gets no answer: Android sets no limit of its own, so a screen's
 * busy flag would stay set for good. Mutations wait on, because the service may still carry one
 * out, and calling it failed would invite a second order or payment.
 */
export const limitQueryTime: ApolloLink.RequestHandler = (operation, forward) => {
  if (operation.operationType !== 'query') return forward(operation);
  return forward(operation).pipe(
    timeout({ first: LIMIT_MS, with: () => throwError(() => new Error('请求超时，请稍后重试')) }),
  );
};
