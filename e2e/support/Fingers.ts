import type { CDPSession, Page } from 'playwright-core';

type Spot = [x: number, y: number];

const STEPS = 8;

/** The touches that Playwright has no call for. */
export class Fingers {
  private constructor(private readonly session: CDPSession) {}

  static async on(page: Page) {
    return new Fingers(await page.context().newCDPSession(page));
  }

  /** Moves one finger along each way, and lifts them after a pause: nothing is thrown. */
  async drag(...ways: [from: Spot, to: Spot][]) {
    await this.move(ways);
    await new Promise((resolve) => setTimeout(resolve, 200));
    await this.send('touchEnd', []);
  }

  async throw(from: Spot, to: Spot) {
    await this.move([[from, to]]);
    await this.send('touchEnd', []);
  }

  private async move(ways: [from: Spot, to: Spot][]) {
    const at = (share: number) =>
      ways.map(([from, to]) => ({
        x: from[0] + (to[0] - from[0]) * share,
        y: from[1] + (to[1] - from[1]) * share,
      }));
    await this.send('touchStart', at(0));
    for (let step = 1; step <= STEPS; step++) await this.send('touchMove', at(step / STEPS));
  }

  /** Throws what it drags. */
  async flick([x, y]: Spot, distance: number) {
    await this.send('touchStart', [{ x, y }]);
    for (let step = 1; step <= STEPS; step++)
      await this.send('touchMove', [{ x: x + (distance * step) / STEPS, y }]);
    await this.send('touchEnd', []);
  }

  /** Sent in one go, so that a busy machine can't make two single taps of it. */
  async doubleTap([x, y]: Spot) {
    const tap = () => [this.send('touchStart', [{ x, y }]), this.send('touchEnd', [])];
    await Promise.all([...tap(), ...tap()]);
  }

  private send(type: 'touchStart' | 'touchMove' | 'touchEnd', points: { x: number; y: number }[]) {
    const touchPoints = points.map((point, id) => ({ ...point, id }));
    return this.session.send('Input.dispatchTouchEvent', { type, touchPoints });
  }
}
