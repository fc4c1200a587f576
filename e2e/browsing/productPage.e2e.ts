/*
 * Walks through the product page of the wardrobe, the mall and the gifts: choosing a size, adding,
 * swapping, buying, looking at photos and signing in on the way. ProductScreen finds the parts of
 * the page, while App starts the customer, steers the service and reports the requests and events.
 * Several journeys hold an answer back with holdNext, change the situation, and then release it to
 * see that a late answer spoils nothing. Results are read from the recorded requests, the route's
 * parameters or the stores that window.workbench gives access to.
 */
import type { App } from '../support/App';
import { Fingers } from '../support/Fingers';
import { Grid } from '../support/Grid';
import { holdNext } from '../support/holdNext';
import { journeys } from '../support/journeys';
import { FIT_FIELD, ProductScreen } from '../support/ProductScreen';
import { giftParams, linked, listed } from '../support/productSamples';
import { SignInForm } from '../support/SignInForm';
import { watchShifts } from '../support/watchShifts';

const journey = journeys();

/** As the service has it. */
async function toteAfterReload(app: App) {
  // With the local copy gone before the reload, the tote that is read afterwards can't come from
  // it.
  await app.page.evaluate(() => localStorage.removeItem('toteCart'));
  await app.page.reload();
  return app.until(() =>
    app.page.evaluate(async () => {
      // Just after a reload the workbench or the tote may not be there yet. The optional chain
      // then gives undefined, and the surrounding until asks again. A filled tote comes back as
      // texts such as "104 L".
      const cart = (await window.workbench?.())?.stores.toteCartStore.toteCart;
      return cart?.clothing_items?.map(
        ({ product, product_size }) => `${product?.id} ${product_size?.size_abbreviation}`,
      );
    }),
  );
}

journey('the title stays in its place while the first page of a garment fills', async (app) => {
  await app.startAs('member');
  // Watching begins before the first route opens and runs on through both, so moved() reports on
  // the two pages together.
  const moved = await watchShifts(app.page);
  for (const route of ['Details', 'MallProductDetails']) {
    // Slowing the answers down makes the page fill in visible stages, which is when a title could
    // be pushed about.
    await app.steer('next', { path: '/api/query', delay: 500, times: 20 });
    await app.openRoute(route, { item: listed('102'), column: 'Link' });
    await app.arrivesAt(route);
    await new ProductScreen(app).size('M').waitFor();
    await app.comesToRest();
  }
  expect((await moved()).join()).not.toContain('雾蓝真丝衬衣');
  // Nor does the covered page take itself to be scrolled.
  expect(await app.page.getByLabel('回到顶部').count()).toBe(0);
});

journey(
  'a member adds a garment, changes its size, fills her tote, swaps and buys a slot',
  async (app) => {
    await app.startAs('member');
    await app.page.evaluate(async () => {
      // Marks the guide as not yet shown, so that passGuide below has a guide to pass.
      (await window.workbench()).stores.guideStore.productGuideShowed = false;
    });
    const grid = await Grid.open(app, 'SearchProductResult', { keyword: '墨绿百褶半裙' });
    await grid.cards.first().tap();
    const product = new ProductScreen(app);
    await product.passGuide();
    await product.hasChosen('M');
    await app.tapTwice('加入M码');
    await product.settlesOn('M码已在衣箱');
    // The button was tapped twice, yet the array must match in length, so exactly one request may
    // have gone out.
    expect(await app.variablesOf('AddToToteCart')).toMatchObject([
      {
        input: {
          product_size_id: '1043',
          statistics_struct: { router: 'Details', page_type: 'detail' },
        },
      },
    ]);

    await product.size('L').tap();
    await app.tap('button', '换入L码');
    await product.settlesOn('L码已在衣箱');

    // The same screen, handed another product each time.
    for (const id of ['103', '106']) {
      await ProductScreen.open(app, id);
      await app.tap('button', '加入M码');
      await product.settlesOn('M码已在衣箱');
    }

    await ProductScreen.open(app, '108');
    await app.tap('button', '加入M码');
    // This shirt was in the tote from the start, for the journey never adds it. Swapping it for
    // 108 keeps the number of garments as it was.
    await app.page.getByRole('checkbox', { name: '雾蓝真丝衬衣' }).click();
    await app.tap('button', '替换这件');
    await product.settlesOn('M码已在衣箱');

    await ProductScreen.open(app, '110');
    await app.tap('button', '加入M码');
    await app.tap('button', '加购衣位');
    await product.settlesOn('M码已在衣箱');

    // The order counts as well. 101 was there before, 104 went from M to L in its place, 103 and
    // 106 came next, 108 replaced the shirt, and 110 took the bought slot.
    expect(await toteAfterReload(app)).toEqual([
      '101 M',
      '104 L',
      '103 M',
      '106 M',
      '108 M',
      '110 M',
    ]);
  },
);

