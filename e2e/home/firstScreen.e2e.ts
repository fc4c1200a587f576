/*
 * Checks what a start loads, and when. The first journey holds the answers back and lets them
 * through in small portions, to see that content is there before she reaches it; the second
 * reloads the page and counts the requests. Both begin with the state of an earlier visit, since a
 * first start would show other things.
 */
import type { SeedAnswer } from '@/service/types';
import { earlierVisit } from '../support/earlierVisit';
import { HeldLine } from '../support/HeldLine';
import { HomeFeed } from '../support/HomeFeed';
import { journeys } from '../support/journeys';
import { watchShifts } from '../support/watchShifts';

const journey = journeys();

journey(
  'on a slow line she sees her card first, and each section before she is there',
  async (app) => {
    const { customerId } = await app.steer<SeedAnswer>('seed', {
      customer: 'member',
      stylingService: 'invite',
    });
    const line = await HeldLine.on(app.page);
    await app.start(earlierVisit('member', customerId));
    const feed = new HomeFeed(app);

    await line.pass(2);
    await app.sees('活跃中');
    await line.pass(2);
    await app.until(async () => !(await feed.awaitsSection(0)));

    await line.open();
    await app.comesToRest();
    // The watch starts only once the feed is at rest, so the first filling does not count as
    // movement.
    const moved = await watchShifts(app.page);
    // Each round waits for the section ahead before it swipes, until the swipes have brought the
    // posts.
    while ((await feed.posts.count()) === 0) {
      // So far she gets with one swipe.
      await app.until(async () => !(await feed.awaitsSection(1)));
      await feed.turnPage();
      await app.comesToRest();
    }
    // The tab's button has changed its name.
    expect((await moved()).filter((text) => text !== '回顶部')).toEqual([]);
  },
);

journey('a later start asks for what she sees, and for little else', async (app) => {
  await app.startAs('member', { stylingService: 'invite' });
  // The sections' heights are saved a little later.
  await app.until(
    async () => Object.keys((await app.saved('banners')).sectionHeights ?? {}).length,
  );
  const before = (await app.requests()).length;

  // Drops the requests of the first start, so only those since the reload are counted.
  const started = async () => (await app.requests()).slice(before).map(({ fields }) => fields);
  await app.page.reload();
  await app.until(async () => (await started()).flat().includes('season_sort_switch'));
  await app.comesToRest();
  expect((await started()).length).toBeLessThanOrEqual(24);
});
