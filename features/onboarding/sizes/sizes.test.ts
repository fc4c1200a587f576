import {
  MEASURES,
  measureFields,
  offsetOfValue,
  predictionHint,
  startValue,
  valueAtOffset,
} from './editor/measureRules';
import { firstEmptyMeasure, nextMissingMeasure } from './measureChain';
import { measuresTexts } from './measures/measuresTexts';
import { braWheel, MEASURE_FIELDS, measureWheel } from './profileWheels';
import { basicSizeFields, toServiceSizes } from './sizeFields';

const girths = { waist_size: 68, bust_size_number: 86, hip_size_inches: 92 };
const bra = { bra_size: 75, cup_size: 'B' };

test.each([
  [{}, 'waist_size'],
  [{ ...girths, waist_size: 0 }, 'waist_size'],
  [{ waist_size: 68 }, 'bust_size_number'],
  [{ ...girths, hip_size_inches: null }, 'hip_size_inches'],
  [{ ...girths, inseam_skip: true }, 'shoulder_size'],
  [{ ...girths, shoulder_size_skip: true }, 'inseam'],
  [{ ...girths, shoulder_size: 38, inseam_skip: true }, undefined],
])('after %j the chain asks for %s', (style, next) => {
  expect(nextMissingMeasure(style)).toBe(next);
});

test.each([
  [{}, undefined],
  [{ MEASUREMENT_KEYS: ['neck', 'inseam', 'waist_size'], inseam_skip: true }, 'inseam'],
  [{ MEASUREMENT_KEYS: ['inseam', 'waist_size'], inseam: 74 }, 'waist_size'],
])('with %j a size screen starts at %s', (style, first) => {
  expect(firstEmptyMeasure(style)).toBe(first);
});

describe('the measure editor', () => {
  const { range } = MEASURES.waist_size;

  test.each([
    [-40, 55],
    [0, 55],
    [2, 55],
    [3, 56],
    [65, 68],
    [225, 100],
    [900, 100],
  ])('at offset %d the waist is %d', (offset, value) => {
    expect(valueAtOffset(range, offset)).toBe(value);
  });

  test.each([
    [50, 0],
    [68, 65],
    [120, 225],
  ])('a waist of %d opens at offset %d', (value, offset) => {
    expect(offsetOfValue(range, value)).toBe(offset);
  });

  test.each([
    ['bust_size_number', { ...bra, bust_size_number: 140 }, 140],
    ['bust_size_number', bra, 88],
    ['bust_size_number', { bra_size: 75 }, 80],
    ['waist_size', bra, 70],
  ] as const)('%s of %j starts at %d', (type, style, start) => {
    expect(startValue(type, style)).toBe(start);
  });

  test.each([
    ['waist_size', false, { waist_size: 70 }],
    ['inseam', false, { inseam: 70, inseam_skip: false }],
    ['shoulder_size', true, { shoulder_size: null, shoulder_size_skip: true }],
  ] as const)('%s, skipped: %s, sends %j', (type, isSkipped, fields) => {
    expect(measureFields(type, 70, isSkipped)).toEqual(fields);
  });

  test.each([
    ['bust_size_number', bra, '根据内衣尺码75B推算，你的上胸围很可能是80-86cm'],
    ['bust_size_number', { bra_size: 75 }, '根据你的身材数据推算，你的上胸围很可能是80-86cm'],
    ['hip_size_inches', bra, '根据你的身材数据推算，你的臀围很可能是80-86cm'],
  ] as const)('the hint for %s of %j', (type, style, hint) => {
    expect(predictionHint(type, style, { min: 80, max: 86 })).toBe(hint);
  });
});

test.each([
  [165, 50, {}, { top_size: 'Medium', dress_size: 6 }],
  [150, 70, {}, { top_size: 'X-Large', dress_size: 14 }],
  [175, 40, { top_size: 'Large' }, { dress_size: 2 }],
  [165, 50, { ...bra, height_inches: 165, weight: 51, top_size: 'Large', dress_size: 10 }, {}],
  [165, 50, { ...bra, height_inches: 165, weight: 50 }, undefined],
])('the basic sizes %d cm, %d kg over %j add %j', (height_inches, weight, stored, sizes) => {
  const measures = { height_inches, weight };
  expect(basicSizeFields(stored, measures, bra)).toStrictEqual(
    sizes && { ...measures, ...bra, ...sizes },
  );
});

test.each([
  ['M', 'Medium'],
  ['X-Large', 'X-Large'],
])('the usual top size %s is saved as %s', (topSize, top_size) => {
  expect(
    toServiceSizes({ topSize, pantSize: 8, dressSize: 6, skirtSize: 4, jeanSize: 27.5 }),
  ).toEqual({
    top_size,
    pant_size: 8,
    dress_size: 6,
    skirt_size: 4,
    jean_size: 27,
  });
});

test.each([
  [{}, '尺码', '我们始终', '下一步'],
  [{ confirm: true }, '确认个人尺码', '建议测量', '确认无误'],
  [{ styleIncomplete: true }, '尺码', '我们始终', '保存'],
  [{ singlePage: true }, '尺码', '我们始终', '立即推荐'],
  [{ styleIncomplete: true, openProductsSizeFilter: true }, '尺码', '我们始终', '开启合身优先'],
])('the measures page in the mode %j', (mode, title, opening, confirmButtonText) => {
  const description = expect.stringMatching(`^${opening}`);
  expect(measuresTexts(mode)).toEqual({ title, description, confirmButtonText });
});

test('a wheel offers a stored value that lies outside it', () => {
  expect(measureWheel(MEASURE_FIELDS[0].wheel, 148).pickerData.slice(0, 2)).toEqual([148, 150]);
  expect(braWheel(90, 'F').pickerData.at(-1)).toEqual({ 90: [...'ABCDEF'] });
  expect(braWheel(65, 'A').pickerData[0]).toEqual({ 65: ['A'] });
});
