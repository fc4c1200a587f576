import clamp from 'lodash/clamp';
import type { CustomerStyle } from '@/stores/customer/CustomerRecord';
import { BODY_SIZE, type MeasureKey } from '@/stores/style/BODY_SIZE';
import { COUNT_BUST_SIZE } from '@/stores/style/COUNT_BUST_SIZE';
import {
  BUST_SIZE_NUMBER,
  HIPSIZEINCHES,
  INSEAM,
  SHOULDERSIZE,
  WAISTSIZE,
} from '@/stores/style/measurementRanges';
import type { StyleInput } from '../../kit/profileService';
import { SKIP_FLAGS } from '../measureChain';

export const POINTS_PER_CM = 5;

interface Measure {
  range: readonly number[];
  /** Where the ruler starts when nothing is known of her. */
  usual: number;
  /** Every second piece is stressed. */
  instruction: readonly string[];
}

// biome-ignore format: one line a measure
export const MEASURES: Record<MeasureKey, Measure> = {
  waist_size: { range: WAISTSIZE(), usual: 70, instruction: ['用卷尺在', '肚脐眼上方3cm', '位置贴身围上一圈，尽量', '水平拉直'] },
  bust_size_number: { range: BUST_SIZE_NUMBER(), usual: 80, instruction: ['用卷尺经过', '乳头', '位置贴身围上一圈，尽量', '水平拉直'] },
  hip_size_inches: { range: HIPSIZEINCHES(), usual: 80, instruction: ['双腿', '靠拢站直', '，用卷尺经过', '臀部最高点贴身', '围上一圈，尽量', '水平拉直'] },
  shoulder_size: { range: SHOULDERSIZE(), usual: 40, instruction: ['从左边', '肩骨', '到右边肩骨，测量', '直线距离', '尽量', '水平拉直'] },
  inseam: { range: INSEAM(), usual: 70, instruction: ['双腿', '靠拢站直', '，测量', '裤裆到脚底', '的长度'] },
};

export function startValue(type: MeasureKey, style: CustomerStyle): number {
  const fromBra = type === 'bust_size_number' && COUNT_BUST_SIZE(style.bra_size, style.cup_size);
  return style[type] || fromBra || MEASURES[type].usual;
}

/** The value under the ruler's mark. A bounce reaches beyond both ends. */
export const valueAtOffset = (range: readonly number[], offset: number) =>
  range[clamp(Math.round(offset / POINTS_PER_CM), 0, range.length - 1)] ?? 0;

export const offsetOfValue = (range: readonly number[], value: number) =>
  POINTS_PER_CM * clamp(value - (range[0] ?? 0), 0, range.length - 1);

export function measureFields(type: MeasureKey, value: number, isSkipped: boolean): StyleInput {
  const flag = SKIP_FLAGS[type];
  return flag ? { [type]: isSkipped ? null : value, [flag]: isSkipped } : { [type]: value };
}

/** The span in which the service expects a measure of hers. */
export interface Prediction {
  min: number;
  max: number;
}

export function predictionHint(type: MeasureKey, style: CustomerStyle, { min, max }: Prediction) {
  const { bra_size, cup_size } = style;
  const isFromBra = type === 'bust_size_number' && bra_size && cup_size;
  const source = isFromBra ? `内衣尺码${bra_size}${cup_size}` : '你的身材数据';
  return `根据${source}推算，你的${BODY_SIZE[type].title}很可能是${min}-${max}cm`;
}
