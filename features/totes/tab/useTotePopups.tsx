import { useRef } from 'react';
import { AnalyticsTracker } from '@/common/analytics/AnalyticsTracker';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { ActivityPopup } from '@/common/popups/ActivityPopup';
import { useServerPopup } from '@/common/popups/useServerPopup';
import { rootStores } from '@/stores';
import { openPhotoReward } from '../parts/openPhotoReward';

const DAY_MS = 24 * 3_600_000;

/** What the tab offers when it comes to the front: the photo reward once a day, and the server's popup. */
export function useTotePopups(navigation: AppNavigation) {
  const { currentCustomerStore: customer, modalStore } = rootStores;
  const showServerPopup = useServerPopup();
  const rewardShownAt = useRef(Number.NEGATIVE_INFINITY);

  function showPhotoReward() {
    const incentive = customer.customerPhotoIncentiveDetail;
    if (!incentive || !customer.inFirstMonthAndMonthlySubscriber || modalStore.modalVisible) return;
    if (Date.now() - rewardShownAt.current < DAY_MS) return;

    rewardShownAt.current = Date.now();
    AnalyticsTracker.onEvent({
      id: 'photos_appearance',
      attributes: { column: '首次晒单奖励弹窗' },
    });
    const onClick = () => {
      AnalyticsTracker.onEvent({ id: 'photos_popup' });
      openPhotoReward(navigation, incentive);
    };
    modalStore.show(<ActivityPopup activityName="CustomerPhotosPopup" onClick={onClick} />);
  }

  return () => {
    // Nothing gets between a new member and her first tote.
    if (customer.isSubscriber && customer.lockedToteCount === 0) return;
    showPhotoReward();
    showServerPopup();
  };
}
