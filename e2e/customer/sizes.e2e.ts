import { SAMPLE_TELEPHONES } from '@/service/areas/customers/sampleCustomers';
import type { App } from '../support/App';
import { Fingers } from '../support/Fingers';
import { journeys } from '../support/journeys';
import { ProductScreen } from '../support/ProductScreen';
import { SignInForm } from '../support/SignInForm';
import { SizeScreens } from '../support/SizeScreens';

const journey = journeys();

const FLAGS = { rescheduled_product_sizer: true, require_incentive: true };

const row = (app: App, name: string) =>
  app.page.getByRole('button', { name }).filter({ visible: true });
const currentRoute = (app: App) => app.page.evaluate(() => window.currentRoute());

journey('from an empty profile through every measure to a marked size', async (app) => {
  const screens = new SizeScreens(app);
  await app.startAs('registered', { incentive: false });
  await ProductScreen.open(app, '102');
  await app.tap('button', '尺码表');
  await app.tap('button', '编辑');
  await app.tap('button', '保存');
  await app.sees('请先填写身高，体重，胸围');
  await app.tap('button', '好');
  await screens.acceptWheels('身高', '体重', '胸围');
  await app.tap('button', '填写更多个人数据');
  await app.tap('button', '我有卷尺');

  await screens.shows('肩宽');
  await screens.tick('暂时跳过');
  await screens.saveEditors('肩宽', '腰围', '上胸围', '臀围', '内腿长', '身型');
  await app.sees('请选择身型');
  await screens.choose('梨型');
  await app.tap('button', '保存');
  await app.arrivesAt('OnlyStyle');
  await row(app, '腰围 70cm').waitFor();
  await app.tapTwice('立即推荐');

  await app.arrivesAt('SizeChart');
  const marked = app.page.getByRole('row').filter({ hasText: /推\s*荐/ });
  await marked.getByRole('cell', { name: 'M', exact: true }).waitFor();
  expect(await screens.saves()).toEqual(
    [
      { shoulder_size: null, shoulder_size_skip: true },
      { waist_size: 70 },
      { bust_size_number: 80 },
      { hip_size_inches: 80 },
      { inseam: 70, inseam_skip: false },
      { shape: 'Pear' },
      {
        height_inches: 160,
        weight: 46,
        bra_size: 75,
        cup_size: 'B',
        top_size: 'Small',
        dress_size: 4,
      },
    ].map((fields) => ({ ...fields, ...FLAGS })),
  );
  expect(await app.variablesOf('QueueProductSizer')).toHaveLength(5);
});

journey('the basic sizes are saved as she corrects them, here or on the next page', async (app) => {
  const screens = new SizeScreens(app);
  await app.startAs('registered', { entry: 'cart_guide' });
  await app.openRoute('BasicSize');
  await screens.acceptWheels('身高', '体重', '胸围');
  await screens.failsOnce('QueueProductSizer', () => app.tap('button', '保存'));
  await app.tap('button', '保存');
  await app.arrivesAt('Home');
  expect(await screens.saves()).toEqual([
    {
      height_inches: 160,
      weight: 46,
      bra_size: 75,
      cup_size: 'B',
      top_size: 'Small',
      dress_size: 4,
      rescheduled_product_sizer: true,
    },
  ]);

  await app.page.reload();
  await app.sees('选衣');
  await app.openRoute('BasicSize');
  for (const text of ['160cm', '46kg', '75B']) await app.sees(text);

  await screens.raises('身高');
  await app.tap('button', '填写更多个人数据');
  await app.tap('button', '我没卷尺');
  await app.comesToRest();
  await app.sees('161cm');
  await screens.raises('身高');
  await app.goBackTo('BasicSize');
  await app.sees('162cm');
  await app.tap('button', '保存');
  await app.arrivesAt('Home');
  expect((await screens.saves()).at(-1)).toMatchObject({ height_inches: 162, weight: 46 });
});

journey('the ruler follows finger, mouse, wheel and keys, and hints at odd values', async (app) => {
  const screens = new SizeScreens(app);
  const hint = app.page.getByText('根据你的身材数据推算，你的腰围很可能是63-73cm');
  await app.startAs('member');
  await app.steer('do', { action: 'changeMeasures', style: { waist_size: 105 } });
  await app.openRoute('OnlyStyle');
  await row(app, '腰围 105cm').tap();
  await screens.edits('腰围', 225);
  await app.comesToRest();
  await screens.reads(105);
  expect(await row(app, '保存').isDisabled()).toBe(true);
  expect(await hint.count()).toBe(0);

  await screens.ruler.press('ArrowLeft');
  await screens.reads(99);
  await screens.ruler.hover();
  await app.page.mouse.wheel(0, -100);
  await screens.reads(97);
  const { x = 0, y = 0 } = (await screens.ruler.boundingBox()) ?? {};
  await app.page.mouse.move(x + 20, y + 30);
  await app.page.mouse.down();
  // A hand moves in an arc.
  await app.page.mouse.move(x + 20, y + 38);
  await app.page.mouse.move(x + 120, y + 38, { steps: 4 });
  await app.page.mouse.up();
  await screens.reads(80);
  await hint.waitFor();
  const fingers = await Fingers.on(app.page);
  await fingers.drag([
    [x + 10, y + 30],
    [x + 230, y + 30],
  ]);
  await screens.reads(55);
  expect(await app.variablesOf('waist_predict')).toEqual([
    { input: { height_inches: 165, weight: 54 } },
  ]);

  // She saves what stands there, and the strip glides no further, also after the quickest answer.
  await app.steer('line', { least: 0, most: 0 });
  await fingers.flick([x + 200, y + 30], -120);
  await app.tapTwice('保存');
  await app.arrivesAt('OnlyStyle');
});

