/*
 * Describes each kind of popup and carries out what a tap on it does. The name decides which
 * record comes along and whether a navigation is sure to be there, so the switch settles the kind
 * before using either. CustomerPhotosPopup has no case: a tap on it leads nowhere.
 */
import { openUrl } from '@/platform/device/openUrl';
import type { PlatformVersion } from '@/stores/app/AppStore';
import type { Popup } from '@/stores/app/PopupsStore';
import type { PromoCode } from '@/stores/customer/CouponStore';
import type { CurrentRoute } from '../links/Link';
import { openLink } from '../links/openLink';
import type { AppNavigation } from '../navigation/AppNavigation';
import { pushToJoinMember } from './pushToJoinMember';

interface Screen {
  navigation: AppNavigation;
  route?: CurrentRoute;
}

/** The kinds of popups, each with its record and, if a tap leads on, the screen that shows it. */
export type Activity =
  | ({ activityName: 'Popup' | 'FloatHover'; extraData: Omit<Popup, 'routes'> } & Screen)
  | ({ activityName: 'AlertPromoCode'; extraData: PromoCode } & Screen)
  | ({ activityName: 'PromoCodeSuccess'; extraData?: undefined } & Screen)
  | ({ activityName: 'TransferMember'; extraData?: { url?: string | null } } & Screen)
  | ({ activityName: 'VersionAlert'; extraData: PlatformVersion } & Partial<Screen>)
  | ({ activityName: 'CustomerPhotosPopup'; extraData?: undefined } & Partial<Screen>);

/** What a tap on the popup does. */
export function followActivity(activity: Activity): void {
  // Taken apart in one go, so that TypeScript narrows the record and the navigation along with the
  // name.
  const { activityName, extraData, navigation, route } = activity;
  switch (activityName) {
    case 'Popup':
    case 'FloatHover': {
      const pageParams = activityName === 'FloatHover' ? { hideShareButton: true } : undefined;
      openLink({ url: extraData.url, navigation, route, pageParams, webLinksOnly: true });
      break;
    }
    case 'AlertPromoCode':
    case 'PromoCodeSuccess':
      // After PromoCodeSuccess there is no record, and undefined is passed on.
      pushToJoinMember(navigation, extraData);
      break;
    case 'TransferMember':
      // The address may be null or absent; the tap then opens no page.
      if (extraData?.url) navigation.navigate('WebPage', { uri: extraData.url });
      break;
    case 'VersionAlert':
      // Needs no navigation, which this kind may lack.
      if (extraData.link) openUrl(extraData.link);
      break;
  }
}
