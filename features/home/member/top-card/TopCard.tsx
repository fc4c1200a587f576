import { when } from 'mobx';
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { loadHomeCard } from '@/common/loaders/loadHomeCard';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { useRenewal } from '@/common/requests/useRenewal';
import { colors, radius } from '@/common/theme';
import { GreyShape } from '@/common/ui/layers/GreyShape';
import { scaleSize } from '@/common/ui/scaleSize';
import { useReturn } from '@/common/useReturn';
import { afterInteractions } from '@/platform/device/afterInteractions';
import { rootStores } from '@/stores';
import { useFirstAnswer, useOnReload } from '../../feed/feedHooks';
import { AWAITS_FIRST_TOTE } from './getTodoButton';
import { StateSection } from './StateSection';
import { TodoSection } from './TodoSection';

interface Props {
  navigation: AppNavigation;
  style?: StyleProp<ViewStyle>;
}

function isCardKnown() {
  const { subscriptionState, todoItem } = rootStores.currentCustomerStore;
  return !!subscriptionState && todoItem !== undefined;
}

/** The state of her membership, and the one thing to do next. */
export const TopCard = observer(({ navigation, style }: Props) => {
  const { subscriptionState, todoItem } = rootStores.currentCustomerStore;
  const settle = useFirstAnswer();
  // In the redraw that shows them.
  useEffect(() => when(isCardKnown, () => settle(false)), [settle]);
  // The saved data is drawn first: preparing a request takes longer than that.
  useEffect(() => afterInteractions(() => loadHomeCard().then(() => settle(false))), [settle]);
  useOnReload(loadHomeCard, { isAwaited: 'alone' });
  useRenewal(loadHomeCard);
  // She may have left the wait for it.
  useReturn(() => {
    if (todoItem?.type === AWAITS_FIRST_TOTE) loadHomeCard();
  });

  if (!subscriptionState && todoItem === undefined) {
    return <GreyShape style={[styles.waiting, style]} />;
  }
  return (
    <View testID="top-card" style={[styles.card, style]}>
      <StateSection navigation={navigation} />
      {todoItem && <TodoSection todoItem={todoItem} navigation={navigation} />}
    </View>
  );
});

const styles = StyleSheet.create({
  // As high as the card was at the last visit.
  waiting: {
    flexGrow: 1,
    alignSelf: 'center',
    width: scaleSize(343),
    minHeight: 80,
    borderRadius: radius.large,
  },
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
