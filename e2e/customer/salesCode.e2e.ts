/*
 * Covers the dialog that asks a newly signed-in customer for a sales code: correcting it, skipping
 * it, and an answer or picture that fails to come in time. The journeys share signInAsNewCustomer,
 * which ends with that dialog open. Requests under BIND are counted, or held back, to see what the
 * dialog really sent.
 */
import type { App } from '../support/App';
import { journeys } from '../support/journeys';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

const BIND = 'BindRecSalesCode';

const prompt = (app: App) => app.page.getByRole('dialog', { name: '输入推荐码' });
const type = (app: App, code: string) => prompt(app).getByRole('textbox').fill(code);

async function signInAsNewCustomer(app: App) {
  await app.startAs('visitor', { salesCode: true }, { userPersonaStore: {} });
  await app.leaveIntroduction();
  await app.tap('tab', '我的');
  await app.tap('button', '登入/注册');
  const form = new SignInForm(app);
  await form.agree();
  // Types into whatever has the focus, so the form must have put it on the code field by itself
  // after the code was requested.
  await app.page.keyboard.type(await form.askForCode('13912345678'));
  await app.passPersona();
  await prompt(app).waitFor();
}

journey(
  'she mistypes the code, corrects it, sees her coupon and reaches the plans',
  async (app) => {
    await signInAsNewCustomer(app);
    await type(app, 'WQ268');
    // Five characters are one short: 'WQ268' leaves the button disabled, while six, as in
    // 'WQ2689', can be submitted.
    expect(await prompt(app).getByRole('button', { name: '验证推荐码' }).isEnabled()).toBe(false);
    await type(app, 'WQ2689');
    await app.tap('button', '验证推荐码');
    await app.sees('推荐码不存在，请核对后重试');

    await type(app, 'WQ2688');
    await app.tapTwice('验证推荐码');
    await app.sees('你已获得晚晴赠送的加衣券');
    await app.tap('button', '去使用');
    await app.arrivesAt('JoinMember');
    // One request for the wrong code and one for the right one, in that order; the double tap adds
    // none.
    expect(await app.variablesOf(BIND)).toEqual(
      ['WQ2689', 'WQ2688'].map((rec_sales_code) => ({ input: { rec_sales_code } })),
    );
  },
);

journey('another skips it', async (app) => {
  await signInAsNewCustomer(app);
  await app.tapTwice('跳过此步');
  await prompt(app).waitFor({ state: 'detached' });
  // The second of the two taps must not be counted as another skip.
  expect(await app.events('bind_sales_code_skip')).toHaveLength(1);
  expect(await app.variablesOf(BIND)).toEqual([]);
});

journey('a code that binds after she skipped closes nothing that is open by then', async (app) => {
  await signInAsNewCustomer(app);
  let release = () => {};
  const released = new Promise<void>((resolve) => {
    release = resolve;
  });
  await app.page.route(
    () => true,
    async (route) => {
      // The route sees the page's requests in general, but holds just those whose body names the
      // binding; the others go on at once, so she can move through the app meanwhile. A request
      // without a body has null here, which the optional call lets pass.
      if (route.request().postData()?.includes(BIND)) await released;
      await route.continue();
    },
  );
  await type(app, 'MV5200');
  await app.tap('button', '验证推荐码');
  await app.tap('button', '跳过此步');
  await app.openRoute('Helper');
  await app.tap('button', '联系专属顾问');
  await app.sees('主动添加时尚顾问');

  release();
  // The late success may announce itself but must not close the dialog she has opened since. The
  // next tap needs that dialog's button to be there still.
  await app.sees('验证成功');
  await app.tap('button', '主动添加时尚顾问');
  await app.arrivesAt('WechatAdvisor');
});

journey('a coupon picture that can’t be loaded leaves no dimmed page behind', async (app) => {
  await signInAsNewCustomer(app);
  await app.page.route(/sales_code_gift/, (route) => route.abort());
  await type(app, 'WQ2688');
  await app.tap('button', '验证推荐码');
  await app.sees('验证成功');
  // A dimming layer left over from the coupon would lie between her finger and the tab, so
  // reaching the home proves that it is gone.
  await app.tap('tab', '首页');
  await app.arrivesAt('Home');
});
