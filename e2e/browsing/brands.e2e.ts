/*
 * Drives the brands tab and its neighbours as a customer would, by touch and by mouse. The helpers
 * scroll, swipe and measure, and the journeys then compare positions, routes and the requests that
 * were sent. Much of it turns on gestures that compete for the same drag: page against chips,
 * banners against page, card against swipe. Where the service must fail or answer something
 * particular, the answer is steered before the screen that asks for it opens.
 */
import sortBy from 'lodash/sortBy';
import type { Locator } from 'playwright-core';
import { brands as sampleBrands } from '@/service/areas/catalogue/sampleBrands';
import type { App } from '../support/App';
import { Fingers } from '../support/Fingers';
import { journeys } from '../support/journeys';

const journey = journeys();

/**
 * The brand that a jump to M must bring to the top, worked out from the samples by slug and not
 * read from the screen.
 */
const firstUnderM = sortBy(sampleBrands, 'slug').find(({ slug }) => slug.startsWith('m'));

const offsetOf = (list: Locator) => list.evaluate((element) => element.scrollTop);
const boxOf = (app: App, target: Locator) => app.until(() => target.boundingBox());

/** Repeats until the list is long enough. */
const scrollTo = (app: App, list: Locator, offset: number) =>
  app.until(() =>
    list.evaluate((element, top) => {
      element.scrollTop = top;
      // The browser clamps scrollTop to what can be scrolled. On a list that can go no further
      // than 600 it reads back 600 instead of 900, and the step runs again once more rows may have
      // come.
      return element.scrollTop === top;
    }, offset),
  );

async function swipe(app: App, way: 'left' | 'right', y: number, by: 'finger' | 'mouse') {
  const [from, to] = way === 'left' ? [300, 40] : [40, 300];
  if (by === 'finger')
    return (await Fingers.on(app.page)).drag([
      [from, y],
      [to, y],
    ]);
  const { mouse } = app.page;
  await mouse.move(from, y);
  await mouse.down();
  // Spreads the 260 pixels over eight moves of 32.5 each, so that the page sees a drag under way
  // and not a single jump.
  await mouse.move(to, y, { steps: 8 });
  await mouse.up();
}

async function openBrandsTab(app: App) {
  await app.openRoute('Products', { screen: 'Brands' });
  await app.arrivesAt('Brands');
}

journey('each list keeps its place through taps, swipes and a screen on top', async (app) => {
  const products = app.shown('product-list');
  const brands = app.shown('alphabet-list');
  await app.startAs('member');
  await app.tap('tab', '选衣');
  await app.arrivesAt('Clothing');
  const pageViews = (await app.sdkCalls()).filter(({ method }) => method === 'pageEnterTo');
  expect(pageViews.at(-1)?.args).toEqual(['Clothing']);
  await scrollTo(app, products, 900);

  await swipe(app, 'left', 400, 'finger');
  await app.arrivesAt('Accessory');
  await scrollTo(app, products, 700);
  // The brands aren't asked for while she is still a tab away from them.
  expect(await app.variablesOf('brands')).toEqual([]);

  // It starts on a card, which must not open.
  await swipe(app, 'left', 400, 'mouse');
  await app.arrivesAt('Brands');
  await scrollTo(app, brands, 500);
  expect(await products.count()).toBe(0);

  await app.openRoute('AboutUs');
  await app.tap('button', '返回按钮');
  await app.arrivesAt('Brands');
  expect(await offsetOf(brands)).toBe(500);

  await swipe(app, 'right', 400, 'finger');
  await app.arrivesAt('Accessory');
  // Both product lists have the same test id, so the offset is read after the brand list has left
  // and the turn is over.
  await brands.waitFor({ state: 'detached' });
  expect(await offsetOf(products)).toBe(700);

  await app.tap('tab', '衣服');
  await app.page.getByRole('tab', { name: '衣服', selected: true }).waitFor();
  // The clothes kept 900 while the accessories kept 700: each tab has a place of its own.
  expect(await offsetOf(products)).toBe(900);
  // One request in the whole journey, so neither the screen on top nor the swipes made the brands
  // load again.
  expect(await app.variablesOf('brands')).toEqual([{ page: 0, per_page: 500 }]);
});

journey(
  'a row of chips keeps the swipe that starts on it, and a drag opens nothing',
  async (app) => {
    await app.startAs('member');
    await app.tap('tab', '选衣');
    // The row is found by what makes it scroll, its computed style and a content wider than
    // itself, since it has no test id to go by.
    const row = await app.page.waitForFunction(() =>
      [...document.querySelectorAll('[data-testid="product-list"] div')].find(
        (view) =>
          getComputedStyle(view).overflowX === 'auto' && view.scrollWidth > view.clientWidth,
      ),
    );
    const middle = await row.evaluate((view) => (view?.getBoundingClientRect().y ?? 0) + 15);
    await swipe(app, 'left', middle, 'finger');
    // Any offset but 0 ends this wait; the mouse must then bring the row back to exactly 0.
    await app.until(() => row.evaluate((view) => view?.scrollLeft));
    await swipe(app, 'right', middle, 'mouse');
    await app.until(() => row.evaluate((view) => view?.scrollLeft === 0));
    expect(await app.page.getByTestId('product-list').count()).toBe(1);

    const { mouse } = app.page;
    // Presses on a card, moves 20 pixels up and returns to the same point before letting go. The
    // browser may still send a click for that, as press and release hit the same element, and it
    // must not open the garment.
    await mouse.move(100, 600);
    await mouse.down();
    await mouse.move(100, 580, { steps: 3 });
    await mouse.move(100, 600);
    await mouse.up();
    await app.comesToRest();
    expect(await app.page.evaluate(() => window.currentRoute())).toBe('Clothing');
    // A plain click at the same point does open a garment, which proves that the drag had a card
    // under it.
    await mouse.click(100, 600);
    await app.arrivesAt('Details');
  },
);

