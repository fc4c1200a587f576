/*
 * Holds the title, the choices and the starting value of each wheel for body measures.
 */
import { BUST_SIZE, HEIGHTARRAY, WEIGHTARRAY } from '@/stores/style/measurementRanges';

/**
 * The lists are built once, on import, and shared. Bust starts from two values, 75 and B.
 */
export const MEASURE_WHEELS = {
  height: { pickerTitleText: '选择身高', pickerData: HEIGHTARRAY(), selectedValue: [160] },
  weight: { pickerTitleText: '选择体重', pickerData: WEIGHTARRAY(), selectedValue: [46] },
  bust: { pickerTitleText: '选择胸围', pickerData: BUST_SIZE, selectedValue: ['75', 'B'] },
};
