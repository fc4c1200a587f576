import type { App } from './App';

const WAYS_OUT = { pay: '付款', refuse: '取消付款', leave: '直接返回' };

/** The chooser of payment types, and the pages that play WeChat and Alipay in a browser. */
export class PaymentApps {
  constructor(private readonly app: App) {}

  /** In the open chooser. Returns the words of the button that she confirmed with. */
  async choose(type: '微信支付' | '支付宝支付') {
    await this.app.page.getByRole('radio', { name: type }).tap();
    const button = this.app.page.getByRole('button', { name: /^(确认|免密)支付\s+¥/ });
    const words = await button.textContent();
    await button.tap();
    return words;
  }

  /** Returns the amount that the page asked for. "leave" comes back without an answer. */
  async finish(way: keyof typeof WAYS_OUT) {
    const amount = await this.page.getByText(/^¥/).textContent();
    await this.take(WAYS_OUT[way]);
    return Number(amount?.slice(1));
  }

  finishSigning(way: 'sign' | 'refuse') {
    return this.take(way === 'sign' ? '同意开通' : '暂不开通');
  }

  /** When the SDK answers: before the app is in front again (the default), after that, or never. */
  answer(when: 'before' | 'after' | 'never') {
    return this.app.page.evaluate((chosen) => {
      window.standIns.setSwitch('paymentAnswersLate', chosen === 'after');
      window.standIns.setSwitch('paymentNeverAnswers', chosen === 'never');
    }, when);
  }

  private get page() {
    return this.app.page.getByRole('dialog', { name: /^(微信支付|支付宝)$/ });
  }

  private take(button: string) {
    return this.page.getByRole('button', { name: button, exact: true }).tap();
  }
}
