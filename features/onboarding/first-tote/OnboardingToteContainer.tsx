/*
 * Draws the latest rental tote held in the store, with one button to swap its pieces and one to
 * order it. Each time the screen gains focus, a fresh tote is asked for and written to the store,
 * and the screen draws from there, so the answer is never kept in local state. Ordering leads to
 * JoinMember, and its button carries a countdown of the stock lock.
 */
import { observer } from 'mobx-react';
import { useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { onClickJoinMember } from '@/common/analytics/onClickJoinMember';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { colors, fontSize, radius } from '@/common/theme';
import { Button } from '@/common/ui/buttons/Button';
import { CountDownTimer } from '@/common/ui/motion/CountDownTimer';
import { scaleSize } from '@/common/ui/scaleSize';
import { TitledScreen } from '@/common/ui/TitledScreen';
import { Text } from '@/common/ui/text/Text';
import { Column } from '@/common/viewability/Column';
import { readDate, toMoment } from '@/platform/clocks';
import { rootStores } from '@/stores';
import { HomeButton } from './HomeButton';
import { ToteTracker } from './ToteTracker';

/**
 * Added to the time of the lock to get the moment at which the countdown ends.
 */
const STOCK_LOCK_MINUTES = 30;

function OnboardingToteContainer({ navigation, route }: ScreenProps<'OnboardingTote'>) {
  // Read while rendering, so that the observer wrapper can draw the screen again when `load` puts
  // another tote in the store.
  const tote = rootStores.totesStore.latest_rental_tote;
  const load = useLoad(async () => {
    const { latest_rental_tote } = await ask(SERVICE_TYPES.totes.QUERY_TRACKER_TOTE, {});
    // An answer without a tote leaves the stored one in place, so the card on screen does not
    // vanish.
    if (latest_rental_tote) rootStores.totesStore.latest_rental_tote = latest_rental_tote;
  });
  // She may come back from swapping a piece.
  useEffect(() => navigation.addListener('focus', () => void load()), [navigation, load]);

  // The click is reported first, with the route of this screen, and then she leaves it.
  const order = () => {
    onClickJoinMember(route);
    navigation.navigate('JoinMember');
  };
  // Stock locked at 10:00 is counted down to 10:30, so at 10:10 twenty minutes are left. At zero
  // the text is dropped instead of showing an empty clock. If `readDate` gives nothing, nothing is
  // added and `toMoment` gets undefined.
  const stockLock = (
    <CountDownTimer
      time={toMoment(readDate(tote?.stock_locked_at)?.add(STOCK_LOCK_MINUTES, 'minute'))}
      renderTimeView={({ minutes, seconds }) =>
        Number(minutes + seconds) > 0 && (
          <Text style={styles.time}>{`库存锁定 ${minutes}:${seconds}`}</Text>
        )
      }
    />
  );

  // Until there is a tote the card is left out, but `HomeButton` is drawn either way. Back goes to
  // the first screen of the stack, not to the one before.
  return (
    <TitledScreen title="米沃衣箱" onBack={() => navigation.popToTop()}>
      <ScrollView style={styles.ground} contentContainerStyle={styles.content}>
        {tote && (
          <View style={styles.card}>
            <ToteTracker
              tote={tote}
              didSelectedItem={(item) =>
                navigation.push('Details', { item, column: Column.CurrentTote })
              }
            />
            <View style={styles.actions}>
              <Button
                title="更换商品"
                isOutlined
                onPress={() => navigation.navigate('SwapOnboardingController')}
              />
              <Text style={styles.tips}>{tote.onboarding_tips}</Text>
              <Button title="立即下单" after={stockLock} onPress={order} />
            </View>
          </View>
        )}
        <HomeButton />
      </ScrollView>
    </TitledScreen>
  );
}

export default observer(OnboardingToteContainer);

const styles = StyleSheet.create({
  ground: { backgroundColor: colors.wash },
  content: { paddingTop: 16, paddingBottom: 48, alignItems: 'center', gap: 8 },
  card: {
    width: scaleSize(345),
    paddingVertical: 20,
    borderRadius: radius.medium,
    backgroundColor: colors.white,
  },
  actions: { marginTop: 28, paddingHorizontal: 16, gap: 16 },
  tips: { fontSize: fontSize.small, lineHeight: 18, color: colors.textFaint, textAlign: 'center' },
  time: { fontSize: fontSize.body, color: colors.white, fontVariant: ['tabular-nums'] },
});
