import { PAYMENT_METHODS, type PaymentType } from '@/features/payments/kit/PAYMENT_METHODS';
import { showPaymentTypePanel } from '@/features/payments/kit/PaymentTypePanel';
import { rootStores } from '@/stores';

/** How she pays on a plan screen: a member by WeChat Pay at first, anybody else by Alipay. */
export class PayMethod {
  type: PaymentType = rootStores.currentCustomerStore.isSubscriber
    ? PAYMENT_METHODS.type.WECHAT_NATIVE
    : PAYMENT_METHODS.type.ALIPAY_NATIVE;

  /** Opens the chooser, whose button calls `pay`. */
  confirm(price: number, pay: () => void) {
    showPaymentTypePanel({
      price,
      pay,
      type: this.type,
      alipayFirst: !rootStores.currentCustomerStore.isSubscriber,
      changeType: (type) => {
        this.type = type;
      },
    });
  }
}
