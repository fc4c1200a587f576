import type { Maybe } from '@/stores/records';

/** The service tells some sums as text: "69.9". */
export type Sum = Maybe<number | string>;

/** Null where it isn't known. */
export function readYuan(sum: Sum): number | null {
  const yuan = sum === '' ? NaN : Number(sum ?? NaN);
  return Number.isNaN(yuan) ? null : yuan;
}

/** As the service writes it, with its sign. What isn't known has no text, not even the sign. */
export const priceText = (sum: Sum, sign = '¥') => (readYuan(sum) === null ? '' : sign + sum);

// Amounts are reckoned in whole fen, as 69.9 + 49.9 gives 119.80000000000001. A missing one is 0.

export const toFen = (yuan: Sum): number => Math.round((readYuan(yuan) ?? 0) * 100);

export const sumYuan = (...amounts: Sum[]): number =>
  amounts.reduce<number>((fen, amount) => fen + toFen(amount), 0) / 100;

/** What garments cost together: null without any, or where the price of one isn't known. */
export const totalYuan = (prices: readonly Sum[]): number | null =>
  prices.length === 0 || prices.some((price) => readYuan(price) === null)
    ? null
    : sumYuan(...prices);

export const subtractYuan = (from: Sum, ...amounts: Sum[]): number =>
  (toFen(from) - toFen(sumYuan(...amounts))) / 100;

export const multiplyYuan = (price: Sum, count: number): number =>
  Math.round(toFen(price) * count) / 100;

/** For what the service counts in fen. A part of a fen is dropped. */
export const fromFen = (fen: Maybe<number>): number => Math.floor(fen ?? 0) / 100;

/** The same for what the service counts in fen. */
export const fenText = (fen: Sum, sign = '¥') =>
  readYuan(fen) === null ? '' : sign + formatFen(readYuan(fen));

/** As yuan, with two decimals. */
export const formatFen = (fen: Maybe<number>): string => fromFen(fen).toFixed(2);
