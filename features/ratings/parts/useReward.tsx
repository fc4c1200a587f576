/*
 * Puts a reward over the screen for a fixed time and then calls the caller's next step. The hook
 * hands out one lasting object: `show` starts the wait, and `isShowing` tells the caller that it
 * is still running.
 */
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { watchSession } from '@/common/requests/watchSession';
import { colors, fontSize } from '@/common/theme';
import { Backdrop } from '@/common/ui/layers/Backdrop';
import { AppImage } from '@/common/ui/pictures/AppImage';
import { LargePrice } from '@/common/ui/text/LargePrice';
import { Text } from '@/common/ui/text/Text';
import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';

const SHOWN_MS = 3000;

interface Reward {
  amount: Maybe<number>;
  mainText: Maybe<string>;
  secondaryText?: Maybe<string>;
}

/** Shows what a rating has earned, and then goes on. Dismissing it doesn't shorten the wait. */
export function useReward() {
  // Only the first render's object is kept, so `show` and its callers write and read the same
  // `isShowing`. Changing it renders nothing; it is meant to be read at the moment of a press.
  const reward = useRef({
    isShowing: false,
    show(earned: Reward, goOn: () => void) {
      const { modalStore } = rootStores;
      // Kept in a variable because `hide` is given the very element that `show` got.
      const view = <RatingIncentiveView {...earned} />;
      // Taken before the wait, so that `goOn` is dropped if the session is another one when the
      // time is up.
      const isSameSession = watchSession();
      reward.isShowing = true;
      modalStore.show(view);
      setTimeout(() => {
        // Cleared before `goOn`, which may lead to a form that can be sent again. The timer isn't
        // tied to the component, so this also runs after its screen has closed.
        reward.isShowing = false;
        modalStore.hide(view);
        if (isSameSession()) goOn();
      }, SHOWN_MS);
    },
  }).current;
  return reward;
}

function RatingIncentiveView({ amount, mainText, secondaryText }: Reward) {
  return (
    <Backdrop opacity={0.4}>
      <AppImage source={require('@/assets/images/rating/reward.svg')} style={styles.picture}>
        <LargePrice sum={amount} style={styles.sign} digitsStyle={styles.amount} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.main}>
            {mainText}
          </Text>
          {!!secondaryText && (
            <Text numberOfLines={1} style={styles.secondary}>
              {secondaryText}
            </Text>
          )}
        </View>
      </AppImage>
    </Backdrop>
  );
}

const styles = StyleSheet.create({
  picture: { width: 164, height: 145, alignItems: 'center' },
  sign: { marginTop: 14, fontSize: fontSize.large, fontWeight: '700', color: colors.accent },
  amount: { fontSize: 34, lineHeight: 44 },
  texts: {
    position: 'absolute',
    bottom: 0,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
  },
  main: { fontSize: fontSize.body, fontWeight: '700', color: colors.white },
  secondary: { fontSize: 11, color: colors.white },
});
