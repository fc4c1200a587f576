import { bytesToHex } from '@noble/hashes/utils';
import { SERVICE_TYPES } from '@/api';
import { GET } from '@/api/gateway';
import { appState } from '@/platform/device/appState';
import { randomBytes } from '@/platform/device/randomBytes';
import { weChat } from '@/platform/sdk/weChat';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { getCurrentCustomerAfterSignIn } from './getCurrentCustomerAfterSignIn';
import { identifyCustomer } from './identifyCustomer';
import { describeVisitor, encodeValues, SIGN_IN_REQUEST } from './signInRequest';

interface WeChatSignInAnswer {
  new_sign_up?: boolean;
  customer?: { id?: string | number; telephone?: string | null } | null;
}

const ANSWER_MS = 5000;

/** Null some seconds after her return: WeChat never answers when she merely switches back. */
function orNothing<Answer>(answer: Promise<Answer>) {
  return new Promise<Answer | null>((resolve, reject) => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stopListening = appState.listen((status) => {
      clearTimeout(timer);
      if (status === 'active') timer = setTimeout(() => end(() => resolve(null)), ANSWER_MS);
    });
    function end(settle: () => void) {
      clearTimeout(timer);
      stopListening();
      settle();
    }
    answer.then(
      (given) => end(() => resolve(given)),
      (failure) => end(() => reject(failure)),
    );
  });
}

/** Returns the code that proves her consent, if she gave it. */
async function authorise() {
  // Any app can hand this one an answer; only WeChat's own brings the state back.
  const state = bytesToHex(randomBytes(16));
  const answer = await orNothing(weChat.authorise('snsapi_userinfo', state));
  return answer?.state === state && !answer.errCode ? answer.code : undefined;
}

/** Signs in with her WeChat account. A failure shows nothing: mostly she has cancelled. */
export async function weChatSignIn(
  onSuccess?: () => void,
  onFailure?: () => void,
  onNoCustomer?: () => void,
) {
  const fail = () => onFailure?.();

  const proceed = (answer: WeChatSignInAnswer | null) => {
    if (!answer?.customer?.id) return fail();
    const { id, telephone } = answer.customer;
    const newCustomer = answer.new_sign_up === true;

    if (telephone) identifyCustomer(String(id));
    if (newCustomer) AnalyticsTracker.onEvent({ id: 'new_sign_up', attributes: { id } });
    AnalyticsTracker.onEvent({ id: 'wechat_signin_verify', attributes: { id } });
    getCurrentCustomerAfterSignIn(onSuccess, fail, { newCustomer }, true, onNoCustomer);
  };

  const code = await authorise().catch(() => undefined);
  if (!code) return fail();

  const visitor = describeVisitor();
  const query = { code, ...visitor, portrait_result: JSON.stringify(visitor.portrait_result) };
  GET(SERVICE_TYPES.me.FETCH_WECHAT_LOGIN, encodeValues(query), proceed, fail, SIGN_IN_REQUEST);
  AnalyticsTracker.onEvent({ id: 'wechat_signin' });
}
