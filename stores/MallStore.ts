import type { MALL_CART, PREVIEW_MALL_ORDER } from '../api/groups/mall';
import { defineStore } from './defineStore';
import type { Answer, BannerGroup, Maybe, Member } from './records';

export type MallCart = Answer<typeof MALL_CART, 'mall_cart'>;
/** `isChecked` is the customer's tick; the server knows nothing of it. */
export type CartLine = Member<MallCart, 'cart_items'> & { isChecked?: boolean };
export type MallOrderPreview = Answer<typeof PREVIEW_MALL_ORDER, 'preview_mall_order'>;

type Incentive = Member<Member<MallOrderPreview, 'gift_operation_plans'>, 'incentives'>;
type Gift = Extract<Member<Incentive, 'incentive_item'>, { products: unknown }>;
export type GiftProduct = Member<Gift, 'products'>;

/** Under a gift's id its chosen colour, and under the id followed by "_size" its chosen size. */
export type GiftChoices = Record<string, GiftProduct | Member<GiftProduct, 'product_sizes'>>;

/** The mall's shopping cart. */
export class MallStore {
  cart_items: CartLine[] = [];
  /** The lines whose product is no longer sold. */
  disable_cart_items: CartLine[] = [];
  selectedGiftProducts: GiftChoices | null = null;
  /** The server's price for the ticked lines. */
  preview_mall_order: MallOrderPreview | null = null;
  selectedGiftId: string | null = null;
  /** The operation plan that offers the chosen gift. */
  giftPlanId: string | null = null;
  /** The banners behind the price tags that announce a coming sale. */
  activity_warm_up: BannerGroup | null = null;

  constructor() {
    defineStore<MallStore>(this, { byReference: ['preview_mall_order', 'activity_warm_up'] });
  }

  updateAllItems(cart?: Maybe<MallCart>): void {
    const lines = cart?.cart_items ?? [];
    this.disable_cart_items = lines.filter((line) => line.product?.disabled);
    this.cart_items = lines.filter((line) => !line.product?.disabled);
  }

  reset(): void {
    this.cart_items = [];
    this.disable_cart_items = [];
    this.selectedGiftProducts = null;
    this.preview_mall_order = null;
    this.selectedGiftId = null;
    this.giftPlanId = null;
    this.activity_warm_up = null;
  }
}
