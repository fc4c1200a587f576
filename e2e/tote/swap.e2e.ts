/*
 * Follows the ways in which a member finds clothes for her tote: an empty slot, her plan's
 * occasion, the stylist's themes and her personal closet. The expected titles come from the sample
 * selections, so the grid is compared with its source and not with copied text. The portrait flag
 * decides which closet appears, with the stylist's picks where there is none. Requests are counted
 * too, because a theme that was fetched once should not be fetched again.
 */
import { stylistPicks } from '@/service/areas/catalogue/sampleSelections';
import type { App } from '../support/App';
import { addInSize } from '../support/addInSize';
import { CartScreen } from '../support/CartScreen';
import { Fingers } from '../support/Fingers';
import { Grid } from '../support/Grid';
import { journeys } from '../support/journeys';

const journey = journeys();

/**
 * The first two titles of the theme at this place, or an empty list if there is no such theme. Two
 * are enough to tell the themes apart.
 */
const picksOf = (place: number) =>
  stylistPicks[place]?.products.slice(0, 2).map(({ title }) => title ?? '') ?? [];
const carousel = (app: App, name: string) =>
  app.page.getByRole('group', { name }).filter({ visible: true });

journey('an empty accessory slot is filled from her wishes', async (app) => {
  // The number of wishes is more than what fits the slot: the tab for accessories must leave one
  // card of them.
  await app.startAs('member', { cart: 'empty', closet: 5 });
  await new CartScreen(app).open();
  const emptySlots = app.page.getByRole('button', { name: '空配饰位' });
  await emptySlots.first().tap();
  await app.page.getByRole('tab', { name: '配饰', selected: true }).waitFor();

  const grid = new Grid(app);
  await grid.cards.first().waitFor();
  // Takes the first title and demands that there are no others, which proves that the grid is
  // filtered to accessories.
  const [wish = '', ...others] = await grid.titles();
  expect(others).toEqual([]);
  await grid.cell(wish).getByRole('button', { name: '加入衣箱' }).tap();
  await addInSize(app);
  expect(await app.variablesOf('AddToToteCart')).toMatchObject([
    { input: { statistics_struct: { router: 'SwapClosetController', index: 1 } } },
  ]);

  // Back in the cart, a button to remove the piece shows that it now fills a slot.
  await app.goBackTo('ShoppingCar');
  await app.page.getByRole('button', { name: `移除${wish}` }).waitFor();
});

journey(
  "her plan's occasion comes first, and the stylist's picks on the second tab",
  async (app) => {
    await app.startAs('member', { planOccasion: 'jyzc', portrait: 'none' });
    await new CartScreen(app).open();
    await app.tap('button', '帮我选衣');
    await app.page.getByRole('tab', { name: '精英职场', selected: true }).waitFor();
    const grid = new Grid(app);
    await grid.cards.first().waitFor();
    // Without a portrait there is nothing to ask that field for, so not even one request may have
    // been sent.
    expect(await app.variablesOf('portrait_closet_v1')).toEqual([]);

    await app.tap('tab', '精选');
    await app.sees('下周穿什么');
    await grid.beginsWith(picksOf(0));
    await app.comesToRest();
    // The first two are in her cart already.
    const pick = stylistPicks[0]?.products[2]?.title ?? '';
    await app.tap('button', pick);
    await app.arrivesAt('Details');
    expect(await app.routeParams()).toMatchObject({
      item: { title: pick },
      inSwap: true,
      column: 'ToteSwapCollectionRecommend',
    });

    // The size is added without leaving the details, and the screen must then say that it is in
    // the tote.
    await app.tap('button', '加入M码');
    await app.sees('M码已在衣箱');

    await app.tap('button', '返回按钮');
    await app.arrivesAt('SwapCollection');
    await app.tap('button', '返回按钮');
    await app.arrivesAt('ShoppingCar');
    // Leaving the swap screens for the cart records one event with the time spent there. The exact
    // duration varies, so its type is all that is checked.
    expect(await app.events('swap_in')).toMatchObject([{ durationTime: expect.any(Number) }]);
  },
);

journey("a late answer for another of the stylist's themes changes nothing", async (app) => {
  await app.startAs('member', { portrait: 'none' });
  const grid = await Grid.open(app, 'SwapController');
  await grid.beginsWith(picksOf(0));
  await app.comesToRest();

  // The delay hits the request of the theme tapped next and lets her move on before it is
  // answered.
  await app.steer('next', { field: 'products', delay: 1500 });
  await app.tap('tab', '一条裙子出门');
  // The first request was for the theme shown at the start and the second is the delayed one.
  // Waiting for it ensures that the delay isn't spent on the third theme.
  await app.until(async () => (await app.variablesOf('products')).length === 2);
  await app.tap('tab', '换季叠穿');
  // By now the late answer has come in, and the grid must still show the theme at place 2.
  await app.comesToRest();
  expect((await grid.titles()).slice(0, 2)).toEqual(picksOf(2));

  await app.tap('tab', '一条裙子出门');
  await grid.beginsWith(picksOf(1));
  // Three themes, three requests: the late answer was ignored on screen but kept, so returning to
  // that theme costs no fourth.
  expect(await app.variablesOf('products')).toHaveLength(3);
});

journey(
  'with a portrait she swipes through her own closet, by finger and by mouse',
  async (app) => {
    await app.startAs('member');
    await app.openRoute('SwapController');
    const occasions = carousel(app, '重要场合');
    await occasions.scrollIntoViewIfNeeded();
    expect(await app.page.getByText('搭配师推荐').count()).toBe(0);
    const box = await occasions.boundingBox();
    const y = (box?.y ?? 0) + (box?.height ?? 0) - 80;
    const isAt = async (counter: string, pill: string) => {
      await occasions.getByText(counter).waitFor();
      await occasions.getByRole('tab', { name: pill, selected: true }).waitFor();
    };

    await (await Fingers.on(app.page)).drag([
      [310, y],
      [70, y],
    ]);
    await isAt('2/5', '晚宴时刻');
    await app.page.mouse.move(310, y);
    await app.page.mouse.down();
    // Six steps give the page movements in between. A single jump from 310 to 70 might not be
    // taken for a drag.
    await app.page.mouse.move(70, y, { steps: 6 });
    await app.page.mouse.up();
    await isAt('3/5', '去海边');

    await occasions.getByRole('tab', { name: '雪国之旅' }).tap();
    await isAt('5/5', '雪国之旅');
    const last = occasions.getByLabel('collection item').last();
    // The carousel is still sliding after the pill is tapped. Its last item rests at 16 from the
    // left edge, and tapping before that could miss it.
    await app.until(async () => Math.round((await last.boundingBox())?.x ?? 0) === 16);
    await last.tap();
    await app.arrivesAt('Collection');
    expect(await app.routeParams()).toMatchObject({
      collection: { title: '雪国之旅' },
      column: 'PersonalClosetOccasionCollection',
    });

    await app.goBackTo('SwapController');
    await app.tap('button', '心动');
    await app.sees('心动粉');
    await new Grid(app).cards.first().waitFor();
  },
);
