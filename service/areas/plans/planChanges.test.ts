/*
 * Checks through the service's own endpoints how a customer changes her plan: which levels are
 * offered at what price, when the change is refused, and what becomes of a cart that no longer
 * fits. Each test opens its own client, seeds a situation, and then mixes GraphQL requests with
 * actions that move the sample world on. The seed has to come before the requests that depend on
 * it.
 */
import { SERVICE_TYPES } from '@/api';
import { testClient } from '../../testClient';

const { QUERY_SUBSCRIPTION_CHANGE_RULES: RULES } = SERVICE_TYPES.common;
/**
 * Rule 1 leads to the level 轻享. The rule's id is a string in the answers but a number in this
 * input.
 */
const CHANGE = `mutation { CustomerSubscriptionTypeChange(
  input: { subscription_type_change_rule_id: 1, payment_method_id: -1 }
) { success errors { message } } }`;
const BUTTON = `{ me { subscription { subscription_type {
  change_subscription_type_btn { state btn_tips }
} } } }`;
const CART = `{ me { tote_cart {
  clothing_items { id } validate_result_v1 { errors { error_code } }
} } }`;

// A level missing from a row must not be offered at all: plan 19 expects two rules, plan 1 expects
// 轻享 and 尊享 only.
test.each([
  ['1', { 轻享: 0, 尊享: 50 }],
  ['2', { 轻享: 0, 尊享: 150 }],
  ['19', { 尊享: 555, 优享: 405 }],
  ['33', { 轻享: 0, 优享: 0 }],
])(
  'whoever holds plan %s is offered each other level once, a dearer one for what it costs more',
  async (id, prices) => {
    const { post, ask } = await testClient();
    // She starts without a plan, so the one bought next is the only one that the rules can start
    // from.
    await post('/_service/seed', { customer: 'registered' });
    await ask(
      `mutation { ExtendSubscription(input: { subscription_type_id: "${id}" }) { errors } }`,
    );
    // Buying only places an order; the plan is granted once that is paid, and before then there
    // would be no rules to read.
    await post('/_service/do', { action: 'payOrder' });
    const { subscription_type_change_rules: rules } = (await ask(RULES)).data;
    // For arrays toMatchObject also compares length and order, so an extra rule fails the test,
    // and the levels in each row must stand in the order in which the service lists them.
    expect(rules).toMatchObject(
      Object.entries(prices).map(([display_name_v2, final_price]) => ({
        to_subscription_type: { display_name_v2 },
        preview: { final_price },
      })),
    );
  },
);

test('with a tote that isn’t sent yet she keeps her plan, and reads why', async () => {
  const { post, ask } = await testClient();
  await post('/_service/seed', { tote: 'locked' });
  const button = (await ask(BUTTON)).data.me.subscription.subscription_type
    .change_subscription_type_btn;
  expect(button).toEqual({ state: 'show_tips', btn_tips: expect.stringContaining('未发货') });
  // The mutation must refuse with the very words that the button shows, so the text is taken from
  // the button's answer.
  const refusal = { success: false, errors: [{ message: button.btn_tips }] };
  expect((await ask(CHANGE)).data.CustomerSubscriptionTypeChange).toEqual(refusal);

  // Once the tote is sent, the same mutation goes through with no other change.
  await post('/_service/do', { action: 'shipTote' });
  expect((await ask(CHANGE)).data.CustomerSubscriptionTypeChange.success).toBe(true);
});

test('a cart that is too large for her new plan keeps all, and can’t be ordered', async () => {
  const { post, ask } = await testClient();
  await post('/_service/seed', { cart: 'full' });
  // Kept so that the items can be compared afterwards: only validate_result_v1 may differ.
  const before = (await ask(CART)).data.me.tote_cart;
  // No payOrder follows, as the new plan's limits are expected to count as soon as this mutation
  // has answered.
  await ask(CHANGE);
  expect((await ask(CART)).data.me.tote_cart).toEqual({
    ...before,
    validate_result_v1: {
      errors: [
        { error_code: 'error_too_many_clothes' },
        { error_code: 'error_too_many_accessories' },
      ],
    },
  });
});
