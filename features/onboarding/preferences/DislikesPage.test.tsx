/*
 * Expects the purple option to appear only after both the question and the saved lists are
 * answered, and a save to send those lists with purple added.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { rootStores } from '@/stores';
import { fakeService, settle } from '@/testing/fakeService';
import { DislikesPage } from './DislikesPage';

jest.mock(
  'react-native-safe-area-context',
  () => require('react-native-safe-area-context/jest/mock').default,
);

const questions = {
  subscriber_onboarding_questions: JSON.stringify({ question_keys: ['question7'], question7: {} }),
  me: { customer_onboarding_attributes: [] },
};
/**
 * The rings and the empty prints must come back unchanged, while purple has to follow red.
 */
const saved = { accessory_categories: ['rings'], clothing_colors: ['red'], prints: [] };

test('she begins with all that she has saved, and a save keeps it', async () => {
  const service = fakeService();
  rootStores.currentCustomerStore.id = '5';
  render(<DislikesPage />);
  await act(settle);
  const [first, second] = service.requests;
  // The two requests may come in either order, so the question is recognised by the field that its
  // body names.
  const isFirst = String(first?.body).includes('subscriber_onboarding_questions');
  const [question, lists] = isFirst ? [first, second] : [second, first];
  await act(async () => question?.answer({ data: questions }));
  expect(screen.queryByText('紫色')).toBeNull();

  await act(async () => lists?.answer({ data: { me: { customer_product_filters: saved } } }));
  fireEvent.press(screen.getByText('紫色'));
  fireEvent.press(screen.getByText('保存'));
  await act(settle);
  expect(service.sent('UpdateCustomerProductFilter')[0]?.variables).toMatchObject({
    input: { filters: { ...saved, clothing_colors: ['red', 'purple'] } },
  });
});
