/*
 * Shows an advisor banner beside a product list once its page number passes two. Closing it hides
 * it for as long as this component stays mounted, and signing in or out refreshes it.
 */
import { observer } from 'mobx-react';
import { type ComponentRef, useRef, useState } from 'react';
import { WechatAdvisorContactChannels } from '@/common/advisor/WechatAdvisorContactChannels';
import type { AppNavigation } from '@/common/navigation/AppNavigation';
import { AdvisorBanner } from '@/common/products/AdvisorBanner';
import { useSignInChange } from '@/common/signIn/useSignInChange';
import { scaleSize } from '@/common/ui/scaleSize';
import { rootStores } from '@/stores';

interface Props {
  navigation: AppNavigation;
  list: { page: number };
}

/** Offers an advisor to a non-subscriber who has read two pages, until she closes it. */
export const ListAdvisorBanner = observer(({ navigation, list }: Props) => {
  const [status, setStatus] = useState<'SHOW' | 'HIDDEN'>();
  // Undefined means that nothing has been decided yet. Setting it while rendering can't loop, as
  // the status is then filled, and HIDDEN is filled too, so further pages don't bring a closed
  // banner back.
  if (!status && list.page > 2) setStatus('SHOW');

  const banner = useRef<ComponentRef<typeof AdvisorBanner>>(null);
  // Does nothing while no banner is drawn.
  const refresh = () => banner.current?.refresh();
  useSignInChange({ onSignIn: refresh, onSignOut: refresh });

  // Stands below the hooks, which must run in the same order on every render.
  if (status !== 'SHOW' || rootStores.currentCustomerStore.isSubscriber) return null;
  return (
    <AdvisorBanner
      ref={banner}
      navigation={navigation}
      hasStatisticsEvent
      bannerType="unsubscription_product_list_advisor"
      channel={WechatAdvisorContactChannels.selection_product_detail_page}
      imageStyle={{ width: scaleSize(375), height: scaleSize(56) }}
      onClose={() => setStatus('HIDDEN')}
    />
  );
});
