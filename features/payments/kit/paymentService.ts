/** The requests that cost money, and the way to the payment app. `Payment` calls both. */
import type { VariablesOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import type { MUTATION_EXTENDSUBSCRIPTION } from '@/api/groups/extendSubscription';
import { whenDownloadChannelIsRead } from '@/common/analytics/downloadChannel';
import { mutate } from '@/common/requests/mutate';
import { alipay } from '@/platform/sdk/alipay';
import { weChat } from '@/platform/sdk/weChat';
import { settings } from '@/platform/settings';
import type { Maybe } from '@/stores/records';
import { PAYMENT_METHODS } from './PAYMENT_METHODS';
import { parsePaymentId } from './paymentIds';

const ALIPAY_PAID = '9000';
/** Still being processed, or unknown to Alipay itself. */
const ALIPAY_UNCLEAR: readonly unknown[] = ['8000', '6004'];

export interface PaymentAnswer {
  payment?: Maybe<{ gateway?: Maybe<string>; authorization_details?: Maybe<string> }>;
}

/** Missing where the gateway has no SDK here. An SDK adds fields of its own. */
export type PaymentOutcome =
  | { errCode?: number; error?: string /** She may have paid. */; isUnclear?: boolean }
  | null
  | undefined;

export type PlanPurchaseInput = VariablesOf<
  typeof MUTATION_EXTENDSUBSCRIPTION
>['extendSubscriptionInput'];

/** Buys or extends a plan. A field of `extraInput` replaces one of the same name. */
export async function purchaseSubscription(
  subscriptionTypeId: string,
  paymentType: Maybe<string>,
  extraInput?: Maybe<PlanPurchaseInput>,
  extendsUnionMember = false,
) {
  const extendSubscriptionInput = {
    payment_method_id: parsePaymentId(paymentType),
    subscription_type_id: subscriptionTypeId,
    marketing_attribution: { utm_source: await whenDownloadChannelIsRead() },
    unlock_tote_inventory: true,
    has_extend_member_redivurav: extendsUnionMember,
    ...extraInput,
  };
  const data = await mutate(SERVICE_TYPES.extendSubscription.MUTATION_EXTENDSUBSCRIPTION, {
    extendSubscriptionInput,
  });
  return data.ExtendSubscription;
}

/** Pays an order that exists already. */
export async function payOrder(
  orderId: Maybe<string>,
  promoCode: Maybe<string>,
  paymentType: Maybe<string>,
  enableTieredPercent = false,
) {
  const retryPaymentInput = {
    order_id: orderId,
    enable_tiered_percent: enableTieredPercent,
    payment_method_id: parsePaymentId(paymentType),
    ...(promoCode ? { promo_code: promoCode } : {}),
  };
  const data = await mutate(SERVICE_TYPES.retryPayment.RETRY_PAYMENT, { retryPaymentInput });
  return data.RetryPayment;
}

/** Settles the debt on her credit account. */
export async function purchaseOverdraft(paymentType: Maybe<string>) {
  const input = { payment_method_id: parsePaymentId(paymentType) };
  const data = await mutate(SERVICE_TYPES.overdraft.MUTATION_PURCHASE_OVERDRAFT, { input });
  return data.PurchaseOverdraft;
}

/** Opens the payment app for the answer's `payment`. Whatever fails in it becomes the outcome. */
export async function sendPayRequest(answer: Maybe<PaymentAnswer>): Promise<PaymentOutcome> {
  const { gateway, authorization_details } = answer?.payment ?? {};
  try {
    if (gateway === PAYMENT_METHODS.type.WECHAT_NATIVE) {
      return await weChat.pay(readSignedText(authorization_details));
    }
    if (gateway === PAYMENT_METHODS.type.ALIPAY_NATIVE) {
      alipay.setReturnScheme(settings.alipayReturnScheme);
      const { alipay_sdk_url } = readSignedText(authorization_details);
      if (typeof alipay_sdk_url !== 'string') throw new Error('The payment names no address.');
      const result = await alipay.pay(alipay_sdk_url);
      const status = result?.resultStatus;
      return {
        ...result,
        errCode: status === ALIPAY_PAID ? 0 : -1,
        isUnclear: ALIPAY_UNCLEAR.includes(status),
      };
    }
    return undefined;
  } catch (failure) {
    return failure as PaymentOutcome;
  }
}

function readSignedText(text: Maybe<string>): Record<string, unknown> {
  const signed = JSON.parse(text ?? '');
  if (!signed || typeof signed !== 'object') throw new Error('The payment is not signed.');
  return signed;
}
