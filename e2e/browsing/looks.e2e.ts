/*
 * Drives the topics page, the look book and the related looks in a running app, and checks what is
 * drawn against the sample catalogue and what was sent against the requests and events that the
 * harness recorded. Each journey starts as some customer, opens a route and then acts by the names
 * a user would find. Delays and failures are armed with steer before the tap or the opening that
 * must meet them. The lists draw their rows as they are scrolled, so a far item is reached through
 * scrollTo before it is used.
 */
import type { Locator } from 'playwright-core';
import { topics } from '@/service/areas/catalogue/collections';
import { looks } from '@/service/areas/catalogue/sampleLooks';
import type { App } from '../support/App';
import { Fingers } from '../support/Fingers';
import { journeys } from '../support/journeys';

const journey = journeys();

/**
 * An id that no look has gives an empty array and no error, which is why callers fall back with
 * "?? {}" or "?? ''".
 */
const garmentsOf = (lookId: string) =>
  looks.filter(({ id }) => id === lookId).flatMap((look) => look.first_binding_products);

/**
 * By default Playwright matches part of a name, so exact keeps a longer name that contains this
 * one out. The locator passed in narrows the search to one group, since several looks have arrows
 * of the same name.
 */
const button = (within: Locator, name: string) => within.getByRole('button', { name, exact: true });
const spinner = (app: App) => app.page.getByRole('progressbar').filter({ visible: true });
const offsetOf = (list: Locator) => list.evaluate((element) => element.scrollTop);

/** Scrolls on until the list has drawn the target, then brings it to the middle. */
async function scrollTo(app: App, list: Locator, target: Locator) {
  // count() answers at once, with 0 for a row that isn't drawn yet. Each such round scrolls 400
  // pixels and returns nothing, which makes until try again. It moves downwards, so start above
  // the target.
  await app.until(async () => {
    if (await target.count()) return true;
    await list.evaluate((element) => element.scrollBy(0, 400));
  });
  await target.evaluate((element) => element.scrollIntoView({ block: 'center' }));
}

async function openTheme(app: App) {
  await app.openRoute('LookBooks', { id: '1', look_entrance: 'Home' });
  await app.shown('look-111').waitFor();
}

async function goBack(app: App, route: string) {
  await app.tap('button', '返回按钮');
  await app.arrivesAt(route);
}

// The first chip's answer is held back until the second chip has been tapped, so it arrives last
// and has its chance to overwrite the newer list.
journey('the topics page on, and of two quick chips only the last answer counts', async (app) => {
  const list = app.shown('topic-list');
  await app.startAs('visitor');
  await app.openRoute('HybridCollctions');
  await app.sees('时尚专题');
  await scrollTo(app, list, app.shown('all-loaded'));

  await app.steer('next', { field: 'collection_hybrid', delay: 1500 });
  // The promise is made before the tap, or the response could slip by unseen. The closing bracket
  // in the text matters: the second chip's request lists both types and so doesn't match.
  const lateAnswer = app.page.waitForResponse(
    (response) => !!response.request().postData()?.includes('["fashion_holiday"]'),
  );
  await app.tap('button', '度假指南');
  // Two pages of the plain list and the first chip's request make three. Waiting for the third
  // makes sure that this request has left before the second chip is tapped.
  await app.until(async () => (await app.variablesOf('collection_hybrid')).length === 3);
  await app.tap('button', '品牌特辑');
  const types = ['fashion_holiday', 'fashion_brand'];
  const wanted = topics.filter(({ topicType }) => types.includes(topicType ?? ''));
  // The first await ends when the response begins, and finished() when its body is in.
  await (await lateAnswer).finished();

  // A new choice takes the list back to its top. Scrolling on before that could find the end of
  // the old list.
  await app.until(async () => (await offsetOf(list)) === 0);
  await scrollTo(app, list, app.shown('all-loaded'));
  expect(await app.shown('topic').count()).toBe(wanted.length);
  // An array must match in length too, so these four requests are all there may be. The chips add
  // up: the last request asks for both types, and both chip requests begin again at page 1.
  expect(await app.variablesOf('collection_hybrid')).toMatchObject([
    { page: 1, fashion_filter_list: { types: [] } },
    { page: 2 },
    { page: 1, fashion_filter_list: { types: ['fashion_holiday'] } },
    { page: 1, fashion_filter_list: { types } },
  ]);
});

