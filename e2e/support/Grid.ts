import type { App } from './App';

/** Rows that are still to be drawn, and the space that stands for them, are tall empty views. */
function isDrawn(list: Element) {
  const { top, bottom } = list.getBoundingClientRect();
  return [...list.querySelectorAll(':scope > * > :empty, :scope > * > * > :empty')]
    .map((view) => view.getBoundingClientRect())
    .every((gap) => gap.height < 200 || gap.bottom <= top || gap.top >= bottom);
}

/** The product list of the screen in front, as a test reads and scrolls it. */
export class Grid {
  constructor(private readonly app: App) {}

  static async open(app: App, route: string, params?: object) {
    await app.openRoute(route, params);
    await app.arrivesAt(route);
    return new Grid(app);
  }

  get list() {
    return this.app.shown('product-list');
  }

  get cards() {
    return this.list.getByTestId('product-card');
  }

  /** The card with the buttons that lie over it. */
  cell(title: string) {
    return this.list.getByRole('button', { name: title, exact: true }).first().locator('..');
  }

  /** Of the cards that are drawn now. */
  titles() {
    return this.cards.evaluateAll((cards) => cards.map((card) => card.ariaLabel ?? ''));
  }

  /**
   * Gives the title of the card that it opens. Both in one step: after a jump the rows are drawn in
   * any order, so another card may come to stand at this place.
   */
  openCard(place: number) {
    return this.cards.nth(place).evaluate((card: HTMLElement) => {
      card.click();
      return card.ariaLabel;
    });
  }

  offset() {
    return this.list.evaluate((list) => list.scrollTop);
  }

  /** Waits until the list is long enough. */
  async scrollTo(offset: number) {
    await this.app.until(() =>
      this.list.evaluate((list, top) => {
        list.scrollTop = top;
        return Math.abs(list.scrollTop - top) < 1;
      }, offset),
    );
  }

  /** Scrolls on, a screen at a time, until something has come true. */
  async scrollUntil(read: () => Promise<unknown>) {
    const scrollOn = () =>
      this.list.evaluate((list) => {
        const before = list.scrollTop;
        list.scrollBy(0, list.clientHeight);
        return list.scrollTop > before;
      });

    // The patience is for each step: a long list takes many on a busy machine.
    for (let isTrue = false; !isTrue; ) {
      await this.app.until(async () => {
        if (!(await this.list.evaluate(isDrawn))) return false;
        isTrue = !!(await read());
        return isTrue || scrollOn();
      });
    }
  }

  /** Scrolls to the closing line, and gives the titles of all the cards on the way. */
  async readToEnd(end = this.list.getByTestId('all-loaded')) {
    const titles = new Set<string>();
    await this.scrollUntil(async () => {
      const isAtEnd =
        (await end.count()) > 0 &&
        (await this.list.evaluate(
          (list) => list.scrollHeight - list.scrollTop - list.clientHeight < 2,
        ));
      for (const title of await this.titles()) titles.add(title);
      return isAtEnd;
    });
    return [...titles];
  }

  /** Waits until the list begins with these cards. */
  async beginsWith(titles: readonly string[]) {
    await this.app.until(async () => {
      const shown = await this.titles();
      return titles.every((title, index) => title === shown[index]);
    });
  }
}
