/*
 * Books the return of delivered totes and free garments, by courier pickup or by self delivery.
 * book finds the records the input names, checks the request and only then writes, so a refusal
 * leaves everything as it was. The checks answer with a key of MESSAGES or with undefined, and
 * toWay shapes the booking to be stored. The booking before it decides what may still be changed.
 */
import { getCityDeadLine } from '@/features/totes/returns/pickup/pickupWindows';
import type { Answer } from '../../core/Answer';
import { hoursAgo, hoursSince, timeIn, writeTime } from '../../core/dates';
import type { World } from '../../core/World';
import { PICKUP_CUT_OFFS } from '../app/places';
import type { Customer } from '../customers/sampleCustomers';
import { type Booking, type FreeRecord, isUndecided, type Tote } from '../totes/Tote';
import { currentTotesOf, findToteItem } from '../totes/totesOf';

export interface BookingInput {
  requested_pickup_at?: string | null;
  pickup_address?: Answer<'ShippingAddress'> | null;
  shipping_code?: string | null;
  tote_id?: string | null;
  tote_free_service?: { id?: string; return_slot_count?: number | null } | null;
  tote_free_purchase?: {
    id?: string;
    tote_free_purchase_products?: { tote_product_id: string; reason?: string[] }[];
  } | null;
}

export type Method = 'pickup' | 'selfDelivery';

/**
 * A booking that has this among its allowed_commands may still be changed to another pickup.
 */
const MAY_BOOK_PICKUP = 'schedule_auto_pickup';

const MESSAGES = {
  error_nothing_to_return: '没有可以归还的衣箱或商品',
  error_already_collected: '快递员已取件，不能再修改预约',
  error_already_changed: '你已更改过一次，不能再次修改预约信息',
  error_pickup_address_missing: '请填写取件地址',
  error_pickup_time_past: '这个时间段已经过了，请重新预约',
  error_pickup_time_too_late: '当地快递员在这个时间段已停止取件，请重新预约',
  error_shipping_code_wrong_pattern: '快递单号由12至15位数字和大写字母组成',
};

/**
 * Undefined means that the request may go ahead.
 */
type Refusal = keyof typeof MESSAGES | undefined;

/**
 * Only full hours are read: a time of 9:00 gives hour 9, while 9:30 or a missing text gives null.
 */
function readWindow(text: string | null | undefined) {
  const [, day, hour = ''] = /^(\d{4}-\d\d-\d\d) (\d\d?):00$/.exec(text ?? '') ?? [];
  return day ? { hour: Number(hour), start: writeTime(text) } : null;
}

function checkPickup(
  { requested_pickup_at, pickup_address }: BookingInput,
  before?: Booking | null,
): Refusal {
  // Collection is tested before the used-up change, so a collected tote reports the collection
  // even when both hold.
  if (before?.collectedAt) return 'error_already_collected';
  if (before && !before.allowed_commands?.includes(MAY_BOOK_PICKUP)) return 'error_already_changed';
  if (!pickup_address?.address_1) return 'error_pickup_address_missing';
  const window = readWindow(requested_pickup_at);
  // A window can still be booked during its first hour: the one from 9:00 is refused once 10:00
  // has passed.
  if (!window || hoursSince(window.start) > 1) return 'error_pickup_time_past';
  // parseInt keeps the leading hour of the deadline. A window that starts at that very hour still
  // passes; only a later one is refused.
  const cutOff = Number.parseInt(getCityDeadLine(pickup_address, PICKUP_CUT_OFFS), 10);
  return window.hour > cutOff ? 'error_pickup_time_too_late' : undefined;
}

/**
 * A missing code passes, so she can book first and hand in the code later.
 */
const checkParcel = ({ shipping_code }: BookingInput): Refusal =>
  shipping_code != null && !/^[0-9A-Z]{12,15}$/.test(shipping_code)
    ? 'error_shipping_code_wrong_pattern'
    : undefined;

