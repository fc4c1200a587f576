/*
 * Shows an info toast asking her to fill in the information.
 */
import { rootStores } from '@/stores';

export const toastMissingAnswer = () => rootStores.appStore.showToast('请先填写信息', 'info');
