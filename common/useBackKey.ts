import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { backKey } from '@/platform/device/backKey';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';

/** Hears the back key while this screen is in front. Answering true takes it from the navigator. */
export function useBackKey(handler: () => boolean) {
  const latest = useLatest(handler);
  useFocusEffect(
    useCallback(() => {
      const { currentCustomerStore } = rootStores;
      // A push may open the screen under the sign-in form, which then is what the key closes.
      return backKey.listen(() => !currentCustomerStore.loginModalVisible && latest.current());
    }, [latest]),
  );
}
