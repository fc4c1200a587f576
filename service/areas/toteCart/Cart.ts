import sumBy from 'lodash/sumBy';
import type { Answer } from '../../core/Answer';
import type { World } from '../../core/World';
import { inSampleSize, type Product } from '../catalogue/sampleProducts';
import { customerRecords } from '../customers/customers';
import type { Customer } from '../customers/sampleCustomers';
import { heldFreeSelection } from '../freeSelection/freeSelectionSeeds';
import { subscriptionOf } from '../plans/plans';
import { quarterlyPlan } from '../plans/samplePlans';
import { cartExtras, cartFilling, freeSelection, slotOffer } from './cartSeeds';

export const KINDS = ['clothing', 'accessory'] as const;
export type Kind = (typeof KINDS)[number];

export interface CartItem {
  product: Product;
  product_size: Answer<'ProductSize'> | undefined;
}

const SAMPLE_IDS = {
  empty: [],
  half: ['101', '102', '114'],
  full: ['101', '107', '103', '102', '104', '113', '114', '115', '116'],
};

export const MOST_BOUGHT_SLOTS = 2;
export const FREE_SELECTION_SLOTS = 2;
const SLOT_PRICES = {
  regular: { clothing: 49, accessory: 29 },
  cheap: { clothing: 9.9, accessory: 9.9 },
  none: null,
};

export const kindOf = ({ type }: Product): Kind => (type === 'Clothing' ? 'clothing' : 'accessory');
export const slotsOf = ({ product }: CartItem) => product.tote_slot ?? 1;

/** A customer's next tote. */
export class Cart {
  items: CartItem[];
  bought = { clothing: 0, accessory: 0 };
  coupons: { [Of in Kind]?: Answer<'Coupon'> } = {};
  hasReplaced = false;
  /** "off": she has it, but not for this tote. */
  freeSelection: 'none' | 'on' | 'off';
  /** A trial is to be had once, for one tote, and is followed by one invitation to the service. */
  trial: 'open' | 'taken' | 'used' | 'over';
  /** Of a first tote, while it is being put together. */
  state: string | null = null;
  isOnboarding = false;

  constructor(
    readonly world: World,
    readonly customer: Customer,
  ) {
    const ids = customer.kind === 'member' ? SAMPLE_IDS[cartFilling.of(world)] : [];
    this.items = ids.map(inSampleSize);
    const isHeld = customer.kind === 'member' && heldFreeSelection.of(world);
    this.freeSelection = isHeld || freeSelection.of(world) === 'on' ? 'on' : 'none';
    this.trial = freeSelection.of(world) === 'trialUsed' ? 'used' : 'open';
  }

  /** Null while no slots are sold: never to a customer without a plan. */
  get prices() {
    return subscriptionOf(this.customer) ? SLOT_PRICES[slotOffer.of(this.world)] : null;
  }

  itemsOf = (kind: Kind) => this.items.filter(({ product }) => kindOf(product) === kind);

  bonusOf = (kind: Kind) => (kind === 'clothing' && cartExtras.of(this.world) ? 1 : 0);

  maxOf(kind: Kind) {
    const trialPlan = this.isOnboarding ? quarterlyPlan : null;
    const plan = subscriptionOf(this.customer)?.subscription_type ?? trialPlan;
    const planned = plan?.[`${kind}_count`] ?? 0;
    const spare = kind === 'clothing' && this.freeSelection === 'on' ? FREE_SELECTION_SLOTS : 0;
    const couponed = this.coupons[kind]?.slot_count ?? 0;
    return planned + this.bought[kind] + couponed + this.bonusOf(kind) + spare;
  }

  freeOf = (kind: Kind) => this.maxOf(kind) - sumBy(this.itemsOf(kind), slotsOf);

  canBuy = (kind: Kind, count: number) =>
    !!this.prices && this.bought[kind] + count <= MOST_BOUGHT_SLOTS;

  /** When a pool has shrunk, its last items leave. */
  trim(kind: Kind) {
    while (this.freeOf(kind) < 0) {
      const last = this.itemsOf(kind).at(-1);
      this.items = this.items.filter((item) => item !== last);
    }
  }

  /** Ready for the tote after this one. */
  clear() {
    this.items = [];
    this.bought = { clothing: 0, accessory: 0 };
    this.coupons = {};
    this.hasReplaced = false;
    this.isOnboarding = false;
    if (this.freeSelection === 'off') this.freeSelection = 'on';
    else if (this.trial === 'taken') Object.assign(this, { trial: 'used', freeSelection: 'none' });
  }
}

export const cartOf = customerRecords((customer, world) => new Cart(world, customer));
