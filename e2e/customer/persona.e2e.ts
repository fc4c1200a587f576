/*
 * Takes customers through the style questionnaire, before and after signing in, and checks that
 * their answers reach the service, the saved profile and the clothing filters. PersonaPages moves
 * from question to question, while the journeys add what disturbs it: failed requests, double
 * taps, steps back and corrections. Answers can outlive a visit, so one journey starts with an
 * answer left unsaved in the store and expects it to be sent.
 */
import { journeys } from '../support/journeys';
import { PersonaPages } from '../support/PersonaPages';
import { Questionnaire } from '../support/Questionnaire';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

journey('a visitor takes her answers from the guide through the sign-in', async (app) => {
  const pages = new PersonaPages(app);
  await app.page.clock.install();
  await app.steer('seed', { customer: 'visitor' });
  // The first request for the question pages fails, so the questionnaire can only come up if the
  // app recovers from that without her help.
  await app.steer('next', { field: 'portrait_pages_v2', status: 500 });
  await app.start();
  for (const button of ['同意', '开启我的专属衣橱']) await app.tap('button', button);
  await pages.answerUpToSizes();
  // The next question comes up under her finger, and doesn't take the second of two taps.
  await app.page
    .getByRole('radio', { name: 'M', exact: true, includeHidden: true })
    .evaluateAll((sizes) => {
      // Clicking inside the page leaves no pause between the two, which separate taps from the
      // test would. The first M answers the tops; the second falls on the dress question that has
      // just appeared and must be ignored, hence 'M、L' in the summary further down.
      for (const size of sizes) (size as HTMLElement).click();
    });
  expect(await pages.isChosen('M', '裙装')).toBe(false);
  await pages.chooseSize('L', '裙装');
  await pages.answerTheRest();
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

  // The answers travel twice: in CreatePortraitResults, and as portrait_result in the body of the
  // sign-in request. Both must hold the same 24, or signing in would lose what the visitor chose.
  const [saved] = (await app.variablesOf('CreatePortraitResults')) as { input: { answers: [] } }[];
  const signIn = (await app.requests()).find(({ endpoint }) => endpoint === '/profile');
  expect(saved?.input.answers).toHaveLength(24);
  expect(signIn?.body).toMatchObject({ portrait_result: saved?.input.answers });
  // The chosen letters come back as the customer's style in other units: M for tops as 'Medium', L
  // for dresses as 10.
  expect((await app.saved('currentCustomer')).style).toMatchObject({
    top_size: 'Medium',
    dress_size: 10,
  });
});

journey(
  'a customer with a large size tells her measures too, and the introduction closes',
  async (app) => {
    const pages = new PersonaPages(app);
    await app.page.clock.install();
    await app.startAs('registered');
    await app.openRoute('SigninedPersonaIntroduction', { completed: true });
    await app.tap('button', '开启我的专属衣橱');
    await pages.answerUpToSizes();
    const earlier = ['上班有着装要求吗？', '这些场合你多久去一次？', '你的年龄是？'];
    for (const title of earlier) {
      await pages.press('返回按钮');
      await pages.shows(title);
    }
    await pages.choose('20岁以下');
    // Going back ended at the age question, so the way forward runs through the first two titles
    // in reverse, 这些场合你多久去一次？ and then 上班有着装要求吗？, before it reaches the sizes.
    for (const title of [...earlier.slice(0, 2).reverse(), '你常穿的尺码是？']) {
      await pages.next(title);
    }
    await pages.chooseSize('XXL', '上装');
    await pages.chooseSize('L', '裙装');
    // With XXL chosen, the step on to the next question is gone, because height, weight and bust
    // have to be asked first.
    expect(await app.page.getByRole('button', { name: '下一步' }).count()).toBe(0);
    await pages.acceptWheels('请选择你的身高', '请选择你的体重');
    await pages.press('确定');
    await pages.press('我不确定胸围尺码');
    // A correction counts, though she goes on by the arrow.
    await app.tap('button', '160CM/46KG');
    await app.tap('button', '46 KG');
    await app.page.getByRole('dialog').getByText('47', { exact: true }).tap();
    await app.page.getByRole('dialog').getByRole('button', { name: '确定' }).tap();
    await pages.answerTheRest();
    await app.sees('尺码：2XL、L');
    await pages.press('开启衣橱');
    await app.arrivesAt('Home');

    const [saved] = (await app.variablesOf('CreatePortraitResults')) as {
      input: { answers: { content?: string }[] };
    }[];
    // An answer without content becomes an empty list, which flatMap drops, so just the typed
    // measures remain. '160,47' carries the corrected weight, not the 46 accepted at first.
    expect(saved?.input.answers.flatMap(({ content }) => content ?? [])).toEqual([
      '160,47',
      '胸围尺码不确定',
    ]);
    // She was married only at the age that she chose first.
    expect(await pages.profile()).toMatchObject({ marriage: '' });
    // The filter keeps the name 'XXL', though the summary shows the same size as 2XL.
    expect((await app.saved('productsClothingStore')).filters).toMatchObject({
      in_stock_in_sizes: ['XXL', 'L'],
    });
  },
);

journey('what the service never heard of her is sent at the next start', async (app) => {
  const userAge = { portrait_question_id: '2', portrait_option_id: '22', content: '25-30岁' };
  await app.startAs('registered', {}, { userPersonaStore: { unsavedAnswers: { userAge } } });
  // A portrait in the store is the sign that the service has answered; only then must the unsaved
  // answers be cleared.
  await app.until(async () => (await app.saved('userPersonaStore')).portrait);
  expect(await app.saved('userPersonaStore')).toMatchObject({ unsavedAnswers: null });
});

journey('a member changes her favourite styles, at the second try', async (app) => {
  await app.startAs('member');
  await app.openRoute('FavoriteStyle');
  await new Questionnaire(app).tick('我不确定');
  await app.steer('next', { field: 'CreatePortraitResults', status: 500 });
  await app.tap('button', '保存');
  // The failed save has to be over before the second tap, or that tap could fall into the first
  // attempt.
  await app.comesToRest();
  await app.tap('button', '保存');
  await app.arrivesAt('Home');
  expect((await app.saved('userPersonaStore')).portrait).toMatchObject({ name: '百变风格' });
});
