import { useEffect } from 'react';
import { rootStores } from '@/stores';
import { isBirthdayLocked } from './birthdayRules';
import { currentBirthdaySummary, loadBirthdaySummary } from './birthdaySummary';

/** For an `observer` that shows something about her birthday. Brings its summary up to date. */
export function useBirthday() {
  useEffect(() => void loadBirthdaySummary(), []);

  return {
    isLoading: !rootStores.currentCustomerStore.birthdaySummary,
    isLocked: isBirthdayLocked(),
    isWanted: !!currentBirthdaySummary().dot_hinted,
  };
}
