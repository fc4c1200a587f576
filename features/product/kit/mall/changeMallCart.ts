/** Her mall cart, and each way to change it. */
import compact from 'lodash/compact';
import intersection from 'lodash/intersection';
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { ask } from '@/common/requests/ask';
import type { Sender } from '@/common/requests/Sender';
import { rootStores } from '@/stores';
import { type CartLine, type MallCart, sizeIdsOf } from '@/stores/orders/MallStore';
import type { Maybe } from '@/stores/records';

type SizeId = Maybe<string>;

/** Stores what the service says. */
export async function loadMallCart(): Promise<readonly CartLine[]> {
  const { mall_cart } = await ask(SERVICE_TYPES.mall.MALL_CART, {});
  // Thrown before the store is touched, so a failed load keeps the cart that was there.
  if (!mall_cart) throw NETWORK_MESSAGE;
  rootStores.mallStore.updateAllItems(mall_cart, mall_cart);
  return rootStores.mallStore.lines;
}

/** After a lost answer, or where she did it before, the cart itself tells. */
const holds = async (id: SizeId) => !!id && sizeIdsOf(await loadMallCart()).includes(id);

/**
 * An answer without a cart changes nothing, so the last known cart stays on display.
 */
function store(answer: Maybe<{ mall_cart: Maybe<MallCart> }>) {
  const cart = answer?.mall_cart;
  if (cart) rootStores.mallStore.updateAllItems(cart, cart);
}

export const addToMallCart = (sender: Sender, id: SizeId, onDone: () => void) =>
  sender.mutate(
    SERVICE_TYPES.mall.MUTATION_ADD_TO_MALL_CART,
    { input: { product_size_id: id } },
    { onAnswer: (data) => store(data.AddToMallCart), isDone: () => holds(id), onDone },
  );

export const replaceInMallCart = (sender: Sender, [oldId, newId]: SizeId[], onDone?: () => void) =>
  sender.mutate(
    SERVICE_TYPES.mall.MUTATION_REPLACE_FOR_MALL_CART,
    { input: { old_product_size_ids: compact([oldId]), new_product_size_ids: compact([newId]) } },
    {
      onAnswer: (data) => store(data.ReplaceForMallCart),
      // Done means that the new size is in and the old one is out. With equal ids the second part
      // could never hold, hence the exception. Without an old id `holds` is false, so the new size
      // alone decides. Each `holds` loads the cart afresh.
      isDone: async () => (await holds(newId)) && (oldId === newId || !(await holds(oldId))),
      onDone,
    },
  );

export const removeFromMallCart = (sender: Sender, lines: readonly CartLine[]) => {
  // Collected once, so that the request and the later check speak of the same sizes.
  const ids = sizeIdsOf(lines);
  return sender.mutate(
    SERVICE_TYPES.mall.MUTATION_REMOVE_FROM_MALL_CART,
    { input: { product_size_ids: ids } },
    {
      onAnswer: (data) => store(data.RemoveFromMallCart),
      isDone: async () => {
        const left = sizeIdsOf(await loadMallCart());
        // All of them must be gone: if a and b were to go and b is left, it isn't done. Sizes that
        // were already absent count as removed.
        return intersection(left, ids).length === 0;
      },
    },
  );
};
