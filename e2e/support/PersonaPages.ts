import { Questionnaire } from './Questionnaire';

/** The persona questionnaire, from her styles to the summary. The page's clock must be installed. */
export class PersonaPages extends Questionnaire {
  async answerUpToSizes() {
    await this.shows('你喜欢什么风格？');
    await this.app.page.getByRole('checkbox').first().tap();
    await this.next('你的年龄是？');
    await this.choose('25-30岁');
    await this.choose('已婚');
    await this.next('这些场合你多久去一次？');
    await this.chooseInAll('偶尔');
    await this.next('上班有着装要求吗？');
    await this.choose('商务休闲');
    await this.next('你常穿的尺码是？');
  }

  /** A size's question takes no tap while the one before it folds up. */
  async chooseSize(size: string, kind: string) {
    await this.app.page.clock.fastForward(1000);
    await this.choose(size, kind);
  }

  async answerTheRest() {
    await this.next('你的一天会怎么穿？');
    // The second of two quick taps is the one that counts.
    await this.app.page.getByRole('group', { name: '打开衣柜' }).evaluate((group) => {
      for (const option of [...group.children].slice(0, 2)) (option as HTMLElement).click();
    });
    const rest = ['风衣', '套装', '半裙', '温柔粉', '碎花', '甜美', '礼服', '长裙', '汉服'];
    for (const option of rest) {
      await this.app.page.getByRole('button', { name: option, exact: true }).tap();
    }
    await this.shows('最后两个小问题');
    await this.tick('朋友推荐', '没有', '短视频', '杂志', '街拍');
    await this.press('下一步');
    await this.app.sees('专属衣橱已准备好');
  }
}
