/*
 * Drives the screens that show a set of garments: a brand, an occasion, a collection and an
 * activity. Most journeys open one through Grid, act on it, and compare the titles shown with
 * those worked out from the samples. The requests sent are the second witness: their pages and
 * filters tell whether a list loaded again, went on or was left alone. Late, failed and empty
 * answers are steered before the step that asks for them.
 */
import { largeBrand } from '@/service/areas/catalogue/sampleBrands';
import {
  filteredCollection,
  likeableCollection,
  smallCollection,
  specialActivity,
} from '@/service/areas/catalogue/sampleCollections';
import { inSlots, products } from '@/service/areas/catalogue/sampleProducts';
import { SAMPLE_TELEPHONES } from '@/service/areas/customers/sampleCustomers';
import type { App } from '../support/App';
import { Fingers } from '../support/Fingers';
import { Grid } from '../support/Grid';
import { journeys } from '../support/journeys';
import { SignInForm } from '../support/SignInForm';

const journey = journeys();

const toCollection = (id: string) => ({ collection: { id } });

const OCCASION = { occasion: { id: '942', name: '精英职场' } };
const brandProducts = products.filter(({ brand }) => brand === largeBrand);

const titlesOf = (some: typeof products) => some.map(({ title }) => title).sort();
const filterBar = (app: App) => app.page.getByRole('toolbar').filter({ visible: true });

/**
 * The filters of the requests sent for a field so far, oldest first. The journeys count them or
 * pick one by position, so an extra request shows up as well as a missing one.
 */
async function askedFilters(app: App, field: string) {
  const asked = (await app.variablesOf(field)) as { filters: { page: number; per_page: number } }[];
  return asked.map(({ filters }) => filters);
}

async function saveInPanel(app: App, term: string) {
  await app.tap('button', '全部筛选');
  const panel = app.page.getByRole('dialog', { name: '筛选' });
  // A dispatched click skips Playwright's checks that the button is in view and uncovered, so the
  // term may lie anywhere in the panel.
  await panel.getByRole('button', { name: term, exact: true }).dispatchEvent('click');
  await app.tap('button', '保存筛选');
  await panel.waitFor({ state: 'detached' });
}

// Route, its parameters, the field it loads, and the column that the garment's screen is told. The
// activity passes on "Collection", not its own route's name.
for (const [route, params, field, column] of [
  ['Brand', { brandId: largeBrand.id }, 'brand', 'Brand'],
  ['ProductsOccasion', OCCASION, 'product_hybrid', 'ProductsOccasion'],
  [
    'SpecialActivity',
    { collection: { id: specialActivity.id } },
    'browse_collection',
    'Collection',
  ],
] as const) {
  journey(`${route}: she opens a garment, and returns to her place`, async (app) => {
    await app.startAs('member');
    const grid = await Grid.open(app, route, params);
    await grid.scrollTo(700);
    const title = await grid.openCard(4);
    await app.arrivesAt('Details');
    expect(await app.routeParams()).toMatchObject({ item: { title }, column });

    await app.goBackTo(route);
    expect(await grid.offset()).toBe(700);
    // A single request for page 1 over the whole journey: she came back to the list she had left,
    // not to one loaded anew.
    expect((await askedFilters(app, field)).filter(({ page }) => page === 1)).toHaveLength(1);
  });
}

journey("a brand's banner stretches, its text unfolds and its bar fades in", async (app) => {
  await app.startAs('visitor');
  // Puts a mall screen beneath the brand, with an id that the later jump to the same route must
  // not inherit.
  await app.openRoute('MallCollection', { id: '41' });
  await app.arrivesAt('MallCollection');
  const grid = await Grid.open(app, 'Brand', { brandId: largeBrand.id });
  const heightOf = async (view = app.shown('banner')) => (await view.boundingBox())?.height ?? 0;
  const opacity = () => app.shown('fading-bar').evaluate((bar) => Number(bar.style.opacity));

  const description = app.page.getByText(String(largeBrand.description));
  await app.tap('button', '展开');
  // Folded, the text is 130 pixels high. It has to exceed that when unfolded and return to exactly
  // that afterwards.
  await app.until(async () => (await heightOf(description)) > 130);
  await app.tap('button', '收起');
  await app.until(async () => (await heightOf(description)) === 130);

  const height = await heightOf();
  await app.page.mouse.move(180, 100);
  await app.page.mouse.down();
  // Pulls down by 300 pixels. The banner has to grow by more than 50 while held, and spring back
  // to its exact height when let go.
  await app.page.mouse.move(180, 400, { steps: 4 });
  await app.until(async () => (await heightOf()) > height + 50);
  await app.page.mouse.up();
  await app.until(async () => (await heightOf()) === height);

  expect(await opacity()).toBe(0);
  await grid.scrollTo(Math.round((height * 7) / 8));
  // An opacity of 0 keeps the wait going, so it ends once the bar has begun to show. One digit of
  // precision then accepts less than 0.05 either side of a half.
  expect(await app.until(opacity)).toBeCloseTo(0.5, 1);

  await app.tap('button', '去商城选购');
  await app.arrivesAt('MallCollection');
  // toEqual takes no further keys, so the id "41" from the first opening would fail here.
  expect(await app.routeParams()).toEqual({
    column: 'MallBrand',
    brand: { id: largeBrand.id, name: largeBrand.name },
  });
  await app.goBackTo('Brand');

  // A small brand with a short text takes the open screen's place.
  await Grid.open(app, 'Brand', { brandId: '2' });
  const ofSmallBrand = titlesOf(products.filter(({ brand }) => brand.id === '2'));
  // The large brand's cards may still stand there just after the change. An empty grid gives '',
  // which is no title of the small brand, so the wait goes on.
  await app.until(async () => ofSmallBrand.includes((await grid.titles())[0] ?? ''));
  expect(await grid.list.getByRole('button', { name: /^(展开|黑色)$/ }).count()).toBe(0);
});

