/*
 * Follows a newly registered customer up to her first tote, with GraphQL requests for what she
 * does and service actions for what happens around her. Each test makes its own client and seeds
 * it before anything else. They check when the plan's period starts, what new exclusions do to a
 * filled tote, and what the daily recommendations may contain.
 */
import { SERVICE_TYPES } from '@/api';
import { testClient } from '../../testClient';

const { MUTAITON_UPDATE_PRODUCT_FILTER, QUERY_ME_STATE_TIPS, QUERY_ME_SUBSCRIPTION } =
  SERVICE_TYPES.me;
const BUY = 'mutation { ExtendSubscription(input: { subscription_type_id: "2" }) { errors } }';
const FILL = 'mutation { QueueProductSizer(input: {}) { errors } }';
const CART = `{ me { tote_cart {
  clothing_items { product { title } } accessory_items { product { title } }
} } }`;

test('the period of a first plan begins once the first tote is sent', async () => {
  const { post, ask } = await testClient();
  // Two queries each answer a part of the membership; merged, they can be checked in one match.
  const membership = async () => ({
    ...(await ask(QUERY_ME_SUBSCRIPTION)).data.me.subscription,
    ...(await ask(QUERY_ME_STATE_TIPS)).data.me.subscription.state_tips,
  });
  await post('/_service/seed', { customer: 'registered' });
  await ask(BUY);
  await post('/_service/do', { action: 'payOrder' });
  // The plan is paid but no tote has been sent, so the description must not name an end of the
  // period yet.
  expect(await membership()).toMatchObject({
    billing_date_extending: true,
    remain_additional_days: 7,
    description: expect.not.stringContaining('有效期至'),
  });

  await ask(FILL);
  await post('/_service/do', { action: 'fillTote' });
  await ask(`mutation { ToteCartCheckoutV2(input: { subscription_type_express_type_id: "2",
    shipping_address: { full_name: "周雨桐", telephone: "13900001111", state: "广东省",
      city: "深圳市", district: "南山区", address_1: "海棠路18号" } }) { success } }`);
  // Checking out alone doesn't start the period. This match before 'shipTote' shows that the
  // shipping is what does.
  expect(await membership()).toMatchObject({ billing_date_extending: true });
  await post('/_service/do', { action: 'shipTote' });
  expect(await membership()).toMatchObject({
    billing_date_extending: false,
    description: expect.stringContaining('有效期至'),
  });
});

test('a first tote gives up what she excludes after it was filled', async () => {
  const { post, ask } = await testClient();
  const titles = async () => {
    const { clothing_items, accessory_items } = (await ask(CART)).data.me.tote_cart;
    return [...clothing_items, ...accessory_items].map(({ product }) => product.title).join(' ');
  };
  await post('/_service/seed', { customer: 'registered', entry: 'normal_question' });
  await ask(FILL);
  await post('/_service/do', { action: 'fillTote' });
  const before = await titles();
  const excluded = ['短裤', '红', '波点', '戒指'];
  // Makes sure that the cart holds each excluded word at first; otherwise its absence later would
  // prove nothing.
  expect(excluded.filter((word) => before.includes(word))).toEqual(excluded);

  const filters = {
    onboarding_clothing_categories: ['977'],
    clothing_colors: ['red'],
    prints: ['polka_dots'],
    accessory_categories: ['rings'],
  };
  await ask(MUTAITON_UPDATE_PRODUCT_FILTER, { input: { filters } });
  const after = await titles();
  expect(excluded.filter((word) => after.includes(word))).toEqual([]);
  // The count is of words, not pieces, so it assumes that new titles have as many words as the
  // old. An equal count shows that excluded pieces were replaced and not just removed.
  expect(after.split(' ')).toHaveLength(before.split(' ').length);
});

test('a newcomer’s first daily recommendations follow her answers, and are all new to her', async () => {
  const { post, ask } = await testClient();
  const daily = async () =>
    (await ask('{ personal_rec { items { like_status product { title } } } }')).data.personal_rec;
  await post('/_service/seed', { customer: 'registered', entry: 'normal_question' });
  // Before she has answered and a tote was filled, the answer is null and not an empty list.
  expect(await daily()).toBeNull();

  const filters = { onboarding_clothing_categories: ['977', '980'] };
  await ask(MUTAITON_UPDATE_PRODUCT_FILTER, { input: { filters } });
  await ask(FILL);
  await post('/_service/do', { action: 'fillTote' });
  const { items } = await daily();
  expect(items).toHaveLength(10);
  // Searching the cart as text covers clothing and accessories at once: a recommended title found
  // anywhere in it would not be new to her.
  const cart = JSON.stringify((await ask(CART)).data);
  for (const { like_status, product } of items) {
    // No like or dislike may be recorded yet for something she hasn't seen.
    expect(like_status).toBeNull();
    expect(product.title).not.toMatch(/短裤|毛衫/);
    expect(cart).not.toContain(product.title);
  }
});
