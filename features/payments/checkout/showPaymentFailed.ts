/*
 * Shows the 支付失败 toast as an error, through the app store.
 */
import { rootStores } from '@/stores';

export const showPaymentFailed = () => rootStores.appStore.showToast('支付失败', 'error');
