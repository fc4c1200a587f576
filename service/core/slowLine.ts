import { setTimeout as sleep } from 'node:timers/promises';
import type { FastifyInstance } from 'fastify';
import { chance } from './chance';

/** Between which milliseconds each answer takes a time of its own, drawn by `seed`. */
export interface Line {
  least: number;
  most: number;
  seed?: string;
}

const isTime = { type: 'number', minimum: 0 };
const lineSchema = {
  type: 'object',
  additionalProperties: false,
  required: ['least', 'most'],
  properties: { least: isTime, most: isTime, seed: { type: 'string' } },
};

/** The answer is made on arrival and held back, so that answers overtake each other as on a phone's line. */
export function slowDown(service: FastifyInstance, firstLine: Line) {
  let line = firstLine;
  let answers = 0;

  service.post<{ Body: Line }>(
    '/_service/line',
    { schema: { body: lineSchema } },
    async ({ body }) => {
      line = body;
      answers = 0;
      return {};
    },
  );

  service.addHook('onSend', async ({ logged }) => {
    const { least, most, seed = '' } = line;
    if (!logged || !most) return;
    answers += 1;
    const wait = least + (most - least) * chance(seed, answers);
    await sleep(wait, undefined, { ref: false });
  });
}
