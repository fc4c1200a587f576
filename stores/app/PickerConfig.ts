export type PickerValue = string | number;

/**
 * The entries of a wheel. For linked wheels each is a map of one member, from the entry to the
 * data of the next wheel: `[{ 70: ['A', 'B'] }, { 75: ['A', 'B', 'C'] }]`.
 */
export type PickerData = readonly (PickerValue | { readonly [entry: string]: PickerData })[];

export interface PickerConfig {
  data: PickerData;
  /** An entry for each wheel, matched by its text. */
  defaultValue?: readonly (PickerValue | null | undefined)[] | null;
  uiConfig?: {
    pickerTitleText?: string;
    pickerConfirmText?: string;
    pickerCancelText?: string;
    /** The wheels' widths, in proportion. */
    wheelFlex?: readonly number[];
    /** Longer labels are cut. Counted in Chinese characters: a digit or letter is half of one. */
    pickerTextEllipsisLen?: number;
  };
  /** The values are as the data has them: numbers stay numbers, and a map's key is a text. */
  actions?: {
    onConfirm?(values: PickerValue[]): void;
    onCancel?(): void;
    onSelected?(values: PickerValue[]): void;
  };
  pickerType?: 'birthday' | null;
}
