import dayjs from 'dayjs';
import type { Answer } from '../../core/Answer';
import { returnWaybillOf, type Tote } from './Tote';

type Scan = [hoursUnderWay: number, message: string];

const WAREHOUSE = '东莞松山湖营业点';
const USUAL_HOURS = 28;

const scansBetween = (from: string, to: string): Scan[] => [
  [0, `快递员已在【${from}】收取快件`],
  [2.3, `快件已从【${from}】发出，下一站【华南转运中心】`],
  [7.6, '快件到达【华南转运中心】'],
  [13.2, `快件已从【华南转运中心】发出，下一站【${to}】`],
  [19.4, `快件到达【${to}】`],
  [25.7, '快件正在派送途中，请保持电话畅通（快递员：陈师傅，电话：13922870415）'],
];

/** What the courier has reported so far, the latest first. */
function labelScans(route: {
  from: string;
  to: string;
  sentAt: string;
  arrivedAt?: string | null;
}): Answer<'LabelScan'>[] {
  const sent = dayjs(route.sentAt);
  const { arrivedAt } = route;
  const pace = arrivedAt ? Math.min(1, dayjs(arrivedAt).diff(sent, 'hour', true) / USUAL_HOURS) : 1;
  const scans = scansBetween(route.from, route.to)
    .map(([hours, message]) => ({ at: sent.add(hours * pace * 3607, 'second'), message }))
    .filter(({ at }) => !at.isAfter(dayjs()));
  if (arrivedAt)
    scans.push({ at: dayjs(arrivedAt), message: '快件已签收，感谢使用，期待再次为你服务' });
  return scans.reverse().map(({ at, message }) => ({
    carrier_message: message,
    carrier_updated_at: at.format(),
  }));
}

type Address = Answer<'ShippingAddress'> | null | undefined;

const branchNear = (address: Address) => `${address?.city ?? ''}${address?.district ?? ''}营业点`;

/** From the warehouse to her door. */
export const outboundScans = (address: Address, sentAt: string, arrivedAt?: string | null) =>
  labelScans({ from: WAREHOUSE, to: branchNear(address), sentAt, arrivedAt });

/** Undefined when the waybill is none of this tote's. */
export function toteLabelScans(tote: Tote, waybill: string) {
  const address = tote.tote_shipping_address;
  if (tote.shipped_at && tote.outbound_shipping_code === waybill) {
    return outboundScans(address, tote.shipped_at, tote.delivered_at);
  }
  const sentAt = tote.booking?.collectedAt;
  if (sentAt && returnWaybillOf(tote.booking) === waybill) {
    return labelScans({
      from: branchNear(address),
      to: WAREHOUSE,
      sentAt,
      arrivedAt: tote.receivedAt,
    });
  }
  return undefined;
}
