import type { Maybe } from '@/stores/records';

/** The service tells some sums as text: "69.9". */
export type Sum = Maybe<number | string>;

/** Null where it isn't known. */
export function readYuan(sum: Sum): number | null {
  const yuan = sum === '' ? NaN : Number(sum ?? NaN);
  return Number.isNaN(yuan) ? null : yuan;
}

// Amounts are reckoned in whole fen, as 69.9 + 49.9 gives 119.80000000000001. A missing one is 0.

export const toFen = (yuan: Sum): number => Math.round((readYuan(yuan) ?? 0) * 100);

export const sumYuan = (...amounts: Maybe<number>[]): number =>
  amounts.reduce<number>((fen, amount) => fen + toFen(amount), 0) / 100;

export const subtractYuan = (from: Maybe<number>, ...amounts: Maybe<number>[]): number =>
  (toFen(from) - toFen(sumYuan(...amounts))) / 100;

export const multiplyYuan = (price: Maybe<number>, count: number): number =>
  Math.round(toFen(price) * count) / 100;

/** For what the service counts in fen. A part of a fen is dropped. */
export const fromFen = (fen: Maybe<number>): number => Math.floor(fen ?? 0) / 100;

/** As yuan, with two decimals. */
export const formatFen = (fen: Maybe<number>): string => fromFen(fen).toFixed(2);
