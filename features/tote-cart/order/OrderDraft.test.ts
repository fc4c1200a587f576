import { rootStores } from '@/stores';
import { fakeService, pass } from '@/testing/fakeService';
import { OrderDraft } from './OrderDraft';

jest.useFakeTimers();

const priced = (final_price: number | null) => ({
  preview_tote_premium_service_fee_v1: { final_price },
});
const offering = (default_select_id: string) => {
  const express_type = { express_company: { id: 'sf' } };
  const express_groups = [
    { subscription_type_express_types: [{ id: default_select_id, express_type }] },
  ];
  return { me: { tote_cart: { deliver_express_data: { default_select_id, express_groups } } } };
};

/** The order screen of a customer with an address. */
function openScreen() {
  const service = fakeService();
  rootStores.currentCustomerStore.localShippingAddresses = [
    { mark: 'a', address_1: '海棠路', city: '深圳市' },
  ];
  const draft = new OrderDraft();
  draft.makePreview();
  return { service, draft, stop: draft.followAddress() };
}

test('the price is known only for her address and express, and asked for until it comes', async () => {
  const { service, draft, stop } = openScreen();
  const look = () => [draft.status, draft.price, draft.currentExpress?.id];

  await service.answer('preview', priced(0));
  expect(look()).toEqual(['asking', null, undefined]);
  await service.fail('express');
  expect(look()).toEqual(['failed', null, undefined]);

  await pass(1000);
  const left = await service.request('express');
  rootStores.currentCustomerStore.putShippingAddress({
    mark: 'a',
    address_1: '北京路',
    city: '拉萨市',
  });
  await service.answer('express', offering('far'));
  await left.answer({ data: offering('near') });
  expect(look()).toEqual(['asking', null, 'far']);

  await service.answer('preview', priced(null));
  expect(look()).toEqual(['failed', null, 'far']);
  await pass(1000);
  expect((await service.request('preview')).variables).toMatchObject({
    subscription_type_express_type_id: 'far',
    shipping_address: { city: '拉萨市' },
  });
  await service.answer('preview', priced(12));
  expect(look()).toEqual(['current', 12, 'far']);
  stop();
});

test('an order that runs out while the screen stands open leaves her a delivery method', async () => {
  const { service, draft, stop } = openScreen();
  const ordered = {
    needs_payment_tote_premium_service_fee: {
      subscription_type_express_type: { id: 'ordered' },
      summary: { total_amount: 49 },
    },
  };
  await service.answer('preview', ordered);
  await service.answer('express', offering('near'));
  await service.answer('preview', ordered);
  expect(draft.currentExpress?.id).toBe('ordered');

  draft.makePreview();
  const { variables } = await service.request('preview');
  await service.answer('preview', priced(0));
  expect(draft.currentExpress?.id).toBe('near');
  expect(variables).toMatchObject({ subscription_type_express_type_id: 'near' });
  stop();
});

test.each([
  ['her first', null, { id: 1, is_first_tote: true }, true],
  ['the next', { id: 1 }, { id: 2 }, true],
  ['the same', { id: 1 }, { id: 1 }, false],
  ['an older one that an answer had lacked', null, { id: 2 }, false],
])('a tote that she orders elsewhere is noticed: %s', async (_name, before, after, isNoticed) => {
  const service = fakeService();
  const draft = new OrderDraft();
  for (const latest_rental_tote of [before, after]) {
    draft.makePreview();
    await service.answer('preview', { ...priced(0), latest_rental_tote });
  }
  expect(draft.hasOrderedElsewhere).toBe(isNoticed);
});

test('an unpaid order is priced again at her tap, whatever its address has to offer', async () => {
  const { service, draft, stop } = openScreen();
  await service.fail('express');
  await service.answer('preview', {
    needs_payment_tote_premium_service_fee: {
      expected_cancel_at: '2030-01-01',
      summary: { total_amount: 49 },
    },
  });
  draft.makePreview();
  await service.fail('preview');
  expect(draft.status).toBe('failed');
  draft.askAgain();
  expect(draft.status).toBe('asking');
  stop();
});
