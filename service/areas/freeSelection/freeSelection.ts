/*
 * Runs the service that gives a customer extra places in her cart: its state, its opening and
 * closing, and its help pages. A small record per customer holds how she got it and when she
 * closed it, and stateOf turns that into the one state on which the answers, purchase and closing
 * all rest. Opening and closing also set freeSelection in the cart, so record and cart must change
 * together. Besides the mutation, a newly signed contract can open it, through a hook added when
 * this module loads.
 */
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import type { World } from '../../core/World';
import { cleanFlowPage, freeSelectionHelpPage } from '../../pages/freeSelectionPages';
import { serveFilm } from '../../pictures/serveFilm';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn, steeredCustomer } from '../customers/sessions';
import { contractHooks } from '../payments/contract';
import { contractsOf } from '../payments/contractsOf';
import { addOrder } from '../payments/orders';
import { reckon } from '../payments/reckon';
import { subscriptionOf } from '../plans/plans';
import { freeServiceType } from '../plans/samplePlans';
import { firstMonth } from '../product/productSeeds';
import { cartOf } from '../toteCart/Cart';
import { findObstacle } from './findObstacle';
import { heldFreeSelection, lightFreeSelection } from './freeSelectionSeeds';

/**
 * The keys are the kinds that holdingOf stores, and describe looks the type up by them. purchase
 * compares the id it is sent with that of contract.
 */
const TYPES = {
  deposit: { id: '2', type: 'FreeServiceDepositType', price: 299 },
  contract: { id: '1', type: 'FreeServiceContractType', price: 0 },
};
/**
 * The name does two jobs: it replaces the one in freeServiceType, and the help route compares its
 * type with it.
 */
const LIGHT = { name: 'FreeServiceEnjoyLightly', clothing_count: 1 };

/** After this long a closed service can be opened again. */
const REFUND_MS = 60_000;

/**
 * kind stays after a closing, so closedAt alone tells a closed service from an open one. If both
 * are null she has never had it. Only the sample member can start with a kind.
 */
const holdingOf = customerRecords(({ kind }, world) => ({
  kind: kind === 'member' ? heldFreeSelection.of(world) : null,
  closedAt: null as number | null,
}));

/**
 * Nothing has to run when the minute is over, as the state is worked out at each call: 59,999 ms
 * after closing it is still 'apply_refund', at 60,000 ms 'inactive'.
 */
function stateOf(customer: Customer) {
  const { kind, closedAt } = holdingOf(customer);
  if (closedAt === null) return kind ? 'active' : 'inactive';
  return Date.now() - closedAt < REFUND_MS ? 'apply_refund' : 'inactive';
}

/**
 * Without a subscription this is false. A service that is still being refunded cannot be opened
 * either.
 */
export const canOpenFreeSelection = (customer: Customer) =>
  stateOf(customer) === 'inactive' && subscriptionOf(customer)?.status === 'active';

/**
 * Spreading false adds nothing, so without the seed freeServiceType passes unchanged.
 */
const variantOf = (world: World) => ({
  ...freeServiceType,
  ...(lightFreeSelection.of(world) && LIGHT),
});

function describe(customer: Customer, world: World): Answer<'FreeService'> {
  const state = stateOf(customer);
  // Obstacles matter only to an open service. In the other states can_apply_refund has success
  // false and an empty errors list.
  const obstacle = state === 'active' ? findObstacle(world, customer) : undefined;
  // In free_service_type the entry from TYPES is spread last, so its id, type and price win over
  // the plan's. A customer who has never had the service is shown the contract type at price 0.
  return {
    state,
    can_open_free_service: canOpenFreeSelection(customer),
    can_subscribe: true,
    can_apply_refund: {
      success: state === 'active' && !obstacle,
      errors: obstacle ? [obstacle] : [],
    },
    account_entrance: true,
    display_guide_in_product_page: state === 'inactive' && firstMonth.of(world),
    free_service_type: { ...variantOf(world), ...TYPES[holdingOf(customer).kind ?? 'contract'] },
  };
}

function open(customer: Customer) {
  // Setting closedAt back to null is what makes a reopened service active; with the old time left
  // in, stateOf would go on treating it as closed.
  Object.assign(holdingOf(customer), { kind: 'contract', closedAt: null });
  const cart = cartOf(customer);
  cart.freeSelection = 'on';
  // A trial in any state but 'open' becomes 'over'. An 'open' one is kept, though
  // can_reward_trial_free_service is false as long as the service is active.
  if (cart.trial !== 'open') cart.trial = 'over';
}

