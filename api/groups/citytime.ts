import { settings } from '@/platform/settings';

/** The courier's last pickup time by place. Only production serves it. */
export const FETCH_CITYTIME = `${settings.productionOrigin}/sf/citytime.json`;
