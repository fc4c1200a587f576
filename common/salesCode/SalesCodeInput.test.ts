/*
 * Checks that `getCorrectText` drops all but plain letters and digits before it cuts to six.
 */
import { SalesCodeInput } from './SalesCodeInput';

test.each([
  ['ab-12 c3d', 'ab12c3'],
  ['推荐码：WQ 2688。', 'WQ2688'],
  ['abcdefghij', 'abcdef'],
  ['ＷＱ_é26', '26'],
  [null, ''],
])('%p leaves %p in the field', (typed, code) => {
  expect(SalesCodeInput.getCorrectText(typed)).toBe(code);
});
