import { SERVICE_TYPES } from '@/api';
import { Mutate } from '@/api/gateway';
import type { Maybe } from '@/stores/records';

/** Whatever the service answers. A failure shows nothing: an unpaid order closes by itself. */
export function cancelOrder(order_id: Maybe<string>, onAnswer?: () => void) {
  Mutate(SERVICE_TYPES.toteCart.MUTATION_CANCEL_ORDER, { input: { order_id } }, () => onAnswer?.());
}
