import type { App } from './App';

/** The tote cart, and the panels that fill it. */
export class CartScreen {
  constructor(private readonly app: App) {}

  /** For the first time on this phone, which brings the guide. */
  async open() {
    await this.app.openRoute('ShoppingCar');
    await this.passGuide();
  }

  /** A full cart has no empty slot to explain. */
  async passGuide() {
    const { page } = this.app;
    const next = page.getByRole('button', { name: '继续', exact: true });
    const last = page.getByRole('button', { name: '知道了', exact: true });
    await next.or(last).waitFor();
    while (await next.isVisible()) await next.tap();
    await last.tap();
  }

  get items() {
    return this.app.shown('cart-item');
  }

  /** The order screen is ready once the usual express is chosen and priced. */
  async order(express = '顺丰标快') {
    await this.app.tap('button', '下单衣箱');
    await this.app.sees(express);
    await this.app.comesToRest();
  }

  /** Taps the first control of this name. */
  pick(role: 'radio' | 'checkbox' | 'button', name: string | RegExp) {
    const control = this.app.page.getByRole(role, { name, exact: true }).filter({ visible: true });
    return control.first().tap();
  }
}
