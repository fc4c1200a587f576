import path from 'node:path';
import { chinaNow } from '@/platform/clocks';
import type { App } from './App';

const PHOTO = path.join(__dirname, '../../assets/images/brand/app_icon.png');

/** The questionnaire and the results of the styling service. */
export class StylingScreens {
  static readonly guideSeen = { guide: { recommendedResultGuide: true } };

  constructor(private readonly app: App) {}

  /** On the current page of either pager. */
  control(role: 'button' | 'checkbox' | 'radio', name: string) {
    return this.app.page.getByRole(role, { name, exact: true }).filter({ visible: true });
  }

  /** From the entrance of an invited member. */
  async beginQuestions() {
    await this.app.tap('button', '免费参与');
    await this.app.tap('button', '开始回答');
    await this.isAtStep(1);
  }

  /** Waits until that page has slid in, and the one before it is out of sight. */
  async isAtStep(step: number) {
    await this.app.page.getByLabel(`第${step}步，共5步`).waitFor();
    const buttons = this.app.page.getByText(/^(下一步|提交)$/).filter({ visible: true });
    await this.app.until(async () => (await buttons.count()) === 1);
  }

  async goOnTo(step: number) {
    await this.control('button', '下一步').tap();
    await this.isAtStep(step);
  }

  async chooseTomorrow() {
    const tomorrow = chinaNow().add(1, 'day');
    await this.control('radio', tomorrow.format('M月D日')).tap();
    return tomorrow.format('YYYY-MM-DD');
  }

  async addPhoto() {
    const chooser = this.app.page.waitForEvent('filechooser');
    await this.control('button', '添加照片').first().tap();
    await (await chooser).setFiles(PHOTO);
    await this.control('button', '第1张照片').waitFor();
  }

  /** Waits until the results rest at this page. */
  isAtPage(index: number) {
    const page = this.app.shown('result-page').nth(index);
    return this.app.until(async () => (await page.getAttribute('aria-hidden')) !== 'true');
  }

  async jumpToPage(index: number) {
    await this.app
      .shown('result-pager')
      .evaluate((pager, to) => pager.scroll(pager.clientWidth * to, 0), index);
    await this.isAtPage(index);
  }

  /** Of the look in view. To tap what still moves, the test's browser would turn the page. */
  async openShopwindow() {
    await this.control('button', '查看搭配单品').tap();
    const arrow = this.control('button', '回到视频');
    await this.app.until(() =>
      arrow.evaluate((element) => {
        let view: Element | null = element;
        while (view && !view.scrollTop) view = view.parentElement;
        return view && view.scrollTop + view.clientHeight > view.scrollHeight - 3;
      }),
    );
  }

  playingVideos() {
    return this.app
      .shown('result-pager')
      .evaluate(
        (pager) => [...pager.querySelectorAll('video')].filter(({ paused }) => !paused).length,
      );
  }
}
