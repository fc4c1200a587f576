/*
 * Decides whether a salesman may withdraw now, and lays out a withdrawal as label-and-value rows.
 * Balances arrive in fen and are converted to yuan before they meet the limit. The payee rows are
 * exported on their own, and the full layout ends with them unless the channel is 'youzan'.
 */
import { fenText, fromFen } from '@/common/yuan';
import type { Salesman } from '@/stores/customer/SalesmanStore';
import type { Maybe } from '@/stores/records';
import { formatTime } from '../parts/formatTime';
import type { Withdrawal } from '../records';
import type { DetailRow } from './DetailRows';

const SMALLEST_YUAN = 50;

/** Why she can't withdraw now; null when she can. */
export function getWithdrawalObstacle(
  salesman: Maybe<Pick<Salesman, 'balance' | 'has_pending_withdraw'>>,
) {
  // Comes before the balance check, so a balance of 0 with a withdrawal pending gives this reason
  // and not the limit.
  if (salesman?.has_pending_withdraw) return '你的提现申请正在处理中，请耐心等待';
  // 4999 fen is 49.99 yuan and refused; 5000 is exactly 50 and allowed.
  return fromFen(salesman?.balance) < SMALLEST_YUAN ? '可提现金小于50元，不可提现' : null;
}

const STATE_TEXTS = new Map<Maybe<string>, string>([
  ['pending', '等待处理'],
  ['successful', '提现成功'],
  ['failed', '提现失败'],
]);

export const TO_ALIPAY: DetailRow = ['提现到', '支付宝', 'alipay'];

export const getPayeeRows = ({ fullname, account }: Partial<Withdrawal>): DetailRow[] => [
  TO_ALIPAY,
  ['姓名', fullname],
  ['账号', account],
];

export function getWithdrawalRows(item: Partial<Withdrawal>): DetailRow[] {
  // Undefined for a state outside the map; the row then keeps its label without a text.
  const stateText = STATE_TEXTS.get(item.state);
  const amount: DetailRow = ['提现金额', fenText(item.amount)];
  const state: DetailRow = ['状态', stateText];
  const applied: DetailRow = ['申请时间', formatTime(item.created_at)];
  const payee = getPayeeRows(item);

  // Has to precede the switch, as this channel gets the same three rows in every state, without
  // times, reason or payee.
  if (item.channel === 'youzan') return [amount, state, ['提现到', '有赞平台']];
  switch (item.state) {
    case 'successful':
      return [amount, state, applied, ['到账时间', formatTime(item.paid_at)], ...payee];
    case 'failed':
      return [
        amount,
        ['状态', stateText, 'warning'],
        ['失败原因', item.failed_reason],
        applied,
        ...payee,
      ];
    default:
      return [amount, state, applied, ...payee];
  }
}