journey(
  "a link's own chips bound the topics, and a failed chip doesn't block a pull",
  async (app) => {
    const filters = [
      { key: 'fashion_holiday', name: '去度假' },
      { key: 'fashion_brand', name: '看品牌' },
    ];
    await app.startAs('visitor');
    await app.openRoute('HybridCollctions', { title: '夏日企划', filters });
    await app.sees('夏日企划');
    await app.shown('topic').first().waitFor();

    // Armed after the first topics are drawn, so that the failure meets the chip and not the
    // opening.
    await app.steer('next', { field: 'collection_hybrid', status: 500, times: 3 });
    await app.tap('button', '看品牌');
    await app.sees('页面暂时无法打开');
    await (await Fingers.on(app.page)).drag([
      [180, 200],
      [180, 450],
    ]);
    await app.shown('topic').first().waitFor();

    await app.tap('button', '看品牌');
    await app.comesToRest();
    const both = { page: 1, fashion_filter_list: { types: ['fashion_holiday', 'fashion_brand'] } };
    const brand = { page: 1, fashion_filter_list: { types: ['fashion_brand'] } };
    const sent = await app.variablesOf('collection_hybrid');
    // The number of requests between the failure and the pull isn't fixed here, so just the first
    // two and the last two are compared. With no chip chosen the link's two keys are sent, one tap
    // on 看品牌 narrows them to that brand key, and a second tap brings both back.
    expect([sent[0], sent[1], ...sent.slice(-2)]).toMatchObject([both, brand, brand, both]);
  },
);

journey('she finds a garment by a look and comes back to the same place', async (app) => {
  const list = app.shown('look-list');
  const card = app.shown('look-122');
  const garments = card.getByRole('group', { name: '搭配服装' });
  // Index 1 is the second garment, because the swiper is turned on by one before this garment is
  // tapped.
  const { id, title = '' } = garmentsOf('122')[1] ?? {};
  await app.startAs('member');
  await app.openRoute('HybridCollctions');
  // The place in the sample data serves as the place on the page, so the page must show the topics
  // in the order of the samples.
  await app
    .shown('topic')
    .nth(topics.findIndex(({ __typename }) => __typename === 'LookTheme'))
    .tap();
  await app.arrivesAt('LookBooks');

  await scrollTo(app, list, card);
  // The search starts from the card's parent, which also takes in text that stands beside the
  // card.
  await card.locator('..').getByText('LOOK2').waitFor();
  await button(garments, '下一件').tap();
  await button(garments, title).waitFor();
  // Read after the swiper has turned and before she leaves, for the comparison at the end of the
  // journey.
  const place = await offsetOf(list);
  await button(garments, title).tap();
  await app.arrivesAt('Details');
  expect(await app.routeParams()).toMatchObject({ item: { id }, column: 'Lookbook' });
  expect(await app.events('look_click_product')).toEqual([{ look_entrance: 'Home', _id: '122' }]);

  await app.page.keyboard.press('Escape');
  await app.arrivesAt('LookBooks');
  await button(garments, '加入愿望衣橱').tap();
  // An empty array is truthy and would end the wait at once, hence the null.
  const [added] = await app.until(async () => {
    const requests = await app.variablesOf('AddToCloset');
    return requests.length > 0 ? requests : null;
  });
  expect(added).toMatchObject({
    input: {
      product_ids: [id],
      statistics_struct: { column_name: 'Lookbook', router: 'LookBooks', page_type: 'detail' },
    },
  });
  expect(await offsetOf(list)).toBe(place);
  // A single request in the whole journey shows that coming back didn't load the theme again.
  expect(await app.variablesOf('look_theme')).toEqual([{ id: '1' }]);
});

