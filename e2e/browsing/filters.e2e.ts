/*
 * Drives the filter panel, the chips, the fit-first switch and the choice of season and city, and
 * checks what each makes the clothing list ask for. Most journeys go through reloadBy, which
 * performs some steps and returns the variables of the first list request that follows. That also
 * catches a request sent too early, since it would be returned in place of the expected one. Steps
 * that must send nothing are therefore often put before one that must.
 */
import { accessories, inSlots } from '@/service/areas/catalogue/sampleProducts';
import type { App } from '../support/App';
import { Fingers } from '../support/Fingers';
import { Grid } from '../support/Grid';
import { journeys } from '../support/journeys';
import { SizeScreens } from '../support/SizeScreens';

const journey = journeys();

interface ListVariables {
  filters: { sort: string; in_stock_in_sizes: string[] };
}

const cards = (app: App) => app.page.getByTestId('product-card').filter({ visible: true });
const panel = (app: App) => app.page.getByRole('dialog', { name: '筛选' });
const inPanel = (app: App, name: string) => panel(app).getByRole('button', { name, exact: true });
const fitFirst = (app: App) => app.page.getByRole('switch', { name: '合身优先' });
const listRequests = (app: App) => app.variablesOf('product_hybrid');

async function openClothing(app: App) {
  await app.tap('tab', '选衣');
  await cards(app).first().waitFor();
}

async function openPanel(app: App, ...taps: string[]) {
  await app.tap('button', '全部筛选');
  for (const name of taps) await inPanel(app, name).tap();
}

async function savePanel(app: App) {
  // Saving by a double tap lets all these journeys check in passing that the second tap does no
  // harm.
  await app.tapTwice('保存筛选');
  await panel(app).waitFor({ state: 'detached' });
}

/** The variables of the first request that these steps make the list send. */
async function reloadBy(app: App, steps: () => Promise<unknown>) {
  // The number of requests so far is also the position of the next one: after 3, the new one is at
  // index 3.
  const before = (await listRequests(app)).length;
  await steps();
  await app.until(async () => (await listRequests(app)).length > before);
  return (await listRequests(app))[before] as unknown as ListVariables;
}

/** Plays the screen in front, which answers through a function among its parameters. */
async function answerFrom(app: App, route: string, parameter: string, answer?: object) {
  await app.arrivesAt(route);
  await app.page.evaluate(
    async ({ parameter, answer }) => {
      // The parameters are taken before going back, as the route is no longer on top of the stack
      // afterwards. The answer is then given once the screen has been told to leave.
      const params = (await window.workbench()).stackedRoutes().at(-1)?.params;
      history.back();
      (params as Record<string, (answer?: object) => void>)[parameter]?.(answer);
    },
    { parameter, answer },
  );
  await app.arrivesAt('Clothing');
}

journey('a visitor saves the panel, drops an edit and resets', async (app) => {
  await app.startAs('visitor');
  await openClothing(app);

  // Black is pressed twice, so it is chosen and dropped again. No colour may reach the request,
  // while both presses are still reported as events.
  await openPanel(app, '连衣裙', 'A字裙', 'M', '黑色', '黑色');
  expect(await fitFirst(app).count()).toBe(0);
  const slots = (id: number) => ({ product_search_slots: [{ id, selected: true }] });
  // The dress and its kind travel as search slots, and filter_terms is empty; after the reset it
  // is the other way round.
  expect(await reloadBy(app, () => savePanel(app))).toMatchObject({
    filters: { page: 1, filter_terms: [], in_stock_in_sizes: ['M'], color_families: [] },
    search_context: { product_search_sections: [slots(971), slots(1000)] },
  });
  await app.page.getByRole('button', { name: 'A字裙', pressed: true }).waitFor();
  await app.sees('M');
  expect((await app.events('filter')).slice(-2)).toMatchObject([
    { filter: 'black', type: '颜色', op_type: '筛选' },
    { filter: 'black', type: '颜色', op_type: '反选' },
  ]);

  // Neither a dismissed nor an unchanged panel sends anything: the next request is the reset's.
  const reset = await reloadBy(app, async () => {
    // Red is chosen and the panel dismissed by a tap outside it. Had red survived, the unchanged
    // save that follows would send it, and reloadBy would return that request instead of the
    // reset's.
    await openPanel(app, '红色');
    await app.page.touchscreen.tap(10, 300);
    await panel(app).waitFor({ state: 'detached' });
    await openPanel(app);
    await savePanel(app);

    await openPanel(app, '重置');
    // The kinds of dress are offered while dresses are chosen, so the reset takes this button
    // away.
    expect(await inPanel(app, 'A字裙').count()).toBe(0);
    expect(await inPanel(app, '重置').isDisabled()).toBe(true);
    await savePanel(app);
  });
  expect(reset).toMatchObject({
    filters: { filter_terms: ['clothing'], in_stock_in_sizes: [], color_families: [] },
    search_context: null,
  });
  // With no size chosen the chip goes back to its general name, where it read M before.
  await app.sees('尺码');
});

