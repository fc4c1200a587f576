/*
 * Walks a member through rating a tote, rating its garments, complaining about them and answering
 * the questionnaire that follows an order. The journeys check the screens as well as the inputs
 * sent, because a double tap or a retry shows up as an extra request. Failures are arranged with
 * steer before the tap that meets them. Where a request is made to fail, the journey goes on from
 * the same screen, to prove that her answers are still there.
 */
import path from 'node:path';
import type { SeedFlags } from '@/service/types';
import type { App } from '../support/App';
import { CartScreen } from '../support/CartScreen';
import { journeys } from '../support/journeys';

const journey = journeys();

/**
 * Two files, because a complaint about stains is refused with fewer than two photos.
 */
const PICTURES = ['logo', 'splash'].map((name) =>
  path.join(__dirname, `../../assets/images/brand/${name}.png`),
);

const pick = (app: App, role: 'radio' | 'checkbox', name: string) =>
  new CartScreen(app).pick(role, name);

/**
 * The card of tote 3007 has to be there before a journey goes on, since the buttons tapped next
 * belong to a loaded list.
 */
async function startOnTotes(app: App, flags: SeedFlags) {
  await app.startAs('member', flags);
  await app.tap('tab', '衣箱');
  await app.shown('tote-3007').waitFor();
}

journey('on the way to a return she rates the tote and marks what she loved', async (app) => {
  await startOnTotes(app, { toteRatingReward: true, perfectScores: 0 });
  await app.tap('button', '还衣箱');
  await pick(app, 'radio', '2星');
  await app.tap('button', '下一步');
  await app.sees('请告诉我们是对哪方面不满意');
  await pick(app, 'checkbox', '物流太慢');
  await app.tapTwice('下一步');
  await app.sees('奖励金已到账');
  await app.arrivesAt('SatisfiedProduct');

  const tiles = app.page.getByRole('checkbox').filter({ visible: true });
  // Place 1 is tapped twice and so ends unselected. Places 2 and 0 remain, which gives the count
  // of 2 and, in the order of the taps, the products 30073 and 30071.
  for (const place of [2, 1, 0, 1]) await tiles.nth(place).tap();
  await app.sees('已找到 2 款满分单品');
  await app.tapTwice('确认');
  await app.arrivesAt('ToteReturn');
  // toMatchObject also compares the length of an array, so the double tap on the way here must
  // have sent a single rating.
  expect(await app.inputsOf('RateTote')).toMatchObject([
    { tote_id: 3007, rating: 2, arrived_slowly: true, didnt_fit: false, reason: '' },
  ]);
  expect(await app.inputsOf('AddPerfectClosets')).toEqual([
    { tote_id: 3007, tote_product_ids: [30073, 30071] },
  ]);

  await app.openRoute('SwapSatisfiedClosetController');
  await app.until(async () => (await app.shown('product-card').count()) === 2);
});

