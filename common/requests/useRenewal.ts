import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { useLatest } from '@/platform/useLatest';
import { watchAbsence } from './watchAbsence';
import { watchRenewal } from './watchRenewal';

/**
 * The one rule for what has grown old: what she sees is asked again once she has renewed her session, or
 * is back after an hour. A covered screen hears it when she comes to it.
 */
export function useRenewal(listener: () => void) {
  // Panels and dialogs lie outside the screens.
  const navigation = use(NavigationContext);
  const latest = useLatest(listener);
  useEffect(() => {
    let isOld = false;
    const renew = () => {
      isOld = navigation?.isFocused() === false;
      if (!isOld) latest.current();
    };
    const endings = [
      watchRenewal(renew),
      watchAbsence(renew),
      navigation?.addListener('focus', () => isOld && renew()),
    ];
    return () => {
      for (const end of endings) end?.();
    };
  }, [navigation, latest]);
}
