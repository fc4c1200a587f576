import { settings } from '@/platform/settings';

const LANDING_PAGE = `${settings.webOrigin}/referral_free_tote`;
const POSTER_CAMPAIGN = 'utm_source=wechat&utm_campaign=referral';

export const REFERRAL = {
  UTM_LINK: '&utm_source=wechat&utm_medium=link&utm_campaign=referral',
  CUSTOMER_PHOTO_UTM: '&utm_source=wechat&utm_medium=customer_photo_detail&utm_campaign=referral',
  PRODUCT_DETAIL_UTM: '&utm_source=wechat&utm_medium=product_detail&utm_campaign=referral',
  URL: LANDING_PAGE,
  POSTER_URL: `${settings.webOrigin}?${POSTER_CAMPAIGN}`,
  /** What a poster's QR code holds. `prefix` is empty, or parameters that end in "&". */
  getPosterUrl: (prefix: string) => `${LANDING_PAGE}?${prefix}${POSTER_CAMPAIGN}`,
} as const;
