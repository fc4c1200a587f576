/*
 * Decides which dialog, if any, comes before a tote's return. The checks run by priority: two
 * delivered totes first, then a membership with much time left, then a newer tote on its way, and
 * last renewal or the free selection. The first that applies wins, and null means that the return
 * can start at once.
 */
import { chinaNow, readDate } from '@/platform/clocks';
import type { CurrentCustomerStore } from '@/stores/customer/CurrentCustomerStore';
import { leftSubscriptionDays } from '@/stores/customer/leftSubscriptionDays';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { hasArrived } from '../card/toteCardRules';

export type Returner = Pick<
  CurrentCustomerStore,
  'freeService' | 'subscription' | 'inFirstMonthAndMonthlySubscriber'
>;

export type ReturnHint =
  | { name: 'olderFirst'; older: CurrentTote }
  | { name: 'plentyOfTime'; days: number; totesLeft: number }
  | { name: 'trial'; picture: string }
  | { name: 'mayOrderFirst' | 'offerFreeService' | 'renew' | 'newerUnderWay' };

/**
 * The limit itself is not yet plenty: 36 days for 2 totes gives no hint, 37 days does.
 */
const PLENTY_OF_DAYS_PER_TOTE = 18;
const TRIAL_BANNER = 'schedule_return_free_service_invite_trial';

function plentyOfTime({ subscription }: Returner): ReturnHint | null {
  const { totes_left: totesLeft, status, billing_date, on_hold, hold_date } = subscription ?? {};
  // Leaving at zero totes also keeps the division below from dividing by zero.
  if (!totesLeft || status === 'cancelled' || status === 'pending_hold') return null;
  if (leftSubscriptionDays(billing_date) / totesLeft <= PLENTY_OF_DAYS_PER_TOTE) return null;

  // On hold, the days run from the hold date, or from today if that can't be read. To 10 April it
  // is 40 days from 1 March, but 36 from 5 March.
  const from = (on_hold && readDate(hold_date)) || chinaNow();
  const days = readDate(billing_date)?.startOf('day').diff(from.startOf('day'), 'day') ?? 0;
  return { name: 'plentyOfTime', days, totesLeft };
}

/** With the free selection she may keep this tote until the next one has arrived. */
function freeServiceHint(customer: Returner): ReturnHint | null {
  const { freeService, subscription, inFirstMonthAndMonthlySubscriber } = customer;
  // Comes first, so a customer who is barred hears nothing even when her free selection is active.
  if (!freeService?.can_open_free_service) return null;
  if (freeService.state === 'active') return { name: 'mayOrderFirst' };
  const isClosing = freeService.state === 'apply_refund' || freeService.state === 'approved';
  if (isClosing || !inFirstMonthAndMonthlySubscriber) return null;

  const type = subscription?.subscription_type?.free_service_type;
  const banner = type?.invite_trial_free_service_banners?.find(
    ({ extra }) => extra === TRIAL_BANNER,
  );
  // A trial banner without a picture falls back to the plain offer.
  return banner?.image_url
    ? { name: 'trial', picture: banner.image_url }
    : { name: 'offerFreeService' };
}

/** What she should hear before this tote goes back. `currentTotes` has the newest first. */
export function chooseReturnHint(
  customer: Returner,
  currentTotes: readonly CurrentTote[],
  tote: CurrentTote,
): ReturnHint | null {
  const [newest, older] = currentTotes;
  const isNewest = newest?.id === tote.id;
  const allDelivered = currentTotes.every((each) => each.progress_status?.status === 'delivered');
  // Settles the matter for two delivered totes: the older goes back without a hint, even with
  // plenty of time left.
  if (older && currentTotes.length === 2 && allDelivered) {
    return isNewest ? { name: 'olderFirst', older } : null;
  }

  const plenty = plentyOfTime(customer);
  if (plenty) return plenty;
  if (!isNewest) return newest && !hasArrived(newest) ? { name: 'newerUnderWay' } : null;

  const { totes_left, status } = customer.subscription ?? {};
  // An unknown number of totes is not zero, so it leads to no hint instead of a call to renew.
  if (totes_left === 0) return status === 'cancelled' ? null : { name: 'renew' };
  return (totes_left ?? 0) > 0 ? freeServiceHint(customer) : null;
}
