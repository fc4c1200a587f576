/*
 * Tests the feeds of clothes and accessories: paging, filters, pulling, signing in and out, and
 * the way back from an item. The sample products give the titles that must appear, and the
 * recorded product_hybrid requests show which pages were asked for and how they were sorted. Most
 * journeys begin with openClothing, which returns a Grid whose first card is drawn. Rules armed
 * with next are used up by the following requests in the order they were armed, so they must stand
 * before the action that sends those requests.
 */
import { accessories, clothes, inSlots } from '@/service/areas/catalogue/sampleProducts';
import { SAMPLE_TELEPHONES } from '@/service/areas/customers/sampleCustomers';
import type { SeedAnswer } from '@/service/types';
import type { App } from '../support/App';
import { earlierVisit } from '../support/earlierVisit';
import { Fingers } from '../support/Fingers';
import { Grid } from '../support/Grid';
import { journeys } from '../support/journeys';
import { SignInForm } from '../support/SignInForm';
import { watchShifts } from '../support/watchShifts';

const journey = journeys();

/**
 * Names just the fields that are read here. The recorded variables are cast to it and not checked.
 */
type Variables = { filters: { page: number; sort: string }; sorts?: { season: string } };

/**
 * Sorted because the feed has an order of its own. A title that appears twice still makes a
 * difference, and map makes a copy, so the samples keep their order.
 */
const titlesOf = (products: typeof clothes) => products.map(({ title }) => title).sort();
const asked = async (app: App) => (await app.variablesOf('product_hybrid')) as Variables[];
/**
 * Gives the page numbers in the order of asking, for example 1, 2, 1 when a pull follows the
 * second page.
 */
const askedPages = async (app: App) => (await asked(app)).map(({ filters }) => filters.page);
const next = (app: App, rule: object) => app.steer('next', { field: 'product_hybrid', ...rule });
/**
 * Draws a finger 220 pixels down. The list has to be at its top for this to count as a pull.
 */
const pull = async (app: App) =>
  (await Fingers.on(app.page)).drag([
    [200, 300],
    [200, 520],
  ]);

const FEW = clothes.slice(0, 6).map(({ id, title }) => ({ id, title }));

async function openClothing(app: App, customer: 'visitor' | 'member') {
  await app.startAs(customer);
  await app.tap('tab', '选衣');
  const grid = new Grid(app);
  await grid.cards.first().waitFor();
  return grid;
}

async function showsOnly(app: App, grid: Grid, categories: string) {
  const wanted = titlesOf(clothes.filter(inSlots(categories)));
  // Waits until no garment of another category is left. An empty grid passes this step too; it is
  // the comparison below that asks for every wanted title.
  await app.until(async () => (await grid.titles()).every((title) => wanted.includes(title)));
  expect((await grid.readToEnd()).sort()).toEqual(wanted);
}

journey(
  'after a night away she keeps her place, and garments that are gone say so',
  async (app) => {
    await app.startAs('member');
    const grid = await Grid.open(app, 'Mall');
    await grid.scrollTo(1500);
    await app.comesToRest();
    await grid.scrollTo(3500);
    await app.comesToRest();
    // Rows beyond the screen are drawn at their leisure.
    const inView = () =>
      grid.cards.evaluateAll((cards) =>
        cards
          .map((card) => ({ title: card.ariaLabel, top: card.getBoundingClientRect().top }))
          .filter(({ top }) => top > 0 && top < innerHeight),
      );
    await grid.scrollUntil(async () => true);
    // Keeps the titles with their exact distance from the top, so both a missing garment and a
    // shift would show.
    const before = await inView();
    for (let id = 101; id < 180; id++) {
      await app.steer('do', { action: 'takeOffSale', productId: String(id) });
    }
    const countGone = () => grid.list.getByText('无货').count();
    // Some garments may be out of stock already, so the later count is compared with this one and
    // not with zero.
    const goneBefore = await countGone();

    await app.stayAway(500);
    await app.until(async () => (await countGone()) > goneBefore);
    // The garments taken off sale must keep their cells: the same titles stand at the same heights
    // as before.
    expect(await inView()).toEqual(before);
  },
);