journey('a large brand shows what she chose last, however late the answers', async (app) => {
  await app.startAs('member');
  const grid = await Grid.open(app, 'Brand', { brandId: largeBrand.id });
  await grid.cards.first().waitFor();
  await app.allAnswered();

  // Holds the next answer back for 1500 ms, long enough for the answer to the second tap to
  // overtake it. The list must still end up with what both taps chose.
  await app.steer('next', { field: 'brand', delay: 1500 });
  await app.tap('button', '连衣裙');
  await app.tap('button', '半裙');
  await app.allAnswered();
  const chosen = brandProducts.filter(inSlots('连衣裙 半裙'));
  expect((await grid.readToEnd()).sort()).toEqual(titlesOf(chosen));

  // The skirts were already chosen, so pressing them in the panel takes them away and leaves the
  // dresses.
  await saveInPanel(app, '半裙');
  const dresses = titlesOf(chosen.filter(inSlots('连衣裙')));
  // A template string joins an array with commas, so two equal texts mean the same titles,
  // whatever their order on the screen.
  await app.until(async () => `${(await grid.titles()).sort()}` === `${dresses}`);
  await app.until(async () => (await grid.offset()) === 0);
  await filterBar(app).waitFor({ state: 'detached' });
});

journey("an occasion's filters leave the one beneath it alone", async (app) => {
  await app.startAs('member');
  const grid = await Grid.open(app, 'ProductsOccasion', OCCASION);
  await grid.cards.first().waitFor();
  // Pulling the list down by 200 pixels from its top refreshes it, which accounts for the second
  // request for page 1.
  await (await Fingers.on(app.page)).drag([
    [180, 300],
    [180, 500],
  ]);
  const firstPages = async () =>
    (await askedFilters(app, 'product_hybrid')).filter(({ page }) => page === 1);
  await app.until(async () => (await firstPages()).length === 2);

  await app.page.evaluate(async () => {
    const occasion = { id: '945', name: '都市浪漫' };
    // Pushed on top of the open occasion, so that two screens of the same route are alive at once.
    (await window.workbench()).pushRoute('ProductsOccasion', { occasion });
  });
  await app.sees('都市浪漫');
  await grid.scrollTo(300);
  // The occasion itself is part of the filters, but its id must not turn up in the bar as if she
  // had chosen it.
  expect(await filterBar(app).innerText()).not.toContain('945');
  await saveInPanel(app, '黑色');
  await app.allAnswered();
  // The first two requests belong to the occasion beneath. Exactly two may follow, the upper one's
  // first load and its load with black; a third would mean that the lower one had reacted too.
  expect((await firstPages()).slice(2)).toMatchObject([
    { color_families: [] },
    { color_families: ['black'] },
  ]);
});

journey('a personal collection goes on once she has answered its survey', async (app) => {
  await app.startAs('registered');
  const { id, title } = filteredCollection;
  const params = { collection: { id, title }, isPersonalClosetCollection: true };
  const asked = async () =>
    (await askedFilters(app, 'browse_collection')).map(({ page, per_page }) => [page, per_page]);
  const grid = await Grid.open(app, 'Collection', params);
  // The list stops at the survey after its first page of 20, and asks for no more until she
  // answers.
  expect(await grid.readToEnd(grid.list.getByText('喜欢，继续查看'))).toHaveLength(20);
  expect(await asked()).toEqual([[1, 20]]);

  // Tapped twice in a row, yet a single survey event may go out, as the array below must match in
  // length too.
  await app.tapTwice('一般，换些推荐');
  await app.until(async () => (await asked()).length > 1);
  expect((await asked())[1]).toEqual([2, 20]);
  expect(await app.events('collection_recommend_survey')).toMatchObject([
    { collection_id: id, collection_title: title, collection_like: '0' },
  ]);

  await app.goBackTo('Home');
  await Grid.open(app, 'Collection', params);
  // On a second visit the survey no longer stands in the way: the list runs to its end, now asking
  // for 14 at a time.
  expect((await grid.readToEnd()).sort()).toEqual(titlesOf(filteredCollection.products));
  expect((await asked()).at(-1)?.[1]).toBe(14);
});

