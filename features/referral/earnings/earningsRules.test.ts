/*
 * Checks the wording of withdrawals and commission orders through tables of cases. The order cases
 * spread a few differences over one shared renewal, so a field that a case doesn't name keeps its
 * value from there. Rows are joined into one string before comparing, which checks their order as
 * well as their text.
 */
import type { CommissionOrder } from '../records';
import { getOrderRows, getOrderSummary } from './commissions/describeOrder';
import type { DetailRow } from './DetailRows';
import { getWithdrawalObstacle, getWithdrawalRows } from './withdrawalRules';

/**
 * Empty cells are dropped, so a row without a value leaves just its label. A third cell, such as
 * warning or alipay, shows up as a further word.
 */
const inWords = (rows: DetailRow[]) => rows.map((row) => row.filter(Boolean).join(' ')).join(' | ');

// 4999 and 5000 stand on either side of the 50 yuan limit, and a null balance counts as too small.
// The case with 0 shows that a pending withdrawal is reported ahead of a low balance.
test.each([
  [4999, false, '可提现金小于50元，不可提现'],
  [null, false, '可提现金小于50元，不可提现'],
  [5000, false, null],
  [9000, true, '你的提现申请正在处理中，请耐心等待'],
  [0, true, '你的提现申请正在处理中，请耐心等待'],
])('withdrawing %s fen, another pending: %s', (balance, has_pending_withdraw, obstacle) => {
  expect(getWithdrawalObstacle({ balance, has_pending_withdraw })).toBe(obstacle);
});

/**
 * The seconds of `created_at` are expected to be cut off: 14:36:07 becomes 14:36.
 */
const APPLIED = '申请时间 2021-03-05 14:36';
const PAYEE = '提现到 支付宝 alipay | 姓名 林 | 账号 lin';

// 'frozen' isn't a known state, so its text is missing while the other rows stay. The 'youzan'
// case has failed too, yet shows neither warning nor reason, because the channel is looked at
// first.
test.each([
  ['pending', 'alipay', `状态 等待处理 | ${APPLIED} | ${PAYEE}`],
  ['successful', 'alipay', `状态 提现成功 | ${APPLIED} | 到账时间 2021-03-08 09:00 | ${PAYEE}`],
  ['failed', null, `状态 提现失败 warning | 失败原因 账号有误 | ${APPLIED} | ${PAYEE}`],
  ['frozen', 'alipay', `状态 | ${APPLIED} | ${PAYEE}`],
  ['failed', 'youzan', '状态 提现失败 | 提现到 有赞平台'],
])('the rows of a %s withdrawal to %s', (state, channel, rows) => {
  const times = { created_at: '2021-03-05 14:36:07', paid_at: '2021-03-08 09:00:00' };
  // `paid_at` and `failed_reason` are filled in for every state, so the expected rows also prove
  // where they are left out.
  const item = {
    state,
    channel,
    amount: 5000,
    fullname: '林',
    account: 'lin',
    failed_reason: '账号有误',
    ...times,
  };
  expect(inWords(getWithdrawalRows(item))).toBe(`提现金额 ¥50.00 | ${rows}`);
});

const renewal: CommissionOrder = {
  type: 'Renewal',
  type_display_text: '续费套餐',
  customer: { nickname: '思雨', masked_telephone: '138****0001', avatar: 'customer.png' },
  subscription_type: { internal_name: '季卡', interval: 3 },
  nth_renew_order: 2,
  commission: 1050,
  expected_share_ratio: 0.07,
  salesman_level_text: '黄金',
  first_charge_paid_at: '2021-01-01 10:00',
  renewed_at: '2021-02-02 10:00',
  settled_at: '2021-03-03 10:00',
};
/**
 * Spreading is shallow, so this replaces the whole `subscription_type`, while `nth_renew_order`
 * stays 2 from the renewal.
 */
const first = {
  type: 'FirstChargeOrder',
  subscription_type: { internal_name: '月卡', interval: 1 },
};
const withTote = { ...first, first_tote_locked_at: '2021-01-04 10:00' };

// The tote time shows up for first purchases but is ignored on a renewal, and a null
// `nth_renew_order` removes the 2/3期 part.
test.each([
  ['pending', first, '首购套餐 月卡'],
  ['pending', withTote, '下单衣箱时间 2021-01-04 10:00 | 首购套餐 月卡'],
  ['pending', { type: 'FirstCharge' }, '首购套餐 季卡 2/3期'],
  ['pending', { first_tote_locked_at: '2021-01-04 10:00' }, '续费套餐 季卡 2/3期'],
  ['pending', { subscription_type: null }, '续费套餐'],
  [
    'income',
    withTote,
    '首购时间 2021-01-01 10:00 | 下单衣箱时间 2021-01-04 10:00 | 首购套餐 月卡 | 推荐官等级 黄金',
  ],
  [
    'income',
    { nth_renew_order: null },
    '续费时间 2021-02-02 10:00 | 续费套餐 季卡 | 推荐官等级 黄金',
  ],
] as const)('the %s rows of a commission with %j', (mode, differences, rows) => {
  expect(inWords(getOrderRows({ ...renewal, ...differences }, mode))).toBe(rows);
});

const teamSale = {
  child_salesman: { other_customer: { nickname: '糖糖', masked_telephone: '186****0002' } },
};

test.each([
  [
    'pending',
    { expected_commission: 0 },
    {
      kind: '续费佣金',
      commission: '+10.50',
      ratio: '佣金比例：7%',
      time: '续费时间：2021-02-02 10:00',
      pendingText: undefined,
    },
  ],
  [
    'pending',
    { ...first, expected_commission: 900, pending_state: 'waiting_for_lock' },
    {
      kind: '首购佣金',
      commission: '+9.00',
      time: '首购时间：2021-01-01 10:00',
      pendingText: '状态：等待下单',
    },
  ],
  [
    'income',
    { expected_share_ratio: 0.175 },
    { time: '结算时间：2021-03-03 10:00', ratio: '佣金比例：17.5%', name: '思雨' },
  ],
  [
    'income',
    { type: 'MyRenewal' },
    { avatar: 'own.png', name: '晚晴', telephone: '手机号：13800000001' },
  ],
  [
    'income',
    teamSale,
    {
      avatar: undefined,
      name: '糖糖',
      memberTelephone: '186****0002',
      customerName: '客户昵称：思雨',
      telephone: '客户手机号：138****0001',
    },
  ],
  [
    'income',
    { customer: null, settled_at: null, expected_share_ratio: null },
    { telephone: '手机号：', time: '结算时间：', ratio: '佣金比例：' },
  ],
] as const)('the %s summary of a commission with %j', (mode, differences, summary) => {
  const self = { avatarUrl: 'own.png', nickname: '晚晴', telephone: '13800000001' };
  // Just the fields that a case lists are compared; one listed as undefined has to be undefined.
  expect(getOrderSummary({ ...renewal, ...differences }, mode, self)).toMatchObject(summary);
});
