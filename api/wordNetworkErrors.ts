import type { ApolloLink } from '@apollo/client';
import { catchError, throwError } from 'rxjs';
import { NETWORK_MESSAGE } from './failures';

/**
 * Screens show a failure's message, and those of a lost connection, a bad status or an unreadable
 * answer are English and technical. The service's own errors come as an answer, and pass.
 */
export const wordNetworkErrors: ApolloLink.RequestHandler = (operation, forward) =>
  forward(operation).pipe(
    catchError((cause) => throwError(() => new Error(NETWORK_MESSAGE, { cause }))),
  );
