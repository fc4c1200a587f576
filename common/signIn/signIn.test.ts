// Both ways to sign in, against the local service.

import { when } from 'mobx';
import { SERVICE_TYPES } from '@/api';
import { appState } from '@/platform/device/appState';
import { standIns } from '@/platform/sdk/standIns';
import { weChat } from '@/platform/sdk/weChat';
import { settings } from '@/platform/settings';
import { SAMPLE_TELEPHONES } from '@/service/areas/customers/sampleCustomers';
import { testClient } from '@/service/testClient';
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { sentEvents } from '../analytics/sentEvents';
import { LoginFormState } from './form/LoginFormState';
import { isWrongCode, type SignInFailure, telephoneSignIn } from './telephoneSignIn';
import { weChatSignIn } from './weChatSignIn';

// Asked once the line is quiet, when the test is long over.
jest.mock('../loaders/getProductSearchSections', () => ({ getProductSearchSections() {} }));

const STRANGER = '13912345678';
const { appStore, couponStore, currentCustomerStore, userPersonaStore } = rootStores;
/**
 * Kept at load, before `beforeEach` puts its own function in place. Read later, it would be the
 * replacement, and a request to another origin would call itself without end.
 */
const realFetch = fetch;

let service: Awaited<ReturnType<typeof testClient>>;
let requests: { url: URL; answered: Promise<unknown> }[] = [];

beforeEach(async () => {
  service = await testClient();
  requests = [];
  globalThis.fetch = async (address, init) => {
    const url = new URL(String(address));
    if (url.origin !== settings.webOrigin) return realFetch(address, init);
    const answered = service.send(url.pathname + url.search, init);
    // Noted before the answer is awaited, so that `allAnswered` can also wait for requests still
    // under way.
    requests.push({ url, answered });
    const { body, status } = await answered;
    return new Response(body, { status });
  };
  forgetCustomer();
  // An action left over from another test would otherwise run at the next successful sign-in.
  currentCustomerStore.loginModalAction = null;
  Object.assign(appStore, { isGuided: false, userAgreementAccepted: true });
  standIns.reset();
  standIns.setSwitch('weChatInstalled', true);
});

/**
 * The first pause lets pending callbacks send their requests, the second lets them handle the
 * answers. Requests sent during that second pause are not waited for.
 */
async function allAnswered() {
  await new Promise(setImmediate);
  await Promise.all(requests.map(({ answered }) => answered));
  await new Promise(setImmediate);
}

type Way = (
  onSuccess: () => void,
  onFailure: (failure?: SignInFailure) => void,
  onNoCustomer: () => void,
) => void;

/** Gives the callbacks that ran. */
async function signIn(way: Way) {
  const outcomes: string[] = [];
  await new Promise((resolve) => {
    // The first outcome ends the waiting, but later ones are still pushed. With the wait for open
    // requests below, `['success']` therefore shows that no second callback ran.
    const end = (outcome: string) => resolve(outcomes.push(outcome));
    // `weChatSignIn` calls its failure callback without an argument, which counts as 'failure';
    // the telephone way gives 'wrong code' for status 401.
    way(
      () => end('success'),
      (failure) => end(failure && isWrongCode(failure) ? 'wrong code' : 'failure'),
      () => end('nobody'),
    );
  });
  await allAnswered();
  return outcomes;
}

const bySms =
  (verificationCode: string, hashCode?: object): Way =>
  (...callbacks) =>
    telephoneSignIn({ telephone: STRANGER, verificationCode, hashCode }, ...callbacks);
/**
 * Without a telephone, `telephoneSignIn` sends the text as `jverification_login_token`.
 */
const byToken: Way = (...callbacks) =>
  telephoneSignIn({ verificationCode: 'token', showToast: true }, ...callbacks);

async function sendCode() {
  // Goes straight to the service, past the replaced `fetch`, and so does not show up in
  // `requests`.
  const { data } = await service.ask(SERVICE_TYPES.common.MUTATION_GET_PHONE_CODE, {
    input: { telephone: STRANGER },
  });
  const { code } = (await service.get(`/_service/code?telephone=${STRANGER}`)).json();
  return { code, hashCode: data.SendVerificationCode };
}

