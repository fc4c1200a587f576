/** By which Alipay opens the app again. The native shell registers it and the app names it. */
module.exports = process.env.EXPO_PUBLIC_ALIPAY_RETURN_SCHEME || 'vuvorureduzu';
