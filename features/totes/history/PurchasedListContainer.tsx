/*
 * Fetches the orders for what she bought and lists them as cards under a titled screen. Until
 * orders are found, the answer itself goes to Awaited, which stands in for the list; an answer
 * with no orders in it still mounts the list, which then shows its empty picture.
 */
import type { ResultOf } from 'gql.tada';
import { FlatList } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import type { QUERY_PURCHASED_TOTE_ORDERS } from '@/api/groups/orders';
import { AllLoadedFooter } from '@/common/products/list/AllLoadedFooter';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useNeededAnswer } from '@/common/useNeededAnswer';
import { EmptyHistory } from './EmptyHistory';
import { PurchasedOrderCard } from './PurchasedOrderCard';

/**
 * The footer appears from the fifth order on: 4 orders show none, 5 show it.
 */
const MOST_WITHOUT_FOOTER = 4;
const NONE = '还没有相关订单呢';

/**
 * Kept outside the component so that the hook gets the same function on every render.
 */
const readOrders = ({ orders }: ResultOf<typeof QUERY_PURCHASED_TOTE_ORDERS>) => orders;

/** What she has bought from her totes. The service answers with all of it at once. */
export default function PurchasedListContainer() {
  const answer = useNeededAnswer(SERVICE_TYPES.orders.QUERY_PURCHASED_TOTE_ORDERS, readOrders);
  const orders = answer.found;

  return (
    <TitledScreen title="我的订单">
      {orders ? (
        <FlatList
          testID="purchased-orders"
          data={orders}
          keyExtractor={({ id }, index) => id ?? `at ${index}`}
          renderItem={({ item }) => <PurchasedOrderCard order={item} />}
          ListEmptyComponent={
            <EmptyHistory
              text={NONE}
              picture={require('@/assets/images/tote_tab/empty_orders.webp')}
            />
          }
          ListFooterComponent={
            orders.length > MOST_WITHOUT_FOOTER ? (
              <AllLoadedFooter message={{ name: '没有更多订单了' }} />
            ) : null
          }
        />
      ) : (
        <Awaited answer={answer} gone={NONE} />
      )}
    </TitledScreen>
  );
}