journey('the panel of the accessories filters their list alone', async (app) => {
  await app.startAs('visitor');
  await openClothing(app);
  await app.tap('tab', '配饰');
  await app.arrivesAt('Accessory');
  const grid = new Grid(app);
  await grid.cards.first().waitFor();
  await app.allAnswered();
  // Four titles are enough to recognise the unfiltered list when the reset brings it back.
  const unfiltered = (await grid.titles()).slice(0, 4);
  const before = (await listRequests(app)).length;

  await openPanel(app, '耳环');
  await savePanel(app);
  const earrings = accessories.filter(inSlots('耳环')).map(({ title }) => title);
  await app.until(async () => (await grid.titles()).sort().join() === earrings.sort().join());

  await openPanel(app, '重置');
  await savePanel(app);
  await grid.beginsWith(unfiltered);
  // Exactly two requests may have gone out since then, both for accessories. The clothes, whose
  // list shares this field, must not have loaded with them.
  expect((await listRequests(app)).slice(before)).toMatchObject([
    { filters: { filter_terms: [] } },
    { filters: { filter_terms: ['accessory'] }, search_context: null },
  ]);
});

journey('a row of chips scrolls sideways without turning the page', async (app) => {
  await app.startAs('visitor');
  await openClothing(app);
  const chip = app.page.getByRole('button', { name: '半裙', exact: true });
  const { x = 0, y = 0 } = (await chip.boundingBox()) ?? {};
  const titleBefore = await app.page.getByText('热门单品').first().boundingBox();

  // Drags the row by 250 pixels to the left, from a point on the chip itself.
  await (await Fingers.on(app.page)).drag([
    [x + 10, y + 20],
    [x - 240, y + 20],
  ]);
  // A chip without a box counts as not moved, so the wait goes on until it is measured at least
  // 100 pixels further left.
  await app.until(async () => ((await chip.boundingBox())?.x ?? x) < x - 100);
  // The title beneath stays at the same spot, so neither the page nor the list moved with the row.
  // No filter event either: the drag didn't press the chip.
  expect(await app.page.getByText('热门单品').first().boundingBox()).toEqual(titleBefore);
  expect(await app.events('filter')).toEqual([]);
});

/**
 * Presses the switch whichever way it stands, and saves. What comes back is what the list asked
 * for then, so a refusal can be seen in its sort.
 */
async function switchFitFirst(app: App, ...taps: string[]) {
  await openPanel(app, ...taps);
  await fitFirst(app).tap();
  return (await reloadBy(app, () => savePanel(app))).filters;
}

const FIT_FIRST_SORT = expect.stringContaining('in_my_size');

journey('a member switches fit-first on, in place of sizes, and off again', async (app) => {
  await app.startAs('member');
  await openClothing(app);

  // M is chosen in the same visit to the panel, but the sizes go out empty: fit-first takes their
  // place.
  expect(await switchFitFirst(app, 'M')).toMatchObject({
    sort: FIT_FIRST_SORT,
    in_stock_in_sizes: [],
  });
  await app.sees('已优先展示合身商品');

  await openPanel(app);
  // While fit-first is on, sizes can't be picked at all.
  expect(await inPanel(app, 'M').isDisabled()).toBe(true);
  await fitFirst(app).tap();
  expect((await reloadBy(app, () => savePanel(app))).filters.sort).not.toEqual(FIT_FIRST_SORT);
  await app.sees('已关闭合身优先');
});

