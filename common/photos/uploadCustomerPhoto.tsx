import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { Mutate } from '@/api/gateway';
import { rootStores } from '@/stores';
import { LoadingLayer } from '../ui/layers/LoadingLayer';

/** The gateway never gives a mutation up. After this long she gets the app back while it goes on. */
const LONGEST_WAIT_MS = 30_000;

/** Makes the picture her avatar. A failure shows only in that the old one stays. */
export function uploadCustomerPhoto(base64: string): void {
  const { appStore, currentCustomerStore, modalStore } = rootStores;

  const spinner = <LoadingLayer style={styles.veil} />;
  const timer = setTimeout(hideSpinner, LONGEST_WAIT_MS);
  function hideSpinner() {
    clearTimeout(timer);
    modalStore.hide(spinner);
  }
  modalStore.show(spinner);

  Mutate(
    SERVICE_TYPES.me.MUTATION_UPDATE_CUSTOMER,
    { customer: { avatar: base64 } },
    ({ data }) => {
      hideSpinner();
      const { errors, customer } = data.UpdateCustomer ?? {};
      if (errors?.length || !customer) return;
      if (customer.avatar_url) currentCustomerStore.avatarUrl = customer.avatar_url;
      appStore.showToastWithOpacity('更换成功');
    },
    hideSpinner,
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});
