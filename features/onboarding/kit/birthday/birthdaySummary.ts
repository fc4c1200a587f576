/*
 * Keeps the service's word on her birthday in the customer store. Readers get the stored summary
 * or, before there is one, a blank default, while the loader asks the service and replaces the
 * stored one.
 */
import { SERVICE_TYPES } from '@/api';
import { loadHers } from '@/common/loaders/loadHers';
import { ask } from '@/common/requests/ask';
import { rootStores } from '@/stores';
import type { BirthdaySummary } from '@/stores/customer/CustomerRecord';

/**
 * Used for reading and not stored here, so `useBirthday` can still tell a missing summary from a
 * blank one.
 */
const defaultBirthdaySummary: BirthdaySummary = {
  state: 'blank',
  birthday: null,
  id_birthday: null,
  dot_hinted: false,
};

/** Observable. */
export const currentBirthdaySummary = (): BirthdaySummary =>
  rootStores.currentCustomerStore.birthdaySummary ?? defaultBirthdaySummary;

/** Until it comes the stored summary stays: the default one would unlock her birthday. */
export const loadBirthdaySummary = () =>
  loadHers(
    'birthday',
    async () => (await ask(SERVICE_TYPES.me.QUERY_MY_BIRTHDAY_SUMMARY, {})).me,
    ({ style }) => {
      const summary = style?.birthday_summary;
      if (summary) rootStores.currentCustomerStore.birthdaySummary = summary;
    },
  );
