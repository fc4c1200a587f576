/*
 * Shows what lowers a price, and opens the screen where another promo code is chosen. Both parts
 * work on the same `ItemsPreview`: the choice goes back into it, and as an observer the list then
 * follows its new answer.
 */
import { observer } from 'mobx-react';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { priceText, type Sum, toFen } from '@/common/yuan';
import type { ItemsPreview } from './ItemsPreview';
import { PriceLine } from './PriceLine';
import { PromoCodeRow } from './PromoCodeRow';

interface Props {
  preview: ItemsPreview;
  isPayEnd?: boolean;
  onOpenCodes(): void;
}

/** The lines of a preview between the items' sum and the total. Their sums are blank until they are known. */
export const Discounts = observer(({ preview, isPayEnd, onOpenCodes }: Props) => {
  // `offer` can be there while `prices` is missing, so a line keeps its label while its sum is
  // blank.
  const { tiered_percent_discount: tier, cash_price } = preview.offer?.preview ?? {};
  const less = (amount: Sum) => (preview.prices ? priceText(amount, '-¥') : undefined);
  return (
    <>
      {tier && (
        <PriceLine label={tier.display_name} value={less(tier.discount_amount)} isAccented />
      )}
      <PromoCodeRow
        nowPromoCode={preview.code}
        discount={preview.prices?.promo_code_price}
        promoCodesNum={preview.offer?.valid_promo_codes?.length ?? 0}
        isPayEnd={isPayEnd}
        userPromoCode={onOpenCodes}
      />
      {!!toFen(cash_price) && <PriceLine label="奖励金" value={less(cash_price)} isAccented />}
    </>
  );
});

export function openPromoCodes(
  navigation: AppNavigation,
  preview: ItemsPreview,
  options?: { hideDiffAmount: boolean },
) {
  // `chooseCode` is an arrow function kept on the preview, so it can be passed without losing its
  // `this`.
  navigation.push('UsePromoCode', {
    onSelect: preview.chooseCode,
    nowPromoCode: preview.code,
    validPromoCodes: preview.offer?.valid_promo_codes,
    invalidPromoCodes: preview.offer?.invalid_promo_codes,
    ...options,
  });
}
