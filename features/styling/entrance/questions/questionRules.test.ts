/*
 * Checks the pure rules of the questionnaire: grouping, rows of options, the range of days and the
 * weeks of a month. Results are turned into short strings, with a dot for a null place.
 */
import type { Dayjs } from 'dayjs';
import { readDate } from '@/platform/clocks';
import {
  getOptionRows,
  getSelectableDays,
  getWeeks,
  groupQuestions,
  type Option,
  type Question,
} from './questionRules';

test('questions with one text stand together, under the first of them', () => {
  const questions = [...'abab'].map((content, id) => ({ id: String(id), content }) as Question);
  expect(
    groupQuestions(questions).map(({ question, hidesText }) => [question.id, hidesText]),
  ).toEqual([
    ['0', false],
    ['2', true],
    ['1', false],
    ['3', true],
  ]);
});

// A size of 0 or null falls back on three, and no options give no rows rather than one of blanks.
test.each([
  ['abcdefg', 3, 'abc def g..'],
  ['abcd', 4, 'abcd'],
  ['abcd', 0, 'abc d..'],
  ['abcd', null, 'abc d..'],
  ['', 3, ''],
])('%j in rows of %s', (ids, option_line_size, expected) => {
  const { rows } = getOptionRows({
    option_line_size,
    mvp_options: [...ids].map((id) => ({ id }) as Option),
  });
  expect(rows.map((row) => row.map((option) => option?.id ?? '.').join('')).join(' ')).toBe(
    expected,
  );
});

// The hour doesn't count, not even a minute before midnight, and both ranges cross into a new
// year.
test.each([
  ['2026-12-26 23:59', '2026-12-27', '2027-01-05'],
  ['2026-12-31 00:00', '2027-01-01', '2027-01-10'],
])('on %s she may choose from %s to %s', (now, first, last) => {
  const days = getSelectableDays(readDate(now) as Dayjs);
  expect([days[0], days.at(-1)]).toEqual([first, last]);
});

// January 2027 begins on a Friday, so five dots come first, and the 31st opens a sixth week.
test('weeks begin on Sunday and leave out other months', () => {
  const weeks = getWeeks(readDate('2027-01-20') as Dayjs).map((week) =>
    week.map((day) => day?.date() ?? '.').join(''),
  );
  expect([weeks[0], weeks.at(-1)]).toEqual(['.....12', '31......']);
});
