import type { QUERY_MULTI_TOTE_TRANSACTION_PREVIEW } from '@/api/groups/totes';
import { isStillToReturn } from '@/common/totes/toteItems';
import { sumYuan, toFen } from '@/common/yuan';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Answer, Member } from '@/stores/records';
import { hasArrived } from './card/toteCardRules';

export type ToteProduct = Member<CurrentTote, 'tote_products'>;

/** Whole yuan as text, by tote product id. Empty while it is awaited. */
export type FromPrices = Readonly<Record<string, string | undefined>>;

type Preview = Member<
  Answer<typeof QUERY_MULTI_TOTE_TRANSACTION_PREVIEW, 'multi_tote_transaction_preview'>,
  'preview'
>;

export const buyableProducts = (totes: readonly CurrentTote[]) =>
  totes
    .filter(hasArrived)
    .flatMap((tote) => tote.tote_products ?? [])
    .filter((item) => item?.id && isStillToReturn(item));

/** What each would cost if she bought them all: the preview's savings, shared out by price. */
export function getFromPrices(products: readonly ToteProduct[], preview: Preview): FromPrices {
  const { final_price, cash_price, promo_code_price, tiered_percent_discount: tiered } = preview;
  const whole = toFen(sumYuan(final_price, cash_price, promo_code_price, tiered?.discount_amount));
  if (whole === 0 || final_price === null) return {};
  return Object.fromEntries(
    products.map(({ id, transition_info }) => {
      const share = ((transition_info?.modified_price ?? 0) * toFen(final_price)) / whole;
      return [id, String(Math.round(share))];
    }),
  );
}

/** Of these products. While they are asked for anew the last ones stand, and what is new has to wait. */
export const selectFromPrices = (
  products: readonly ToteProduct[],
  prices: FromPrices,
  isAwaited: boolean,
): FromPrices =>
  Object.fromEntries(
    products.map(({ id }) => [id, prices[String(id)] ?? (isAwaited ? '' : undefined)]),
  );
