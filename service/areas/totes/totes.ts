/*
 * Resolves everything the app asks about totes: lists, single totes, label scans, and the fields
 * worked out from a tote's state and its place among her others. Little is stored here; progress,
 * return times and the permission to order are computed at each read from the records behind
 * totesOf, so an action or mutation shows in the next query. MarkToteDelivered is the one
 * mutation, and it changes the tote in place.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { type Paging, pageOf } from '../../core/pageOf';
import { seedFlag, type World } from '../../core/World';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn } from '../customers/sessions';
import { ordersOf } from '../payments/orders';
import { toteLabelScans } from './labelScans';
import { deliver } from './life';
import { progressOf, returnShippingOf } from './progress';
import { toteFlags } from './sampleTotes';
import { stageOf, type Tote, twoDaysAfterDelivery } from './Tote';
import { toteActions } from './toteActions';
import { currentTotesOf, findTote, neighboursOf, totesOf } from './totesOf';

const offersReward = (tote: Tote) => !!tote.delivered_at && !!tote.display_rate_incentive_guide;

/**
 * The keys double as the allowed filter names: satisfies checks the functions but keeps the
 * literal keys for TotesArguments.
 */
const FILTERS = {
  current: (tote) => !tote.receivedAt,
  history: (tote) => !!tote.receivedAt,
  delivered: (tote) => !!tote.delivered_at,
  // The app promises her the reward for these too.
  unrated: offersReward,
  reward_unrated: offersReward,
} satisfies Record<string, (tote: Tote) => boolean>;

interface TotesArguments extends Paging {
  filter?: keyof typeof FILTERS | null;
  exclude_tote_ids?: number[] | null;
}

/**
 * Totes come newest first, so the count runs backwards: of three, index 0 is the third and index 2
 * the first. It needs the stored tote object itself, as indexOf compares by identity.
 */
function nthOf(world: World, tote: Tote) {
  const hers = totesOf(world, { id: tote.customerId });
  return hers.length - hers.indexOf(tote);
}

function nextToteStatus(world: World, subscription: Answer<'Subscription'>) {
  const refusal = (message: string) => ({ can_create_tote: false, message });
  // A refusal already on the subscription stands as it is; the checks below can only add one,
  // never lift it.
  if (!subscription.next_tote_status?.can_create_tote) return subscription.next_tote_status;
  // Only an exact zero refuses; a missing count does not.
  if (subscription.totes_left === 0) return refusal('本期衣箱已用完，续费后可继续下单');
  // A membership has its customer's id.
  const held = currentTotesOf(world, { id: subscription.id ?? '' }).filter((tote) => !tote.booking);
  // One tote without a booked return may stay with her while she orders the next. With two, she
  // has to book a return first.
  return held.length > 1 ? refusal('请先预约归还上个衣箱') : subscription.next_tote_status;
}

/** Overrules what her totes say. */
const firstDeliveredTote = seedFlag('firstDeliveredTote', [null, true, false]);

export const totes: Area = {
  flags: [firstDeliveredTote, ...toteFlags],
  actions: toteActions,

  resolvers: {
    Query: {
      totes: forSignedIn(
        (customer, { filter, exclude_tote_ids, ...paging }: TotesArguments, world) => {
          // An absent or null filter means the current totes.
          const found = totesOf(world, customer).filter(FILTERS[filter ?? 'current']);
          return pageOf(
            found.filter(({ id }) => !exclude_tote_ids?.includes(id)),
            paging,
          );
        },
      ),
      tote: forSignedIn((customer, { id }: { id?: number }, world) =>
        findTote(world, customer, id),
      ),
      label_scans: forSignedIn(
        (customer, { tracking_code }: { tracking_code: string }, world) =>
          ordersOf(customer).find((order) => order.outbound_shipping_code === tracking_code)
            ?.outbound_label_scans ??
          totesOf(world, customer).flatMap((tote) => toteLabelScans(tote, tracking_code) ?? []),
      ),
    },

    Mutation: {
      MarkToteDelivered: forSignedIn(
        (customer, { input }: { input: { tote_id: string } }, world) => {
          const tote = findTote(world, customer, input.tote_id);
          // An unknown id and a tote not yet shipped get the same answer.
          if (!tote?.shipped_at) return { errors: ['衣箱还没有发货，暂时不能签收'] };
          // Repeating the mutation succeeds but keeps the first delivery.
          if (!tote.delivered_at) deliver(tote);
          return { tote, errors: [] };
        },
      ),
    },

    Tote: {
      state: stageOf,
      current_tote: FILTERS.current,
      rateable: (tote: Tote) => !!tote.delivered_at,
      customer_nth_tote: (tote: Tote, _args, { world }) => nthOf(world, tote),
      is_first_tote: (tote: Tote, _args, { world }) => nthOf(world, tote) === 1,
      progress_status: progressOf,
      // Once the next one is with her, this one is asked back.
      scheduled_at: (tote: Tote, _args, { world }) =>
        neighboursOf(world, tote).newer?.delivered_at ? null : twoDaysAfterDelivery(tote) || null,
      return_shipping_summary: returnShippingOf,
      pull_tote_tip: (tote: Tote) =>
        stageOf(tote) === 'locked' ? '衣物正在清洁和熨烫，预计24小时内发出' : null,
    },

    Customer: {
      // Counts past totes too, not only the current ones.
      locked_tote_count: (customer: Customer, _args, { world }) => totesOf(world, customer).length,
      // The flag wins even when it is false, since ?? passes on only null or undefined; then any
      // delivered tote of hers counts.
      first_delivered_tote: (customer: Customer, _args, { world }) =>
        firstDeliveredTote.of(world) ??
        totesOf(world, customer).some(({ delivered_at }) => delivered_at),
    },

    Subscription: {
      next_tote_status: (subscription: Answer<'Subscription'>, _args, { world }) =>
        nextToteStatus(world, subscription),
    },
  },
};
