import type { App } from './App';

/** The tote cart, and the panels that fill it. */
export class CartScreen {
  constructor(private readonly app: App) {}

  async open() {
    await this.app.openRoute('ShoppingCar');
    await this.app.page
      .getByRole('button', { name: '下单衣箱' })
      .filter({ visible: true })
      .waitFor();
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
