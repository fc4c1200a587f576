/*
 * Checks what a customer sees after sending a new avatar: the waiting modal, the stored address
 * and the toast. Each case runs the upload against a fake service through start, then answers the
 * one request it made. The stores are the shared ones, so start puts back the avatar, id and toast
 * before each upload.
 */
import { createElement } from 'react';
import { connectGateway } from '@/api/connectGateway';
import { NETWORK_MESSAGE } from '@/api/failures';
import { rootStores } from '@/stores';
import { forgetCustomer } from '@/stores/customer/forgetCustomer';
import { session } from '@/stores/customer/session';
import { fakeService } from '@/testing/fakeService';
import { uploadCustomerPhoto } from './uploadCustomerPhoto';

const { appStore, currentCustomerStore, modalStore } = rootStores;
const customer = { __typename: 'Customer', id: '1', avatar_url: 'new', display_cart_entry: false };

const answerWith = (payload: object) => ({
  data: { UpdateCustomer: { __typename: 'UpdateCustomerPayload', ...payload } },
});

connectGateway({ ...rootStores, session });
jest.useFakeTimers({ doNotFake: ['setImmediate', 'nextTick'] });

/**
 * Resolves once the request has gone out but has no answer yet, so a test can change the stores in
 * between.
 */
function start() {
  const network = fakeService();
  Object.assign(currentCustomerStore, { id: '1', avatarUrl: 'old' });
  appStore.toastMessage = null;
  uploadCustomerPhoto('cGhvdG8=');
  return network.request();
}

// The errors case also carries a customer with the address 'new'. That the avatar stays 'old'
// shows that an answer with errors never reaches the code that stores the address.
test.each([
  ['a new picture', answerWith({ errors: [], customer }), 'new', '更换成功'],
  ['errors', answerWith({ errors: ['太大'], customer }), 'old', '太大'],
  ['no customer', answerWith({ errors: null, customer: null }), 'old', '更换失败，请重试'],
  ['rubbish', '<html>', 'old', NETWORK_MESSAGE],
])('an answer with %s', async (_, answer, avatarUrl, toast) => {
  const request = await start();
  expect(modalStore.modalVisible).toBe(true);
  await request.answer(answer);

  expect(modalStore.modalVisible).toBe(false);
  expect(currentCustomerStore.avatarUrl).toBe(avatarUrl);
  expect(appStore.toastMessage?.text).toBe(toast);
});

test('a late answer leaves the next modal alone', async () => {
  const request = await start();
  // This modal replaces the spinner, so hiding the spinner must close its own notice only, not
  // whatever is showing.
  modalStore.show(createElement('dialog'));
  await request.answer(answerWith({ customer }));
  expect(modalStore.modalVisible).toBe(true);
  expect(currentCustomerStore.avatarUrl).toBe('new');
});

test('an answer after a sign-out only takes the spinner away', async () => {
  const request = await start();
  // The avatar is null from here on. A late answer that still stored its address would put one
  // customer's picture into a signed-out session.
  forgetCustomer();
  await request.answer(answerWith({ customer }));
  expect(currentCustomerStore.avatarUrl).toBeNull();
  expect([modalStore.modalVisible, appStore.toastMessage]).toEqual([false, null]);
});
