/*
 * Plays the service's answers to an `OrderDraft` in chosen orders and checks the price, status and
 * delivery method it settles on. `openScreen` sets an address in the shared stores and starts
 * following it, which sends off the first requests. Each test then answers or fails them by name,
 * and `stop` ends the polls. The draft's own retries are reached by moving the fake clock.
 */
import { rootStores } from '@/stores';
import { fakeService, pass } from '@/testing/fakeService';
import { OrderDraft } from './OrderDraft';

jest.useFakeTimers();

/**
 * `me` must be there, since the draft reads no price from an answer without it. A null price
 * counts as not found and is asked for again, while 0 is a price.
 */
const priced = (final_price: number | null) => ({
  me: {},
  preview_tote_premium_service_fee_v1: { final_price },
});
/**
 * The first id is the default. All options share one company, so the draft has a company to ask
 * about and checks whether the chosen method is on offer.
 */
const offering = (default_select_id: string, ...others: string[]) => {
  const express_type = { express_company: { id: 'sf' } };
  const options = [default_select_id, ...others].map((id) => ({ id, express_type }));
  const express_groups = [{ subscription_type_express_types: options }];
  return { me: { tote_cart: { deliver_express_data: { default_select_id, express_groups } } } };
};

/** The order screen of a customer with an address. */
function openScreen() {
  const service = fakeService();
  rootStores.currentCustomerStore.localShippingAddresses = [
    { mark: 'a', address_1: '海棠路', city: '深圳市' },
  ];
  const draft = new OrderDraft();
  return { service, draft, stop: draft.follow() };
}

test('the price is known only for her address and express, and asked for until it comes', async () => {
  const { service, draft, stop } = openScreen();
  // A function, so that each call reads the draft afresh.
  const look = () => [draft.status, draft.price, draft.currentExpress?.id];

  // A price of 0 has arrived, but the delivery methods are still loading, so it doesn't count yet.
  await service.answer('preview', priced(0));
  expect(look()).toEqual(['asking', null, undefined]);
  await service.fail('express');

  await pass(1000);
  // This request is held back, still for the old address, to be answered after the new one's.
  const left = await service.request('express');
  rootStores.currentCustomerStore.putShippingAddress({
    mark: 'a',
    address_1: '北京路',
    city: '拉萨市',
  });
  // The late answer for the old address would choose "near". The draft must drop it and keep
  // "far".
  await service.answer('express', offering('far'));
  await left.answer({ data: offering('near') });
  expect(look()).toEqual(['asking', null, 'far']);

  await service.answer('preview', priced(null));
  expect(look()).toEqual(['asking', null, 'far']);
  // The null price left the poll running, and its next round must ask for the new address and
  // method.
  await pass(1000);
  expect((await service.request('preview')).variables).toMatchObject({
    subscription_type_express_type_id: 'far',
    shipping_address: { city: '拉萨市' },
  });
  await service.answer('preview', priced(12));
  expect(look()).toEqual(['current', 12, 'far']);
  stop();
});

test.each([
  ['its own', ['ordered'], 'ordered'],
  ['the usual, where its own is offered no more', [], 'near'],
])('an order that runs out leaves her a delivery method: %s', async (_which, others, left) => {
  const { service, draft, stop } = openScreen();
  const ordered = {
    me: {},
    needs_payment_tote_premium_service_fee: {
      subscription_type_express_type: { id: 'ordered' },
      summary: { total_amount: 49 },
    },
  };
  // The pending order is known before the options are, so its method is stored unchecked. Once the
  // options come it is kept if they include it, else the default "near" is chosen.
  await service.answer('preview', ordered);
  await service.answer('express', offering('near', ...others));
  await service.answer('preview', ordered);
  // While the order is pending its own method shows in both cases, even where the address doesn't
  // offer it.
  expect(draft.currentExpress?.id).toBe('ordered');

  draft.makePreview();
  const { variables } = await service.request('preview');
  // This answer has no pending order, so the draft falls back to its chosen method.
  await service.answer('preview', priced(0));
  expect(draft.currentExpress?.id).toBe(left);
  expect(variables).toMatchObject({ subscription_type_express_type_id: left });
  stop();
});

test.each([
  ['since then', 1, 2, true],
  ['not at all', 2, 2, false],
  ['before, which an answer had lacked', null, 2, false],
  ['unknown, as an answer lacks it', 2, null, false],
])('a tote that she orders elsewhere is noticed: %s', async (_when, before, after, isNoticed) => {
  const service = fakeService();
  const draft = new OrderDraft();
  // The first number that arrives is kept as the start. In the third row null sets nothing, so 2
  // becomes the start and is not above itself.
  for (const nth_tote of [before, after]) {
    draft.makePreview();
    await service.answer('preview', { ...priced(0), me: { tote_cart: { nth_tote } } });
  }
  expect(draft.hasOrderedElsewhere).toBe(isNoticed);
});

// `expected_cancel_at` marks the order as pending, so the missing delivery methods no longer count
// as loading. `askAgain` must therefore ask for the price and not for the methods.
test('an unpaid order is priced again at her tap, whatever its address has to offer', async () => {
  const { service, draft, stop } = openScreen();
  await service.fail('express');
  await service.answer('preview', {
    me: {},
    needs_payment_tote_premium_service_fee: {
      expected_cancel_at: '2030-01-01',
      summary: { total_amount: 49 },
    },
  });
  draft.makePreview();
  await service.fail('preview');
  draft.askAgain();
  await service.request('preview');
  stop();
});
