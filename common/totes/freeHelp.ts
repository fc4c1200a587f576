import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import type { AppNavigation } from '../navigation/AppNavigation';

/** The free selection ("raz") or the free purchase ("vav"). */
export type FreeKind = 'free_service' | 'free_purchase';

export const FREE_PURCHASE_HELP_LINK = `${settings.productionOrigin}/promo/single_btn_page?config=/promo/config/free_purchase_help/config_03.json`;

export function openFreeHelp(navigation: AppNavigation, kind: FreeKind) {
  if (kind === 'free_purchase') {
    navigation.push('WebPage', { uri: FREE_PURCHASE_HELP_LINK, hideShareButton: true });
    return;
  }
  const newest = rootStores.totesStore.current_totes?.[0];
  const type = newest?.tote_free_service?.free_service_type?.name ?? '';
  navigation.navigate('FreeServiceHelp', { type });
}
