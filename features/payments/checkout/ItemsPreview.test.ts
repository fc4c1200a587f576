/*
 * Checks which promo code and price a preview holds as answers come in from a fake service. The
 * table gives a first answer that lists A and B, takes one step, and then compares both the
 * variables sent and the code left after a second answer. The last test joins the preview to real
 * `payments`, whose state decides whether the price may be renewed.
 */
import { session } from '@/stores/customer/session';
import { fakeService } from '@/testing/fakeService';
import type { Flow } from '../kit/Flow';
import { payments } from '../kit/payments';
import { ItemsPreview } from './ItemsPreview';

jest.useFakeTimers();

const PREVIEW = 'MultiToteTransactionPreview';

const priced = (final_price: number, codes: string[] = []) => ({
  multi_tote_transaction_preview: {
    preview: { final_price },
    valid_promo_codes: codes.map((code) => ({ code })),
  },
});

/**
 * The first request is already sent when this returns, so a test has to answer it before it takes
 * its own step.
 */
function start(isOrder = false, isConfirmed = () => false) {
  const service = fakeService();
  const preview = new ItemsPreview({
    isOrder,
    getItems: () => ({ tote_product_ids: ['1'] }),
    isConfirmed,
  });
  preview.start();
  return { preview, service };
}

type Step = (preview: ItemsPreview) => void;
const chooseB: Step = (preview) => preview.chooseCode({ code: 'B' });

// The columns are the name, whether it is an open order, the step, the variables added to the
// items, the codes listed next, and the code then in use.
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
  // Each case starts from A, so that a kept B or a dropped code can be told from the first pick.
  expect(preview.code?.code).toBe('A');

  step(preview);
  expect((await service.request()).variables).toEqual({ tote_product_ids: ['1'], ...sent });
  await service.answer(PREVIEW, priced(80, listed));
  expect(preview.code?.code).toBe(inUse);
});

test('while the same is asked once more, the code stands beside its discount', async () => {
  const { preview, service } = start();
  await service.answer(PREVIEW, priced(90, ['A']));
  // `start` leaves the code alone until its answer comes, so A stays with the 90 it belongs to.
  preview.start();
  expect([preview.shownPrice, preview.code?.code]).toEqual([90, 'A']);
});

test('a try that finds one of its garments paid leaves a new price for the rest', async () => {
  session.restore('7');
  let isPaid = false;
  const flow: Flow = {
    name: 'garments',
    success: () => 'paid',
    request: async () => null,
    findNew: async () => ({ standing: 'unmade' }),
    findOrder: async () => ({ standing: isPaid ? 'paid' : 'open' }),
  };
  const keys = ['garment 1', 'garment 2'];
  // An earlier attempt for garment 1 alone is resumed, and overlaps the later one for both.
  const wish = { what: null, type: 'wechat_native', price: 90 } as const;
  const earlier = { ...wish, flow: 'garments', keys: ['garment 1'], startedAt: 0 };
  payments.resume(flow, { ...earlier, order: { id: '7', price: 50 } });
  // While either garment's payment is under way the preview counts as confirmed, and `refresh`
  // does nothing.
  const { preview, service } = start(false, () => payments.stateOf(keys) !== 'free');
  await service.answer(PREVIEW, priced(90));

  isPaid = true;
  const screen = { keys: () => keys, onPaid: () => true, onUnpaid: () => true };
  payments.pay(flow, { ...wish, keys }, screen);
  await service.answer(PREVIEW, priced(40));
  // The screen's callbacks ask for nothing, so the 40 doesn't come from them.
  expect([payments.stateOf(keys), preview.price]).toEqual(['free', 40]);
});