journey('she jumps to a letter and opens a brand', async (app) => {
  const list = app.shown('alphabet-list');
  const bar = app.page.getByTestId('letter-bar');
  // A visitor's header is higher than the list is told.
  await app.startAs('visitor');
  await openBrandsTab(app);
  await app.sees('全部品牌');
  // The letters stay hidden at the top of the list; scrolling down brings them out, and their
  // boxes can be measured from then on.
  expect(await bar.isVisible()).toBe(false);
  await scrollTo(app, list, 301);

  const { x, y } = await boxOf(app, bar.getByText('M'));
  // The press starts 100 pixels above the M, so the letter comes from where the pointer moves to,
  // not from where it went down.
  await app.page.mouse.move(x + 3, y - 100);
  await app.page.mouse.down();
  // Far below the bar, and off to the side.
  await app.page.mouse.move(x + 3, 800);
  await app.page.getByTestId('touched-letter').getByText('Z').waitFor();
  // 200 pixels to the side of the bar, but at the height of M: the height alone decides.
  await app.page.mouse.move(x - 200, y + 10);
  await app.page.getByTestId('touched-letter').getByText('M').waitFor();
  await app.page.mouse.up();
  await app.page.getByTestId('touched-letter').waitFor({ state: 'detached' });

  // Its first row lies right under the letter, which sticks to the top anyway.
  const { y: top } = await boxOf(app, list);
  const first = app.page.getByRole('button', { name: firstUnderM?.name, exact: true });
  // The row must begin 60 pixels below the list's top. Boxes can have fractions of a pixel, hence
  // the margin of one.
  await app.until(async () => Math.abs((await boxOf(app, first)).y - top - 60) < 1);
  await first.tap();
  await app.arrivesAt('Brand');
  expect(await app.routeParams()).toEqual({ brandId: firstUnderM?.id });
});

journey('the recommended brands turn without an end, and leave the tab alone', async (app) => {
  const banners = app.page.getByRole('button', { name: /^精选品牌/ });
  await app.startAs('member');
  await openBrandsTab(app);

  // Starting on page 1 of 2, two swipes to the left give 2 and then 1 again, past the end. Those
  // to the right give 2, 1 and 2, the first and last of them past the beginning.
  for (const [way, by, page] of [
    ['left', 'finger', 2],
    ['left', 'mouse', 1],
    ['right', 'mouse', 2],
    ['right', 'finger', 1],
    ['right', 'finger', 2],
  ] as const) {
    await swipe(app, way, (await boxOf(app, banners.first())).y + 40, by);
    await app.page.getByRole('img', { name: `第${page}页，共2页` }).waitFor();
    // The first banner in the document returns to x = 16 after each turn. Waiting for that lets
    // the next swipe start from a row at rest.
    await app.until(async () => (await boxOf(app, banners.first())).x === 16);
    // Four banners are drawn for two pages, and turning must neither add nor drop one.
    expect(await banners.count()).toBe(4);
    expect(await app.page.evaluate(() => window.currentRoute())).toBe('Brands');
  }
  await banners.first().tap();
  await app.arrivesAt('Brand');
});

journey('a banner opens its web page, or the top tab that it names', async (app) => {
  await app.startAs('visitor');
  // Made absolute against the app's own address, because the web page's route must receive exactly
  // this link.
  const page = new URL('/promo/topic', app.page.url()).href;
  const banners = [
    { id: '1', title: '专题', link: page },
    { id: '2', title: '全部', link: '/all_products' },
  ];
  await app.steer('next', { field: 'banner_group', data: { banner_group: { banners } }, times: 9 });
  await openBrandsTab(app);

  await app.tap('button', '精选品牌 专题');
  await app.arrivesAt('WebPage');
  expect(await app.routeParams()).toEqual({ uri: page });
  await app.page.keyboard.press('Escape');

  // The second time, `Products` already holds the same order from the first.
  for (const _time of [1, 2]) {
    await app.tap('button', '精选品牌 全部');
    await app.arrivesAt('Clothing');
    await app.tap('tab', '品牌');
  }
});

journey('each list leaves out the brands that lack its own picture', async (app) => {
  const brand = (name: string, logo: string, thumb: string) => ({
    id: name,
    name,
    slug: name,
    logo_url: `/${logo}.svg`,
    image_thumb_url: `/${thumb}.svg`,
  });
  // NoLogo has a picture of its own as thumb, and the tab shows it. NoThumb has one as logo, and
  // BrandsPage shows that. In both cases "default" counts as having none.
  const brands = [brand('NoLogo', 'default', 'favicon'), brand('NoThumb', 'favicon', 'default')];
  const names = () =>
    app.shown('alphabet-list').getByRole('button', { name: /^No/ }).allInnerTexts();
  await app.startAs('visitor');
  await app.steer('next', { field: 'brands', data: { brands }, times: 2 });

  await openBrandsTab(app);
  await app.sees('NoLogo');
  expect(await names()).toEqual(['NoLogo']);

  await app.openRoute('BrandsPage');
  await app.sees('NoThumb');
  expect(await names()).toEqual(['NoThumb']);
});

journey('she is told that the brands fail to load, and then they come', async (app) => {
  await app.startAs('visitor');
  // Three failures, after which the service answers as usual. Nothing is tapped in between, so the
  // screen must ask again by itself.
  await app.steer('next', { field: 'brands', status: 500, times: 3 });
  await app.openRoute('BrandsPage');
  await app.sees('页面暂时无法打开');
  await app.shown('alphabet-list').waitFor();
});
