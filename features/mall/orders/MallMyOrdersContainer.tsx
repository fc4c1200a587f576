import { observer } from 'mobx-react';
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { useEvent } from '@/common/events/useEvent';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { PagedFlatList } from '@/common/paging/PagedFlatList';
import { onlyOnce, whileFull } from '@/common/paging/pagingRules';
import { usePagedList } from '@/common/paging/usePagedList';
import { AllLoadedFooter } from '@/common/products/list/AllLoadedFooter';
import { ask } from '@/common/requests/ask';
import { colors } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { useReturn } from '@/common/useReturn';
import { EmptyState } from '@/features/payments/kit/EmptyState';
import { MallOrderCard } from './MallOrderCard';

const PER_PAGE = 10;
const MOST_WITHOUT_FOOTER = 4;

export default observer(function MallMyOrdersContainer({
  navigation,
}: ScreenProps<'MallMyOrders'>) {
  const list = usePagedList({
    request: (page) =>
      ask(SERVICE_TYPES.orders.QUERY_MALL_ORDERS, {
        page,
        per_page: PER_PAGE,
        order_type: 'MallOrder',
        uncancelled: false,
      }),
    itemsOf: (data) => data.orders,
    hasMore: whileFull(PER_PAGE),
    dropRepeats: onlyOnce,
  });
  useEvent('mallOrdersChanged', list.startOver);
  useReturn(list.askAgain);

  return (
    <TitledScreen title="我的订单">
      <PagedFlatList
        testID="mall-orders"
        style={styles.list}
        data={list.items}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => <MallOrderCard order={item} navigation={navigation} />}
        onEndReached={list.loadMore}
        ListEmptyComponent={
          list.status === 'found' ? (
            <EmptyState
              picture={require('@/assets/images/mall/empty_orders.svg')}
              pictureStyle={styles.emptyPicture}
              text="还没有相关订单呢"
            />
          ) : (
            <Awaited answer={list} />
          )
        }
        ListFooterComponent={
          list.items.length > MOST_WITHOUT_FOOTER ? (
            <AllLoadedFooter isMore={list.isMore} message={{ name: '没有更多订单了' }} />
          ) : null
        }
      />
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  list: { backgroundColor: colors.wash },
  emptyPicture: { width: 126, height: 127 },
});
