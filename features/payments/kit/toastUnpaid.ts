import { rootStores } from '@/stores';
import type { Unpaid } from './Unpaid';

/** What she reads of it: why, where anybody said it. */
export function messageOf(ending: Unpaid): string | null | undefined {
  if (ending.reason === 'refused') return ending.errors[0]?.message;
  if (ending.reason === 'away') return '暂时无法确认是否已签约，如未签约，请手动支付';
  return 'message' in ending ? ending.message : undefined;
}

export function toastUnpaid(ending: Unpaid): void {
  // She has only come back, and may go on.
  if (ending.reason === 'unclear') return;
  rootStores.appStore.showToast(messageOf(ending) || '支付失败', 'error');
}
