import { SERVICE_TYPES } from '@/api';
import { testClient } from './testClient';

const { QUERY_NEW_BANNER_GROUP } = SERVICE_TYPES.banner;
const { MUTATION_SAVE_PROMO_CODE_TO_WALLET } = SERVICE_TYPES.popups;

const ORDER = `mutation { ToteCartCheckoutV2(input: { subscription_type_express_type_id: "2",
  shipping_address: { full_name: "周雨桐", telephone: "13900001111", state: "广东省",
    city: "深圳市", district: "南山区", address_1: "海棠路18号" } }) {
  tote { id locked_at tote_products { id } }
} }`;
const TOTE = '{ latest_rental_tote { locked_at } totes(filter: unrated) { id } }';
const RATE = `mutation ($input: RateProductsV2Input!) {
  RateProductsV2(input: $input) { errors rating_incentive { has_incentived } }
}`;
const POST = `mutation { CreateCustomerPhoto(input: { content: "好开心", photos: [{ url: "/1" }] }) {
  errors
} }`;
const CREDIT = '{ me { available_purchase_credit { amount } } }';

test('what she is promised for her ratings and a featured post comes, once', async () => {
  const { post, ask } = await testClient();
  const act = (action: string) => post('/_service/do', { action });
  const credit = async () => (await ask(CREDIT)).data.me.available_purchase_credit.amount;
  await post('/_service/seed', { cart: 'full', credit: 0, tote: 'none', pastTotes: 0 });

  const { tote } = (await ask(ORDER)).data.ToteCartCheckoutV2;
  await act('shipTote');
  await act('deliverTote');
  expect((await ask(TOTE)).data).toEqual({
    latest_rental_tote: { locked_at: tote.locked_at },
    totes: [{ id: tote.id }],
  });
  for (const { id } of tote.tote_products) {
    expect(await credit()).toBe(0);
    await ask(RATE, { input: { tote_id: tote.id, ratings: [{ tote_product_id: id }] } });
  }
  expect(await credit()).toBe(5);
  expect((await ask(TOTE)).data.totes).toEqual([]);

  await ask(POST);
  await act('replyToPost');
  await act('replyToPost');
  expect(await credit()).toBe(20);
});

test.each(['subscriber_home_float_hover', 'non_subscriber_home_float_hover'])(
  'the page behind %s gives her a code',
  async (display_position) => {
    const { post, ask, get } = await testClient();
    await post('/_service/seed');
    const [banner] = (await ask(QUERY_NEW_BANNER_GROUP, { display_position })).data.banner_group
      .banners;
    const [, promo_code] = /promo_code=(\w+)/.exec((await get(banner.link)).body) ?? [];
    const { data } = await ask(MUTATION_SAVE_PROMO_CODE_TO_WALLET, { input: { promo_code } });
    expect(data.SavePromoCodeToWallet.customer.valid_promo_codes).toContainEqual(
      expect.objectContaining({ code: promo_code }),
    );
  },
);
