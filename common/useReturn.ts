import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { appState } from '@/platform/device/appState';
import { useLatest } from '@/platform/useLatest';

/**
 * Hears each return of hers to this screen, from another one or from another app. For a screen on which
 * she commits herself, as she may have changed there what it shows: it asks its questions again. See
 * `lastLook` for what changes while she reads.
 */
export function useReturn(listener: () => void) {
  const navigation = useNavigation();
  const latest = useLatest(listener);
  useEffect(() => {
    // A tab may be there before she has ever been on it.
    let hasLeft = !navigation.isFocused();
    const comeBack = () => {
      if (!hasLeft || !navigation.isFocused()) return;
      hasLeft = false;
      latest.current();
    };
    const leave = () => {
      hasLeft = true;
    };
    const endings = [
      navigation.addListener('blur', leave),
      navigation.addListener('focus', comeBack),
      appState.listen((status) => (status === 'active' ? comeBack() : leave())),
    ];
    return () => {
      for (const end of endings) end();
    };
  }, [navigation, latest]);
}
