/*
 * Pins down the rules of the tote card with tables: which reminder wins, which bookings show, what
 * the return button says and does, and how the products are sorted. The records hold just the
 * fields that a case needs, and the real helpers run underneath. Time counts for the return
 * button, so those cases set delivered_at relative to the present.
 */
import { phoneTime } from '@/platform/clocks';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import {
  chooseReminder,
  chooseReturnCards,
  getReturnButton,
  sortedToteProducts,
} from './toteCardRules';

/**
 * The cast lets a case leave out the fields that the rules don't read.
 */
const toteWith = (fields: object) => fields as CurrentTote;
/**
 * `booked` and `prepared` both have a scheduled_return, but only the first holds a pickup. The
 * rules must not take the mere record for a booking. Either can stand for a free record or be
 * spread into the tote itself.
 */
const booked = { scheduled_return: { scheduled_auto_pickup: {} } };
const prepared = { scheduled_return: { tote: {} } };

// The free selection wins whenever its type is known. A type that it doesn't know, such as
// remitted_free_service_rent, lets the free purchase speak. A type that names the other kind
// counts for nothing, as in the last row but one.
test.each([
  ['undelivered', 'return_free_purchase', 'free_service message'],
  ['scheduled_with_prev_tote', null, 'free_service message'],
  ['return_free_service', null, 'free_service returnNow'],
  ['ugently_return_free_service', null, 'free_service urgent'],
  ['remitted_free_service_rent', 'return_free_purchase', 'free_purchase returnNow'],
  [null, 'ugently_return_free_purchase', 'free_purchase urgent'],
  [null, 'return_free_service', null],
  [null, null, null],
])('the reminders %s and %s show as %s', (selection, purchase, shown) => {
  const record = (type: string | null) => type && { hint: { tote_page_return_remind: { type } } };
  // The one open free-purchase item is needed, or the purchase reminders would be dropped before
  // their type is read.
  const reminder = chooseReminder(
    toteWith({
      tote_free_service: record(selection),
      tote_free_purchase: record(purchase),
      tote_products: [{ charge_scope: 'free_purchase' }],
    }),
  );
  expect(reminder && `${reminder.kind} ${reminder.view}`).toBe(shown);
});

const SELECTION = 'tote_free_service_scheduled_return';
const PURCHASE = 'tote_free_purchase_scheduled_return';

// An open selection holds back the purchase's booking even if it has none of its own. It stops
// doing so once its slot count is 0 or it is deducted.
test.each([
  ['nothing booked', prepared, prepared, prepared, []],
  ['all booked', booked, booked, booked, [SELECTION, 'tote_scheduled_return']],
  ['the selection still open', prepared, booked, null, []],
  ['the selection kept', { ...booked, return_slot_count: 0 }, booked, null, [PURCHASE]],
  ['the selection paid for', { ...booked, state: 'deducted' }, booked, null, [PURCHASE]],
  ['the purchase over', null, { ...booked, state: 'complete' }, null, []],
])('the cards with %s', (_, tote_free_service, tote_free_purchase, own, cards) => {
  expect(chooseReturnCards(toteWith({ ...own, tote_free_service, tote_free_purchase }))).toEqual(
    cards,
  );
});

/**
 * A slot count of null stands for a choice not yet made; the row with 0 shows that a number
 * settles it.
 */
const open = { state: 'active', return_slot_count: null };
const item = (transition_state = 'with_customer') => ({
  charge_scope: 'free_purchase',
  transition_state,
});

// biome-ignore format: a table
test.each([
  // hours, free selection, free purchase, her totes, the newest first
  [47, open, open, 'this', '还raz', 'returnFreeItems', 'this'],
  [49, open, open, 'this', '还衣箱', 'returnTote', 'this'],
  [47, { ...open, return_slot_count: 0 }, null, 'this older', '还衣箱', 'returnTote', 'this'],
  [47, { ...open, state: 'deducted' }, open, 'this', '还vav', 'returnFreeItems', 'this'],
  [47, null, { ...open, state: 'complete' }, 'this', '还衣箱', 'returnTote', 'this'],
  [47, open, null, 'this older', '还raz', 'returnPreTote', 'older'],
  [47, open, null, 'this booked', '还raz', 'returnFreeItems', 'this'],
  [47, open, null, 'ordered this', '还raz', 'returnFreeItems', 'this'],
  [47, open, null, 'ordered this older', '还raz', 'returnPreTote', 'older'],
])('the return button after %i hours, with %j, %j and her totes "%s"', (hours, tote_free_service, tote_free_purchase, totes, title, action, on) => {
  // 47 and 49 hours lie on either side of the time limit: the same open records give 还raz at 47
  // and the plain 还衣箱 at 49.
  const tote = toteWith({
    progress_status: { delivered_at: new Date(Date.now() - hours * 3_600_000).toISOString() },
    tote_products: [item()],
    tote_free_service,
    tote_free_purchase,
  });
  // Turns the words into totes: `this` is the tote under test, `booked` has a booked return and
  // any other word has none. For 'ordered this older' the earlier tote is the one after `this`, so
  // `older` is returned; for 'ordered this' nothing follows.
  const held = totes.split(' ').map((id) => ({ ...(id === 'this' ? tote : id === 'booked' ? booked : prepared), id }) as never);
  // The tote is a fresh copy, so finding it in the list has to work by id and not by identity.
  const button = getReturnButton({ ...tote, id: 'this' as never }, held);
  expect([button.title, button.action, button.tote.id]).toEqual([title, action, on]);
});

test('nothing asks for free-purchase items that she has all bought', () => {
  const tote_free_purchase = {
    ...open,
    hint: { tote_page_return_remind: { type: 'return_free_purchase' } },
  };
  // Delivered just now, so the time limit can't be what changes the button.
  const progress_status = { delivered_at: phoneTime().toISOString() };
  const read = (...tote_products: object[]) => {
    const tote = toteWith({ progress_status, tote_free_purchase, tote_products });
    return [getReturnButton(tote, [tote]).title, chooseReminder(tote)?.view];
  };
  // One bought item and one open item still ask. In the second case the item still with her isn't
  // a free purchase, so the open record alone isn't enough.
  expect(read(item('purchased'), item())).toEqual(['还vav', 'returnNow']);
  expect(read(item('purchased'), { transition_state: 'with_customer' })).toEqual([
    '还衣箱',
    undefined,
  ]);
});

// Item 1 is a free purchase and yet comes last, as it is bought. Items 4 and 3 rank equal and keep
// their given order, which their ids would reverse.
test('free-purchase items lead, and what is settled comes last', () => {
  const tote_products = [
    { id: 1, transition_state: 'purchased', charge_scope: 'free_purchase' },
    { id: 2, transition_state: 'returned' },
    { id: 4 },
    { id: 3 },
    { id: 5, charge_scope: 'free_purchase' },
  ];
  expect(sortedToteProducts(toteWith({ tote_products })).map(({ id }) => id)).toEqual([
    5, 4, 3, 2, 1,
  ]);
});
