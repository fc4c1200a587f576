/*
 * Follows one save across both preference pages against a fake service. A like and a dislike are
 * changed, the first request succeeds and the second fails, and the next save must repeat only the
 * failed one. Once that succeeds too, a further press must send nothing.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { rootStores } from '@/stores';
import { fakeService, settle } from '@/testing/fakeService';
import { PreferencesForm } from './PreferencesForm';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

/**
 * The question document is JSON text inside the answer. Its question7 has no pages, so no clothing
 * groups appear and only the three fixed sections are left.
 */
const questions = {
  subscriber_onboarding_questions: JSON.stringify({ question_keys: ['question7'], question7: {} }),
  me: { customer_onboarding_attributes: [] },
};
const saved = { accessory_categories: ['rings'], clothing_colors: ['red'], prints: [] };

const LIKES = 'createCustomerAttributePreferences';
const DISLIKES = 'UpdateCustomerProductFilter';

test('one save sends what she has changed on both pages, and then what has failed', async () => {
  const service = fakeService();
  rootStores.currentCustomerStore.id = '5';
  render(<PreferencesForm index={0} />);
  await act(settle);
  const [first, second] = service.requests;
  const isFirst = String(first?.body).includes('subscriber_onboarding_questions');
  const [question, lists] = isFirst ? [first, second] : [second, first];
  await act(async () => question?.answer({ data: questions }));
  expect(screen.queryByText('紫色')).toBeNull();
  await act(async () => lists?.answer({ data: { me: { customer_product_filters: saved } } }));

  // Returning settle makes act wait until the updates and requests that follow the press are
  // through.
  const tap = (text: string) =>
    act(() => {
      fireEvent.press(screen.getByText(text));
      return settle();
    });
  await tap('修身裙');
  screen.rerender(<PreferencesForm index={1} />);
  await tap('紫色');
  await tap('保存');
  // The parts are saved one after another, so the dislikes are sent only after this answer has
  // come.
  await act(() => service.answer(LIKES, { CreateCustomerAttributePreferences: { errors: null } }));
  await act(() => service.fail(DISLIKES));
  await tap('保存');
  // Two saves were pressed, but the likes went out once, because their success made them the saved
  // state.
  expect(service.sent(LIKES).map(({ variables }) => variables)).toEqual([
    { input: { preferences: ['Sheath Dresses (dresses)'] } },
  ]);
  // The whole set is expected both times, with the untouched rings and prints, since a save
  // replaces everything.
  const colours = { ...saved, clothing_colors: ['red', 'purple'] };
  expect(service.sent(DISLIKES).map(({ variables }) => variables)).toMatchObject([
    { input: { filters: colours } },
    { input: { filters: colours } },
  ]);

  // With nothing left to save the button is disabled, so the count stays at two.
  await act(() => service.answer(DISLIKES, { UpdateCustomerProductFilters: { errors: null } }));
  await tap('保存');
  expect(service.sent(DISLIKES)).toHaveLength(2);
});
