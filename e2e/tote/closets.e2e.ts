/*
 * Walks through the closet and its perfect-score lists: wishing, filtering, sorting by fit, paging
 * and opening products. The journeys compare the titles that the grid shows with those of the
 * sample products, and count the `products` requests through `asked` to tell whether a list was
 * loaded again, repeated or left alone. Most set up delays or failures with `steer` before the
 * action that is to meet them.
 */
import { accessories } from '@/service/areas/catalogue/sampleProducts';
import { oneOfEachState } from '@/service/areas/closets/oneOfEachState';
import type { App } from '../support/App';
import { addInSize, cartBadge } from '../support/addInSize';
import { Grid } from '../support/Grid';
import { journeys } from '../support/journeys';

const journey = journeys();

/**
 * Taken by position, so these names are right only while `oneOfEachState` keeps its order. The
 * closet shows the same five in another order.
 */
const [SOLD_OUT = '', TOO_SMALL = '', OFF_CATALOGUE = '', ACCESSORY = '', COMING = ''] =
  oneOfEachState.map(({ title }) => title ?? '');

type Variables = { filters: { page: number; filter_terms: string[] } };

const asked = async (app: App) => (await app.variablesOf('products')) as Variables[];
/**
 * Waits for exactly these titles in this order; one garment too many keeps it waiting.
 */
const shows = (app: App, grid: Grid, titles: string[]) =>
  app.until(async () => (await grid.titles()).join() === titles.join());

/** It bobs, and so never comes to rest for a tap. */
const closeBubble = (app: App) => app.page.getByText('为你优先展示合身商品').dispatchEvent('click');

/**
 * Returns only when the panel is gone, so that the next tap cannot land on it.
 */
async function filterBy(app: App, term: string) {
  await app.tap('button', '更多筛选');
  await app.tap('button', term);
  await app.tap('button', '保存筛选');
  await app.page.getByRole('dialog', { name: '筛选' }).waitFor({ state: 'detached' });
}

journey('she makes a wish, finds it in her closet, narrows that and adds from it', async (app) => {
  await app.startAs('member', { closet: 5, cart: 'empty' });
  await app.tap('tab', '选衣');
  const grid = new Grid(app);
  const heart = grid.list.getByRole('button', { name: '加入愿望衣橱' }).first();
  const cell = grid.list.locator('div:has(> [data-testid=product-card])').filter({
    has: app.page.getByRole('button', { name: '加入愿望衣橱' }),
  });
  // Read before the tap: `cell` matches only cells that still offer to add a wish, so afterwards
  // its first match would be another garment.
  const wish = (await cell.first().getByTestId('product-card').getAttribute('aria-label')) ?? '';
  await heart.tap();
  await grid.cell(wish).getByRole('button', { name: '移出愿望衣橱' }).waitFor();
  await app.comesToRest();
  await grid.scrollTo(900);
  await app.tap('button', '愿望衣橱');
  await app.arrivesAt('Closet');
  // The new wish stands first, before the five that the seed put there.
  await shows(app, grid, [wish, TOO_SMALL, ACCESSORY, SOLD_OUT, OFF_CATALOGUE, COMING]);

  await app.page.getByRole('switch').filter({ visible: true }).tap();
  await app.sees('已优先展示合身商品');
  // Fit-first moves the garment that is too small behind the accessory; before, it was second.
  await grid.beginsWith([wish, ACCESSORY, TOO_SMALL]);

  await app.tap('tab', '配饰');
  await shows(app, grid, [ACCESSORY]);
  await filterBy(app, '耳环');
  await app.page.getByRole('img', { name: '暂无相关内容' }).waitFor();
  await app.tap('button', '耳环');
  await shows(app, grid, [ACCESSORY]);
  // Exactly two events: one for the saved panel and one for removing the term with its own button.
  expect(await app.events('filter')).toMatchObject([
    { op_type: '筛选' },
    { type: '品类', op_type: '反选' },
  ]);

  await app.tap('tab', '衣服');
  await grid.beginsWith([wish, TOO_SMALL]);
  await grid.cell(wish).getByRole('button', { name: '加入衣箱' }).tap();
  await addInSize(app);
  await cartBadge(app, 1).waitFor();
  expect(await app.variablesOf('AddToToteCart')).toMatchObject([
    { input: { statistics_struct: { column_name: 'Closet', router: 'Closet', index: 5 } } },
  ]);

  await app.goBackTo('Clothing');
  await app.openRoute('Closet');
  // Back in the closet all six are there in the first order, so neither the filters nor fit-first
  // have outlasted the visit, and adding to the tote has not ended the wish.
  await shows(app, grid, [wish, TOO_SMALL, ACCESSORY, SOLD_OUT, OFF_CATALOGUE, COMING]);
});

