/*
 * Checks the wheel functions by the values they leave chosen, not by their rows. Each table runs
 * through a single assertion. The turning cases open their wheels first, so a fault in opening
 * shows up there too.
 */
import type { PickerData } from '@/stores/app/PickerConfig';
import { chosenValues, openWheels, shortenLabel, turnWheel } from './wheels';

const HEIGHTS = [159, 160, 161];
/**
 * Object keys are always strings, which is why the number 75 comes back as '75'.
 */
const BUSTS: PickerData = [{ 70: ['A', 'B'] }, { 75: ['A', 'B'] }];
/**
 * The lists of days share their beginnings, so a day is kept by its row, cut to the shorter list:
 * row 3 becomes row 1 in February 2000, the 29th.
 */
const DATES: PickerData = [
  { '2000年': [{ '1月': ['28日', '29日', '30日', '31日'] }, { '2月': ['28日', '29日'] }] },
  { '2001年': [{ '1月': ['28日', '29日', '30日', '31日'] }, { '2月': ['28日'] }] },
];
const CITIES: PickerData = [{ 广东省: ['广州市', '深圳市'] }, { 浙江省: ['杭州市', '宁波市'] }];
/**
 * The empty list ends the walk, so that choice has one value instead of three.
 */
const PICKUPS: PickerData = [
  { 今天: [{ '15:00': ['17:00'] }] },
  { 明天: [{ '9:00': ['11:00'] }, { '15:00': ['17:00'] }] },
  { 后天: [] },
];

test.each([
  ['a text finds a number, which stays one', HEIGHTS, ['160'], [160]],
  ['a number finds a key', BUSTS, [75, 'B'], ['75', 'B']],
  ['an unknown entry opens the first', BUSTS, [95, 'B'], ['70', 'B']],
  ['a day that the month lacks', DATES, ['2001年', '2月', '29日'], ['2001年', '2月', '28日']],
  ['nothing preselected', PICKUPS, null, ['今天', '15:00', '17:00']],
  ['no data', [], ['160'], []],
])('opening: %s', (_, data, preselected, values) => {
  expect(chosenValues(openWheels(data, preselected))).toEqual(values);
});

// The two numbers are the wheel and its new row, both counted from zero.
test.each([
  ['February ends sooner', DATES, ['2000年', '1月', '31日'], 1, 1, ['2000年', '2月', '29日']],
  ['a leap day goes', DATES, ['2000年', '2月', '29日'], 0, 1, ['2001年', '2月', '28日']],
  ['other wheels stay', DATES, ['2001年', '1月', '30日'], 0, 0, ['2000年', '1月', '30日']],
  ['a new list starts at its top', CITIES, ['广东省', '深圳市'], 0, 1, ['浙江省', '杭州市']],
  ['an entry is kept in another row', PICKUPS, ['今天'], 0, 1, ['明天', '15:00', '17:00']],
  ['an entry with nothing behind it', PICKUPS, ['今天'], 0, 2, ['后天']],
  ['and back from it', PICKUPS, ['后天'], 0, 1, ['明天', '9:00', '11:00']],
])('turning: %s', (_, data, from, wheel, row, values) => {
  expect(chosenValues(turnWheel(data, openWheels(data, from), wheel, row))).toEqual(values);
});

// Eight digits at a half and three characters at one make exactly 7, which still fits.
test.each([
  ['2024年03月15日', 7, '2024年03月15日'],
  ['黔西南布依族苗族自治州', 7, '黔西南布依族苗…'],
  ['黔西南布依族苗族自治州', undefined, '黔西南布依族苗族自治州'],
])('the label %s at a length of %s', (label, length, shown) => {
  expect(shortenLabel(label, length)).toBe(shown);
});
