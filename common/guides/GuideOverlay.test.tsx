/*
 * Mounts a view for each target that the guides name, beside a ModalHost, then shows an overlay
 * through the shared modalStore and taps through it by button label. The screen must be rendered
 * before the guide is shown, because the overlay picks its steps once, as it mounts, from the
 * targets registered by then. The store outlives a test, so it is emptied before each one.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { ModalHost } from '@/app/layers/ModalHost';
import { rootStores } from '@/stores';
import { GUIDES, type GuideKind, type GuideStep } from './GUIDES';
import { GuideOverlay } from './GuideOverlay';
import { type GuideTarget, guideTarget } from './guideTargets';

const { modalStore } = rootStores;

function showGuide(column: GuideKind) {
  const onFinishedGuide = jest.fn();
  act(() => modalStore.show(<GuideOverlay column={column} onFinishedGuide={onFinishedGuide} />));
  return onFinishedGuide;
}

/** A screen on which everything stands that a guide may point at. */
function renderScreen(without?: GuideTarget) {
  const steps = Object.values<readonly GuideStep[]>(GUIDES).flat();
  // Several steps may share a target, and the names serve as React keys, so duplicates have to go.
  const names = new Set(steps.flatMap(({ targets }) => targets));
  render(
    <>
      {[...names].map((name) => name !== without && <View key={name} {...guideTarget(name)} />)}
      <ModalHost />
    </>,
  );
}

const tap = (label: string) => fireEvent.press(screen.getByRole('button', { name: label }));

beforeEach(() => {
  jest.useFakeTimers();
  modalStore.hide();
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
  renderScreen();
  const onFinished = showGuide(column);
  // Stops one tap short of the end: with 4 taps it presses 继续 three times, with 1 not at all.
  for (let page = 1; page < taps; page++) tap('继续');
  expect(onFinished).not.toHaveBeenCalled();

  tap('知道了');
  expect(modalStore.modalVisible).toBe(false);
  expect(onFinished).toHaveBeenCalledTimes(1);
});

// With all targets present this guide takes three taps. One target is left out here, so its step
// is dropped and two taps are enough.
test('what is not on the screen is not explained', () => {
  renderScreen('next tagged photo');
  showGuide('TaggingCustomerPhotos');
  tap('继续');
  tap('知道了');
  expect(modalStore.modalVisible).toBe(false);
});

test('an unknown guide closes the modal', () => {
  renderScreen();
  // The cast gets a name past the type checker that has no entry in GUIDES. No steps result, and
  // the overlay closes itself.
  showGuide('closet' as GuideKind);
  expect(modalStore.modalVisible).toBe(false);
});

test('a guide counts as seen however it is removed, and the next starts at its first page', () => {
  renderScreen();
  const onFirstFinished = showGuide('defaultToteCart');
  tap('继续');

  const onSecondFinished = showGuide('personalRecommend');
  expect(onFirstFinished).toHaveBeenCalledTimes(1);
  // Had the page index carried over from the first guide, this one would open on its last page,
  // and no 继续 button would be found.
  tap('继续');
  expect(screen.getByRole('button', { name: '知道了' })).toBeTruthy();
  expect(onSecondFinished).not.toHaveBeenCalled();

  act(() => modalStore.hide());
  expect(onSecondFinished).toHaveBeenCalledTimes(1);
});
