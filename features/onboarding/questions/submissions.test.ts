/*
 * Checks the builders of submissions and the helpers for saved answers and ruled-out garments as
 * plain functions, without drawing a step. Two tables share the fixtures below: one leaves out a
 * required answer per row and expects null, the other compares the whole `input` and `properties`.
 */
import { answersOfPage, withOption } from '../kit/savedAnswers';
import { preselect, toggleTile } from './steps/neverWorn';
import * as steps from './submissions';

/**
 * The `value` of a question becomes the `name` of its answer, so `answer(1, 'a')` is what ticking
 * 'a' in `question(1)` must give.
 */
const question = (question_id: number) => ({ question_id, value: `q${question_id}` });
const page = (...ids: number[]) => ({ sub_questions: ids.map(question) });
const answer = (question_id: number, value: string | null) => ({
  question_id,
  name: `q${question_id}`,
  value,
});

/**
 * The ids 1 and 3 leave a gap at 2, which shows that an unanswered question adds no property.
 */
const [A, B] = [answer(1, 'a'), answer(3, 'b')];
const DETAILS = { occupation: ['学生'], marriage: ['已婚已育'], city: ['北京', '北京市'] };
const DETAIL_FIELDS = { occupation: '学生', mom: true, marital_status: 'married' };
const DETAIL_PROPERTIES = {
  ob_occupation: '学生',
  ob_marital_status: 'married',
  ob_state: '北京',
  ob_city: '北京市',
};
const BIRTHDAY = ['1990年', '5月', '3日'];
/**
 * The half and the text '75' are there on purpose: they must arrive as the whole numbers 160 and
 * 75.
 */
const MEASURES = { height: [160.5], weight: [46], bust: ['75', 'B'] };
const SIZES = { topSize: 'Small', pantSize: 8, jeanSize: 26, dressSize: 6, skirtSize: 4 };

test.each([
  ['a habit', steps.habit([A], page(1, 3))],
  ['an occasion', steps.occasion([A], page(1, 3))],
  ['a last question', steps.dailyDressUp([answer(15, 'a')], page(15, 16))],
  ['a wish', steps.wish([], question(4))],
  ['her shape', steps.bodyType(null)],
  ['her bust', steps.measures({ ...MEASURES, bust: [] })],
  ['a size', steps.usualSizes({ ...SIZES, jeanSize: undefined })],
  ['her nickname', steps.basicInfo(DETAILS, '', BIRTHDAY)],
  ['her birthday', steps.basicInfo(DETAILS, '小满', [])],
  ['her city', steps.basicInfo({ ...DETAILS, city: [] }, '小满', BIRTHDAY)],
  ['her age', steps.personalInformation(DETAILS, null)],
])('nothing is sent without %s', (_name, submission) => {
  expect(submission).toBeNull();
});

// biome-ignore format: a table
test.each([
  ['habits', steps.habit([B, A], page(1, 3)), { answers: [B, A] }, { ob_shopping_feeling: 'a', ob_follow_trend: 'b' }],
  ['occasions', steps.occasion([A, B], page(1, 3)), { answers: [A, B] }, { ob_occasion: 'q1:a,q3:b' }],
  ['the last step', steps.dailyDressUp([answer(15, 'a')], page(15)),
    { answers: [{ question_id: 1000, name: 'finished', value: 'all' }, answer(15, 'a')] }, { ob_makeup: 'a' }],
  ['wishes', steps.wish(['a', 'b'], question(1)), { answers: [A, answer(1, 'b')] }, { ob_wish: 'a,b' }],
  ['a part to play down', steps.defect(['a'], question(1)), { answers: [A] }, { ob_defect: 'a' }],
  ['no part', steps.defect([], question(1)), { answers: [answer(1, null)] }, { ob_defect: '' }],
  ['a look', steps.looks(['a'], 3, question(1)), { answers: [A] }, { ob_style_3: 'a' }],
  ['no look', steps.looks([], 1, question(1)), { answers: answer(1, null) }, { ob_style_1: '' }],
  ['her shape', steps.bodyType('Pear'), { shape: 'Pear' }, { ob_shape: 'Pear' }],
  ['measures', steps.measures(MEASURES), { height_inches: 160, weight: 46, bra_size: 75, cup_size: 'B' },
    { ob_height: 160, ob_weight: 46, ob_bra_size: 75, ob_cup_size: 'B' }],
  ['sizes', steps.usualSizes(SIZES), { top_size: 'Small', pant_size: 8, jean_size: 26, dress_size: 6, skirt_size: 4 },
    { ob_top_size: 'Small', ob_pant_size: 8, ob_jean_size: 26, ob_dress_size: 6, ob_skirt_size: 4 }],
  ['a member', steps.basicInfo(DETAILS, '小满', BIRTHDAY), { ...DETAIL_FIELDS, birthday: '1990-05-03T00:00:00.000Z' }, DETAIL_PROPERTIES],
  ['anybody else', steps.personalInformation(DETAILS, '25-30岁'), { ...DETAIL_FIELDS, age_range: '25-30岁' },
    { ...DETAIL_PROPERTIES, ob_age_range: '25-30岁' }],
])('what is sent for %s', (_name, submission, input, properties) => {
  // The strict comparison also fails on a key that holds undefined, so a missing answer must leave
  // no key behind.
  expect(submission).toStrictEqual({ input, properties });
});

test('a page starts from its own real answers, and a new option takes the place of the old', () => {
  // Question 2 has only a null answer and question 9 isn't on the page, so A and B remain. The new
  // option then takes the place of A at the front.
  const answers = answersOfPage([A, answer(2, null), B, answer(9, 'c')], page(1, 2, 3));
  expect(withOption(answers, question(1), 'z')).toEqual([answer(1, 'z'), B]);
});

describe('what she never wears', () => {
  const tiles = [1, 2, 3, 4].map((id) => ({ tips: `t${id}`, value: [id, id * 10] }));

  test.each([
    ['上衣', 't2,t3,t4'],
    ['外套', 't3,t4'],
    ['下装', 't1,t2,t3,t4'],
  ])('four taps in %s leave %s', (tips, left) => {
    const group = { ...question(1), tips };
    // The caps are 3 for 上衣 and 2 for 外套, so the fourth tap drops t1 in the first, and the third
    // and fourth drop t1 and t2 in the second. 下装 has no cap and keeps all four.
    const chosen = tiles.reduce((held, tile) => toggleTile(held, group, tile), preselect([], []));
    expect(chosen.map(({ label }) => label).join()).toBe(left);
  });

  test('a saved tile holds only its saved categories, until a tap frees it', () => {
    const group = { ...question(1), buttons: tiles };
    // The first tile covers 1 and 10, of which only 10 is saved. No tile covers 99, so it
    // vanishes.
    const chosen = preselect([group], ['10', '99']);
    expect(chosen).toEqual([{ label: 't1', categories: ['10'] }]);
    // The tap finds the entry by its label, so it goes although it holds fewer categories than the
    // tile.
    expect(toggleTile(chosen, group, { tips: 't1', value: [1, 10] })).toEqual([]);
  });
});
