/*
 * Checks the order of the groups and that a collection listed in several of them stays in just
 * one. Groups are written as a key with a letter for each collection, and results as the display
 * name with the letters kept.
 */
import { getCollectionGroups } from './getCollectionGroups';

/** One letter a collection. */
const list = (ids: string) => [...ids].map((id) => ({ id }));
const group = (key: string, ids: string) => ({ key, display_name: key, collections: list(ids) });

// biome-ignore format: one line a case
test.each<[string, string | null, [string, string][], string, string[]]>([
  ['dress code, styles, must-haves', 'ab', [['x', 'c'], ['y', 'd']], 'e', ['work ab', 'x c', 'y d', '必备单品 e']],
  ['at the same place the earlier group keeps it', 'a', [], 'ab', ['work a', '必备单品 b']],
  ['an earlier place in a later group wins', null, [['x', 'abcd']], 'ed', ['x abc', '必备单品 ed']],
  ['a group that keeps nothing goes', 'ab', [['x', 'ab'], ['y', 'c']], '', ['work ab', 'y c']],
  ['groups with one key become the first of them', null, [['x', 'ab'], ['y', 'e'], ['x', 'cd']], '', ['x acbd', 'y e']],
])('%s', (_case, dressCode, styles, mustHaves, expected) => {
  // In the third row, d is at place 3 in x but at place 1 among the must-haves, so x keeps only
  // abc. In the last row, 'ab' and 'cd' share the key x and are merged by turns into 'acbd'.
  const groups = getCollectionGroups({
    dress_code_collection: dressCode ? group('work', dressCode) : null,
    style_collection_list: styles.map(([key, ids]) => group(key, ids)),
    must_have_collection_list: list(mustHaves),
  });
  expect(groups.map(({ display_name, collections }) => `${display_name} ${collections.map(({ id }) => id).join('')}`)).toEqual(expected);
});
