/*
 * Redeems a card worth 90 days and 6 totes. A subscription that isn't cancelled is extended in
 * place; otherwise a new one is started.
 */
import dayjs from 'dayjs';
import { dateIn } from '../../core/dates';
import { startMembership, subscriptionOf } from '../plans';
import { withTotes } from '../plans/samplePlans';
import type { Customer } from '../sampleCustomers';
import { NOT_STARTED } from './membershipSeeds';

const CARD = { days: 90, totes: 6 };

/** Makes her a member for a quarter, or adds a quarter to her running membership. */
export function redeemMembershipCard(customer: Customer) {
  const held = subscriptionOf(customer);
  if (held && held.status !== 'cancelled') {
    // Two totes left become 8. The days count from the held billing date and not from today:
    // 2025-01-01 becomes 2025-04-01.
    Object.assign(held, withTotes((held.totes_left ?? 0) + CARD.totes), {
      billing_date: dayjs(held.billing_date).add(CARD.days, 'day').format('YYYY-MM-DD'),
    });
    return;
  }
  startMembership(customer, {
    ...NOT_STARTED,
    ...withTotes(CARD.totes),
    billing_date: dateIn(CARD.days),
    tote_entry_state: held ? 'cart_guide' : 'normal_question',
  });
}
