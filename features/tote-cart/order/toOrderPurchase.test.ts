/*
 * Checks what a purchase's find reports when the outcome of an order is uncertain. Each case first
 * lets a draft receive its preview, then changes the service's answers and asks with or without a
 * known order id.
 */
import { NETWORK_MESSAGE } from '@/api/failures';
import { fakeService, settle } from '@/testing/fakeService';
import { OrderDraft } from './OrderDraft';
import { toOrderPurchase } from './toOrderPurchase';

/**
 * Not successful, so find goes on to look for a pending order.
 */
const unpaid = { order: { successful: false } };
const pending = { needs_payment_tote_premium_service_fee: { id: '7' } };

/** Her newest tote before the order has the id 3. */
// biome-ignore format: one line a case
test.each<[string, id: string | null, order: object, preview: object, object | string | null]>([
  ['is paid', '7', { order: { successful: true, tote: { id: 4 } } }, {}, { id: '7', isPaid: true, tote: { id: 4 } }],
  ['is paid, but has no tote yet', '7', { order: { successful: true } }, {}, 'no tote yet'],
  ['waits to be paid', '7', unpaid, pending, { id: '7', isPaid: false }],
  ['was made unseen', null, {}, pending, { id: '7', isPaid: false, hasFailed: true }],
  ['was made unseen after a cancelled one', '6', unpaid, pending, { id: '7', isPaid: false, hasFailed: true }],
  ['was free', null, {}, { latest_rental_tote: { id: 4 } }, { isPaid: true, tote: { id: 4 } }],
  ['nobody answers for', null, {}, { me: null }, NETWORK_MESSAGE],
  ['was never made', null, {}, { latest_rental_tote: { id: 3 } }, null],
])('what is found of an order that %s', async (_, id, order, preview, found) => {
  const service = fakeService();
  const draft = new OrderDraft();
  draft.makePreview();
  // This preview has no id, so a pending order found later counts as made unseen.
  await service.answer('preview', {
    preview_tote_premium_service_fee_v1: { final_price: 12 },
    latest_rental_tote: { id: 3 },
  });
  // A case may override me with null, for an answer that lacks the customer.
  Object.assign(service.answers, { order, preview: { me: {}, ...preview } });

  // Must follow the preview's answer, as the purchase reads the preview and lastToteId when it is
  // created.
  const answer = toOrderPurchase(draft, 'wechat_native').find(id);
  // A string stands for the exact value thrown, not for an Error's message.
  if (typeof found === 'string') await expect(answer).rejects.toBe(found);
  else if (found) expect(await answer).toMatchObject(found);
  else expect(await answer).toBeNull();
  await settle();
});
