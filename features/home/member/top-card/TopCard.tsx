import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { DeviceEventEmitter, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { queryInBackground } from '@/common/requests/queryInBackground';
import { colors, radius } from '@/common/theme';
import { scaleSize } from '@/common/ui/scaleSize';
import { useDeviceEvent } from '@/common/useDeviceEvent';
import { rootStores } from '@/stores';
import { useSectionLoad } from '../../feed/feedHooks';
import { AWAITS_FIRST_TOTE } from './getTodoButton';
import { StateSection } from './StateSection';
import { TodoSection } from './TodoSection';

/** Each of them may change her state or what she should do next. */
const SUBSCRIBER_EVENTS = [
  APP_EVENTS.onMarkToteDeliveredSuccess,
  APP_EVENTS.onRefreshTotes,
  APP_EVENTS.IDVERIFICATION_SUCCESS,
  APP_EVENTS.IDVERIFICATION_FAILURE,
  APP_EVENTS.REACTIVATE_SUBSCRIPTION_SUCCESS,
  APP_EVENTS.onUpdateFreeService,
  APP_EVENTS.onFinishOnBoardingFlow,
  APP_EVENTS.onSubscriberToteCartReady,
];

function queryBothRows() {
  const { currentCustomerStore } = rootStores;
  return Promise.all([
    queryInBackground(SERVICE_TYPES.me.QUERY_ME_TODO_ITEM, {}, ({ me }) => {
      currentCustomerStore.todoItem = me?.subscription?.todo_item ?? null;
    }),
    queryInBackground(SERVICE_TYPES.me.QUERY_ME_STATE_TIPS, {}, ({ me }) => {
      currentCustomerStore.subscriptionState = me?.subscription ?? null;
    }),
  ]);
}

interface Props {
  navigation: AppNavigation;
  style?: StyleProp<ViewStyle>;
}

/** The state of her membership, and the one thing to do next. */
export const TopCard = observer(({ navigation, style }: Props) => {
  const { subscriptionState, todoItem } = rootStores.currentCustomerStore;
  const refresh = useSectionLoad(queryBothRows, { isAwaited: true });

  // She may have left the wait for it.
  useDeviceEvent(APP_EVENTS.HomepageWillFocus, () => {
    if (todoItem?.type === AWAITS_FIRST_TOTE) refresh();
  });
  useEffect(() => {
    const listeners = SUBSCRIBER_EVENTS.map((name) =>
      DeviceEventEmitter.addListener(name, refresh),
    );
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [refresh]);

  return (
    <View testID="top-card" style={[styles.card, style]}>
      <StateSection subscriptionState={subscriptionState} navigation={navigation} />
      {todoItem && <TodoSection todoItem={todoItem} navigation={navigation} />}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: scaleSize(343),
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: radius.large,
    borderColor: colors.line,
    backgroundColor: colors.white,
  },
});
