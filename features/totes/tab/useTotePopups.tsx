/*
 * Registers what the tab offers unasked, for as long as the screen is mounted. The photo reward
 * and the server's popups share one gate, `mayOffer`, which is asked at the time of each offer
 * rather than once.
 */
import { useEffect } from 'react';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { ActivityPopup } from '@/common/popups/ActivityPopup';
import { useServerPopup } from '@/common/popups/useServerPopup';
import { whenWelcome } from '@/common/unasked/whenWelcome';
import { rootStores } from '@/stores';
import { openPhotoReward } from '../parts/openPhotoReward';

const DAY_MS = 24 * 3_600_000;

/** Nothing gets between a new member and her first tote. */
function mayOffer() {
  const { isSubscriber, lockedToteCount } = rootStores.currentCustomerStore;
  // Only a count of exactly 0 holds a subscriber back; a customer without a subscription passes
  // whatever the count is.
  return !isSubscriber || lockedToteCount !== 0;
}

function offerPhotoReward(navigation: AppNavigation) {
  const { currentCustomerStore: customer, modalStore } = rootStores;
  // Minus infinity lets the first offer pass, since the time elapsed is then infinite. The value
  // lives in this closure, so a remounted screen starts afresh.
  let shownAt = Number.NEGATIVE_INFINITY;

  return whenWelcome({
    kind: 'popup',
    place: 'Totes',
    // The chain ends in the incentive itself, which `open` takes as its argument; any falsy link
    // before it means there is nothing to offer.
    choose: () =>
      mayOffer() &&
      customer.inFirstMonthAndMonthlySubscriber &&
      Date.now() - shownAt >= DAY_MS &&
      customer.customerPhotoIncentiveDetail,
    open(incentive) {
      // The day counts from the opening, so a choice that never gets opened doesn't use it up.
      shownAt = Date.now();
      AnalyticsTracker.onEvent({
        id: 'photos_appearance',
        attributes: { column: '首次晒单奖励弹窗' },
      });
      const onClick = () => {
        AnalyticsTracker.onEvent({ id: 'photos_popup' });
        openPhotoReward(navigation, incentive);
      };
      modalStore.show(<ActivityPopup activityName="CustomerPhotosPopup" onClick={onClick} />);
    },
  });
}

/** What the tab offers by itself: the photo reward once a day, and the server's popups. */
export function useTotePopups(navigation: AppNavigation) {
  // What `whenWelcome` returns becomes the effect's cleanup, which ends the offer on unmount.
  useEffect(() => offerPhotoReward(navigation), [navigation]);
  useServerPopup('Totes', mayOffer);
}
