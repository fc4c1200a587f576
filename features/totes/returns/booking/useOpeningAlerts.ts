import { useEffect } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { mainButton, plainButton, showAlert, showNotice } from '../../parts/alerts';

type Navigation = ScreenProps<'ToteReturn'>['navigation'];

/** From this tote on she is taken to know how the free selection goes back. */
const EXPERIENCED_NTH_TOTE = 4;

async function warnOfUnpaidOrder(navigation: Navigation) {
  const { me } = await ask(SERVICE_TYPES.totes.QUERY_NEXT_TOTE_STATUS, {});
  if (!me?.subscription) return;
  const { next_tote_status } = me.subscription;
  const { currentCustomerStore: customer } = rootStores;
  customer.subscription &&= { ...customer.subscription, next_tote_status };

  const mustPay =
    !next_tote_status?.can_create_tote && next_tote_status?.final_code === 'NEED_PAYMENT';
  if (!mustPay || !navigation.isFocused()) return;
  showAlert({
    message: '你有待付款的订单，未处理不能开启下个衣箱；如忘记归还，请跟随现有衣箱一起寄回',
    cancel: plainButton('跟随衣箱归还'),
    other: [mainButton('去付款', () => navigation.navigate('PaymentPending'))],
  });
}

function hintAtFreeService(tote: CurrentTote) {
  const totes = rootStores.totesStore.current_totes ?? [];
  const holdsTwo =
    totes.length === 2 && totes.every((held) => held.progress_status?.status === 'delivered');
  const goesAlong =
    tote.scheduled_return?.tote_free_service?.hint?.state === 'schedule_with_prev_tote';
  if (holdsTwo && goesAlong && (tote.customer_nth_tote ?? 0) < EXPERIENCED_NTH_TOTE) {
    showNotice('新衣箱的raz请随本衣箱一起寄回');
  }
}

/** What she should know before she sends a tote back. */
export function useOpeningAlerts(navigation: Navigation, tote: CurrentTote, isFreeOnly: boolean) {
  const warn = useLoad(() => warnOfUnpaidOrder(navigation));
  useEffect(() => {
    if (isFreeOnly) return;
    warn();
    hintAtFreeService(tote);
  }, []);
}
