import {
  ONE_CLICK_CODES,
  type OneClickResult,
  oneClickSignIn,
} from '@/platform/sdk/oneClickSignIn';
import { settings } from '@/platform/settings';
import { rootStores } from '@/stores';
import { session } from '@/stores/customer/session';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { AGREEMENTS } from './agreements';
import { SignInWaiting } from './SignInWaiting';
import { telephoneSignIn } from './telephoneSignIn';
import { weChatSignIn } from './weChatSignIn';

const PAGE = { type: '一键登入界面' };
const FALLBACK_TEXT = '为你跳转至手机号登录';
const FALLBACK_DELAY_MS = 1000;
const NETWORK_CHECK_MS = 1000;
/** A double tap reaches `customerLogin` a second time up to three seconds later. */
const PAGE_OPENS_WITHIN_MS = 5000;

let pageOpenedAt: number | undefined;
let isRedeemingToken = false;

const isNeeded = () => !pageOpenedAt && !isRedeemingToken && session.needsSignIn;

/** Without an answer the form is there for her. */
const canNetworkVouch = () =>
  new Promise<boolean>((resolve) => {
    setTimeout(resolve, NETWORK_CHECK_MS, false);
    oneClickSignIn.checkVerifyEnable().then(resolve, () => resolve(false));
  });

/** Opens the one-click page, or the SMS form where the network can't vouch for her number. */
export async function customerLogin() {
  const { appStore, currentCustomerStore } = rootStores;
  if (pageOpenedAt && Date.now() - pageOpenedAt > PAGE_OPENS_WITHIN_MS) {
    // She couldn't ask from under the page: it has gone, or never came, without an answer.
    pageOpenedAt = undefined;
    if (isNeeded()) currentCustomerStore.setVerificationCodeModalVisible(true);
    return;
  }
  if (!isNeeded()) return;
  const isSupported = await canNetworkVouch();
  if (!isNeeded()) return;

  AnalyticsTracker.onEvent({ id: 'show_signin', attributes: PAGE });
  if (!isSupported) {
    currentCustomerStore.setVerificationCodeModalVisible(true);
    return;
  }

  const openedAt = Date.now();
  pageOpenedAt = openedAt;
  const result = await oneClickSignIn
    .loginAuth({
      isInstallWechat: appStore.inApplication.WeChat,
      checked: false,
      agreements: AGREEMENTS,
    })
    .catch(() => null);
  if (pageOpenedAt === openedAt) pageOpenedAt = undefined;
  // She has gone on without it, perhaps to the form: only a sign-in that she chose there counts.
  else if (!isNeeded() || !isSignIn(result)) return;

  currentCustomerStore.setVerificationCodeModalVisible(false);
  followChoice(result);
  AnalyticsTracker.onEvent({ id: 'dismiss_signin', attributes: PAGE });
}

function isSignIn(result: OneClickResult | null) {
  const { confirmed, choseWeChat } = ONE_CLICK_CODES.loginAuth;
  return result?.code === confirmed || result?.code === choseWeChat;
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
