import type { App } from './App';
import { linked } from './productSamples';

export const FIT_FIELD = 'realtime_product_recommended_size_and_product_sizes';

/** The product page in front. */
export class ProductScreen {
  constructor(private readonly app: App) {}

  static async open(app: App, id: string, route = 'Details') {
    await app.openRoute(route, { item: linked(id), column: 'Link' });
    await app.arrivesAt(route);
    return new ProductScreen(app);
  }

  get list() {
    return this.app.shown('product-page');
  }

  size(name: string) {
    return this.list.getByRole('radio', { name, exact: true });
  }

  hasChosen(name: string) {
    return this.list.getByRole('radio', { name, exact: true, checked: true }).waitFor();
  }

  button(name: string) {
    return this.app.page.getByRole('button', { name, exact: true }).filter({ visible: true });
  }

  /** It comes once she has looked. */
  passGuide() {
    return this.app.tap('button', '知道了');
  }

  /** Waits for the bar's button to read so, and for the photo to have landed. */
  async settlesOn(title: string) {
    await this.button(title).waitFor();
    await this.app.shown('flight').waitFor({ state: 'detached' });
  }
}
