import type { DocumentNode } from 'graphql';
import { SERVICE_TYPES } from '@/api';
import { withImageQuery } from '@/common/ui/pictures/getCurrentImageUrl';
import { hoursSince } from './core/dates';
import { testClient } from './testClient';

const { QUERY_BANNER_GROUP, QUERY_NEW_BANNER_GROUP } = SERVICE_TYPES.banner;
const { QUERY_COPYWRITING_ADJUSTMENTS, QUERY_FAQ } = SERVICE_TYPES.common;
const { QUERY_ME, QUERY_SEASON } = SERVICE_TYPES.me;
const { QUERY_ORDERS } = SERVICE_TYPES.orders;
const { QUERY_PRODUCT_SEARCH_SECTIONS, QUERY_REFRESH_PRODUCTS } = SERVICE_TYPES.products;

const firstPage = { filters: { page: 1, per_page: 2, filter_terms: ['clothing'], sort: 'any' } };

const START_UP: [DocumentNode, string, object?][] = [
  [QUERY_ME, 'mall_cart'],
  [QUERY_ORDERS, 'orders'],
  [QUERY_SEASON, 'season_change_prompt'],
  [QUERY_FAQ, 'faq_version'],
  [QUERY_PRODUCT_SEARCH_SECTIONS, 'product_search_context'],
  [QUERY_COPYWRITING_ADJUSTMENTS, 'copywriting_adjustments', { portrait_id: null }],
  [QUERY_NEW_BANNER_GROUP, 'banner_group', { display_position: 'clothing_list_top' }],
  [QUERY_BANNER_GROUP, 'banner_group', { name: 'secondary_banner' }],
  [QUERY_REFRESH_PRODUCTS, 'product_hybrid', firstPage],
];

test.each(['registered', 'member', 'expired'])(
  'what the app asks at its start is answered for a %s customer, and every address in it opens',
  async (customer) => {
    const { origin, post, ask, get } = await testClient();
    await post('/_service/seed', { customer, unpaidOrder: true });
    for (const [document, field, variables] of START_UP) {
      const answer = await ask(document, variables);
      expect(answer.errors).toBeUndefined();
      expect(answer.data[field]).not.toBeNull();

      for (const address of JSON.stringify(answer).match(/http:[^"]+/g) ?? []) {
        expect(new URL(address).origin).toBe(origin);
        const type = address.includes('/pictures/')
          ? 'image/'
          : (address.match(/\.(json)$/)?.[1] ?? 'html');
        const { status, headers } = await get(withImageQuery(address, 'imageView2/2/w/300'));
        expect([address, status, headers['content-type']]).toEqual([
          address,
          200,
          expect.stringContaining(type),
        ]);
      }
    }
  },
);

test.each([
  ['visitor', undefined, 'nobody'],
  ['registered', undefined, 'no plan'],
  ['member', undefined, 'valid'],
  ['member', 'expireMembership', 'run out'],
  ['expired', undefined, 'run out'],
])('the membership of a %s customer (action: %s): %s', async (customer, action, expected) => {
  const { post, ask } = await testClient();
  await post('/_service/seed', { customer });
  if (action) await post('/_service/do', { action });
  const { me } = (await ask(QUERY_ME)).data;
  const period = hoursSince(me?.subscription?.billing_date) > 0 ? 'run out' : 'valid';
  expect(me ? (me.subscription ? period : 'no plan') : 'nobody').toBe(expected);
});

test.each([
  [{}, 0],
  [{ unpaidOrder: true }, 1],
  [{ unpaidOrder: true, customer: 'expired' }, 0],
])('seeded with %j, %i orders await payment', async (flags, count) => {
  const { post, ask } = await testClient();
  await post('/_service/seed', flags);
  expect((await ask(QUERY_ORDERS)).data.orders).toHaveLength(count);
});
