import { rootStores } from '@/stores';
import type { Maybe } from '@/stores/records';
import { PAYMENT_METHODS } from './PAYMENT_METHODS';

const { id, type } = PAYMENT_METHODS;

/** From this many yuan on, WeChat wants her password. */
const CONTRACT_LIMIT = 500;

export function parsePaymentId(paymentType: Maybe<string>): number {
  if (paymentType === type.ALIPAY_NATIVE) return id.ALPAY_NATIVE_PAYMENT_ID;
  if (paymentType === type.JD_PAY_NATIVE) return id.JD_PAY_NATIVE_PAYMENT_ID;
  return id.DEFAULT_PAYMENT_METHOD;
}

/** For a payment that may go through the contract. An override of -1 forces plain WeChat Pay. */
export function getPaymentId(
  paymentType: Maybe<string>,
  preferredId: number,
  overrideId: Maybe<number>,
  price: Maybe<number>,
): number {
  const mayUseContract =
    paymentType === type.WECHAT_NATIVE &&
    typeof price === 'number' &&
    price < CONTRACT_LIMIT &&
    overrideId !== id.WECHAT_NATIVE_PAYMENT_ID;
  return mayUseContract ? preferredId : parsePaymentId(paymentType);
}

/** That of her contract, or plain WeChat Pay when she has none. */
export function getPreferredPaymentId(): number {
  const [contract] = rootStores.currentCustomerStore.enablePaymentContract;
  if (!contract) return id.DEFAULT_PAYMENT_METHOD;
  return contract.payment_method_gateway === 'wechat_contract_official'
    ? id.WECHAT_NATIVE_CONTRACT_IN_APP
    : id.WECHAT_NATIVE_CONTRACT_IN_WECHAT;
}

/** The service charges these by itself: no payment app opens. */
export const isContractPaymentId = (paymentId: number) =>
  paymentId === id.WECHAT_NATIVE_CONTRACT_IN_APP ||
  paymentId === id.WECHAT_NATIVE_CONTRACT_IN_WECHAT;
