/*
 * Sells plans, both on the customer's own order and as the first charge after she signs a contract
 * for automatic renewal. Both ways go through buy, which reckons the bill and places an order;
 * only its payment leads to grant, which opens, revives or extends the membership. The first
 * charges are kept by the id that the app already knows, so that it can ask how they are getting
 * on.
 */
import { toFen } from '@/common/yuan';
import type { Area } from '../../core/Area';
import { timeIn } from '../../core/dates';
import { records } from '../../core/World';
import { NOT_STARTED } from '../account/membershipSeeds';
import { worldOf } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { beginFirstTote } from '../onboarding/firstTote';
import { contractHooks } from '../payments/contract';
import { type Order, placeOrder } from '../payments/orders';
import { notePaidPlan } from '../referral/salesmanOf';
import { partnersOf } from './planOffers';
import { startMembership, subscriptionOf } from './plans';
import { type Choice, endAfter, reckonPlan, renewalChoicesOf } from './reckonPlan';
import { describePlan, findPlan, PARTNERS, type Plan, withTotes } from './samplePlans';

const CONTRACT_METHOD = -4;

interface Purchase extends Choice {
  subscription_type_id?: string | null;
  payment_method_id?: number;
  has_extend_member_redivurav?: boolean | null;
}

/**
 * Tells three cases apart: no membership yet, a cancelled one and a running one.
 */
export function grant(customer: Customer, plan: Plan) {
  const held = subscriptionOf(customer);
  // Worked out before anything is stored, because endAfter and the totes left are read from the
  // old membership. Totes add up: 3 left and a plan of 6 give 9.
  const bought = {
    ...describePlan(plan),
    ...withTotes((held?.totes_left ?? 0) + plan.max_totes),
    billing_date: endAfter(customer, plan).format('YYYY-MM-DD'),
  };

  if (!held) {
    // NOT_STARTED comes after the bought fields and so wins over them wherever both set the same
    // one.
    startMembership(customer, {
      ...bought,
      ...NOT_STARTED,
      tote_entry_state: beginFirstTote(customer),
    });
    // These marks belong to a first purchase only; a renewal leaves them alone.
    customer.first_subscribed_at = timeIn(0);
    customer.can_view_newest_products = true;
    customer.in_first_month_and_monthly_subscriber = plan.interval === 1;
  } else if (held.status === 'cancelled') {
    // A new object brings back the running sample's fields in place of the expired ones. The entry
    // state is carried over by hand, since the sample would reset it to its default.
    startMembership(customer, { ...bought, tote_entry_state: held.tote_entry_state });
  } else Object.assign(held, bought);
}

/**
 * Takes the plan and the codes from the input but the price from reckonPlan, so the sum is never
 * the caller's to name.
 */
function buy(customer: Customer, input: Purchase) {
  const plan = findPlan(input.subscription_type_id);
  if (!plan) return { errors: ['该套餐已下架'] };
  const { bill } = reckonPlan(customer, plan, input);
  // With || an empty string counts as no code.
  const namesCode = input.promo_code || input.sales_code || input.referral_code;
  // A code that gave no discount stops the purchase, so she isn't charged the full price unawares.
  if (namesCode && !bill.code) return { errors: ['该优惠券不可用'] };

  const subject = `${plan.display_name_v2}${plan.pretty_name}`;
  const placed = placeOrder(customer, input.payment_method_id, {
    subject,
    bill,
    // Runs when the order is paid. Until then neither the membership nor the count of fees
    // changes.
    onPaid() {
      grant(customer, plan);
      customer.subscription_fees_count = (customer.subscription_fees_count ?? 0) + 1;
      notePaidPlan(customer, { name: subject, months: plan.interval, paid: toFen(bill.total) });
      if (input.has_extend_member_redivurav) partnersOf(customer).push(...PARTNERS.slice(0, 1));
    },
  });
  return { errors: [], ...placed };
}

/** The first charge under each new contract, by the id that the app was told before she signed it. */
const firstChargesOf = records(() => new Map<string, Order | undefined>());

// Registered when this module is loaded. A signing without a chargeId asks for no charge and buys
// nothing.
contractHooks.signed.push((customer, { chargeId, subscription_type_id }) => {
  if (!chargeId) return;
  // The remembered choice comes first, so the contract's plan and payment method win over it. If
  // she never previewed this plan with automatic renewal, get returns undefined and the spread
  // adds nothing.
  const answer = buy(customer, {
    ...renewalChoicesOf(customer).get(String(subscription_type_id)),
    subscription_type_id,
    payment_method_id: CONTRACT_METHOD,
  });
  // A purchase that was refused is stored too, as undefined, which stateOf reports as
  // charge_failed.
  firstChargesOf(worldOf(customer)).set(chargeId, 'order' in answer ? answer.order : undefined);
});

function stateOf(order: Order | undefined) {
  if (!order || order.payment_failed) return 'charge_failed';
  return order.successful ? 'complete' : 'charging';
}

export const planPurchases: Area = {
  resolvers: {
    Query: {
      // It counts as under way from the beginning, also if she never signs.
      charge_after_entrust: forSignedIn((_customer, { id }: { id: string }, world) => {
        const charges = firstChargesOf(world);
        // Asks has() first, since a missing id means still waiting, while an id stored with
        // undefined means failed. Reading with get() alone would mix them up.
        return { id, state: charges.has(id) ? stateOf(charges.get(id)) : 'charging' };
      }),
    },
    Mutation: {
      ExtendSubscription: forSignedIn((customer, { input }: { input: Purchase }) =>
        buy(customer, input),
      ),
    },
  },
};