// Calls open directly, without the contract check of purchase and without adding an order. The
// state check leaves an active service, or one being refunded, as it is.
contractHooks.signed.push((customer, { open_free_service }) => {
  if (open_free_service && stateOf(customer) === 'inactive') open(customer);
});

const refuse = (error_code: string, message: string) => ({ errors: [{ error_code, message }] });

function purchase(customer: Customer, { input }: { input: { free_service_type_id?: string } }) {
  const state = stateOf(customer);
  if (state === 'active') return refuse('errors_free_service_already_exists', '你已开通raz');
  if (state === 'apply_refund')
    return refuse('errors_free_service_refunding', 'raz正在关闭，请稍后再开通');
  // The deposit type gets the same refusal as a missing contract: only id '1' together with at
  // least one contract goes on.
  if (input.free_service_type_id !== TYPES.contract.id || !contractsOf(customer).length) {
    return refuse('errors_free_service_needs_contract', '开通自动续费后才能免费开通raz');
  }
  open(customer);
  // The service costs nothing, but an order with a subtotal of 0 is still added, since the answer
  // has to carry one.
  const terms = { subject: 'raz', bill: reckon({ subtotal: 0 }), fields: { successful: true } };
  return { errors: [], order: addOrder(customer, terms) };
}

function close(customer: Customer, _args: object, world: World) {
  if (stateOf(customer) !== 'active')
    return refuse('errors_free_service_not_active', '你还没有开通raz');
  // Asked again here, because her totes, cart or credit may have changed since describe last
  // answered.
  const obstacle = findObstacle(world, customer);
  if (obstacle) return { errors: [obstacle] };
  // From now on the state is 'apply_refund' for a minute, and purchase refuses until that has
  // passed.
  holdingOf(customer).closedAt = Date.now();
  cartOf(customer).freeSelection = 'none';
  return { success: true, errors: [] };
}

export const freeSelection: Area = {
  flags: [heldFreeSelection, lightFreeSelection],

  resolvers: {
    Query: { free_service_types: () => Object.values(TYPES) },
    Customer: {
      // Without a subscription the field has no service to describe, so the missing value is
      // passed on.
      free_service: (customer: Customer, _args, { world }) =>
        subscriptionOf(customer) && describe(customer, world),
      // A trial is to be had once, and the cart knows whether she has had it.
      can_reward_trial_free_service: (customer: Customer) =>
        cartOf(customer).trial === 'open' && stateOf(customer) === 'inactive',
    },
    SubscriptionType: {
      // A plan without the service keeps its own empty value; only plans that have it get the
      // variant.
      free_service_type: (plan: Answer<'SubscriptionType'>, _args, { world }) =>
        plan.free_service_type && variantOf(world),
    },
    Mutation: {
      PurchaseFreeService: forSignedIn(purchase),
      CancelFreeService: forSignedIn(close),
      RewardFreeServiceTrial: forSignedIn((customer) => ({
        success: cartOf(customer).trial === 'open',
        errors: [],
      })),
    },
  },

  routes(service) {
    const html = 'text/html; charset=utf-8';
    serveFilm(service, '/free_service/vedio/free_service.mp4', 'free_service/service.mp4');
    // The light type gets the page for 1, its clothing_count; any other type, or none, gets the
    // page for 2.
    service.get<{ Querystring: { type?: string } }>('/free_service_help', ({ query }, reply) =>
      reply.type(html).send(freeSelectionHelpPage(query.type === LIGHT.name ? 1 : 2)),
    );
    service.get('/free_service/clothes_clean_flow/index.html', (_request, reply) =>
      reply.type(html).send(cleanFlowPage()),
    );
  },

  actions: {
    /** If she has closed the service, she may open it again at once. */
    refundFreeSelection(world) {
      // The assignment happens only if closedAt holds a time. An open service keeps null and stays
      // open, while a closed one gets 0, a moment far more than a minute ago, so stateOf answers
      // 'inactive' at once.
      holdingOf(steeredCustomer(world)).closedAt &&= 0;
    },
  },
};
