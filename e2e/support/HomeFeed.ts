import type { App } from './App';
import { Fingers } from './Fingers';

/** The home tab's list, as a test moves it. */
export class HomeFeed {
  constructor(private readonly app: App) {}

  get list() {
    return this.app.shown('home-feed');
  }

  get posts() {
    return this.list.getByTestId('post-card');
  }

  get offset() {
    return this.list.evaluate((list) => list.scrollTop);
  }

  /** Of the sections, top to bottom. */
  get titles() {
    return this.list.getByRole('heading').allTextContents();
  }

  scrollTo(offset: number) {
    return this.list.evaluate((list, y) => {
      list.scrollTop = y;
    }, offset);
  }

  /** Whether a grey shape stands in view, or so many screens below it. */
  awaitsSection(screensBelow: number) {
    return this.list.evaluate((list, screens) => {
      const { top, height } = list.getBoundingClientRect();
      return [...list.querySelectorAll('[data-testid=awaited-section]')].some((shape) => {
        const place = shape.getBoundingClientRect();
        return place.bottom > top && place.top < top + (1 + screens) * height;
      });
    }, screensBelow);
  }

  turnPage() {
    return this.list.evaluate((list) => {
      list.scrollTop += list.clientHeight;
    });
  }

  /** Past all sections, which are drawn as she comes near them. */
  scrollToPosts() {
    return this.app.until(async () => {
      await this.turnPage();
      return this.posts.count();
    });
  }

  /** Goes on through the pages until the end note shows. */
  scrollToEnd() {
    const end = this.list.getByTestId('all-loaded').or(this.list.getByText('仅展示社区近期内容'));
    return this.app.until(async () => {
      await this.scrollTo(1e6);
      return end.isVisible();
    });
  }

  /** Ends when the spinner has gone again. */
  async pull() {
    const asked = async () => (await this.app.variablesOf('banner_group')).length;
    const before = await asked();
    await (await Fingers.on(this.app.page)).drag([
      [8, 200],
      [8, 480],
    ]);
    await this.app.until(async () => (await asked()) > before);
    await this.list.locator('xpath=following-sibling::*').waitFor({ state: 'detached' });
  }
}
