import { FlatList, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { colors, fontSize } from '@/common/theme';
import { PageSpinner } from '@/common/ui/motion/PageSpinner';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { useAnswer } from '@/common/useAnswer';
import { AllLoadedFooter } from '@/features/catalogue/kit/list/AllLoadedFooter';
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
          ListEmptyComponent={NoOrders}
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

function NoOrders() {
  return (
    <View style={styles.empty}>
      <AppImage
        source={require('@/assets/images/tote_tab/empty_orders.webp')}
        style={styles.picture}
      />
      <Text style={styles.emptyText}>还没有相关订单呢</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  empty: { alignItems: 'center', gap: 20, paddingTop: 140 },
  picture: { width: 126, height: 127 },
  emptyText: { fontSize: fontSize.body, color: colors.textFaint },
});
