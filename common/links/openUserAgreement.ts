import type { AppNavigation } from '../navigation/AppNavigation';
import { settings } from '../settings';

export function openUserAgreement(navigation: Pick<AppNavigation, 'navigate'>) {
  navigation.navigate('WebPage', {
    uri: `${settings.productionOrigin}/agreement`,
    title: '米沃衣箱用户服务协议',
    hideShareButton: true,
  });
}
