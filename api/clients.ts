import { ApolloClient, ApolloLink, CombinedGraphQLErrors } from '@apollo/client';
import { BaseHttpLink } from '@apollo/client/link/http';
import type { ASTNode, DocumentNode } from 'graphql';
import { lastValueFrom } from 'rxjs';
import { settings } from '@/platform/settings';
import { connectedStores } from './connectGateway';
import { createCache } from './createCache';
import { limitQueryTime } from './limitQueryTime';
import { type Outline, outlineDocument } from './outlineDocument';
import { wordNetworkErrors } from './wordNetworkErrors';

const MARKET_MARKER = '#MARKET';

// Screens show a failure's message, and of several the first is the one that matters.
CombinedGraphQLErrors.formatMessage = ([first]) => first?.message ?? '';

const addAppVersion: ApolloLink.RequestHandler = (operation, forward) => {
  const version = connectedStores()?.appStore.currentVersion;
  if (version) operation.setContext({ headers: { 'mv-version': version } });
  return forward(operation);
};

const print = (document: ASTNode | Outline, printParsed: (document: ASTNode) => string) =>
  'text' in document ? document.text : printParsed(document);

function createClient(path: string, handlers: ApolloLink.RequestHandler[]) {
  const ORIGIN = settings.webOrigin;
  const client = new ApolloClient({
    cache: createCache(),
    link: ApolloLink.from([
      ...handlers.map((handler) => new ApolloLink(handler)),
      new ApolloLink(wordNetworkErrors),
      new BaseHttpLink({ uri: ORIGIN + path, credentials: 'include', print }),
    ]),
    // A query sent after a sign-in or a mutation must not be given an earlier twin's answer.
    queryDeduplication: false,
    devtools: { enabled: false },
  });
  return Object.assign(client, { ORIGIN });
}

export const Client = createClient('/api/query', [limitQueryTime, addAppVersion]);

export const MarketClient = createClient('/market/api/query', [limitQueryTime]);

export function clientFor(document: DocumentNode) {
  return document.loc?.source.body.includes(MARKET_MARKER) ? MarketClient : Client;
}

/** Asks the service past the cache, and past all that the client does for it. */
export async function send(document: DocumentNode, variables: object) {
  const client = clientFor(document);
  const request = { query: outlineDocument(document), variables: { ...variables } };
  const answer = await lastValueFrom(ApolloLink.execute(client.link, request, { client }));
  if (answer.errors?.length) throw new CombinedGraphQLErrors(answer);
  return answer.data;
}
