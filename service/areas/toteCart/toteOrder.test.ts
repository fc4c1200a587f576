import { testClient } from '../../testClient';

const CHECK = '{ me { tote_cart { validate_result_v1 { success errors { error_code } } } } }';
const ORDER = `mutation { ToteCartCheckoutV2(input: {}) { success errors { error_code } tote { id } } }`;

test.each([
  ['pendingHold', 'error_subscription_on_hold_requested'],
  ['onHold', 'error_subscription_on_hold'],
])('a full cart can’t be ordered while her membership is %s', async (membership, error_code) => {
  const { post, ask } = await testClient();
  await post('/_service/seed', { membership, cart: 'full' });
  const refusal = { success: false, errors: [{ error_code }] };
  expect((await ask(CHECK)).data.me.tote_cart.validate_result_v1).toEqual(refusal);
  expect((await ask(ORDER)).data.ToteCartCheckoutV2).toEqual({ ...refusal, tote: null });
});

test.each([
  ['ends with its tote', false],
  ['stays once she has opened the service', true],
])('the free selection of a trial %s', async (_end, isOpened) => {
  const { post, ask } = await testClient();
  await post('/_service/seed', { contract: 'inApp', cart: 'full' });
  await ask('mutation { UseFreeServiceTrial(input: {}) { success } }');
  if (isOpened) {
    await ask(
      'mutation { PurchaseFreeService(input: { free_service_type_id: "1" }) { errors { message } } }',
    );
  }
  await ask('mutation { AutoFullToteCart(input: {}) { success } }');
  const { ToteCartCheckoutV2: ordered } = (
    await ask(`mutation { ToteCartCheckoutV2(input: { subscription_type_express_type_id: "2",
      shipping_address: { full_name: "周雨桐", telephone: "13900001111", state: "广东省",
        city: "深圳市", district: "南山区", address_1: "海棠路18号" } }) { success } }`)
  ).data;
  expect(ordered.success).toBe(true);
  const cart = (await ask('{ me { tote_cart { with_free_service } } }')).data.me.tote_cart;
  expect(cart.with_free_service).toBe(isOpened);
});
