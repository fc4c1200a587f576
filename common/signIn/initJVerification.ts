import { connectivity } from '@/platform/device/connectivity';
import { ONE_CLICK_CODES, oneClickSignIn } from '@/platform/sdk/oneClickSignIn';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';

// Whatever fails here, she signs in by SMS code instead, so there is nothing to tell her.

const RETRY_MS = 1000;
const MAX_NETWORK_CHECKS = 10;
const MAX_PRE_LOGINS = 5;
const PRE_LOGIN_TIMEOUT_MS = 5000;

let networkChecks = 0;
let preLogins = 0;

/** A new app on an iPhone has no network until she allows it, and the SDK tries only once. */
export function readyOneClickSignIn() {
  const stopWatching = connectivity.watch((isConnected) => {
    if (!isConnected) return;
    stopWatching();
    initJVerification();
  });
}

/** Starts the one-click sign-in SDK, which only a visitor needs, and readies it for her. */
export async function initJVerification() {
  networkChecks = 0;
  const { appStore, currentCustomerStore } = rootStores;
  if (currentCustomerStore.id || appStore.isPreLoginSuccess) return;

  const result = await oneClickSignIn.initClient(settings.pushAppKey).catch(() => null);
  if (!result) return;
  AnalyticsTracker.onEvent({
    // The sink knows it by this spelling.
    id: 'jverfication_init_result',
    attributes: { code: String(result.code), content: result.content },
  });
  if (result.code === ONE_CLICK_CODES.initClient.ready) checkNetwork();
}

async function checkNetwork() {
  networkChecks += 1;
  if (await oneClickSignIn.checkVerifyEnable().catch(() => false)) preLogin();
  else if (networkChecks < MAX_NETWORK_CHECKS) setTimeout(checkNetwork, RETRY_MS);
  else AnalyticsTracker.onEvent({ id: 'check_verify_fail' });
}

/** Has the SDK fetch the phone's number ahead of time; only then is its page offered. */
export function preLogin() {
  preLogins = 0;
  attemptPreLogin();
}

async function attemptPreLogin() {
  const { appStore } = rootStores;
  preLogins += 1;
  if (!appStore.isOpenJverification || appStore.isPreLoginSuccess) return;

  AnalyticsTracker.onEvent({ id: 'preLogin_start' });
  const result = await oneClickSignIn.preLogin({ timeout: PRE_LOGIN_TIMEOUT_MS }).catch(() => null);

  const { succeeded, notReady } = ONE_CLICK_CODES.preLogin;
  if (result && !notReady.some((code) => code === result.code)) {
    // Never back to false: a second attempt may fail because the first was under way.
    if (result.code === succeeded) appStore.isPreLoginSuccess = true;
    reportPreLogin(result.code === succeeded, result.code);
  } else if (preLogins < MAX_PRE_LOGINS) {
    setTimeout(attemptPreLogin, RETRY_MS);
  } else {
    reportPreLogin(false, result ? String(result.code) : 'sdk_init_fail');
  }
}

function reportPreLogin(hasSucceeded: boolean, code: number | string) {
  AnalyticsTracker.onEvent({
    id: 'preLogin_result',
    attributes: { result: hasSucceeded ? '成功' : '失败', result_code: code },
  });
}
