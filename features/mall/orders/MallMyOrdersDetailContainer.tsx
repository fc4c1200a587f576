import { observer } from 'mobx-react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useLightStatusBar } from '@/common/navigation/useLightStatusBar';
import { colors } from '@/common/theme';
import { Awaited } from '@/common/ui/layers/Awaited';
import { BarButtonItem, NavigationBar, SafeAreaView } from '@/common/ui/NavigationBar';
import { Column } from '@/common/viewability/Column';
import { MallOrderLineItem } from '../checkout/MallOrderLineItem';
import { useMallOrder } from '../checkout/useMallOrder';
import { MallOrderAmounts } from './MallOrderAmounts';
import { MallOrderPayBar } from './MallOrderPayBar';
import { MallOrderInfo, MallOrderRefund } from './orderFacts';
import { MallOrderAddress, MallOrderLatestLogistics, ServiceRow, StateBand } from './orderRows';
import { getOrderState, isUnpaid, toExpressParams } from './orderRules';

export default observer((props: ScreenProps<'MallMyOrdersDetail'>) => {
  const { navigation, route } = props;
  const id = route.params?.id;
  const { order, answer, checkout, payOrder, cancel, onTimeUp } = useMallOrder(props, id);
  const action = order && getOrderState(order)?.barAction;

  useLightStatusBar();

  const track = () => order && navigation.navigate('ExpressInformation', toExpressParams(order));

  return (
    <View style={styles.screen}>
      <SafeAreaView edges={['top']} style={styles.band}>
        <NavigationBar
          hasBottomLine={false}
          style={styles.band}
          leftBarButtonItem={
            <BarButtonItem
              buttonType="back"
              arrowColor={colors.white}
              onPress={navigation.goBack}
            />
          }
        />
      </SafeAreaView>
      {order ? (
        <SafeAreaView edges={['bottom']} style={styles.screen}>
          <ScrollView bounces={false}>
            <StateBand order={order} onTimeUp={onTimeUp} />
            <MallOrderLatestLogistics scan={order.outbound_label_scans?.[0]} onPress={track} />
            <MallOrderAddress address={order.shipping_address} />
            <View style={styles.block}>
              {order.line_items?.map((line, place, lines) => (
                <MallOrderLineItem
                  key={place}
                  item={line}
                  isUnpaid={isUnpaid(order)}
                  hiddenBorderBottom={place === lines.length - 1}
                  onPress={() => {
                    if (action === 'pay' || !line.product) return;
                    navigation.push('MallProductDetails', {
                      item: line.product,
                      column: Column.MallOrder,
                    });
                  }}
                />
              ))}
              <MallOrderAmounts order={order} />
            </View>
            <View style={styles.block}>
              <ServiceRow />
            </View>
            <View style={styles.block}>
              <MallOrderInfo order={order} />
            </View>
            {order.mall_refund && (
              <View style={styles.block}>
                <MallOrderRefund refund={order.mall_refund} />
              </View>
            )}
          </ScrollView>
          {action && (
            <MallOrderPayBar
              action={action}
              state={checkout.state}
              onCancel={cancel}
              onPay={payOrder}
              onTrack={track}
            />
          )}
        </SafeAreaView>
      ) : (
        <Awaited answer={answer} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  band: { backgroundColor: colors.accent },
  block: { borderTopWidth: 10, borderColor: colors.wash },
});
