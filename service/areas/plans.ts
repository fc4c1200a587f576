/*
 * Keeps a sample membership for each customer and answers the app's questions about it and about
 * the free service. The record starts from the customer's kind, and the resolvers, the expiry
 * action and startMembership all work on that one record through membershipOf. Expiry alters the
 * stored subscription in place, whereas startMembership puts a new object there, so callers should
 * ask subscriptionOf again instead of keeping an old result.
 */
import { TRIAL_PROMO_CODES } from '@/common/TRIAL_PROMO_CODES';
import type { Answer } from '../core/Answer';
import type { Area } from '../core/Area';
import { dateIn } from '../core/dates';
import { ownAddress } from '../core/ownAddress';
import { seedFlag } from '../core/World';
import { seededMembership } from './account/membershipSeeds';
import { customerRecords, customersOf } from './customers';
import { CONTRACT_TEXTS_PATH } from './payments/contractTexts';
import { poster } from './pictures';
import type { Customer } from './sampleCustomers';

/** The membership came with this code: both are free-tote trials. */
const promoPlan = seedFlag('promoPlan', [null, ...TRIAL_PROMO_CODES]);

const freeServiceType: Answer<'FreeServiceType'> = {
  id: '1',
  name: '自在选',
  clothing_count: 2,
  free_service_type_config: { popup_content: { img_url: poster('自在选', 600, 400) } },
  invite_trial_free_service_banners: [],
};

/**
 * The prices hang together: (1399 - 80) / 3 is 439.67, whose whole part is
 * auto_renew_price_per_month. Change one of them and the others need a look. With satisfies the
 * object is checked against the schema but keeps its exact type, so display_name is known to be
 * present where it is read below.
 */
export const quarterlyPlan = {
  id: '2',
  internal_name: 'quarterly',
  display_name: '季卡会员',
  display_name_v2: '季卡会员',
  sub_display_name: '3个月 · 6个衣箱',
  interval: 3,
  base_price: 1399,
  original_price: 1797,
  auto_renew_price_per_month: 439,
  clothing_count: 6,
  accessory_count: 4,
  max_totes: 6,
  is_accessory_slot_giveaway: false,
  preview: { auto_renew_discount: 80 },
  free_service_type: freeServiceType,
} satisfies Answer<'SubscriptionType'>;

/**
 * Holds just the fields that expiry changes, to be laid over a running subscription. It is a
 * function so that the date is worked out at the time of each call.
 */
const runOut = (): Answer<'Subscription'> => ({
  status: 'cancelled',
  billing_date: dateIn(-10),
  totes_left: 0,
  totes_left_tips: null,
  can_hold_subscription: false,
  next_tote_status: { can_create_tote: false, message: '会员已过期，续费后可继续下单' },
});

const runningSubscription = (id: string): Answer<'Subscription'> => ({
  id,
  status: 'active',
  subscription_type: quarterlyPlan,
  display_name: quarterlyPlan.display_name,
  current_subscription_type_name: quarterlyPlan.display_name,
  display_interval: '3个月',
  billing_date: dateIn(45),
  billing_date_extending: false,
  remain_additional_days: 0,
  on_hold: false,
  can_hold_subscription: true,
  totes_left: 3,
  totes_left_tips: '剩余3个衣箱',
  tote_entry_state: 'default',
  next_tote_status: { can_create_tote: true },
  greetings: [],
  contract_display: { menu_display: true, tote_display: false, order_display: false },
  auto_charge_management_page: {
    new_subscription_type: true,
    configuration_file_url_v3: ownAddress(CONTRACT_TEXTS_PATH),
  },
});

/**
 * Later spreads win: the running sample comes first, then what differs from it. An expired
 * customer gets runOut and none of the seeded membership fields, while a registered one has null,
 * which means that she never had a plan.
 */
const membershipOf = customerRecords(({ id, kind }, world) => ({
  subscription:
    kind === 'registered'
      ? null
      : {
          ...runningSubscription(id),
          ...(kind === 'expired' ? runOut() : seededMembership(world)),
        },
}));

export const subscriptionOf = (customer: Customer) => membershipOf(customer).subscription;

/** From now on she is a member, with these fields in place of the sample's. */
export function startMembership(customer: Customer, fields: Answer<'Subscription'>) {
  // Fields that the caller leaves out fall back to the sample, not to her former membership:
  // without totes_left she has 3 again.
  membershipOf(customer).subscription = { ...runningSubscription(customer.id), ...fields };
}

export const plans: Area = {
  flags: [promoPlan],

  resolvers: {
    Subscription: { promo_code: (_subscription, _args, { world }) => promoPlan.of(world) },
    Customer: {
      subscription: subscriptionOf,
      // Without a membership the && passes null on, so there is no free service at all. A
      // cancelled membership still gets an answer, but with can_open_free_service false.
      free_service: (customer: Customer): Answer<'FreeService'> | null =>
        subscriptionOf(customer) && {
          state: 'inactive',
          can_open_free_service: subscriptionOf(customer)?.status === 'active',
          can_subscribe: true,
          can_apply_refund: { success: false, errors: [] },
          account_entrance: true,
          display_guide_in_product_page: false,
          free_service_type: freeServiceType,
        },
    },
  },

  actions: {
    /** Every membership's last day passes. */
    expireMembership(world) {
      // Customers without a membership yield null and are skipped. The rest keep their id and
      // plan, since only the fields from runOut are overwritten.
      for (const subscription of customersOf(world).map(subscriptionOf)) {
        if (subscription) Object.assign(subscription, runOut());
      }
    },
  },
};
