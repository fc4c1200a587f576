/*
 * Leads a member through the styling service, from the stylist's letter and questions to the
 * finished looks, and then through the daily recommendations and the advisor page. The long
 * journey is one chain in which each part needs the one before: the answers must be accepted
 * before the styling can be finished, and a dress must be a favourite before it is picked from the
 * favourites. Failures and double taps are mixed in, and the lists of requests show that neither
 * loses nor repeats anything.
 */
import type { App } from '../support/App';
import { journeys } from '../support/journeys';
import { StylingScreens } from '../support/StylingScreens';

const journey = journeys();

const DRESS = '砖红收腰大摆连衣裙';
const SHIRT = '雾蓝真丝衬衣';

/**
 * Opens the entrance directly after the start. The flags are seeded with the member, and the
 * storage is passed on to the start as it is.
 */
async function enter(app: App, flags: object, storage = {}) {
  await app.startAs('member', { ...flags }, storage);
  await app.openRoute('RecommendEntrance');
  return new StylingScreens(app);
}

async function dragMouse(app: App, [fromX, fromY]: [number, number], [toX, toY]: [number, number]) {
  const { mouse } = app.page;
  await mouse.move(fromX, fromY);
  await mouse.down();
  // The way is split into four moves, so the page sees a drag in progress and not one jump.
  await mouse.move(toX, toY, { steps: 4 });
  await mouse.up();
}

/**
 * An answer picked from options. Answers in free form have the opposite shape: no option id, and
 * the text in content.
 */
const choice = (mvp_question_id: number, mvp_option_id: number) => ({
  mvp_question_id,
  mvp_option_id,
  content: '',
});

/** From the letter to the waiting page, through failures and double taps. */
async function answerStylist(app: App, screens: StylingScreens) {
  await screens.beginQuestions();
  expect(await app.variablesOf('AcceptRecommendService')).toHaveLength(1);
  // Going on without a choice has to bring the notice instead of the next step.
  await app.tap('button', '下一步');
  await app.sees('你还有信息未填写');
  await app.page.keyboard.press('Escape');
  await app.tap('button', '留下');

  for (const name of ['周末出游', '日常通勤', '温柔', '优雅'])
    await screens.control('checkbox', name).tap();
  // Two taps may move only one step; otherwise she would skip the second page unanswered.
  await app.tapTwice('下一步');
  await screens.isAtStep(2);
  await screens.control('checkbox', '吊带').tap();
  await screens.goOnTo(3);

  // The photo arrives only with the second try, which the submission waits for.
  await app.steer('next', { path: '/uploads', status: 500 });
  await screens.addPhoto();
  await screens.goOnTo(4);
  await screens.goOnTo(5);
  const date = await screens.chooseTomorrow();
  await app.steer('next', { field: 'CreateMvpResults', status: 500 });
  await app.tapTwice('提交');
  // The first submission has to be on its way before the next tap, so that this tap counts as a
  // new try after the failure.
  await app.until(async () => (await app.variablesOf('CreateMvpResults')).length);
  await screens.control('button', '提交').tap();
  await app.sees('搭配师正在为你选衣');

  const answers = [
    choice(9, 901),
    choice(10, 1001),
    choice(3, 301),
    choice(4, 403),
    choice(4, 401),
    { mvp_question_id: 11, mvp_option_id: null, content: date },
    choice(12, 1201),
    { mvp_question_id: 13, mvp_option_id: null, content: expect.stringContaining('/uploads/') },
  ];
  // Two requests in all: the failed one and its repetition. The double tap has added none, and the
  // second try carries the same answers as the first, the photo's address included.
  expect(await app.variablesOf('CreateMvpResults')).toEqual([
    { input: { answers } },
    { input: { answers } },
  ]);
  await app.tap('button', '好的');
  await app.arrivesAt('Home');
}

journey(
  'she answers the stylist, watches the looks, puts a dress into her tote and comes back',
  async (app) => {
    const screens = await enter(app, { stylingService: 'invite', cart: 'empty' });
    await answerStylist(app, screens);
    await app.steer('do', { action: 'finishStyling' });
    await app.openRoute('RecommendEntrance');
    await app.tap('button', '开启服务');
    await app.tap('button', '我知道了');
    await app.tap('button', '关闭按钮');
    await app.tap('button', '取消');

    // The mouse moves 260 pixels to the left, which brings the next page.
    await dragMouse(app, [320, 300], [60, 300]);
    await screens.isAtPage(1);
    // Exactly one video may play; that of the page she has left must have stopped.
    await app.until(async () => (await screens.playingVideos()) === 1);
    await screens.control('button', '重播').waitFor();
    await screens.openShopwindow();
    await screens.control('button', '收藏').first().tap();
    await screens.control('button', '已收藏').waitFor();
    await app.page.getByRole('button', { name: DRESS }).tap();
    await app.sees('取消收藏');
    await app.page.keyboard.press('Escape');
    // The details must be gone from the page before the next tap, or they could still lie over the
    // button.
    await app.page.getByRole('dialog').waitFor({ state: 'detached' });

    await app.tap('button', '收藏夹');
    await screens.control('button', DRESS).waitFor();
    await app.page.keyboard.press('Escape');
    await app.tap('button', '收藏夹');
    await screens.control('button', DRESS).tap();
    await app.page.getByRole('button', { name: /^加入.+码$/ }).tap();
    await screens.control('button', `${DRESS}，已在衣箱`).waitFor();
    // Waits for the moving picture to end, as it could get in the way of the drag further down.
    await app.page.getByTestId('flight').waitFor({ state: 'detached' });
    await app.page.getByRole('dialog').waitFor({ state: 'detached' });
    const [added] = await app.variablesOf('AddToToteCart');
    // The id may be any from 1010 to 1019. The input is searched as text, so the place of the id
    // within it does not matter.
    expect(JSON.stringify(added)).toMatch(/"101\d"/);
    await dragMouse(app, [200, 450], [200, 600]);
    await screens.control('button', '收藏夹').waitFor();

    await screens.jumpToPage(26);
    await app.until(
      async () => (await app.variablesOf('MarkRecommendStylingServiceViewed')).length,
    );
    await app.tap('button', '去收藏夹下单');
    await app.arrivesAt('RecommendStylingServiceFavorite');
    await screens.control('button', `${DRESS}，已在衣箱`).waitFor();
    await app.goBackTo('RecommendedResult');
    await app.tap('button', '关闭按钮');
    await app.sees('展开');

    const posts = async () =>
      (await app.requests()).filter(({ endpoint }) => endpoint === '/recommend_service');
    await app.until(async () => (await posts()).length);
    // All four have to arrive in a single post for this look, though she did these things at
    // different times.
    const flags = {
      begin_playing: true,
      finished_playing: true,
      check_the_shopwindow: true,
      view_details: true,
    };
    expect(await posts()).toMatchObject([
      { body: { data: [{ id: '111', user_id: '1001', ...flags }] } },
    ]);

    await screens.control('button', `${SHIRT}，搭配2`).tap();
    await screens.isAtPage(5);
    await app.until(async () => (await screens.playingVideos()) === 1);
    // There are more pages than cards: only three cards are in the page at once, although she has
    // been as far as page 26.
    expect(await app.shown('result-card').count()).toBe(3);
    // Its left edge at 0 shows that the sixth page, counted from zero as 5, is the one in view.
    expect(await app.shown('result-page').nth(5).boundingBox()).toMatchObject({ x: 0 });
  },
);

