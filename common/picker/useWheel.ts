import { useEffect } from 'react';
import { keyboard } from '@/platform/device/keyboard';
import { rootStores } from '@/stores';
import type { PickerConfig, PickerData, PickerValue } from '@/stores/app/PickerConfig';

export interface WheelProps {
  pickerData?: PickerData;
  pickerTitleText?: string;
  pickerTextEllipsisLen?: number;
  pickerType?: PickerConfig['pickerType'];
  /** What she has chosen so far. */
  value?: readonly PickerValue[];
  /** Where the wheel opens while there is no value. */
  selectedValue?: readonly PickerValue[];
  /** What the field reads, if not all values in a row. */
  toText?(values: readonly PickerValue[]): string;
  onConfirm(values: PickerValue[]): void;
  onCancel?(): void;
}

/** What every field with a wheel does: open it at what it shows, and close it on leaving. */
export function useWheel(props: WheelProps) {
  const { pickerData = [], pickerTitleText = '请选择', pickerType, onConfirm, onCancel } = props;
  const value = props.value ?? [];
  useEffect(() => () => rootStores.panelStore.hidePicker(), []);

  const open = () => {
    keyboard.dismiss();
    rootStores.panelStore.showPickerWithConfig({
      data: pickerData,
      defaultValue: value.length > 0 ? value : props.selectedValue,
      uiConfig: { pickerTitleText, pickerTextEllipsisLen: props.pickerTextEllipsisLen },
      pickerType,
      actions: { onConfirm, onCancel },
    });
  };
  return { text: props.toText?.(value) ?? value.join(''), open };
}
