/*
 * Pins down which spellings of a date are read, that unreadable or missing ones give an empty
 * text, and that a zone in the text is respected.
 */
import { formatDate, readDate } from './dates';

test.each([
  ['2024-03-15', '2024.03.15 00:00'],
  ['2024/3/5 9:30', '2024.03.05 09:30'],
  [new Date(2024, 2, 15, 8).getTime(), '2024.03.15 08:00'],
  ['N/A', ''],
  ['March 15', ''],
  ['', ''],
  [null, ''],
  [undefined, ''],
])('%j reads %j', (value, text) => {
  expect(formatDate(value, 'YYYY.MM.DD HH:mm')).toBe(text);
});

test.each(['2024-03-15T04:00:00.000Z', '2024-03-15T12:00:00+08:00', '2024/03/15 12:00:00 +0800'])(
  '%s keeps its zone',
  (text) => {
    // Compared in UTC, so the machine's own zone doesn't matter: 12:00 at +08:00 is 04:00Z.
    expect(readDate(text)?.toISOString()).toBe('2024-03-15T04:00:00.000Z');
  },
);
