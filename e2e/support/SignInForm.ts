/*
 * Drives the sign-in dialog through locators that are resolved afresh at each use. A full sign-in
 * ticks the consent, requests a code, reads it back from the local service and ends once the
 * dialog has left the page.
 */
import { type CustomerKind, SAMPLE_TELEPHONES } from '@/service/areas/customers/sampleCustomers';
import type { App } from './App';

/** The SMS sign-in form, as a test fills it in. */
export class SignInForm {
  constructor(private readonly app: App) {}

  get page() {
    return this.app.page.getByRole('dialog', { name: '登入页' });
  }

  get telephone() {
    return this.page.getByPlaceholder('你的手机号码');
  }

  get code() {
    return this.page.getByPlaceholder('接收到的验证码');
  }

  button(name: string | RegExp) {
    return this.page.getByRole('button', { name, exact: true });
  }

  agree() {
    // Matches only an unticked box, so a second call finds nothing to tap and times out.
    return this.page.getByRole('checkbox', { checked: false }).tap();
  }

  /** Returns the code that the service sent. */
  async askForCode(telephone: string) {
    await this.telephone.fill(telephone);
    await this.button('发送验证码').tap();
    // Focus on the code field is the signal to go on; only then is the service asked for the code.
    await this.code.and(this.app.page.locator(':focus')).waitFor();
    return this.lastCode(telephone);
  }

  async lastCode(telephone: string): Promise<string> {
    const answer = await this.app.page.request.get(`/_service/code?telephone=${telephone}`);
    return (await answer.json()).code;
  }

  async signInAs(customer: CustomerKind) {
    await this.agree();
    // No button is tapped after this: filling in the code must be enough to close the dialog.
    await this.code.fill(await this.askForCode(SAMPLE_TELEPHONES[customer]));
    await this.isGone();
  }

  closeAlert(text: string) {
    return this.app.page.getByRole('alertdialog', { name: text }).getByRole('button').tap();
  }

  isGone() {
    return this.page.waitFor({ state: 'detached' });
  }
}
