/** Each sends what she changed in her profile and stores the answer. A refusal rejects too. */
import type { VariablesOf } from 'gql.tada';
import isMatch from 'lodash/isMatch';
import { SERVICE_TYPES } from '@/api';
import type { MUTAITON_UPDATE_STYLE } from '@/api/groups/me';
import { ask } from '@/common/requests/ask';
import { findOut } from '@/common/requests/findOut';
import { mutate, mutateOrFail } from '@/common/requests/mutate';
import { rootStores } from '@/stores';
import { toBirthdayDay } from './birthday/birthdayLabels';
import { loadBirthdaySummary } from './birthday/birthdaySummary';

export type StyleInput = NonNullable<VariablesOf<typeof MUTAITON_UPDATE_STYLE>['input']>;

/** The address of the page about a reward that a save has earned her. */
export type Incentive = string | null;

/**
 * She can correct her birthday only once, so where the answer got lost the service is asked for it
 * before she reads of a failure, and picks another date.
 */
async function updateStyle(input: StyleInput) {
  try {
    return (await mutateOrFail(SERVICE_TYPES.me.MUTAITON_UPDATE_STYLE, { input })).UpdateStyle;
  } catch (failure) {
    const { birthday, ...others } = input;
    if (!birthday) throw failure;
    const style = (await findOut(() => ask(SERVICE_TYPES.me.QUERY_MY_STYLE, {})))?.me?.style;
    const isSaved = toBirthdayDay(style?.birthday ?? null) === toBirthdayDay(birthday);
    if (!style || !isSaved || !isMatch(style, others)) throw failure;
    return { style, incentive_granted: null, incentive_url: null };
  }
}

export async function saveStyle(input: StyleInput): Promise<Incentive> {
  const { appStore, currentCustomerStore } = rootStores;
  const answer = await updateStyle(input);
  currentCustomerStore.updateStyle(answer?.style);
  if (input.birthday) {
    const kept = toBirthdayDay(answer?.style?.birthday);
    // The service takes a second correction without a word, and ignores it.
    if (kept && kept !== toBirthdayDay(input.birthday))
      appStore.showToastWithOpacity('生日日期只能修改一次，已保留原来的日期');
    loadBirthdaySummary();
  }
  return (answer?.incentive_granted && answer.incentive_url) || null;
}

/** For measures and sizes: the service reckons her recommended sizes again. */
export const saveMeasures = (fields: StyleInput) =>
  saveStyle({ ...fields, rescheduled_product_sizer: true });

/**
 * Has the service reckon her recommended sizes again, in its own time: its answer says nothing. A new
 * member's first tote follows from it.
 */
export const queueSizer = () =>
  mutate(SERVICE_TYPES.totes.MUTATION_TOTE_QUEUE_PRODUCT_SIZER, { input: {} });

export async function saveNickname(nickname: string) {
  const { currentCustomerStore } = rootStores;
  if (nickname === currentCustomerStore.nickname) return;
  await mutateOrFail(SERVICE_TYPES.me.MUTATION_UPDATE_CUSTOMER, { customer: { nickname } });
  currentCustomerStore.updateNickname(nickname);
}
