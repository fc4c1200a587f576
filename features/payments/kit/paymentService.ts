/** The requests that cost money, and the way to the payment app. `Payment` calls both. */
import type { VariablesOf } from 'gql.tada';
import noop from 'lodash/noop';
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

/**
 * What a payment app says, which is only a hint. `unclear`: it isn't sure itself. `away`: she is in
 * WeChat now, to sign a contract, and only her return ends that.
 */
export type AppWord = 'paid' | 'cancelled' | 'failed' | 'unclear' | 'away';

/** By WeChat's `errCode` and Alipay's `resultStatus`. Any other is a failure. */
const WORDS = new Map<unknown, AppWord>([
  [0, 'paid'],
  [-2, 'cancelled'],
  ['9000', 'paid'],
  ['6001', 'cancelled'],
  ['8000', 'unclear'],
  ['6004', 'unclear'],
]);

/** The `gateway` of a payment that begins with her signature. */
export const SIGNING = 'sign_contract';

export interface PaymentAnswer {
  payment?: Maybe<{ gateway?: Maybe<string>; authorization_details?: Maybe<string> }>;
}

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

/** Opens WeChat or Alipay for the answer's `payment`. Never rejects. */
export async function openPaymentApp({ payment }: PaymentAnswer): Promise<AppWord> {
  const open = async () => {
    const signed = readSignedText(payment?.authorization_details);
    if (payment?.gateway === SIGNING) return (await weChat.signContract(signed)) && 'away';
    if (payment?.gateway === PAYMENT_METHODS.type.WECHAT_NATIVE) {
      return WORDS.get((await weChat.pay(signed))?.errCode);
    }
    if (payment?.gateway !== PAYMENT_METHODS.type.ALIPAY_NATIVE) return undefined;
    if (typeof signed.alipay_sdk_url !== 'string') return undefined;
    alipay.setReturnScheme(settings.alipayReturnScheme);
    return WORDS.get((await alipay.pay(signed.alipay_sdk_url))?.resultStatus);
  };
  return (await open().catch(noop)) || 'failed';
}

function readSignedText(text: Maybe<string>): Record<string, unknown> {
  const signed = JSON.parse(text ?? '');
  if (!signed || typeof signed !== 'object') throw new Error('The payment is not signed.');
  return signed;
}
