import type { CurrentTote } from '@/stores/orders/TotesStore';
import type { Maybe } from '@/stores/records';

/** Which return of a tote is meant: its own, or that of its free items alone. */
export type ScheduledReturnType =
  | 'tote_scheduled_return'
  | 'tote_free_service_scheduled_return'
  | 'tote_free_purchase_scheduled_return';

export function getScheduledReturn(tote: CurrentTote, type: ScheduledReturnType) {
  switch (type) {
    case 'tote_scheduled_return':
      return tote.scheduled_return;
    case 'tote_free_service_scheduled_return':
      return tote.tote_free_service?.scheduled_return;
    case 'tote_free_purchase_scheduled_return':
      return tote.tote_free_purchase?.scheduled_return;
  }
}

/** The service prepares a return from the start; it is booked once it has a way to go back. */
export const hasBooking = (
  record: Maybe<{ scheduled_auto_pickup?: Maybe<object>; scheduled_self_delivery?: Maybe<object> }>,
) => Boolean(record?.scheduled_auto_pickup || record?.scheduled_self_delivery);

export const isFreeServiceOver = ({ state }: { state?: Maybe<string> }) =>
  state === 'complete' || state === 'deducted';