const queriesTo = (path: string) =>
  requests
    .filter(({ url }) => url.pathname === path)
    .map(({ url }) => Object.fromEntries(url.searchParams));
const milestones = () => queriesTo('/static/sigerr');

test('a stranger signs up with a pasted code, even if the pending action throws', async () => {
  const { code } = await sendCode();
  const seenByAction: unknown[] = [];
  // Reads the telephone when it runs: finding STRANGER there shows that her record was stored
  // before the action. Its error must not turn the success into a failure.
  currentCustomerStore.setLoginModalVisible(true, () => {
    seenByAction.push(currentCustomerStore.telephone);
    throw new Error('broken screen');
  });

  expect(await signIn(bySms(` ${code} `))).toEqual(['success']);
  expect(seenByAction).toEqual([STRANGER]);
  expect(currentCustomerStore.loginModalVisible).toBe(false);
  expect(appStore).toMatchObject({
    isGuided: true,
    toastMessage: null,
    finishedLoginStatus: { beginning: true, fillSalesCode: false },
  });
  expect(sentEvents()).toContainEqual(['new_sign_up', { _id: currentCustomerStore.id }]);
  // The diagnostics get a masked number: 13912345678 becomes 139****5678.
  expect(milestones()).toEqual(
    ['signin_ok', 'signin_user_ready'].map((message) => ({
      telephone: '139****5678',
      message,
      date: expect.any(String),
    })),
  );
});

test('a member signs in by one click and out again', async () => {
  appStore.isGuided = true;
  expect(await signIn(byToken)).toEqual(['success']);
  expect(currentCustomerStore.telephone).toBe(SAMPLE_TELEPHONES.member);
  expect(couponStore.validPromoCodes).not.toHaveLength(0);
  expect(appStore.toastMessage?.text).toBe('登入成功');
  expect(appStore.finishedLoginStatus.beginning).toBe(false);
  expect(JSON.stringify(milestones())).not.toContain('token');

  forgetCustomer();
  await allAnswered();
  expect(currentCustomerStore.id).toBeNull();
  expect(couponStore.validPromoCodes).toHaveLength(0);
});

test.each([
  ['/home?new_sign_up=true', true],
  ['/home', false],
])(
  'sent on to %s, she is offered the sales-code form: %s',
  async (success_redirect_path, isOffered) => {
    // Both rows ask for the form, so the path alone decides: '/home' lacks `new_sign_up=true`,
    // which makes her no new customer, and the form is withheld.
    const data = { id: 7, success_redirect_path, popup_sales_code_form: true };
    // A steered answer brings no session of its own.
    await service.post('/_service/seed');
    await service.post('/_service/next', { path: '/profile', data });
    expect(await signIn(byToken)).toEqual(['success']);
    expect(appStore.finishedLoginStatus.fillSalesCode).toBe(isOffered);
  },
);

test('a WeChat sign-up carries her typed answers whole, keeps them, and owes a number', async () => {
  const answer = { portrait_question_id: 1, content: 'H&M #1' };
  // Unencoded, the `&` would end the parameter and the `#` would cut off the rest of the query, as
  // the gateway's `GET` appends values as they are.
  userPersonaStore.updatePortraitAnswers({ brand: answer });

  expect(await signIn(weChatSignIn)).toEqual(['success']);
  expect(queriesTo('/authentications/wechat_native')).toMatchObject([
    { platform: 'android', utm_source: 'mivora', portrait_result: JSON.stringify([answer]) },
  ]);
  expect(userPersonaStore.portraitAnswers).not.toBeNull();
  expect(currentCustomerStore.telephone).toBeNull();
  // The answer brought no telephone, so `weChatSignIn` skips `identifyCustomer`.
  expect(standIns.calls.map(({ method }) => method)).not.toContain('login');
});

