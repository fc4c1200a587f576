/*
 * Shows the wish closet inside a swap, with the tab taken from the route and the counts loaded
 * beside the list.
 */
import { observer } from 'mobx-react';
import { rootStores } from '@/stores';
import { ClosetList } from './ClosetList';
import { type ClosetType, closetLists } from './closetLists';
import { EmptyClosetView } from './EmptyClosetView';
import { useClosetList } from './useClosetList';
import { usePerfectClosetStats } from './usePerfectClosetStats';

/** Her wish closet, to refill the tote from. */
export const SwapClosetList = observer(
  ({ route }: { route: { params?: { type?: ClosetType } } }) => {
    const { id, isSubscriber } = rootStores.currentCustomerStore;
    const closet = useClosetList(closetLists.swapWish, { type: route.params?.type });
    const { stats } = usePerfectClosetStats();

    // With neither an id nor a subscription, the invitation takes the place of the list.
    return id || isSubscriber ? <ClosetList closet={closet} stats={stats} /> : <EmptyClosetView />;
  },
);
