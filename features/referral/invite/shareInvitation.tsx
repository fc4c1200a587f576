import { REFERRAL } from '@/common/share/REFERRAL';
import { SharePanel } from '@/common/share/SharePanel';
import { rootStores } from '@/stores';

/** From any route but "Account" the link also names the landing page as `referral_url`. */
export function shareInvitation(route?: 'Account') {
  const { currentCustomerStore, panelStore } = rootStores;
  panelStore.show(
    <SharePanel
      url={REFERRAL.URL}
      utm={REFERRAL.UTM_LINK}
      title={`${currentCustomerStore.nickname ?? ''}送你一个穿不完的时尚衣橱`}
      description="领取好友送你的优惠，开启包月租衣新体验"
      route={route}
      notShowRerralTitle
    />,
  );
}