journey('a long sub-theme unfolds, and folding it leads back to its third look', async (app) => {
  const list = app.shown('look-list');
  const barOpacity = () => app.shown('fading-bar').evaluate((bar) => getComputedStyle(bar).opacity);
  await app.startAs('visitor');
  await openTheme(app);
  expect(await barOpacity()).toBe('0');

  await scrollTo(app, list, app.shown('look-131'));
  await app.until(async () => (await barOpacity()) === '1');
  // The second sub-theme has just three looks, so this is the only such button.
  await app.tap('button', '查看更多LOOK');
  await app.shown('look-115').waitFor();

  await app.tap('button', '收起');
  await app.shown('look-114').waitFor({ state: 'detached' });
  // boundingBox() gives null while the look has no box, and until then tries again. The look's
  // centre must lie within 40 pixels of 406: with y 250 and height 300 it is at 400, which passes.
  const { y, height } = await app.until(() => app.shown('look-113').boundingBox());
  expect(Math.abs(y + height / 2 - 812 / 2)).toBeLessThan(40);

  await goBack(app, 'Home');
  // No arrow was tapped in this journey, so leaving must not send a count.
  expect(await app.events('products_look_alter')).toEqual([]);
});

journey('a swiper goes round by arrow, finger and mouse; only arrows are counted', async (app) => {
  const swiper = app.shown('look-111').getByRole('group', { name: '搭配服装' });
  const titles = garmentsOf('111').map(({ title }) => title);
  await app.startAs('visitor');
  await app.openRoute('ProductLooks', { id: '111', look_entrance: 'Products' });
  await app.sees('相关LOOK');
  await app.sees('7件搭配单品');
  const box = await app.until(() => swiper.boundingBox());
  const y = box.y + 130;
  const [left, right] = [box.x + 25, box.x + box.width - 25];

  // A garment rests when the centre of its photo is less than one pixel from the centre of the
  // swiper. A photo without a box gives null, which keeps the wait going.
  const restsOn = (place: number) =>
    app.until(async () => {
      const photo = await button(swiper, titles[place] ?? '').boundingBox();
      return photo && Math.abs(photo.x + photo.width / 2 - (box.x + box.width / 2)) < 1;
    });
  async function tapArrow(name: string) {
    // An arrow rests for a moment after each turn.
    await app.page.waitForTimeout(250);
    await button(swiper, name).tap();
  }

  await tapArrow('上一件');
  await restsOn(2);
  // The swiper holds three garments and starts at place 0. One step back has wrapped to 2, and
  // four steps on give 0, 1, 2 and 0 again.
  for (const place of [0, 1, 2, 0]) {
    await tapArrow('下一件');
    await restsOn(place);
  }

  const fingers = await Fingers.on(app.page);
  await fingers.drag([
    [left, y],
    [right, y],
  ]);
  await restsOn(2);
  await fingers.drag([
    [right, y],
    [left, y],
  ]);
  await restsOn(0);

  const { mouse } = app.page;
  await mouse.move(right, y);
  await mouse.down();
  // The steps send moves between the two ends, so the swiper sees a drag and not one jump.
  await mouse.move(left, y, { steps: 8 });
  await mouse.up();
  await restsOn(1);

  // Both clicks run in one go inside the page, with no pause for the arrow to recover. One of them
  // must be ignored: the swiper goes from 1 to 2 and not round to 0.
  await button(swiper, '下一件').evaluate((arrow: HTMLElement) => {
    arrow.click();
    arrow.click();
  });
  await restsOn(2);

  const single = app.shown('look-112').getByRole('group', { name: '搭配配饰' });
  await button(single, '加入愿望衣橱').waitFor();
  expect(await button(single, '下一件').count()).toBe(0);

  await goBack(app, 'Home');
  await app.until(async () => (await app.events('products_look_alter')).length);
  // One step back, four on and one for the double click make 6. The two finger drags and the mouse
  // drag add nothing.
  expect(await app.events('products_look_alter')).toEqual([
    { count: 6, look_alter_entrance: 'Products' },
  ]);
});

journey('a screen whose first load fails keeps its spinner and its way back', async (app) => {
  const look = { id: '1', look_entrance: 'Home' };
  await app.startAs('visitor');
  for (const [route, field, params] of [
    ['HybridCollctions', 'collection_hybrid', undefined],
    ['LookBooks', 'look_theme', look],
    ['ProductLooks', 'look_sub_theme_by_look', look],
  ] as const) {
    await app.steer('next', { field, status: 500, times: 5 });
    // Listening starts before the route opens, and anew in each round, so every screen has to meet
    // its own failure.
    const failure = app.page.waitForResponse((response) => response.status() === 500);
    await app.openRoute(route, params);
    await (await failure).finished();
    // Looked for once the failed answer is complete, so that this spinner is one that outlives a
    // failure.
    await spinner(app).waitFor();
    await goBack(app, 'Home');
  }
});
