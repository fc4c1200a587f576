/*
 * Pins how an attribute line is split: an unknown name keeps its value but gets no label, and a
 * line without a colon gives neither.
 */
import { l10nForDetail } from './productLabels';

test.each([
  ['Fabric: 棉: 100%', { localDescription: '面料成分', localValue: '棉: 100%' }],
  ['fit: :修身', { localDescription: '商品版型', localValue: '修身' }],
  ['lining:无', { localValue: '无' }],
  ['修身', {}],
])('the attribute line "%s"', (line, parts) => {
  expect(l10nForDetail(line)).toEqual(parts);
});
