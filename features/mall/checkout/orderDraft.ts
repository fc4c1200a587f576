/** What a checkout is about to order, as its entry and `mallStore` say. */
import compact from 'lodash/compact';
import { toShippingAddressInput } from '@/features/tote-cart/kit/addresses/shippingAddressFilter';
import { rootStores } from '@/stores';
import type { LocalShippingAddress } from '@/stores/customer/ShippingAddressRecord';
import { sizeIdsOf } from '../cart/cartRules';
import type { CheckoutParams } from '../routes';
import type { MallOrder, OrderInput } from './MallPayment';
import type { OrderLine } from './OrderLine';

export const getOrderedSizeIds = ({ product_size }: CheckoutParams) =>
  product_size ? compact([product_size.id]) : sizeIdsOf(rootStores.mallStore.checkedItems);

function getChosenGift({ product }: CheckoutParams) {
  const { checkedGiftProduct: gift, giftPlanId } = rootStores.mallStore;
  return !product && gift?.product && giftPlanId ? { ...gift, planId: giftPlanId } : null;
}

export function getOrderLines(params: CheckoutParams, order: MallOrder | null): OrderLine[] {
  const { checkedItems, preview_mall_order } = rootStores.mallStore;
  const { product, product_size } = params;
  if (product) {
    // A cart further down the stack drops the preview once the order exists.
    const modified_price = preview_mall_order ? null : order?.line_items?.[0]?.modified_price;
    return [{ product, product_size, modified_price }];
  }
  if (order) return order.line_items ?? [];
  const gift = getChosenGift(params);
  return gift ? [...checkedItems, { ...gift, is_gift: true }] : checkedItems;
}

export function toOrderInput(params: CheckoutParams, address: LocalShippingAddress): OrderInput {
  const { checkedItems, preview_mall_order } = rootStores.mallStore;
  const gift = getChosenGift(params);
  return {
    shipping_address: toShippingAddressInput(address),
    ...(params.isFromMallCart
      ? { cart_item_ids: compact(checkedItems.map(({ id }) => id)) }
      : { product_size_ids: compact([params.product_size?.id]) }),
    promo_code: preview_mall_order?.promo_code_discount?.promo_code?.code ?? null,
    ...(gift && {
      gift_operation_plan: {
        gift_operation_plan_id: gift.planId,
        product_size_id: gift.product_size?.id,
      },
    }),
  };
}
