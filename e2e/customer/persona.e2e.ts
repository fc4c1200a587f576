import type { App } from '../support/App';
import { journeys } from '../support/journeys';
import { Questionnaire } from '../support/Questionnaire';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

async function answerUpToSizes(app: App, pages: Questionnaire) {
  await pages.shows('你喜欢什么风格？');
  await app.page.getByRole('checkbox').first().tap();
  await pages.next('你的年龄是？');
  await pages.choose('25-30岁');
  await pages.choose('已婚');
  await pages.next('这些场合你多久去一次？');
  await pages.chooseInAll('偶尔');
  await pages.next('上班有着装要求吗？');
  await pages.choose('商务休闲');
  await pages.next('你常穿的尺码是？');
}

async function answerTheRest(app: App, pages: Questionnaire) {
  await pages.next('你的一天会怎么穿？');
  // The second of two quick taps is the one that counts.
  await app.page.getByRole('group', { name: '打开衣柜' }).evaluate((group) => {
    for (const option of [...group.children].slice(0, 2)) (option as HTMLElement).click();
  });
  for (const option of ['风衣', '套装', '半裙', '温柔粉', '碎花', '甜美', '礼服', '长裙', '汉服']) {
    await app.page.getByRole('button', { name: option, exact: true }).tap();
  }
  await pages.shows('最后两个小问题');
  await pages.tick('朋友推荐', '没有', '短视频', '杂志', '街拍');
  await pages.press('下一步');
  await app.sees('专属衣橱已准备好');
}

journey('a visitor takes her answers from the guide through the sign-in', async (app) => {
  const pages = new Questionnaire(app);
  await app.page.clock.install();
  await app.steer('seed', { customer: 'visitor' });
  await app.steer('next', { field: 'portrait_pages_v2', status: 500 });
  await app.start();
  for (const button of ['同意', '开启我的专属衣橱']) await app.tap('button', button);
  await answerUpToSizes(app, pages);
  await pages.choose('M', '上装');
  await pages.choose('L', '裙装');
  await answerTheRest(app, pages);
  await app.sees('尺码：M、L');
  await app.until(async () => (await pages.profile()).portrait_id);
  expect(await pages.profile()).toMatchObject({
    portrait_dress_size: 'L',
    marriage: 'married',
    occasion_yue_hui: '偶尔',
    daily_1: '衬衣',
    daily_2: '风衣',
    app_source: '短视频',
    app_medium: '杂志,街拍',
  });

  await pages.press('立即登入');
  const form = new SignInForm(app);
  await form.agree();
  await form.code.fill(await form.askForCode('13900000023'));
  await app.arrivesAt('Home');

  const [saved] = (await app.variablesOf('CreatePortraitResults')) as { input: { answers: [] } }[];
  const signIn = (await app.requests()).find(({ endpoint }) => endpoint === '/profile');
  expect(saved?.input.answers).toHaveLength(24);
  expect(signIn?.body).toMatchObject({ portrait_result: saved?.input.answers });
  expect((await app.saved('currentCustomer')).style).toMatchObject({
    top_size: 'Medium',
    dress_size: 10,
  });
});

journey(
  'a customer with a large size tells her measures too, and the introduction closes',
  async (app) => {
    const pages = new Questionnaire(app);
    await app.page.clock.install();
    await app.startAs('registered');
    await app.openRoute('SigninedPersonaIntroduction', { completed: true });
    await app.tap('button', '开启我的专属衣橱');
    await answerUpToSizes(app, pages);
    await pages.choose('XXL', '上装');
    await pages.choose('L', '裙装');
    expect(await app.page.getByRole('button', { name: '下一步' }).count()).toBe(0);
    await pages.acceptWheels('请选择你的身高', '请选择你的体重');
    await pages.press('确定');
    await pages.press('我不确定胸围尺码');
    await app.sees('160CM/46KG');
    await answerTheRest(app, pages);
    await app.sees('尺码：2XL、L');
    await pages.press('开启衣橱');
    await app.arrivesAt('Home');

    const [saved] = (await app.variablesOf('CreatePortraitResults')) as {
      input: { answers: { content?: string }[] };
    }[];
    expect(saved?.input.answers.flatMap(({ content }) => content ?? [])).toEqual([
      '160,46',
      '胸围尺码不确定',
    ]);
    expect((await app.saved('productsClothingStore')).filters).toMatchObject({
      in_stock_in_sizes: ['XXL', 'L'],
    });
  },
);

journey('a member changes her favourite styles, at the second try', async (app) => {
  await app.startAs('member');
  await app.openRoute('FavoriteStyle');
  await new Questionnaire(app).tick('我不确定');
  await app.steer('next', { field: 'CreatePortraitResults', status: 500 });
  await app.tap('button', '保存');
  await app.comesToRest();
  await app.tap('button', '保存');
  await app.arrivesAt('Home');
  expect((await app.saved('userPersonaStore')).portrait).toMatchObject({ name: '百变风格' });
});