journey('another tab overtakes the page that is under way', async (app) => {
  await app.startAs('member', { closet: 60 });
  const grid = await Grid.open(app, 'Closet');
  await grid.cards.first().waitFor();
  await closeBubble(app);
  // Holds the second page back for 2.5 seconds, so that it is still under way when she changes the
  // tab.
  await app.steer('next', { field: 'products', delay: 2500 });
  await grid.scrollUntil(async () => (await asked(app)).length > 1);

  // The filters have stayed at the top of the screen.
  await app.page.getByRole('tab', { name: '配饰' }).last().tap();
  await app.until(async () => (await asked(app)).length > 2);
  await app.comesToRest();
  expect(await grid.offset()).toBe(0);
  const titles = await grid.readToEnd();
  expect(titles).toContain(ACCESSORY);
  // Asks whether every title read belongs to an accessory, so a garment from the late page would
  // fail here. The line before rules out an empty list, which would pass this check.
  expect(accessories.map(({ title }) => title)).toEqual(expect.arrayContaining(titles));
});

journey('she takes three garments out while she reads, and sees all the others', async (app) => {
  await app.startAs('member', { closet: 60 });
  const grid = await Grid.open(app, 'Closet');
  const hearts = grid.list.getByRole('button', { name: '移出愿望衣橱' });
  // A tapped heart changes its name and no longer matches, so `first()` finds the next garment
  // each time.
  for (let out = 0; out < 3; out++) await hearts.first().tap();
  // All 60 are read, the three taken out among them. A list that dropped these, or skipped as many
  // at a page border, would give 57.
  expect(await grid.readToEnd()).toHaveLength(60);
});

journey('only an answered page says that she has no wishes', async (app) => {
  await app.startAs('member', { closet: 0 });
  await app.steer('next', { field: 'products', status: 500 });
  await app.openRoute('Closet');
  await app.sees('你还没收藏单品');
  // The failed request and its repeat: the empty text may rest only on the second.
  expect(await asked(app)).toHaveLength(2);
  await app.tap('button', '去逛逛');
  await app.arrivesAt('Clothing');
});

journey('fit-first stays off without her measures', async (app) => {
  await app.startAs('member', { measures: 'incomplete' });
  await Grid.open(app, 'Closet');
  await app.page.getByRole('switch').tap();
  await app.tap('button', '我知道了');
  await app.page.getByRole('switch', { checked: false }).waitFor();
  // No second request, so the refused switch has not reloaded the list.
  expect(await asked(app)).toHaveLength(1);
});

journey(
  'the counts lead to her perfect scores, and the panel narrows only the list in front',
  async (app) => {
    await app.startAs('member', { closet: 5 });
    // Delays the counts alone by a second, so the cards stand first. `count()` below does not
    // wait, so the group must already hold its place by then.
    await app.steer('next', { field: 'me', member: 'perfect_closet_stats', delay: 1000 });
    const grid = await Grid.open(app, 'Closet');
    const counts = app.page.getByRole('group', { name: '满分单品' });
    await grid.cards.first().waitFor();
    // They never push her garments down.
    expect(await counts.count()).toBe(1);
    await counts.getByRole('button', { name: '配饰' }).tap();
    await app.arrivesAt('SatisfiedClosetController');
    await shows(app, grid, [ACCESSORY]);

    await app.openRoute('SwapSatisfiedClosetController', { type: 'clothing' });
    await grid.beginsWith([TOO_SMALL]);
    const before = (await asked(app)).length;
    await filterBy(app, '连衣裙');
    await app.comesToRest();
    // The list of the screen underneath must not follow the filter; if it did, there would be two
    // new requests.
    expect(await asked(app)).toHaveLength(before + 1);
    await app.goBackTo('SatisfiedClosetController');

    await app.tap('button', ACCESSORY);
    await app.arrivesAt('Details');
    expect(await app.routeParams()).toMatchObject({ column: 'SatisfiedCloset' });
    await app.openRoute('Closet');
    // A sold-out garment leads to its own screen, where the one tapped before opened `Details`.
    await app.tap('button', SOLD_OUT);
    await app.arrivesAt('ProductOutstock');
  },
);
