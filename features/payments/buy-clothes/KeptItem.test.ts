import type { CurrentTote } from '@/stores/orders/TotesStore';
import { getBuyableRows, type KeptItem } from './KeptItem';

const item = (id: number, transition_state = 'none') =>
  ({ id, transition_state }) as unknown as KeptItem;

test('what she came for leads, and stays once she has paid it, unlike what she bought before', () => {
  const tote = (status: string, ...tote_products: KeptItem[]) =>
    ({ progress_status: { status }, tote_products }) as unknown as CurrentTote;
  const rows = (state: string) =>
    getBuyableRows(
      [
        tote('shipped', item(1)),
        tote('delivered', item(2)),
        tote('delivered', item(3), item(4, 'purchased'), item(5, state)),
      ],
      item(5),
      [item(5)],
    ).map((row) => row.map(({ id }) => id));
  expect([rows('none'), rows('purchased')]).toEqual([
    [[5, 3], [2]],
    [[5, 3], [2]],
  ]);
});