journey('a visitor reads all the clothes, and is offered an advisor on the way', async (app) => {
  const grid = await openClothing(app, 'visitor');
  await app.sees('会员免费穿');
  expect((await grid.readToEnd()).sort()).toEqual(titlesOf(clothes));
  // Every page is asked for once and in order, so reading to the end repeats none.
  expect(await askedPages(app)).toEqual([1, 2, 3, 4, 5, 6]);

  await app.tap('button', '关闭时尚顾问');
  await app.page.getByRole('button', { name: '添加时尚顾问' }).waitFor({ state: 'detached' });
  await app.tap('button', '回到顶部');
  await app.until(async () => (await grid.offset()) === 0);
});

journey('the garments stay in their place while what stands above them comes', async (app) => {
  // The customer is created first, because the visit stored on the device must carry her id when
  // the app starts.
  const { customerId } = await app.steer<SeedAnswer>('seed', { customer: 'member' });
  await app.steer('next', { path: '/api/query', delay: 700, times: 60 });
  await app.start(earlierVisit('member', customerId));
  // Watching starts before the tab opens, so that the first drawing of the feed is covered as
  // well.
  const moved = await watchShifts(app.page);
  await app.tap('tab', '选衣');
  for (const late of ['精英职场', '通勤衣橱']) await app.sees(late);
  expect((await moved()).join()).not.toContain('热门单品');
});

journey('with late and failing answers she sees one list, of what she chose', async (app) => {
  const grid = await openClothing(app, 'member');
  const unfiltered = (await grid.titles()).slice(0, 4);

  // The first chip's answer comes last, and the second's request fails late.
  await next(app, { delay: 900 });
  await next(app, { delay: 600, status: 500 });
  // The first chip is tapped on and off again, which leaves 衬衣. The third request is answered
  // first, the second fails after 600 ms and the first answers after 900 ms; neither late result
  // may touch the list.
  for (const chip of ['连衣裙', '衬衣', '连衣裙']) await app.tap('button', chip);
  await app.allAnswered();
  await showsOnly(app, grid, '衬衣');

  // While a reload fails, no garment stands under a chip where it doesn't belong.
  await grid.scrollTo(0);
  // The floating bar has a chip of the same name.
  await app.page.getByRole('toolbar').waitFor({ state: 'detached' });
  // Tapping 衬衣 once more takes the last filter away. While the requests for the plain list are
  // dropped, the shirts must not stay under it.
  await next(app, { drop: true, times: 3 });
  await app.tap('button', '衬衣');
  await app.sees('页面暂时无法打开');
  expect(await grid.titles()).toEqual([]);
  // When the dropped requests are used up, the list must begin with the same four garments as
  // before any filter.
  await grid.beginsWith(unfiltered);
});

journey('sizes that another screen has chosen bring another list', async (app) => {
  await openClothing(app, 'member');
  await app.page.evaluate(async () => {
    const { stores } = await window.workbench();
    // Changes the store directly, without a tap on this screen, so the feed has to notice the
    // change by itself.
    stores.productsClothingStore.updateFilters('IN_STOCK_IN_SIZES', 'M');
  });
  await app.until(async () => (await asked(app)).length === 2);
  expect((await asked(app))[1]).toMatchObject({ filters: { page: 1, in_stock_in_sizes: ['M'] } });
});

journey('a pull overtakes a later page, and the list begins with page 1 again', async (app) => {
  const grid = await openClothing(app, 'member');
  const firstTitles = (await grid.titles()).slice(0, 4);
  // A minute is far longer than the rest of the journey needs, so page 2 is still unanswered when
  // she pulls.
  await next(app, { delay: 60_000 });
  await grid.scrollUntil(async () => (await askedPages(app)).includes(2));

  await grid.scrollTo(0);
  await pull(app);
  await app.until(async () => (await askedPages(app)).length === 3);
  await grid.beginsWith(firstTitles);
  expect((await grid.readToEnd()).sort()).toEqual(titlesOf(clothes));
  // Page 2 is asked for again after the pull, so the request left hanging is given up and not
  // waited for.
  expect(await askedPages(app)).toEqual([1, 2, 1, 2, 3, 4, 5, 6, 7]);
});

