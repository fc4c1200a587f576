import { useEffect, useState } from 'react';
import { rootStores } from '@/stores';
import { toBirthdayLabels } from './birthdayLabels';
import { isBirthdayLocked } from './birthdayRules';
import { currentBirthdaySummary, updateBirthdaySummary } from './birthdaySummary';

/** For an `observer` with a birthday field. Asks for the summary unless one is stored. */
export function useBirthday() {
  const [isLoading, setIsLoading] = useState(!rootStores.currentCustomerStore.birthdaySummary);
  useEffect(() => {
    if (isLoading) updateBirthdaySummary().then(() => setIsLoading(false));
  }, [isLoading]);

  return {
    isLoading,
    isLocked: isBirthdayLocked(),
    /** Empty while she has no birthday. */
    storedLabels: toBirthdayLabels(currentBirthdaySummary().birthday),
  };
}
