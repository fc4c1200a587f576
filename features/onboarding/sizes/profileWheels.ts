/** The wheels of the size screens. Each also offers her own value, so that "确定" alone keeps it. */
import sortBy from 'lodash/sortBy';
import union from 'lodash/union';
import type { Maybe } from '@/stores/records';
import { BUST_SIZE } from '@/stores/style/measurementRanges';
import { MEASURE_WHEELS } from '../kit/MEASURE_WHEELS';

export const MEASURE_FIELDS = [
  { key: 'height_inches', title: '身高', unit: 'cm', wheel: MEASURE_WHEELS.height },
  { key: 'weight', title: '体重', unit: 'kg', wheel: MEASURE_WHEELS.weight },
] as const;

export function measureWheel(wheel: typeof MEASURE_WHEELS.height, measure: Maybe<number>) {
  const value = measure ? [Math.trunc(measure)] : [];
  return { ...wheel, value, pickerData: sortBy(union(wheel.pickerData, value)) };
}

export function braWheel(band: Maybe<number>, cup: Maybe<string>) {
  if (!band || !cup) return MEASURE_WHEELS.bust;
  const cups: Record<number, string[]> = Object.assign({}, ...BUST_SIZE);
  cups[band] = union(cups[band], [cup]);
  const pickerData = Object.entries(cups).map(([size, letters]) => ({ [size]: letters }));
  return { ...MEASURE_WHEELS.bust, value: [String(band), cup], pickerData };
}
