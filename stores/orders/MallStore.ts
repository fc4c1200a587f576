import type { MALL_CART, PREVIEW_MALL_ORDER } from '@/api/groups/mall';
import { defineStore } from '../defineStore';
import type { Answer, BannerGroup, Maybe, Member } from '../records';
import { storeAnswer } from '../storeAnswer';

type MallCart = Answer<typeof MALL_CART, 'mall_cart'>;
/** `isChecked` is the customer's tick; the server knows nothing of it. */
export type CartLine = Member<MallCart, 'cart_items'> & { isChecked?: boolean };
export type MallOrderPreview = Answer<typeof PREVIEW_MALL_ORDER, 'preview_mall_order'>;

type GiftPlan = Member<MallOrderPreview, 'gift_operation_plans'>;
type Gift = Extract<
  Member<Member<GiftPlan, 'incentives'>, 'incentive_item'>,
  { products: unknown }
>;
export type GiftProduct = Member<Gift, 'products'>;
export type GiftSize = Member<GiftProduct, 'product_sizes'>;

/** Under a gift's id its chosen colour, and under the id followed by "_size" its chosen size. */
export type GiftChoices = Record<string, GiftProduct | GiftSize>;

const toText = (id: Maybe<string | number>) => id?.toString() ?? null;

const holdsGift = (plan: GiftPlan, giftId: string | null) =>
  plan.incentives?.some(
    ({ incentive_item: item }) => item && 'id' in item && String(item.id) === giftId,
  );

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

  get checkedItems(): CartLine[] {
    return this.cart_items.filter((line) => line.isChecked);
  }

  get cartItemLength(): number {
    return this.cart_items.length + this.disable_cart_items.length;
  }

  get checkedGiftProduct(): { product?: GiftProduct; product_size?: GiftSize } | null {
    const choices = this.selectedGiftProducts;
    if (!choices) return null;
    return {
      product: choices[`${this.selectedGiftId}`] as GiftProduct | undefined,
      product_size: choices[`${this.selectedGiftId}_size`] as GiftSize | undefined,
    };
  }

  updateCartItems(lines: Maybe<CartLine[]>): void {
    this.cart_items = lines ?? [];
  }

  updateDisableCartItems(lines: Maybe<CartLine[]>): void {
    this.disable_cart_items = lines ?? [];
  }

  /** `record` is any of the answer's records. The ticks stay. */
  updateAllItems(cart: Maybe<MallCart>, record: object): void {
    const tickOf = (id: CartLine['id']) =>
      this.cart_items.find((line) => line.id === id)?.isChecked;
    const lines = (cart?.cart_items ?? []).map((line) => ({ ...line, isChecked: tickOf(line.id) }));
    storeAnswer<MallStore>(this, record, {
      disable_cart_items: lines.filter((line) => line.product?.disabled),
      cart_items: lines.filter((line) => !line.product?.disabled),
    });
  }

  updatePreviewMallOrder(preview: Maybe<MallOrderPreview>): void {
    this.preview_mall_order = preview ?? null;
  }

  updateSelectedGiftProducts(choices: GiftChoices | null): void {
    this.selectedGiftProducts = choices;
  }

  updateSelectedGiftId(giftId?: Maybe<string | number>, planId?: Maybe<string | number>): void {
    this.selectedGiftId = toText(giftId);
    this.giftPlanId = toText(planId);
  }

  /** The gift stays chosen only while the ticked lines still earn it, by whichever plan. */
  updateSelectedGiftIdAfterPreview(preview: Maybe<MallOrderPreview>): void {
    if (!preview?.gift_operation_plans) return;
    const plan = preview.gift_operation_plans
      .filter((each) => each.join_state && holdsGift(each, this.selectedGiftId))
      .pop();
    if (plan) this.giftPlanId = toText(plan.id);
    else this.updateSelectedGiftId();
  }

  updateActivityWarmUp(banners: Maybe<BannerGroup>): void {
    this.activity_warm_up = banners ?? null;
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
