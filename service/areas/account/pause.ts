/*
 * Lets a member pause her membership and take it up again. A request only marks it as
 * pending_hold; the beginPause action turns that into on_hold, and reactivating or endPause makes
 * it active. The billing date moves by the length of the pause when the pause begins, not when it
 * is requested.
 */
import { chinaNow, formatDate, readDate } from '@/platform/clocks';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { HttpError } from '../../core/HttpError';
import type { World } from '../../core/World';
import { forSignedIn, steeredCustomer } from '../customers/sessions';
import { subscriptionOf } from '../plans/plans';
import { membership, ON_HOLD, PENDING_HOLD } from './membershipSeeds';

type Subscription = Answer<'Subscription'>;

const LONGEST_PAUSE_DAYS = 30;
const DAY = 'YYYY-MM-DD';

/**
 * Compares the starts of both days, so the hour doesn't matter: tomorrow gives 1, today 0, and a
 * past day a negative number. A missing date gives 0.
 */
const daysUntil = (date?: string | null) =>
  readDate(date)?.startOf('day').diff(chinaNow().startOf('day'), 'day') ?? 0;

function moveBillingDate(subscription: Subscription, days: number) {
  subscription.billing_date = formatDate(
    readDate(subscription.billing_date)?.add(days, 'day'),
    DAY,
  );
}

function resume(subscription: Subscription) {
  const running = { status: 'active', on_hold: false, can_hold_subscription: true };
  Object.assign(subscription, running, { hold_date: null });
}

/** Her subscription, if it has this status. */
function steeredSubscription(world: World, status: string): Subscription {
  const subscription = subscriptionOf(steeredCustomer(world));
  if (subscription?.status !== status) throw new HttpError(400, `Her membership isn't ${status}.`);
  return subscription;
}

export const pause: Area = {
  flags: [membership],

  resolvers: {
    Mutation: {
      HoldSubscription: forSignedIn((customer, { input }: { input: { to_date?: string } }) => {
        const subscription = subscriptionOf(customer);
        // Keeps the first ten characters, the day, and drops a time that may follow.
        const hold_date = input.to_date?.slice(0, DAY.length);
        const days = daysUntil(hold_date);
        if (!subscription?.can_hold_subscription) return { errors: ['当前会员不能申请暂停'] };
        // A missing date counts as 0 days and is refused here. The negated range would refuse NaN
        // as well, which two separate comparisons would let through.
        if (!(days >= 1 && days <= LONGEST_PAUSE_DAYS)) return { errors: ['最长可以申请暂停30天'] };
        Object.assign(subscription, PENDING_HOLD, { hold_date });
        return { errors: [] };
      }),

      ReactivateSubscription: forSignedIn((customer) => {
        const subscription = subscriptionOf(customer);
        if (!subscription?.hold_date) return { subscription, errors: ['会员没有暂停'] };
        // The days that she doesn't pause after all were added when the pause began.
        if (subscription.on_hold) moveBillingDate(subscription, -daysUntil(subscription.hold_date));
        resume(subscription);
        return { subscription, errors: [] };
      }),
    },
  },

  actions: {
    /** Everything is back in the warehouse. */
    beginPause(world) {
      const subscription = steeredSubscription(world, PENDING_HOLD.status);
      Object.assign(subscription, ON_HOLD);
      moveBillingDate(subscription, daysUntil(subscription.hold_date));
    },
    endPause: (world) => resume(steeredSubscription(world, ON_HOLD.status)),
  },
};
