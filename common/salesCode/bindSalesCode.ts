/*
 * Sends the sales code through the caller's `Sender` and brings the app up to date with the
 * result. `onAnswer` stores the new binding and keeps the coupon for `onDone`, which tells the
 * rest of the app, shows a toast and may open the banner. `isDone` finds out from the customer's
 * own record whether the code is bound.
 */
import { SERVICE_TYPES } from '@/api';
import { NETWORK_MESSAGE } from '@/api/failures';
import { rootStores } from '@/stores';
import { storeCustomer } from '@/stores/customer/storeCustomer';
import type { Maybe } from '@/stores/records';
import { emit } from '../events/events';
import type { AppNavigation } from '../navigation/AppNavigation';
import { ask } from '../requests/ask';
import type { Sender, Sending } from '../requests/Sender';
import type { ReceivedCoupon } from './BindSuccessBanner';
import { showBindSuccessAlert } from './showBindSuccessAlert';

interface Binding extends Pick<Sending<unknown>, 'onRefusal' | 'onFailure'> {
  navigation: AppNavigation;
  onBound(): void;
}

/** Binds her to whoever brought her, which can be done once. */
export function bindSalesCode(
  sender: Sender,
  code: string,
  { navigation, onBound, ...sending }: Binding,
): boolean {
  const { appStore, currentCustomerStore } = rootStores;
  // Stays empty if no answer brought a coupon; `onDone` then shows no banner.
  let coupon: Maybe<ReceivedCoupon>;

  return sender.mutate(
    SERVICE_TYPES.salesman.MUTATION_BIND_SALES_CODE,
    { input: { rec_sales_code: code } },
    {
      ...sending,
      async isDone() {
        const data = await ask(SERVICE_TYPES.me.QUERY_ME, {});
        // Without a customer the reply says nothing about the binding, so it counts as a failure
        // and not as "not bound".
        if (!data.me) throw NETWORK_MESSAGE;
        storeCustomer(data);
        return data.me.customer_bind_salesman?.salesman?.raw_sales_code === code;
      },
      onAnswer({ BindRecSalesCode: answer }) {
        if (!answer) return;
        currentCustomerStore.updateSalesCode(
          answer.can_fill_sales_code,
          answer.customer_bind_salesman,
        );
        coupon = answer.receive_coupon;
      },
      onDone() {
        emit('planTermsChanged');
        appStore.showToastWithOpacity('验证成功');
        // Comes before the banner, as the caller closes its own prompt here.
        onBound();
        if (coupon?.banner_url) showBindSuccessAlert(coupon, navigation);
      },
    },
  );
}
