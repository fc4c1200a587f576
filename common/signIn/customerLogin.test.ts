/*
 * Plays the one-click sign-in with scripted SDK answers and a fake service, then checks which
 * form, toast or spinner she is left with. The stores are put back before each test, but
 * customerLogin keeps its open page and its token redemption in module variables. Each test
 * therefore has to bring both to an end, or the next one would find its call ignored.
 */
import { createElement } from 'react';
import { standIns } from '@/platform/sdk/standIns';
import { rootStores } from '@/stores';
import { fakeService, settle } from '@/testing/fakeService';
import { sentEvents } from '../analytics/sentEvents';
import { customerLogin } from './customerLogin';

// setImmediate stays real, so work that waits on it can finish while the clock stands still.
jest.useFakeTimers({ doNotFake: ['setImmediate'] });

const { appStore, currentCustomerStore, modalStore } = rootStores;
const CONFIRMED = { code: 6000, loginToken: 'secret', content: 'secret' };
const FALLBACK = '为你跳转至手机号登录';
let service: ReturnType<typeof fakeService>;

const pagesOpened = () => standIns.calls.filter(({ method }) => method === 'loginAuth').length;

/**
 * The answer is queued first, as customerLogin asks for the page on its way. A pending promise
 * keeps the page open.
 */
function leavePageWith(result: unknown) {
  standIns.answerNext('oneClickSignIn', 'loginAuth', result);
  return customerLogin();
}

beforeEach(() => {
  service = fakeService();
  standIns.reset();
  standIns.setSwitch('oneClickSupported', true);
  Object.assign(currentCustomerStore, {
    id: null,
    isAskedToSignIn: false,
    visibleLocalTelephone: false,
  });
  appStore.toastMessage = null;
  modalStore.hide();
});
// Runs out the timers that a test leaves behind, such as the delayed opening of the form, before
// the next test starts.
afterEach(() => jest.advanceTimersByTimeAsync(60_000));

test.each([
  ['she closes the page', { code: 6002 }, false, false, undefined],
  ['she chooses the SMS code', { code: 8000 }, true, true, undefined],
  ['the SDK fails', { code: 6001, content: 'fetch failed' }, true, false, FALLBACK],
  ['the SDK has no result', null, true, false, FALLBACK],
  ['the token is never answered', CONFIRMED, true, false, FALLBACK],
])('%s', async (_, result, loginModalVisible, visibleLocalTelephone, toast) => {
  await leavePageWith(result);
  // Long enough for the unanswered token request to give up and for the further second before the
  // form opens.
  await jest.advanceTimersByTimeAsync(21_000);
  expect(currentCustomerStore).toMatchObject({ loginModalVisible, visibleLocalTelephone });
  expect(appStore.toastMessage?.text).toBe(toast);
  expect(modalStore.modalVisible).toBe(false);
  expect(sentEvents()).toContainEqual(['dismiss_signin', { type: '一键登入界面' }]);
});

test('without the network the SMS form opens instead of the page', async () => {
  standIns.setSwitch('oneClickSupported', false);
  await customerLogin();
  expect(pagesOpened()).toBe(0);
  expect(currentCustomerStore.loginModalVisible).toBe(true);
});

test('a page that never answers leaves her the SMS form, and is tried again later', async () => {
  // The promise below replaces this at once, since its executor runs synchronously.
  let answerLate = (_result: object) => {};
  leavePageWith(
    new Promise((resolve) => {
      answerLate = resolve;
    }),
  );
  // Six seconds exceed the five that the page has to answer, so the next call gives up on it and
  // opens the form.
  await jest.advanceTimersByTimeAsync(6000);
  await customerLogin();
  expect([pagesOpened(), currentCustomerStore.loginModalVisible]).toEqual([1, true]);

  // What she has typed there would go with the form.
  answerLate({ code: 6001, content: 'timeout' });
  // The page was already given up, and after that only a sign-in is followed. This failure is
  // dropped.
  await settle();
  expect(currentCustomerStore.loginModalVisible).toBe(true);

  // The answer of a page still waited for closes the form before her choice is followed, so
  // closing the page leaves neither.
  await leavePageWith({ code: 6002 });
  expect([pagesOpened(), currentCustomerStore.loginModalVisible]).toEqual([2, false]);
});

test('a network check that never answers counts as no', async () => {
  standIns.answerNext('oneClickSignIn', 'checkVerifyEnable', new Promise(() => {}));
  // Not awaited, because it can't go on until the clock reaches the one-second limit below.
  customerLogin();
  await jest.advanceTimersByTimeAsync(1000);
  expect(currentCustomerStore.loginModalVisible).toBe(true);
});

test('the spinner ends when the session names nobody', async () => {
  await leavePageWith(CONFIRMED);
  // An accepted token isn't the end: the spinner stays until the session query is answered too.
  await (await service.request(0)).answer({ id: 7 });
  expect(modalStore.modalVisible).toBe(true);

  const asked = service.requests.find(({ address }) => address.endsWith('/api/query'));
  await asked?.answer({ data: { me: null, salesman: null, mall_cart: null } });
  expect(modalStore.modalVisible).toBe(false);
  expect(appStore.toastMessage).toBeNull();
});

test('the end of the spinner leaves a later dialog alone', async () => {
  await leavePageWith(CONFIRMED);
  // This takes the spinner's place. The failure then hides only the spinner's own layer, so the
  // dialog stays.
  modalStore.show(createElement('dialog'));
  await (await service.request()).answer('', 500);
  expect(modalStore.modalVisible).toBe(true);
});

test('a second tap opens no page while the first is open, redeemed or done', async () => {
  let confirm = (_result: object) => {};
  leavePageWith(
    new Promise((resolve) => {
      confirm = resolve;
    }),
  );
  // Three guards are tried in turn: the open page here, the token being redeemed next, and the
  // signed-in customer last.
  await customerLogin();
  confirm(CONFIRMED);
  await settle();
  await customerLogin();

  await (await service.request()).answer('', 401);
  currentCustomerStore.id = '7';
  await customerLogin();
  // The refused token has set the one-second fallback. It fires here, finds her signed in and
  // opens no form.
  await jest.advanceTimersByTimeAsync(1000);
  expect(pagesOpened()).toBe(1);
  expect(currentCustomerStore.loginModalVisible).toBe(false);
});
