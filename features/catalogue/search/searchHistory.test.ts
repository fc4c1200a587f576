/*
 * Checks withKeyword for order, exact matching and the limit of 20 entries, with one table row for
 * each case.
 */
import { withKeyword } from './searchHistory';

/**
 * 词0 is the newest and 词19 the oldest, as new entries go in front.
 */
const full = Array.from({ length: 20 }, (_, place) => `词${place}`);

test.each([
  [
    'a repeated keyword moves to the front',
    ['衬衫', '风衣', '长裙'],
    '风衣',
    ['风衣', '衬衫', '长裙'],
  ],
  ['case and spaces make a difference', ['t恤', 'T恤 '], 'T恤', ['T恤', 't恤', 'T恤 ']],
  ['the 21st pushes the oldest out', full, '风衣', ['风衣', ...full.slice(0, 19)]],
  ['a repeated one pushes nothing out', full, '词1', ['词1', '词0', ...full.slice(2)]],
])('search history: %s', (_name, history, keyword, expected) => {
  expect(withKeyword(history, keyword)).toEqual(expected);
});
