import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';

/** The one that she got before this one, if she still has it. Her current totes have the newest first. */
export function toteBefore(
  totes: Maybe<readonly CurrentTote[]>,
  isThisOne: (tote: CurrentTote) => boolean,
): CurrentTote | undefined {
  const place = totes?.findIndex(isThisOne) ?? -1;
  return place < 0 ? undefined : totes?.[place + 1];
}
