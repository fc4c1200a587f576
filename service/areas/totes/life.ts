/** The steps of a tote's life. Each makes up for the earlier ones that it has not had. */
import { formatDate, readDate } from '@/platform/clocks';
import { hoursAgo, hoursSince } from '../../core/dates';
import type { Booking, FreeRecord, Tote, ToteItem } from './Tote';

const waybill = (toteId: number | string, way: 'out' | 'back') =>
  `SF${way === 'out' ? 13 : 17}48260${String(toteId).padStart(6, '0')}`;

/**
 * How many hours ago a skipped step was: the usual time before the next one, which was `ago`, but not
 * before the last one that she knows of.
 */
function hoursSinceSkipped(last: string, ago: number, usual: number) {
  const sinceLast = hoursSince(last);
  return sinceLast >= ago ? Math.min(sinceLast, ago + usual) : ago + usual;
}

function moveItems(items: ToteItem[], from: ToteItem['transition_state'], to: typeof from) {
  for (const item of items) if (item.transition_state === from) item.transition_state = to;
}

export function ship(tote: Tote, ago = 0) {
  tote.shipped_at = hoursAgo(ago);
  // Only a parcel that is sent into the past takes the order along.
  if (hoursSince(tote.locked_at) < ago) tote.locked_at = hoursAgo(ago + 9);
  tote.styled_at = tote.locked_at;
  tote.outbound_shipping_code = waybill(tote.id, 'out');
}

export function deliver(tote: Tote, ago = 0) {
  if (!(hoursSince(tote.shipped_at) >= ago)) ship(tote, hoursSinceSkipped(tote.locked_at, ago, 28));
  tote.delivered_at = hoursAgo(ago);
  moveItems(tote.tote_products, 'none', 'with_customer');
}

export type ReturnMethod = 'pickup' | 'selfDelivery' | 'selfDeliverySent';

/** A booking as she might have made it. */
export function sampleBooking(tote: Tote, method: ReturnMethod, ago = 0): Booking {
  const id = String(tote.id);
  const bookedAt = hoursAgo(ago);
  const nextDay = formatDate(readDate(bookedAt)?.add(1, 'day'), 'YYYY-MM-DD');
  const base = { bookedAt, allowed_commands: ['schedule_auto_pickup'] };
  if (method === 'pickup') {
    const { __typename, ...address } = tote.tote_shipping_address ?? {};
    const requested_pickup_at = `${nextDay}T09:00:00+08:00`;
    return {
      ...base,
      scheduled_auto_pickup: {
        ...address,
        id,
        requested_pickup_at,
        express_service_telephone: '95338',
      },
    };
  }
  const shipping_code = method === 'selfDeliverySent' ? waybill(id, 'back') : null;
  const latest_return_at = `${nextDay}T18:00:00+08:00`;
  return { ...base, scheduled_self_delivery: { id, shipping_code, latest_return_at } };
}

export function bookReturn(tote: Tote, method: ReturnMethod = 'pickup', ago = 0) {
  if (!tote.delivered_at) deliver(tote, ago + 120);
  tote.booking = sampleBooking(tote, method, ago);
  return tote.booking;
}

export function collect(booking: Booking, ago = 0) {
  Object.assign(booking, { collectedAt: hoursAgo(ago), isMissed: false, allowed_commands: [] });
  const pickup = booking.scheduled_auto_pickup;
  if (!pickup) return;
  pickup.shipping_code = waybill(pickup.id ?? 0, 'back');
  pickup.processing_status = 'picked_up';
  pickup.order_state_desc = '快递员已取件，如有疑问请联系 13922870415';
}

/** She tells only how many slots go back. Here they are those of the last clothes that fit. */
function pickFreeSelection(tote: Tote): ToteItem[] {
  let left = tote.tote_free_service?.return_slot_count ?? 0;
  return [...tote.tote_products].reverse().filter((item) => {
    const slots = item.product.tote_slot ?? 1;
    const goes =
      item.transition_state === 'with_customer' &&
      item.charge_scope === 'subscription' &&
      item.product.type === 'Clothing' &&
      slots <= left;
    if (goes) left -= slots;
    return goes;
  });
}

/** The free items that went back, alone or with another tote, are in the warehouse. */
export function receiveFreeItems(tote: Tote, record: FreeRecord) {
  record.state = 'complete';
  const items =
    record === tote.tote_free_purchase
      ? tote.tote_products.filter(({ charge_scope }) => charge_scope === 'free_purchase')
      : pickFreeSelection(tote);
  moveItems(items, 'with_customer', 'returned');
}

export function receive(tote: Tote, ago = 0) {
  const booking = tote.booking ?? bookReturn(tote, 'pickup', ago + 60);
  if (!booking.collectedAt) collect(booking, hoursSinceSkipped(booking.bookedAt, ago, 30));
  tote.receivedAt = hoursAgo(ago);
  moveItems(tote.tote_products, 'with_customer', 'returned');
  for (const record of [tote.tote_free_service, tote.tote_free_purchase]) {
    if (record) record.state = 'complete';
  }
}
