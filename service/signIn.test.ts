import { createHash } from 'node:crypto';
import { SERVICE_TYPES } from '@/api';
import { SAMPLE_TELEPHONES } from './areas/customers/sampleCustomers';
import { testClient } from './testClient';

const { MUTATION_GET_PHONE_CODE } = SERVICE_TYPES.common;
const { MUTATION_SIGNOUT } = SERVICE_TYPES.me;

const STRANGER = '13912345678';

async function setUp() {
  const client = await testClient();
  return {
    ...client,
    me: async () => (await client.ask('{ me { id telephone } }')).data.me,
    signIn: (customer: object) => client.post('/profile', { customer }),
    async sendCode(telephone: string) {
      const { data } = await client.ask(MUTATION_GET_PHONE_CODE, { input: { telephone } });
      const { code } = (await client.get(`/_service/code?telephone=${telephone}`)).json();
      return { ...data.SendVerificationCode, code };
    },
  };
}

test.each([
  ['a stranger', STRANGER, true],
  ['a known customer', SAMPLE_TELEPHONES.member, false],
])('%s signs in by SMS code, without a seed', async (_who, telephone, isNew) => {
  const { sendCode, signIn, me } = await setUp();
  const { code, salt, hashed_code } = await sendCode(telephone);
  expect(hashed_code).toBe(
    createHash('sha256')
      .update(code + salt)
      .digest('hex'),
  );

  const answer = (await signIn({ telephone, verification_code: code })).json();
  expect(answer.success_redirect_path.includes('new_sign_up=true')).toBe(isNew);
  expect(await me()).toEqual({ id: answer.id, telephone });
});

test('a code holds once, and only for its own number', async () => {
  const { sendCode, signIn, me } = await setUp();
  const { code } = await sendCode(STRANGER);
  for (const customer of [
    { telephone: STRANGER, verification_code: '0000' },
    { telephone: SAMPLE_TELEPHONES.member, verification_code: code },
    { telephone: SAMPLE_TELEPHONES.member },
    {},
  ]) {
    expect((await signIn(customer)).status).toBe(401);
  }
  expect(await me()).toBeNull();

  const right = { telephone: STRANGER, verification_code: code };
  expect((await signIn(right)).status).toBe(200);
  expect((await signIn(right)).status).toBe(401);
});

test('a one-click token signs the sample member in', async () => {
  const { signIn, me } = await setUp();
  await signIn({ jverification_login_token: 'token' });
  expect(await me()).toMatchObject({ telephone: SAMPLE_TELEPHONES.member });
});

test('WeChat makes a customer without a telephone once, or finds the seeded one', async () => {
  const { get, post, me } = await setUp();
  const signIn = async () => (await get('/authentications/wechat_native?code=abc&')).json();
  expect((await get('/authentications/wechat_native?code=&')).status).toBe(401);

  const first = await signIn();
  expect(first).toEqual({ new_sign_up: true, customer: await me() });
  expect(first.customer.telephone).toBeNull();
  expect(await signIn()).toEqual({ ...first, new_sign_up: false });

  await post('/_service/seed', { customer: 'visitor', weChat: 'member' });
  expect((await signIn()).customer.telephone).toBe(SAMPLE_TELEPHONES.member);
});

type Client = Awaited<ReturnType<typeof setUp>>;

test.each<[string, (client: Client) => Promise<unknown>]>([
  ['signing out', ({ ask }) => ask(MUTATION_SIGNOUT)],
  ['the endSession action', ({ post }) => post('/_service/do', { action: 'endSession' })],
  ['a new seed', ({ origin }) => fetch(`${origin}/_service/seed`, { method: 'POST' })],
])('after %s the old cookie names nobody', async (_what, end) => {
  const client = await setUp();
  const seeded = await client.post('/_service/seed');
  const { customerId, telephone, session } = seeded.json();
  const [pair, ...attributes] = String(seeded.headers['set-cookie']).split('; ');
  expect(pair).toBe(`_mivora_session=${session}`);
  expect(attributes).toContain('Path=/');
  expect(attributes).not.toContain('HttpOnly');
  expect(await client.me()).toEqual({ id: customerId, telephone });

  await end(client);
  expect(await client.ask('{ me { id } }')).toEqual({ data: { me: null } });
});
