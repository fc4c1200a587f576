import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { QNetwork } from '@/api/gateway';
import { pushWechatSubscribeMessage } from '../advisor/pushWechatSubscribeMessage';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import type { AppNavigation } from '../navigation/AppNavigation';
import { AdvisorBanner, type AdvisorBannerHandle } from './AdvisorBanner';

jest.mock('@/api/gateway', () => ({ QNetwork: jest.fn() }));
jest.mock('../advisor/pushWechatSubscribeMessage', () => ({
  pushWechatSubscribeMessage: jest.fn(),
}));
jest.mock('../analytics/AnalyticsTracker', () => ({
  AnalyticsTracker: { onEvent: jest.fn() },
}));

function answer(banners: object[]) {
  const onSuccess = jest.mocked(QNetwork).mock.lastCall?.[2];
  act(() => onSuccess?.({ data: { banner_group: { banners } }, idCounter: 1 }));
}

test('it shows while its group has a picture, and is reported once', () => {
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

  answer([{ image_url: 'https://example.com/advisor.png' }]);
  fireEvent.press(screen.getByLabelText('关闭时尚顾问'));
  expect(onClose).toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('添加时尚顾问'));
  expect(jest.mocked(pushWechatSubscribeMessage).mock.calls).toEqual([
    [navigation, true, 'faq_page'],
  ]);

  ref.current?.refresh();
  expect(QNetwork).toHaveBeenCalledTimes(2);
  answer([]);
  expect(screen.toJSON()).toBeNull();
  expect(AnalyticsTracker.onEvent).toHaveBeenCalledTimes(1);
});