journey('a topic asks her opinion once, and a rated one recalls it', async (app) => {
  await app.startAs('member');
  const { id } = likeableCollection;
  const grid = await Grid.open(app, 'Collection', { collection: { id, like_enable: true } });
  const like = app.page.getByRole('button', { name: '喜欢', exact: true });
  await grid.cards.first().waitFor();
  // The question comes further down, so it has to be absent while she is at the top.
  expect(await like.count()).toBe(0);

  await grid.scrollUntil(() => like.count());
  await app.tap('button', '喜欢');
  await app.sees('感谢你的反馈');
  expect(await app.variablesOf('SaveCustomerEnsemble')).toEqual([
    { input: { ensemble_id: id, like_state: 'liked' } },
  ]);
  await app.page.getByText('感谢你的反馈').waitFor({ state: 'detached' });
  await grid.readToEnd();
  // Reading on to the end must not bring the question back after she has answered it.
  expect(await like.count()).toBe(0);

  // Here the earlier opinion comes with the route's parameters, and its own text is shown.
  const customer_ensemble = { like_state: 'liked', like_text: '你喜欢这个专题' };
  const collection = { id: smallCollection.id, like_enable: true, customer_ensemble };
  await Grid.open(app, 'Collection', { collection });
  await app.sees('你喜欢这个专题');
});

// Joining leads someone who has merely registered on to the membership offers, while a member
// stays where she is.
for (const [customer, route] of [
  ['registered', 'JoinMemberList'],
  ['member', 'Collection'],
] as const) {
  journey(
    `a visitor who joins from a collection, and is ${customer}, ends at ${route}`,
    async (app) => {
      await app.startAs('visitor');
      const displayButton = { title: '立即加入', occasion: 'beach' };
      await Grid.open(app, 'Collection', { collection: { id: smallCollection.id }, displayButton });
      await app.tap('button', '立即加入');
      const form = new SignInForm(app);
      await form.agree();
      await app.page.keyboard.type(await form.askForCode(SAMPLE_TELEPHONES[customer]));
      await form.isGone();
      if (customer === 'registered') await app.passPersona();

      // The collection is asked for once as a visitor and once more after signing in, since the
      // answer may depend on who she is.
      await app.until(async () => (await askedFilters(app, 'browse_collection')).length === 2);
      await app.page.getByRole('button', { name: '立即加入' }).waitFor({ state: 'hidden' });
      await app.arrivesAt(route);
      // The button's occasion travels through the signing in and arrives as the filter of the
      // offers.
      if (customer === 'registered')
        expect(await app.routeParams()).toEqual({ occasion_filter: 'beach' });
    },
  );
}

journey('each screen, failing, empty and gone', async (app) => {
  await app.startAs('visitor');
  // Route, a maker of its parameters, the field it loads, and the words for something that no
  // longer exists. The occasion has no such words, so its null skips the last part of the loop.
  const screens = [
    ['Brand', (brandId: string) => ({ brandId }), 'brand', '这个品牌已经不在了'],
    ['Collection', toCollection, 'browse_collection', '这个专题已经不在了'],
    ['SpecialActivity', toCollection, 'browse_collection', '这个活动已经不在了'],
    ['ProductsOccasion', () => OCCASION, 'product_hybrid', null],
  ] as const;

  for (const [route, toParams, field, gone] of screens) {
    // Three failures bring up the failure page. The cards that follow come without a tap, from the
    // screen's own next attempt.
    await app.steer('next', { field, status: 500, times: 3 });
    const grid = await Grid.open(app, route, toParams('1'));
    await app.sees('页面暂时无法打开');
    await grid.cards.first().waitFor();
    await app.goBackTo('Home');

    // An answer that is there but holds no products must show the empty picture, not the words for
    // something gone.
    await app.steer('next', { field, data: { [field]: { title: null, products: [] } } });
    await Grid.open(app, route, toParams('1'));
    await app.page.getByRole('img', { name: '暂无相关内容' }).filter({ visible: true }).waitFor();
    await app.goBackTo('Home');

    if (!gone) continue;
    await Grid.open(app, route, toParams('99999'));
    await app.sees(gone);
    await app.tap('button', '返回');
    await app.arrivesAt('Home');
  }
});
