/*
 * Counts down from five seconds and calls `enableContract` at zero; a tap on the button calls it
 * at once. One effect keeps the seconds going, another waits for the zero. The count stands still
 * while the screen is out of focus or the app isn't active, and goes on from the seconds that were
 * left.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState, useSyncExternalStore } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, radius, space } from '@/common/theme';
import { ActionBar, ActionButton } from '@/common/ui/buttons/ActionBar';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { scaleSize } from '@/common/ui/scaleSize';
import { appState } from '@/platform/device/appState';
import { ContractIntroItem } from './ContractIntroItem';

const SECONDS = 5;

/** What the free selection brings, while it counts down to signing, as long as she looks at it. */
export function OpenContractExperiment({ enableContract }: { enableContract(): void }) {
  const [secondsLeft, setSecondsLeft] = useState(SECONDS);
  // The effect below can so call the latest `enableContract` without depending on it. As a
  // dependency, a new function from the parent would run that effect again at zero and start the
  // signing twice.
  const onTimeUp = useEffectEvent(enableContract);
  const isActive = useSyncExternalStore(appState.listen, appState.current) === 'active';
  // `useIsFocused` has to stand first: behind an `&&` it would be skipped in some renders, which
  // hooks don't allow. At 0 this turns false, which clears the timer, so the count stops there.
  const isTicking = useIsFocused() && isActive && secondsLeft > 0;

  useEffect(() => {
    if (!isTicking) return;
    // The updater form is needed, as one interval outlives many renders and would otherwise keep
    // subtracting from the seconds it began with. A pause drops the second that had begun: left
    // after 2.4 s, the count shows 3 and resumes with three full seconds.
    const timer = setInterval(() => setSecondsLeft((left) => left - 1), 1000);
    return () => clearInterval(timer);
  }, [isTicking]);
  // Runs after each change of the count, but acts only on the last: 5, 4, 3, 2 and 1 pass without
  // effect.
  useEffect(() => {
    if (secondsLeft === 0) onTimeUp();
  }, [secondsLeft]);

  return (
    <>
      <ScrollView style={styles.page}>
        <AppImage
          source={require('@/assets/images/payments/free_service_banner.webp')}
          style={styles.banner}
        />
        <View style={styles.card}>
          <ContractIntroItem
            logo={require('@/assets/images/payments/privilege_garment.svg')}
            title="raz特权"
            description={[{ text: '每次多选1或2件' }]}
          />
          <ContractIntroItem
            logo={require('@/assets/images/payments/privilege_ticket.svg')}
            title="先收后还特权"
            description={[{ text: '收到新衣箱，再还旧衣箱' }]}
          />
        </View>
      </ScrollView>
      <ActionBar>
        <ActionButton title={`即将跳转到微信 ${secondsLeft}s`} onPress={enableContract} />
      </ActionBar>
    </>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.wash },
  banner: { height: scaleSize(180) },
  card: {
    marginTop: -30,
    marginHorizontal: space.medium,
    paddingVertical: 14,
    borderRadius: radius.large,
    backgroundColor: colors.white,
  },
});
