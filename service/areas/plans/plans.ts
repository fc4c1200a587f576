/*
 * Keeps each customer's membership and the steps that start, begin and end it. The record is made
 * from her kind and the seed flags, and other modules reach it through subscriptionOf, often to
 * write straight into the object that they get. Her membership can be null, so code that writes to
 * it has to allow for that. A new membership replaces the object, while a new period or an expiry
 * changes it in place.
 */
import { TRIAL_PROMO_CODES } from '@/common/TRIAL_PROMO_CODES';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { dateIn } from '../../core/dates';
import { ownAddress } from '../../core/ownAddress';
import { seedFlag } from '../../core/World';
import { seededMembership } from '../account/membershipSeeds';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { steeredCustomer } from '../customers/sessions';
import { CONTRACT_TEXTS_PATH } from '../payments/contractTexts';
import { cartEntryPending } from '../product/productSeeds';
import { describePlan, quarterlyPlan } from './samplePlans';

/** The membership came with this code: both are free-tote trials. */
const promoPlan = seedFlag('promoPlan', [null, ...TRIAL_PROMO_CODES]);

/**
 * Leaves out the plan and the id, so an expired membership still shows what she had and can be
 * renewed from it.
 */
const runOut = (): Answer<'Subscription'> => ({
  status: 'cancelled',
  billing_date: dateIn(-10),
  totes_left: 0,
  totes_left_tips: null,
  can_hold_subscription: false,
  next_tote_status: { can_create_tote: false, message: '会员已过期，续费后可继续下单' },
});

/**
 * The base for both the seeded and the newly bought memberships. Since the callers spread their
 * own fields after it, whatever they don't name keeps the value given here.
 */
const runningSubscription = (id: string): Answer<'Subscription'> => ({
  id,
  status: 'active',
  ...describePlan(quarterlyPlan),
  billing_date: dateIn(45),
  billing_date_extending: false,
  remain_additional_days: 0,
  on_hold: false,
  can_hold_subscription: true,
  totes_left: 3,
  totes_left_tips: '剩余3个衣箱',
  tote_entry_state: 'default',
  next_tote_status: { can_create_tote: true },
  contract_display: { menu_display: true, tote_display: false, order_display: false },
  auto_charge_management_page: {
    new_subscription_type: true,
    configuration_file_url_v3: ownAddress(CONTRACT_TEXTS_PATH),
  },
});

/**
 * The order decides: a pending cart entry overrides the sample's 'default' state, and the last
 * spread can override both. When cartEntryPending is falsy, the && hands the spread a value
 * without fields, and nothing is added.
 */
const membershipOf = customerRecords(({ id, kind }, world) => ({
  subscription:
    kind === 'registered'
      ? null
      : {
          ...runningSubscription(id),
          ...(cartEntryPending.of(world) &&
            ({ tote_entry_state: cartEntryPending.of(world) } as Answer<'Subscription'>)),
          ...(kind === 'expired' ? runOut() : seededMembership(world)),
        },
}));

/**
 * Gives the stored object itself, so assigning to its fields changes her membership for later
 * readers too.
 */
export const subscriptionOf = (customer: Customer) => membershipOf(customer).subscription;

/** From now on she is a member, with these fields in place of the sample's. */
export function startMembership(customer: Customer, fields: Answer<'Subscription'>) {
  // An object fetched before this call is no longer hers, and writing to it has no effect on the
  // new membership.
  membershipOf(customer).subscription = { ...runningSubscription(customer.id), ...fields };
}

/** Her first tote is on its way. */
export function beginPeriod(customer: Customer) {
  // Only these two fields change; the billing date and the totes stay as they were. Without a
  // membership nothing happens.
  const begun = { billing_date_extending: false, remain_additional_days: 0 };
  Object.assign(subscriptionOf(customer) ?? {}, begun);
}

export const plans: Area = {
  flags: [promoPlan],

  resolvers: {
    Subscription: { promo_code: (_subscription, _args, { world }) => promoPlan.of(world) },
    Customer: {
      subscription: subscriptionOf,
    },
  },

  actions: {
    /** The last day of her membership passes. */
    expireMembership(world) {
      // Expires one customer's membership, that of steeredCustomer. If she has none, the fields go
      // into an object that is thrown away.
      Object.assign(subscriptionOf(steeredCustomer(world)) ?? {}, runOut());
    },
  },
};
