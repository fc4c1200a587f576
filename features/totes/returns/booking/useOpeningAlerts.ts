import { useEffect, useState } from 'react';
import { SERVICE_TYPES } from '@/api';
import type { ScreenProps } from '@/common/navigation/ScreenProps';
import { ask } from '@/common/requests/ask';
import { useLoad } from '@/common/requests/useLoad';
import { whenWelcome } from '@/common/unasked/whenWelcome';
import { useLatest } from '@/platform/useLatest';
import { rootStores } from '@/stores';
import type { CurrentTote } from '@/stores/orders/TotesStore';
import { mainButton, plainButton, showAlert, showNotice } from '../../parts/alerts';

/** From this tote on she is taken to know how the free selection goes back. */
const EXPERIENCED_NTH_TOTE = 4;

/** A free selection that goes back with this tote, not with the newer one that brought it. */
function mayMissFreeService(tote: CurrentTote) {
  const totes = rootStores.totesStore.current_totes ?? [];
  const holdsTwo =
    totes.length === 2 && totes.every((held) => held.progress_status?.status === 'delivered');
  const goesAlong =
    tote.scheduled_return?.tote_free_service?.hint?.state === 'schedule_with_prev_tote';
  return holdsTwo && goesAlong && (tote.customer_nth_tote ?? 0) < EXPERIENCED_NTH_TOTE;
}

/** Tells her once, however often it is found to be so. */
function useWord(kind: 'unpaid fee' | 'question', isDue: boolean, tell: () => void) {
  const latest = useLatest(tell);
  useEffect(() => {
    if (!isDue) return;
    return whenWelcome({
      kind,
      place: 'ToteReturn',
      choose: () => true,
      isOnce: true,
      open: () => latest.current(),
    });
  }, [kind, isDue, latest]);
}

/** What she should know before she sends a tote back. Use it in an `observer`. */
export function useOpeningAlerts(
  navigation: ScreenProps<'ToteReturn'>['navigation'],
  tote: CurrentTote,
  isFreeOnly: boolean,
) {
  const [mustPay, setMustPay] = useState(false);
  const askWhetherToPay = useLoad(async () => {
    const { me } = await ask(SERVICE_TYPES.totes.QUERY_NEXT_TOTE_STATUS, {});
    const status = me?.subscription?.next_tote_status;
    setMustPay(!status?.can_create_tote && status?.final_code === 'NEED_PAYMENT');
  });
  useEffect(() => {
    if (!isFreeOnly) askWhetherToPay();
  }, [isFreeOnly, askWhetherToPay]);

  useWord('unpaid fee', mustPay, () =>
    showAlert({
      message: '你有待付款的订单，未处理不能开启下个衣箱；如忘记归还，请跟随现有衣箱一起寄回',
      cancel: plainButton('跟随衣箱归还'),
      other: [mainButton('去付款', () => navigation.navigate('PaymentPending'))],
    }),
  );
  useWord('question', !isFreeOnly && mayMissFreeService(tote), () =>
    showNotice('新衣箱的raz请随本衣箱一起寄回'),
  );
}
