/*
 * Checks the cap of each section by replaying taps, and the way from saved category ids to labels
 * and back.
 */
import { FILTER_SECTIONS, savedLabels, toCategories, toggleCapped, toSection } from './dislikes';

/**
 * Builds a clothing group whose buttons each stand for one or more category ids.
 */
const group = (tips: string, options: Record<string, number[]> = {}) => ({
  question_id: 1,
  value: tips,
  tips,
  buttons: Object.entries(options).map(([label, value]) => ({ tips: label, value })),
});

const sections = [
  ...['上衣', '外套', '下装'].map((title) => toSection(group(title))),
  ...FILTER_SECTIONS,
];

// Each letter is a tap on the option of that name. With a cap of 2, abcde leaves de; in abac the
// second a removes the first, so b and c both fit. 下装 has no cap and keeps all five.
test.each([
  ['上衣', 'abcde', 'cde'],
  ['外套', 'abcde', 'de'],
  ['下装', 'abcde', 'abcde'],
  ['配饰', 'abcde', 'cde'],
  ['颜色', 'abcde', 'bcde'],
  ['印花', 'abcde', 'cde'],
  ['外套', 'abac', 'bc'],
])('in %s the taps %s leave %s', (title, taps, left) => {
  const { cap } = sections.find((section) => section.title === title) ?? {};
  const chosen = [...taps].reduce<string[]>((list, tap) => toggleCapped(list, tap, cap), []);
  expect(chosen.join('')).toBe(left);
});

// Only 3 is saved, yet 毛衫 stands for 2 and 3, so both come back. The same label in the other group
// stays unchosen, because its id is 4.
test('an option is chosen by any of its categories, and saves them all', () => {
  const groups = [group('上衣', { 衬衣: [1], 毛衫: [2, 3] }), group('外套', { 毛衫: [4] })];
  const labels = savedLabels(groups, ['3']);
  expect(labels).toEqual({ 上衣: ['毛衫'], 外套: [] });
  expect(toCategories(groups, labels)).toEqual(['2', '3']);
});
