import { ApolloClient, ApolloLink } from '@apollo/client';
import type { DocumentNode } from 'graphql';
import { from } from 'rxjs';
import { createCache } from './createCache';
import { isForMarket, send } from './send';

/** The client is there for its cache; what it lacks comes by the same road as everything else. */
const createClient = () =>
  new ApolloClient({
    cache: createCache(),
    link: new ApolloLink(({ query, variables }) =>
      from(send(query, variables).then((data) => ({ data }))),
    ),
    // A query sent after a sign-in or a mutation must not be given an earlier twin's answer.
    queryDeduplication: false,
    devtools: { enabled: false },
  });

export const Client = createClient();

export const MarketClient = createClient();

export const clientFor = (document: DocumentNode) =>
  isForMarket(document) ? MarketClient : Client;
