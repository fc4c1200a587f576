import type { CurrentTote } from '@/stores/orders/TotesStore';
import {
  chooseReminder,
  chooseReturnCards,
  getReturnButton,
  sortedToteProducts,
} from './toteCardRules';

const toteWith = (fields: object) => fields as CurrentTote;
const booked = { scheduled_return: { scheduled_auto_pickup: {} } };
const prepared = { scheduled_return: { tote: {} } };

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
  const reminder = chooseReminder(
    toteWith({ tote_free_service: record(selection), tote_free_purchase: record(purchase) }),
  );
  expect(reminder && `${reminder.kind} ${reminder.view}`).toBe(shown);
});

const SELECTION = 'tote_free_service_scheduled_return';
const PURCHASE = 'tote_free_purchase_scheduled_return';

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

const open = { state: 'active', return_slot_count: null };

test.each([
  [47, open, open, null, '还raz', 'returnFreeItems'],
  [49, open, open, null, '还衣箱', 'returnTote'],
  [47, { ...open, return_slot_count: 0 }, null, prepared, '还衣箱', 'returnTote'],
  [47, { ...open, state: 'deducted' }, open, null, '还vav', 'returnFreeItems'],
  [47, null, { ...open, state: 'complete' }, null, '还衣箱', 'returnTote'],
  [47, open, null, prepared, '还raz', 'returnPreTote'],
  [47, open, null, booked, '还raz', 'returnFreeItems'],
])(
  'the return button after %i hours, with %j, %j and the previous tote %j',
  (hours, tote_free_service, tote_free_purchase, previous, title, action) => {
    const progress_status = {
      delivered_at: new Date(Date.now() - hours * 3_600_000).toISOString(),
    };
    const tote = toteWith({ progress_status, tote_free_service, tote_free_purchase });
    expect(getReturnButton(tote, previous ? [tote, toteWith(previous)] : [tote])).toEqual({
      title,
      action,
    });
  },
);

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
