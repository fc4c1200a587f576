/*
 * Pins down three decisions taken from a booked return: the scope that is sent again, the buttons
 * below it, and whether a new pickup time delays the free service. Each table builds totes with
 * just the fields its cases need and runs them through readBookedReturn, so the reading and the
 * decision are tested together.
 */
import type { ScheduledReturnType } from '@/common/totes/scheduledReturns';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import {
  delaysFreeService,
  getDetailButtons,
  getReturnScope,
  readBookedReturn,
} from './bookedReturn';

/**
 * The casts admit partial totes and short kinds: 'tote_free_service' becomes
 * 'tote_free_service_scheduled_return'.
 */
const read = (tote: object, kind = 'tote') =>
  readBookedReturn(tote as CurrentTote, `${kind}_scheduled_return` as ScheduledReturnType);

const selection = { id: 's', return_slot_count: 2 };
/**
 * Builds the booked free purchase from pairs of reason and state. The index becomes the product
 * id, and the reason stays a raw string, because parsing it is part of what is tested.
 */
const stored = (...items: [reason: string, state?: string][]) => ({
  scheduled_tote_free_purchase_return: {
    scheduled_tote_free_purchase_return_items: items.map(([reason, transition_state], id) => ({
      reason,
      tote_product: { id, transition_state },
    })),
  },
});
/**
 * The counterpart of stored on the sending side: reasons are lists here, and the index is the
 * product id again, so an item that is filtered out must come after those that remain.
 */
const sent = (...reasons: string[][]) => ({
  id: 'p',
  tote_free_purchase_products: reasons.map((reason, tote_product_id) => ({
    tote_product_id,
    reason,
  })),
});

// biome-ignore format: a table
test.each([
  ['tote', { scheduled_return: { tote: { id: 7 }, tote_free_service: selection, tote_free_purchase: { id: 'p' }, ...stored(['["尺码","价格"]'], ['[]', 'purchased']) } },
    { tote_id: 7, tote_free_service: selection, tote_free_purchase: sent(['尺码', '价格']) }],
  ['tote', { scheduled_return: { tote: { id: 7 }, tote_free_service: { id: 's', return_slot_count: 0 }, tote_free_purchase: { state: 'complete' } } },
    { tote_id: 7 }],
  ['tote_free_service', { tote_free_service: { ...selection, scheduled_return: { tote: { id: 7 } } } },
    { tote_free_service: selection }],
  ['tote_free_service', { tote_free_service: selection, tote_free_purchase: { id: 'p' } },
    { tote_free_service: selection, tote_free_purchase: {} }],
  ['tote_free_purchase', { tote_free_purchase: { id: 'p', state: 'complete', scheduled_return: stored(['太贵'], ['12'], ['']) } },
    { tote_free_purchase: sent(['太贵'], ['12'], []) }],
])('the scope of a %s return (%#)', (kind, tote, scope) => {
  // toEqual ignores undefined keys, so a return without the tote matches a scope that names no
  // tote_id. In the first row the purchased item drops out and only id 0 is left. In the last row
  // 太贵 is not JSON and 12 parses to a number, yet each ends up as a list of one string.
  expect(getReturnScope(read(tote, kind))).toEqual(scope);
});

const pickup = { scheduled_auto_pickup: { requested_pickup_at: '2024-12-31T17:00:00' } };
const parcel = (shipping_code = '') => ({ scheduled_self_delivery: { shipping_code } });

test.each([
  [pickup, true, true, '我想改自行寄回:parcelView 更改预约:changePickup'],
  [pickup, false, true, '我想改自行寄回:parcelView 更改预约:disabled'],
  [pickup, true, false, '输入单号:trackingNumber'],
  [parcel(), true, false, '我想改上门取件:changePickup 输入单号:trackingNumber'],
  [parcel('SF1'), false, false, '修改单号:trackingNumber'],
])(
  'the buttons under %j, changeable %s, in the pickup view %s',
  (way, mayChange, showsPickup, bar) => {
    const allowed_commands = mayChange ? ['schedule_auto_pickup'] : [];
    const buttons = getDetailButtons(
      read({ scheduled_return: { ...way, allowed_commands } }),
      showsPickup,
    );
    // Joins the buttons into one string, so a single comparison covers their order, titles and
    // targets; a disabled button shows that word in place of its target.
    expect(
      buttons
        .map(({ title, leadsTo, disabled }) => `${title}:${disabled ? 'disabled' : leadsTo}`)
        .join(' '),
    ).toBe(bar);
  },
);

// Whole days count, not hours: with a pickup booked for 17:00 on 31 December, 19:00 that evening
// is no delay, but 9:00 the next morning is. Without a free selection or a booked pickup the
// answer is false.
test.each([
  ['2025-01-01 9:00', pickup, selection, true],
  ['2024-12-31 19:00', pickup, selection, false],
  ['2025-01-01 9:00', pickup, null, false],
  ['2025-01-01 9:00', parcel(), selection, false],
])('a move to %s from %j with %j is a delay: %s', (time, way, tote_free_service, isDelay) => {
  expect(delaysFreeService(read({ scheduled_return: { ...way, tote_free_service } }), time)).toBe(
    isDelay,
  );
});
