/*
 * Pins how `parseQueryString` treats embedded links, repeated keys, keys without "=" and encoded
 * text.
 */
import { parseQueryString } from './parseQueryString';

test.each([
  ['/a?x=1&url=https://b.test/c?d=2&y=3', { x: '1', url: 'https://b.test/c?d=2', y: '3' }],
  ['/a?share_url=/b?url=/c', { share_url: '/b?' }],
  ['x=1&x=2', { x: '2' }],
  ['/a?x=1=2&flag&y=%E8%A1%A3', { x: '1', flag: undefined, y: '%E8%A1%A3' }],
  ['/a?', {}],
])('%s', (text, query) => {
  // Strict equality tells a key that holds undefined, like `flag`, from an absent one.
  expect(parseQueryString(text)).toStrictEqual(query);
});
