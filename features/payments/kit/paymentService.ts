/**
 * Sends what costs money, hands the payment to WeChat Pay or Alipay, and tells the outcome. Nothing
 * here rejects, polls, shows anything or guards against a second call.
 */
import type { VariablesOf } from 'gql.tada';
import { SERVICE_TYPES } from '@/api';
import type { MUTATION_EXTENDSUBSCRIPTION } from '@/api/groups/extendSubscription';
import { whenDownloadChannelIsRead } from '@/common/analytics/downloadChannel';
import { mutate } from '@/common/requests/mutate';
import { alipay } from '@/platform/sdk/alipay';
import { weChat } from '@/platform/sdk/weChat';
import type { Maybe } from '@/stores/records';
import { PAYMENT_METHODS } from './PAYMENT_METHODS';
import { parsePaymentId } from './paymentIds';

const ALIPAY_RETURN_SCHEME = 'vuvorureduzu';
const ALIPAY_PAID = '9000';

/** Missing where the gateway has no SDK here. An SDK adds fields of its own. */
export type PaymentOutcome<Refusal = never> =
  | {
      /** 0 means paid, or nothing to pay. Anything else does not. */
      errCode?: number;
      /** The service refused: show the first. */
      errors?: readonly Refusal[];
      /** Why the request failed. */
      error?: string;
    }
  | null
  | undefined;

interface PaymentAnswer {
  payment?: Maybe<{ gateway?: Maybe<string>; authorization_details?: Maybe<string> }>;
}

interface OrderAnswer<Refusal> extends PaymentAnswer {
  order?: Maybe<{ successful?: Maybe<boolean> }>;
  errors?: Maybe<readonly Refusal[]>;
}

type PlanPurchaseInput = VariablesOf<typeof MUTATION_EXTENDSUBSCRIPTION>['extendSubscriptionInput'];

const failed = (error: string) => ({ errCode: -1, error });

/** Buys or extends a plan. A field of `extraInput` replaces one of the same name. */
export async function purchaseSubscription(
  subscriptionTypeId: string,
  paymentType: Maybe<string>,
  extraInput?: Maybe<PlanPurchaseInput>,
  extendsUnionMember = false,
): Promise<PaymentOutcome<string>> {
  const extendSubscriptionInput = {
    payment_method_id: parsePaymentId(paymentType),
    subscription_type_id: subscriptionTypeId,
    marketing_attribution: { utm_source: await whenDownloadChannelIsRead() },
    unlock_tote_inventory: true,
    has_extend_member_redivurav: extendsUnionMember,
    ...extraInput,
  };
  return mutate(SERVICE_TYPES.extendSubscription.MUTATION_EXTENDSUBSCRIPTION, {
    extendSubscriptionInput,
  }).then((data) => sendRequest(data.ExtendSubscription), failed);
}

/** Pays an order that exists already. */
export function payOrder(
  orderId: Maybe<string>,
  promoCode: Maybe<string>,
  paymentType: Maybe<string>,
  enableTieredPercent = false,
): Promise<PaymentOutcome<string>> {
  const retryPaymentInput = {
    order_id: orderId,
    enable_tiered_percent: enableTieredPercent,
    payment_method_id: parsePaymentId(paymentType),
    ...(promoCode ? { promo_code: promoCode } : {}),
  };
  return mutate(SERVICE_TYPES.retryPayment.RETRY_PAYMENT, { retryPaymentInput }).then(
    (data) => sendRequest(data.RetryPayment),
    () => ({ errCode: -1 }),
  );
}

/** Settles the debt on her credit account. */
export function purchaseOverdraft(
  paymentType: Maybe<string>,
): Promise<PaymentOutcome<{ error_code: string | null; message: string | null }>> {
  const input = { payment_method_id: parsePaymentId(paymentType) };
  return mutate(SERVICE_TYPES.overdraft.MUTATION_PURCHASE_OVERDRAFT, { input }).then(
    (data) => sendRequest(data.PurchaseOverdraft),
    failed,
  );
}

/** Judges the answer of a paying mutation, and opens the payment app where that is left to do. */
export async function sendRequest<Refusal = never>(
  answer: Maybe<OrderAnswer<Refusal>>,
): Promise<PaymentOutcome<Refusal>> {
  if (answer?.order?.successful) return { errCode: 0 };
  if (answer?.errors?.length) return { errors: answer.errors };
  return sendPayRequest(answer);
}

/** Opens the payment app for the answer's `payment`. Whatever fails in it becomes the outcome. */
export async function sendPayRequest(answer: Maybe<PaymentAnswer>): Promise<PaymentOutcome> {
  const { gateway, authorization_details } = answer?.payment ?? {};
  try {
    if (gateway === PAYMENT_METHODS.type.WECHAT_NATIVE) {
      return await weChat.pay(readSignedText(authorization_details));
    }
    if (gateway === PAYMENT_METHODS.type.ALIPAY_NATIVE) {
      alipay.setReturnScheme(ALIPAY_RETURN_SCHEME);
      const { alipay_sdk_url } = readSignedText(authorization_details);
      if (typeof alipay_sdk_url !== 'string') throw new Error('The payment names no address.');
      const result = await alipay.pay(alipay_sdk_url);
      return { ...result, errCode: result?.resultStatus === ALIPAY_PAID ? 0 : -1 };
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
