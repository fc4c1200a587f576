/*
 * Shows the orders that still await payment, and polls the service for them. Answers go into
 * `ordersStore`, and the screen draws from there as an observer, so an order taken out of the
 * store elsewhere vanishes here at once. The status matters mostly while the list is empty: it
 * tells "nothing owed" from "not known yet". A finished refresh is announced by an event, on which
 * the cards ask for their estimates again.
 */
import { observer } from 'mobx-react';
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { emit } from '@/common/events/events';
import { useEvent } from '@/common/events/useEvent';
import { PullToRefresh } from '@/common/gestures/PullToRefresh';
import { pullable } from '@/common/gestures/pullable';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { PATIENT_ROUNDS } from '@/common/requests/askUntilFound';
import { usePoll } from '@/common/requests/Poll';
import { colors, fontSize, space } from '@/common/theme';
import { isFreePurchase } from '@/common/totes/toteItems';
import { Awaited } from '@/common/ui/layers/Awaited';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { useReturn } from '@/common/useReturn';
import { Column } from '@/common/viewability/Column';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { storeAnswer } from '@/stores/storeAnswer';
import { Notes, sectionStyles } from '../checkout/Section';
import { EmptyState } from '../kit/EmptyState';
import type { OrderItem } from './orderItems';
import { PaymentPendingOrderCard } from './PaymentPendingOrderCard';

const HOW_ORDERS_ARISE =
  '衣箱签收后你可直接购买心仪的服饰\n或在归还衣箱时，留下喜欢的服饰，我\n们收到后会给你生成待付款订单，你只\n需按照提示完成支付即可';

const NOTES = [
  '1.待付款商品为特殊商品，购买后不支持退换',
  '2.请在规定时间内完成支付，否则将会产生商品滞还金，滞还金标准为每个衣位6元/天，每个配饰位3元/天，直到完成支付或平台验收为止',
  '3.如果由于忘记归还或遗漏商品而产生订单，请尽快归还或联系在线客服进行处理',
];

/**
 * Reads the store while drawing, so the component that calls it must be an `observer`.
 */
function useOpenOrders() {
  const { ordersStore } = rootStores;
  const poll = usePoll();
  const [status, setStatus] = useState<'asking' | 'failing' | 'found'>('asking');

  const load = useCallback(
    (isRefresh: boolean, isSilent = false) => {
      // A silent load leaves the status alone, so coming back to the screen doesn't set the
      // refresh spinner going.
      if (!isSilent) setStatus('asking');
      // Handles a failed request and an answer that lacks the list. With orders already in the
      // store it keeps them and stops asking. With none it goes on asking, and from round
      // `PATIENT_ROUNDS` on the screen says that it is failing, though the poll continues and a
      // later answer can still mend it.
      function fail(round: number) {
        // Only a list can say that she owes nothing.
        if (ordersStore.orders.length === 0) {
          if (round >= PATIENT_ROUNDS) setStatus('failing');
          return 'again';
        }
        setStatus('found');
        return 'done';
      }
      poll.start({
        ask: () => ask(SERVICE_TYPES.orders.QUERY_ORDERS, { needs_payment: true }),
        waitMs: 2000,
        // A missing list counts as a failure for a customer, but for a visitor it ends the poll as
        // 'found' and leaves the store as it was.
        onAnswer({ orders }, round) {
          // Of a visitor's the service says nothing.
          if (!orders && session.customerId) return fail(round);
          // An older answer may still list what she has just paid.
          if (orders && storeAnswer(ordersStore, orders, { orders: [...orders] })) return 'again';
          setStatus('found');
          // Left out on the first load, as each card asks for its estimate when it mounts.
          if (isRefresh) emit('pendingOrdersLoaded');
          return 'done';
        },
        onFailure: (_message, round) => fail(round),
      });
    },
    [ordersStore, poll],
  );
  const refresh = () => load(true);

  useEffect(() => load(false), [load]);
  // `announcePaidOrder` sends this after taking the paid order out of the store; the refresh then
  // fetches the service's own list.
  useEvent('pendingOrderPaid', refresh);
  // Silent, but still a refresh: the estimates are renewed as well.
  useReturn(() => load(true, true));
  return { orders: ordersStore.orders, status, askAgain: refresh };
}

export default observer(function PaymentPendingContainer({
  navigation,
}: ScreenProps<'PaymentPending'>) {
  const { orders, ...answer } = useOpenOrders();

  // The strip passes on whatever product a line has, so a missing one has to be caught here. Free
  // purchases open nothing.
  function openProduct(item: OrderItem['product']) {
    if (item && !isFreePurchase(item)) {
      navigation.push('Details', { item, column: Column.PaymentPending });
    }
  }

  return (
    <TitledScreen title="待付款" hasBottomLine={false}>
      {orders.length > 0 ? (
        <>
          <AppImage
            source={require('@/assets/images/payments/pending_banner.webp')}
            style={styles.banner}
          />
          <Text style={styles.advice}>如果忘记归还了，请联系我们客服进行处理</Text>
          <ScrollView
            style={sectionStyles.page}
            contentContainerStyle={pullable}
            refreshControl={
              <PullToRefresh refreshing={answer.status === 'asking'} onRefresh={answer.askAgain} />
            }
          >
            {orders.map((order) => (
              <PaymentPendingOrderCard
                key={order.id}
                order={order}
                navigation={navigation}
                onPressPaymentPendingProduct={openProduct}
              />
            ))}
            <Notes title="付款说明" lines={NOTES} />
          </ScrollView>
        </>
      ) : answer.status === 'found' ? (
        <EmptyState
          picture={require('@/assets/images/payments/empty_orders.svg')}
          title="暂无待付款信息"
          text={HOW_ORDERS_ARISE}
        />
      ) : (
        <Awaited answer={answer} />
      )}
    </TitledScreen>
  );
});

const styles = StyleSheet.create({
  banner: { height: scaleSize(100) },
  advice: {
    paddingHorizontal: space.medium,
    paddingVertical: 10,
    fontSize: fontSize.small,
    color: colors.textFaint,
    backgroundColor: colors.wash,
  },
});
