import { getRowValue, profileEdits } from './profileEdits';

test.each([
  ['MARITAL_STATUS', { mom: true }, ''],
  ['MARITAL_STATUS', { marital_status: 'unmarried', mom: true }, '未婚'],
  ['MARITAL_STATUS', { marital_status: 'married', mom: null }, '已婚未育'],
  ['MARITAL_STATUS', { marital_status: 'married', mom: true }, '已婚已育'],
  ['BIRTHDAY', { birthday: '1990-01-05T00:00:00.000Z' }, '1990-1-5'],
  ['BIRTHDAY', { birthday: null }, ''],
] as const)('the row %s shows %j as "%s"', (type, style, value) => {
  expect(getRowValue(type, style)).toBe(value);
});

test.each([
  ['MARITAL_STATUS', ['未婚'], { marital_status: 'unmarried', mom: false }],
  ['MARITAL_STATUS', ['已婚已育'], { marital_status: 'married', mom: true }],
  ['BIRTHDAY', ['1990年', '1月', '5日'], { birthday: '1990-01-05T00:00:00.000Z' }],
  ['OCCUPATION', ['科技/互联网'], { occupation: '科技/互联网' }],
] as const)('%s %j is sent as %j', (type, labels, input) => {
  expect(profileEdits[type].toInput(labels)).toEqual(input);
});
