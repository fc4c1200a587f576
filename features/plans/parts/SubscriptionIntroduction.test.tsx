/*
 * Checks two rules through what is drawn: the carousel needs exactly twelve arrivals, and a
 * banner's height follows from its picture's measures.
 */
import { render, screen } from '@testing-library/react-native';
import { useAnswer } from '@/common/useAnswer';
import { PlansBanner } from './PlansBanner';
import { SubscriptionIntroduction } from './SubscriptionIntroduction';

jest.mock('@/common/useAnswer');
// The components are rendered outside a navigator, where the real hook would throw.
jest.mock('@react-navigation/native', () => ({ useFocusEffect() {} }));

test.each([
  [11, 0],
  [12, 12],
  [13, 0],
])('of %d new arrivals it shows %d', (count, shown) => {
  const product = { title: '衬衫', brand: { name: '青芜' } };
  // The first item carries its product on a customer's photo and the others directly, so finding
  // all 12 titles proves that both forms are read.
  const items = [
    { customer_photo: { products: [{ product }] } },
    ...Array(count - 1).fill({ product }),
  ];
  jest.mocked(useAnswer).mockReturnValue({ current_active_new_hybrid: { items } });
  render(<SubscriptionIntroduction />);
  // The `queryAll` form gives an empty list when nothing matches, where `getAll` would throw in
  // the rows that expect 0.
  expect(screen.queryAllByText('青芜 衬衫')).toHaveLength(shown);
});

test.each([
  [690, 690],
  [null, 0],
])("a plan's picture %s pixels wide is %d high", (image_width, height) => {
  render(
    <PlansBanner
      currentPlan={{ operation_plan: { image_url: '/a', image_width, image_height: 690 } }}
    />,
  );
  // The test window is twice as wide as the design.
  expect(screen.getByTestId('plans-banner')).toHaveStyle({ height });
});
