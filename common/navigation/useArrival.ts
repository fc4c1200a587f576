import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { useLatest } from '@/platform/useLatest';
import type { RouteName, ScreenProps } from './ScreenProps';

/**
 * Hears whenever its screen has come to the front and stands there. Only then can a field open the
 * keyboard: a phone takes a covered screen out of its window, and the navigation's own "focus" comes
 * before it is back.
 */
export function useArrival(listener: () => void) {
  const navigation = useNavigation<ScreenProps<RouteName>['navigation']>();
  const latest = useLatest(listener);
  useEffect(
    () =>
      navigation.addListener('transitionEnd', ({ data }) => {
        // In a hurry she has gone on already.
        if (!data.closing && navigation.isFocused()) latest.current();
      }),
    [navigation, latest],
  );
}
