import type { IncomingHttpHeaders } from 'node:http';
import type { FastifyInstance } from 'fastify';
import type { GraphQLFormattedError } from 'graphql';
import { isServiceRequest } from '../isServiceRequest';
import { GRAPHQL_ENDPOINTS, type GraphQLBody, readOperation } from './readOperation';
import { records } from './World';

export interface LoggedRequest {
  /** The path, without the query. */
  endpoint: string;
  method: string;
  query: Record<string, string | string[]>;
  /** The name of the GraphQL operation, if it has one. */
  operation: string | null;
  /** Its root fields. */
  fields: string[];
  variables: Record<string, unknown>;
  /** Parsed when it is JSON, else the text; null without a body and for an upload. */
  body: unknown;
  headers: IncomingHttpHeaders;
  /** GraphQL errors that the service raised itself, not those that a `next` rule asked for. */
  errors?: GraphQLFormattedError[];
}

declare module 'fastify' {
  interface FastifyRequest {
    /** Null for steering calls and the app's own files. */
    logged: LoggedRequest | null;
  }
}

const MOST_ENTRIES = 5000;

const logOf = records((): LoggedRequest[] => []);

export function logRequests(service: FastifyInstance) {
  service.decorateRequest('logged', null);

  service.addHook('preValidation', async (request) => {
    const { method, url, headers, body = null } = request;
    const [endpoint = ''] = url.split('?');
    if (endpoint.startsWith('/_service/') || !isServiceRequest(method, url)) return;

    const asked = GRAPHQL_ENDPOINTS.includes(endpoint)
      ? readOperation(body as GraphQLBody)
      : { operation: null, fields: [], variables: {} };
    const query = request.query as LoggedRequest['query'];
    request.logged = { endpoint, method, query, ...asked, body, headers };

    const log = logOf(request.world);
    if (log.push(request.logged) > MOST_ENTRIES) log.shift();
  });

  service.get('/_service/requests', async ({ world }) => logOf(world));
}
