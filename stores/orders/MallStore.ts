import compact from 'lodash/compact';
import difference from 'lodash/difference';
import differenceBy from 'lodash/differenceBy';
import intersectionBy from 'lodash/intersectionBy';
import type { MALL_CART, PREVIEW_MALL_ORDER } from '@/api/groups/mall';
import { defineStore } from '../defineStore';
import type { Answer, BannerGroup, Maybe, Member } from '../records';
import { storeAnswer } from '../storeAnswer';

export type MallCart = Answer<typeof MALL_CART, 'mall_cart'>;
export type CartLine = Member<MallCart, 'cart_items'>;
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

const isWithdrawn = ({ product }: CartLine) => !!product?.disabled;

/** Her product and its size are in stock. */
export const isBuyable = (line: CartLine) =>
  !isWithdrawn(line) && !!line.product?.swappable && !!line.product_size?.swappable;

export const sizeIdsOf = (lines: readonly CartLine[]) =>
  compact(lines.map(({ product_size }) => product_size?.id));

/** The mall's shopping cart. */
export class MallStore {
  /** As the service last told it. */
  lines: readonly CartLine[] = [];
  /** Hers alone: the service knows nothing of them. */
  tickedIds: readonly CartLine['id'][] = [];
  /** What the service last said of the ticked lines: texts, codes and gifts, but no sum to pay. */
  preview: Maybe<MallOrderPreview> = null;
  selectedGiftProducts: GiftChoices | null = null;
  selectedGiftId: string | null = null;
  /** The operation plan that offers the chosen gift. */
  giftPlanId: string | null = null;
  /** The banners behind the price tags that announce a coming sale. */
  activity_warm_up: BannerGroup | null = null;

  constructor() {
    defineStore<MallStore>(this);
  }

  get cart_items(): readonly CartLine[] {
    return this.lines.filter((line) => !isWithdrawn(line));
  }

  /** The lines whose product is no longer sold. */
  get disable_cart_items(): readonly CartLine[] {
    return this.lines.filter(isWithdrawn);
  }

  /** What she is about to buy. A ticked line may have sold out since. */
  get checkedItems(): readonly CartLine[] {
    return this.lines.filter((line) => this.isTicked(line) && isBuyable(line));
  }

  get checkedGiftProduct(): { product?: GiftProduct; product_size?: GiftSize } | null {
    const choices = this.selectedGiftProducts;
    if (!choices) return null;
    return {
      product: choices[`${this.selectedGiftId}`] as GiftProduct | undefined,
      product_size: choices[`${this.selectedGiftId}_size`] as GiftSize | undefined,
    };
  }

  isTicked({ id }: CartLine): boolean {
    return this.tickedIds.includes(id);
  }

  /** `record` is any of the answer's records. The ticks stay. */
  updateAllItems(cart: Maybe<MallCart>, record: object): void {
    const before = this.lines;
    storeAnswer<MallStore>(this, record, { lines: cart?.cart_items ?? [] });
    // A changed size makes another line of the same garment.
    const gone = differenceBy(before, this.lines, 'id').filter(this.isTicked);
    const added = differenceBy(this.lines, before, 'id');
    const successors = intersectionBy(added, gone, 'product.id');
    this.tickedIds = [...this.tickedIds, ...successors.map(({ id }) => id)];
  }

  updateSelectedGiftProducts(choices: GiftChoices | null): void {
    this.selectedGiftProducts = choices;
  }

  updateSelectedGiftId(giftId?: Maybe<string | number>, planId?: Maybe<string | number>): void {
    this.selectedGiftId = toText(giftId);
    this.giftPlanId = toText(planId);
  }

  /** The gift stays chosen only while the ticked lines still earn it, by whichever plan. */
  updatePreview(preview: Maybe<MallOrderPreview>): void {
    this.preview = preview;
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

  /** What else she has ticked meanwhile stays so, with the gift that it earns. */
  removeOrdered(ids: readonly CartLine['id'][]): void {
    this.lines = this.lines.filter(({ id }) => !ids.includes(id));
    this.tickedIds = difference(this.tickedIds, ids);
    if (this.checkedItems.length > 0) return;
    this.preview = null;
    this.selectedGiftProducts = null;
    this.updateSelectedGiftId();
  }
}
