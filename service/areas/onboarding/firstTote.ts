import { setTimeout as after } from 'node:timers/promises';
import type { Answer } from '../../core/Answer';
import type { Area } from '../../core/Area';
import { timeIn } from '../../core/dates';
import { seedFlag } from '../../core/World';
import { NOT_STARTED } from '../account/membershipSeeds';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { forSignedIn, seededCustomerOf, steeredCustomer } from '../customers/sessions';
import { startMembership, subscriptionOf } from '../plans/plans';
import { cartOf, KINDS } from '../toteCart/Cart';
import { fillCart } from '../toteCart/fillCart';
import { isRefused } from '../toteCart/isRefused';
import { pendingToteOrderOf } from '../toteCart/pendingToteOrder';
import { totesOf } from '../totes/totesOf';

const FILL_CART_MS = 4000;
const MAKE_TOTE_MS = 5000;

/** The seeded customer is a member who has yet to get her first tote. */
const entry = seedFlag('entry', [null, 'normal_question', 'onboarding_question', 'cart_guide']);
const holdTote = seedFlag('holdTote', [false, true]);

interface FirstTote {
  /** What the stylist is still working on. */
  pending?: () => void;
  /** When the tote that she got without a plan was put together. */
  lockedAt?: string;
}

const firstToteOf = customerRecords((): FirstTote => ({}));

function finishWork(customer: Customer) {
  const firstTote = firstToteOf(customer);
  firstTote.pending?.();
  firstTote.pending = undefined;
}

function startWork(customer: Customer, takesMs: number, work: () => void) {
  if (firstToteOf(customer).pending) return;
  firstToteOf(customer).pending = work;
  if (holdTote.of(cartOf(customer).world)) return;
  after(takesMs, customer, { ref: false }).then(finishWork);
}

type Way = 'onboarding_question' | 'normal_question';

/** She has bought her first plan: her cart stays closed until she has gone the returned way. */
export function beginFirstTote(customer: Customer): Way {
  customer.display_cart_entry = false;
  return onboardingToteOf(customer) ? 'onboarding_question' : 'normal_question';
}

function handOverCart(customer: Customer) {
  const cart = cartOf(customer);
  Object.assign(cart, { state: 'ready', isOnboarding: true });
  // Picked before she had a plan, they may be too many for it. What she has changed herself stays.
  if (!cart.hasReplaced) for (const kind of KINDS) cart.trim(kind);
  fillCart(cart);
  customer.display_cart_entry = true;
  Object.assign(subscriptionOf(customer) ?? {}, { tote_entry_state: 'cart_guide' });
}

/** Starts to fill a new member's cart, if this is the step that her way waits for. */
export function populateCart(customer: Customer, way: Way) {
  if (subscriptionOf(customer)?.tote_entry_state !== way) return;
  cartOf(customer).state = 'populating';
  startWork(customer, FILL_CART_MS, () => handOverCart(customer));
}

/** She tells what she never wears after the stylist has begun. What she has changed herself stays. */
export function refitFirstTote(customer: Customer) {
  const cart = cartOf(customer);
  if (!cart.isOnboarding || cart.hasReplaced || pendingToteOrderOf(customer)) return;
  cart.items = cart.items.filter(({ product }) => !isRefused(product, customer));
  fillCart(cart);
}

function makeOnboardingTote(customer: Customer) {
  const cart = cartOf(customer);
  cart.isOnboarding = true;
  fillCart(cart);
  firstToteOf(customer).lockedAt = timeIn(0);
  // It lets her swap pieces from their pages, although she has no plan.
  customer.display_cart_entry = true;
}

/** It is her cart under another name, so it shows what she swaps. */
function onboardingToteOf(customer: Customer): Answer<'Tote'> | null {
  const { isOnboarding, items } = cartOf(customer);
  const { lockedAt } = firstToteOf(customer);
  if (!isOnboarding || !lockedAt) return null;
  const step = (header: string, complete = false) => ({ header, complete });
  return {
    id: Number(customer.id),
    rental: true,
    stock_locked_at: lockedAt,
    onboarding_tips: '按你的身材和偏好挑选，开通会员后即可寄出',
    tote_products: items.map((item) => ({ ...item, id: Number(item.product.id) })),
    shipping_status: {
      steps: {
        styled: step('今天', true),
        preparing: step('待下单'),
        in_transit: step('24小时内'),
        delivered: step('1-4天'),
      },
    },
  };
}

export const firstTote: Area = {
  flags: [entry, holdTote],

  onSeed(world) {
    const [state, customer] = [entry.of(world), seededCustomerOf(world)];
    if (!state || !customer) return;
    startMembership(customer, { ...NOT_STARTED, tote_entry_state: state });
    cartOf(customer).clear();
    if (state === 'onboarding_question') makeOnboardingTote(customer);
    beginFirstTote(customer);
    if (state === 'cart_guide') handOverCart(customer);
  },

  resolvers: {
    Query: {
      latest_rental_tote: forSignedIn(
        (customer, _args, world) => onboardingToteOf(customer) ?? totesOf(world, customer)[0],
      ),
    },
    Mutation: {
      QueueProductSizer: forSignedIn((customer) => {
        populateCart(customer, 'normal_question');
        return { errors: [] };
      }),
      CreateOnboardingTote: forSignedIn((customer) => {
        if (subscriptionOf(customer) || onboardingToteOf(customer))
          return { errors: ['你已经有衣箱了'] };
        startWork(customer, MAKE_TOTE_MS, () => makeOnboardingTote(customer));
        return { errors: [] };
      }),
    },
  },

  actions: {
    fillTote: (world) => finishWork(steeredCustomer(world)),
  },
};