journey('a visitor signs in half-way, and the page shows her stored measures', async (app) => {
  const screens = new SizeScreens(app);
  await app.startAs('visitor');
  await app.page.evaluate(async () => {
    const userSize = ['M', 'M', '170,60'].map((content) => ({ portrait_question_id: 5, content }));
    (await window.workbench()).stores.userPersonaStore.updatePortraitAnswers({ userSize });
  });
  await app.openRoute('StyleAndSize');
  await app.tap('button', '我有卷尺');
  await app.sees('170cm');
  await app.tap('button', '下一步');

  const form = new SignInForm(app);
  await form.agree();
  await app.page.keyboard.type(await form.askForCode(SAMPLE_TELEPHONES.member));
  await form.isGone();
  await app.sees('165cm');
  await app.tap('button', '下一步');
  await screens.shows('合身-常穿尺码');
  await app.page.keyboard.press('Escape');
  await app.sees('165cm');
  await app.tap('button', '下一步');
  await screens.shows('合身-常穿尺码');
  await row(app, '确认无误').tap();
  await app.sees('常穿尺码都正确吗？');
  await app.tap('button', '是的');
  await app.arrivesAt('Home');
});

journey('a new member without a tape saves her sizes, also after two failures', async (app) => {
  const screens = new SizeScreens(app);
  await app.startAs('registered', { entry: 'cart_guide' });
  await app.openRoute('StyleAndSize');
  await app.tap('button', '我没卷尺');
  await app.comesToRest();
  await app.tap('button', '下一步');
  await app.sees('填写必填项才能推荐尺码哟');
  await screens.acceptWheels('身高', '体重');
  await app.tapTwice('下一步');
  await screens.shows('合身-常穿尺码');
  expect(await screens.isChosen('S', '上衣')).toBe(true);

  await screens.choose('3XL及以上', '半裙');
  await screens.failsOnce('UpdateStyle', () => row(app, '确认无误').tap());
  await screens.choose('M', '裤子');
  await screens.failsOnce('QueueProductSizer', () => row(app, '确认无误').tap());
  await row(app, '确认无误').tap();
  await app.arrivesAt('Home');

  const saves = await screens.saves();
  const measures = { height_inches: 160, weight: 46 };
  const sizes = { top_size: 'Small', pant_size: 8, jean_size: 26, dress_size: 4, skirt_size: 18 };
  expect(saves).toHaveLength(4);
  expect(saves[0]).toEqual({ ...measures, rescheduled_product_sizer: true });
  expect(saves[3]).toEqual({ ...measures, ...sizes, ...FLAGS });
});

journey('after a delivered tote she measures at once, and is rewarded once', async (app) => {
  const screens = new SizeScreens(app);
  const portraitId = () =>
    app.page.evaluate(async () => (await window.workbench()).stores.userPersonaStore.portrait?.id);
  await app.startAs('member', { measures: 'incomplete', firstDeliveredTote: true });
  const before = await portraitId();
  await app.openRoute('StyleAndSize');
  await screens.saveEditors('腰围', '臀围');
  await app.page.frameLocator('iframe').getByText('加配饰券 1 张').waitFor();
  await app.goBackTo('StyleAndSize');

  await app.tap('button', '下一步');
  await screens.shows('合身-常穿尺码');
  await screens.choose('L', '上衣');
  await row(app, '确认无误').tap();
  await app.arrivesAt('Home');
  await app.until(async () => (await portraitId()) !== before);
});

journey('a correction or leaving during the toast ends the chain', async (app) => {
  const screens = new SizeScreens(app);
  await app.page.clock.install();
  await app.startAs('registered');
  await app.openRoute('EditSize', { type: 'hip_size_inches' });
  await screens.shows('臀围');
  await screens.failsOnce('UpdateStyle', () => app.tap('button', '保存'));
  await app.page.clock.fastForward(2000);
  await screens.shows('臀围');

  // The strip still moves.
  await screens.ruler.press('ArrowRight');
  await screens.reads(81);
  // From here on time stands still between her steps: each toast lasts until she has done hers.
  await app.page.clock.pauseAt(Date.now() + 60_000);
  await app.tapTwice('保存');
  await app.sees('保存成功');
  expect((await screens.saves()).at(-1)).toMatchObject({ hip_size_inches: 81 });
  // She corrects it meanwhile, and takes that back.
  await screens.ruler.press('ArrowRight');
  await app.page.clock.runFor(2000);
  await screens.shows('臀围');
  await screens.ruler.press('ArrowLeft');
  await screens.reads(81);
  await app.page.clock.runFor(2000);
  await screens.shows('腰围');

  // A stroke across it moves nothing, so there is no rest to wait for.
  const { x = 0, y = 0 } = (await screens.ruler.boundingBox()) ?? {};
  await (await Fingers.on(app.page)).drag([
    [x + 100, y + 50],
    [x + 100, y + 10],
  ]);
  await app.tap('button', '保存');
  await app.sees('保存成功');
  await app.goBackTo('Home');
  await app.page.clock.runFor(2000);
  expect(await currentRoute(app)).toBe('Home');
});
