import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { ModalHost } from '@/app/layers/ModalHost';
import { rootStores } from '@/stores';
import type { Portrait } from '@/stores/customer/UserPersonaStore';
import { GuideOverlay } from './GuideOverlay';
import type { GuideKind } from './getGuidePages';

const { modalStore, userPersonaStore } = rootStores;

function showGuide(column: GuideKind) {
  const onFinishedGuide = jest.fn();
  act(() => modalStore.show(<GuideOverlay column={column} onFinishedGuide={onFinishedGuide} />));
  return onFinishedGuide;
}

const tap = (label: string) => fireEvent.press(screen.getByRole('button', { name: label }));

beforeEach(() => {
  jest.useFakeTimers();
  modalStore.hide();
  userPersonaStore.updatePortrait(null);
  render(<ModalHost />);
});

test.each<[GuideKind, number]>([
  ['defaultToteCart', 4],
  ['onboardingToteCart', 3],
  ['TaggingCustomerPhotos', 3],
  ['personalRecommend', 2],
  ['oldToteCart', 1],
  ['toteCartFreeService', 1],
  ['cloest', 1],
  ['productDetails', 1],
  ['detialsProductCodeShareGuide', 1],
])('%s closes with tap %i', (column, taps) => {
  const onFinished = showGuide(column);
  for (let page = 1; page < taps; page++) tap('继续');
  expect(onFinished).not.toHaveBeenCalled();

  tap('知道了');
  expect(modalStore.modalVisible).toBe(false);
  expect(onFinished).toHaveBeenCalledTimes(1);
});

test('an unknown guide closes the modal', () => {
  showGuide('closet' as GuideKind);
  expect(modalStore.modalVisible).toBe(false);
});

test('a guide counts as seen however it is removed, and the next starts at its first page', () => {
  const onFirstFinished = showGuide('defaultToteCart');
  tap('继续');

  const onSecondFinished = showGuide('personalRecommend');
  expect(onFirstFinished).toHaveBeenCalledTimes(1);
  tap('继续');
  expect(screen.getByRole('button', { name: '知道了' })).toBeTruthy();
  expect(onSecondFinished).not.toHaveBeenCalled();

  act(() => modalStore.hide());
  expect(onSecondFinished).toHaveBeenCalledTimes(1);
});

test('the tote-cart entry follows the persona that she had when the guide opened', () => {
  showGuide('defaultToteCart');
  act(() => userPersonaStore.updatePortrait({ id: '3' } as Portrait));
  tap('继续');
  expect(screen.getByLabelText('帮我选衣')).toBeTruthy();

  showGuide('oldToteCart');
  expect(screen.getByLabelText('专属衣橱')).toBeTruthy();
});
