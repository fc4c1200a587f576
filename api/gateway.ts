/**
 * The only road from the app to the service. No call here throws: each returns at once and
 * reports through its callbacks, never before it has returned.
 */
import type { FetchPolicy } from '@apollo/client';
import type { TadaDocumentNode } from 'gql.tada';
import type { DocumentNode } from 'graphql';
import { answerAge } from './answerAge';
import { askInSession, failForOthers, hasSessionEnded } from './askInSession';
import { callbackErrors } from './callbackErrors';
import { connectedStores } from './connectGateway';
import {
  callSafely,
  failureMessage,
  logFailure,
  NETWORK_MESSAGE,
  SIGNED_OUT_MESSAGE,
} from './failures';
import { loadClients, loadedClients } from './loadClients';
import { networkActivity } from './networkActivity';
import { send } from './send';

export { GET, POST, type RestFailure } from './rest';

type Answer<Data> = { data: Data };

/** A list drops an answer whose `idCounter` isn't the number that its latest call returned. */
type CountedAnswer<Data> = Answer<Data> & { idCounter: number };

/** Also receives the message of an error thrown inside the success callback. */
export type OnFailure = (message: string) => void;

/**
 * The cache keeps and shares what goes in and out of it (and freezes it in development), while
 * callers go on editing their variables and their answers. So each side gets its own copy.
 */
const copy = <Value>(value: Value): Value => value && JSON.parse(JSON.stringify(value));

async function query<Data>(document: DocumentNode, variables: object, fetchPolicy: FetchPolicy) {
  const sent = copy(variables);
  if (fetchPolicy === 'no-cache') return (await send(document, sent)) as Data;
  const { clientFor } = await loadClients();
  const { data } = await clientFor(document).query({
    query: document,
    variables: sent,
    fetchPolicy,
  });
  return copy(data) as Data;
}

function reportFailure(failure: unknown, onFailure?: OnFailure) {
  logFailure(failure);
  callSafely(() => onFailure?.(failureMessage(failure)));
}

function countedQuery<Data>(
  fetchPolicy: FetchPolicy,
  document: DocumentNode,
  variables: object,
  onSuccess?: (answer: CountedAnswer<Data>) => void,
  onFailure?: OnFailure,
): number {
  const idCounter = answerAge.next();
  const run = async () => {
    networkActivity.begin();
    const data = await askInSession(() => query<Data>(document, variables, fetchPolicy));
    checkCookies();
    answerAge.note(data, idCounter);
    callbackErrors.watch(() => onSuccess?.({ data, idCounter }));
  };
  run()
    .finally(networkActivity.end)
    .catch((failure) => reportFailure(failure, onFailure));
  return idCounter;
}

/**
 * Always asks the service and leaves the cache alone. Returns the request number. Where her session
 * has ended, the answer waits until she has signed in again. After a sign-out every outcome is a
 * failure with `SIGNED_OUT_MESSAGE`.
 */
export function QNetwork<Data, Variables extends object>(
  document: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  onSuccess?: (answer: CountedAnswer<Data>) => void,
  onFailure?: OnFailure,
): number {
  return countedQuery('no-cache', document, variables, onSuccess, onFailure);
}

/** Asks the service only when the cache lacks a field. Returns the request number. */
export function QCacheFirst<Data, Variables extends object>(
  document: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  onSuccess?: (answer: CountedAnswer<Data>) => void,
  onFailure?: OnFailure,
): number {
  return countedQuery('cache-first', document, variables, onSuccess, onFailure);
}

/** Never asks the service: a miss succeeds without `data`. Returns the request number. */
export function QCacheOnly<Data, Variables extends object>(
  document: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  onSuccess?: (answer: CountedAnswer<Data | undefined>) => void,
  onFailure?: OnFailure,
): number {
  return countedQuery('cache-only', document, variables, onSuccess, onFailure);
}

/** Hands over the cached answer if there is one (without `idCounter`), then the service's. */
export function QCacheNetwork<Data, Variables extends object>(
  document: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  onSuccess?: (answer: Answer<Data> & { idCounter?: number }) => void,
  onFailure?: OnFailure,
): void {
  query<Data | undefined>(document, variables, 'cache-only')
    .then((data) => data && callbackErrors.watch(() => onSuccess?.({ data })))
    // The service's answer follows in any case, and reports its own failure.
    .catch(logFailure)
    .then(() => countedQuery('network-only', document, variables, onSuccess, onFailure));
}

/**
 * A refusal that the service sends as data (a payload's `errors`) is a success here, an answer
 * without its payload a failure. Once she has signed out, every outcome is a failure with
 * `SIGNED_OUT_MESSAGE`: it isn't the next customer's.
 */
export function Mutate<Data, Variables extends object>(
  document: TadaDocumentNode<Data, Variables>,
  variables: NoInfer<Variables>,
  onSuccess?: (answer: Answer<Data>) => void,
  onFailure?: OnFailure,
): void {
  const left = answerAge.next();
  const run = async () => {
    const check = failForOthers();
    const data = await send(document, copy(variables)).finally(check);
    // The service says what it did, or why not. Nothing at all is no success.
    if (!data || Object.values(data).includes(null)) {
      if (!(await hasSessionEnded(data))) throw new Error(NETWORK_MESSAGE);
      // Once she has signed in again she may still want it, but it is hers to say.
      connectedStores()?.renewSession?.();
      throw new Error(SIGNED_OUT_MESSAGE);
    }
    answerAge.noteChange(data, left);
    callbackErrors.watch(() => onSuccess?.({ data: data as Data }));
  };
  networkActivity.follow(run()).catch((failure) => reportFailure(failure, onFailure));
}

/** Saves a copy of the session cookie when the customer store has none. */
function checkCookies(): void {
  callSafely(() => {
    const customer = connectedStores()?.currentCustomerStore;
    if (customer && !customer.cookie) customer.getCookies();
  });
}

/** Empties the main client's cache, leaving requests in flight alone, and always calls back. */
export function resetQueriseStore(onDone?: () => void): void {
  const reset = async () => (await loadedClients())?.Client.cache.reset();
  reset()
    .catch(logFailure)
    .then(() => callSafely(() => onDone?.()));
}
