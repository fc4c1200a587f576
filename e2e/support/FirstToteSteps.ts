import { Questionnaire } from './Questionnaire';

/** Her trade, her city and her family. */
export const DETAILS = ['请选择你所在的行业', '请选择你生活的城市', '请选择你的婚育状态'];

/** The questions before a first tote. The page's clock must be installed. */
export class FirstToteSteps extends Questionnaire {
  async answerHabits() {
    for (const option of ['很享受', '适中', '偶尔']) await this.choose(option);
  }

  /** From her shape to the occasions, which both orders have. */
  async answerAboutClothes(topSize = 'S') {
    await this.tick('梨型');
    await this.next('你的身材数据');
    await this.acceptWheels('请选择你的身高', '请选择你的体重', '请选择你的胸围');
    await this.next('你的常穿尺码');
    expect(await this.isChosen(topSize, '连衣裙')).toBe(true);
    await this.press('下一步');
    await this.app.tap('button', '是的');
    await this.shows('你想修饰哪些部位');
    await this.tick('手臂');
    await this.next('你一定不会穿的');
    await this.tick('毛衫', '短裤');
    await this.next('你的穿着场合');
    await this.chooseInAll('偶尔');
  }

  async finish() {
    await this.next('你的日常装扮');
    await this.choose('偶尔化妆');
    await this.choose('有耳洞');
    await this.press('开启衣箱');
  }
}
