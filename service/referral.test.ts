import { QUERY_ME_PURCHASE_CREDIT } from '@/api/groups/me';
import { MUTATION_UPDATE_SALES_CODE } from '@/api/groups/referral';
import { SALESMAN, SALESMAN_CASH_FLOW, SALESMAN_ORDERS, WITHDRAWAL } from '@/api/groups/salesman';
import { testClient } from './testClient';

test('a salesman sets one code, of her own and hard to guess', async () => {
  const { post, ask } = await testClient();
  await post('/_service/seed', { customer: 'member', ownSalesCode: false });
  for (const [sales_code, objection] of [
    ['ab12', '6位字母或数字'],
    ['888888', '连续或相同'],
    ['abcDEF', '连续或相同'],
    ['654321', '连续或相同'],
    ['mv5200', '已被使用'],
    ['Qing26', null],
    ['Qing27', '不可修改'],
  ]) {
    const { data } = await ask(MUTATION_UPDATE_SALES_CODE, { input: { sales_code } });
    expect(data.UpdateSalesCode.errors).toEqual(
      objection ? [expect.stringContaining(objection)] : [],
    );
  }
});

test.each(['few', 19, 45])('her figures agree with her lists of %s', async (referralLists) => {
  const { post, ask } = await testClient();
  await post('/_service/seed', { customer: 'member', referralLists });
  const sums = { settled: 0, pending: 0 };
  for (const commission_type of ['sales', 'mentor']) {
    sums.settled += (
      await ask(SALESMAN_CASH_FLOW, { commission_type })
    ).data.salesman_cash_flows.sum;
    sums.pending += (await ask(SALESMAN_ORDERS, { commission_type })).data.salesman_orders.sum;
  }
  const { salesman } = (await ask(SALESMAN)).data;
  expect(sums).toEqual({
    settled: salesman.balance + salesman.withdrawed_amount,
    pending: salesman.unsettled_amount,
  });

  const { me } = (await ask(QUERY_ME_PURCHASE_CREDIT)).data;
  let credit = 0;
  for (const { income, amount } of me.time_cash_transactions) credit += income ? amount : -amount;
  expect(credit).toBe(me.available_purchase_credit.amount);

  const input = { fullname: '林晚晴', account: 'lin', withdraw_channel: 'alipay' };
  const withdraw = async () => (await ask(WITHDRAWAL, { input })).data.CreateSalesmanWithdraw;
  expect((await withdraw()).salesman).toMatchObject({ balance: 0, has_pending_withdraw: true });
  expect((await withdraw()).errors).toMatchObject([{ error_code: 'withdraw_pending' }]);
  await post('/_service/do', { action: 'payWithdrawal' });
  expect((await withdraw()).errors).toMatchObject([{ error_code: 'balance_too_low' }]);
});
