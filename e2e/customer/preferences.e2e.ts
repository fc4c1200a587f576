/*
 * Checks how a customer's occasions, likes and dislikes are edited, saved and shown again. The
 * save button serves as the measure of change: it is disabled while the page matches what is
 * saved, and enabled once it differs. Saves are verified by the variables sent, and for likes and
 * dislikes also by the boxes ticked after a reload.
 */
import type { App } from '../support/App';
import { journeys } from '../support/journeys';
import { Questionnaire } from '../support/Questionnaire';

const journey = journeys();

/**
 * The disabled state is part of the search, so waitFor on this locator waits until the button has
 * reached that state.
 */
const saveButton = (app: App, disabled: boolean) =>
  app.page.getByRole('button', { name: '保存', disabled });
const ticked = (app: App) => app.page.getByRole('checkbox', { checked: true });

for (const customer of ['member', 'registered'] as const) {
  journey(
    `a ${customer} customer's occasions are saved as a whole, and only when changed`,
    async (app) => {
      const page = new Questionnaire(app);
      await app.startAs(customer);
      await app.openRoute('Scene');
      await page.choose('经常', '约会');
      await app.tap('button', '保存');
      await app.arrivesAt('Home');

      await app.openRoute('Scene');
      // Moves the answer away and back to the saved 经常. The button must be disabled again, because
      // the choice is compared with what was saved, not with whether something was touched.
      await page.choose('很少', '约会');
      await page.choose('经常', '约会');
      await saveButton(app, true).waitFor();
      await page.choose('偶尔', '度假');
      await app.tapTwice('保存');
      await app.arrivesAt('Home');
      const answers = [
        { question_id: 12, name: '约会', value: '经常' },
        { question_id: 14, name: '度假', value: '偶尔' },
      ];
      // Leaves out the first save. The second contains 约会 as well, though just 度假 changed, since
      // the answers are sent as a whole; one entry also means that the double tap saved once.
      expect((await app.variablesOf('CreateCustomerOnboardingAttributes')).slice(1)).toEqual([
        { input: { answers } },
      ]);
    },
  );
}

journey('likes and dislikes outlast a reload; a refused save is none', async (app) => {
  const page = new Questionnaire(app);
  const field = 'CreateCustomerAttributePreferences';
  await app.startAs('member');
  await app.openRoute('Preferences');
  await saveButton(app, true).waitFor();
  await page.tick('风衣', '修身裙');
  // The request itself succeeds and the refusal is inside the field's data. An app that looked
  // only for failed requests would report this as saved.
  await app.steer('next', { field, data: { [field]: { errors: ['稍后再试'] } } });
  await app.tap('button', '保存');
  await app.until(async () => (await app.variablesOf(field)).length === 1);
  await app.comesToRest();
  expect(await app.page.getByText('保存成功').count()).toBe(0);
  expect(
    await app.page.evaluate(
      async () =>
        (await window.workbench()).stores.currentCustomerStore.attribute_preferences.length,
    ),
  ).toBe(0);
  await app.tap('button', '保存');
  await app.sees('保存成功');

  await app.tap('tab', '不喜欢');
  await saveButton(app, true).waitFor();
  await page.tick('西装', '夹克', '大衣', '戒指', '抽象/几何印花');
  await saveButton(app, false).tap();
  // Returning null keeps the wait going until a save has been recorded, and then the same call
  // hands the list over.
  const [sent] = await app.until(async () => {
    const saves = await app.variablesOf('UpdateCustomerProductFilters');
    return saves.length ? saves : null;
  });
  // The five ticks are spread over separate filters: three clothing categories as ids in strings,
  // 戒指 as 'rings' and the print as 'abstract__geometric'. Colours, where nothing was ticked, are
  // sent as an empty list.
  expect(sent?.input).toEqual({
    filters: {
      accessory_categories: ['rings'],
      clothing_colors: [],
      prints: ['abstract__geometric'],
      onboarding_clothing_categories: ['995', '996', '997'],
    },
  });

  await app.comesToRest();
  await app.page.reload();
  await app.tap('tab', '我的');
  await app.tap('button', '偏好');
  await ticked(app).first().waitFor();
  // The boxes are read in the order of the page, not in the order of ticking, so 修身裙 comes before
  // 风衣.
  expect(await ticked(app).allInnerTexts()).toEqual(['修身裙', '风衣']);
  await app.tap('tab', '不喜欢');
  await app.comesToRest();
  expect(await ticked(app).allInnerTexts()).toEqual(['夹克', '大衣', '戒指', '抽象/几何印花']);
  await saveButton(app, true).waitFor();
});