journey(
  'she rates every garment in a row, earns the reward and reads a rating again',
  async (app) => {
    const stars = (title: string, count: number) =>
      app.page
        .getByRole('group', { name: title, exact: true })
        .getByRole('radio', { name: `${count}星` })
        .tap();
    // Expects the garment at this position to be on screen already and fills in what it needs,
    // without moving on. The fit is asked of garments alone, so the accessories at positions 3 and
    // 4 skip that choice.
    async function rate(position: number, isGarment: boolean) {
      await app.sees(`${position}/4`);
      await pick(app, 'radio', '穿过1次');
      if (isGarment) await pick(app, 'radio', '合身');
      await stars('款式', 5);
      await pick(app, 'checkbox', '百搭');
      await stars('质量', 3);
      await stars('品质感', 4);
    }

    await app.startAs('member', { toteToRate: 'unrated' });
    // The screen asks again for what it is empty without.
    await app.steer('next', { field: 'tote', status: 500 });
    await app.openRoute('ToteRatingDetails', { toteId: 3007 });
    await app.tap('button', '开始评价');
    // Nothing has been rated yet, so moving on is refused and the first item stays in place for
    // the rating that follows.
    await app.tap('button', '下一件');
    await app.sees('请先评完当前单品');

    await rate(1, true);
    await app.page.getByPlaceholder('其他评价请留言').fill('很衬肤色');
    // The first save fails. She stays on the first item, and the tap at the start of the loop
    // below sends it again.
    await app.steer('next', { field: 'RateProductsV2', status: 500 });
    await app.tap('button', '下一件');
    // Waiting for the request first keeps allAnswered from returning before the save has even been
    // sent.
    await app.until(async () => (await app.inputsOf('RateProductsV2')).length);
    await app.allAnswered();
    for (const [position, isGarment] of [
      [2, true],
      [3, false],
      [4, false],
    ] as const) {
      // The tap that leads to position 3 saves the item at position 2, so it is the answer for
      // 30072 that gets lost here.
      if (position === 3) await app.steer('next', { field: 'RateProductsV2', lost: true });
      await app.tap('button', '下一件');
      await rate(position, isGarment);
    }
    await app.tapTwice('提交');
    await app.sees('献上5元奖励金');
    await app.arrivesAt('ToteRatingDetails');
    await app.sees('已获得5元奖励');

    const sent = (await app.inputsOf('RateProductsV2')) as {
      ratings: { tote_product_id: number }[];
    }[];
    // Product 30071 appears twice because its first save failed with a 500. Product 30072 appears
    // once although its answer was lost, so that save isn't repeated. The double tap on submit
    // adds 30074 a single time.
    expect(sent.map(({ ratings }) => ratings[0]?.tote_product_id)).toEqual([
      30071, 30071, 30072, 30073, 30074,
    ]);
    // The retry carries exactly what the failed save did, including the comment she typed.
    expect(sent[1]).toEqual(sent[0]);

    await app.page.getByRole('button', { name: '查看评价' }).first().tap();
    for (const text of ['穿过1次', '合身', '喜欢的地方', '百搭', '很衬肤色']) await app.sees(text);
  },
);

journey('she complains of two garments, once, though the result fails at first', async (app) => {
  const openTile = (place: number) => app.shown('complaint-item').nth(place).tap();
  // Waits until the sheet's heading has left the page, so that the next tap can't land on a sheet
  // that is still closing.
  async function save() {
    await app.tap('button', '确认');
    await app.page.getByText('质量问题', { exact: true }).waitFor({ state: 'detached' });
  }

  await startOnTotes(app, { freeServiceQuestion: true });
  await app.tap('button', '商品投诉');
  await app.tap('button', '我知道了');
  // The second garment is filled in before the first, yet the request below lists 30071 ahead of
  // 30072: the order is that of the tote, not of her taps.
  await openTile(1);
  await pick(app, 'checkbox', '有异味');
  await save();

  await openTile(0);
  await pick(app, 'checkbox', '有污渍');
  await app.tap('button', '确认');
  await app.sees('请上传至少2张照片');
  // The wait for the chooser starts before the tap that opens it, as the event would otherwise be
  // missed. It is awaited only after the tap.
  const chooser = app.page.waitForEvent('filechooser');
  await app.tap('button', '添加照片');
  await (await chooser).setFiles(PICTURES);
  await app.sees('3/5');
  // The photos are still uploading while a progress bar is visible. The complaint is saved once
  // both are done, because the request has to name two picture addresses.
  await app.until(
    async () => !(await app.page.getByRole('progressbar').filter({ visible: true }).count()),
  );
  await save();

  // Trying to leave with unsent complaints raises a question. She chooses to stay, and what she
  // entered must still be sent.
  await app.page.keyboard.press('Escape');
  await app.tap('button', '留下');
  // The complaint itself gets through, but the result she reports after it fails once.
  await app.steer('next', { field: 'feedback_result', status: 500 });
  await app.tapTwice('确认提交');
  await app.tap('button', '可以解决');
  await app.until(async () => (await app.variablesOf('feedback_result')).length);
  await app.allAnswered();
  // The second submission has only the result left to send. CreateServiceFeedback is therefore
  // expected once, in spite of the double tap and this further tap.
  await app.tap('button', '确认提交');
  await app.sees('提交成功');
  expect(await app.inputsOf('CreateServiceFeedback')).toMatchObject([
    {
      feedbacks: [
        {
          tote_product_id: 30071,
          quality_issues: ['stained'],
          quality_photo_urls: [expect.any(String), expect.any(String)],
        },
        { tote_product_id: 30072, quality_issues: ['smelled'] },
      ],
    },
  ]);
  // The last request is the one that counts, since the first was answered with a 500.
  expect((await app.variablesOf('feedback_result')).at(-1)).toEqual({
    tote_id: 3007,
    resolve_tote_issue: true,
  });

  await app.goBackTo('Totes');
  await app.tap('button', '商品投诉');
  await app.until(async () => (await app.page.getByText('已投诉').count()) === 2);
  await openTile(1);
  await app.sees('投诉详情');
  await app.sees('有异味');
});

