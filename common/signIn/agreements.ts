import { settings } from '@/platform/settings';

/** What she accepts by signing in. */
export const AGREEMENTS = [
  { title: '《用户服务协议》', url: `${settings.productionOrigin}/agreement` },
  { title: '《隐私政策》', url: `${settings.productionOrigin}/privacy` },
];
