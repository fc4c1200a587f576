/*
 * Drives the lists that are put together for her: new arrivals, garments back in stock, an
 * activity, her viewing history and a selection for swapping. Each journey opens its list through
 * Grid and checks the order, the sections or the requests behind it. The last one sends every list
 * here through failure and emptiness, and makes sure that she can still get out.
 */
import { clothingActivity } from '@/service/areas/catalogue/sampleCollections';
import { clothes, findProduct, inSlots } from '@/service/areas/catalogue/sampleProducts';
import { SAMPLE_CLOSET_IDS } from '@/service/areas/closets/closet';
import { Grid } from '../support/Grid';
import { journeys } from '../support/journeys';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

const titleOf = (id: string) => findProduct(id)?.title ?? '';
const ACTIVITY = { collection: { id: clothingActivity.id } };
const SELECTION = { item: { id: 901, name: '同城的她', slug: 'same_city' } };

journey('she finds a garment among the new arrivals, and returns to her place', async (app) => {
  await app.startAs('member');
  const grid = await Grid.open(app, 'NewArrivalHomeDetail');
  await app.sees('刚刚上新');
  // Scrolls until a collection appears among the garments, so that the card opened next comes from
  // the mixed part of the feed.
  await grid.scrollUntil(() => grid.list.getByTestId('feed-collection').count());

  const place = await grid.offset();
  // Takes the last card that isn't marked as awaiting its return or still to come. The click is
  // dispatched because a tap would first scroll the card into view and spoil the offset just read.
  await grid.cards
    .filter({ hasNotText: /待返架|即将上新/ })
    .last()
    .dispatchEvent('click');
  await app.arrivesAt('Details');
  expect(await app.routeParams()).toMatchObject({ column: 'NewArrivalCollection' });
  await app.goBackTo('NewArrivalHomeDetail');
  expect(await grid.offset()).toBe(place);

  await grid.readToEnd();
  const [first, second] = await app.variablesOf('current_active_new_hybrid');
  // The first page asks for 28 with an empty inner_page. The second asks for 20 and passes on some
  // text there, which the pattern /./ requires to be more than empty.
  expect(first).toEqual({ inner_page: '', per_page: 28, filters: { prior_fit: true } });
  expect(second).toMatchObject({ inner_page: expect.stringMatching(/./), per_page: 20 });
  expect(await app.variablesOf('current_active_new_hybrid_extend')).toHaveLength(1);
});

journey('when the mix fails late, the new arrivals page on without it', async (app) => {
  await app.startAs('visitor');
  // The mix fails only after 1500 ms, when the first garments can already be on the screen.
  await app.steer('next', { field: 'current_active_new_hybrid_extend', delay: 1500, status: 500 });
  const grid = await Grid.open(app, 'NewArrivalHomeDetail');
  // More than 40 can't come from a first page of 28, so the list must have gone on loading.
  expect((await grid.readToEnd()).length).toBeGreaterThan(40);
});

journey('what is back in stock stands in two sections', async (app) => {
  await app.startAs('member');
  const grid = await Grid.open(app, 'JustInStock');
  await app.sees('你喜欢的单品，当前可租用');
  await app.sees('热租返架');
  await grid.cards.nth(3).waitFor();
  // The first section holds the garments of her closet. Both sides are sorted, as their order
  // within it doesn't matter here.
  expect((await grid.titles()).slice(0, 3).sort()).toEqual(SAMPLE_CLOSET_IDS.map(titleOf).sort());

  // The fourth card of the grid is the first of its section.
  await grid.cards.nth(3).locator('..').getByRole('button', { name: '加入愿望衣橱' }).tap();
  const [added] = await app.until(async () => {
    const sent = await app.variablesOf('AddToCloset');
    // Null makes the wait try again; once a request has gone out, the whole list of them is handed
    // back.
    return sent.length > 0 ? sent : null;
  });
  // The index counts from 1 within the section, so this card reports 1 although it is the fourth
  // in the grid.
  expect(added).toMatchObject({
    input: { statistics_struct: { column_name: 'JustInStockRental', index: 1 } },
  });
  expect((await grid.readToEnd()).length).toBeGreaterThan(40);

  await app.startAs('visitor');
  await Grid.open(app, 'JustInStock');
  await app.sees('暂无收藏待返架');
});

