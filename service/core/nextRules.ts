import { setTimeout as sleep } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply } from 'fastify';
import { HttpError } from './HttpError';
import type { GraphQLBody } from './readOperation';
import type { LoggedRequest } from './requestLog';
import { isRootField } from './schema';
import { records } from './World';

/** How the next request with this root `field`, or to this `path`, is answered. */
export type NextRule = ({ field: string; path?: never } | { path: string; field?: never }) & {
  /** With `field`: only a request that asks for this member of it, as many ask for `me`. */
  member?: string;
  /** For how many requests the rule holds; 1 by default. */
  times?: number;
  /** Milliseconds. The answer is made on arrival and held back, as by a slow network. */
  delay?: number;
  /**
   * With `field`: records by root field, such as `{ me: null }`, answered in place of the
   * service's own; the request's other root fields answer as usual. With `path`: the JSON body.
   */
  data?: Record<string, unknown>;
  /** The service does what was asked, and the connection breaks before its answer. */
  lost?: boolean;

  // With any of the following the service does nothing of what was asked.
  status?: number;
  /** The GraphQL errors of the answer. */
  errors?: (string | { message: string })[];
  /** A body that is sent as it stands, such as a proxy's error page. */
  raw?: string;
  /** The connection breaks without an answer. */
  drop?: boolean;
};

declare module 'fastify' {
  interface FastifyRequest {
    rule: NextRule | null;
  }
}

const ruleSchema = {
  type: 'object',
  additionalProperties: false,
  oneOf: [{ required: ['field'] }, { required: ['path'] }],
  properties: {
    field: { type: 'string' },
    path: { type: 'string', pattern: '^/[^?]*$' },
    member: { type: 'string', pattern: '^\\w+$' },
    times: { type: 'integer', minimum: 1 },
    delay: { type: 'number', minimum: 0 },
    data: { type: 'object' },
    lost: { type: 'boolean' },
    status: { type: 'integer', minimum: 200, maximum: 599 },
    errors: { type: 'array', minItems: 1 },
    raw: { type: 'string' },
    drop: { type: 'boolean' },
  },
};

const pendingOf = records((): { rule: NextRule; left: number }[] => []);

export function applyNextRules(service: FastifyInstance) {
  service.decorateRequest('rule', null);

  service.post<{ Body: NextRule }>(
    '/_service/next',
    { schema: { body: ruleSchema } },
    async ({ body: rule, world }) => {
      const named = rule.field === undefined ? [] : [rule.field, ...Object.keys(rule.data ?? {})];
      const unknown = named.find((name) => !isRootField(name));
      if (unknown !== undefined) throw new HttpError(400, `"${unknown}" is no root field.`);
      pendingOf(world).push({ rule, left: rule.times ?? 1 });
      return {};
    },
  );

  service.addHook('preValidation', async (request, reply) => {
    const { logged, world } = request;
    const pending =
      logged && pendingOf(world).find(({ rule, left }) => left > 0 && matches(rule, logged));
    if (!pending) return;
    pending.left -= 1;
    request.rule = pending.rule;
    if (replacesAnswer(pending.rule)) await answerBy(pending.rule, reply);
  });

  service.addHook('onSend', async ({ rule }, reply, payload) => {
    await holdBack(rule);
    if (!rule?.lost) return payload;
    breakConnection(reply);
    // Else the answer would follow.
    return new Promise(() => {});
  });
}

function matches({ path, field, member }: NextRule, { endpoint, fields, body }: LoggedRequest) {
  if (field === undefined) return path === endpoint;
  if (!fields.includes(field)) return false;
  return !member || new RegExp(`\\b${member}\\b`).test((body as GraphQLBody).query ?? '');
}

const replacesAnswer = ({ path, data, status, errors, raw, drop }: NextRule) =>
  Boolean(drop || status || errors || raw !== undefined || (path && data));

async function holdBack(rule: NextRule | null) {
  if (rule?.delay) await sleep(rule.delay, undefined, { ref: false });
}

// A browser silently repeats a request whose connection closes without a single byte.
const breakConnection = (reply: FastifyReply) => void reply.raw.socket?.end('broken\r\n\r\n');

async function answerBy(rule: NextRule, reply: FastifyReply) {
  if (rule.drop) {
    reply.hijack();
    await holdBack(rule);
    return breakConnection(reply);
  }
  reply.code(rule.status ?? 200);
  if (rule.raw !== undefined) return reply.type('text/plain').send(rule.raw);
  if (!rule.errors)
    return reply.send(rule.field && rule.data ? { data: rule.data } : (rule.data ?? {}));
  const errors = rule.errors.map((error) =>
    typeof error === 'string' ? { message: error } : error,
  );
  return reply.send({ data: rule.data ?? null, errors });
}
