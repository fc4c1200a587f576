/*
 * Checks the grouping of entries by first letter and the offsets computed from the groups, both as
 * plain functions without drawing a list.
 */
import { type AlphabetEntry, groupByLetter, layOutCells } from './letterGroups';

// biome-ignore format: one line a case
test.each<[string, AlphabetEntry[], [letter: string, places: number[]][]]>([
  ['either case, in the order given', [{ slug: 'ax' }, { slug: 'b' }, { slug: 'Aa' }], [['A', [0, 2]], ['B', [1]]]],
  ['digits, letters, other scripts', [{ slug: '素然' }, { slug: 'z' }, { slug: '3ce' }], [['3', [2]], ['Z', [1]], ['素', [0]]]],
  ['pinyin only without a slug', [{ slug: '', pinyin: 'beijing' }, { slug: 'c', pinyin: 'a' }], [['B', [0]], ['C', [1]]]],
  ['neither of them', [{ slug: '3' }, { slug: null }, { pinyin: '' }], [['#', [1, 2]], ['3', [0]]]],
])('grouping: %s', (_case, entries, expected) => {
  // Entries are compared by their places in the input, which shows the order within a group as
  // well as that of the groups.
  const groups = groupByLetter(entries);
  expect(groups.map(({ key, data }) => [key, data.map((entry) => entries.indexOf(entry))])).toEqual(expected);
});

test('a letter lies below the list header and all the groups before it', () => {
  const groups = groupByLetter([{ slug: 'a' }, { slug: 'a' }, { slug: 'b' }]);
  // The first row starts at 356 + 60 = 416 and takes 2 * 50, so its empty footer and the next
  // letter both lie at 516.
  const cells = layOutCells(groups, 50, 356);
  expect(cells.map(({ offset }) => offset)).toEqual([356, 416, 516, 516, 576, 626]);
  expect(cells.map(({ length }) => length)).toEqual([60, 100, 0, 60, 50, 0]);
});
