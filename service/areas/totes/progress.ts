import type { Answer } from '../../core/Answer';
import { returnWaybillOf, type Stage, stageOf, type Tote } from './Tote';

const TEXTS: Record<Stage, [title: string, description: string]> = {
  locked: ['衣箱已下单', '正在为你熨烫打包'],
  shipped: ['衣箱已发货', '衣箱正在向你赶来'],
  delivered: ['衣箱已签收', '慢慢穿，喜欢的可以折扣买下'],
  scheduled_return: ['已预约归还', '请把衣物和配件放回衣箱'],
  complete: ['衣箱已归还', '仓库已收到你的衣箱'],
};

export function progressOf(tote: Tote): Answer<'ProgressStatus'> {
  const status = stageOf(tote);
  const [title, description] = TEXTS[status];
  const { locked_at, shipped_at, delivered_at, booking } = tote;
  return {
    status,
    title,
    description,
    locked_at,
    shipped_at,
    delivered_at,
    schedule_returned_at: booking?.bookedAt,
    hide_delivered_btn: false,
  };
}

export function returnShippingOf({
  booking,
  receivedAt,
}: Tote): Answer<'ReturnShippingSummary'> | null {
  if (!booking) return null;
  const shipping_code = returnWaybillOf(booking);
  if (shipping_code) return { shipping_code };
  if (receivedAt) return { placeholder: 'complete_without_shipping_code' };
  return {
    placeholder: booking.scheduled_auto_pickup
      ? 'waiting_in_transit'
      : 'incomplete_without_shipping_code',
  };
}
