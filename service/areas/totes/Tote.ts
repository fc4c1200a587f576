import { toMoment } from '@/platform/clocks';
import type { Answer } from '../../core/Answer';
import { hoursSince, writeTime } from '../../core/dates';
import type { Product } from '../catalogue/sampleProducts';

export type ToteItem = Answer<'ToteProduct'> & {
  id: number;
  product: Product;
  /** "none" until the tote arrives. Only what is with her can be bought. */
  transition_state: 'none' | 'with_customer' | 'returned' | 'purchased';
  transition_info: { modified_price: number };
};

/** A booked return: a courier at her door, or a parcel of her own. */
export type Booking = Omit<
  Answer<'ScheduledReturn'>,
  'tote' | 'tote_free_service' | 'tote_free_purchase'
> & {
  bookedAt: string;
  /** When the courier took the parcel. */
  collectedAt?: string;
  /** The courier stayed away. */
  isMissed?: boolean;
};

/** What a tote's free selection and its free purchase have in common. */
export interface FreeRecord {
  id: string;
  toteId: number;
  state: 'active' | 'complete' | 'deducted';
  /** Null until she has chosen what goes back. */
  return_slot_count: number | null;
  /** Set when these items go back in a parcel of their own. */
  booking: Booking | null;
}

export type FreeSelection = Answer<'ToteFreeService'> & FreeRecord & { isRentRemitted?: boolean };

/** What has happened to a tote. All that follows from it is reckoned when somebody asks. */
export type Tote = Omit<Answer<'Tote'>, 'tote_products'> & {
  id: number;
  customerId: string;
  locked_at: string;
  tote_products: ToteItem[];
  tote_free_service: FreeSelection | null;
  tote_free_purchase: FreeRecord | null;
  booking: Booking | null;
  /** When the warehouse had it back. */
  receivedAt?: string;
};

export type Stage = 'locked' | 'shipped' | 'delivered' | 'scheduled_return' | 'complete';

export function stageOf(tote: Tote): Stage {
  if (tote.receivedAt) return 'complete';
  if (tote.booking) return 'scheduled_return';
  if (tote.delivered_at) return 'delivered';
  return tote.shipped_at ? 'shipped' : 'locked';
}

/** From then on the tote may go back, and its free items are overdue. */
export const twoDaysAfterDelivery = ({ delivered_at }: Tote) =>
  writeTime(toMoment(delivered_at) + 48 * 3_600_000);

export const isPastTwoDays = (tote: Tote) => hoursSince(tote.delivered_at) > 48;

/** Whether she has yet to say what becomes of these items. */
export const isUndecided = (record: FreeRecord | null) =>
  record?.state === 'active' && record.return_slot_count === null;

export const returnWaybillOf = (booking: Booking | null) =>
  booking?.scheduled_auto_pickup?.shipping_code ?? booking?.scheduled_self_delivery?.shipping_code;
