/*
 * Turns the gift plans of an order preview into one entry per gift, and answers what the cards and
 * the checkout ask about them. Entries are built anew from the preview, while her choice of gift,
 * colour and size is passed in separately. The two are joined by the gift's id as a string.
 */
import findLast from 'lodash/findLast';
import { getColorName, getGift, type Incentives } from '@/features/product/kit/mall/giftRules';
import type {
  GiftChoices,
  GiftProduct,
  GiftSize,
  MallOrderPreview,
} from '@/stores/orders/MallStore';
import { getDisplaySizeName } from '@/stores/product/sizeNames';
import type { Maybe } from '@/stores/records';

/** One card: a gift, with what its plan says. */
export interface GiftEntry {
  giftId: string;
  title: Maybe<string>;
  /** Its colours. */
  products: readonly GiftProduct[];
  /** Of the plan's incentives only the one with this gift. */
  incentives: Incentives;
  planId: string | null;
  /** The ticked lines earn it. */
  join_state: boolean | null;
  slug: string | null;
}

export const getGiftEntries = (preview: Maybe<MallOrderPreview>): GiftEntry[] =>
  (preview?.gift_operation_plans ?? []).flatMap(
    ({ id: planId, join_state, slug, incentives: all }) =>
      (all ?? []).flatMap((incentive) => {
        // getGift takes a list, and the same one-element list goes into the entry, so whoever gets
        // it sees this gift alone.
        const incentives = [incentive];
        const { id, title, products } = getGift(incentives);
        // An incentive without an id isn't a gift; the empty array makes flatMap leave it out.
        if (id == null) return [];
        return {
          giftId: String(id),
          title,
          products: products ?? [],
          incentives,
          planId,
          join_state,
          slug,
        };
      }),
  );

/**
 * Also true for a gift with no products at all, since some is false on an empty list.
 */
export const isGone = ({ products }: GiftEntry) => !products.some(({ swappable }) => swappable);

/** Why she can't choose it. */
export function getRefusal(entry: GiftEntry): string | null {
  // Stock comes first: a gift that is both gone and not earned is reported as gone. A null
  // join_state counts as not earned.
  if (isGone(entry)) return '此款赠品已领完';
  return entry.join_state ? null : '不满足赠品条件无法领取';
}

/**
 * The choices keep two kinds of value side by side: for gift 2 the colour under "2" and the size
 * under "2_size". Hence the casts.
 */
export const getChosenColor = (choices: Maybe<GiftChoices>, giftId: string) =>
  choices?.[giftId] as GiftProduct | undefined;

export function getSpecLabel(choices: Maybe<GiftChoices>, giftId: string) {
  const size = choices?.[`${giftId}_size`] as GiftSize | undefined;
  const product = getChosenColor(choices, giftId);
  const label = size ? getDisplaySizeName(size.size_abbreviation) : '选择规格';
  return product?.colors?.length ? `${label}/${getColorName(product)}` : label;
}

type GiftGate =
  { step: 'checkout' } | { step: 'remind' } | { step: 'specify'; incentives: Incentives };

/** What stands between her cart and the checkout. */
export function getGiftGate(
  preview: Maybe<MallOrderPreview>,
  giftId: string | null,
  choices: Maybe<GiftChoices>,
): GiftGate {
  // With no gift chosen she is reminded if a plan is earned; a missing preview holds nothing up.
  if (!giftId) {
    const hasEarnedOne = preview?.gift_operation_plans?.some((plan) => plan.join_state);
    return { step: hasEarnedOne ? 'remind' : 'checkout' };
  }
  // If several plans offer the same gift, the last one counts. A gift that is no longer offered
  // lets her go on to the checkout.
  const entry = findLast(getGiftEntries(preview), { giftId });
  if (!entry || getChosenColor(choices, giftId)) return { step: 'checkout' };
  return { step: 'specify', incentives: entry.incentives };
}
