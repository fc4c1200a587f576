/**
 * Lists the choices of the three fixed dislike sections, pairing the label on the pill with the
 * value that is stored and sent.
 */
export interface Choice {
  text: string;
  /**
   * Matched exactly against the saved lists. If a value were renamed, a choice saved under the old
   * one would no longer show as chosen, though it would still count towards the cap.
   */
  value: string;
}

/**
 * The pills appear in the order of this list, and so do those of the two below.
 */
export const ORNAMENT: readonly Choice[] = [
  { text: '手镯', value: 'bracelets' },
  { text: '耳环', value: 'earrings' },
  { text: '包包', value: 'handbags' },
  { text: '项链', value: 'necklaces' },
  { text: '戒指', value: 'rings' },
  { text: '围巾', value: 'scarves' },
];

/**
 * Tests press 紫色 and expect purple to be sent.
 */
export const COLOR: readonly Choice[] = [
  { text: '黑色', value: 'black' },
  { text: '灰色', value: 'gray' },
  { text: '白色', value: 'white' },
  { text: '米色', value: 'cream' },
  { text: '棕色', value: 'brown' },
  { text: '紫色', value: 'purple' },
  { text: '绿色', value: 'green' },
  { text: '蓝色', value: 'blue' },
  { text: '橙色', value: 'orange' },
  { text: '黄色', value: 'yellow' },
  { text: '红色', value: 'red' },
  { text: '粉色', value: 'pink' },
];

export const PRINTING: readonly Choice[] = [
  { text: '条纹', value: 'stripes' },
  { text: '纯色', value: 'solid_color' },
  { text: '波点', value: 'polka_dots' },
  { text: '格纹', value: 'plaid' },
  { text: '拼色', value: 'assorted_colors' },
  { text: '绣花', value: 'embroider' },
  { text: '抽象/几何印花', value: 'abstract__geometric' },
  { text: '字母印花', value: 'alphabet_printing' },
  { text: '花卉印花', value: 'floral' },
  { text: '人物印花', value: 'character' },
  { text: '动物印花', value: 'animal_prints' },
  { text: '其他', value: 'other' },
];
