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
