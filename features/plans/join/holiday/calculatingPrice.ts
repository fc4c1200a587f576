import { subtractYuan } from '@/common/yuan';
import type { Maybe } from '@/stores/records';

/** The service uses her credit by itself; this is what it will leave to pay, once both are known. */
export function calculatingPrice(basePrice: Maybe<number>, credit: number | null) {
  if (basePrice == null || credit === null) return { price: null, creditUsed: 0 };
  const creditUsed = Math.min(basePrice, Math.max(credit, 0));
  return { price: subtractYuan(basePrice, creditUsed), creditUsed };
}
