/*
 * Plays the career of a salesman: applying, choosing a code, earning a commission from a new
 * customer, and withdrawing it. The buyer runs in a browser context of her own, while both sides
 * talk to the same service, so her purchase shows up in the salesman's centre. Settling, refusing
 * and paying a withdrawal are steered on the service, and the centre is reopened where the app has
 * to ask again. Lost, failed and delayed answers check that money is requested once and that old
 * data doesn't come back.
 */
import { App, PATIENCE_MS } from '../support/App';
import { earlierVisit } from '../support/earlierVisit';
import { journeys } from '../support/journeys';
import { PHONE } from '../support/launchBrowser';
import { PaymentApps } from '../support/PaymentApps';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

const field = (app: App, name: string) =>
  app.page.getByRole('textbox', { name }).filter({ visible: true });

/**
 * Playwright matches a name in part unless told otherwise, so '可提现' also finds a button whose name
 * includes an amount. Of several visible matches the first is tapped.
 */
const tapText = (app: App, text: string) =>
  app.page.getByRole('button', { name: text }).filter({ visible: true }).first().tap();

/**
 * Names of the open routes from the bottom up; the last is the page on top.
 */
const stack = (app: App) =>
  app.page.evaluate(async () => (await window.workbench()).stackedRoutes().map(({ name }) => name));

/** The centre asks only when it opens. */
async function reopenCentre(app: App) {
  await app.openRoute('Account');
  await app.arrivesAt('Account');
  await app.tap('button', '推荐官中心');
  await app.arrivesAt('SalesmanCenter');
  await app.comesToRest();
}

/**
 * Submitting only opens the question. The double tap on 确定 must start one withdrawal, which the
 * callers check by counting CreateSalesmanWithdraw.
 */
async function confirmWithdrawal(app: App) {
  await app.tap('button', '提交');
  await app.sees('请确认提现申请的信息无误');
  await app.tapTwice('确定');
}

/** On a phone of her own, a new customer names the code and pays for a month. */
async function buyWithCode({ page }: App, code: string) {
  // A separate context has its own storage, so signing in here leaves the member's session on the
  // other page alone. The base address is passed on because a context made by hand doesn't take it
  // over.
  const context = await page
    .context()
    .browser()
    ?.newContext({ ...PHONE, baseURL: page.url() });
  if (!context) throw new Error('The browser has gone.');
  // Set by hand for the same reason: the first context's timeout doesn't carry over to this one.
  context.setDefaultTimeout(PATIENCE_MS);
  const app = new App(await context.newPage());
  const form = new SignInForm(app);
  await app.start(earlierVisit('visitor', null));
  await app.tap('tab', '我的');
  await app.tap('button', '登入/注册');
  await form.agree();
  await form.code.fill(await form.askForCode('13800000002'));
  await form.isGone();
  await app.comesToRest();

  await app.openRoute('FillSalesCode');
  await field(app, '推荐码').fill(code);
  // The binding's answer is lost, but 验证成功 has to appear all the same, and the count at the end
  // allows no second request.
  await app.steer('next', { field: 'BindRecSalesCode', lost: true });
  await app.tapTwice('验证推荐码');
  await app.sees('验证成功');
  // Closes the success dialog through the app's own store, so that it doesn't cover the plans.
  await app.page.evaluate(async () => (await window.workbench()).stores.modalStore.hide());
  await app.openRoute('JoinMember');
  await app.shown('pay-plan').filter({ hasText: '¥399' }).tap();
  const apps = new PaymentApps(app);
  await apps.choose('支付宝支付');
  await apps.finish('pay');
  await app.arrivesAt('CreateMember');
  expect(await app.variablesOf('BindRecSalesCode')).toHaveLength(1);
  await app.close();
}

/** From her own tab to the centre. Refused at first, and then held up by a failure. */
async function becomeSalesman(app: App) {
  await app.tap('tab', '我的');
  await app.tap('button', '邀请好友');
  await app.sees('把邀请链接发给好友');
  await app.comesToRest();
  await app.tap('button', '推荐官招募');
  await app.tap('button', '申请成为推荐官');
  await app.sees('成功邀请1位好友后即可申请');
  await app.tap('button', '我知道了');

  for (const action of ['registerFriend', 'friendBuys']) await app.steer('do', { action });
  await app.steer('next', { field: 'CreateSalesmanRequest', status: 500 });
  await app.tap('button', '申请成为推荐官');
  await app.allAnswered();
  // After the failure with status 500 she must still be on the page with the button, able to try
  // again.
  expect((await stack(app)).at(-1)).toBe('RecruitSalesman');
  await app.tapTwice('申请成为推荐官');
  await app.sees('申请成功');
  await app.goBackTo('ApplyForSalesmanSuccessful');
  await app.tap('button', '进入推荐官中心');
  await app.arrivesAt('SalesmanCenter');
  // The pages of the application must be gone from the stack, or going back from the centre would
  // lead into a finished application.
  expect(await stack(app)).toEqual(['SalesmanCenter']);
  // One request refused for want of a friend, one failed with 500, and one from the double tap: 1
  // + 1 + 1 = 3.
  expect(await app.variablesOf('CreateSalesmanRequest')).toHaveLength(3);
}

