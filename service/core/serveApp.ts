import { resolve } from 'node:path';
import fastifyStatic from '@fastify/static';
import type { FastifyInstance } from 'fastify';
import { isServiceRequest } from '../isServiceRequest';

/** The export puts a digest of the content into the names of scripts and assets. */
const HASHED_NAME = /[-.][0-9a-f]{32}(@\dx)?\.\w+$/;

/** Serves the exported web app at the paths that are the bundler's during development. */
export function serveApp(service: FastifyInstance, appDir: string) {
  service.register(fastifyStatic, {
    root: resolve(appDir),
    serve: false,
    cacheControl: false,
    setHeaders(response, file) {
      const caching = HASHED_NAME.test(file) ? 'max-age=31536000, immutable' : 'no-store';
      response.setHeader('cache-control', caching);
    },
  });

  service.addHook<{ Params: { '*'?: string } }>('preHandler', async (request, reply) => {
    const { method, url, params, is404 } = request;
    if (is404 || method === 'POST' || isServiceRequest(method, url)) return;
    return reply.sendFile(params['*'] || 'index.html');
  });
}
