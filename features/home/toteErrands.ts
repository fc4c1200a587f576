/** Where the home's to-do button and its customer cards lead her with a tote. */

import { getFirstToteRoute } from '@/common/links/getFirstToteRoute';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { getReturnRoute } from '@/features/totes/kit/getReturnRoute';
import { rootStores } from '@/stores';
import type { CustomerCard } from '@/stores/app/PopupsStore';
import type { TodoItem } from '@/stores/customer/CustomerRecord';
import type { Maybe } from '@/stores/records';

type HomeTote = NonNullable<TodoItem['tote'] | CustomerCard['tote']>;

/** Without the tote that it is about, she finds it among her totes. */
export const withTote =
  <Tote>(act: (navigation: AppNavigation, tote: Tote) => void) =>
  (navigation: AppNavigation, tote: Maybe<Tote>) =>
    tote ? act(navigation, tote) : navigation.navigate('Totes');

export function startFirstTote(navigation: AppNavigation) {
  const { subscription } = rootStores.currentCustomerStore;
  // Her tote may have been filled since the home offered to begin.
  navigation.navigate(getFirstToteRoute(subscription) ?? 'Totes');
}

export const returnTote = withTote<HomeTote>((navigation, tote) =>
  navigation.navigate(getReturnRoute(tote), { toteId: tote.id }),
);

export const returnFreeItems = withTote<HomeTote>((navigation, tote) =>
  navigation.navigate('ToteReturn', { toteId: tote.id, isOnlyReturnToteFreeProduct: true }),
);
