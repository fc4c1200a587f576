import type { FastifyInstance } from 'fastify';
import { type DocumentNode, print } from 'graphql';
import { createService, type ServiceOptions } from './createService';
import type { LoggedRequest } from './types';

const running: FastifyInstance[] = [];

afterEach(() => Promise.all(running.splice(0).map((service) => service.close())));

/**
 * A service for the length of one test, and a caller that keeps its cookie. It listens on a real
 * port because fastify's `inject` needs an ES module, which Jest can't load.
 */
export async function testClient(options?: ServiceOptions) {
  const service = createService(options);
  running.push(service);
  const origin = await service.listen({ port: 0, host: '127.0.0.1' });
  let cookie = '';

  async function send(address: string, init: RequestInit = {}) {
    const headers = { cookie, ...init.headers };
    const response = await fetch(new URL(address, origin), { ...init, headers });
    cookie = response.headers.get('set-cookie')?.split(';')[0] ?? cookie;
    const bytes = Buffer.from(await response.arrayBuffer());
    return {
      status: response.status,
      headers: Object.fromEntries(response.headers),
      bytes,
      body: bytes.toString(),
      json: () => JSON.parse(bytes.toString()),
    };
  }

  const get = (address: string) => send(address);
  const post = (address: string, body: object = {}) =>
    send(address, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });

  async function ask(document: DocumentNode | string, variables = {}, endpoint = '/api/query') {
    const query = typeof document === 'string' ? document : print(document);
    return (await post(endpoint, { query, variables })).json();
  }
  const requests = async (): Promise<LoggedRequest[]> => (await get('/_service/requests')).json();

  return { origin, send, get, post, ask, requests };
}
