import type { Maybe } from '@/stores/records';

type Moved = { transition_state?: Maybe<string> };
type Photo = { medium_url?: Maybe<string>; giant_url?: Maybe<string> };

export const isPurchased = (item: Moved) => item.transition_state === 'purchased';
export const isReturned = (item: Moved) => item.transition_state === 'returned';
export const isStillToReturn = (item: Moved) => !isPurchased(item) && !isReturned(item);

/** Of a tote item or of its product. */
export const isFreePurchase = (record: Maybe<{ charge_scope?: Maybe<string> }>) =>
  record?.charge_scope === 'free_purchase';

/** The free-purchase items that she has neither bought nor returned. */
export const openFreePurchases = <Item extends Moved & { charge_scope?: Maybe<string> }>(
  items: Maybe<readonly Item[]>,
) => (items ?? []).filter((item) => isFreePurchase(item) && isStillToReturn(item));

export function pictureOf(product: Maybe<{ catalogue_photos?: Maybe<readonly Photo[]> }>) {
  const photo = product?.catalogue_photos?.[0];
  return { uri: photo?.medium_url || photo?.giant_url };
}
