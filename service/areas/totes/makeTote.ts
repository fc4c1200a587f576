import type { Answer } from '../../core/Answer';
import { hoursAgo } from '../../core/dates';
import { poster } from '../app/pictures';
import type { Product } from '../catalogue/sampleProducts';
import type { Customer } from '../customers/sampleCustomers';
import { quarterlyPlan } from '../plans/samplePlans';
import type { FreeRecord, Tote, ToteItem } from './Tote';

interface OrderedItem {
  product: Product;
  product_size?: Answer<'ProductSize'> | null;
}

export interface ToteOrder {
  items: OrderedItem[];
  /** Her own address, unless given. */
  address?: Answer<'ShippingAddress'> | null;
  /** SF Express, unless given. */
  express?: Answer<'ExpressCompany'> | null;
  /** How many slots the free selection added. */
  freeSelectionSlots?: number;
  freePurchaseItems?: OrderedItem[];
}

export const SF_EXPRESS = { id: '1', name: '顺丰速运', icon: poster('顺', 102) };

const freeRecord = (toteId: number): FreeRecord => ({
  id: String(toteId),
  toteId,
  state: 'active',
  return_slot_count: null,
  booking: null,
});

/** Keeping a garment costs a little less than it does in the shop. */
function toToteItem(id: number, { product, product_size }: OrderedItem): ToteItem {
  const price = Math.round((product.member_price ?? 0) * 0.9);
  return {
    id,
    product,
    product_size,
    charge_scope: 'subscription',
    transition_state: 'none',
    transition_info: { modified_price: price },
    tote_specific_price: price,
  };
}

function asFreePurchase(item: ToteItem): ToteItem {
  const scope = { charge_scope: 'free_purchase' };
  return { ...item, ...scope, product: { ...item.product, ...scope } };
}

export function addItems(tote: Tote, added: OrderedItem[], mark = (item: ToteItem) => item) {
  for (const item of added) {
    const id = Number(`${tote.id}${tote.tote_products.length + 1}`);
    tote.tote_products.push(mark(toToteItem(id, item)));
  }
}

export function addFreePurchase(tote: Tote, added: OrderedItem[]) {
  tote.tote_free_purchase = freeRecord(tote.id);
  addItems(tote, added, asFreePurchase);
}

/** A tote that was ordered just now. */
export function makeTote(id: number, customer: Customer, order: ToteOrder): Tote {
  const { freeSelectionSlots, freePurchaseItems = [] } = order;
  const tote: Tote = {
    id,
    customerId: customer.id,
    rental: true,
    locked_at: hoursAgo(0),
    tote_shipping_address: order.address ?? customer.shipping_address,
    outbound_express_company: order.express ?? SF_EXPRESS,
    tote_products: order.items.map((item, index) => toToteItem(Number(`${id}${index + 1}`), item)),
    tote_free_service: freeSelectionSlots
      ? {
          ...freeRecord(id),
          purchase_slots: freeSelectionSlots,
          free_service_type: quarterlyPlan.free_service_type,
          exempt_rent_tote_free_service_banners: [],
          exempt_rent_scheduled_return_banners: [],
        }
      : null,
    tote_free_purchase: null,
    booking: null,
    perfect_closets: [],
    skip_perfect_closet: false,
    product_parts: [],
    display_rate_incentive_guide: false,
    rating_incentive: { has_incentived: false, has_incentived_amount: 5 },
    fc_address: '广东省东莞市松山湖工业北路6号 Mivora 衣物护理中心 收货组 0769-22880616',
    return_shipping_vendor: 'shunfeng',
    scheduled_self_shunfeng_tips: '请使用顺丰标快到付寄回，运费由我们承担',
    scheduled_self_description: '2、请寄回上面的地址并选择顺丰标快到付，运费由我们承担',
  };
  if (freePurchaseItems.length > 0) addFreePurchase(tote, freePurchaseItems);
  return tote;
}
