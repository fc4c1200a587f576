import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect } from 'react';
import { backKey } from '@/platform/device/backKey';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import { routeTable } from './navigation/routeTable';

/** How many keep a screen's back swipe off, by its `navigation`. */
const swipeEnders = new WeakMap<object, number>();

/**
 * What going back does here as long as it `isSpecial`, else it closes the screen. It is for the back
 * key. An iPhone's back swipe can only close the screen, so it is off as long.
 */
export function useBackKey(goBack: () => void, isSpecial = true) {
  const latest = useLatest({ goBack, isSpecial });
  useFocusEffect(
    useCallback(() => {
      const { currentCustomerStore } = rootStores;
      return backKey.listen(() => {
        // A push may open the screen under the sign-in form, which then is what the key closes.
        if (currentCustomerStore.loginModalVisible || !latest.current.isSpecial) return false;
        latest.current.goBack();
        return true;
      });
    }, [latest]),
  );

  const navigation = useNavigation();
  const { name } = useRoute();
  const endsSwipe = isSpecial && routeTable[name]?.options?.gestureEnabled !== false;
  useEffect(() => {
    if (!endsSwipe) return;
    const count = (change: 1 | -1) => {
      const enders = (swipeEnders.get(navigation) ?? 0) + change;
      swipeEnders.set(navigation, enders);
      navigation.setOptions({ gestureEnabled: enders === 0 });
    };
    count(1);
    return () => count(-1);
  }, [navigation, endsSwipe]);
}
