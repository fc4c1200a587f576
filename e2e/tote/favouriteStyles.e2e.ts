/*
 * Replaces a visitor's one favourite style with two others, first with a failing save and then
 * with a successful one. The checkboxes show her choice and the groups show what the closet holds,
 * so the journey can tell the two apart.
 */
import type { App } from '../support/App';
import { journeys } from '../support/journeys';

const journey = journeys();

const tile = (app: App, name: string, checked?: boolean) =>
  app.page.getByRole('checkbox', { name, checked });
const group = (app: App, name: string) => app.page.getByRole('group', { name });

journey('other favourite styles change her closet, once the service takes them', async (app) => {
  await app.startAs('visitor');
  await app.comesToRest();
  await app.page.evaluate(async () => {
    const userFavoriteStyle = [{ portrait_question_id: 1, portrait_option_id: 3 }];
    (await window.workbench()).stores.userPersonaStore.updatePortraitAnswers({ userFavoriteStyle });
  });
  // Starts the app again with the style just written to the store.
  await app.page.reload();
  await app.tap('button', '优雅通勤');
  await tile(app, '优雅通勤', true).tap();
  // Unticking her only style leaves none, which cannot be confirmed.
  await app.page.getByRole('button', { name: '确认更改', disabled: true }).waitFor();
  await tile(app, '度假文艺').tap();
  await tile(app, '甜美浪漫').tap();

  await app.steer('next', { field: 'CreatePortraitResults', status: 500 });
  await app.tap('button', '确认更改');
  await app.until(async () => (await app.variablesOf('CreatePortraitResults')).length === 1);
  await app.comesToRest();
  // After the failure her choice stays ticked, but the closet has no group for it yet.
  await tile(app, '度假文艺', true).waitFor();
  expect(await group(app, '度假文艺').count()).toBe(0);

  await app.tap('button', '确认更改');
  await tile(app, '度假文艺').waitFor({ state: 'detached' });
  await app.sees('度假文艺 甜美浪漫');
  await group(app, '度假文艺').waitFor();
  expect(await group(app, '优雅通勤').count()).toBe(0);
});