// The refusal is caught, null and 'forged' do not match the state that was sent, and the third
// answer matches but holds no code. Each leaves `weChatSignIn` without a code, so it returns
// before its `GET`.
test.each<[string, typeof weChat.authorise]>([
  ['is refused', () => Promise.reject({ errCode: -2 })],
  ['has no answer', async () => null],
  ['has no code', async (_scope, state) => ({ errCode: 0, state })],
  ["answers another's request", async () => ({ errCode: 0, code: 'code', state: 'forged' })],
])('a WeChat authorisation that %s fails without a request', async (_, authorise) => {
  jest.spyOn(weChat, 'authorise').mockImplementationOnce(authorise);
  expect(await signIn(weChatSignIn)).toEqual(['failure']);
  expect(requests).toEqual([]);
});

test('a WeChat authorisation without an answer fails some seconds after her return', async () => {
  // `allAnswered` waits on `setImmediate`, which has to stay real.
  jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });
  const listen = jest.spyOn(appState, 'listen');
  jest.spyOn(weChat, 'authorise').mockReturnValueOnce(new Promise(() => {}));
  // Not awaited: everything up to `appState.listen` runs synchronously, so the listener is already
  // there for the statuses below.
  const outcome = signIn(weChatSignIn);
  // The first 'active' starts the five seconds, 'background' cancels them, and the second 'active'
  // starts them anew. Advancing by 5000 then just reaches `ANSWER_MS`.
  const statuses = ['active', 'background', 'active'] as const;
  for (const status of statuses) listen.mock.lastCall?.[0](status);
  jest.advanceTimersByTime(5000);
  jest.useRealTimers();
  expect(await outcome).toEqual(['failure']);
});

test('a wrong code is told apart, and the diagnostics learn only that it was wrong', async () => {
  const { hashCode } = await sendCode();
  expect(await signIn(bySms('0000', hashCode))).toEqual(['wrong code']);
  // Compared whole, so the typed code would show up as an extra field. `is_true_code` is text
  // because it travels in a query.
  expect(milestones()).toEqual([
    {
      telephone: '139****5678',
      message: 'signin_failure',
      date: expect.any(String),
      is_true_code: 'false',
    },
  ]);
});

// The last column lists the milestones in order. `signin_ok` precedes the record's error because
// the service had already accepted the token; the WeChat rows expect none.
test.each<[string, Way, object, string, string[]]>([
  [
    'the service is down',
    byToken,
    { path: '/profile', status: 500 },
    'failure',
    ['signin_failure'],
  ],
  ['it answers rubbish', byToken, { path: '/profile', data: {} }, 'failure', ['signin_failure']],
  [
    'it answers WeChat with rubbish',
    weChatSignIn,
    { path: '/authentications/wechat_native', data: {} },
    'failure',
    [],
  ],
  [
    'her record fails',
    byToken,
    { field: 'me', status: 500 },
    'failure',
    ['signin_ok', 'signin_user_ready_error'],
  ],
  ['her record is empty', weChatSignIn, { field: 'me', data: { me: null } }, 'nobody', []],
])('the waiting ends when %s', async (_, way, rule, outcome, messages) => {
  await service.post('/_service/next', rule);
  expect(await signIn(way)).toEqual([outcome]);
  expect(currentCustomerStore.id).toBeNull();
  expect(milestones().map(({ message }) => message)).toEqual(messages);
});

test('a second tap needs no second code when only her record had failed', async () => {
  const form = new LoginFormState();
  const { code } = await sendCode();
  form.toggleAgreement();
  form.updateTelephone(STRANGER);
  form.updateVerificationCode(code);
  // Fails her record once, after the code has been accepted. `telephoneSignIn` then hands `finish`
  // to `onFailure`, which repeats the record request without sending the code.
  await service.post('/_service/next', { field: 'me', status: 500 });

  for (let tap = 0; tap < 2; tap++) {
    form.doSignIn();
    await when(() => !form.isTelephoneLogin || !!currentCustomerStore.id);
  }
  expect(currentCustomerStore.telephone).toBe(STRANGER);
  // One sign-in request for two taps: the service would refuse a code it has already accepted.
  expect(queriesTo('/profile')).toHaveLength(1);
});
