import { rootStores } from '@/stores';
import type { KnownProduct } from '@/stores/product/CardProduct';
import type { BarBanner } from '../ProductPage';

/** In her first month, the garment that fills her second tote brings the free selection up. */
function invitesToFreeService({ type }: Pick<KnownProduct, 'type'>) {
  const { toteCart, nowClothingCount } = rootStores.toteCartStore;
  return (
    type === 'Clothing' &&
    nowClothingCount === toteCart?.max_clothing_count &&
    toteCart.nth_tote === 2 &&
    !toteCart.with_free_service &&
    rootStores.currentCustomerStore.inFirstMonthAndMonthlySubscriber
  );
}

/** The banner that follows an add to the tote. A reminder of the stylist's looks is counted. */
export function takeBarBanner(product: Pick<KnownProduct, 'type'>): BarBanner | null {
  const { recommendServiceStore } = rootStores;
  if (invitesToFreeService(product)) return 'freeService';
  if (!recommendServiceStore.isReminderDue()) return null;
  recommendServiceStore.updateRecommendServiceRemind();
  return 'recommendService';
}
