/*
 * Checks the pure functions behind the order's texts: how errors are grouped, which fee lines
 * appear, and which renewal message fits the days and totes left. The pieces are joined into plain
 * strings, so the cases read as she would see them.
 */
import { getRenewalMessage } from './getRenewalMessage';
import { getError } from './orderErrors';
import { getFeeLines, type OrderPreview } from './orderPreview';

test('errors are sorted by urgency, and all that raises no alert is a toast', () => {
  // Each message is the entry's place, which tells the two payment errors apart: the first becomes
  // the alert, the second a toast.
  const [lock, pickup, hold, payment, again] = [
    'tote_lock_error',
    'error_scheduled_pickup',
    'error_subscription_on_hold',
    'error_need_payment',
    'error_need_payment',
  ].map((error_code, place) => ({ error_code, message: String(place) }));
  expect(getError([lock, pickup, hold, payment, again].flatMap((entry) => entry ?? []))).toEqual({
    alertError: [payment, pickup],
    tipError: [hold, lock],
    toastError: [lock, hold, again],
  });
});

// biome-ignore format: one line a case
test.each<[OrderPreview | null, number, string[]]>([
  [null, 20, []],
  [{ accessory_slot_count: 2, accessory_slot_price: 19.8, shipping_fee: 12, final_price: 31.8 }, 0, ['加购配饰位2个 ¥19.8', '升级快递费 ¥12', ' 合计：¥31.8']],
  [{ cash_price: 12, final_price: 0 }, 20, ['奖励金 奖励金共¥20，本次可使用¥12']],
  [{ cash_price: 12, expected_cancel_at: '2030-01-01' }, 20, ['奖励金 -¥12']],
  [{ cash_price: 12 }, 0, []],
])('the fee lines of %j with a balance of %d', (preview, balance, lines) => {
  // The total has an empty left side, hence the leading space in its expected text.
  expect(getFeeLines(preview, balance).map(([left, right]) => `${left} ${right.join('')}`)).toEqual(lines);
});

// The cases sit on the limits: 14 and 15 days, 7 and 8, and the last day.
test.each([
  [14, 1, false, '会员期剩14天，衣箱数剩余1个，到期后未用完衣箱将被清零，续费可延长会员期'],
  [1, 0, false, '会员今天到期，到期后需立即归还衣箱，续费可延长会员期'],
  [7, 0, false, '会员期剩7天，衣箱数剩余0个，到期后需立即归还衣箱，续费可延长会员期'],
  [8, 0, false, '会员期剩8天，衣箱数剩余0个'],
  [15, 0, false, undefined],
  [3, null, false, undefined],
  [3, 1, true, undefined],
])('renewal with %d days, %s totes, contract %s', (days, totes, hasContract, message) => {
  // A null message turns into undefined through the optional call.
  expect(getRenewalMessage(days, totes, hasContract)?.join('')).toBe(message);
});
