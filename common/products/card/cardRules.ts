/*
 * Decides what a product card says and which pictures it uses, from the product and the options of
 * its list, without rendering anything. getCardLabels settles the status first and passes it to
 * getTip, because a season tip gives way to a status while newness does not.
 */
import type { CardPhoto, CardProduct } from '@/stores/product/CardProduct';
import { getProductAbnormalStatus } from '@/stores/product/getProductAbnormalStatus';
import { isFresh } from '../isFresh';
import type { CardOptions } from '../list/ListItem';

const SEASON_TEXTS = new Map([
  ['spring_sample', '春季单品'],
  ['summer_sample', '夏季单品'],
  ['fall_sample', '秋季单品'],
  ['winter_sample', '冬季单品'],
]);

export interface CardTip {
  text: string;
  isNewness?: boolean;
}

type Labelled = Pick<
  CardProduct,
  'swappable' | 'disabled' | 'state' | 'tote_slot' | 'activated_at' | 'season_sample'
>;

interface CardLabels {
  /** Why the product can't be had now. */
  status: string | null;
  tip?: CardTip;
  showsSlots: boolean;
}

function getTip(product: Labelled, options: CardOptions, status: CardLabels['status']) {
  if (options.isNewArrival && isFresh(product.activated_at))
    return { text: '刚刚上新', isNewness: true };
  // A missing season, or one that is not in the map, finds no text and so gives no tip.
  const text = SEASON_TEXTS.get(product.season_sample ?? '');
  return text && options.isVisibleSeason && !status ? { text } : undefined;
}

export const takesSeveralSlots = ({ tote_slot }: Pick<CardProduct, 'tote_slot'>) =>
  (tote_slot ?? 0) >= 2;

/** What a card writes over its photo. */
export function getCardLabels(
  product: Labelled,
  options: CardOptions & { isSubscriber?: boolean },
): CardLabels {
  // Among new arrivals only a subscriber sees the status. For others it becomes null, which also
  // lets a season tip through in getTip when the product isn't fresh.
  const hidesStatus = options.isNewArrival && !options.isSubscriber;
  const status = hidesStatus ? null : getProductAbnormalStatus(product);
  return {
    status,
    tip: getTip(product, options, status),
    showsSlots: takesSeveralSlots(product) && !options.isMall,
  };
}

export function getCardPictures(
  {
    catalogue_photos,
    catalogue_color_photos,
  }: Pick<CardProduct, 'catalogue_photos' | 'catalogue_color_photos'>,
  enableColorPhoto?: boolean,
): readonly Pick<CardPhoto, 'giant_url'>[] {
  // An empty colour list has length 0, so it falls through to the plain pictures.
  if (enableColorPhoto && catalogue_color_photos?.length) return catalogue_color_photos;
  return catalogue_photos ?? [];
}

export type Prices = Pick<CardProduct, 'member_price' | 'full_price'>;

/** In tenths of the full price, as shops write it: "7.0折" is 30 % off. */
export function getDiscountText({ member_price, full_price }: Prices): string | undefined {
  // Null counts as 0, and both prices must be positive, which also rules out a division by zero.
  // For example, 45 instead of 60 gives 45 / 60 * 10 = 7.5折.
  const [price, fullPrice] = [member_price ?? 0, full_price ?? 0];
  return price > 0 && fullPrice > 0 ? `${((price / fullPrice) * 10).toFixed(1)}折` : undefined;
}
