import { FlatList } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { AllLoadedFooter } from '@/common/products/list/AllLoadedFooter';
import { PageSpinner } from '@/common/ui/motion/PageSpinner';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useAnswer } from '@/common/useAnswer';
import { EmptyHistory } from './EmptyHistory';
import { PurchasedOrderCard } from './PurchasedOrderCard';

const MOST_WITHOUT_FOOTER = 4;

/** What she has bought from her totes. The service answers with all of it at once. */
export default function PurchasedListContainer() {
  const answer = useAnswer(SERVICE_TYPES.orders.QUERY_PURCHASED_TOTE_ORDERS, {});
  const orders = answer?.orders ?? [];

  return (
    <TitledScreen title="我的订单">
      {answer ? (
        <FlatList
          testID="purchased-orders"
          data={orders}
          keyExtractor={({ id }, index) => id ?? `at ${index}`}
          renderItem={({ item }) => <PurchasedOrderCard order={item} />}
          ListEmptyComponent={
            <EmptyHistory
              text="还没有相关订单呢"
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
        <PageSpinner />
      )}
    </TitledScreen>
  );
}
