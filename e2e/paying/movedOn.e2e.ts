import { journeys } from '../support/journeys';
import { PaymentApps } from '../support/PaymentApps';

const journey = journeys();

journey('a debt that a reward has covered meanwhile takes no money', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member', { inDebt: true });
  await app.openRoute('CreditAccount');
  await app.tap('button', '立即还款');
  await payment.choose('微信支付');
  await payment.finish('refuse');
  await app.allAnswered();
  await app.steer('do', { action: 'topUpBalance', amount: 12.5 });
  await app.tap('button', '立即还款');
  await payment.choose('微信支付');
  await app.sees('账户已没有欠款');
  expect(await app.variablesOf('RetryPayment')).toEqual([]);
});

journey('the partners come with the plan, not with its automatic renewal', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member');
  await app.openRoute('JoinMember', { ids: ['34'] });
  const renewal = app.page.getByRole('checkbox', { name: '自动续费' });
  await renewal.tap();
  await app.page.getByRole('button', { name: /\| 立即开通$/ }).tap();
  await payment.choose('微信支付');
  await payment.finish('pay');
  await app.allAnswered();
  expect(await app.inputsOf('ExtendSubscription')).toMatchObject([
    { has_extend_member_redivurav: true },
  ]);
  expect(await app.variablesOf('EnableCustomerContract')).toEqual([]);
});

journey('an upgrade whose answer got lost is done', async (app) => {
  await app.startAs('member');
  await app.openRoute('TransferMember');
  await app.steer('next', { field: 'SubscriptionMigration', lost: true });
  await app.tap('button', '立即升级');
  await app.sees('升级成功');
  expect(await app.variablesOf('SubscriptionMigration')).toHaveLength(1);
});
