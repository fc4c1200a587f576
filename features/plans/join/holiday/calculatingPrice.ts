import { readYuan, type Sum, subtractYuan } from '@/common/yuan';

/** The service uses her credit by itself; this is what it will leave to pay, once both are known. */
export function calculatingPrice(planPrice: Sum, credit: number | null) {
  const basePrice = readYuan(planPrice);
  if (basePrice === null || credit === null) return { price: null, creditUsed: null };
  const creditUsed = Math.min(basePrice, Math.max(credit, 0));
  return { price: subtractYuan(basePrice, creditUsed), creditUsed };
}
