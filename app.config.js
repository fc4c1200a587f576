const { version } = require('./package.json');
const alipayReturnScheme = require('./platform/alipayReturnScheme');

/**
 * Adds to app.json the version, and what depends on the build's settings: its number, and how WeChat
 * and Alipay return to the app.
 */
module.exports = ({ config }) => {
  const { env } = process;
  const returnSchemes = [env.EXPO_PUBLIC_WECHAT_APP_ID, alipayReturnScheme];
  const universalLink = env.EXPO_PUBLIC_WECHAT_UNIVERSAL_LINK;

  const buildNumber = env.BUILD_NUMBER || '1';

  return {
    ...config,
    version,
    scheme: [...config.scheme, ...returnSchemes.filter(Boolean)],
    android: { ...config.android, versionCode: Number(buildNumber) },
    ios: {
      ...config.ios,
      buildNumber,
      ...(universalLink && { associatedDomains: [`applinks:${new URL(universalLink).host}`] }),
    },
  };
};
