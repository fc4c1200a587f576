/*
 * Checks how garmentFlow tells from her current totes whether a purchase whose answer was lost
 * went through.
 */
import { fakeService } from '@/testing/fakeService';
import type { PaymentAttempt } from '../kit/Flow';
import { garmentFlow } from './garmentFlow';

test('after a lost answer her totes tell of the order, unless she has bought only some of it', async () => {
  const service = fakeService();
  const find = async (...states: string[]) => {
    // The ids are numbers here but strings in the attempt, so the search has to compare them as
    // text.
    const tote_products = states.map((transition_state, place) => ({
      id: place + 1,
      transition_state,
      order: transition_state === 'purchased' ? { id: '7' } : null,
    }));
    const attempt = { what: { itemIds: ['1', '2'] }, price: 40 };
    const found = garmentFlow.findNew(attempt as PaymentAttempt<never>);
    await (await service.request()).answer({ data: { totes: [{ tote_products }] } });
    return found;
  };
  // Item 2 of the attempt isn't bought, so item 1 must belong to another order.
  expect(await find('purchased', 'none', 'purchased')).toEqual({ standing: 'unmade' });
  // Item 3 isn't part of the attempt and doesn't count.
  expect(await find('purchased', 'purchased', 'none')).toEqual({
    standing: 'paid',
    made: { id: '7', price: 40 },
  });
});