journey(
  'a short list that is pulled while its next page is due still comes to its end',
  async (app) => {
    await openClothing(app, 'member');
    // The three rules go to three requests: the chip's first page, its second page, which hangs,
    // and the page that the pull asks for. The pull brings the same six garments, so the list
    // doesn't grow, and still it must ask for what follows and reach its end.
    await next(app, { data: { product_hybrid: { products: FEW } } });
    await next(app, { delay: 60_000 });
    await next(app, { data: { product_hybrid: { products: FEW } } });
    await app.tap('button', '汉服');
    await app.until(async () => (await askedPages(app)).includes(2));
    await pull(app);
    await app.shown('all-loaded').waitFor();
  },
);

journey('she signs in from a heart, keeps a garment, and signs out', async (app) => {
  const grid = await openClothing(app, 'visitor');
  await grid.list.getByRole('button', { name: '加入愿望衣橱' }).first().tap();
  const form = new SignInForm(app);
  await form.agree();
  // The code is asked for first, and then typed on the keyboard into whatever has the focus.
  await app.page.keyboard.type(await form.askForCode(SAMPLE_TELEPHONES.member));
  await form.isGone();

  // Her own feed, sorted by her season from its first page.
  await app.until(async () => (await asked(app)).at(-1)?.sorts);
  expect((await asked(app)).at(-1)?.filters).toMatchObject({
    page: 1,
    sort: 'fashion_recommended_for_customer_group',
  });
  await app.allAnswered();
  await grid.list.getByTestId('feed-customer-photo').first().waitFor();

  const heart = grid.list.getByRole('button', { name: '加入愿望衣橱' }).first();
  // The title is read before the tap. Afterwards the button has another name, and the heart
  // locator would point to the next garment that isn't kept.
  const title =
    (await heart.locator('..').getByTestId('product-card').getAttribute('aria-label')) ?? '';
  const kept = grid.cell(title).getByRole('button', { name: '移出愿望衣橱' });
  const saved = app.page.waitForResponse((response) =>
    /AddToCloset/.test(response.request().postData() ?? ''),
  );
  await heart.tap();
  await kept.waitFor();
  // The service must have answered before the reload, which could otherwise cut the request off.
  await saved;

  await app.page.reload();
  await app.tap('tab', '选衣');
  await kept.waitFor();

  await app.signOut();
  for (const button of ['开启我的专属衣橱', '跳过']) await app.tap('button', button);
  await app.tap('tab', '选衣');
  await app.sees('会员免费穿');
  expect(await grid.list.getByRole('button', { name: '移出愿望衣橱' }).count()).toBe(0);
  expect(await grid.list.getByTestId('feed-customer-photo').count()).toBe(0);
});

journey("a sign-out drops her feed's late page and turns fit-first off", async (app) => {
  const grid = await openClothing(app, 'member');
  await app.tap('button', '全部筛选');
  // Sends the click straight to the switch, without Playwright's checks that it is visible and can
  // be reached.
  await app.page.getByRole('switch', { name: '合身优先' }).dispatchEvent('click');
  await app.tap('button', '保存筛选');
  await app.sees('已优先展示合身商品');
  await next(app, { delay: 1500 });
  await grid.scrollUntil(async () => (await askedPages(app)).includes(2));

  // Called directly and not through the screens, so that the delayed second page is still under
  // way when she is forgotten.
  await app.page.evaluate(async () => (await window.workbench()).forgetCustomer());
  await app.leaveIntroduction();
  await app.tap('tab', '选衣');
  await app.sees('会员免费穿');
  await app.allAnswered();
  expect(await grid.list.getByTestId('feed-customer-photo').count()).toBe(0);
  const firstPages = (await asked(app)).filter(({ filters }) => filters.page === 1);
  // The first request, from before the filter, is left out. The next has the sort for fit-first,
  // and the visitor's has no trace of it.
  expect(firstPages.map(({ filters }) => filters.sort).slice(1)).toEqual([
    'in_my_size_fashion_recommended_for_customer_group',
    'season_first_and_newest',
  ]);
});

