/*
 * Follows the contract for payment without a password: signing it in WeChat, by hand or by a
 * countdown, and cancelling it again. A journey starts as a member, opens the Contract route, and
 * steers the service to delay, fail or lose an answer. The requests recorded for
 * EnableCustomerContract and DisableCustomerContract then show whether a tap, a countdown or a
 * retry asked as often as it should.
 */
import type { App } from '../support/App';
import { journeys } from '../support/journeys';
import { PaymentApps } from '../support/PaymentApps';

const journey = journeys();

const choose = (app: App, reason: string) => app.page.getByRole('checkbox', { name: reason }).tap();

/**
 * Leaves her at the form that asks for reasons, with none chosen yet.
 */
async function startCancelling(app: App) {
  await app.startAs('member', { contract: 'inWeChat' });
  await app.openRoute('Contract');
  await app.tap('button', '取消');
  await app.tap('button', '取消免密支付');
}

journey('she signs the contract from its screen', async (app) => {
  await app.startAs('member');
  await app.openRoute('Contract');
  await app.sees('去开通');
  await app.tapTwice('去开通');
  await new PaymentApps(app).finishSigning('sign');
  await app.sees('你已享受优先发货特权');
  await app.tap('button', '好的');
  await app.sees('已开通免密支付');
  // Two quick taps above, yet one request: the second tap must not ask for another contract.
  expect(await app.variablesOf('EnableCustomerContract')).toHaveLength(1);
});

// Nothing is tapped before the signing; the countdown alone sends the request, marked with
// open_free_service.
journey('the countdown of the free selection sends her to sign, once', async (app) => {
  await app.startAs('member');
  await app.openRoute('Contract', { openFreeService: true });
  await app.sees('开通raz');
  await new PaymentApps(app).finishSigning('sign');
  await app.arrivesAt('OpenFreeServiceSuccessful');
  expect(await app.variablesOf('EnableCustomerContract')).toMatchObject([
    { enableCustomerContractInput: { open_free_service: true } },
  ]);
  await app.goBackTo('Home');
});

journey('the countdown waits while she is in another app', async (app) => {
  await app.page.clock.install();
  await app.startAs('member');
  await app.openRoute('Contract', { openFreeService: true });
  await app.sees('开通raz');
  await app.page.evaluate(() => window.standIns.leaveApp());
  // Ten seconds pass while she is away, more than the six that suffice once she is back, so a
  // countdown that went on running would have sent its request by now.
  await app.page.clock.runFor(10_000);
  expect(await app.variablesOf('EnableCustomerContract')).toEqual([]);
  await app.page.evaluate(() => window.standIns.returnToApp());
  await app.page.clock.runFor(6000);
  await new PaymentApps(app).finishSigning('sign');
});

journey('WeChat stays closed once she has moved on, and opens when she is back', async (app) => {
  await app.startAs('member');
  await app.openRoute('Contract');
  // The answer is held for a second, long enough for her to be on another screen when it comes.
  await app.steer('next', { field: 'EnableCustomerContract', delay: 1000 });
  await app.tap('button', '去开通');
  await app.openRoute('PaymentPending');
  await app.allAnswered();
  await app.goBackTo('Contract');
  await app.tap('button', '去开通');
  await new PaymentApps(app).finishSigning('sign');
  await app.sees('你已享受优先发货特权');
  // The first answer was dropped because she had left, so her second tap asks anew.
  expect(await app.variablesOf('EnableCustomerContract')).toHaveLength(2);
});

journey('she backs out in WeChat, reads the help page and signs from there', async (app) => {
  const payment = new PaymentApps(app);
  await app.startAs('member');
  await app.openRoute('Contract');
  await app.tap('button', '去开通');
  await payment.finishSigning('refuse');
  await app.tap('button', '开通有疑问');
  await app.sees('什么时候扣款？');
  await app.tap('button', '继续开通');
  await payment.finishSigning('sign');
  await app.arrivesAt('Contract');
  await app.sees('已开通免密支付');
  // She went to WeChat twice, but the refusal must not count as a success.
  expect(await app.events('contract_success')).toHaveLength(1);
});

journey('a new member who leaves unsigned is asked why', async (app) => {
  await app.startAs('member', { firstMonth: true });
  await app.page.clock.install();
  await app.openRoute('Contract', { openFreeService: true });
  await app.sees('开通raz');
  await app.allAnswered();
  await app.goBackTo('Home');
  await app.tap('button', '担心自动扣款');
  // Six seconds would let a running countdown finish, so the empty list of requests below shows
  // that leaving stopped it.
  await app.page.clock.runFor(6000);

  const counted = (await app.sdkCalls()).filter(({ method }) => method === 'profileIncrement');
  expect(counted.map(({ args }) => args[0])).toContain('free_service_b_1');
  expect(await app.variablesOf('EnableCustomerContract')).toEqual([]);
});

journey('she cancels with a reason, at the second try', async (app) => {
  await startCancelling(app);
  for (const reason of ['不打算继续使用了', '包月价格太贵', '商品款式不喜欢'])
    await choose(app, reason);
  await app.steer('next', { field: 'DisableCustomerContract', status: 500 });
  await app.tap('button', '确认提交');
  // Until the failed request is on record, a second tap could fall into the first try.
  await app.until(async () => (await app.variablesOf('DisableCustomerContract')).length);
  await app.tap('button', '确认提交');
  await app.sees('取消成功');
  await app.tap('button', '好的');
  await app.sees('去开通');
  // The failed try is recorded too, so the last entry is the one to read. The reasons stand in the
  // order they were ticked, with a comma after each, the last included.
  expect((await app.variablesOf('DisableCustomerContract')).at(-1)).toEqual({
    disableCustomerContractInput: {
      payment_contract_id: '91001',
      contract_termination_remark: '不打算继续使用了,包月价格太贵,商品款式不喜欢,',
    },
  });
});

journey('a contract that has ended unseen counts as cancelled', async (app) => {
  await startCancelling(app);
  await choose(app, '仍会续费，只想关闭功能');
  await app.steer('next', { field: 'DisableCustomerContract', lost: true });
  await app.tap('button', '确认提交');
  await app.sees('网络异常，请稍后重试');
  // The contract ends at the service, out of the app's sight, so the second try has nothing left
  // to cancel and must still report success.
  await app.steer('do', { action: 'endContract' });
  await app.tap('button', '确认提交');
  await app.sees('取消成功');
});

journey('a cancellation that never ends lets her go, and still reports its end', async (app) => {
  await app.page.clock.install();
  await startCancelling(app);
  await choose(app, '仍会续费，只想关闭功能');
  // An answer without errors while the contract lives on: the app believes that the cancellation
  // has begun and keeps asking for its result.
  const data = { DisableCustomerContract: { errors: [] } };
  await app.steer('next', { field: 'DisableCustomerContract', data });
  await app.tap('button', '确认提交');
  await app.sees('正在获取解约结果');
  // Escape must not close the dialog while it is still waiting.
  await app.page.keyboard.press('Escape');
  await app.sees('正在获取解约结果');

  // After half a minute she is offered a way out.
  await app.page.clock.fastForward(30_000);
  await app.tap('button', '轻触屏幕关闭');
  await app.page.getByText('正在获取解约结果').waitFor({ state: 'detached' });
  // The dialog is closed by now, so this message shows that the app went on watching for the end.
  await app.steer('do', { action: 'endContract' });
  await app.sees('取消成功');
});
