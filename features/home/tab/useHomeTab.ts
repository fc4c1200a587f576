/*
 * Makes one HomeTab for each mount and connects it to focus, sign-in, server popups and events.
 * The tab outlives single renders, so it reads navigation and feed through a getter.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useEvent } from '@/common/events/useEvent';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { useServerPopup } from '@/common/popups/useServerPopup';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { useLatest } from '@/platform/useLatest';
import type { Feed } from '../feed/Feed';
import { HomeTab } from './HomeTab';

/** Tells the tab of all that concerns it as a whole. */
export function useHomeTab(navigation: ScreenProps<'Home'>['navigation'], feed: Feed): void {
  const screen = useLatest({ navigation, feed });
  const [tab] = useState(() => new HomeTab(() => screen.current));

  useEffect(() => tab.start(), [tab]);
  // The callback must stay the same between renders: a new one would run the focus effect again
  // while the screen is in focus.
  useFocusEffect(useCallback(() => tab.onFocus(), [tab]));
  useServerPopup('Home');
  useSignInChange(tab);
  useEvent('planBought', ({ isNewMember }) => isNewMember && tab.reloadWithOffers());
  // The method is passed without its object, so it has to work without a `this` from the caller.
  useEvent('recallGiftRedeemed', tab.reloadWithOffers);
  useEvent('customerChanged', tab.reload);
  useEvent('portraitChanged', tab.reload);
  useEvent('featuredPostsChanged', tab.reload);
}
