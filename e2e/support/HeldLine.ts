import type { Page, Route } from 'playwright-core';

/** As many as a phone lets through to one host. */
const WIDTH = 5;

/**
 * A line on which the oldest questions are answered together, and the others wait behind them. So a
 * journey counts answer times, however busy the machine is.
 */
export class HeldLine {
  private readonly waiting: Route[] = [];
  private isOpen = false;

  private constructor(private readonly page: Page) {}

  static async on(page: Page) {
    const line = new HeldLine(page);
    await page.route(/\/api\/query|\/hps\//, (route) =>
      line.isOpen ? route.continue() : void line.waiting.push(route),
    );
    return line;
  }

  /** Lets so many answer times pass. */
  async pass(times: number) {
    for (let time = 0; time < times; time++) {
      await this.allSent();
      await Promise.all(this.waiting.splice(0, WIDTH).map((route) => this.answer(route)));
    }
    await this.allSent();
  }

  /** From now on it lets everything through. */
  async open() {
    this.isOpen = true;
    await Promise.all(this.waiting.splice(0).map((route) => route.continue()));
  }

  private async answer(route: Route) {
    const response = await route.fetch();
    await route.fulfill({ response });
    await route.request().response();
  }

  /** What an answer draws asks for more, up to a moment later. */
  private async allSent() {
    let sent: number;
    do {
      sent = this.waiting.length;
      await this.page.evaluate(async () => {
        await new Promise((resolve) => setTimeout(resolve, 150));
        await new Promise((resolve) => requestIdleCallback(resolve));
        await new Promise(requestAnimationFrame);
      });
    } while (this.waiting.length > sent);
  }
}
