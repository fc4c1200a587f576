import fastify, { type FastifyInstance } from 'fastify';
import { areas } from './areas';
import { answerGraphQL } from './core/answerGraphQL';
import { applyNextRules } from './core/nextRules';
import { fillInOwnAddresses } from './core/ownAddress';
import { logRequests } from './core/requestLog';
import { serveApp } from './core/serveApp';
import { type Line, slowDown } from './core/slowLine';
import { steer } from './core/steer';
import type { SeedFlags } from './types';

export interface ServiceOptions {
  /** The folder of the exported web app, served beside the service. */
  appDir?: string;
  /** Prints SMS codes and errors. */
  log?: boolean;
  /** The state until the first seed. */
  startState?: SeedFlags;
  /** How long its answers take until `/_service/line` says otherwise. Left out: no time at all. */
  line?: Line;
}

/** A local service with a state of its own, so that several can run side by side. */
export function createService({
  appDir,
  log = false,
  startState = {},
  line = { least: 0, most: 0 },
}: ServiceOptions = {}): FastifyInstance {
  const say = log ? console.log : () => {};
  const service = fastify({
    // An avatar arrives as base64 text inside a mutation.
    bodyLimit: 20_000_000,
    // A crash report travels in the address; refused for its length, it would miss the log.
    http: { maxHeaderSize: 1_000_000 },
    // A browser's idle connections and delayed answers must not hold up `close`.
    forceCloseConnections: true,
    // A misspelt member of a steering call is refused instead of dropped.
    ajv: { customOptions: { removeAdditional: false, coerceTypes: false } },
  });

  // Headers can't be trusted: viewability posts claim gzip over plain text.
  service.removeAllContentTypeParsers();
  service.addContentTypeParser('*', { parseAs: 'string' }, (_request, text, done) =>
    done(null, jsonOrText(String(text))),
  );
  service.addHook('onError', async (request, _reply, error) => {
    say(`${request.method} ${request.routeOptions.url}: ${error.message}`);
  });

  // Hooks run in this order.
  steer(service, areas, say, startState);
  logRequests(service);
  applyNextRules(service);
  slowDown(service, line);
  fillInOwnAddresses(service);
  if (appDir) serveApp(service, appDir);

  answerGraphQL(service, areas);
  for (const area of areas) area.routes?.(service);
  return service;
}

function jsonOrText(text: string): unknown {
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}
