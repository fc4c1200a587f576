import { rootStores } from '@/stores';
import type { Unpaid } from './Payment';

/** Says why, where anybody said it. */
export function toastUnpaid(ending: Unpaid): void {
  const { message } = ending.reason === 'refused' ? (ending.errors[0] ?? {}) : ending;
  rootStores.appStore.showToast(message || '支付失败', 'error');
}