journey('feedback about no garment is sent, and asked about before it is lost', async (app) => {
  await startOnTotes(app, {});
  await app.tap('button', '商品投诉');
  await app.tap('button', '我知道了');
  await app.tap('button', '我还有其他反馈');
  await app.page.getByPlaceholder('请描述下你的问题').fill('少了一个衣架');
  // Escape asks before the text is thrown away. She declines, so the text is still in the field
  // when she confirms it.
  await app.page.keyboard.press('Escape');
  await app.tap('button', '取消');
  await app.tap('button', '确认');
  await app.sees('已填写其他反馈，待提交');
  await app.tap('button', '确认提交');
  await app.sees('提交成功');
  // An empty feedbacks list is valid as long as there is text about something other than a
  // garment.
  expect(await app.inputsOf('CreateServiceFeedback')).toMatchObject([
    { feedbacks: [], other_product_feedback: '少了一个衣架' },
  ]);
});

journey("a complaint screen that didn't load can be left", async (app) => {
  await startOnTotes(app, {});
  // So many failures outlast whatever repeats the screen makes by itself, which keeps it in its
  // failed state while she leaves.
  await app.steer('next', { field: 'tote', status: 500, times: 1000 });
  await app.tap('button', '商品投诉');
  await app.tap('button', '返回按钮');
  await app.arrivesAt('Totes');
});

journey(
  'an order ends in the questionnaire, which keeps her answers when it fails',
  async (app) => {
    const cart = new CartScreen(app);
    await app.startAs('member', { cart: 'full', orderSequel: 'questionnaire' });
    await cart.open();
    await cart.order();
    await app.tap('button', '确认下单');
    await app.arrivesAt('RateToteSwap');
    // Escape must not close the questionnaire: the rating in the next step is still made on it.
    await app.page.keyboard.press('Escape');
    await pick(app, 'radio', '3星');
    await app.page.getByRole('checkbox').filter({ visible: true }).first().tap();
    // The request succeeds as such, but its data carry a refusal. This takes another path than a
    // failing status, and the message given here is the one she must see.
    await app.steer('next', {
      field: 'SubmitToteSwapQuestionnaire',
      data: { SubmitToteSwapQuestionnaire: { success: false, error: '请稍后再试' } },
    });
    await app.tap('button', '提交');
    await app.sees('请稍后再试');
    await app.tapTwice('提交');
    await app.arrivesAt('ToteLockSuccess');
    // One answer is expected twice: once for the refused attempt and once for the double tap after
    // it, with her rating and option unchanged.
    const answer = { rating_level: 3, options: [expect.any(String)], user_custom: '' };
    expect(await app.inputsOf('SubmitToteSwapQuestionnaire')).toMatchObject([answer, answer]);
  },
);

journey('a questionnaire that is refused lets her go on', async (app) => {
  await app.startAs('member');
  // The screen is opened directly with the params it needs, so that no order has to be placed
  // first.
  await app.openRoute('RateToteSwap', {
    tote_id: 3007,
    questionnaire: { theme_question: '选衣顺利吗？' },
  });
  await pick(app, 'radio', '5星');
  await app.steer('next', {
    field: 'SubmitToteSwapQuestionnaire',
    data: { SubmitToteSwapQuestionnaire: { success: false, error: '已提交过' } },
  });
  await app.tap('button', '提交');
  await app.sees('已提交过');
  // Skipping is the way out when the service keeps refusing, and it ends on the same screen as a
  // successful answer.
  await app.tap('button', '跳过');
  await app.arrivesAt('ToteLockSuccess');
});
