import { getFirstToteRoute } from '@/common/links/getFirstToteRoute';
import { loadToteCart } from '@/common/loaders/loadToteCart';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { requireSignIn } from '@/common/requireSignIn';
import { rootStores } from '@/stores';

/**
 * Whether she has a cart to put something in, or is about to get it. If not, the next step towards
 * one opens.
 */
export function leadToToteCart(navigation: Pick<AppNavigation, 'navigate'>): boolean {
  const { currentCustomerStore: customer, toteCartStore } = rootStores;
  if (toteCartStore.toteCart) return true;
  if (!requireSignIn()) return false;
  if (customer.displayCartEntry) {
    // It failed to load. It is here by the time that she has picked a size.
    loadToteCart();
    return true;
  }
  const firstTote = customer.isValidSubscriber && getFirstToteRoute(customer.subscription);
  navigation.navigate(firstTote || 'JoinMember');
  return false;
}
