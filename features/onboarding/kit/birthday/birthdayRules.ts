import { rootStores } from '@/stores';
import type { PickerValue } from '@/stores/app/PickerConfig';
import { fromBirthdayLabels, toBirthdayDay } from './birthdayLabels';
import { currentBirthdaySummary } from './birthdaySummary';

/** She may change her birthday once, and not at all when it is that of her identity card. */
export function isBirthdayLocked(): boolean {
  const { state, birthday, id_birthday } = currentBirthdaySummary();
  const day = toBirthdayDay(birthday);
  return state === 'modified' || (!!day && day === toBirthdayDay(id_birthday));
}

/** About the labels that she chose, or else about her stored birthday. */
export function getBirthdayTip(labels?: readonly PickerValue[] | null): string | undefined {
  const { currentCustomerStore, panelStore } = rootStores;
  const { birthday, id_birthday } = currentBirthdaySummary();
  const { pickerVisible, pickerType } = panelStore;
  if (pickerType !== 'birthday') return undefined;
  if (pickerVisible && (currentCustomerStore.isSubscriber || !birthday)) {
    return '请填写正确生日日期，可能有小惊喜哦～';
  }

  const day = toBirthdayDay(labels?.length ? fromBirthdayLabels(labels) : birthday);
  const cardDay = toBirthdayDay(id_birthday);
  const differs = day && cardDay && day !== cardDay && !isBirthdayLocked();
  return differs ? '与身份证日期不一致，请填写正确日期' : undefined;
}