journey("an activity's categories narrow it, from the strip and from the panel", async (app) => {
  await app.startAs('member');
  const grid = await Grid.open(app, 'MothActivity', ACTIVITY);
  await app.tap('button', '活动规则');
  await app.sees(clothingActivity.rule_description?.[0] ?? '');
  await app.tap('button', '关闭');

  // Delays the answer to the shirts, so that it can still be on its way while she changes her
  // choice in the panel.
  await app.steer('next', { field: 'browse_collection', delay: 800 });
  await app.tap('button', '衬衣');
  await grid.scrollTo(500);
  await app.page.getByRole('button', { name: '全部品类' }).last().tap();
  const panel = app.page.getByTestId('category-panel');
  // The shirts are already chosen from the strip. Pressing them again takes them away, and the
  // skirts remain.
  for (const name of ['衬衣', '半裙']) await panel.getByRole('button', { name, exact: true }).tap();
  await panel.getByRole('button', { name: '半裙', pressed: true }).waitFor();
  await panel.tap({ position: { x: 100, y: 500 } });
  await panel.waitFor({ state: 'detached' });

  await app.allAnswered();
  const shown = await grid.readToEnd(grid.list.getByText('没有更多了～'));
  const skirts = clothes.filter(inSlots('半裙')).map(({ title }) => title);
  // Needed beside the next check, as arrayContaining accepts an empty list.
  expect(shown.length).toBeGreaterThan(0);
  expect(skirts).toEqual(expect.arrayContaining(shown));
});

journey('who adds from an activity without having a cart is led towards one', async (app) => {
  for (const customer of ['visitor', 'registered'] as const) {
    await app.startAs(customer);
    await Grid.open(app, 'MothActivity', ACTIVITY);
    await app.page
      .getByRole('button', { name: '加入衣箱' })
      .filter({ visible: true })
      .first()
      .tap();
    if (customer === 'visitor') await new SignInForm(app).agree();
    else await app.arrivesAt('JoinMember');
  }
});

journey('her history lists what she viewed, and a selection opens for swapping', async (app) => {
  await app.startAs('member');
  // Deliberately not in the order of their ids, so that the list must follow her history to pass.
  const viewed = ['107', '102', '113'];
  await app.page.evaluate(async (ids) => {
    // Written straight into the store, which spares the journey from opening three garments first.
    (await window.workbench()).stores.currentCustomerStore.viewableProductIds = ids;
  }, viewed);
  const grid = await Grid.open(app, 'ProductsViewableRecord');
  await grid.beginsWith(viewed.map(titleOf));
  await app.goBackTo('Home');

  await Grid.open(app, 'SelectionProducts', SELECTION);
  await grid.cards.first().tap();
  await app.arrivesAt('Details');
  expect(await app.routeParams()).toMatchObject({ inSwap: true, column: 'ToteSwapCollectionCity' });
});

journey('each of these lists can be left when it is empty or has failed', async (app) => {
  await app.startAs('member');
  const screens = [
    ['NewArrivalHomeDetail', undefined, 'current_active_new_hybrid'],
    ['JustInStock', undefined, 'product_just_in_stock'],
    ['MothActivity', ACTIVITY, 'browse_collection'],
    ['ProductsViewableRecord', undefined, 'product_hybrid'],
    ['SelectionProducts', SELECTION, 'products'],
  ] as const;

  for (const [route, params, field] of screens) {
    // One answer fails outright, the other succeeds but holds null. Neither may leave a card on
    // the screen or block the way back.
    for (const answer of [{ status: 500 }, { data: { [field]: null } }]) {
      await app.steer('next', { field, ...answer, times: 4 });
      // The listening starts before the screen opens, or a quick answer could slip by. An empty
      // grid proves nothing until that answer has come.
      const answered = app.page.waitForResponse(
        (response) => !!response.request().postData()?.includes(field),
      );
      const grid = await Grid.open(app, route, params);
      await answered;
      expect(await grid.titles()).toEqual([]);
      await app.tap('button', '返回按钮');
      await app.arrivesAt('Home');
    }
  }
});