journey(
  'a warning can stop an add, a failed one can be repeated, and a banner follows',
  async (app) => {
    await app.startAs('member', { stylistLooksOnAdd: true });
    const product = await ProductScreen.open(app, '130');
    await product.list.getByRole('radio', { disabled: false }).first().tap();
    // The pattern takes any size, because the first size that can be chosen is picked above
    // without being named.
    const add = app.page.getByRole('button', { name: /^加入.+码$/ });

    await add.tap();
    await app.tap('button', '取消');
    await app.steer('next', { field: 'AddToToteCart', status: 500 });
    await add.tap();
    await app.tap('button', '确定');
    // First the request must have gone out. Waiting for the answers straight away could find
    // nothing under way and pass too early.
    await app.until(async () => (await app.variablesOf('AddToToteCart')).length);
    await app.allAnswered();

    await add.tap();
    await app.tap('button', '确定');
    await app.page.getByRole('button', { name: /搭配师选衣/ }).tap();
    await app.arrivesAt('RecommendEntrance');
    // Three taps on the button make two requests: the cancelled one sends nothing, the second
    // fails and the third succeeds.
    expect(await app.variablesOf('AddToToteCart')).toHaveLength(2);
  },
);

journey('a page that she has left plays no flight and spends no reminder', async (app) => {
  await app.startAs('member', { stylistLooksOnAdd: true });
  await ProductScreen.open(app, '104');
  // Armed before the tap. arrived() then makes sure that the request is out before she leaves, and
  // release() lets the answer come when the page is gone.
  const add = await holdNext(app, 'AddToToteCart');
  await app.tap('button', '加入M码');
  await add.arrived();
  await app.goBackTo('Home');
  add.release();

  // Once the reminder has an id, the late answer has been dealt with. Checking for the flight
  // earlier would prove nothing, since count() doesn't wait.
  await app.until(() =>
    app.page.evaluate(async () => {
      const { recommendServiceStore } = (await window.workbench()).stores;
      return recommendServiceStore.recommendServiceRemind.id;
    }),
  );
  expect(await app.shown('flight').count()).toBe(0);
  // The reminder exists but has not been used up: it still counts no showing.
  expect(await app.saved('recommendServiceStore')).toMatchObject({
    recommendServiceRemind: { totalShowTimes: 0 },
  });
});

journey('a visitor picks a size in the mall, signs in and buys it in that size', async (app) => {
  await app.startAs('visitor');
  const product = await ProductScreen.open(app, '106', 'MallProductDetails');
  await product.size('XL').waitFor();
  // The service recommends one to her too.
  expect(await product.list.getByRole('radio', { checked: true }).count()).toBe(0);

  await product.size('XL').tap();
  await app.tap('button', '立即购买');
  await new SignInForm(app).signInAs('member');
  // Her own advice comes after the sign-in and could move the choice, so it has to be in before
  // she buys. first() is needed because waitFor accepts a single match.
  await product.list
    .getByText(/^推荐：|腰围偏大/)
    .first()
    .waitFor();
  await app.tap('button', '立即购买');
  await app.arrivesAt('MallShoppingCartCheckOrder');
  expect(await app.routeParams()).toMatchObject({
    product: { id: '106' },
    product_size: { size_abbreviation: 'XL' },
  });
});

journey(
  "advice for a visitor that comes after her sign-in doesn't choose her size",
  async (app) => {
    await app.startAs('visitor');
    // With this measure her size for the garment is L, whereas the tote journey adds the same
    // garment in M. The checks below can therefore tell which size was taken.
    await app.steer('do', { action: 'changeMeasures', style: { bust_size_number: 90 } });
    const advice = await holdNext(app, FIT_FIELD);
    const product = await ProductScreen.open(app, '108');
    // The visitor's request must be on its way before the sign-in starts, or the held answer would
    // not be the visitor's.
    await advice.arrived();
    await app.tap('button', '会员免费穿');
    await new SignInForm(app).signInAs('member');
    await product.hasChosen('L');

    // By now L is chosen. The old answer may change neither the recommendation nor the size on the
    // button.
    advice.release();
    await app.allAnswered();
    expect(await product.list.getByText(/^推荐：/).textContent()).toContain('L码');
    await product.button('加入L码').waitFor();
  },
);

