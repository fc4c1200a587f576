/*
 * Leads one `PricePreview` through a chain of questions: one overtaken by the next, failed rounds,
 * an answer without a price, a refresh and a new choice. The steps build on each other, so their
 * order matters.
 */
import { SERVICE_TYPES } from '@/api';
import { fakeService, pass } from '@/testing/fakeService';
import { PricePreview } from './PricePreview';

jest.useFakeTimers();

const PREVIEW = 'PreviewMallOrder';
const priced = (charge_amount: number | string | null) => ({
  preview_mall_order: { charge_amount },
});

test('a price holds for the latest choice only, and is asked for until it comes', async () => {
  const service = fakeService();
  const preview = new PricePreview(
    SERVICE_TYPES.mall.PREVIEW_MALL_ORDER,
    ({ preview_mall_order }) => preview_mall_order?.charge_amount,
  );
  const onAnswer = jest.fn();
  const look = () => [preview.status, preview.price];

  preview.ask({ product_size_ids: ['1'] }, onAnswer);
  // Kept back to be answered last: its 50 must not replace the 0 of the newer question. That 0 is
  // a real price, not a missing one.
  const overtaken = await service.request();
  preview.ask({ product_size_ids: ['2'] }, onAnswer);
  await service.answer(PREVIEW, priced(0));
  await overtaken.answer({ data: priced(50) });
  expect(look()).toEqual(['current', 0]);

  preview.ask({ product_size_ids: ['3'] }, onAnswer);
  expect(look()).toEqual(['asking', null]);
  await service.fail(PREVIEW);
  await pass(1000);
  await service.answer(PREVIEW, priced(null));
  // An answer without a sum counts as a failed round, and `latest` keeps the answer before it.
  expect([look(), preview.latest]).toEqual([['asking', null], priced(0)]);

  await pass(2000);
  await service.fail(PREVIEW);
  // The third round in vain. The status changes, yet the next request still goes out.
  expect([preview.status, preview.search.status]).toEqual(['failed', 'failing']);

  await pass(3000);
  expect((await service.request()).variables).toEqual({ product_size_ids: ['3'] });
  await service.answer(PREVIEW, priced('70'));
  expect(look()).toEqual(['current', 70]);

  // The same question again leaves 70 on show though it can't be paid; other variables take it
  // away at once.
  preview.refresh();
  expect([look(), preview.shownPrice]).toEqual([['asking', null], 70]);
  preview.ask({ product_size_ids: ['4'] }, onAnswer);
  expect(preview.shownPrice).toBeNull();
  expect(onAnswer.mock.calls).toEqual([[priced(0)], [priced('70')]]);
});
