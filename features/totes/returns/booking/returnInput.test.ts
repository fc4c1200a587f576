/*
 * Pins down what a return booking sends and when its form has nothing left to do. The first table
 * runs `describeReturn` into `getToteReturnInput` and compares the whole input; the second runs it
 * into `findSettled`. The fixtures are partial records cast to `CurrentTote`, so they hold just
 * the fields that these functions read.
 */
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { describeReturn, findSettled, getToteReturnInput } from './returnInput';

/**
 * By default a record still awaits her decision: its count is null and its state is neither
 * deducted nor complete. Each case overrides `fields` to close it.
 */
const free = (id: string, fields = {}) => ({
  id,
  state: 'active',
  return_slot_count: null,
  ...fields,
});
const item = (id: number, transition_state = 'none') => ({
  id,
  charge_scope: 'free_purchase',
  transition_state,
});

const ordered = { id: 3, tote_free_purchase: free('p3'), tote_products: [item(31)] };
/**
 * Listed out of order on purpose. Of the four pieces the input keeps 21 and 23, in ascending
 * order: 22 is purchased, and 20 has no charge scope.
 */
const newer = {
  id: 2,
  tote_free_purchase: free('p2'),
  tote_products: [item(23), item(22, 'purchased'), item(21), { id: 20 }],
};
const bought = { id: 4, tote_free_purchase: free('p4'), tote_products: [item(41, 'purchased')] };
/**
 * Has no id; the test adds 1, which is the `tote_id` expected when no return is prepared.
 */
const own = {
  tote_free_service: free('s1'),
  tote_free_purchase: free('p1'),
  tote_products: [item(11)],
};
/**
 * The prepared return names tote 7, so a case that sends 7 shows that this id wins over the tote's
 * own 1.
 */
const prepared = (fields: object) => ({ ...own, scheduled_return: { tote: { id: 7 }, ...fields } });
/**
 * Only piece 23 has reasons, so piece 21 must come out with an empty list and not without one.
 */
const reasons = { 23: ['尺码', '价格'] };

// biome-ignore format: a table
test.each([
  ["a tote takes the free items of the newer one that she holds", false, 'allReturn',
    prepared({ tote_free_service: free('s2'), tote_free_purchase: free('p2') }),
    { tote_id: 7, tote_free_service: { id: 's2', return_slot_count: 2 },
      tote_free_purchase: { id: 'p2', tote_free_purchase_products: [{ tote_product_id: 21, reason: [] }, { tote_product_id: 23, reason: ['尺码', '价格'] }] } }],
  ['settled records stay out', false, 'allReturn',
    prepared({ tote_free_service: free('s2', { state: 'deducted' }), tote_free_purchase: free('p2', { state: 'complete' }) }),
    { tote_id: 7 }],
  ['pieces that she has all bought stay out', false, 'allReturn',
    prepared({ tote_free_purchase: free('p4') }),
    { tote_id: 7 }],
  ['a tote without a prepared return', false, 'allReturn',
    { ...own, return_shipping_vendor: 'jd_express' },
    { tote_id: 1, return_shipping_vendor: 'jd_express' }],
  ['free items alone', true, 'allLeft', prepared({}),
    { tote_free_service: { id: 's1', return_slot_count: 0 },
      tote_free_purchase: { id: 'p1', tote_free_purchase_products: [{ tote_product_id: 11, reason: [] }] } }],
  ['a decided record stays out', true, 'allReturn',
    { ...own, tote_free_purchase: free('p1', { return_slot_count: 1 }) },
    { tote_free_service: { id: 's1', return_slot_count: 2 } }],
] as const)('%s', (_case, isFreeOnly, choice, fields, input) => {
  // `own` isn't among the current totes here. Its free items are found all the same, because
  // `describeReturn` searches the tote itself first.
  const open = describeReturn({ id: 1, ...fields } as CurrentTote, isFreeOnly, [ordered, newer, bought] as CurrentTote[]);
  // `toEqual` ignores keys whose value is undefined, so the expected inputs can leave out an unset
  // vendor or `tote_id`.
  expect(getToteReturnInput(open, choice, reasons)).toEqual(input);
});

const booked = { scheduled_return: { scheduled_auto_pickup: {} } };

// The last column is the settled reason, where null means that the form still has something to do.
test.each([
  ['a tote to return', false, { scheduled_return: { tote: {} } }, null],
  ['one that is booked', false, booked, 'tote_scheduled_return'],
  ['free items to decide on', true, { tote_free_service: free('s') }, null],
  [
    'free items that are booked',
    true,
    { tote_free_service: free('s', { ...booked, return_slot_count: 2 }) },
    'tote_free_service_scheduled_return',
  ],
  [
    'free purchases that she has all bought',
    true,
    { tote_free_purchase: free('p'), tote_products: [item(1, 'purchased')] },
    'nothing',
  ],
])('a form for %s', (_case, isFreeOnly, fields, settled) => {
  const tote = { id: 1, ...fields } as unknown as CurrentTote;
  expect(findSettled(describeReturn(tote, isFreeOnly, [tote]))).toBe(settled);
});