journey("a late recommendation leaves her size in the mall's panel alone", async (app) => {
  await app.startAs('registered');
  const product = await ProductScreen.open(app, '106', 'MallProductDetails');
  await product.size('S').waitFor();
  // Holds a request sent from here on; the sizes of the page are already drawn.
  const advice = await holdNext(app, FIT_FIELD);
  await app.tap('button', '加入购物车');
  // Confirming without a choice must ask for a size, which shows that the panel opens with none
  // chosen.
  await app.tap('button', '确认');
  await app.sees('请选择尺码');

  // The page behind the panel has sizes too, so the search stays inside the dialog. Without exact,
  // S would also match a name like XS.
  await app.page.getByRole('dialog').getByRole('radio', { name: 'S', exact: true }).tap();
  advice.release();
  await app.allAnswered();
  await app.tap('button', '确认');
  await product.settlesOn('已在购物车');

  await product.size('L').tap();
  await app.tap('button', '更换尺码');
  await app.sees('换码成功');
  await product.button('已在购物车').waitFor();
  // 1062 is size S of garment 106 and 1064 its L. The change must be one exchange and not a second
  // purchase.
  expect(await app.variablesOf('ReplaceForMallCart')).toEqual([
    { input: { old_product_size_ids: ['1062'], new_product_size_ids: ['1064'] } },
  ]);
});

journey('she looks through the photos, the close-ups and the posts', async (app) => {
  await app.startAs('member');
  const product = await ProductScreen.open(app, '101');
  // The second marker opens the second close-up, while changing to the photos and back starts the
  // close-ups from the first.
  await product.button('查看标记').nth(1).tap();
  await product.button('细节图 2/5').waitFor();
  await app.page.getByText(/^袖口/).waitFor();
  await app.tap('button', '商品图');
  await app.tap('button', '细节图');
  await product.button('细节图 1/5').waitFor();
  // Opening the viewer and switching its tab twice must give two events in all.
  expect(await app.events('visit_product_detail_photos')).toHaveLength(2);
  await app.page.keyboard.press('Escape');
  // The viewer has to be gone first, or the swipe below would land on it and not on the page.
  await product.button('细节图 1/5').waitFor({ state: 'detached' });

  const fingers = await Fingers.on(app.page);
  await fingers.drag([
    [330, 420],
    [40, 420],
  ]);
  await app.sees('2/3');
  // The tap must open the viewer at the photo that the swipe has reached, 2 of 3.
  await app.page.touchscreen.tap(190, 420);
  await product.button('商品图 2/3').waitFor();
  await app.page.keyboard.press('Escape');

  await ProductScreen.open(app, '113');
  await app.tap('button', '查看更多晒单');
  await app.sees('已显示全部会员晒单');
  expect(await app.shown('product-post').count()).toBe(3);
});

journey(
  'three pages deep the first lets go of its pictures, and comes back as it was',
  async (app) => {
    await app.startAs('member');
    const product = await ProductScreen.open(app, '101');
    // A locator is looked up anew at each use, so this one goes on meaning the lowest page of the
    // stack while others open above it.
    const first = app.page.getByTestId('product-page').first();
    const similar = product.list.getByTestId('product-card').first();
    await similar.scrollIntoViewIfNeeded();
    // Read after the scrolling and before the tap, since this is the place she must find again.
    const offset = await first.evaluate((list) => list.scrollTop);
    await similar.tap();
    await app.page.getByTestId('product-page').nth(1).waitFor();
    expect(await app.routeParams()).toMatchObject({ column: 'SimilarProducts', inSwap: true });

    await product.list.getByText('进入品牌').tap();
    await app.arrivesAt('Brand');
    await first.locator('img').first().waitFor({ state: 'detached' });

    await app.goBackTo('Details');
    // The first page is still covered by the second here, so its content can be attached but need
    // not be visible.
    await first.getByText('商品信息').waitFor({ state: 'attached' });
    await app.page.keyboard.press('Escape');
    await first.waitFor();
    expect(await first.evaluate((list) => list.scrollTop)).toBe(offset);
  },
);

journey('the care video plays on a tap, and again from its start after its end', async (app) => {
  await app.startAs('visitor');
  const product = await ProductScreen.open(app, '102');
  const video = product.list.locator('video');
  await app.tap('button', '播放视频');
  await app.until(() => video.evaluate((film: HTMLVideoElement) => film.currentTime > 0));
  await video.evaluate((film: HTMLVideoElement) => {
    // Jumps to just before the end, so that the film ends by itself without being played through.
    film.currentTime = film.duration - 0.1;
  });
  await app.page.getByAltText('商品详情页的洗护视频').waitFor();
  await app.tap('button', '播放视频');
  // The film must be running and near its beginning; a tap that left it standing at its end would
  // fail the first condition.
  await app.until(() =>
    video.evaluate(({ paused, currentTime }: HTMLVideoElement) => !paused && currentTime < 4),
  );
});