journey(
  'a member becomes a salesman, and withdraws her first commission at the second try',
  async (app) => {
    await app.startAs('member', {
      salesman: 'none',
      referralLists: 0,
      salesmanApplication: 'needsFriend',
    });
    await becomeSalesman(app);
    await app.tap('button', '设置');
    await field(app, '推荐码').fill('Qing26');
    // The code is changed though the answer gets lost, so the centre has to show Qing26 without a
    // second attempt by her.
    await app.steer('next', { field: 'UpdateSalesCode', lost: true });
    await app.tap('button', '提交');
    await app.tap('button', '确定');
    await app.sees('推荐码 Qing26');

    await buyWithCode(app, 'Qing26');
    await tapText(app, '待结算');
    await app.sees('小满');
    await app.sees('状态：等待下单');
    // The customer paid ¥399, and 15 percent of that is ¥59.85.
    await app.sees('合计：¥59.85');

    await app.steer('do', { action: 'settleCommission' });
    await reopenCentre(app);
    await tapText(app, '可提现');
    await app.tap('button', '提现');
    await field(app, '姓名').fill('林晚晴');
    await app.tap('button', '提交');
    await app.sees('请输入支付宝账号');
    await field(app, '账号').fill('lin@example.com');
    await confirmWithdrawal(app);
    await app.tap('button', '完成');
    await app.arrivesAt('SalesmanCenter');

    await app.steer('do', { action: 'refuseWithdrawal' });
    await reopenCentre(app);
    await tapText(app, '可提现');
    await app.tap('button', '提现');
    // Name and account aren't typed again: the form must bring them along from the refused
    // withdrawal. The two equal inputs at the end prove that it did.
    await confirmWithdrawal(app);
    await app.tap('button', '完成');
    await app.steer('do', { action: 'payWithdrawal' });
    await tapText(app, '59.85 已提现');
    await tapText(app, '提现记录');
    await app.sees('支付宝账号不存在');
    await tapText(app, '提现成功');
    await app.sees('到账时间');
    const input = { fullname: '林晚晴', account: 'lin@example.com', withdraw_channel: 'alipay' };
    expect(await app.variablesOf('CreateSalesmanWithdraw')).toEqual([{ input }, { input }]);
  },
);

journey(
  'a withdrawal that a push opened survives failures, and ends over the tabs',
  async (app) => {
    await app.startAs('member');
    await app.openRoute('SalesmanWithdrawalApplication');
    await field(app, '姓名').fill('林晚晴');
    await field(app, '账号').fill('lin');
    // Two kinds of failure must end in the same message: a request that fails outright, and an
    // answer that reports no success but names no error to show.
    for (const failure of [
      { status: 500 },
      { data: { CreateSalesmanWithdraw: { success: false, errors: [] } } },
    ]) {
      await app.steer('next', { field: 'CreateSalesmanWithdraw', ...failure });
      await confirmWithdrawal(app);
      await app.sees('提现失败，请重试');
      await app.comesToRest();
    }

    // A second's delay keeps the withdrawal under way long enough to see the account field locked,
    // and to tap 提交 twice more without a new question coming up.
    await app.steer('next', { field: 'CreateSalesmanWithdraw', delay: 1000 });
    await confirmWithdrawal(app);
    expect(await field(app, '账号').isEditable()).toBe(false);
    await app.tapTwice('提交');
    await app.sees('提现申请已提交，请耐心等待');
    expect(await app.page.getByRole('alertdialog').count()).toBe(0);
    await app.tap('button', '完成');
    await app.sees('黄金推荐官');
    expect(await stack(app)).toEqual(['SalesmanCenter']);
    await app.goBackTo('Home');
    // Two failed attempts and the one that succeeded; the taps during the delay added nothing.
    expect(await app.variablesOf('CreateSalesmanWithdraw')).toHaveLength(3);
  },
);

journey('a withdrawal whose answer got lost leaves no old balance behind', async (app) => {
  await app.startAs('member');
  // This first answer is held for eight seconds, and the wait for its request makes sure that it
  // was asked before the withdrawal. It thus arrives late with the balance from before.
  await app.steer('next', { field: 'salesman', delay: 8000 });
  await app.openRoute('SalesmanCenter');
  await app.until(async () => (await app.variablesOf('salesman')).length);
  await tapText(app, '可提现');
  await app.tap('button', '提现');
  await field(app, '姓名').fill('林晚晴');
  await field(app, '账号').fill('lin');
  await app.steer('next', { field: 'CreateSalesmanWithdraw', lost: true });
  await confirmWithdrawal(app);
  await app.sees('提现申请已提交，请耐心等待');
  await app.tap('button', '完成');
  // The old answer must be in before the balance is looked at again; otherwise the check would
  // pass without having met it.
  await app.allAnswered();
  await tapText(app, '可提现');
  await app.sees('你的提现申请正在处理中，请耐心等待');
  expect(await app.variablesOf('CreateSalesmanWithdraw')).toHaveLength(1);
});

journey('the other type of commission starts afresh, whatever is still on its way', async (app) => {
  await app.startAs('member', { referralLists: 20 });
  // The sales list is still on its way when she changes to the other tab. Its entries,
  // recognisable by 有赞平台佣金, must not turn up among the mentor's once the answer has come.
  await app.steer('next', { field: 'salesman_cash_flows', delay: 1500 });
  await app.openRoute('SalesmanGrossIncome');
  await app.tap('tab', '伯乐奖励');
  await app.sees('佣金比例：3%');
  await app.allAnswered();
  expect(await app.page.getByText('有赞平台佣金').count()).toBe(0);

  // Scrolling to the last entry is what asks for more. It is repeated until a third request is
  // out, because the list may still be growing at the first try.
  await app.until(async () => {
    await app.page.getByRole('button', { name: '详情' }).last().scrollIntoViewIfNeeded();
    return (await app.variablesOf('salesman_cash_flows')).length > 2;
  });
  // The mentor list must begin at page 1 and go on to 2. Counting on from the sales list would
  // have skipped its first page.
  expect(await app.variablesOf('salesman_cash_flows')).toMatchObject([
    { commission_type: 'sales', page: 1 },
    { commission_type: 'mentor', page: 1 },
    { commission_type: 'mentor', page: 2 },
  ]);
});