journey('an old app is asked to upgrade, and a failure offers the way back', async (app) => {
  await enter(app, { stylingService: 'completed', stylingNeedsUpgrade: true });
  await app.sees('但你的版本较低');
  await app.tap('button', '关闭按钮');
  await app.arrivesAt('Home');

  // A new start without any styling service, so none of the four screens has something to show.
  await app.startAs('member');
  const routes = [
    'RecommendEntrance',
    'RecommendGuideChat',
    'RecommendedResult',
    'RecommendStylingServiceViewed',
  ];
  // Each round has to end on the home, since the next one opens its screen from there.
  for (const route of routes) {
    await app.openRoute(route);
    await app.arrivesAt(route);
    await app.tap('button', '返回');
    await app.arrivesAt('Home');
  }
});

journey('the stylist greets her also where a start opens that page first', async (app) => {
  await app.startAs('member', { stylingService: 'invite' });
  await app.openRoute('RecommendGuideChat');
  await app.tap('button', '开始回答');
  await app.arrivesAt('RecommendQuestionnaire');
});

journey('she answers the daily recommendations, and her likes stay in the closet', async (app) => {
  // Two totes offer a reward.
  await app.startAs('member', { toteToRate: 'unrated' });
  await app.openRoute('Recommend');
  await app.tap('button', '继续');
  await app.tap('button', '知道了');

  // The refusal arrives in a normal answer with success set to false. The card must then stay on
  // top, so that she can like it again.
  await app.steer('next', {
    field: 'LikeRecProduct',
    data: { LikeRecProduct: { success: false, errors: [{ message: '请稍后再试' }] } },
  });
  await app.tap('button', '喜欢');
  await app.sees('请稍后再试');
  // The second tap must not fall on the next card, which would like 105 before its turn.
  await app.tapTwice('喜欢');
  for (const [id, button] of [
    [105, '喜欢'],
    [106, '喜欢'],
    [107, '不喜欢'],
    [108, '不喜欢'],
    [109, '不喜欢'],
    [110, '不喜欢'],
  ] as const) {
    // The card has to be on top before the button is used, because the same button serves all
    // cards.
    await app.shown(`top-card-${id}`).waitFor();
    await app.tap('button', button);
  }
  await app.sees('本次推荐搭配结束');

  // The index is the card's place in the round: 104 is 0, 105 is 1, 106 is 2.
  const like = (rec_item_id: number, index: number) => ({
    input: { rec_item_id, statistics_struct: { index, filter_and_sort: 'unrated' } },
  });
  // 104 appears twice, once refused and once accepted. The four dislikes leave no trace in this
  // list.
  expect(await app.variablesOf('LikeRecProduct')).toMatchObject([
    like(104, 0),
    like(104, 0),
    like(105, 1),
    like(106, 2),
  ]);
  // 105 was in her closet before.
  expect(await app.events('closet_add')).toMatchObject([{ _id: '104' }, { _id: '106' }]);
  await app.tap('button', '前往评价');
  await app.arrivesAt('TotePast');

  // The reload drops the stack of screens, so the round is opened anew and now offers the closet,
  // not another set of cards.
  await app.page.reload();
  await app.arrivesAt('Home');
  await app.openRoute('Recommend');
  await app.tap('button', '查看收藏');
  await app.arrivesAt('Closet');
  // Her three wishes and the two new ones.
  const hearts = app.page.getByRole('button', { name: '移出愿望衣橱' }).filter({ visible: true });
  await app.until(async () => (await hearts.count()) === 5);
});

journey('the advisor page shows its channel’s pictures across the window', async (app) => {
  await app.startAs('member');
  await app.openRoute('WechatAdvisor', { channel: 'faq_page' });
  await app.sees('联系专属顾问');
  const card = app.page.getByRole('img', { name: '添加顾问' }).nth(1);
  expect(await card.boundingBox()).toMatchObject({ width: 375, height: 400 });
});
