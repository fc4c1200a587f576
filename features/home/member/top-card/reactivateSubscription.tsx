import { DeviceEventEmitter } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { Mutate } from '@/api/gateway';
import { APP_EVENTS } from '@/common/APP_EVENTS';
import { formatDate } from '@/common/dates';
import { CustomAlertView } from '@/common/ui/layers/CustomAlertView';
import { rootStores } from '@/stores';

/** Ends her pause early, once she has confirmed it. */
export function reactivateSubscriptionWithAlert() {
  rootStores.modalStore.show(
    <CustomAlertView
      message="会员期将从今天开始恢复计算，确定要提前恢复会员吗"
      cancel={{ title: '取消', type: 'normal' }}
      other={[{ title: '确定', type: 'highLight', onClick: reactivateSubscription }]}
    />,
  );
}

// A failed request isn't shown: the button is still there.
function reactivateSubscription() {
  Mutate(SERVICE_TYPES.me.MUTATION_REACTIVATE_SUBSCRIPTION, {}, ({ data }) => {
    const { appStore, currentCustomerStore: customer } = rootStores;
    const { errors, subscription } = data.ReactivateSubscription ?? {};
    if (errors?.length || !subscription) {
      appStore.showToastWithOpacity(errors?.[0] || '恢复会员失败');
      return;
    }

    customer.subscriptionDate = formatDate(subscription.billing_date, 'YYYY年MM月DD日');
    customer.subscription = { ...customer.subscription, ...subscription };
    appStore.showToastWithOpacity('恢复会员成功');
    DeviceEventEmitter.emit(APP_EVENTS.REACTIVATE_SUBSCRIPTION_SUCCESS);
  });
}
