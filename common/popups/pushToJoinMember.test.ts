/*
 * Checks that pushToJoinMember, with the plan screen as the current route, emits one event and
 * leaves navigate alone.
 */
import { rootStores } from '@/stores';
import type { PromoCode } from '@/stores/customer/CouponStore';
import { listenTo } from '../events/events';
import { pushToJoinMember } from './pushToJoinMember';

test('an open plan screen is refreshed instead of opened again', () => {
  const navigate = jest.fn();
  const onRefresh = jest.fn();
  // These ids are expected back, which holds only while the store has no plan to keep.
  const code = { subscription_type_ids: ['8'] } as PromoCode;
  listenTo('planOffered', onRefresh);
  rootStores.modalStore.currentRoute = 'JoinMember';

  pushToJoinMember({ navigate } as never, code);

  expect(onRefresh.mock.calls).toEqual([[{ ids: ['8'], nowCoupon: code }]]);
  expect(navigate).not.toHaveBeenCalled();
});
