/*
 * Sends a picture as base64 text while a veil with a spinner covers the screen, then stores the
 * new address and tells her the result.
 */
import { StyleSheet } from 'react-native';
import { SERVICE_TYPES } from '@/api';
import { rootStores } from '@/stores';
import { Sender } from '../requests/Sender';
import { showWaitingNotice } from '../requests/showWaitingNotice';
import { LoadingLayer } from '../ui/layers/LoadingLayer';

/** Makes the picture her avatar. */
export function uploadCustomerPhoto(base64: string): void {
  const { appStore, currentCustomerStore } = rootStores;
  const hideSpinner = showWaitingNotice(<LoadingLayer style={styles.veil} />);

  new Sender().mutate(
    SERVICE_TYPES.me.MUTATION_UPDATE_CUSTOMER,
    { customer: { avatar: base64 } },
    {
      onAnswer({ UpdateCustomer: answer }) {
        hideSpinner();
        // Success is judged by the address alone: an answer without a customer or with an empty
        // address keeps the old avatar and shows the failure toast.
        const url = answer?.customer?.avatar_url;
        if (url) currentCustomerStore.avatarUrl = url;
        appStore.showToastWithOpacity(url ? '更换成功' : '更换失败，请重试');
      },
      onFailure: hideSpinner,
    },
  );
}

const styles = StyleSheet.create({
  veil: { backgroundColor: 'rgba(255, 255, 255, 0.5)' },
});
