/*
 * Sorts the errors of a refused order by how they are to be shown, and supplies the dialog texts
 * for them. getError splits the list by code; translationErrorCode then turns an alert's code into
 * a title, button titles and perhaps a route, which the dialog and its caller use.
 */
import type { Maybe } from '@/stores/records';

export interface OrderError {
  error_code?: Maybe<string>;
  message?: Maybe<string>;
}

/** They stop the order until she acts. The most pressing comes first. */
const ALERT_CODES = [
  'error_need_payment',
  'error_need_recharge_account',
  'error_subscription_inactive',
  'error_run_out_of_subscription_totes',
  'error_scheduled_pickup',
  'error_scheduled_pickup_without_free_service',
  'error_need_identity_authentication',
  'error_not_support_subscription_type',
  'error_tote_category_rule_valid_fail',
];

/** They also stand as a warning at the foot of the cart. */
const TIP_CODES = [
  'error_subscription_on_hold',
  'error_subscription_on_hold_requested',
  'error_tote_cart_item_unswappable',
  'tote_lock_error',
];

/** Whatever isn't picked for an alert is a toast error, the tips included. */
export function getError(errors: Maybe<readonly OrderError[]>) {
  // Null or undefined errors give three empty lists.
  const entries = errors ?? [];
  // The result follows the order of the codes, not of the errors. Only the first entry with a code
  // is found, and a code without one adds nothing, so a second 'error_need_payment' ends up among
  // the toasts.
  const pick = (codes: string[]) =>
    codes.flatMap((code) => entries.find(({ error_code }) => error_code === code) ?? []);
  const alertError = pick(ALERT_CODES);
  return {
    alertError,
    tipError: pick(TIP_CODES),
    toastError: entries.filter((entry) => !alertError.includes(entry)),
  };
}

interface Wording {
  title: string;
  buttonTitle: string;
  /**
   * Null leaves the cancel button out.
   */
  cancelButtonTitle: string | null;
  /** Where the main button leads. */
  route?: 'PaymentPending' | 'JoinMember' | 'OpenFreeService' | 'CreditAccount';
}

/**
 * With a route she can also cancel; without one the main button stands alone.
 */
const leading = (title: string, buttonTitle: string, route?: Wording['route']): Wording => ({
  title,
  buttonTitle,
  cancelButtonTitle: route ? '取消' : null,
  route,
});

const WORDINGS = new Map<Maybe<string>, Wording>([
  ['error_need_payment', leading('待支付订单提醒', '去付款', 'PaymentPending')],
  ['error_subscription_inactive', leading('会员已过期', '去续费', 'JoinMember')],
  ['error_scheduled_pickup', leading('请先预约归还手上的衣箱', '去看看', 'OpenFreeService')],
  ['error_scheduled_pickup_without_free_service', leading('预约归还提醒', '好的')],
  ['error_need_recharge_account', leading('欠款提醒', '去处理', 'CreditAccount')],
  ['error_run_out_of_subscription_totes', leading('续费提醒', '去续费', 'JoinMember')],
  ['error_tote_category_rule_valid_fail', leading('', '我知道了')],
]);

/**
 * An unlisted code gets an empty buttonTitle, so its dialog has just the cancel button.
 */
export const translationErrorCode = (code: Maybe<string>): Wording =>
  WORDINGS.get(code) ?? { title: '', buttonTitle: '', cancelButtonTitle: '取消' };
