import { fakeService } from '@/testing/fakeService';
import { ItemsPreview } from './ItemsPreview';

jest.useFakeTimers();

const PREVIEW = 'MultiToteTransactionPreview';

const priced = (final_price: number, codes: string[] = []) => ({
  multi_tote_transaction_preview: {
    preview: { final_price },
    valid_promo_codes: codes.map((code) => ({ code })),
  },
});

function start(isOrder = false) {
  const service = fakeService();
  const preview = new ItemsPreview({
    isOrder,
    getItems: () => ({ tote_product_ids: ['1'] }),
    isConfirmed: () => false,
  });
  preview.start();
  return { preview, service };
}

type Step = (preview: ItemsPreview) => void;
const chooseB: Step = (preview) => preview.chooseCode({ code: 'B' });

test.each<[string, boolean, Step, object, string[], string | undefined]>([
  ['other items take the first', false, (preview) => preview.start(), {}, ['C', 'A'], 'C'],
  ['other items may leave none', false, (preview) => preview.start(), {}, [], undefined],
  ['her choice stays', true, chooseB, { promo_code: 'B' }, ['A', 'B'], 'B'],
  ['in a purchase also unlisted', false, chooseB, { promo_code: 'B' }, [], 'B'],
  ['not so in an open order', true, chooseB, { promo_code: 'B' }, [], undefined],
  [
    'none stays none',
    false,
    (it) => it.chooseCode(),
    { disable_promo_code: true },
    ['A'],
    undefined,
  ],
])('the code in use: %s', async (_case, isOrder, step, sent, listed, inUse) => {
  const { preview, service } = start(isOrder);
  await service.answer(PREVIEW, priced(90, ['A', 'B']));
  expect(preview.code?.code).toBe('A');

  step(preview);
  expect((await service.request()).variables).toEqual({ tote_product_ids: ['1'], ...sent });
  await service.answer(PREVIEW, priced(80, listed));
  expect(preview.code?.code).toBe(inUse);
});
