/*
 * Covers the rules for choosing styles and the saving of a choice. The first table runs
 * `toggleOption` on selections written as strings of one-character ids. The second sends a save
 * through a fake network, answers it in different ways, and then checks the request, the stores,
 * the callback and the toast. Both rely on order, since a selection lists its oldest option first.
 */
import { Sender } from '@/common/requests/Sender';
import { rootStores } from '@/stores';
import { fakeService } from '@/testing/fakeService';
import { getSavedOptions } from './getSavedOptions';
import { saveFavoriteStyles } from './saveFavoriteStyles';
import { toggleOption } from './toggleOption';

const { currentCustomerStore: customer, userPersonaStore: persona } = rootStores;

/** One sign an option. */
const option = (id: string) => ({ id, content: id === '?' ? '我不确定' : `风格${id}` });
/**
 * '12' becomes the options 1 and 2, in that order; `idsOf` turns them back into '12'.
 */
const options = (ids: string) => [...ids].map(option);
const idsOf = (chosen: { id: string }[]) => chosen.map(({ id }) => id).join('');

// The columns are the case, the selection before, the tapped id, the limit and the selection
// after.
test.each([
  ['a choice follows the earlier ones', '2', '1', 2, '21'],
  ['a second tap takes it back', '12', '1', 2, '2'],
  ['one too many drops the oldest', '12', '3', 2, '23'],
  ['a saved selection that is too long loses only its oldest', '123', '4', 2, '234'],
  ['"unsure" replaces two styles', '12', '?', 2, '?'],
  ['a style replaces "unsure"', '?', '1', 2, '1'],
  ['with room for three, "unsure" drops only the oldest', '12', '?', 3, '2?'],
])('%s', (_case, before, tapped, maxCount, after) => {
  expect(idsOf(toggleOption(options(before), option(tapped), maxCount))).toBe(after);
});

describe('saving', () => {
  // An answer to another question, which has to survive the saving of the styles.
  const AGE = { portrait_question_id: 2, portrait_option_id: 20 };
  const record = {
    portrait: { id: '4', name: '甜美浪漫' },
    customer_portrait_styles: [{ portrait_option_id: 4 }, { portrait_option_id: 1 }],
  };

  // biome-ignore format: one line a case
  test.each<[string, string | null, object | null, string, string, object | null]>([
    ['accepted', '5', { customer: record, errors: [] }, '41', '4', { isNewPortrait: true }],
    ['accepted with the same portrait', '5', { customer: { ...record, portrait: { id: '3' } } }, '41', '3', { isNewPortrait: false }],
    ['refused', '5', { customer: record, errors: ['不行'] }, '32', '3', null],
    ['answered without her record', '5', { customer: null, errors: [] }, '32', '3', null],
    ['not answered at all', '5', null, '32', '3', null],
    ["a visitor's stay on the device", null, { customer: null }, '41', '3', { isNewPortrait: false }],
  ])('%s', async (_case, id, result, styles, portraitId, told) => {
    const network = fakeService();
    const onAnswer = jest.fn();
    rootStores.appStore.toastMessage = null;
    // A null id makes her a visitor, whose styles are read from the device answers instead of the
    // customer record.
    customer.id = id;
    persona.updatePortrait({ id: '3', name: '优雅通勤', experiments: null });
    // 99 is not among the options 1 to 4, so `getSavedOptions` passes over it and an unchanged
    // store reads as '32'.
    persona.updateCustomerPortraitStyles([3, 99, 2].map((portrait_option_id) => ({ portrait_option_id })));
    persona.updatePortraitAnswers({ userAge: AGE });

    saveFavoriteStyles(new Sender(), { id: '1' }, options('41'), { onAnswer });
    const request = await network.request();
    await request.answer({ data: { CreatePortraitResults: result } });

    // In the order of choice, 4 before 1, which both the request and the device must keep.
    const answers = [4, 1].map((portrait_option_id) => ({ portrait_question_id: 1, portrait_option_id }));
    expect(JSON.parse(String(request.body)).variables).toEqual({ input: { answers } });
    expect(idsOf(getSavedOptions(options('1234')))).toBe(styles);
    expect(persona.portrait?.id).toBe(portraitId);
    // A signed-in customer's styles stay out of the device answers; a visitor's are added after
    // her age.
    expect(persona.reportAnswers).toEqual(id ? [AGE] : [AGE, ...answers]);
    expect(onAnswer.mock.calls).toEqual(told ? [[told]] : []);
    // Each case ends in either the callback or a toast, not both and not neither.
    expect(!!rootStores.appStore.toastMessage).toBe(!told);
  });
});