function toWay(method: Method, input: BookingInput, id: string, before?: Booking | null) {
  if (method === 'pickup') {
    const { full_name, telephone, state, city, district, address_1 } = input.pickup_address ?? {};
    const requested_pickup_at = readWindow(input.requested_pickup_at)?.start;
    const address = { full_name, telephone, state, city, district, address_1 };
    return {
      scheduled_auto_pickup: {
        ...address,
        id,
        requested_pickup_at,
        express_service_telephone: '95338',
      },
    };
  }
  // An earlier self delivery keeps its deadline, so adding the shipping code later doesn't extend
  // it.
  const latest_return_at = before?.scheduled_self_delivery?.latest_return_at ?? timeIn(2);
  return { scheduled_self_delivery: { id, shipping_code: input.shipping_code, latest_return_at } };
}

/**
 * Each product given takes one slot, so two products make a slot_count of 2. Reasons are stored as
 * JSON text, "[]" when there are none.
 */
function toPurchaseReturn(world: World, customer: Customer, { tote_free_purchase }: BookingInput) {
  const items = (tote_free_purchase?.tote_free_purchase_products ?? []).map((given) => ({
    id: given.tote_product_id,
    reason: JSON.stringify(given.reason ?? []),
    tote_product: findToteItem(world, customer, given.tote_product_id)?.item,
  }));
  return {
    id: tote_free_purchase?.id,
    slot_count: items.length,
    scheduled_tote_free_purchase_return_items: items,
  };
}

/** Writes a booking in place of the one before: into the tote, or else into the free records named. */
export function book(world: World, customer: Customer, method: Method, input: BookingInput) {
  // A tote still on its way to her can't be returned, so neither it nor its free records are
  // found.
  const held = currentTotesOf(world, customer).filter(({ delivered_at }) => delivered_at);
  const find = (kind: 'tote_free_service' | 'tote_free_purchase') =>
    held.map((tote) => tote[kind]).find((record) => record && record.id === input[kind]?.id);
  const [selection, purchase] = [find('tote_free_service'), find('tote_free_purchase')];
  const returnedSlots = input.tote_free_service?.return_slot_count;

  const tote = held.find(({ id }) => id === Number(input.tote_id));
  // With a tote_id only the tote gets the booking; a free record named beside it still has its
  // slot count set further down.
  const named: (Tote | FreeRecord | null | undefined)[] = input.tote_id
    ? [tote]
    : [selection, purchase];
  const owners = named.filter((owner) => !!owner);
  const before = owners.find(({ booking }) => booking)?.booking;
  const refusal = method === 'pickup' ? checkPickup(input, before) : checkParcel(input);
  // Having nothing to return outranks whatever the checks found.
  const error_code = owners.length ? refusal : 'error_nothing_to_return';
  if (error_code)
    return { success: false, errors: [{ error_code, message: MESSAGES[error_code] }] };

  const purchaseReturn = purchase && toPurchaseReturn(world, customer, input);
  // Each owner gets a booking under its own id. A first booking allows a change; one that follows
  // a pickup allows none, which is what checkPickup tests next time. A self delivery passes on the
  // commands it found.
  for (const owner of owners) {
    owner.booking = {
      ...toWay(method, input, String(owner.id), before),
      bookedAt: hoursAgo(0),
      allowed_commands: before?.scheduled_auto_pickup
        ? []
        : (before?.allowed_commands ?? [MAY_BOOK_PICKUP]),
      scheduled_tote_free_purchase_return: purchaseReturn,
    };
  }
  // Its own free clothes go back with it.
  const own = tote?.tote_free_service;
  // This default comes before the count from the input, which therefore wins when both concern the
  // same record.
  if (own && isUndecided(own)) own.return_slot_count = own.purchase_slots ?? null;
  if (purchase) purchase.return_slot_count = purchaseReturn?.slot_count ?? 0;
  // Zero is a real answer here, so the test is for null: a missing count leaves the record's own
  // untouched.
  if (selection && returnedSlots != null) selection.return_slot_count = returnedSlots;
  // She keeps them and owes the rent: no parcel is expected.
  if (selection && returnedSlots === 0)
    Object.assign(selection, { state: 'deducted', booking: null });
  return { success: true, errors: [] };
}
