/**
 * Build settings. Each comes from an EXPO_PUBLIC_… variable (see .env.example), spelt out in full
 * because the bundler replaces them by text.
 */
import alipayReturnScheme from './alipayReturnScheme';

/** In a browser the service that served the page plays every host. */
const local = typeof document === 'undefined' ? undefined : document.location.origin;

const webOrigin = local ?? process.env.EXPO_PUBLIC_WEB_ORIGIN ?? '';
const webHost = webOrigin.replace(/^\w+:\/\//, '');

const stagingLabel = process.env.EXPO_PUBLIC_STAGING_LABEL || 'staging';
const developmentLabel = process.env.EXPO_PUBLIC_DEVELOPMENT_LABEL || 'dev';

type Environment = 'staging' | 'development' | 'production';

function readEnvironment(): Environment {
  if (webHost.includes(stagingLabel)) return 'staging';
  return webHost.includes(developmentLabel) ? 'development' : 'production';
}

export const settings = {
  /** Scheme and host of the service, without a trailing "/". */
  webOrigin,
  /** Which of the service's environments the web origin names. */
  environment: readEnvironment(),
  /** Pickup cut-off times and the agreement pages come from here in every environment. */
  productionOrigin: local ?? (process.env.EXPO_PUBLIC_PRODUCTION_ORIGIN || webOrigin),
  /** Help pages and videos. */
  staticOrigin: local ?? (process.env.EXPO_PUBLIC_STATIC_ORIGIN || webOrigin),
  /** The domain under which all of the service's web hosts lie, with its port if it has one. */
  serviceDomain: local ? webHost : process.env.EXPO_PUBLIC_SERVICE_DOMAIN || webHost,

  viewabilityOrigins: {
    staging: local ?? process.env.EXPO_PUBLIC_VIEWABILITY_STAGING_ORIGIN ?? '',
    development: local ?? process.env.EXPO_PUBLIC_VIEWABILITY_DEVELOPMENT_ORIGIN ?? '',
    production: local ?? process.env.EXPO_PUBLIC_VIEWABILITY_PRODUCTION_ORIGIN ?? '',
  } satisfies Record<Environment, string>,

  analytics: {
    sinkOrigin: local ?? process.env.EXPO_PUBLIC_ANALYTICS_SINK_ORIGIN ?? '',
    token: process.env.EXPO_PUBLIC_ANALYTICS_TOKEN ?? '',
  },
  map: {
    origin: local ?? process.env.EXPO_PUBLIC_MAP_ORIGIN ?? '',
    key: process.env.EXPO_PUBLIC_MAP_KEY ?? '',
  },
  weChat: {
    appId: process.env.EXPO_PUBLIC_WECHAT_APP_ID ?? '',
    miniProgramIds: {
      staging: process.env.EXPO_PUBLIC_WECHAT_MINI_PROGRAM_STAGING_ID ?? '',
      development: process.env.EXPO_PUBLIC_WECHAT_MINI_PROGRAM_DEVELOPMENT_ID ?? '',
      production: process.env.EXPO_PUBLIC_WECHAT_MINI_PROGRAM_PRODUCTION_ID ?? '',
    } satisfies Record<Environment, string>,
    universalLink: process.env.EXPO_PUBLIC_WECHAT_UNIVERSAL_LINK ?? '',
    /** Serves the articles of public accounts. */
    articleHost: process.env.EXPO_PUBLIC_WECHAT_ARTICLE_HOST || 'mp.weixin.qq.com',
    /** Wraps the links that lead out of an article. */
    redirectHost: process.env.EXPO_PUBLIC_WECHAT_REDIRECT_HOST || 'mp.weixinbridge.com',
  },
  customerService: {
    telephone: process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_TELEPHONE || '400-000-0000',
    host: process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_HOST ?? '',
    appKey: process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_APP_KEY ?? '',
    appId: process.env.EXPO_PUBLIC_CUSTOMER_SERVICE_APP_ID ?? '',
  },
  /** The configuration documents of the promotion page that introduces the advisor. */
  advisorPageConfigs: {
    subscriber: process.env.EXPO_PUBLIC_ADVISOR_MEMBER_CONFIG || '/hps/promo/advisor_member.json',
    other: process.env.EXPO_PUBLIC_ADVISOR_CONFIG || '/hps/promo/advisor.json',
  },
  /** The configuration document of the page that tells how a post gets on the home tab. */
  postingGuideConfig:
    process.env.EXPO_PUBLIC_POSTING_GUIDE_CONFIG || '/hps/promo/posting_guide.json',

  /** One line at the foot of the settings. */
  legalNotice: process.env.EXPO_PUBLIC_LEGAL_NOTICE || '© 米沃衣箱 版权所有',
  alipayReturnScheme,
  /** The one-click sign-in SDK starts with this key too. */
  pushAppKey: process.env.EXPO_PUBLIC_PUSH_APP_KEY ?? '',
} as const;
