import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import { QNetwork } from '@/api/gateway';
import type { CardProduct } from '@/common/products/list/ListItem';
import type { Slot } from './useSections';

/** The products of the chosen slot. Until they arrive, and after a failure, the last ones stay. */
export function useStylistPicks(slots: readonly Slot[]) {
  const [place, choose] = useState(0);
  const [products, setProducts] = useState<readonly CardProduct[]>([]);
  const [answered] = useState(() => new Map<number, readonly CardProduct[]>());
  const id = slots[place]?.id;

  useEffect(() => {
    if (!id) return;
    const known = answered.get(id);
    if (known) return setProducts(known);

    let isChosen = true;
    QNetwork(SERVICE_TYPES.swap.QUERY_SWAP_SELECTED_PRODUCTS, { id }, ({ data }) => {
      const arrived = data.products ?? [];
      answered.set(id, arrived);
      if (isChosen) setProducts(arrived);
    });
    return () => {
      isChosen = false;
    };
  }, [id, answered]);

  return { id, place, choose, products };
}
