import { SERVICE_TYPES } from '@/api';
import { ask } from '@/common/requests/ask';
import { rootStores } from '@/stores';
import type { BirthdaySummary } from '@/stores/customer/CustomerRecord';

const defaultBirthdaySummary: BirthdaySummary = {
  state: 'blank',
  birthday: null,
  id_birthday: null,
  dot_hinted: false,
};

/** Observable. */
export const currentBirthdaySummary = (): BirthdaySummary =>
  rootStores.currentCustomerStore.birthdaySummary ?? defaultBirthdaySummary;

/** Asks afresh, as after a new birthday was saved. Never fails. */
export async function updateBirthdaySummary(): Promise<void> {
  // Without an answer the stored summary stays: the default one would unlock her birthday.
  const data = await ask(SERVICE_TYPES.me.QUERY_MY_BIRTHDAY_SUMMARY, {}).catch(() => null);
  const summary = data?.me?.style?.birthday_summary;
  if (summary) rootStores.currentCustomerStore.birthdaySummary = summary;
}
