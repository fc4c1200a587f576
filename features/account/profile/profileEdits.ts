import {
  DEFAULT_BIRTHDAY_LABELS,
  fromBirthdayLabels,
  toBirthdayLabels,
} from '@/features/onboarding/kit/birthday/birthdayLabels';
import { fromMarriageLabels, toMarriageLabels } from '@/features/onboarding/kit/marriageLabels';
import type { StyleInput } from '@/features/onboarding/kit/profileService';
import type { PickerData, PickerValue } from '@/stores/app/PickerConfig';
import type { CustomerStyle } from '@/stores/customer/CustomerRecord';
import { CREATEDATEDATA } from '@/stores/style/CREATEDATEDATA';
import { MARRIAGE, OCCUPATION } from '@/stores/style/personalDetails';
import type { ModifyType } from './MODIFY_TYPE';

interface ProfileEdit {
  word: string;
  getData(): PickerData;
  /** What she has now, as the wheel shows it. */
  toLabels(style: CustomerStyle): string[];
  toInput(labels: readonly PickerValue[]): StyleInput;
  /** Where the wheel opens while she has nothing. */
  firstLabels?: string[];
}

export const profileEdits: Record<ModifyType, ProfileEdit> = {
  BIRTHDAY: {
    word: '生日',
    getData: CREATEDATEDATA,
    toLabels: ({ birthday }) => toBirthdayLabels(birthday),
    toInput: (labels) => ({ birthday: fromBirthdayLabels(labels) }),
    firstLabels: DEFAULT_BIRTHDAY_LABELS,
  },
  OCCUPATION: {
    word: '行业',
    getData: () => OCCUPATION,
    toLabels: ({ occupation }) => (occupation ? [occupation] : []),
    toInput: (labels) => ({ occupation: labels.join('') }),
  },
  MARITAL_STATUS: {
    word: '婚育',
    getData: () => MARRIAGE,
    toLabels: ({ marital_status, mom }) =>
      toMarriageLabels({ marital_status, mom: marital_status === 'married' && !!mom }),
    toInput: (labels) => ({ ...fromMarriageLabels(labels) }),
  },
};

/** The value of the profile's row. A birthday reads 1990-1-5 there. */
export function getRowValue(type: ModifyType, style: CustomerStyle): string {
  const labels = profileEdits[type].toLabels(style);
  return (type === 'BIRTHDAY' ? labels.map((label) => label.slice(0, -1)) : labels).join('-');
}
