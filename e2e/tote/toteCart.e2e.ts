/*
 * Works on the tote cart itself: adding to a full one, editing its slots, and what can hold up an
 * order. The seed flags decide how full the cart is and which reminder appears, and later steps
 * build on the slots that earlier ones left. Counts of empty slots, items and requests are the
 * main evidence, since one tap too many would change them.
 */
import { CartScreen } from '../support/CartScreen';
import { Grid } from '../support/Grid';
import { journeys } from '../support/journeys';

const journey = journeys();

journey('a full tote: a swap, the cap on dresses, another size and a bought slot', async (app) => {
  const cart = new CartScreen(app);
  await app.startAs('member', { cart: 'full' });
  const grid = await Grid.open(app, 'JustInStock');
  // A dialog from the step before would cover the grid, so it has to be gone first. The pattern
  // matches the end of the button's name and accepts whatever stands before it.
  async function startAdding(title: string) {
    await app.page.getByRole('dialog').waitFor({ state: 'detached' });
    await grid
      .cell(title)
      .getByRole('button', { name: /加入衣箱$/ })
      .tap();
  }

  await startAdding('豆绿波点系带裹身半裙');
  await app.sees('推荐：M码（腰围合身）');
  await app.tap('button', '加入M码');
  // The tote is full, so the new skirt needs the place of another piece. She picks the one to give
  // up before the swap can go through.
  await cart.pick('checkbox', '墨绿百褶半裙');
  await app.tap('button', '替换这件');
  await app.sees('换装成功');

  await startAdding('豆绿波点系带裹身半裙');
  await app.sees('M码已在衣箱');
  // The skirt is in the tote in M by now. Choosing L exchanges the size in place, without asking
  // for another piece to go.
  await cart.pick('radio', 'L');
  await app.tap('button', '换入L码');
  await app.sees('换码成功');
  // Two replacements in order: first the swap, which gives up size 1043, then the change of size.
  expect(await app.inputsOf('ReplaceForToteCart')).toMatchObject([
    { old_product_size_ids: ['1043'], statistics_struct: { router: 'JustInStock' } },
    { new_product_size_ids: [expect.stringMatching(/4$/)] },
  ]);

  await startAdding('玫瑰金花朵戒指');
  await app.page.getByRole('dialog').getByRole('button', { name: '加入衣箱' }).tap();
  // A ring takes an accessory slot. She buys one more slot here and doesn't give anything up.
  await app.tap('button', '加购配饰位');
  await app.sees('加入成功');

  await startAdding('珍珠白条纹海军领连衣裙');
  await cart.pick('radio', 'S');
  await app.tap('button', '加入S码');
  await app.sees('每个衣箱最多可选2件连衣裙，请选择替换');
  // The cap leaves just the two dresses open to replacement. Any other piece would bring the tote
  // to three dresses.
  expect(await app.page.getByRole('checkbox', { disabled: false }).count()).toBe(2);
  await cart.pick('checkbox', '砖红收腰大摆连衣裙');
  await app.tap('button', '替换这件');
  await app.sees('换装成功');

  await cart.open();
  await app.sees('已加购1个配饰位，下单需付29元，加购配饰位不支持退款');
  // The swap, the new size and the exchanged dress leave the count as it was, and the ring adds
  // one: 9 pieces become 10.
  expect(await cart.items.count()).toBe(10);
});

journey('she edits the cart: an item, a bought slot, a coupon, the free selection', async (app) => {
  const cart = new CartScreen(app);
  const emptySlots = app.page.getByRole('button', { name: '空衣位' });
  // Waits for an exact number, as the slots change a moment after each action.
  const hasEmpty = (count: number) => app.until(async () => (await emptySlots.count()) === count);
  await app.startAs('member', { cart: 'full', cartFreeSelection: 'on' });
  await app.steer('do', { action: 'useCartCoupon' });
  await cart.open();
  await hasEmpty(3);

  await app.steer('next', { field: 'RemoveFromToteCart', status: 500 });
  await app.tapTwice('移除驼色系带风衣');
  // The coat frees two slots at once, from 3 to 5. The first removal failed, so two requests are
  // expected below.
  await hasEmpty(5);
  expect(await app.inputsOf('RemoveFromToteCart')).toHaveLength(2);

  await app.tap('button', '加购衣位');
  await hasEmpty(6);
  await app.tapTwice('取消加购');
  // The bought slot goes again, from 6 back to 5, and the double tap sends one removal.
  await hasEmpty(5);
  expect(await app.inputsOf('RemoveToteCartSlot')).toHaveLength(1);

  await app.tap('button', '取消使用');
  await app.tap('button', '确认');
  await app.sees('你有 1 张加衣券可使用');
  await app.page.getByRole('switch', { name: '已启用raz' }).tap();
  // Giving up the coupon and switching off the free selection take away three slots together, from
  // 5 to 2. Two are still empty, so the order is refused.
  await hasEmpty(2);
  await app.tap('button', '下单衣箱');
  await app.sees('还有空余的衣位，选满后再下单吧');

  await app.tap('button', '立即使用');
  await app.arrivesAt('UseCoupon');
  expect(await app.routeParams()).toMatchObject({ isClothing: true, isCoupon: true });
});

journey('a reminder, then what stops the order, then a size that has sold out', async (app) => {
  await app.startAs('member', { cart: 'full', orderReminder: 'tote_used_too_fast', inDebt: true });
  await new CartScreen(app).open();
  await app.tap('button', '下单衣箱');
  await app.tap('button', '确认');
  await app.sees('欠款提醒');
  await app.tap('button', '去处理');
  await app.arrivesAt('CreditAccount');
  await app.goBackTo('ShoppingCar');

  // The size sells out at the service while the cart is open. The cart learns of it when she tries
  // to order again.
  await app.steer('do', { action: 'sellOutSize', productSizeId: '1013' });
  await app.tap('button', '下单衣箱');
  await app.tap('button', '取消');
  await app.sees('M码无货');
  await app.sees('衣箱里有单品暂时无货，请先更换');
});

journey('the trial, pressed twice, is taken once and adds its slots', async (app) => {
  await app.startAs('member', { cart: 'full', orderReminder: 'invite_trial_free_service' });
  await new CartScreen(app).open();
  await app.tap('button', '下单衣箱');
  await app.sees('免费添加2个衣位');
  // The second tap must not take the trial again: one request is expected at the end.
  await app.tapTwice('confirm button');
  await app.tap('button', '我知道了');
  await app.sees('已启用raz');
  expect(await app.variablesOf('UseFreeServiceTrial')).toHaveLength(1);
});