journey('one photo plays while she scrolls slowly, and what she sees is recorded', async (app) => {
  const grid = await openClothing(app, 'member');
  const playing = app.page.getByTestId('playing-photo');
  // Moves 10 pixels at a time until a photo plays, as count() gives 0, and so another round, until
  // then.
  await app.until(async () => {
    await grid.scrollTo((await grid.offset()) + 10);
    return playing.count();
  });
  expect(await playing.count()).toBe(1);

  // The values are spread into an array, because an iterator would not survive the way out of the
  // page.
  const seen = () =>
    app.page.evaluate(async () => [
      ...(await window.workbench()).stores.daqStore.viewableItems.values(),
    ]);
  await grid.scrollTo(1000);
  // The header is some 350 points high: the third row is in view, with the outfit photo in it.
  await app.until(async () => (await seen()).some(({ index }) => index === 6));
  expect((await seen()).filter(({ index }) => index === 5 || index === 6)).toMatchObject([
    { type: 'Product', column: 'ClothingProduct', variables: { filters: { page: 1 } } },
    { type: 'CustomerPhoto', column: 'ClothingCustomerPhoto' },
  ]);

  await app.tap('tab', '首页');
  await playing.waitFor({ state: 'detached' });
});

journey('each kind of item opens its screen once, and she returns to her place', async (app) => {
  const grid = await openClothing(app, 'member');
  // Garments that are awaited back or not yet out are kept from the first kind, as it must lead to
  // Details; the awaited ones have a row of their own, with another screen.
  const kinds = [
    [grid.cards.filter({ hasNotText: /待返架|即将上新/ }), 'Details'],
    [grid.list.getByTestId('feed-customer-photo'), 'CustomerPhotoDetails'],
    [grid.list.getByTestId('feed-look'), 'ProductLooks'],
    [grid.list.getByTestId('feed-collection'), 'Collection'],
    [grid.cards.filter({ hasText: '待返架' }), 'ProductOutstock'],
  ] as const;

  for (const [items, route] of kinds) {
    await grid.scrollUntil(() => items.count());
    await items.first().scrollIntoViewIfNeeded();
    // Read after the item has been brought into view, since that scrolling would otherwise look
    // like a lost place.
    const place = await grid.offset();
    // Two clicks without a pause may open one screen. A second one on top would be in the way when
    // she goes back.
    await items.first().evaluate((item: HTMLElement) => {
      item.click();
      item.click();
    });
    await app.arrivesAt(route);
    await app.goBackTo('Clothing');
    await items.first().waitFor();
    expect(await grid.offset()).toBe(place);
  }
  // One request for page 1 in the whole journey means that none of the five returns loaded the
  // feed afresh.
  expect((await askedPages(app)).filter((page) => page === 1)).toHaveLength(1);
});

journey('the accessories have their own list and filters', async (app) => {
  const grid = await openClothing(app, 'visitor');
  await app.tap('tab', '配饰');
  await app.arrivesAt('Accessory');
  await app.sees('手镯');
  expect((await grid.readToEnd()).sort()).toEqual(titlesOf(accessories));

  await grid.scrollTo(0);
  await app.tap('button', '耳环');
  const earrings = titlesOf(accessories.filter(inSlots('耳环')));
  // Compared without scrolling, so all the earrings have to be drawn together for the two texts to
  // agree.
  await app.until(async () => (await grid.titles()).sort().join() === earrings.join());
});
