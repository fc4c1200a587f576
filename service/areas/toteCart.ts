import type { Answer } from '../core/Answer';
import type { Area } from '../core/Area';
import { customerRecords } from './customers';
import { quarterlyPlan, subscriptionOf } from './plans';
import type { Customer } from './sampleCustomers';
import { inSampleSize } from './sampleProducts';

const itemsOf = customerRecords(({ kind }) =>
  (kind === 'member' ? ['101', '102', '114'] : []).map(inSampleSize).map((item) => ({
    ...item,
    id: item.product_size?.id,
    slot: item.product.tote_slot,
  })),
);

function toteCartOf(customer: Customer): Answer<'ToteCart'> | null {
  if (!subscriptionOf(customer)) return null;
  const items = itemsOf(customer);
  return {
    id: customer.id,
    nth_tote: (customer.locked_tote_count ?? 0) + 1,
    clothing_items: items.filter(({ product }) => product.type === 'Clothing'),
    accessory_items: items.filter(({ product }) => product.type === 'Accessory'),
    max_clothing_count: quarterlyPlan.clothing_count,
    max_accessory_count: quarterlyPlan.accessory_count,
    clothing_bonus_slots_sum: 0,
    accessory_bonus_slots_sum: 0,
    premium_clothing_slot_count: 0,
    premium_accessory_slot_count: 0,
    premium_service: {
      switch_express: false,
      max_purchase_clothing_slot: 2,
      max_purchase_accessory_slot: 2,
      clothing_slot_price: 49,
      accessory_slot_price: 29,
      origin_clothing_slot_price: 69,
      origin_accessory_slot_price: 39,
    },
    subscription_type_express_type: { express_title: '标准快递', tips: '往返包邮' },
    validate_result_v1: { success: true, errors: [] },
    tote_cart_top_tips: [],
    onboarding: false,
    can_auto_full: false,
    has_replaced_product: false,
    disable_coupon: false,
    display_more_product_entry: true,
    display_free_service_banner: false,
    with_free_service: false,
    used_free_service: false,
    disable_free_service: false,
  };
}

export const toteCart: Area = {
  resolvers: { Customer: { tote_cart: toteCartOf } },
};
