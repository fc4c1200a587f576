/** What a checkout is about to order, as its entry and her cart say. */
import compact from 'lodash/compact';
import { toShippingAddressInput } from '@/features/tote-cart/kit/addresses/shippingAddressFilter';
import { rootStores } from '@/stores';
import type { LocalShippingAddress } from '@/stores/customer/ShippingAddressRecord';
import { type MallOrderPreview, sizeIdsOf } from '@/stores/orders/MallStore';
import type { Maybe } from '@/stores/records';
import type { CheckoutParams } from '../routes';
import type { MallOrder, OrderInput } from './mallOrderFlow';
import type { OrderLine } from './OrderLine';

export function getOrderedSizeIds({ id, product_size }: CheckoutParams) {
  if (id) return [];
  return product_size ? compact([product_size.id]) : sizeIdsOf(rootStores.mallStore.checkedItems);
}

function getChosenGift({ product }: CheckoutParams) {
  const { checkedGiftProduct: gift, giftPlanId } = rootStores.mallStore;
  return !product && gift?.product && giftPlanId ? { ...gift, planId: giftPlanId } : null;
}

export function getOrderLines(
  params: CheckoutParams,
  order: MallOrder | null,
  /** What the goods cost by now. */
  total?: Maybe<number>,
): readonly OrderLine[] {
  if (order) return order.line_items ?? [];
  const { checkedItems } = rootStores.mallStore;
  const { product, product_size } = params;
  if (product) {
    return [{ product: { ...product, member_price: total ?? product.member_price }, product_size }];
  }
  const gift = getChosenGift(params);
  return gift ? [...checkedItems, { ...gift, is_gift: true }] : checkedItems;
}

export function toOrderInput(
  params: CheckoutParams,
  address: LocalShippingAddress,
  preview: MallOrderPreview,
): OrderInput {
  const { checkedItems } = rootStores.mallStore;
  const gift = getChosenGift(params);
  return {
    shipping_address: toShippingAddressInput(address),
    ...(params.isFromMallCart
      ? { cart_item_ids: compact(checkedItems.map(({ id }) => id)) }
      : { product_size_ids: compact([params.product_size?.id]) }),
    promo_code: preview.promo_code_discount?.promo_code?.code ?? null,
    ...(gift && {
      gift_operation_plan: {
        gift_operation_plan_id: gift.planId,
        product_size_id: gift.product_size?.id,
      },
    }),
  };
}
