import { SERVICE_TYPES } from '@/api';
import { testClient } from './testClient';
import type { NextRule } from './types';

const { MUTATION_SIGNOUT } = SERVICE_TYPES.me;

const ME = 'query Mine { me { nickname subscription { status } } faq_version { version } }';
const faq_version = { version: 1 };
const member = { me: { nickname: '晚晴', subscription: { status: 'active' } }, faq_version };

async function seeded(rule?: NextRule) {
  const client = await testClient();
  await client.post('/_service/seed');
  if (rule) expect((await client.post('/_service/next', rule)).status).toBe(200);
  return client;
}

test.each([
  ['seed', { costumer: 'member' }],
  ['seed', { customer: 'guest' }],
  ['do', { action: 'toString' }],
  ['next', { status: 500 }],
  ['next', { field: 'mee', status: 500 }],
  ['next', { field: 'me', staus: 500 }],
  ['next', { field: 'me', data: { nickname: 'outside its root field' } }],
])('%s refuses %j and changes nothing', async (address, body) => {
  const { post, ask } = await seeded();
  expect((await post(`/_service/${address}`, body)).status).toBe(400);
  expect(await ask(ME)).toEqual({ data: member });
});

test.each<[NextRule, number, unknown]>([
  [{ field: 'me', status: 502 }, 502, {}],
  [{ field: 'me', errors: ['坏了'] }, 200, { data: null, errors: [{ message: '坏了' }] }],
  [{ field: 'me', data: { me: null } }, 200, { data: { me: null, faq_version } }],
  [
    { field: 'me', data: { me: { subscription: { status: 'on_hold' } } } },
    200,
    { data: { me: { nickname: null, subscription: { status: 'on_hold' } }, faq_version } },
  ],
  [{ path: '/api/query', data: { any: 1 } }, 200, { any: 1 }],
  [{ path: '/api/query', raw: '<html>' }, 200, '<html>'],
])('the rule %j answers one request', async (rule, status, body) => {
  const { get, post, ask, requests } = await seeded(rule);
  await get('/hps/version.json');
  const response = await post('/api/query', { query: ME });
  expect(response.status).toBe(status);
  expect(rule.raw ? response.body : response.json()).toEqual(body);
  expect(await ask(ME)).toEqual({ data: member });
  expect((await requests()).filter((request) => request.errors)).toEqual([]);
});

test('a rule waits for the request that asks for its member', async () => {
  const { ask } = await seeded({ field: 'me', member: 'nickname', data: { me: null } });
  expect((await ask('{ me { id } }')).data.me).not.toBeNull();
  expect((await ask(ME)).data.me).toBeNull();
});

test('a mutation whose answer gets lost has acted all the same', async () => {
  const { post, ask } = await seeded({ field: 'SignOutCustomer', lost: true });
  const query = MUTATION_SIGNOUT.loc?.source.body;
  await expect(post('/api/query', { query })).rejects.toThrow('fetch failed');
  expect((await ask(ME)).data.me).toBeNull();
});

test('a mutation that a rule fails has no effect, as often as the rule says', async () => {
  const { ask } = await seeded({ field: 'SignOutCustomer', status: 500, times: 2, delay: 5 });
  for (const isSignedIn of [true, true, false]) {
    await ask(MUTATION_SIGNOUT);
    expect((await ask(ME)).data.me !== null).toBe(isSignedIn);
  }
});

test('a delayed answer is overtaken, and tells how things stood on arrival', async () => {
  const { ask, requests } = await seeded({ field: 'me', delay: 500 });
  const slow = ask(ME);
  while ((await requests()).length === 0);
  const signOut = ask(MUTATION_SIGNOUT);
  expect(await Promise.race([slow, signOut])).toBe(await signOut);
  expect(await slow).toEqual({ data: member });
});

test('on a slow line each answer takes a time of its own, also after a seed, and steering takes none', async () => {
  const { post, ask } = await seeded();
  await post('/_service/line', { least: 100, most: 600 });
  const start = Date.now();
  await post('/_service/seed');
  expect(Date.now() - start).toBeLessThan(100);
  const times = await Promise.all(
    [1, 2, 3].map(async () => {
      await ask(ME);
      return Date.now() - start;
    }),
  );
  expect(Math.min(...times)).toBeGreaterThanOrEqual(99);
  expect(Math.max(...times) - Math.min(...times)).toBeGreaterThan(20);
});

test('a rule drops the connection', async () => {
  const { get } = await seeded({ path: '/hps/version.json', drop: true });
  await expect(get('/hps/version.json')).rejects.toThrow('fetch failed');
  expect((await get('/hps/version.json')).status).toBe(200);
});

test('a seed forgets log and rules, and another service never knew them', async () => {
  const { post, ask, requests } = await seeded({ field: 'me', status: 500, times: 9 });
  await ask(ME);
  const other = await testClient();
  expect(await other.requests()).toEqual([]);
  expect((await other.ask(ME)).data.me).toBeNull();

  await post('/_service/seed');
  expect(await requests()).toEqual([]);
  expect(await ask(ME)).toEqual({ data: member });
});

test('the log tells what arrived, and which errors the service raised', async () => {
  const { get, ask, requests } = await seeded();
  await get('/static/err?stack=a%20b&');
  await ask(ME, { undeclared: 1 }, '/market/api/query');
  await ask('{ me { shoe_size } }');
  // Signing in has an address of its own, so nobody will ever need this one.
  await ask('mutation { SignInCustomer(input: {}) { __typename } }');

  const error = (text: string) => [{ message: expect.stringContaining(text) }];
  const log = await requests();
  expect(log).toMatchObject([
    { endpoint: '/static/err', method: 'GET', query: { stack: 'a b' }, fields: [] },
    {
      endpoint: '/market/api/query',
      operation: 'Mine',
      fields: ['me', 'faq_version'],
      variables: { undeclared: 1 },
      headers: { 'content-type': 'application/json' },
    },
    { operation: null, errors: error('shoe_size') },
    { errors: error("doesn't carry out SignInCustomer") },
  ]);
  expect(log[1]?.errors).toBeUndefined();
});