journey('the size chart follows her new measures', async (app) => {
  await app.startAs('member');
  await ProductScreen.open(app, '102');
  await app.page.getByText(/^推荐：/).waitFor();
  await app.tap('button', '查看详细信息');
  await app.arrivesAt('SizeChart');
  // The pattern allows white space or a line break between the two characters of the mark.
  const marked = app.page.getByRole('row').filter({ hasText: /推\s*荐/ });
  expect(await marked.getByRole('cell').first().textContent()).toBe('M');
  await app.page.getByText('表示你的个人尺码在数据范围内').waitFor();

  await app.tap('button', '编辑');
  await app.arrivesAt('OnlyStyle');
  // The measures change at the service and not through the form, so the chart has to take them up
  // when she comes back.
  await app.steer('do', { action: 'changeMeasures', style: { bust_size_number: 90 } });
  await app.goBackTo('SizeChart');
  await marked.getByRole('cell', { name: 'L', exact: true }).waitFor();
});

journey(
  'a link to a product of nothing but an id, or to none, leaves a page that works',
  async (app) => {
    await app.startAs('member');
    // The answer is replaced by a product that has an id and no other field, so everything else on
    // the page must cope with its absence.
    await app.steer('next', { field: 'product', data: { product: { id: '104' } }, times: 9 });
    await ProductScreen.open(app, '104');
    await app.sees('商品信息');
    // These taps are checks in themselves: each needs its button to be there and usable.
    await app.tap('button', '加入衣箱');
    await app.tap('button', '分享');
    await app.tap('button', '取消');

    await app.startAs('member');
    await app.openRoute('MallProductDetails', { item: linked('no such') });
    await app.sees('这件单品已经下架了');
    await app.tap('button', '返回');
    await app.arrivesAt('Home');
  },
);

journey(
  'she copies the code of a product',
  async (app) => {
    await app.startAs('member');
    const product = await ProductScreen.open(app, '102');
    await product.hasChosen('M');
    await app.tap('button', '分享');
    await app.tap('button', '知道了');
    await app.tap('button', '复制');
    await app.sees('米沃商品码已复制，快去粘贴吧');
    // Reading the clipboard in a page needs the permissions that are passed as the journey's last
    // argument.
    expect(await app.page.evaluate(() => navigator.clipboard.readText())).toBe('C00102');
  },
  { permissions: ['clipboard-read', 'clipboard-write'] },
);

journey(
  'a product that is out of stock leads to similar ones, and to its own page',
  async (app) => {
    await app.startAs('member');
    const grid = await Grid.open(app, 'ProductOutstock', { item: listed('118') });
    // Waiting for the fourth card makes sure that the list is filled. On an empty list the check
    // below would pass for no reason.
    await grid.cards.nth(3).waitFor();
    expect(await grid.cards.filter({ hasText: '待返架' }).count()).toBe(0);
    await app.shown('outstock-product').tap();
    await app.sees('暂无库存');
    expect(await app.routeParams()).toMatchObject({
      item: { id: '118' },
      column: 'OutstockProduct',
    });
  },
);

journey('she claims a gift, whose size follows her to another colour', async (app) => {
  await app.startAs('member');
  const params = giftParams('601');
  await app.openRoute('GiftProductDetail', { ...params, item: linked('102') });
  await app.tap('button', '领这件');
  const [colors, sizes] = [0, 1].map((at) => app.page.getByRole('radiogroup').nth(at));
  const other = params.incentives[0]?.incentive_item.products[1];
  // The size is taken from the other colour's own list but chosen by its short name while the
  // first colour is shown. After the change of colour the store must hold the id that the size has
  // in the new colour.
  const size = other?.product_sizes.find(({ swappable }) => swappable);
  await sizes?.getByRole('radio', { name: size?.size_abbreviation ?? '', exact: true }).click();
  await colors?.getByRole('radio').nth(1).click();
  await app.tap('button', '确认');
  await app.arrivesAt('Home');

  const claimed = await app.page.evaluate(async () => {
    const { giftPlanId, checkedGiftProduct: gift } = (await window.workbench()).stores.mallStore;
    return [giftPlanId, gift?.product?.id, gift?.product_size?.id];
  });
  expect(claimed).toEqual(['61', other?.id, size?.id]);
});
