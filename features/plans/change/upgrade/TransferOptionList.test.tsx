import { fireEvent, render, screen } from '@testing-library/react-native';
import type { MigrateOption } from './MigrateOption';
import { TransferOptionList } from './TransferOptionList';

const askOptions = () =>
  [31, 32].map(
    (id) => ({ target_subscription_type_id: id, title: `套餐${id}` }) as unknown as MigrateOption,
  );

test('the plan that she has chosen stays so when the options are asked for again', () => {
  const onMigrate = jest.fn();
  const draw = () => (
    <TransferOptionList options={askOptions()} onMigrate={onMigrate} onAskService={jest.fn()} />
  );
  const { rerender } = render(draw());
  fireEvent.press(screen.getByText('套餐32'));
  rerender(draw());
  expect(screen.getByRole('radio', { checked: true })).toHaveTextContent(/套餐32/);
  fireEvent.press(screen.getByText('立即升级'));
  expect(onMigrate.mock.lastCall[0]).toMatchObject({ target_subscription_type_id: 32 });
});
