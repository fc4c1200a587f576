import { NETWORK_MESSAGE } from './failures';

/**
 * In a browser the GraphQL client is a script of its own, which comes with the first request: no
 * screen needs it to show what was saved.
 */
export const loadClients = () =>
  import('./clients').catch((cause) => {
    throw new Error(NETWORK_MESSAGE, { cause });
  });
