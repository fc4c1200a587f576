/*
 * Checks that long lists ask for their pages once and in order, and that a list returns to its top
 * when its content has changed. `askedPages` reads the page numbers from the recorded requests,
 * while `leapOnceLonger` scrolls at the moment when new rows have made the list longer but may not
 * be drawn. The last two journeys scroll a list, cause a change from another screen and then go
 * back to it.
 */
import type { Locator } from 'playwright-core';
import { likeableCollection } from '@/service/areas/catalogue/sampleCollections';
import type { App } from '../support/App';
import { Grid } from '../support/Grid';
import { journeys } from '../support/journeys';

const journey = journeys();

const offsetOf = (list: Locator) => list.evaluate((element) => element.scrollTop);

/**
 * Gives one number for each recorded request, in order. A page that was asked twice appears twice.
 */
async function askedPages(app: App, field: string) {
  const asked = (await app.variablesOf(field)) as { filters: { page: number } }[];
  return asked.map(({ filters }) => filters.page);
}

/** Goes to the end in the very frame in which the list grows, before its new rows are drawn. */
function leapOnceLonger(list: Locator, length: number) {
  return list.evaluate(async (element, least) => {
    // Looks again in every animation frame, since polling from the test would come too late. The
    // loop has no limit of its own: a list that never grows holds it until the journey times out.
    while (element.scrollHeight <= least) await new Promise(requestAnimationFrame);
    element.scrollTop = element.scrollHeight;
    return element.scrollHeight;
  }, length);
}

journey('each leap to the end of a list brings one further page', async (app) => {
  await app.startAs('visitor', { catalogue: 'large' });
  const field = 'product_hybrid';
  // Three slow answers, one for each page expected by the end.
  await app.steer('next', { field, delay: 1000, times: 3 });
  await app.tap('tab', '选衣');
  const grid = new Grid(app);
  // The first leap waits for a list above 2500 pixels. If it then measured 6000, the second would
  // wait for more than 6500, which takes another page.
  let length = 2000;
  for (const pages of [
    [1, 2],
    [1, 2, 3],
  ]) {
    length = await leapOnceLonger(grid.list, length + 500);
    // At least as many, not exactly as many, so that a surplus request shows up in the comparison
    // below. That comparison waits until the list has grown and all is answered, to leave such a
    // request time to appear.
    await app.until(async () => (await askedPages(app, field)).length >= pages.length);
    await app.until(() => grid.list.evaluate((list, old) => list.scrollHeight > old + 500, length));
    await app.allAnswered();
    expect(await askedPages(app, field)).toEqual(pages);
  }
});

journey('a list asks on when she is at its end before its last row is drawn', async (app) => {
  await app.startAs('visitor');
  const grid = await Grid.open(app, 'Collection', { collection: { id: '8' } });
  await grid.cards.first().waitFor();
  // On a slow phone the drawing outlasts the scroll events.
  const devTools = await app.page.context().newCDPSession(app.page);
  // Makes the page's processor four times slower. The setting goes through the DevTools protocol,
  // which Chromium offers.
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await grid.scrollTo(400);
  await leapOnceLonger(grid.list, 4000);
  await app.until(async () => (await askedPages(app, 'browse_collection')).includes(3));
});

journey('the clothing list begins at its top after a change of season elsewhere', async (app) => {
  await app.startAs('member');
  await app.tap('tab', '选衣');
  const grid = new Grid(app);
  await grid.scrollTo(1500);
  await app.page.getByRole('toolbar').waitFor();
  await app.openRoute('HybridCollctions');
  // Waits until the clothing list has left the document, so the season changes while she is
  // elsewhere.
  await grid.list.waitFor({ state: 'detached' });

  await app.page.evaluate(async () => {
    const { currentCustomerStore: customer } = (await window.workbench()).stores;
    const { options, selected_option } = customer.season_sort_switch;
    // Takes whichever season isn't selected, so the assignment is a change whatever the seed has
    // set.
    const other = selected_option === 'summer' ? 'winter' : 'summer';
    customer.season_sort_switch = { options, selected_option: other };
  });
  // Waits until page 1 is asked a second time: [1, 2] gives 0, [1, 2, 1] gives 2, and no request
  // at all gives -1.
  await app.until(async () => (await askedPages(app, 'product_hybrid')).lastIndexOf(1) > 0);
  await app.allAnswered();
  await app.goBackTo('Clothing');
  await app.until(async () => (await grid.offset()) === 0);
  // The toolbar was there at 1500 pixels, and must go again at the top.
  await app.page.getByRole('toolbar').waitFor({ state: 'detached' });
});

journey('the topics begin at their top after a like', async (app) => {
  await app.startAs('member');
  await app.openRoute('HybridCollctions');
  const topics = app.shown('topic-list');
  // A browser cuts `scrollTop` down to what the content allows. Until enough topics have loaded,
  // 400 doesn't hold, so it is set again.
  await app.until(() =>
    topics.evaluate((list) => {
      list.scrollTop = 400;
      return list.scrollTop === 400;
    }),
  );
  const collection = { id: likeableCollection.id, like_enable: true };
  const grid = await Grid.open(app, 'Collection', { collection });
  await grid.scrollUntil(() => app.page.getByRole('button', { name: '喜欢', exact: true }).count());
  await app.tap('button', '喜欢');
  await app.sees('感谢你的反馈');
  await app.allAnswered();
  await app.goBackTo('HybridCollctions');
  await app.until(async () => (await offsetOf(topics)) === 0);
});
