import compact from 'lodash/compact';
import partition from 'lodash/partition';
import { subtractYuan, sumYuan } from '@/common/yuan';
import type { CartLine, MallOrderPreview } from '@/stores/orders/MallStore';
import { getDisplaySizeName } from '@/stores/product/sizeNames';
import type { Maybe } from '@/stores/records';

/** The products of the invalid lines are off sale. */
export interface Lines {
  valid: CartLine[];
  invalid: CartLine[];
}

export const isInvalid = ({ product }: CartLine) => !!product?.disabled;

/** Only these are priced, and outside manage mode only these can be ticked. */
export const isCheckable = (line: CartLine) =>
  !isInvalid(line) && !!line.product?.swappable && !!line.product_size?.swappable;

const isChecked = (line: CartLine) => !!line.isChecked;

const marked = (lines: CartLine[], getMark: (line: CartLine) => boolean) =>
  lines.map((line) =>
    isChecked(line) === getMark(line) ? line : { ...line, isChecked: getMark(line) },
  );

export const sizeIdsOf = (lines: readonly CartLine[]) =>
  compact(lines.map((line) => line.product_size?.id));

/** The service's lines. A valid one keeps the tick that it had, whatever its stock is now. */
export function splitLines(lines: Maybe<readonly CartLine[]>, before: readonly CartLine[]): Lines {
  const [invalid, valid] = partition(lines, isInvalid);
  const tickedIds = before.filter(isChecked).map(({ id }) => id);
  return { valid: marked(valid, ({ id }) => tickedIds.includes(id)), invalid };
}

export function toggleLine({ valid, invalid }: Lines, tapped: CartLine): Lines {
  const getMark = (line: CartLine) => isChecked(line) !== (line.id === tapped.id);
  return { valid: marked(valid, getMark), invalid: marked(invalid, getMark) };
}

export function toggleAll({ valid, invalid }: Lines, isManage: boolean): Lines {
  const isReached = (line: CartLine) => isManage || isCheckable(line);
  const mark = ![...valid, ...invalid].filter(isReached).every(isChecked);
  const getMark = (line: CartLine) => (isReached(line) ? mark : isChecked(line));
  return { valid: marked(valid, getMark), invalid: marked(invalid, getMark) };
}

export function leaveManageMode({ valid, invalid }: Lines): Lines {
  const getMark = (line: CartLine) => isChecked(line) && isCheckable(line);
  return { valid: marked(valid, getMark), invalid: marked(invalid, getMark) };
}

/** What the bottom button would buy or delete. */
export const getCountedLines = ({ valid, invalid }: Lines, isManage: boolean) =>
  (isManage ? [...valid, ...invalid] : valid).filter(isChecked);

export function isAllChecked({ valid, invalid }: Lines, isManage: boolean) {
  if (isManage) return [...valid, ...invalid].every(isChecked);
  const count = valid.filter(isChecked).length;
  return count > 0 && count === valid.filter(isCheckable).length;
}

export const getCountText = (count: number, hasGift: boolean) =>
  count > 0 ? ` (${count + Number(hasGift)})` : '';

export function getStockLabel({ product, product_size: size }: CartLine): string | null {
  if (!product?.swappable) return '无货';
  return size && !size.swappable ? `${getDisplaySizeName(size.size_abbreviation)}无货` : null;
}

/** How far the price has fallen since she added the product. 0 when it has not. */
export function getPriceDrop(line: CartLine) {
  const price = line.product?.member_price;
  if (isInvalid(line) || price == null) return 0;
  return Math.max(0, subtractYuan(line.origin_price, price));
}

export const getDiscountAmount = (preview: Maybe<MallOrderPreview>) =>
  sumYuan(preview?.tiered_discount?.discount_amount, preview?.promo_code_discount?.discount_amount);

/** A price less its share of the preview's discounts. */
export function getEstimatePrice(price: Maybe<number>, preview: Maybe<MallOrderPreview>): string {
  if (!preview || price == null) return '';
  const { origin_total_amount: total, tiered_discount, promo_code_discount } = preview;
  const discount =
    (tiered_discount?.discount_amount ?? 0) + (promo_code_discount?.discount_amount ?? 0);
  return (price - discount * (total ? price / total : 0)).toFixed(2);
}

/** Empty where the row shows none. */
export function getRowEstimate(line: CartLine, preview: Maybe<MallOrderPreview>) {
  const isShown = line.isChecked && getDiscountAmount(preview) !== 0 && !getStockLabel(line);
  return isShown ? getEstimatePrice(line.product?.member_price, preview) : '';
}
