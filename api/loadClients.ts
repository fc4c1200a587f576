import { NETWORK_MESSAGE } from './failures';

let clients: Promise<typeof import('./clients')> | undefined;

/** In a browser the cache is a script of its own, which comes with the first cached read. */
export function loadClients() {
  clients ??= import('./clients').catch((cause) => {
    clients = undefined;
    throw new Error(NETWORK_MESSAGE, { cause });
  });
  return clients;
}

/** Undefined while nothing can be cached. */
export const loadedClients = () => clients;
