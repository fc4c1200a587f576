/*
 * Drives the search screens in a browser, from typing a keyword to the results, their filter chips
 * and the mall's own results. Each journey begins with startAs, moves on by taps or openRoute, and
 * then compares what she sees with what the app sent: the variables of search_products and the
 * reported search_result_page events. The helpers hold no state of their own and look at the page
 * of whichever app they are given. One sample garment, chosen while the module loads, serves both
 * the rental and the mall search.
 */
import { clothes } from '@/service/areas/catalogue/sampleProducts';
import type { App } from '../support/App';
import { journeys } from '../support/journeys';

const journey = journeys();

/**
 * Both flags are needed because the same title is searched for among the rented clothes and in the
 * mall. Without such a garment the error comes up at load, before a journey is registered.
 */
const garment = clothes.find(({ swappable, isInMall }) => swappable && isInMall);
if (!garment) throw new Error('The shop has no garment that is both rented and sold.');

const field = (app: App) => app.page.getByPlaceholder('海量单品等你来搜');
const history = (app: App) => app.page.getByRole('group', { name: '历史搜索' });
/**
 * Runs inside the page, as workbench hangs on its window. The last entry is the screen on top,
 * which is why the journeys read at(-1).
 */
const stack = (app: App) =>
  app.page.evaluate(async () => (await window.workbench()).stackedRoutes());

/**
 * fill replaces what the field holds, so a second search needs no clearing first.
 */
async function searchFor(app: App, keyword: string) {
  await field(app).fill(keyword);
  await field(app).press('Enter');
}

async function backToInput(app: App) {
  await app.page.keyboard.press('Escape');
  await app.arrivesAt('SearchInput');
}

journey('she finds a garment by its name, and her keywords are kept', async (app) => {
  await app.startAs('member');
  await app.tap('tab', '选衣');
  await app.tap('button', '搜索');
  // The field matches only while it has the focus itself, so this waits for the screen to put the
  // cursor there.
  await field(app).and(app.page.locator(':focus')).waitFor();

  await searchFor(app, '裙');
  await app.sees('至少输入两个字哦');
  // count doesn't wait, so the message has to be seen first. One character is too short, and the
  // refused keyword isn't kept.
  expect(await history(app).count()).toBe(0);
  await app.tap('button', 'clear button');
  expect(await field(app).inputValue()).toBe('');

  await searchFor(app, garment.title);
  await app.shown('product-card').filter({ hasText: garment.title }).first().tap();
  await app.arrivesAt('Details');
  expect((await stack(app)).at(-1)?.params).toMatchObject({
    item: { id: garment.id },
    column: 'SearchProducts',
  });

  await app.page.keyboard.press('Escape');
  await app.arrivesAt('SearchProductResult');
  await app.tap('button', '返回按钮');
  await field(app).and(app.page.locator(':focus')).waitFor();
  expect(await field(app).inputValue()).toBe(garment.title);
  // toEqual takes the whole list: the refused keyword sent nothing, and coming back from the
  // details didn't ask for the page again.
  expect(await app.variablesOf('search_products')).toEqual([
    { keyword: garment.title, page: 1, per_page: 20, filter: { in_product_mall: false } },
  ]);
  expect(await app.events('search_result_page')).toMatchObject([
    { keyword: garment.title, click_product_amount: 1, search_entrance: '选衣页顶部入口' },
  ]);

  await app.tap('button', '风衣');
  await app.arrivesAt('SearchProductResult');
  // The reload drops what is only in memory, so the keyword must have reached the saved store
  // before it.
  await app.until(async () => JSON.stringify(await app.saved('searchStore')).includes('风衣'));
  await app.page.reload();
  await app.arrivesAt('Home');
  await app.openRoute('SearchInput');
  await history(app).waitFor();
  // The first button has no text. The keywords follow with the newest in front, and the refused 裙
  // isn't among them.
  expect(await history(app).getByRole('button').allInnerTexts()).toEqual([
    '',
    '风衣',
    garment.title,
  ]);

  await app.tap('button', 'clear search history');
  await history(app).waitFor({ state: 'detached' });
  await app.tap('button', '取消');
  await app.arrivesAt('Home');
});

