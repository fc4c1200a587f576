import { readDate } from '@/platform/clocks';
import type { Subscription } from '@/stores/customer/CustomerRecord';

/** The new kind of subscription is charged two days ahead, the old one a day after its end. */
export function getRenewalDate(subscription: Subscription | null): string {
  const days = subscription?.auto_charge_management_page?.new_subscription_type ? -2 : 1;
  return readDate(subscription?.billing_date)?.add(days, 'day').format('YYYY.MM.DD') ?? '';
}
