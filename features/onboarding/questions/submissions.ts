/**
 * What each step makes of her choices: the `input` of its save, and the `properties` for her
 * analytics profile. Null while a required answer is missing.
 */
import mapKeys from 'lodash/mapKeys';
import pickBy from 'lodash/pickBy';
import type { AnalyticsProperties } from '@/platform/sdk/analytics';
import type { PickerValue } from '@/stores/app/PickerConfig';
import { fromBirthdayLabels } from '../kit/birthday/birthdayLabels';
import type { UsualSizes } from '../kit/getNumberSize';
import { fromMarriageLabels } from '../kit/marriageLabels';
import type { StyleInput } from '../kit/profileService';
import type { QuestionPage, SubQuestion } from '../kit/questionDocument';
import { answerTo, isPageAnswered, type SavedAnswer, toAnswer } from '../kit/savedAnswers';

/**
 * One null stands for whichever answer is missing, so the saver needs a single test before its
 * toast.
 */
export type Submission<Input> = { input: Input; properties: AnalyticsProperties } | null;

/**
 * The single form comes from `looks` alone, for a page without a choice.
 */
export type AnswersSubmission = Submission<{ answers: SavedAnswer[] | SavedAnswer }>;

type Labels = readonly PickerValue[];

/**
 * Goes ahead of the page's own answers in `dailyDressUp`, and only once that page is answered.
 */
const FINISHED: SavedAnswer = { question_id: 1000, name: 'finished', value: 'all' };

/**
 * Drops null and undefined but keeps an empty string or a zero.
 */
const given = (properties: AnalyticsProperties) => pickBy(properties, (value) => value != null);
/**
 * Turns `{ weight: 46 }` into `{ ob_weight: 46 }`, so renaming an input field also renames its
 * analytics property.
 */
const withPrefix = (fields: object) => mapKeys(fields, (_value, name) => `ob_${name}`);

export function habit(answers: SavedAnswer[], page?: QuestionPage): AnswersSubmission {
  if (!isPageAnswered(answers, page)) return null;
  // The numbers are question ids. A question without an answer leaves no property.
  const properties = given({
    ob_shopping_feeling: answerTo(answers, 1),
    ob_expend_energy: answerTo(answers, 2),
    ob_follow_trend: answerTo(answers, 3),
  });
  return { input: { answers }, properties };
}

export function occasion(answers: SavedAnswer[], page?: QuestionPage): AnswersSubmission {
  if (!isPageAnswered(answers, page)) return null;
  // Two answers give a text such as `q1:a,q3:b`, in the order in which they were passed.
  const ob_occasion = answers.map(({ name, value }) => `${name}:${value}`).join();
  return { input: { answers }, properties: { ob_occasion } };
}

export function dailyDressUp(answers: SavedAnswer[], page?: QuestionPage): AnswersSubmission {
  if (!isPageAnswered(answers, page)) return null;
  const properties = given({ ob_makeup: answerTo(answers, 15), ob_earhole: answerTo(answers, 16) });
  return { input: { answers: [FINISHED, ...answers] }, properties };
}

/**
 * Each value becomes an answer of its own to the same question: 'a' and 'b' for question 1 give
 * two entries with the id 1. Without a question the list is empty.
 */
const toAnswers = (values: (string | null)[], question?: SubQuestion) =>
  question ? values.map((value) => toAnswer(question, value)) : [];

export function wish(values: string[], question?: SubQuestion): AnswersSubmission {
  if (values.length === 0) return null;
  return {
    input: { answers: toAnswers(values, question) },
    properties: { ob_wish: values.join() },
  };
}

export function defect(values: string[], question?: SubQuestion): AnswersSubmission {
  // Having no part to play down is a valid reply, unlike an empty wish. It is sent as one null
  // answer, with an empty `ob_defect`.
  const answers = toAnswers(values.length > 0 ? values : [null], question);
  return { input: { answers }, properties: { ob_defect: values.join() } };
}

/** The pages count from 1. An empty one sends its single answer without a list. */
export function looks(
  values: string[],
  pageNumber: number,
  question?: SubQuestion,
): AnswersSubmission {
  const answers =
    question && values.length === 0 ? toAnswer(question, null) : toAnswers(values, question);
  return { input: { answers }, properties: { [`ob_style_${pageNumber}`]: values.join() } };
}

export const bodyType = (shape?: string | null): Submission<StyleInput> =>
  shape ? { input: { shape }, properties: { ob_shape: shape } } : null;

/**
 * The bust holds two values, the band and then the cup; the others hold one.
 */
export type Measures = Record<'height' | 'weight' | 'bust', Labels>;

export function measures({ height, weight, bust }: Measures): Submission<StyleInput> {
  // Only emptiness is tested, so a bust that isn't empty must bring both its band and its cup.
  if ([height, weight, bust].some(({ length }) => length === 0)) return null;
  // Cuts off the fraction instead of rounding: 160.5 becomes 160. A wheel's text such as '75'
  // becomes a number.
  const whole = ([first]: Labels) => Math.trunc(Number(first));
  // The height stays out of this group because its property is `ob_height` while its input field
  // is `height_inches`.
  const others = { weight: whole(weight), bra_size: whole(bust), cup_size: String(bust[1]) };
  return {
    input: { height_inches: whole(height), ...others },
    properties: { ob_height: whole(height), ...withPrefix(others) },
  };
}

export function usualSizes(sizes: UsualSizes): Submission<StyleInput> {
  const input = {
    top_size: sizes.topSize,
    pant_size: sizes.pantSize,
    dress_size: sizes.dressSize,
    jean_size: sizes.jeanSize,
    skirt_size: sizes.skirtSize,
  };
  // All five sizes are required. The test is for truth, so an empty string or a zero counts as
  // missing too.
  return Object.values(input).every(Boolean) ? { input, properties: withPrefix(input) } : null;
}

/** What both steps about her person ask. */
export type Details = Record<'occupation' | 'marriage' | 'city', Labels>;

/** The city isn't part of the input: it goes into her shipping address. */
function personalDetails(details: Details, own: StyleInput): Submission<StyleInput> {
  if (Object.values(details).some(({ length }) => length === 0)) return null;
  // The wheel gives the province first: 北京 and 北京市 become `ob_state` and `ob_city`.
  const [ob_state, ob_city] = details.city;
  const input = {
    ...own,
    occupation: details.occupation.join(),
    ...fromMarriageLabels(details.marriage),
  };
  // Her birthday isn't among the properties. `basicInfo` brings no age range, so `given` removes
  // that key for it.
  const properties = given({
    ob_age_range: input.age_range,
    ob_marital_status: input.marital_status,
    ob_occupation: input.occupation,
    ob_city,
    ob_state,
  });
  return { input, properties };
}

/**
 * The nickname is only a condition here; it isn't part of what is returned.
 */
export const basicInfo = (details: Details, nickname: string, birthday: Labels) =>
  nickname && birthday.length > 0
    ? personalDetails(details, { birthday: fromBirthdayLabels(birthday) })
    : null;

export const personalInformation = (details: Details, age?: string | null) =>
  age ? personalDetails(details, { age_range: age }) : null;