journey('the results page on, and chips narrow them; each change is reported', async (app) => {
  const list = app.shown('product-list');
  const chosenBar = app.page.getByRole('group', { name: '已选筛选' });
  const sent = () => app.variablesOf('search_products');
  await app.startAs('visitor');
  await app.openRoute('SearchProductResult', { keyword: '青芜' });
  // Scrolls 1000 pixels at a time until the end marker is there; a count of 0 keeps the loop
  // going.
  await app.until(async () => {
    await list.evaluate((element) => element.scrollBy(0, 1000));
    return app.shown('all-loaded').count();
  });
  expect(await sent()).toMatchObject([{ page: 1 }, { page: 2 }, { page: 3 }]);
  expect(await chosenBar.count()).toBe(0);
  await app.tap('button', '回到顶部');
  await app.until(() => list.evaluate((element) => element.scrollTop === 0));

  for (const chip of ['舒适', '蓝色']) {
    await app.tap('button', chip);
    await app.page.getByRole('button', { name: chip, exact: true, pressed: true }).waitFor();
  }
  // The end marker isn't required of a list with four cards or fewer.
  await app.until(
    async () =>
      (await app.shown('all-loaded').count()) === 1 ||
      (await app.shown('product-card').count()) <= 4,
  );
  // The bar of chosen chips shows only once the list is scrolled down, and goes again at the top.
  await list.evaluate((element) => element.scrollBy(0, 200));
  await chosenBar.waitFor();
  expect((await chosenBar.innerText()).split(/\s+/)).toEqual(['舒适', '蓝色']);

  await list.evaluate((element) => element.scrollTo(0, 0));
  await chosenBar.waitFor({ state: 'detached' });
  // A second tap takes the chip off again.
  await app.tap('button', '舒适');
  // Three pages and three changes of chips, 舒适 on, 蓝色 on and 舒适 off, make six requests.
  await app.until(async () => (await sent()).length >= 6);
  expect((await sent()).at(-1)).toMatchObject({
    page: 1,
    filter: { in_product_mall: false, temperature: [], color_families: ['蓝色'] },
  });
  // Each report holds a filter that she has since replaced; 蓝色 alone, which is still on the
  // screen, isn't among them.
  expect(await app.events('search_result_page')).toMatchObject([
    { filter: '{"in_product_mall":false}' },
    { filter: '{"in_product_mall":false,"temperature":["mild"]}' },
    { filter: '{"in_product_mall":false,"temperature":["mild"],"color_families":["蓝色"]}' },
  ]);
});

journey(
  "a mall search opens the mall's page, but a product code the garment's own",
  async (app) => {
    await app.startAs('member');
    await app.openRoute('SearchInput', { searchType: 'mall' });
    await searchFor(app, garment.code);
    await app.arrivesAt('Details');
    // No results page lies between the two, so one Escape from the details leads back to the
    // input.
    expect(await stack(app)).toMatchObject([
      { name: 'SearchInput' },
      { name: 'Details', params: { item: { id: garment.id }, column: 'SearchProductCodes' } },
    ]);
    await backToInput(app);

    await searchFor(app, 'C99999');
    await app.sees('没有找到相关的单品');
    await backToInput(app);

    await searchFor(app, garment.title);
    await app.shown('product-card').first().tap();
    await app.arrivesAt('MallProductDetails');
    expect((await stack(app)).at(-1)?.params).toMatchObject({ column: 'SearchMallProducts' });
    expect((await app.variablesOf('search_products')).at(-1)).toMatchObject({
      filter: { in_product_mall: true },
    });
    expect(await app.events('search_result_page')).toEqual([]);
  },
);

journey('a search that finds nothing says so, and one that fails is repeated', async (app) => {
  await app.startAs('visitor');
  // Set before the screen opens, so that its first question for the top searches is the one to
  // fail. They are there once she comes back to the input.
  await app.steer('next', { field: 'top_searches', status: 500 });
  await app.openRoute('SearchInput');
  await searchFor(app, '宇航服');
  await app.sees('试试更换搜索的词语');
  await backToInput(app);
  await app.sees('热门搜索');

  await app.steer('next', { field: 'search_products', status: 500 });
  await searchFor(app, '连衣裙');
  // She taps nothing after the failure: the cards come from a request that the app repeats by
  // itself.
  await app.sees('正在加载');
  await app.shown('product-card').first().waitFor();

  const filter = { temperature: [{ key: 'cold', text: '寒冷' }] };
  // The prepared answer has no products, so the tap on the chip leads to the empty picture.
  await app.steer('next', {
    field: 'search_products',
    data: { search_products: { filter, products: [] } },
  });
  await app.tap('button', '炎热');
  await app.page.getByRole('img', { name: '暂无相关内容' }).waitFor();
});
