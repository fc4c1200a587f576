/*
 * Shows the user agreement, served from the production origin, in the `WebPage` route, under a
 * fixed title and without a share button.
 */
import { settings } from '@/platform/settings';
import type { AppNavigation } from '../navigation/AppNavigation';

export function openUserAgreement(navigation: Pick<AppNavigation, 'navigate'>) {
  navigation.navigate('WebPage', {
    uri: `${settings.productionOrigin}/agreement`,
    title: '米沃衣箱用户服务协议',
    hideShareButton: true,
  });
}
