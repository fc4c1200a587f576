import { SERVICE_TYPES } from '@/api';
import { POST, type RestFailure } from '@/api/gateway';
import type { Maybe } from '@/stores/records';
import { AnalyticsTracker } from '../analytics/AnalyticsTracker';
import { getCurrentCustomerAfterSignIn } from './getCurrentCustomerAfterSignIn';
import { identifyCustomer } from './identifyCustomer';
import { reportMilestone } from './reportMilestone';
import { describeVisitor, SIGN_IN_REQUEST } from './signInRequest';
import { autoCheckVerificationCode, type HashCode } from './smsInput';

interface Credentials {
  /** Without it, `verificationCode` is a one-click token. */
  telephone?: string;
  verificationCode: string;
  hashCode?: Maybe<HashCode>;
  showToast?: boolean;
}

interface ProfileAnswer {
  id?: string | number;
  success_redirect_path?: string;
  popup_sales_code_form?: boolean;
}

/** Of the sign-in request, or the message of the failed request for her record. */
export type SignInFailure = RestFailure | string;

export const isWrongCode = (failure: SignInFailure) =>
  typeof failure === 'object' && 'status' in failure && failure.status === 401;

/**
 * Signs in by SMS code or one-click token. Exactly one of the callbacks ends the waiting. `onFailure`
 * also gets what is left to do, if the service has accepted the code: it would refuse it now.
 */
export function telephoneSignIn(
  { telephone, verificationCode, hashCode, showToast }: Credentials,
  onSuccess?: () => void,
  onFailure?: (failure: SignInFailure, finish?: () => void) => void,
  onNoCustomer?: () => void,
) {
  const fail = (failure: RestFailure) => {
    onFailure?.(failure);
    AnalyticsTracker.onEvent({ id: 'signin_failure' });
    reportMilestone('signin_failure', telephone, {
      is_true_code: autoCheckVerificationCode(verificationCode, hashCode) === true,
    });
  };

  const proceed = (answer: ProfileAnswer | null) => {
    if (!answer?.id) return fail(new Error('The answer names no customer'));
    const { id, success_redirect_path, popup_sales_code_form } = answer;
    const newCustomer = String(success_redirect_path).includes('new_sign_up=true');
    const isShowFillSalesCodeModal = newCustomer && popup_sales_code_form === true;

    identifyCustomer(String(id));
    if (newCustomer) AnalyticsTracker.onEvent({ id: 'new_sign_up', attributes: { id } });
    const options = { telephone, showToast, newCustomer, isShowFillSalesCodeModal };
    const finish = () =>
      getCurrentCustomerAfterSignIn(
        onSuccess,
        (message) => onFailure?.(message, finish),
        options,
        false,
        onNoCustomer,
      );
    finish();
    AnalyticsTracker.onEvent({ id: 'signin_ok', attributes: { mobile: '', id } });
    reportMilestone('signin_ok', telephone);
  };

  const customer = telephone
    ? { telephone, verification_code: verificationCode.trim() }
    : { jverification_login_token: verificationCode };
  const body = { customer, ...describeVisitor() };
  POST(SERVICE_TYPES.me.FETCH_TELEPHONE_LOGIN, body, proceed, fail, SIGN_IN_REQUEST);
}
