/*
 * Decides when the closet bubble appears and counts its showings. Its conditions are worked out
 * anew on each draw, and however a showing ends, the effect's cleanup counts it and turns the
 * guide off for this page.
 */
import { observer } from 'mobx-react';
import { useEffect, useState } from 'react';
import { isInCloset } from '@/common/products/card/toggleCloset';
import { useIsAfter } from '@/common/useIsAfter';
import { rootStores } from '@/stores';
import type { KnownProduct } from '@/stores/product/CardProduct';
import { ClosetGuideBubble } from './ClosetGuideBubble';

const WAIT_MS = 5000;
const MOST_SHOWINGS = 3;

/** Suggests the wish closet to a customer without a plan who lingers on a product. Once a page. */
export const ClosetGuide = observer(({ product }: { product: KnownProduct }) => {
  const { currentCustomerStore, guideStore } = rootStores;
  const text = product.feed?.items?.find((item) => item?.type === 'favorite_stat')?.title;
  // Judged at the mount: a garment that is in the closet by then keeps the guide off, even if she
  // takes it out later.
  const [isActive, setIsActive] = useState(() => !isInCloset(product.id));
  const hasLingered = useIsAfter(WAIT_MS);

  const isForHer =
    !!currentCustomerStore.id &&
    !currentCustomerStore.isSubscriber &&
    guideStore.closetGuideCountInProductDetail < MOST_SHOWINGS;
  const isShown = isForHer && isActive && hasLingered && !!text && !isInCloset(product.id);

  useEffect(() => {
    if (!isShown) return;
    // Counted at the end, because raising the count from 2 to 3 during the third showing would
    // make `isForHer` false while the bubble is up.
    return () => {
      setIsActive(false);
      // A sign-out has just started the count anew.
      if (currentCustomerStore.id) guideStore.closetGuideCountInProductDetail += 1;
    };
  }, [isShown, currentCustomerStore, guideStore]);

  return isShown && <ClosetGuideBubble text={text} onClose={() => setIsActive(false)} />;
});
