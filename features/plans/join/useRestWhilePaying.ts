import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';
import { useEvent } from '@/common/events/useEvent';
import { useLatest } from '@/platform/useLatest';
import type { PlanChoice } from './PlanChoice';

/**
 * What she pays for stays on the page until she has left it. The service would already offer her the
 * next period, as if she had to pay again.
 */
export function useRestWhilePaying(
  navigation: { isFocused(): boolean },
  choice: PlanChoice,
  isConfirmed: boolean,
  reload: () => void,
) {
  const latest = useLatest(reload);
  const isBought = useRef(false);

  useEvent('planBought', () => {
    isBought.current = navigation.isFocused();
    if (!isBought.current) reload();
  });
  useFocusEffect(
    useCallback(() => {
      if (isBought.current) latest.current();
      isBought.current = false;
    }, [latest]),
  );
  useEffect(() => {
    if (isConfirmed) choice.rest();
    else if (!isBought.current) choice.refreshPreview();
  }, [choice, isConfirmed]);
}
