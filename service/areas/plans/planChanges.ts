/*
 * Moves a customer from her running plan to another one in two ways. A change keeps the plan's
 * length and places an order for the difference in price, and the move happens when that is paid;
 * an upgrade picks from a fixed list and takes effect at once, without an order. Both mutations
 * work out the offers afresh and look up the requested id among them, so what was not on offer
 * cannot be had. Both end in moveTo, which rewrites her subscription in place.
 */
import compact from 'lodash/compact';
import { chinaNow, readDate } from '@/platform/clocks';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { seedFlag, type World } from '../../core/World';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { creditOf } from '../payments/credit';
import { placeOrder } from '../payments/orders';
import { reckon, toPreview } from '../payments/reckon';
import { pendingToteOrderOf } from '../toteCart/pendingToteOrder';
import { stageOf } from '../totes/Tote';
import { currentTotesOf } from '../totes/totesOf';
import { subscriptionOf } from './plans';
import { describePlan, findPlan, type Plan, planGroups, withTotes } from './samplePlans';

/**
 * The refused text serves twice: as the button's tip and as the error message when the mutation is
 * called all the same.
 */
const CHANGE_BUTTONS = {
  allowed: { state: 'show_change' },
  refused: { state: 'show_tips', btn_tips: '你有未发货的衣箱，发货后即可更换套餐' },
  hidden: { state: 'hide' },
};

const planChange = seedFlag('planChange', ['allowed', 'refused', 'hidden']);

/** How many plans she may move up to, or that she may not. */
const planUpgrade = seedFlag<1 | 3 | 'refused'>('planUpgrade', [1, 3, 'refused']);

/**
 * Treats a cancelled membership like a missing one, so callers need a single check for "no running
 * plan".
 */
const runningOf = (customer: Customer) => {
  const subscription = subscriptionOf(customer);
  return subscription?.status === 'cancelled' ? null : subscription;
};

/** It is packed for the plan that she ordered it with. */
const hasUnsentTote = (customer: Customer, world: World) =>
  !!pendingToteOrderOf(customer) ||
  currentTotesOf(world, customer).some((tote) => stageOf(tote) === 'locked');

/**
 * Decides for the button and for the mutation alike, so the two can't disagree.
 */
function buttonOf(customer: Customer, world: World): { state: string; btn_tips?: string } {
  const state = runningOf(customer) ? planChange.of(world) : 'hidden';
  // Only an allowed change is turned into a refusal by an unsent tote; a hidden button stays
  // hidden.
  return CHANGE_BUTTONS[state === 'allowed' && hasUnsentTote(customer, world) ? 'refused' : state];
}

/** She changes to another level, and keeps her plan's length. */
const RULES = [
  { id: '1', level: '轻享', moreTotes: 2 },
  { id: '2', level: '尊享', moreTotes: 0 },
  { id: '3', level: '优享', moreTotes: 0 },
];

/**
 * Builds the offers from her present plan each time, so prices, credit and totes are those of the
 * moment of asking.
 */
function rulesOf(customer: Customer) {
  const held = runningOf(customer);
  const current = held?.subscription_type;
  return RULES.flatMap(({ id, level, moreTotes }) => {
    const plan = planGroups
      .flat()
      .find((sold) => sold.display_name_v2 === level && sold.interval === current?.interval);
    // Drops a level that isn't sold at her plan's length and the plan that she already holds,
    // which would otherwise be offered for 0. Without a running plan nothing is offered.
    if (!held || !plan || plan.id === current?.id) return [];
    // With a plan of 3 months that costs 100 more a month, the price is 100 * 3 / 2 = 150. If it
    // costs 100 less, the result of -150 is raised to 0, so a step down is free and nothing is
    // paid back.
    const dearer = (plan.month_original_price ?? 0) - (current?.month_original_price ?? 0);
    // For half of the plan's months, so that two steps up cost as much as one.
    const price = Math.max(0, (dearer * plan.interval) / 2);
    const bill = reckon({ subtotal: price, credit: creditOf(customer) });
    // This is the new total, not an addition: 3 totes left and moreTotes of 2 give 5.
    const totes = (held.totes_left ?? 0) + moreTotes;
    const answer: Answer<'SubscriptionTypeChangeRule'> = {
      id,
      from_subscription_type: held.subscription_type,
      to_subscription_type: plan,
      patch_customer_price: price,
      patch_customer_tote: totes,
      preview: toPreview(bill),
    };
    // The bill and carryOut ride along for change(), which needs them to place the order. They
    // aren't fields of the answer's type.
    return [{ ...answer, bill, carryOut: () => moveTo(customer, plan, totes) }];
  });
}