journey('fit-first waits for her measures, and her sizes stay until then', async (app) => {
  const screens = new SizeScreens(app);
  await app.startAs('member', {
    measures: 'incomplete',
    firstDeliveredTote: false,
    incentive: false,
  });
  await openClothing(app);
  await openPanel(app, 'M');
  await reloadBy(app, () => savePanel(app));

  const refused = await switchFitFirst(app);
  // The list loads again, but without the new order and with M still in place, because her
  // measures are incomplete.
  expect(refused.sort).not.toEqual(FIT_FIRST_SORT);
  expect(refused.in_stock_in_sizes).toEqual(['M']);
  await app.tap('button', '我知道了');

  await switchFitFirst(app);
  await app.tap('button', '去填写');
  // Without a tape measure she can't complete them, so the button that turns fit-first on stays
  // disabled and she returns with nothing changed.
  await app.tap('button', '我没卷尺');
  await app.sees('暂无法开启');
  await app.page.getByRole('button', { name: '开启合身优先', disabled: true }).waitFor();
  await app.page.getByRole('button', { name: '我知道了' }).click();
  await app.arrivesAt('Clothing');

  await switchFitFirst(app);
  await app.tap('button', '去填写');
  await app.tap('button', '我有卷尺');
  await screens.saveEditors('腰围', '臀围');
  // Counted before the failure: saving her style goes wrong once, and the list must not load as if
  // fit-first were on.
  const reloads = (await listRequests(app)).length;
  await screens.failsOnce('UpdateStyle', () => app.tap('button', '开启合身优先'));
  expect(await listRequests(app)).toHaveLength(reloads);
  expect(await app.page.getByText('正在比对尺码').count()).toBe(0);

  // The same button works at the second attempt. Now the order changes, and the M that was kept
  // until here is dropped.
  const measured = await reloadBy(app, () => app.tap('button', '开启合身优先'));
  await app.arrivesAt('Clothing');
  expect(measured.filters).toMatchObject({ sort: FIT_FIRST_SORT, in_stock_in_sizes: [] });
});

journey('a member puts another season first', async (app) => {
  await app.startAs('member');
  await openClothing(app);
  const firstTitle = () => cards(app).first().getAttribute('aria-label');
  const before = await firstTitle();

  await app.tap('button', '换季');
  expect(await reloadBy(app, () => app.tap('button', '夏装优先'))).toMatchObject({
    filters: { page: 1 },
    sorts: { season: 'summer' },
  });
  await app.page.getByRole('button', { name: '取消' }).waitFor({ state: 'detached' });
  await app.sees('夏装优先');
  await app.until(async () => (await firstTitle()) !== before);
  await app.allAnswered();
  // One request for opening and one for the season; putting summer first must not load the list
  // twice.
  expect(await listRequests(app)).toHaveLength(2);
});

journey('a member changes her weather city; one that fails is taken back', async (app) => {
  const field = 'UpdateCustomerWeatherCity';
  const shownCity = () =>
    app.page.evaluate(async () => (await window.workbench()).stores.citiesStore.currentCityname);
  async function pickCity(name: string) {
    await app.tap('button', '换季');
    // The panel has to name the old city each time, so a later call also checks that the failed
    // change before it was taken back.
    await app.sees('深圳市');
    await app.tap('button', '更改');
    // Until it has gone, the panel takes the back key.
    await app.page.getByText('更改').waitFor({ state: 'detached' });
    await answerFrom(app, 'UpdateCurrentCity', 'onChangeCurrentCity', { name });
  }
  await app.startAs('member');
  await openClothing(app);

  await pickCity('深圳市');
  // Once the service itself fails, and once it answers properly that the change wasn't made. Both
  // must restore the city.
  for (const failure of [{ status: 500 }, { data: { [field]: { success: false } } }]) {
    await app.steer('next', { field, ...failure });
    await pickCity('上海市');
    await app.until(async () => (await shownCity()) === '深圳市');
  }

  // Half a degree below zero is read out as -1°C, where Math.round would have given -0.
  await app.steer('next', { field, data: { [field]: { success: true, avg_temperature: -0.5 } } });
  await reloadBy(app, () => pickCity('上海市'));
  await app.sees('切换成功，未来一周平均温度-1°C');
  // That answer was made up, so the home tab's reload brings her old city back.
  await app.until(async () => (await shownCity()) === '深圳市');

  // This change isn't steered, so the city stays and the panel names it on the next opening.
  await reloadBy(app, () => pickCity('北京市'));
  await app.tap('button', '换季');
  await app.sees('北京市');
  // Two refused, one with a made-up answer and one real: four changes sent, none of them repeated
  // by the app.
  expect(await app.variablesOf(field)).toEqual(
    ['上海市', '上海市', '上海市', '北京市'].map((city_name) => ({ input: { city_name } })),
  );
});

journey('the season guide shows once', async (app) => {
  await app.startAs('member', { seasonPrompt: true });
  await openClothing(app);
  await app.sees('亲爱的晚晴');
  await app.tap('button', '我知道啦');

  await app.tap('tab', '首页');
  await openClothing(app);
  // Counting doesn't wait, so the panel is opened first, which gives the guide time to appear if
  // it were going to.
  await openPanel(app, '黑色');
  expect(await app.page.getByText('亲爱的晚晴').count()).toBe(0);
});
