import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { useServerPopup } from '@/common/popups/useServerPopup';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { useDeviceEvent } from '@/common/useDeviceEvent';
import { useLatest } from '@/common/useLatest';
import type { Feed } from '../feed/Feed';
import { HomeTab } from './HomeTab';

/** Tells the tab of all that concerns it as a whole. */
export function useHomeTab(navigation: AppNavigation, feed: Feed): void {
  const screen = useLatest({ navigation, reloadFeed: feed.reload, showPopup: useServerPopup() });
  const [tab] = useState(() => new HomeTab(() => screen.current));

  useEffect(() => tab.start(), [tab]);
  useFocusEffect(useCallback(() => tab.onFocus(), [tab]));
  useSignInChange(tab);
  useDeviceEvent(APP_EVENTS.refreshHomePage, tab.reloadWithOffers);
  useDeviceEvent(APP_EVENTS.refreshHomeData, tab.reload);
  useDeviceEvent(APP_EVENTS.OnUpdateCustomerPortrait, tab.onNewPortrait);
}
