import type { CustomerKind } from '@/service/areas/customers/sampleCustomers';
import type { App } from '../support/App';
import { journeys } from '../support/journeys';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

const TABS = ['首页', '选衣', '衣箱', '商城', '我的'];
const NICKNAMES = { member: '晚晴', expired: '知夏' };

const endSession = (app: App) => app.steer('do', { action: 'endSession' });

journey('a session that ends while she types is renewed over the screen', async (app) => {
  await app.startAs('member');
  await app.openProfile();
  await app.page.getByRole('button', { name: '我的昵称' }).tap();
  const field = app.page.getByPlaceholder('请输入昵称');
  await field.fill('晚晴晴');
  await endSession(app);
  await app.tap('button', '提交');
  await new SignInForm(app).signInAs('member');

  expect(await field.inputValue()).toBe('晚晴晴');
  await app.tap('button', '提交');
  await app.until(async () => (await app.saved('currentCustomer')).nickname === '晚晴晴');
});

journey(
  'she puts the right digit into her full number before she deletes the wrong one',
  async (app) => {
    await app.startAs('visitor');
    await app.tap('tab', '我的');
    await app.tap('button', '登入/注册');
    const { telephone } = new SignInForm(app);
    await telephone.fill('13800050002');
    // The full number has closed the keyboard.
    await telephone.and(app.page.locator(':not(:focus)')).waitFor();
    await telephone.evaluate((field: HTMLInputElement) => {
      field.focus();
      field.setSelectionRange(4, 4);
    });
    for (const key of ['9', 'Backspace', '9']) await app.page.keyboard.press(key);
    expect(await telephone.inputValue()).toBe('13890050002');
  },
);

journey('two customers in turn, through an expiry in each of the tabs', async (app) => {
  await app.startAs('member');
  let customer: CustomerKind & keyof typeof NICKNAMES = 'member';
  for (const tab of TABS) {
    await app.tap('tab', tab);
    await app.comesToRest();
    await endSession(app);
    await app.openRoute('Coupon');

    const former = NICKNAMES[customer];
    customer = customer === 'member' ? 'expired' : 'member';
    await new SignInForm(app).signInAs(customer);
    await app.arrivesAt('Home');
    await app.comesToRest();
    const saved = await app.page.evaluate(() => JSON.stringify({ ...localStorage }));
    // Her addresses wait for her.
    const { leftAddresses } = await app.saved('currentCustomer');
    const others = saved.replace(JSON.stringify(JSON.stringify(leftAddresses)).slice(1, -1), '');
    const names = [NICKNAMES[customer], former];
    expect(names.map((name) => others.includes(name))).toEqual([true, false]);
  }
});

journey(
  'a notification leaves the form open, and what it opens is hers once she has signed in',
  async (app) => {
    await app.startAs('member', { closet: 5 });
    await endSession(app);
    await app.openRoute('Coupon');
    const form = new SignInForm(app);
    await form.page.waitFor();
    await app.page.evaluate(() =>
      window.standIns.emit('push', 'notification', {
        notificationEventType: 'notificationOpened',
        extras: { route_name: 'Closet' },
      }),
    );
    await app.arrivesAt('Closet');
    // A visitor's answer: no products.
    await app.comesToRest();
    await form.signInAs('member');
    await app.page.getByTestId('product-card').first().waitFor();
  },
);
