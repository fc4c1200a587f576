/*
 * Holds the possible answers to questions about figure and fit, one constant list per question.
 * All lists share one entry type, in which only the stored value and the title are required;
 * descriptions appear just for the waist, and pictures for the waist and belly. A stored value is
 * unique only within its own list: 'NORMAL' occurs for both waist and shoulders, so keep the
 * question along with the answer.
 */
import type { ImageRequireSource } from 'react-native';

/** An answer to one of the profile's finer questions, which no screen asks at present. */
interface FitOption {
  /** What the profile stores. */
  type: string;
  title: string;
  description?: string;
  /** 96 by 96 points. */
  image?: ImageRequireSource;
}

export const SHAPE_WAIST: readonly FitOption[] = [
  {
    type: 'SMALL',
    title: '小蛮腰',
    description: '偏瘦，腰特别细',
    image: require('@/assets/images/shapes/waist_small.svg'),
  },
  {
    type: 'NORMAL',
    title: '有腰线',
    description: '微胖，腰相对较细',
    image: require('@/assets/images/shapes/waist_normal.svg'),
  },
  {
    type: 'H',
    title: '无腰线',
    description: '腰线不明显',
    image: require('@/assets/images/shapes/waist_h.svg'),
  },
  {
    type: 'FAT',
    title: '腰部胖',
    description: '腰部粗，显肚子',
    image: require('@/assets/images/shapes/waist_fat.svg'),
  },
];

export const SHAPE_BELLY: readonly FitOption[] = [
  {
    type: 'WAISTCOAT',
    title: '有马甲线',
    image: require('@/assets/images/shapes/belly_waistcoat.svg'),
  },
  {
    type: 'FLAT',
    title: '平坦无小肚腩',
    image: require('@/assets/images/shapes/belly_flat.svg'),
  },
  {
    type: 'SLIGHT',
    title: '有轻微小肚腩',
    image: require('@/assets/images/shapes/belly_slight.svg'),
  },
  {
    type: 'OBVIOUS',
    title: '有明显小肚腩',
    image: require('@/assets/images/shapes/belly_obvious.svg'),
  },
  { type: 'POT', title: '有大肚腩', image: require('@/assets/images/shapes/belly_pot.svg') },
];

/**
 * The scale is uneven, with one step below 'NORMAL' and two above it, so the middle index isn't
 * the normal width.
 */
export const SHAPE_SHOULDER: readonly FitOption[] = [
  { type: 'LITTLE_NARROW', title: '较窄' },
  { type: 'NORMAL', title: '正常' },
  { type: 'LITTLE_WIDE', title: '较宽' },
  { type: 'WIDE', title: '很宽' },
];

/**
 * Shares three values with `JEAN_WAIST_FIT`, but 'NOTSURE' exists only here.
 */
export const SIZE_SKIRT: readonly FitOption[] = [
  { type: 'LOOSE', title: '有点松' },
  { type: 'FIT', title: '刚好合身' },
  { type: 'TIGHT', title: '有点紧' },
  { type: 'NOTSURE', title: '我不确定' },
];

/**
 * The title of 'SOMETIMES' means "seldom worn", which is what the customer would be agreeing to.
 */
export const SIZE_JEAN: readonly FitOption[] = [
  { type: 'OFTEN', title: '经常穿' },
  { type: 'SOMETIMES', title: '很少穿' },
  { type: 'NEVER', title: '不穿' },
];

export const JEAN_WAIST_FIT: readonly FitOption[] = [
  { type: 'LOOSE', title: '有点松' },
  { type: 'FIT', title: '刚好合身' },
  { type: 'TIGHT', title: '有点紧' },
];
