/*
 * Keeps the current world in a closure and registers the addresses that steer it. A seed puts a
 * newly made world in its place, while an action changes the world in which its own request
 * arrived. The onRequest hook ties each request to a world before the later hooks and handlers
 * read it.
 */
import type { FastifyInstance } from 'fastify';
import { startSeededSession } from '../areas/customers/sessions';
import type { SeedFlags } from '../types';
import type { Area } from './Area';
import { HttpError } from './HttpError';
import type { SeedFlag, World } from './World';

/** Holds the current world, and the addresses that replace it or change it from outside. */
export function steer(
  service: FastifyInstance,
  areas: Area[],
  say: World['say'],
  startState: SeedFlags,
) {
  const flags = areas.flatMap((area) => area.flags ?? []);
  const actions = new Map(areas.flatMap((area) => Object.entries(area.actions ?? {})));

  function makeWorld(chosen: Record<string, unknown>): World {
    for (const [name, value] of Object.entries(chosen)) checkFlag(flags, name, value);
    const implied = flags.map((flag) => flag.implies?.(chosen[flag.name]));
    // Later sources win: a chosen value beats an implied one, and between two implied ones the
    // later flag's holds. Object.assign skips the undefined of flags that imply nothing.
    const made = { flags: Object.assign({}, ...implied, chosen), say };
    for (const area of areas) area.onSeed?.(made);
    return made;
  }

  let world = makeWorld(startState);

  service.decorateRequest('world');
  service.addHook('onRequest', async (request) => {
    request.world = world;
  });

  service.post('/_service/seed', async ({ body }, reply) => {
    // makeWorld throws on a bad flag before the assignment, so a refused seed leaves the current
    // world in place. This request's own `world` is still the old one, so the session has to start
    // in the new variable.
    world = makeWorld(asObject(body));
    return startSeededSession(world, reply);
  });

  service.post('/_service/do', async (request) => {
    const { action: name, ...details } = asObject(request.body);
    const action = actions.get(String(name));
    if (!action) throw unknown('action', name, [...actions.keys()]);
    action(request.world, details);
    return {};
  });

  service.get('/_service/*', async ({ url }) => {
    throw new HttpError(404, `${url} is no steering address.`);
  });
}

function asObject(body: unknown): Record<string, unknown> {
  if (!body) return {};
  if (typeof body !== 'object') throw new HttpError(400, 'The body must be a JSON object.');
  return { ...body };
}

function checkFlag(flags: SeedFlag<unknown>[], name: string, value: unknown) {
  const flag = flags.find((known) => known.name === name);
  const names = flags.map((known) => known.name);
  if (!flag) throw unknown('flag', name, names);
  // An open flag lists no values, so `accepts` alone decides about it.
  if (flag.accepts?.(value)) return;
  if (!flag.values.includes(value)) throw unknown(`value of ${name}`, value, flag.values);
}

const unknown = (what: string, given: unknown, known: readonly unknown[]) =>
  new HttpError(400, `Unknown ${what}: ${JSON.stringify(given)}. Known: ${known.join(', ')}.`);
