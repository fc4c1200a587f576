/*
 * Puts a second tap or a hover on what lies around an alert, a wheel picker and a floating panel,
 * and checks what that touch reaches. The first two journeys stop the page's clock before the
 * first tap, so that the second follows it in page time whatever the machine does. Their second
 * tap is forced, as Playwright would otherwise wait until the button could really receive it.
 */
import { journeys } from '../support/journeys';

const journey = journeys();

journey('a double tap on an alert does not answer the one that follows', async (app) => {
  await app.startAs('visitor');
  await app.page.evaluate(async () => {
    const { showAlert } = await window.workbench();
    const onClick = () => showAlert({ message: '已删除' });
    showAlert({ message: '删除吗', other: [{ title: '删除', onClick }] });
  });
  await app.sees('删除吗');

  // Time stands still, so that the taps are a double tap however slow the machine is.
  await app.page.clock.install();
  await app.page.clock.pauseAt(Date.now() + 5000);
  await app.tap('button', '删除');
  // If this tap counted, it would cancel the second alert, and the wait for 已删除 below would fail.
  await app.page.getByRole('button', { name: '取消' }).tap({ force: true });
  await app.page.clock.resume();

  await app.sees('已删除');
  await app.tap('button', '取消');
  await app.page.getByRole('alertdialog').waitFor({ state: 'detached' });
});

journey('a double tap that closes the wheels presses nothing behind', async (app) => {
  await app.startAs('visitor');
  await app.openRoute('AboutUs');
  await app.page.evaluate(async () => {
    const { panelStore } = (await window.workbench()).stores;
    panelStore.showPickerWithConfig({ data: ['甲', '乙'] });
  });
  const confirm = app.page.getByRole('button', { name: '确定' });
  // A trial tap presses nothing. It waits until the button is at rest and can be hit, so the clock
  // doesn't stop halfway through the opening.
  await confirm.tap({ trial: true });

  await app.page.clock.install();
  await app.page.clock.pauseAt(Date.now() + 5000);
  await confirm.tap();
  await app.page.clock.runFor(150);
  const row = app.page.getByRole('button', { name: '隐私设置' });
  await row.tap({ force: true });
  await app.page.clock.resume();
  await confirm.waitFor({ state: 'detached' });
  // The same row now works. Had the forced tap reached it, Privacy would already be open here.
  await row.tap();
  await app.arrivesAt('Privacy');
  await app.goBackTo('AboutUs');
});

journey('beside a floating panel the screen takes taps', async (app) => {
  await app.startAs('member', { card: 'remind_add_adviser' });
  await app.sees('专属时尚顾问安然');
  await app.page.getByText('专属时尚顾问安然').hover();
  await app.page.getByRole('tab', { name: '我的' }).tap({ trial: true });
});
