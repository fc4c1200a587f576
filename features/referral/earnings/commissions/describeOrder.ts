/*
 * Turns a commission order into display text: one summary object, and a list of label-and-value
 * rows. Both exported functions tell first purchases from renewals by the same check on `type`,
 * and both take a mode that decides which times or rows appear. Everything is worked out from the
 * arguments, with no state kept between calls.
 */
import { fenText } from '@/common/yuan';
import type { Maybe } from '@/stores/records';
import { formatTime } from '../../parts/formatTime';
import type { CommissionOrder } from '../../records';
import type { DetailRow } from '../DetailRows';

/** "income" has been credited to her, "pending" is still expected. */
export type OrderMode = 'income' | 'pending';

interface Self {
  avatarUrl: Maybe<string>;
  nickname: Maybe<string>;
  telephone: Maybe<string>;
}

/**
 * A state that isn't listed, or none at all, leaves `pendingText` undefined.
 */
const PENDING_TEXTS = new Map<Maybe<string>, string>([
  ['waiting_for_lock', '状态：等待下单'],
  ['waiting_for_settle', '状态：等待发放'],
]);

/**
 * Matches part of the type, so 'FirstCharge' and 'FirstChargeOrder' both count; a missing type is
 * treated as a renewal.
 */
const isFirstCharge = (order: CommissionOrder) => !!order.type?.includes('FirstCharge');

/** 0.07 × 100 is 7.000000000000001. */
const formatRatio = (ratio: Maybe<number>) =>
  ratio == null ? '' : `${Math.round(ratio * 10_000) / 100}%`;

function getTime(order: CommissionOrder, mode: OrderMode) {
  if (mode === 'income') return `结算时间：${formatTime(order.settled_at)}`;
  return isFirstCharge(order)
    ? `首购时间：${formatTime(order.first_charge_paid_at)}`
    : `续费时间：${formatTime(order.renewed_at)}`;
}

export function getOrderSummary(order: CommissionOrder, mode: OrderMode, self: Self) {
  const { customer } = order;
  const member = order.child_salesman?.other_customer;
  const payer =
    order.type === 'MyRenewal'
      ? { avatar: self.avatarUrl, nickname: self.nickname, masked_telephone: self.telephone }
      : customer;
  // Taken whole, not field by field: a member without an avatar doesn't borrow the payer's.
  const person = member ?? payer;

  // An `expected_commission` of 0 falls through to `commission`, so 0 beside 1050 shows +10.50.
  return {
    kind: isFirstCharge(order) ? '首购佣金' : '续费佣金',
    commission: fenText(order.expected_commission || order.commission, '+'),
    avatar: person?.avatar,
    name: person?.nickname,
    memberTelephone: member?.masked_telephone,
    pendingText: PENDING_TEXTS.get(order.pending_state),
    customerName: member ? `客户昵称：${customer?.nickname ?? ''}` : null,
    telephone: `${member ? '客户手机号' : '手机号'}：${payer?.masked_telephone ?? ''}`,
    turnover: fenText(order.amount, '成交额：'),
    time: getTime(order, mode),
    ratio: `佣金比例：${formatRatio(order.expected_share_ratio)}`,
  };
}

/**
 * Order 2 with an interval of 3 gives 季卡 2/3期; a first purchase with an interval of 1 gives just
 * the name.
 */
function getPlanText(order: CommissionOrder) {
  const { internal_name: name, interval } = order.subscription_type ?? {};
  const hasTerms =
    order.nth_renew_order != null && !!interval && !(isFirstCharge(order) && interval === 1);
  return hasTerms ? `${name ?? ''} ${order.nth_renew_order}/${interval}期` : name;
}

export function getOrderRows(order: CommissionOrder, mode: OrderMode): DetailRow[] {
  const isFirst = isFirstCharge(order);
  const rows: DetailRow[] = [[isFirst ? '首购套餐' : order.type_display_text, getPlanText(order)]];
  // Goes in front of the plan row; in income mode the payment time is then set before both.
  if (isFirst && order.first_tote_locked_at)
    rows.unshift(['下单衣箱时间', formatTime(order.first_tote_locked_at)]);
  if (mode === 'pending') return rows;

  const paid: DetailRow = isFirst
    ? ['首购时间', formatTime(order.first_charge_paid_at)]
    : ['续费时间', formatTime(order.renewed_at)];
  return [paid, ...rows, ['推荐官等级', order.salesman_level_text]];
}
