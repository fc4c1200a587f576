import { toMoment } from '@/platform/clocks';
import type { Answer } from '../../core/Answer';
import { writeTime } from '../../core/dates';
import { returnWaybillOf, type Tote } from './Tote';

type Scan = [hoursUnderWay: number, message: string];

const WAREHOUSE = '东莞松山湖营业点';
/** A little longer, so that the scans don't all come at the same second. */
const HOUR_MS = 3_607_000;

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
  const sentAt = toMoment(route.sentAt);
  const arrivedAt = toMoment(route.arrivedAt);
  const scans = scansBetween(route.from, route.to)
    .map(([hours, message]) => ({ at: sentAt + hours * HOUR_MS, message }))
    .filter(({ at }) => at <= (arrivedAt || Date.now()));
  if (arrivedAt) scans.push({ at: arrivedAt, message: '快件已签收，感谢使用，期待再次为你服务' });
  return scans.reverse().map(({ at, message }) => ({
    carrier_message: message,
    carrier_updated_at: writeTime(at),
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
