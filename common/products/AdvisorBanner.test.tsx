/*
 * Takes one AdvisorBanner from nothing, through a picture that can be pressed or closed, back to
 * nothing. The fake service leaves each request open until the test answers it, and the spy on
 * track collects the events for the comparison at the end.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { analytics } from '@/platform/sdk/analytics';
import { fakeService } from '@/testing/fakeService';
import type { AppNavigation } from '../navigation/AppNavigation';
import { AdvisorBanner, type AdvisorBannerHandle } from './AdvisorBanner';

jest.useFakeTimers();

test('it shows while its group has a picture, and is reported once', async () => {
  const service = fakeService();
  const track = jest.spyOn(analytics, 'track');
  // Waits for a request and answers it inside act, so the new state has been drawn when the
  // promise resolves.
  const answer = (banners: object[]) =>
    act(async () => (await service.request()).answer({ data: { banner_group: { banners } } }));

  const navigation = {} as AppNavigation;
  const ref = createRef<AdvisorBannerHandle>();
  const onClose = jest.fn();
  render(
    <AdvisorBanner
      {...{ ref, navigation, onClose }}
      bannerType="list"
      channel="faq_page"
      hasStatisticsEvent
    />,
  );
  expect(screen.toJSON()).toBeNull();
  await answer([{ image_url: 'https://example.com/advisor.png' }]);
  fireEvent.press(screen.getByLabelText('关闭时尚顾问'));
  expect(onClose).toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('添加时尚顾问'));

  // This asks the service again but doesn't mount the banner again, so the list of events below
  // still holds a single viewable event.
  ref.current?.refresh();
  await answer([]);
  expect(screen.toJSON()).toBeNull();
  expect(track.mock.calls).toEqual([
    ['advisor_button_viewable', { channel: 'faq_page' }],
    ['advisor_button_click', { channel: 'faq_page' }],
  ]);
});