function moveTo(customer: Customer, plan: Plan, totes: number) {
  // Fields that neither helper sets, such as her subscription's id, stay as they are. Without a
  // membership the values land in a throwaway object.
  Object.assign(subscriptionOf(customer) ?? {}, describePlan(plan), withTotes(totes));
}

interface Change {
  input: { subscription_type_change_rule_id?: number; payment_method_id?: number };
}

function change(customer: Customer, { input }: Change, world: World) {
  // Number() is needed because the rules carry string ids and the input a number.
  const rule = rulesOf(customer).find(
    ({ id }) => Number(id) === input.subscription_type_change_rule_id,
  );
  // The default message covers the states without a tip: a hidden button, or an allowed change
  // whose rule id matches no offer.
  const { state, btn_tips: message = '当前无法更换套餐' } = buttonOf(customer, world);
  if (!rule || state !== 'show_change') {
    return { success: false, errors: [{ error_code: 'error_not_allowed', message }] };
  }
  // The plan moves only in onPaid, so an unpaid order leaves her subscription untouched.
  const terms = { subject: '更换套餐差价', bill: rule.bill, onPaid: rule.carryOut };
  return { success: true, errors: [], ...placeOrder(customer, input.payment_method_id, terms) };
}

function previewUpgrade(customer: Customer, _args: unknown, world: World) {
  const held = runningOf(customer);
  const count = planUpgrade.of(world);
  if (!held || count === 'refused') {
    // A missing or cancelled plan is reported first, even when the flag says refused.
    const error = held
      ? { error_code: 'error_has_tote', message: '你的套餐暂不支持在线升级，请联系客服办理' }
      : { error_code: 'error_not_active', message: '你的会员已过期，续费后即可享受新套餐' };
    return { errors: [error], available_migrate_options: [] };
  }
  // A count of 1 offers plan 34 alone. Ids that findPlan doesn't know are dropped before the
  // places are counted, so the extra totes run 0, 1, 2 without gaps: with 3 left, the options give
  // 3, 4 and 5.
  const available_migrate_options = compact(['34', '40', '19'].slice(0, count).map(findPlan)).map(
    (plan, place) => ({
      title: `${plan.display_name_v2}套餐`,
      target_subscription_type_id: plan.id,
      clothing_count: plan.clothing_count,
      accessory_count: plan.accessory_count,
      tote_count: (held.totes_left ?? 0) + place,
      next_billing_at: held.billing_date,
    }),
  );
  return { errors: [], available_migrate_options };
}

function upgrade(
  customer: Customer,
  { input }: { input: { subscription_type_id?: string } },
  world: World,
) {
  // Runs the preview again, so a refusal there leaves an empty list and ends in the error below.
  const option = previewUpgrade(customer, null, world).available_migrate_options.find(
    (offered) => offered.target_subscription_type_id === input.subscription_type_id,
  );
  const plan = findPlan(option?.target_subscription_type_id);
  // Throws, where change() returns a list of errors.
  if (!option || !plan) throw new Error('无法升级到该套餐');
  moveTo(customer, plan, option.tote_count);
  return {};
}

/** From a running plan to another one. */
export const planChanges: Area = {
  flags: [planChange, planUpgrade],

  resolvers: {
    Query: {
      subscription_type_change_rules: forSignedIn(rulesOf),
      subscription_migration_preview: forSignedIn(previewUpgrade),
    },
    SubscriptionType: {
      change_subscription_type_btn: forSignedIn((customer, _args, world) =>
        buttonOf(customer, world),
      ),
    },
    Subscription: {
      current_duration: ({ totes_left }: Answer<'Subscription'>) => ({ totes_left }),
      // The difference keeps its fraction and is rounded up, so 0.2 days still count as 1. A date
      // that has passed or can't be read gives 0.
      current_expired_after_days: ({ billing_date }: Answer<'Subscription'>) =>
        Math.max(0, Math.ceil(readDate(billing_date)?.diff(chinaNow(), 'day', true) ?? 0)),
    },
    Mutation: {
      CustomerSubscriptionTypeChange: forSignedIn(change),
      SubscriptionMigration: forSignedIn(upgrade),
    },
  },
};
