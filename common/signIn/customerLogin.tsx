import {
  ONE_CLICK_CODES,
  type OneClickResult,
  oneClickSignIn,
} from '@/platform/sdk/oneClickSignIn';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { SignInWaiting } from './SignInWaiting';
import { telephoneSignIn } from './telephoneSignIn';
import { weChatSignIn } from './weChatSignIn';

const PAGE = { type: '一键登入界面' };
const FALLBACK_TEXT = '为你跳转至手机号登录';
const FALLBACK_DELAY_MS = 1000;

let isPageOpen = false;
let isRedeemingToken = false;

// A double tap reaches `customerLogin` a second time up to three seconds later.
const isNeeded = () => !isPageOpen && !isRedeemingToken && session.needsSignIn;

/** Opens the one-click page, or the SMS form where the network can't vouch for her number. */
export async function customerLogin() {
  const { appStore, currentCustomerStore } = rootStores;
  if (!isNeeded()) return;
  const isSupported = await oneClickSignIn.checkVerifyEnable().catch(() => false);
  if (!isNeeded()) return;

  AnalyticsTracker.onEvent({ id: 'show_signin', attributes: PAGE });
  if (!isSupported) {
    currentCustomerStore.setVerificationCodeModalVisible(true);
    return;
  }

  isPageOpen = true;
  const options = { isInstallWechat: appStore.inApplication.WeChat, checked: false };
  const result = await oneClickSignIn.loginAuth(options).catch(() => null);
  isPageOpen = false;

  currentCustomerStore.setVerificationCodeModalVisible(false);
  followChoice(result);
  AnalyticsTracker.onEvent({ id: 'dismiss_signin', attributes: PAGE });
}

function followChoice(result: OneClickResult | null) {
  const { currentCustomerStore, modalStore } = rootStores;
  const { confirmed, choseSms, choseWeChat, closed } = ONE_CLICK_CODES.loginAuth;

  // A dialog that asked her to sign in would cover whatever comes next.
  modalStore.hide();
  switch (result?.code) {
    case confirmed:
      return result.loginToken ? redeemToken(result.loginToken) : fallBackToSms();
    case choseSms:
      return currentCustomerStore.setVerificationCodeModalVisible(true, true);
    case choseWeChat:
      return weChatSignIn();
    case closed:
      // Where her session has ended, the form still lies under the page.
      return;
    default:
      // The SDK's own words are for testers.
      return fallBackToSms(settings.webOrigin === settings.productionOrigin ? '' : result?.content);
  }
}

function redeemToken(token: string) {
  const { modalStore } = rootStores;
  const loadingLayer = <SignInWaiting />;
  const stopWaiting = () => {
    isRedeemingToken = false;
    modalStore.hide(loadingLayer);
  };
  const onFailure = () => {
    stopWaiting();
    fallBackToSms();
  };

  isRedeemingToken = true;
  modalStore.show(loadingLayer);
  telephoneSignIn(
    { verificationCode: token, showToast: true },
    stopWaiting,
    onFailure,
    stopWaiting,
  );
}

function fallBackToSms(reason?: string) {
  const { appStore, currentCustomerStore } = rootStores;
  appStore.showToastWithOpacity(reason || FALLBACK_TEXT);
  setTimeout(() => {
    if (isNeeded()) currentCustomerStore.setVerificationCodeModalVisible(true);
  }, FALLBACK_DELAY_MS);
}
