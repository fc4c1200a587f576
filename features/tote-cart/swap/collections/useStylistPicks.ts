/*
 * Turns the chosen place into a slot id, asks for that slot's products and keeps each answer under
 * its id. One effect loads when the id changes, the other copies a known answer into `products`,
 * which the caller shows.
 */
import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import type { CardProduct } from '@/stores/product/CardProduct';
import type { Slot } from './useSections';

/** The products of the chosen slot. Until they arrive, the last ones stay. */
export function useStylistPicks(slots: readonly Slot[]) {
  const [place, choose] = useState(0);
  const [products, setProducts] = useState<readonly CardProduct[]>([]);
  const [answered, setAnswered] = useState<Record<number, readonly CardProduct[]>>({});
  const id = slots[place]?.id;
  const known = id ? answered[id] : undefined;

  const load = useLoad(async () => {
    // An empty array is truthy, so a slot that had no products isn't asked for again.
    if (!id || known) return;
    const data = await ask(SERVICE_TYPES.swap.QUERY_SWAP_SELECTED_PRODUCTS, { id });
    // Filed under the id that was asked for, so a late answer can't pass for another theme's
    // products.
    setAnswered((before) => ({ ...before, [id]: data.products ?? [] }));
  });
  useEffect(() => void load(), [id, load]);
  useEffect(() => {
    if (known) setProducts(known);
  }, [known]);

  return { id, place, choose, products };
}
