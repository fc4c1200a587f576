import type { Dayjs } from 'dayjs';
import chunk from 'lodash/chunk';
import range from 'lodash/range';
import uniq from 'lodash/uniq';
import type { RecommendService } from '@/stores/catalogue/RecommendServiceStore';
import type { Member } from '@/stores/records';

export type QuestionPage = Member<RecommendService, 'mvp_question_pages'>;
export type Question = Member<QuestionPage, 'mvp_questions'>;
export type Option = Member<Question, 'mvp_options'>;

export const DAY_FORMAT = 'YYYY-MM-DD';
export const MOST_PHOTOS = 3;
const LARGE_LINE_SIZE = 3;
const DAYS_AHEAD = 10;

/** Questions with the same text stand together, and only the first of them shows it. */
export const groupQuestions = (questions: readonly Question[]) =>
  uniq(questions.map(({ content }) => content)).flatMap((text) =>
    questions
      .filter(({ content }) => content === text)
      .map((question, place) => ({ question, hidesText: place > 0 })),
  );

/** Rows of equal length: the last is filled up with nulls. */
export function getOptionRows({
  mvp_options,
  option_line_size,
}: Pick<Question, 'mvp_options' | 'option_line_size'>) {
  const size = option_line_size && option_line_size > 0 ? option_line_size : LARGE_LINE_SIZE;
  const rows = chunk(mvp_options, size).map((row) =>
    range(size).map((place) => row[place] ?? null),
  );
  return { rows, isLarge: size === LARGE_LINE_SIZE };
}

/** From tomorrow on: the stylist needs a day at least. */
export const getSelectableDays = (today: Dayjs) =>
  range(1, DAYS_AHEAD + 1).map((days) => today.add(days, 'day').format(DAY_FORMAT));

/** Weeks from Sunday, with null for the days of other months. */
export function getWeeks(month: Dayjs): (Dayjs | null)[][] {
  const first = month.startOf('month');
  const length = first.daysInMonth();
  const places = Math.ceil((first.day() + length) / 7) * 7;
  const days = range(-first.day(), places - first.day()).map((offset) =>
    offset >= 0 && offset < length ? first.add(offset, 'day') : null,
  );
  return chunk(days, 7);
}
