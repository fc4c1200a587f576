import type { Dispatch, SetStateAction } from 'react';
import { rootStores } from '@/stores';
import { MARRIAGE, OCCUPATION } from '@/stores/style/personalDetails';
import { DEFAULT_CITY, getCityPair, PROVINCE_CITIES, toCityText } from '../../kit/homeCity';
import { toMarriageLabels } from '../../kit/marriageLabels';
import { ProfilePickerField } from '../../kit/ProfilePickerField';
import type { Details } from '../submissions';

export function storedDetails(): Details {
  const { style, shippingAddress } = rootStores.currentCustomerStore;
  return {
    occupation: style.occupation ? [style.occupation] : [],
    marriage: toMarriageLabels(style),
    city: getCityPair(shippingAddress),
  };
}

interface Props {
  details: Details;
  onChange: Dispatch<SetStateAction<Details>>;
}

/** The three fields that both steps about her person have. */
export function DetailFields({ details, onChange }: Props) {
  const field = (name: keyof Details) => ({
    value: details[name],
    onConfirm: (values: Details[typeof name]) => onChange((held) => ({ ...held, [name]: values })),
  });

  return (
    <>
      <ProfilePickerField
        {...field('occupation')}
        title="所在行业"
        placeholder="请选择你所在的行业"
        pickerTitleText="选择行业"
        pickerData={OCCUPATION}
      />
      <ProfilePickerField
        {...field('city')}
        title="生活城市"
        placeholder="请选择你生活的城市"
        pickerTitleText="选择地区"
        pickerData={PROVINCE_CITIES}
        selectedValue={DEFAULT_CITY}
        toText={toCityText}
      />
      <ProfilePickerField
        {...field('marriage')}
        title="婚育状况"
        placeholder="请选择你的婚育状态"
        pickerTitleText="选择婚育状态"
        pickerData={MARRIAGE}
      />
    </>
  );
}
