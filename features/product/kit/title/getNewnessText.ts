import type { Maybe } from '@/stores/records';

/** "newness_9_5" reads 9.5新. Empty for a product without a grade. */
export function getNewnessText(newness: Maybe<string>) {
  const grade = newness?.replace('newness_', '').replace('_', '.');
  return grade ? `${grade}新` : '';
}
